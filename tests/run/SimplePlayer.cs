using static Quarnvale.GameplayMaster;

namespace Quarnvale.Tests;

/// <summary>Plays whole runs by the calls that the room's things make: bets, pulls the lever, and dies.</summary>
internal static class SimplePlayer
{
    private const double LongestSpin = 120;

    public static GameplayMaster Controller => GameplayMaster.instance!;

    /// <summary>From the title through the intro into the room.</summary>
    public static void EnterRoom(this HeadlessGame game) =>
        game.RunUntilRead(static () => IsIntroDialogueFinished() && GetGamePhase() == GamePhase.preparation);

    /// <summary>A whole round with everything that follows it, up to free walking.</summary>
    public static void PlayRound(this HeadlessGame game, Action? bet = null)
    {
        (bet ?? Controller._GotoGambling_Max)();
        while (GameplayData.SpinsLeftGet() > 0)
        {
            game.RunUntilRead(IsMachineIdle, LongestSpin);
            FCall_SlotSpinTry(calledByAutoSpin: false);
        }
        game.RunUntilRead(static () => IsMachineIdle() || GetGamePhase() != GamePhase.gambling, LongestSpin);
        if (GetGamePhase() == GamePhase.gambling)
            FCall_StopPlaying();
        game.RunUntilRead(static () => GetGamePhase() != GamePhase.cutscene);
    }

    public static void FallIntoNextRun(this HeadlessGame game)
    {
        var last = Controller;
        game.RunUntilRead(() => instance.Exists() && instance != last);
    }

    /// <summary>Meanwhile the player reads what is said, and says no.</summary>
    public static void RunUntilRead(this HeadlessGame game, Func<bool> condition, double atMostSeconds = 60) =>
        game.RunUntil(() =>
        {
            if (DialogueScript.IsEnabled() || MemoScript.IsEnabled())
                game.Input.Press(Controls.KeyboardElement.Return);
            return condition();
        }, atMostSeconds);

    private static bool IsMachineIdle() => SlotMachineScript.StateGet() == SlotMachineScript.State.idle;
}
