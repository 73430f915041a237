/*
 * Gives callbacks that take the picked ability, the form in which a CatalogueEntry expects its
 * OnPick. Pick invokes such a callback before it adds the ability to the history and raises
 * pickedTimes. The bodies are empty, so the calls themselves change nothing.
 */
namespace Quarnvale;

/// <remarks>What the abilities of holy callers do.</remarks>
public sealed partial class AbilityScript
{
    private static void AFunc_OnPick_HolyGeneric_SymbolsMultiplier3(AbilityScript ability) { }

    private static void AFunc_OnPick_HolyGeneric_PatternsMultiplier1(AbilityScript ability) { }

    private static void AFunc_OnPick_HolyGeneric_ReduceCharmsChargesNeeded(AbilityScript ability) { }

    private static void AFunc_OnPick_HolyGeneric_ModifyAllStoreCharmsMake1Free(AbilityScript ability) { }

    private static void AFunc_OnPick_HolyGeneric_PatternsRepetitionIncrease(AbilityScript ability) { }

    private static void AFunc_OnPick_SpawnSacredCharm(AbilityScript ability) { }

    private static void AFunc_OnPick_HolyPatternsValue_3OrLessElements(AbilityScript ability) { }

    private static void AFunc_OnPick_HolyPatternsValue_4OrMoreElements(AbilityScript ability) { }
}
