/*
 * Gives callbacks for abilities of the normal category, all taking the picked ability as
 * AbilityCallback passes it. Create hands such a method to Initialize as OnPick, and Pick later
 * invokes it inside the held save, before the history, the count and the sound. The bodies are
 * empty, so the calls themselves change nothing.
 */
namespace Quarnvale;

/// <remarks>What the abilities of ordinary callers do.</remarks>
public sealed partial class AbilityScript
{
    private static void AFunc_OnPick_ExtraSpace(AbilityScript ability) { }

    private static void AFunc_OnPick_JackpotDouble(AbilityScript ability) { }

    private static void AFunc_OnPick_TicketsPlus5(AbilityScript ability) { }

    private static void AFunc_OnPick_Discount2(AbilityScript ability) { }

    private static void AFunc_OnPick_AddModifierRandomCharm_ThriskKind(AbilityScript ability) { }

    private static void AFunc_OnPick_AddModifierRandomCharm_SymbolsMult(AbilityScript ability) { }

    private static void AFunc_OnPick_AddModifierRandomCharm_PatternsMult(AbilityScript ability) { }

    private static void AFunc_OnPick_AddModifierRandomCharm_Obsessive(AbilityScript ability) { }

    private static void AFunc_OnPick_AddModifierRandomCharm_Gambler(AbilityScript ability) { }

    private static void AFunc_OnPick_AddModifierRandomCharm_Speculative(AbilityScript ability) { }

    private static void AFunc_OnPick_RechargeRedButtonPowerups(AbilityScript ability) { }

    private static void AFunc_OnPick_SymbolLemonChanceUp(AbilityScript ability) { }

    private static void AFunc_OnPick_SymbolCherryChanceUp(AbilityScript ability) { }

    private static void AFunc_OnPick_SymbolThriskChanceUp(AbilityScript ability) { }

    private static void AFunc_OnPick_SymbolBellChanceUp(AbilityScript ability) { }

    private static void AFunc_OnPick_SymbolDiamondChanceUp(AbilityScript ability) { }

    private static void AFunc_OnPick_SymbolCoinsChanceUp(AbilityScript ability) { }

    private static void AFunc_OnPick_SymbolSevenChanceUp(AbilityScript ability) { }

    private static void AFunc_OnPick_SymbolsValue_LemonAndCherry(AbilityScript ability) { }

    private static void AFunc_OnPick_SymbolsValue_ThriskAndBell(AbilityScript ability) { }

    private static void AFunc_OnPick_SymbolsValue_DiamondAndCoins(AbilityScript ability) { }

    private static void AFunc_OnPick_SymbolsValue_Seven(AbilityScript ability) { }

    private static void AFunc_OnPick_PatternsValue_3OrLessElements(AbilityScript ability) { }

    private static void AFunc_OnPick_PatternsValue_4OrMoreElements(AbilityScript ability) { }
}
