namespace Quarnvale;

/// <content>A round at the slot machine: the bet, the lever, and leaving.</content>
public sealed partial class GameplayMaster
{
    public static void FCall_SlotMachineTurnOnTry() { }

    /// <summary>The lever. Takes one spin from the run before the machine starts.</summary>
    public static void FCall_SlotSpinTry(bool calledByAutoSpin) { }

    public static void FCall_StopPlaying() { }

    public void _GotoGambling_Max() { }

    public void _GotoGambling_Mid() { }

    public void _GotoGambling_Free() { }

    public void _BetMax() { }

    public void _BetMid() { }

    public void _BetFree() { }

    public void _GotoGambling() { }

    public void _CancelSlotMachine() { }
}
