/*
 * Answers questions about pattern kinds from one table, Shapes, whose rows are indexed by the
 * number of the kind. Each row is written as three lines of text, from which Shape works out the
 * mask and the number of cells once. The public methods check the kind with IsShape before they
 * index; most log an error for a bad one and return 0 or null. GetPatternMask copies into a single
 * shared array, so its result lasts only until the next call.
 */
namespace Quarnvale;

/// <summary>What is true of each kind of pattern: its cells, what it pays, its place in the scoring order, its name.</summary>
public static partial class PatternScript
{
    /// <summary>In the order of <see cref="Kind"/>. A pattern with a lower bit scores earlier; all lie above the bits of symbols.</summary>
    private static readonly Shape[] Shapes =
    [
        //  name                 bit pays top      middle   bottom
        new("JACKPOT",           47, 10,  "#####", "#####", "#####"),
        new("HOR_2",             32, 0.5, "##...", ".....", "....."),
        new("HOR_3",             35, 1,   "###..", ".....", "....."),
        new("HOR_4",             38, 2,   "####.", ".....", "....."),
        new("HOR_5",             39, 3,   "#####", ".....", "....."),
        new("VER_2",             33, 0.5, "#....", "#....", "....."),
        new("VER_3",             36, 1,   "#....", "#....", "#...."),
        new("DIAGONAL_2",        34, 0.5, "#....", ".#...", "....."),
        new("DIAGONAL_3",        37, 1,   "#....", ".#...", "..#.."),
        new("PYRAMID",           40, 4,   "..#..", ".#.#.", "#...#"),
        new("PYRAMID_REVERSED",  41, 4,   "#...#", ".#.#.", "..#.."),
        new("TRIANGLE",          42, 7,   "..#..", ".#.#.", "#####"),
        new("TRIANGLE_REVERSED", 43, 7,   "#####", ".#.#.", "..#.."),
        new("SNAKE_UP_DOWN",     44, 7,   "#.###", "#.#.#", "###.#"),
        new("SNAKE_DOWN_UP",     45, 7,   "###.#", "#.#.#", "#.###"),
        new("EYE",               46, 8,   ".###.", "##.##", ".###."),
    ];

    /// <summary>
    /// Mirrored forms serve only GetPatternMask. Count, pay, bit and name are read from the row in
    /// Shapes, so both must agree.
    /// </summary>
    private static readonly Shape MirroredDiagonal2 = new("DIAGONAL_2", 34, 0.5, ".#...", "#....", ".....");
    private static readonly Shape MirroredDiagonal3 = new("DIAGONAL_3", 37, 1, "..#..", ".#...", "#....");

    /// <summary>
    /// Three lines of five columns, reused for each request so that none allocates.
    /// </summary>
    private static readonly bool[][] _tempPatternMask = [new bool[5], new bool[5], new bool[5]];

    static PatternScript() => StaticState.OnReset(() => Array.ForEach(_tempPatternMask, Array.Clear));

    public static int GetElementsCount(Kind patternKind)
    {
        // The cells are counted from the drawing: triangle has 1 + 2 + 5 = 8, eye 3 + 4 + 3 = 10,
        // jackpot 15.
        if (IsShape(patternKind))
            return Shapes[(int)patternKind].Cells;
        Log.Error($"Cannot return pattern elements count. Pattern kind not handled: {patternKind}");
        return 0;
    }

    /// <summary>How often it pays its symbol's value before the run changes anything.</summary>
    public static double GetBasicPay(Kind kind)
    {
        if (IsShape(kind))
            return Shapes[(int)kind].Pays;
        Log.Error("Cannot get pattern value. Pattern kind is not recognized.");
        return 0;
    }

    /// <summary>One bit. Joined with the symbol's bit it orders patterns by kind first.</summary>
    public static ulong PatternOrderWeightMask(Kind kind)
    {
        // The 1 must be a ulong: with an int the shift wraps at 32, and bit 33 of vertical2 would
        // become bit 1, down among the smaller weights.
        if (IsShape(kind))
            return 1UL << Shapes[(int)kind].Bit;
        Log.Error($"PatternScript.PatternOrderWeightMask(): kind not handled: {kind}");
        return 0;
    }

