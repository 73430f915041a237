namespace Quarnvale;

public static partial class RunModifierScript
{
    /// <summary>Once, when the player has chosen the card.</summary>
    public static void OnRunModifierSet(Identifier identifier) { }

    public static void MFunc_SmallerStoreRestocksBonus() { }

    public static void MFunc_SmallItemPool_CheckForBannedItems() { }

    public static bool MFunc_LivingOnTheEdge_DontAllowDeposit() => false;

    /// <summary>What every charm costs, or -1.</summary>
    public static long MFunc_Consequences_CostGet() => -1;

    public static float MFunc_HerdMentality_CopyModChance() => 0;

    public static bool MFunc_StuckInRoutine_IsActive() => false;

    public static bool MFunc_BrightOutsideDarkInside_IsActive() => false;
}
