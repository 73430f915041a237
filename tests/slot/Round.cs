namespace Quarnvale.Tests;

/// <summary>Rounds at the slot machine of a real game without a window, played by calls.</summary>
internal static class Round
{
    public const string Letters = "LCTBD$769";

    public static SlotMachineScript Machine => SlotMachineScript.instance!;

    /// <summary>The three lines of the grid, from the top.</summary>
    public static string Grid => string.Join(' ', Machine.lines.Select(line => string.Concat(line.Select(kind => Letters[(int)kind]))));

    public static void BeginRound(this HeadlessGame game, int spins = 7)
    {
        GameplayData.SpinsLeftSet(spins);
        // Else somebody would talk about the first unlocked charm while the reels turn: these rounds don't change the phase.
        Data.GameData.inst!.hasEverUnlockedAPowerup = true;
        GameplayMaster.unlockPowerupFirstTimeDialogueBooked = false;
        CameraController.SetPosition(CameraController.PositionKind.Slot_Fixed, instant: false, 1);
        Machine.TurnOn();
        game.RunUntil(IsIdle);
    }

    /// <returns>What the spin paid.</returns>
    public static BigInteger Spin(this HeadlessGame game)
    {
        var before = GameplayData.CoinsGet();
        GameplayData.SpinConsume();
        Machine.Spin();
        game.RunUntil(IsIdle, atMostSeconds: 100);
        return GameplayData.CoinsGet() - before;
    }

    /// <summary>Awaited tasks of the game go on only while it steps.</summary>
    public static void WaitFor(this HeadlessGame game, Task<bool> task)
    {
        game.RunUntil(() => task.IsCompleted);
        Assert.True(task.Result);
    }

    private static bool IsIdle() => SlotMachineScript.StateGet() == SlotMachineScript.State.idle;
}
