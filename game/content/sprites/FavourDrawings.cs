/*
 * Pixel pictures written as rows of text, one character to a pixel, with no code of their own. The
 * Draw helper of FavourSprites hands such an array to Stencil with the shared signs and colours
 * and a position for its upper left corner; Badge does the same with a palette of just k and w.
 * Dots stand where a drawing has no ink, and capitals are inks of their own, so k and K are not
 * interchangeable. The arrays are shared and readonly protects only the reference, so nobody may
 * write into their rows.
 */
namespace Quarnvale;

/// <summary>The parts of the favours' pictures that are drawn by hand, in the letters of <see cref="Inks"/>.</summary>
internal static class FavourDrawings
{
    /// <summary>
    /// Ink E keeps to the right side and the foot, so the shading falls one way. The shaft is five
    /// wide with its rim and sits on column 5, the middle of 11.
    /// </summary>
    public static readonly string[] ArrowUp =
    [
        ".....k.....",
        "....kek....",
        "...keeek...",
        "..keeeeek..",
        ".keeeeeeek.",
        "keeeeeeeEEk",
        "kkkkeeEkkkk",
        "...keeEk...",
        "...keeEk...",
        "...keeEk...",
        "...keeEk...",
        "...keeEk...",
        "...keeEk...",
        "...keeEk...",
        "...keeEk...",
        "...kEEEk...",
        "...kkkkk...",
    ];

    /// <summary>
    /// Its own rim of k parts it from whatever ground it lies on. FreePlace puts these 9 by 9
    /// pixels at (12, 13), inside the dashes; a larger plus would run into them at the narrowing
    /// foot.
    /// </summary>
    public static readonly string[] Plus =
    [
        "..kkkkk..",
        "..kwwwk..",
        "kkkwwwkkk",
        "kwwwwwwwk",
        "kwwwwwwwk",
        "kwwwwwwGk",
        "kkkwwGkkk",
        "..kwGGk..",
        "..kkkkk..",
    ];

    /// <summary>
    /// The face is filled with K instead of being left open, so it covers the tile, and whatever
    /// belongs inside must be drawn after it. At its widest the face has 12 free columns, 2 to 13.
    /// </summary>
    public static readonly string[] CharmOutline =
    [
        "......kkkk......",
        ".....kwwwwk.....",
        ".....kwkkwk.....",
        ".....kwkkwk.....",
        "...kkkwwwwkkk...",
        "..kwwwwwwwwwwk..",
        ".kwwKKKKKKKKwwk.",
        "kwwKKKKKKKKKKwwk",
        "kwKKKKKKKKKKKKwk",
        "kwKKKKKKKKKKKKwk",
        "kwKKKKKKKKKKKKwk",
        "kwKKKKKKKKKKKKwk",
        "kwwKKKKKKKKKKwwk",
        ".kwKKKKKKKKKKwk.",
        ".kwwKKKKKKKKwwk.",
        "..kwwKKKKKKwwk..",
        "...kwwKKKKwwk...",
        "....kwwKKwwk....",
        ".....kwwwwk.....",
        "......kwwk......",
        ".......kk.......",
    ];

    /// <summary>
    /// Has the 16 by 21 pixels of CharmOutline, and its dashes lie on that rim or on the w just
    /// within it, so a change to one shape has to be made in both. Rows without ink, such as 3, 7
    /// and 11, break the line on both sides at once.
    /// </summary>
    public static readonly string[] DashedOutline =
    [
        "......YYYY......",
        ".....Y....Y.....",
        ".....Y....Y.....",
        "................",
        "...YY......YY...",
        "..YY........YY..",
        ".Y............Y.",
        "................",
        "Y..............Y",
        "Y..............Y",
        "Y..............Y",
        "................",
        "................",
        ".Y............Y.",
        ".YY..........YY.",
        "..Y..........Y..",
        "................",
        "....YY....YY....",
        ".....YY..YY.....",
        "................",
        ".......YY.......",
    ];