    public static string? GetPatterTranslatedName(Kind patternKind) =>
        Find(patternKind) is { } shape ? Translation.Get(shape.NameKey) : null;

    public static string? GetPatterTranslatedName_Short(Kind patternKind) =>
        Find(patternKind) is { } shape ? Translation.Get(shape.ShortNameKey) : null;

    /// <summary>The pattern's cells as [line][column], always in the same array: read it before the next request.</summary>
    /// <param name="diagonalAltCheck">Mirrors the diagonal patterns; changes nothing for others.</param>
    public static bool[][] GetPatternMask(Kind patternKind, bool diagonalAltCheck)
    {
        // The guarded cases must stand before the general one, which would otherwise return the
        // unmirrored diagonal. A kind without a shape gives null here and logs nothing.
        var shape = patternKind switch
        {
            Kind.diagonal2 when diagonalAltCheck => MirroredDiagonal2,
            Kind.diagonal3 when diagonalAltCheck => MirroredDiagonal3,
            _ => IsShape(patternKind) ? Shapes[(int)patternKind] : null,
        };
        // Copies cell by cell into the shared array rather than handing out shape.Mask, so a
        // caller that writes to the result can't spoil the table. With no shape the old cells are
        // cleared, and the mask is empty.
        for (var line = 0; line < _tempPatternMask.Length; line++)
        {
            if (shape is null)
                Array.Clear(_tempPatternMask[line]);
            else
                shape.Mask[line].CopyTo(_tempPatternMask[line], 0);
        }
        return _tempPatternMask;
    }

    /// <summary>
    /// Relies on the four horizontal kinds being neighbours in Kind; a kind put between them would
    /// count as horizontal too.
    /// </summary>
    public static bool IsHorizontal(Kind patternKind) => patternKind is >= Kind.horizontal2 and <= Kind.horizontal5;

    public static bool IsVertical(Kind patternKind) => patternKind is Kind.vertical2 or Kind.vertical3;

    public static bool IsDiagonal(Kind patternKind) => patternKind is Kind.diagonal2 or Kind.diagonal3;

    public static bool IsPyramid(Kind patternKind) => patternKind is Kind.pyramid or Kind.pyramidInverted;

    public static bool IsTriangle(Kind patternKind) => patternKind is Kind.triangle or Kind.triangleInverted;

    public static bool IsSnake(Kind patternKind) => patternKind is Kind.snakeUpDown or Kind.snakeDownUp;

    public static bool IsEye(Kind patternKind) => patternKind == Kind.eye;

    /// <summary>
    /// Guards each index into Shapes: undefined (-1) and count (16) are both refused, while 0 to 15
    /// match the sixteen rows.
    /// </summary>
    private static bool IsShape(Kind kind) => kind is >= Kind.jackpot and < Kind.count;

    private static Shape? Find(Kind kind)
    {
        if (IsShape(kind))
            return Shapes[(int)kind];
        Log.Error($"Cannot return pattern name. Pattern kind not handled: {kind}");
        return null;
    }

    /// <summary>
    /// One row of the table. A '#' is a cell of the pattern, any other character is not. Each
    /// drawing needs three lines of five, the size of the shared mask.
    /// </summary>
    private sealed class Shape(string name, int bit, double pays, params string[] lines)
    {
        /// <summary>
        /// For HOR_2 the keys are SLOT_COMBO_TEXT_HOR_2 and SLOT_COMBO_TEXT_SHORT_HOR_2, so
        /// renaming a row also changes the texts it asks for.
        /// </summary>
        internal readonly string NameKey = $"SLOT_COMBO_TEXT_{name}";
        internal readonly string ShortNameKey = $"SLOT_COMBO_TEXT_SHORT_{name}";
        internal readonly int Bit = bit;
        internal readonly double Pays = pays;
        internal readonly int Cells = lines.Sum(line => line.Count(cell => cell == '#'));
        internal readonly bool[][] Mask = [.. lines.Select(line => line.Select(cell => cell == '#').ToArray())];
    }
}
