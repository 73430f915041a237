namespace Quarnvale;

/// <summary>What the grid shows, changing it, and what other parts feed into the spin.</summary>
public sealed partial class SlotMachineScript
{
    /// <summary>What the machine shows, as [line][column] from the top left.</summary>
    public readonly SymbolScript.Kind[][] lines =
    [
        new SymbolScript.Kind[MAX_COLUMNS],
        new SymbolScript.Kind[MAX_COLUMNS],
        new SymbolScript.Kind[MAX_COLUMNS],
    ];

    /// <summary>Coins that charms add to the current spin.</summary>
    public BigInteger spinExtraCoins;

    public static int SymbolsCount(SymbolScript.Kind kind) => 0;

    public static bool HasModifiedSymbols() => false;

    public static bool Has666() => false;

    public static bool Has999() => false;

    public static bool HasJackpot() => false;

    public static bool HasShown666() => false;

    public static bool HasShown999() => false;

    public static bool IsFirstSpinOfRound() => false;

    public static void FirstSpinFlagReset_ToTrue() { }

    public static bool IsSpinningBeforeCoinsReward() => false;

    public static bool IsReplacingSymbols() => false;

    public static void Symbol_ReplaceVisible(
        SymbolScript.Kind newKind, SymbolScript.Modifier modifier, int columnX, int lineY, bool pickRandomModifier) { }

    public static void Symbol_ReplaceAllVisible(SymbolScript.Kind kind, SymbolScript.Modifier modifier, bool pickRandomModifier) { }

    public static void Symbol_ReplaceAllVisibleSymbols(
        SymbolScript.Kind kindToReplace, SymbolScript.Kind newKind, SymbolScript.Modifier modifier, bool pickRandomModifier) { }

    public static void RemoveVisible666() { }

    public static void SpinExtraCoinsAdd(BigInteger coins) { }

    public SymbolScript.Kind Symbol_GetAtPosition(int columnX, int lineY) => SymbolScript.Kind.undefined;

    public SymbolScript? Symbol_GetInstanceAtPosition(int columnX, int lineY) => null;

    public void _666RoundLostCoinsReset() { }

    public void _666RoundLostCoinsAdd(BigInteger n) { }

    public BigInteger _666RoundLostCoinsGet() => 0;

    public void ForceNextLuck_Set(int luck) { }

    public void ForceNextLuck_Add(int luck) { }

    public void ForceNextLuck_Reset() { }
}
