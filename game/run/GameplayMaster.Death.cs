using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>The fall, and what is written down of it.</remarks>
public sealed partial class GameplayMaster
{
    private const int QuickDeathSpeed = 4;
    private const string FallingWind = "SoundTrapdoorFallingWind";
    private const string Tension = "SoundTensionViolinLong";

    public static int deathsNumSinceStartup;

    /// <summary>The next death is a quick restart: it falls faster and shows no statistics.</summary>
    public static bool restartQuickDeath;

    public GameObject? deathRoomParticles;
    public DeathStep deathStep = DeathStep.lookAtAtm;
    public float deathStepTimer;
    public bool _deathFadeOutTensionSound;
    public bool deathSaved;

    /// <summary>What became of writing down the death.</summary>
    public Task<bool>? deathRecording;

    public bool graftEndingPlayed;

    /// <summary>All progress goes with the coming death.</summary>
    public bool _dataResetFlag;

    /// <summary>The countdown ran out: the last moment to save the player.</summary>
    public Event? onDeathLastChance;

    /// <summary>Closes whatever is open and starts dying. True when the player is dying, now or already.</summary>
    public static bool DieTry(DeathStep initialDeathStep, bool callLastChanceCallback)
    {
        var run = instance!;
        Screens.CloseForDeath();
        if (callLastChanceCallback && run.onDeathLastChance is { } lastChance)
        {
            Raise(lastChance, nameof(onDeathLastChance));
            if (!IsDeathCondition(considerCoins: true, considerRounds: true))
                return false;
        }
        if (run.gamePhase == GamePhase.death)
            return true;

        run.deathStep = initialDeathStep;
        deathsNumSinceStartup++;
        SetGamePhase(GamePhase.death);
        // Else a machine without spins would end its round all the same: during the fall, or on the account of the next run.
        if (SlotMachineScript.instance.Exists())
            SlotMachineScript.instance.TurnOff(forceTurnOff: true);
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
        if (ATMScript.instance.Exists() && ATMScript.instance.skullImageObject.Exists())
            ATMScript.instance.skullImageObject.SetActive(true);
        GoldenToiletStickerScript.RefreshVisualsStatic();
        StopDiscs();
        PlatformAPI.AchievementUnlock_FullGame(PlatformAPI.AchievementFullGame.AwDangit);
        return true;
    }

    public void DeathPhaseBehaviour()
    {
        if (Screens.HoldBack(Screens.What.Fall))
            return;
        deathStepTimer -= Tick.Time;
        if (deathStepTimer > 0)
            return;
        if (_deathFadeOutTensionSound && Sound.Find(Tension) is { } tension)
            tension.localVolume = Math.Max(0, tension.localVolume - Tick.Time);
        if (Sound.IsPlaying(DeathAmbience))
            CameraGame.Shake(2);

        var speed = restartQuickDeath ? QuickDeathSpeed : TransitionSpeed;
        switch (deathStep)
        {
            case DeathStep.lookAtAtm:
                LookAt(CameraPose.ATMStraight, speed);
                Sound.Play(Tension);
                GoOnWith(DeathStep.lookAtTrapdoor, 3f / speed);
                break;
            case DeathStep.lookAtTrapdoor:
                LookAt(CameraPose.TrapDoor, speed);
                Music.StopAll();
                TrapdoorScript.SetAnimation(TrapdoorScript.AnimationKind.Shake);
                GoOnWith(DeathStep.startFalling, 0.5f / speed);
                break;
            case DeathStep.startFalling:
                LookAt(CameraPose.Falling, speed);
                TrapdoorScript.SetAnimation(TrapdoorScript.AnimationKind.Open);
                CameraGame.Shake(2);
                Sound.Play(FallingWind);
                GoOnWith(DeathStep.falling, 0);
                break;
            case DeathStep.falling:
                if (CameraController.DeathFallDone())
                    Hit();
                break;
            case DeathStep.done:
                EndRun();
                break;
            default:
                Log.Error($"DeathStep not handled: {deathStep}");
                break;
        }
    }

    private void GoOnWith(DeathStep next, float pause) => (deathStep, deathStepTimer) = (next, pause);

    private void Hit()
    {
        Flash(new(0.75f, 0, 0), 1, fading: 10);
        Sound.Stop(FallingWind);
        Sound.Stop(Tension);
        Sound.Stop(DeathAmbience);
        Sound.Play("SoundTrapdoorDeathHit");
        CameraController.HeartbeatPlay_Slow();
        Controls.VibrationSet_PreferMax(player, 1);
        if (!restartQuickDeath)
            StatsScript.Open(StatsScript.ShowKind.endDeath);
        GoOnWith(DeathStep.done, restartQuickDeath ? 0.5f : 0);
        restartQuickDeath = false;
        addedDeathMessageTaunt = false;
    }

    /// <summary>In every frame until the next run takes over.</summary>
    private void EndRun()
    {
        if (StatsScript.IsEnabled() || IsEndingOfTheWorldShown())
            return;
        ChooseLoadingNotice();
        if (!deathSaved)
        {
            deathSaved = true;
            Data.GameData.inst!.GameplayDataReset(transformSkeletonPieces: true);
            if (!_isCustomSeedRun)
                Data.GameData.inst.deathsDone++;
            deathRecording = _dataResetFlag ? DeleteProgress() : Data.SaveGame(Data.GameSavingReason.death);
        }
        // The next run must find its record settled: a deletion that came later would take it away in mid-play.
        if (deathRecording is { IsCompleted: false } || PlatformDataMaster.IsSaving() || PlatformDataMaster.IsDeleting())
            return;
        TellOfFailedSave(deathRecording!);
        Sound.StopAll();
        Level.Restart();
    }

    /// <summary>The player can still make room on the disk: the next save, or the end of the program, tries again.</summary>
    private void TellOfFailedSave(Task<bool> saving)
    {
        if (!_isCustomSeedRun && saving is not { IsCompletedSuccessfully: true, Result: true })
            LoadingScreenNotifications.SetNotification("LOADING_NOTIFICATION_SAVING_FAILED");
    }

    private bool IsEndingOfTheWorldShown()
    {
        if (!graftEndingPlayed && Data.GameData.GraftApocalypseHasStuff())
        {
            graftEndingPlayed = true;
            GraftEndingScript.Open();
            return true;
        }
        return GraftEndingScript.IsEnabled();
    }

    /// <summary>What can't be deleted stays as it is, but for the run, which is over.</summary>
    private static async Task<bool> DeleteProgress()
    {
        if (await Data.EraseEverything())
            return true;
        LoadingScreenNotifications.SetNotification("LOADING_NOTIFICATION_DELETION_FAILED");
        return await Data.SaveGame(Data.GameSavingReason.death);
    }
}