    /// <summary>
    /// Two pieces in one drawing. In rows 3 to 14, where both appear, at least one dot stays
    /// between their rims; without it the cut would close. The right piece hangs one row lower than
    /// the left.
    /// </summary>
    public static readonly string[] CutPriceTag =
    [
        ".....kkkkkkkkkkkkkkkk......",
        "....ksssssssssssssssk......",
        "...ksssssssssssssssk.......",
        "..kssssssssssssssssk..kkkkk",
        ".kssssssssssssssssk..ksssSk",
        "kssssssssssssssssssk.kssSSk",
        "kskksssssssssssssssssk.kSSk",
        "kskkssssssssssssssssk.kssSk",
        "kssssssssssssssssssk.kssSSk",
        ".ksssssssssssssssssk.ksssSk",
        "..ksssssssssssssssssk.ksSSk",
        "...ksssssssssssssssk.ksssSk",
        "....ksssssssssssssk..kssSSk",
        ".....kSSSSSSSSSSSSSk.ksSSSk",
        "......kkkkkkkkkkkkkk.kSSSSk",
        ".....................kkkkkk",
    ];

    /// <summary>
    /// Roundness comes from the inks alone: a glint of w at the upper left, then r, with R and m
    /// towards the foot. The plate's rim closes around the dome in rows 8 to 10, so the two can't
    /// be shifted separately.
    /// </summary>
    public static readonly string[] Button =
    [
        "......kkkkkkkkkkkk......",
        "....kkrrrrrrrrrrrrkk....",
        "...krrwwwwrrrrrrrrrrk...",
        "..krrwwrrrrrrrrrrrrrrk..",
        "..krrrrrrrrrrrrrrrrrrk..",
        "..kRrrrrrrrrrrrrrrrrRk..",
        "..kRRRrrrrrrrrrrrrRRRk..",
        "..kRRRRRRRRRRRRRRRRRRk..",
        ".kkmRRRRRRRRRRRRRRRRmkk.",
        "kGGkkmmRRRRRRRRRRmmkkGGk",
        "kwGGGkkkkkkkkkkkkkkGGGgk",
        "kwGGGGGGGGGGGGGGGGGGGggk",
        "kGGGGGGGGGGGGGGGGGGGgggk",
        "kgggggggggggggggggggKKKk",
        ".kkkkkkkkkkkkkkkkkkkkkk.",
    ];

    /// <summary>
    /// Two slanting strokes. The first wanders from column 5 to column 2, the broad rows 5 to 7
    /// carry it across, and the second starts at column 5 again.
    /// </summary>
    public static readonly string[] Bolt =
    [
        ".....kkkkkk",
        "....kyyyyk.",
        "....kyyyk..",
        "...kyyyk...",
        "...kyyyk...",
        "..kyyyykkkk",
        "..kyyyyyyyk",
        ".kkkkkyyyk.",
        ".....kyyk..",
        "....kyyk...",
        "....kyk....",
        "...kyk.....",
        "...kk......",
    ];

    /// <summary>
    /// The odd width of 13 gives it a middle column, 6, for the r of the pupil; left and right
    /// mirror each other around it.
    /// </summary>
    public static readonly string[] Eye =
    [
        "....kkkkk....",
        "..kkyyyyykk..",
        ".kyyykkkyyyk.",
        "kyyyykrkyyyyk",
        "kYyyykrkyyyYk",
        ".kYyykkkyyYk.",
        "..kkYYYYYkk..",
        "....kkkkk....",
    ];

    /// <summary>
    /// The last column is empty, so the ink is 17 wide in a drawing of 18, which matters when
    /// centring it. The tones s, S and T run from left to right across the belly.
    /// </summary>
    public static readonly string[] FullPurse =
    [
        "....kkkkkkkkk.....",
        "..kkyyYkkyyyYkk...",
        ".kyywYYkyywyYYOk..",
        ".kkkkkkkkkkkkkkk..",
        "..kSsssssssssSk...",
        "...kkyyyyyyykk....",
        "...kSssssssSSk....",
        "..kSssssssssSSk...",
        ".kSsssssyysssSSk..",
        "kSsssssyYYyssSSTk.",
        "kSssssyYYYYysSSTk.",
        "kSssssyYYYYysSSTk.",
        "kSsssssyYYyssSSTk.",
        "kSSssssssssssSTTk.",
        "kTSSSsssssSSSTTTk.",
        ".kTTSSSSSSSTTTTk..",
        "..kkkkkkkkkkkkk...",
    ];

