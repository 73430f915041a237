using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>The debt can't be met any more: five ticks until the fall.</remarks>
public sealed partial class GameplayMaster
{
    private const float SecondsBetweenTicks = 2;
    private const string DeathAmbience = "SoundDeathApproachingAmbience";

    /// <summary>The view that widens with every tick.</summary>
    private const string DeathViewTag = "DCD";

    public int deathCountDown = DEATH_COUNTDOWN_RESET;
    public float deathCountDownTimer;
    public bool deathCountDownStarted;
    public bool deathCountDownResetRequest;
    public bool deathCDResetRequest_RoundsFlag;

    public static int DeathCountdownGet() => instance.Exists() ? instance.deathCountDown : DEATH_COUNTDOWN_RESET;

    public static bool DeathCountdownHasStarted() => instance.Exists() && instance.deathCountDownStarted;

    /// <summary>Stops a running countdown at the next chance: the debt can be met again.</summary>
    public static void DeathCountdownResetRequest(bool byRoundsIncrease)
    {
        if (!instance.Exists() || !instance.deathCountDownStarted || instance.deathCountDownResetRequest)
            return;
        instance.deathCountDownResetRequest = true;
        instance.deathCDResetRequest_RoundsFlag = byRoundsIncrease;
        PlatformAPI.AchievementUnlock_FullGame(PlatformAPI.AchievementFullGame.NearDeathExperience);
    }

    /// <summary>The debt can't be met any more, by what is considered.</summary>
    public static bool IsDeathCondition(bool considerCoins, bool considerRounds) =>
        (!considerRounds || GameplayData.RoundsLeftToDeadline() <= 0)
        && (!considerCoins || GameplayData.CoinsGet() + GameplayData.InterestEarnedGet() < GameplayData.DebtGet() - GameplayData.DepositGet());

    /// <param name="stopAmbience">The player lives on: nothing sounds or looks like death any more.</param>
    public void _DeathCountdownReset(bool stopAmbience)
    {
        (deathCountDownStarted, deathCountDownResetRequest, deathCDResetRequest_RoundsFlag) = (false, false, false);
        (deathCountDown, deathCountDownTimer) = (DEATH_COUNTDOWN_RESET, 0);
        if (!stopAmbience)
            return;
        Sound.Stop(DeathAmbience);
        CameraGame.FieldOfViewExtraSet(DeathViewTag, 0);
    }

    /// <summary>In every frame that counts.</summary>
    public void OnDeathCountdown_During()
    {
        var nearness = (DEATH_COUNTDOWN_RESET - deathCountDown) / (float)DEATH_COUNTDOWN_RESET;
        CameraGame.Shake(2 * nearness);
        CameraGame.ChromaticAberrationIntensitySet(0.5f * nearness);
        if (SurgeryMachine.IsEnabled())
            CameraGame.FieldOfViewExtraSet(DeathViewTag, 0);
        else if (CameraController.GetPositionKind() == CameraPose.Free)
            CameraGame.FieldOfViewExtraSet(DeathViewTag, 20 * nearness);
    }

    public void OnDeathCountdown_Tick(bool finalTick)
    {
        var nearness = (DEATH_COUNTDOWN_RESET - deathCountDown) / (float)DEATH_COUNTDOWN_RESET;
        Flash(Color.Red, finalTick ? 1 : 0.75f * nearness, fading: 1, distance: 1);
        CameraGame.ChromaticAberrationIntensitySet(nearness);
        if (!finalTick)
            Sound.Play("SoundDeathCountdownAlarm");
    }

    private void DeathCountdownStep()
    {
        if (deathCountDownResetRequest)
        {
            deathCountDownResetRequest = false;
            if (deathCountDownStarted)
                CallOffDeath();
        }
        else if (deathCountDownStarted || SurgeryMachine.IsEnabled())
        {
            CountDown();
        }
        else
        {
            AnnounceDeath();
        }
    }

    private void CallOffDeath()
    {
        var isByRounds = deathCDResetRequest_RoundsFlag;
        _DeathCountdownReset(stopAmbience: true);
        Sound.Play("SoundDeathCountdownReset");
        Flash(Color.Yellow, 0.5f, fading: 2);
        DialogueScript.NextIsLegalDuringDeathCooldown();
        DialogueScript.SetDialogue(false,
            Variant(isByRounds ? "DIALOGUE_DEATH_COUNTDOWN_RESET_BY_ROUNDS_INCREASE_ALT_" : "DIALOGUE_DEATH_COUNTDOWN_RESET_ALT_", 3));
        DialogueScript.SetDialogueInputDelay(1.5f);
    }

    private void CountDown()
    {
        deathCountDownTimer -= Tick.Time;
        OnDeathCountdown_During();
        if (deathCountDownTimer > 0)
            return;
        deathCountDown--;
        deathCountDownTimer += SecondsBetweenTicks;
        var isOver = deathCountDown < 0;
        OnDeathCountdown_Tick(isOver);
        if (!isOver)
            return;
        deathCountDown = 0;
        var hasDied = DieTry(DeathStep.lookAtAtm, callLastChanceCallback: true);
        _DeathCountdownReset(stopAmbience: !hasDied);
        if (hasDied)
            Sound.Play("SoundDeathBell");
    }

    private void AnnounceDeath()
    {
        deathCountDownStarted = true;
        CameraController.HeartbeatPlay_Default();
        DialogueScript.NextIsLegalDuringDeathCooldown();
        DialogueScript.SetDialogue(false, Variant("DIALOGUE_DEATH_TIME_ALT_", 5));
        // Typed out, it would be gone before anybody had read it.
        DialogueScript.ShowWholeLine();
        DialogueScript.SetAutoClose(DEATH_DIALOGUES_SELF_CLOSE_TIME_SHORT);
        DialogueScript.SetDialogueInputDelay(2);
        Flash(Color.Red, 0.25f, fading: 0.5f);
        CameraGame.Shake(0.5f);
        CameraGame.ChromaticAberrationIntensitySet(1);
        Sound.Play(DeathAmbience);
        LookAt(CameraPose.ATMStraight, 0);
        SetGamePhase(GamePhase.cutscene);
    }
}
