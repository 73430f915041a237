namespace Quarnvale;

/// <summary>What is true of each kind of pattern: its cells, its place in the scoring order, its name.</summary>
public static partial class PatternScript
{
    private static readonly bool[][] _tempPatternMask = [new bool[5], new bool[5], new bool[5]];

    public static int GetElementsCount(Kind patternKind) => 0;

    public static ulong PatternOrderWeightMask(Kind kind) => 0;

    public static string? GetPatterTranslatedName(Kind patternKind) => null;

    public static string? GetPatterTranslatedName_Short(Kind patternKind) => null;

    /// <summary>The pattern's cells as [line][column], always in the same array: read it before the next request.</summary>
    public static bool[][] GetPatternMask(Kind patternKind, bool diagonalAltCheck) => _tempPatternMask;

    public static bool IsHorizontal(Kind patternKind) => false;

    public static bool IsVertical(Kind patternKind) => false;

    public static bool IsDiagonal(Kind patternKind) => false;

    public static bool IsPyramid(Kind patternKind) => false;

    public static bool IsTriangle(Kind patternKind) => false;

    public static bool IsSnake(Kind patternKind) => false;

    public static bool IsEye(Kind patternKind) => false;
}