    /// <summary>
    /// Keeps S and T of the full purse but has neither its s nor its y. It is 10 rows high against
    /// 17, so it must be placed 7 pixels lower to stand on the same floor.
    /// </summary>
    public static readonly string[] EmptyPurse =
    [
        "...kkkkkkkkkk...",
        "..kSSSSSSSSSSk..",
        ".kSkkkkkkkkkkSk.",
        ".kSkkkkkkkkkkTk.",
        "..kTSSSSSSSSTk..",
        "..kSTTTTTTTTTk..",
        ".kSSSTTSSTTSTTk.",
        "kSSTSSTTSTTSTTTk",
        "kTTTTTTTTTTTTTTk",
        ".kkkkkkkkkkkkkk.",
    ];

    /// <summary>
    /// One dot parts the halves in rows 1 to 10, in column 7 on odd rows and column 6 on even ones.
    /// That swing makes the ragged tear.
    /// </summary>
    public static readonly string[] TornTicket =
    [
        "kkkkkkk.....",
        "kbbbbbk.kkk.",
        "kbkbuk.kbbbk",
        "kbbbuuk.kubk",
        "kkbuuk.kuubk",
        ".kbuuuk.kubk",
        ".kbbuk.kubbk",
        "kkbbbuk.kbkk",
        "kbkbbk.kbbbk",
        "kbbbbbk.kkbk",
        "kBBBBk.kBBBk",
        "kkkkk...kkk.",
    ];

    /// <summary>
    /// Four fingers, each two pixels of r between lines of k, reach across both panels. Row 0 and
    /// two columns at either side are empty, so the ink begins at (2, 1) from where the drawing is
    /// placed.
    /// </summary>
    public static readonly string[] GrabbingHand =
    [
        "............................",
        "...kkkkkkk..kkkkkkk.........",
        "..kkYYYYYkkkkYYYYYkk........",
        "..kYsssssYkkYsssssYk........",
        "..kYsssssYkkYsssssYk........",
        "..kYsssssYkkYsssssYk........",
        "..kYssskkkkkkkkkkkkkkk......",
        "..kYsskrrkrrkrrkrrkrrkkk....",
        "..kYsskrrkrrkrrkrrkrrrrrk...",
        "..kYsskrrkrrkrrkrrkrrrrRRk..",
        "..kYsskrrkrrkrrkrrkrrrRRRk..",
        "..kYsskrrkrrkrrkrrkrrrRRRk..",
        "..kYsskRrkRrkRrkRrkrrRRRRk..",
        "..kkYsskRkkRkkRkkRkRrRRRRk..",
        "...kYssskkkkkkkkkkkRRRRRmk..",
        "...kYsssssYkkYsskRRRRRRmmk..",
        "...kkYYYYYkkkkYYkRRRRRmmk...",
        "....kkkkkkk..kkkkRRRRmmk....",
        "................kRRRRmmk....",
        "................kRRRmmmk....",
        "................kRRmmmmk....",
        "................kkkkkkkk....",
    ];

    /// <summary>
    /// Cap, dark band and lower shell are one drawing, so the toothed edges can't open further
    /// without redrawing rows. The pupils, in columns 5 and 14, are mirrored about the middle of
    /// 20.
    /// </summary>
    public static readonly string[] Egg =
    [
        ".......kkkkkk.......",
        ".....kkwwwwwwkk.....",
        "....kwwwwwwwwGGk....",
        "...kwwwwwwwwwwGGk...",
        "..kwwwwwwwwwwwwGGk..",
        "..kwwkwwwwkwwwkwGk..",
        ".kwwkkkwwkkkwkkkGGk.",
        ".kkkkrkkkkrkkkrkkkk.",
        ".kkmmmmmmmmmmmmmmkk.",
        ".kmmyyymmmmmmyyymmk.",
        ".kmyykyymmmmyykyymk.",
        ".kmmyyymmmmmmyyymmk.",
        ".kkmmmmmmmmmmmmmmkk.",
        ".kwkkkmmkkkmmkkkwGk.",
        "kwwwwwkkwwwkkwwwwGGk",
        "kwwwwwwwwwwwwwwwwGGk",
        "kwwwwwwwwwwwwwwwGGGk",
        ".kwwwwwwwwwwwwwGGgk.",
        ".kGwwwwwwwwwwwGGggk.",
        "..kGGwwwwwwwGGGggk..",
        "...kkGGGGGGGGGgkk...",
        ".....kkkkkkkkkk.....",
    ];

