namespace Quarnvale;

/// <remarks>What the abilities of evil callers do. Each takes something.</remarks>
public sealed partial class AbilityScript
{
    /// <summary>No caller offers this: it happens at the end of a round, without an ability.</summary>
    public static void AFunc_OnPick_EvilGeneric_SpawnSkeletonPiece(AbilityScript? ability) { }

    private static void AFunc_OnPick_EvilGeneric_ShinyObjects(AbilityScript ability) { }

    private static void AFunc_OnPick_EvilGeneric_DoubleThrisksButMoney0(AbilityScript ability) { }

    private static void AFunc_OnPick_EvilGeneric_2FreeItemsTicketsZero(AbilityScript ability) { }

    private static void AFunc_OnPick_EvilGeneric_TakeOtherAbilitiesThenDeviousMod(AbilityScript ability) { }

    private static void AFunc_OnPick_EvilGeneric_DoubleCoinsTicketsZero(AbilityScript ability) { }

    private static void AFunc_OnPick_EvilHalvenChances_LemonsAndCherries(AbilityScript ability) { }

    private static void AFunc_OnPick_EvilHalvenChances_ThrisksAndBells(AbilityScript ability) { }

    private static void AFunc_OnPick_EvilHalvenChances_DiamondCoinsAndSeven(AbilityScript ability) { }

    private static void AFunc_OnPick_SpawnEvilCharm(AbilityScript ability) { }
}
