namespace Quarnvale;

/// <summary>One symbol on a reel, and what is true of every kind of symbol.</summary>
public sealed partial class SymbolScript : Component
{
    /// <summary>Length of the scoring animation in seconds.</summary>
    public const float SCORE_ANIMATION_TIME = 0.833f;

    public static readonly List<SymbolScript> allEnabled = [];

    /// <summary>The symbols that stand visible in the grid's cells, in order of registration.</summary>
    public static readonly List<SymbolScript> scoringSymbols = [];

    public Kind kind = Kind.undefined;

    static SymbolScript() => StaticState.OnReset(() =>
    {
        allEnabled.Clear();
        scoringSymbols.Clear();
    });

    public static string? GetPrefabName(Kind kind) => null;

    public static BigInteger ModifierInstantReward_GetAmmount() => 1;

    /// <summary>Where the modifier stands in arrays with one entry for each; -1 for none.</summary>
    public static int ModifierGetArrayIndex(Modifier modifier)
    {
        if (modifier is >= Modifier.none and < Modifier.Count)
            return (int)modifier - 1;
        Log.Error($"SymbolScript.ModifierGetArrayIndex(): index not handled for modifier: {modifier}");
        return -1;
    }

    public static Modifier ModifierFromArrayIndex(int index)
    {
        if (index is >= -1 and < (int)Modifier.Count - 1)
            return (Modifier)(index + 1);
        Log.Error($"SymbolScript.ModifierFromArrayIndex(): modifier not handled for index: {index}");
        return Modifier.none;
    }

    public static SymbolScript? GetSymbolScript_ByScoringPosition((int x, int y) columnXLineY) => null;

    public static ulong SymbolsOrderWeightMask(Kind kind) => 0;

    public static bool IsYellow(Kind kind) => false;

    public static bool SymbolCanRepeatTrigger(Kind kind) => false;

    public void MarkAsScoringSymbol(int columnX, int lineY) { }

    public void RemoveFromScoringSymbols() { }

    public void ModifierSet(Modifier modifier) { }

    public Modifier ModifierGet() => Modifier.none;

    public void MaterialUpdate() { }

    public void PlayAnimation(float speed) { }

    public bool IsAnimationPlaying() => false;

    public void SpinScalingSet(bool state) { }
}