    /// <summary>
    /// Three chambers of 7 by 3 pixels: the top one holds K, the lower two e and E. Another charge
    /// needs only those rows exchanged, since the k rows between them stay put.
    /// </summary>
    public static readonly string[] Battery =
    [
        "....kkkkk....",
        ".kkkkwwwkkkk.",
        "kwwwwwwwwwwgk",
        "kwkkkkkkkkkgk",
        "kwkKKKKKKKkgk",
        "kwkKKKKKKKkgk",
        "kwkKKKKKKKkgk",
        "kwkkkkkkkkkgk",
        "kwkeeeeeEEkgk",
        "kwkeeeeeEEkgk",
        "kwkeeeeeEEkgk",
        "kwkkkkkkkkkgk",
        "kwkeeeeeEEkgk",
        "kwkeeeeeEEkgk",
        "kwkeeeeeEEkgk",
        "kwkkkkkkkkkgk",
        "kwgggggggggKk",
        ".kkkkkkkkkkk.",
    ];

    /// <summary>
    /// The shaft, G, moves one column left with each row, from column 10 in row 4 to column 2 in
    /// row 12. A row added in between would put a kink in it.
    /// </summary>
    public static readonly string[] Feather =
    [
        "..........kkk",
        "........kkwwk",
        "......kkwwwwk",
        ".....kwwwwwwk",
        "....kwwwwwGwk",
        "...kwwwwwGwwk",
        "...kwwwwGwwk.",
        "..kwwwwGwwwk.",
        "..kwwwGwwkk..",
        "..kwwGwwwk...",
        "..kwGwwkk....",
        "..kGwwk......",
        ".kGkkk.......",
        ".kGk.........",
        "kGk..........",
        "kk...........",
    ];

    /// <summary>
    /// Only the seam, rows 13 to 15, uses the full 20 columns. The dome above stays one pixel
    /// inside it on each side, the cup below two.
    /// </summary>
    public static readonly string[] Capsule =
    [
        "......kkkkkkkk......",
        "....kkbbbbbbbbkk....",
        "...kbwwbbbbbbbbbk...",
        "..kbwwbbbkkbbbbbbk..",
        "..kbwbbbkyykbbbbbk..",
        ".kbwwbbbkyykbbbbbbk.",
        ".kbwbbkkkyykkkbbbbk.",
        ".kbwbkyyyyyyyykbbbk.",
        ".kbbbbkyyyyyYkbbbbk.",
        ".kbbbbbkyyyYkbbbbbk.",
        ".kbbbbkyyYYyYkbbbbk.",
        ".kbbbbkyYkkYYkbbbBk.",
        ".kbbbbkkk..kkkbbBBk.",
        "kkkkkkkkkkkkkkkkkkkk",
        "kYYYYYYYYYYYYYYYYYok",
        "kkkkkkkkkkkkkkkkkkkk",
        "..kwwwwwwwwwwwwwwk..",
        "..kwwwwwkkkkwwwwwk..",
        "..kwwwwkkwwkkwwwwk..",
        "..kwwwwkkwwkkwwwwk..",
        "..kwwwwkkwwkkwwwwk..",
        "..kwwwwwkkkkwwwwwk..",
        "..kwwwwwwwwwwwwwwk..",
        "..kkkkkkkkkkkkkkkk..",
    ];

