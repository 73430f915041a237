namespace Quarnvale;

/// <summary>What the last pattern search found, and what a pattern is worth.</summary>
public sealed partial class SlotMachineScript
{
    private readonly List<PatternInfos> _PatInf_GetEnabledList = new(8);
    private readonly List<PatternInfos> _PatInf_GetByKindList = new(8);

    public static int GetPatternsCount() => 0;

    public static int GetPatternsCount_BySymbol(SymbolScript.Kind symbolKind) => 0;

    public static bool PatternContainsPosition(PatternInfos? patternInfos, (int x, int y) position) => false;

    public static bool ListContainsPosition(List<(int x, int y)>? positions, (int x, int y) position) => false;

    public static SensationalLevel GetPatternSensationalLevel(PatternScript.Kind pKind, SymbolScript.Kind symbolKind) =>
        SensationalLevel.noone;

    public static bool IsAllSamePattern() => false;

    public static PatternScript.Kind GetBiggestPatternScored() => PatternScript.Kind.undefined;

    public PatternInfos? PatternInfosGetLastPattern() => null;

    /// <summary>In scoring order. The same list every time: the next call overwrites it.</summary>
    public List<PatternInfos> GetPatternsEnabled() => _PatInf_GetEnabledList;

    /// <summary>In scoring order. The same list every time: the next call overwrites it.</summary>
    public List<PatternInfos> GetPatternsOfKind(PatternScript.Kind patternKind) => _PatInf_GetByKindList;

    public void SpinWinSetText(BigInteger coins) { }

    public void SpinWinText_StopIfAny() { }

    public bool IsSpinWinTextPlaying() => false;
}
