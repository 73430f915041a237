using static Quarnvale.GameplayMaster;

namespace Quarnvale.Tests;

/// <summary>Plays whole runs by the calls that the room's things make: bets, pulls the lever, deposits, and dies.</summary>
internal static class SimplePlayer
{
    private const double LongestSpin = 120;

    public static GameplayMaster Controller => GameplayMaster.instance!;

    /// <summary>Through title and intro, to where the player walks freely.</summary>
    /// <example><c>using var game = HeadlessGame.Start().InRoom();</c></example>
    public static HeadlessGame InRoom(this HeadlessGame game)
    {
        game.RunUntilRead(static () => IsIntroDialogueFinished() && GetGamePhase() == GamePhase.preparation);
        return game;
    }

    /// <summary>As whoever comes back to a run: past the title, to the choice between it and a new one.</summary>
    public static void ComeBackToRun(this HeadlessGame game)
    {
        GameplayData.NewGameIntroFinished_Set(true);
        Level.Restart(asyncLoad: false);
        game.Run(seconds: 2);
        game.Press(Controls.KeyboardElement.Return);
        game.RunUntil(ScreenMenuScript.IsEnabled);
        game.Run(seconds: 0.6);
    }

    public static void LookAt(Vector3 place)
    {
        var eyes = CameraController.instance!.freeCamTransform!;
        eyes.LookAt(place);
        CameraController.SetFreeCameraRotation(eyes.EulerAngles);
    }

    /// <summary>A whole round with everything that follows it, up to free walking.</summary>
    public static void PlayRound(this HeadlessGame game, Action? bet = null)
    {
        game.PlaySpins(bet);
        game.RunUntilRead(static () => GetGamePhase() != GamePhase.cutscene);
    }

    /// <summary>A round up to where the player gets up from the machine.</summary>
    public static void PlaySpins(this HeadlessGame game, Action? bet = null)
    {
        (bet ?? Controller._GotoGambling_Max)();
        // The last spin may bring another one.
        while (true)
        {
            game.RunUntilRead(static () => GetGamePhase() != GamePhase.gambling || GameplayData.SpinsLeftGet() > 0 && IsMachineIdle(), LongestSpin);
            if (GetGamePhase() != GamePhase.gambling)
                break;
            FCall_SlotSpinTry(calledByAutoSpin: false);
        }
    }

    /// <summary>Plays until the debt can't be met, and falls.</summary>
    /// <returns>How many deadlines were paid.</returns>
    public static int PlayRun(this HeadlessGame game)
    {
        game.InRoom();
        while (GetGamePhase() != GamePhase.death)
        {
            game.Deposit();
            if (GameplayData.RoundsLeftToDeadline() > 0)
                game.PlayRound();
            else
                game.RunUntilRead(static () => GetGamePhase() == GamePhase.death || GameplayData.RoundsLeftToDeadline() > 0);
        }
        var deadlines = (int)GameplayData.DebtIndexGet();
        game.FallIntoNextRun();
        return deadlines;
    }

    /// <summary>Brings everything to the ATM but the next bet; after the last round that too.</summary>
    public static void Deposit(this HeadlessGame game)
    {
        if (GameplayData.InterestEarnedGet() > 0)
            FCall_InterestsGetTry();
        var isLastChance = GameplayData.RoundsLeftToDeadline() <= 0;
        while (GameplayData.DepositGet() < GameplayData.DebtGet()
            && GameplayData.CoinsGet() > (isLastChance ? 0 : 2 * GameplayData.SpinCostMax_Get()))
        {
            var deposited = GameplayData.DepositGet();
            var owned = GameplayData.CoinsGet() + deposited;
            // The ATM may refuse for a moment, but not for ever.
            game.RunUntilRead(() =>
            {
                FCall_DepositTry();
                return GameplayData.DepositGet() > deposited;
            }, atMostSeconds: 10);
            Assert.Equal(owned, GameplayData.CoinsGet() + GameplayData.DepositGet());
            game.RunUntilRead(static () => !DialogueScript.IsEnabled() && !PromptGuideScript.PreventDepositDuringFlashing());
        }
        game.Step();
        game.RunUntilRead(static () => GetGamePhase() != GamePhase.cutscene, LongestSpin);
    }

    public static void FallIntoNextRun(this HeadlessGame game)
    {
        var last = Controller;
        game.RunUntilRead(() => GameplayMaster.instance.Exists() && GameplayMaster.instance != last);
    }

    /// <summary>Meanwhile the player puts every message away and skips what can be skipped.</summary>
    public static void RunUntilSkipped(this HeadlessGame game, Func<bool> condition)
    {
        var frames = 0;
        game.RunUntil(() =>
        {
            if (frames++ % 30 == 29)
                game.Input.Press(Controls.KeyboardElement.Return);
            return condition();
        });
    }

    /// <summary>Meanwhile the player goes on from the title, reads what is said, and says no.</summary>
    public static void RunUntilRead(this HeadlessGame game, Func<bool> condition, double atMostSeconds = 60)
    {
        var frames = 0;
        game.RunUntil(() =>
        {
            if (condition())
                return true;
            if (DialogueScript.IsAskingQuestion() && frames % 4 == 2)
                game.Input.Press(Controls.KeyboardElement.Esc);
            else if ((GetGamePhase() == GamePhase.intro || DialogueScript.IsEnabled() || MemoScript.IsEnabled() || StatsScript.IsEnabled()) && frames % 4 == 0)
                game.Input.Press(Controls.KeyboardElement.Space);
            frames++;
            return false;
        }, atMostSeconds);
    }

    /// <summary>The lever doesn't move while somebody speaks.</summary>
    private static bool IsMachineIdle() => SlotMachineScript.StateGet() == SlotMachineScript.State.idle && !DialogueScript.IsEnabled();
}