    /// <summary>
    /// This and the signs down to StepsSign are 12 by 12 in k and w, the size and inks that Badge
    /// expects. Their corners are empty, because a corner lies 7.8 pixels from the middle and the
    /// coloured disc ends at 7.4.
    /// </summary>
    public static readonly string[] TicketSign =
    [
        "............",
        "............",
        "kkkkkkkkkkkk",
        "kwwwwwwwwkwk",
        "kwwwwwwwwkwk",
        ".kwwwwwwwkk.",
        ".kwwwwwwwkk.",
        "kwwwwwwwwkwk",
        "kwwwwwwwwkwk",
        "kkkkkkkkkkkk",
        "............",
        "............",
    ];

    /// <summary>
    /// Both stars reach into rows 4 and 5, with two empty columns between them, so neither can grow
    /// towards the other.
    /// </summary>
    public static readonly string[] StarsSign =
    [
        ".......k....",
        "......kkk...",
        "....kkkkkkk.",
        ".....kkkkk..",
        "..k...kkk...",
        "..k..kk.kk..",
        ".kkk........",
        "kkkkkkk.....",
        ".kkkkk......",
        ".kkkkk......",
        "kk...kk.....",
        "............",
    ];

    /// <summary>
    /// The inside is dots, not w, so on a badge the colour of the modifier fills it.
    /// </summary>
    public static readonly string[] TriangleSign =
    [
        "............",
        ".....kk.....",
        ".....kk.....",
        "....kkkk....",
        "....k..k....",
        "...kk..kk...",
        "...k....k...",
        "..kk....kk..",
        "..k......k..",
        ".kkkkkkkkkk.",
        ".kkkkkkkkkk.",
        "............",
    ];

    /// <summary>
    /// Dark ink only: the turns can be told apart just by the dots between them.
    /// </summary>
    public static readonly string[] SpiralSign =
    [
        "....kkkk....",
        "..kkkkkkkk..",
        ".kkk....kkk.",
        ".kk......kk.",
        "kkk..kkk.kk.",
        "kk..kkkkkkk.",
        "kk..kk.kkk..",
        "kk..kk......",
        "kkk..kkk.kk.",
        ".kkk..kkkkk.",
        "..kkkkkkkk..",
        "....kkkk....",
    ];

    /// <summary>
    /// The face is filled with w, because the pips share their ink with the frame and need a light
    /// ground.
    /// </summary>
    public static readonly string[] DieSign =
    [
        "............",
        ".kkkkkkkkkk.",
        ".kwwwwwwwwk.",
        ".kwkkwwwwwk.",
        ".kwkkwwwwwk.",
        ".kwwwkkwwwk.",
        ".kwwwkkwwwk.",
        ".kwwwwwkkwk.",
        ".kwwwwwkkwk.",
        ".kwwwwwwwwk.",
        ".kkkkkkkkkk.",
        "............",
    ];

    /// <summary>
    /// The bars are 4, 7 and 10 rows high, three more each time, and share a foot in row 10.
    /// </summary>
    public static readonly string[] StepsSign =
    [
        "............",
        "........kkk.",
        "........kkk.",
        "........kkk.",
        "....kkk.kkk.",
        "....kkk.kkk.",
        "....kkk.kkk.",
        "kkk.kkk.kkk.",
        "kkk.kkk.kkk.",
        "kkk.kkk.kkk.",
        "kkk.kkk.kkk.",
        "............",
    ];

    /// <summary>
    /// The middle is k and not dots, so the ring hides what is behind it.
    /// </summary>
    public static readonly string[] Halo =
    [
        "...kkkkkkkk...",
        ".kkyyyyyyyykk.",
        "kyykkkkkkkkyyk",
        "kyykkkkkkkkyyk",
        ".kkyyyyyyyykk.",
        "...kkkkkkkk...",
    ];

    /// <summary>
    /// The m pixels make a nought, 6 wide and 5 high: that is the price.
    /// </summary>
    public static readonly string[] FreeTag =
    [
        "...kkkkkkkkkkkkk",
        "..kssssssssssssk",
        ".kssssssmmmmsssk",
        "kssksssmmssmmssk",
        "ksskkssmmssmmssk",
        "kssksssmmssmmssk",
        ".kssssssmmmmsssk",
        "..kSSSSSSSSSSSSk",
        "...kkkkkkkkkkkkk",
    ];
}
