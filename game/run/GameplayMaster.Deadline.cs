namespace Quarnvale;

public sealed partial class GameplayMaster
{
    /// <summary>The debt is paid: everything that changes between two deadlines.</summary>
    public static void FCall_DebtNext(bool increaseRoundsAsWell, bool lastDemoDeadline) { }
}
