/*
 * Gives access to the chances of symbol modifiers, by symbol and by modifier, and to the run's
 * SMult count. The count lives in the run behind Instance: without a run it reads as 0 and a write
 * is dropped.
 */
namespace Quarnvale;

/// <summary>How likely a drawn symbol carries each modifier.</summary>
public sealed partial class GameplayData
{
    /// <summary>Symbols with the SMult modifier scored in this deadline.</summary>
    public static long SymbolModifier_SMult_Quantity
    {
        get => Instance?._symbModifier_SMult ?? 0;
        set
        {
            if (Instance is { } run)
                run._symbModifier_SMult = value;
        }
    }

    public static float Symbol_ModifierChance_Get(SymbolScript.Kind symbolKind, SymbolScript.Modifier modifier) => 0;

    public static float Symbol_ModifierChance_GetAsPercentage(SymbolScript.Kind symbolKind, SymbolScript.Modifier modifier) => 0;

    public static void Symbol_ModifierChance_Set(SymbolScript.Kind symbolKind, SymbolScript.Modifier modifier, float value) { }

    public static void Symbol_ModifierChance_Add(SymbolScript.Kind symbolKind, SymbolScript.Modifier modifier, float value) { }

    public static void SymbolModifiersChancesRecomputeAll() { }

    public static SymbolScript.Modifier Symbol_Modifier_GetRandom(SymbolScript.Kind symbolKind) => SymbolScript.Modifier.none;

    /// <summary>
    /// Unlike the other methods here this one belongs to an instance, so the caller needs a run in
    /// hand. The result may be null and has to be checked before it is indexed.
    /// </summary>
    public float[]? SymbolsModChanceArrayRef_Get(SymbolScript.Kind symbolKind) => null;
}
