/*
 * Builds the recipes for 32 by 32 ability tiles. Each entry in the list pairs a name with a
 * drawing delegate, and Normal, Evil or Holy adds the ground that goes with its kind. All three
 * end in Icon, which wraps the work in a recipe: when that runs, it makes a transparent canvas,
 * lays the ground, lets the entry draw on top and turns the result into a sprite. The entries hold
 * no state and capture nothing, so a tile depends only on its own chain of calls and on the
 * drawings and palettes it names.
 */
using static Quarnvale.FavourDrawings;
using Pattern = Quarnvale.PatternScript.Kind;

namespace Quarnvale;

/// <summary>
/// What callers offer on the phone, each on the tile of its caller: iron for ordinary ones, cracked red for the evil one, gold with
/// rays for the holy one. All are made of the same few parts and known by their outline when they are 32 pixels large.
/// </summary>
public static partial class FavourSprites
{
    /// <summary>
    /// Side of the square canvas in pixels. The coordinates in the list are written for this number
    /// and do not scale with it, so a change here means placing each drawing again.
    /// </summary>
    private const int Size = 32;

    /// <summary>
    /// The order of calls within an entry is the order of painting, and later parts cover earlier
    /// ones. The tile for seven shows it: a shade of 0.35 at 14, 2, then one of 0.6 at 8, 8, then
    /// the full symbol at 2, 14, so the strongest lies in front. In the same way the eye comes
    /// after TakeHalf, which works on what is already there. Related tiles share their places, such
    /// as 2, 9 for the symbol and 19, 6 for the arrow in the entries for chances; keep to them when
    /// adding one, so that the set stays even.
    /// </summary>
    public static IReadOnlyList<Recipe<Sprite>> All { get; } =
    [
        Normal("SpriteAbility_Generic_ExtraSpace",
            static tile => tile.FreePlace()),
        Normal("SpriteAbility_Generic_JackpotIncreaseBase",
            static tile => tile.Grid(3, 8, Pattern.jackpot).Sparkle(5, 7).Sparkle(27, 24).Sparkle(25, 5)),
        Normal("SpriteAbility_Generic_5ExtraTickets",
            static tile => tile.FiveTickets()),
        Normal("SpriteAbility_Generic_Discount1",
            static tile => tile.Draw(3, 8, CutPriceTag).Rect(9, 15, 4, 2, Palette.Blood[2]).Letters("2", 14, 11, Palette.Blood[2], 2)),
        Normal("SpriteAbility_Generic_RechargeRedButtonItems",
            static tile => tile.Draw(4, 11, Button).Draw(11, 2, Bolt)),
        Normal("SpriteAbility_Generic_ModRndCharm_Tickets",
            static tile => tile.Charm(3, 3).Badge(ColorTable.Get("olive"), TicketSign)),
        Normal("SpriteAbility_Generic_ModRndCharm_SymbMult",
            static tile => tile.Charm(3, 3).Badge(TextColors.Get("yellow"), StarsSign)),
        Normal("SpriteAbility_Generic_ModRndCharm_PatMult",
            static tile => tile.Charm(3, 3).Badge(TextColors.Get("orange"), TriangleSign)),
        Normal("SpriteAbility_Generic_ModRndCharm_Obsessive",
            static tile => tile.Charm(3, 3).Badge(ColorTable.Get("obsessive"), SpiralSign)),
        Normal("SpriteAbility_Generic_ModRndCharm_Gambler",
            static tile => tile.Charm(3, 3).Badge(ColorTable.Get("gambler"), DieSign)),
        Normal("SpriteAbility_Generic_ModRndCharm_Speculative",
            static tile => tile.Charm(3, 3).Badge(ColorTable.Get("speculative"), StepsSign)),
        Normal("SpriteAbility_ChancesLemon",
            static tile => tile.Symbol("S_Lemon", 2, 9).Draw(19, 6, ArrowUp)),
        Normal("SpriteAbility_ChancesCherry",
            static tile => tile.Symbol("S_Cherry", 2, 9).Draw(19, 6, ArrowUp)),
        Normal("SpriteAbility_ChancesThrisk",
            static tile => tile.Symbol("S_Thrisk", 2, 9).Draw(19, 6, ArrowUp)),
        Normal("SpriteAbility_ChancesBell",
            static tile => tile.Symbol("S_Bell", 2, 9).Draw(19, 6, ArrowUp)),
        Normal("SpriteAbility_ChancesDiamond",
            static tile => tile.Symbol("S_Diamond", 2, 9).Draw(19, 6, ArrowUp)),
        Normal("SpriteAbility_ChancesCoins",
            static tile => tile.Symbol("S_Coins", 2, 9).Draw(19, 6, ArrowUp)),
        Normal("SpriteAbility_ChancesSeven",
            static tile => tile.Symbol("S_Seven", 2, 9).Draw(19, 6, ArrowUp)),
        Normal("SpriteAbility_SymbolsValue_LemonOrCherryDoubleOne",
            static tile => tile.Doubled("S_Lemon", 1, 4).Doubled("S_Cherry", 11, 15)),
        Normal("SpriteAbility_SymbolsValue_ThriskOrBellDoubleOne",
            static tile => tile.Doubled("S_Thrisk", 1, 4).Doubled("S_Bell", 11, 15)),
        Normal("SpriteAbility_SymbolsValue_DiamondsOrCoinsDoubleOne",
            static tile => tile.Doubled("S_Diamond", 1, 4).Doubled("S_Coins", 11, 15)),
        Normal("SpriteAbility_SymbolsValue_SevenDouble",
            static tile => tile.Shade("S_Seven", 14, 2, 0.35f).Shade("S_Seven", 8, 8, 0.6f).Symbol("S_Seven", 2, 14)),
        Normal("SpriteAbility_PatternsValue_3LessIncreaseBase",
            static tile => tile.Grid(3, 4, Pattern.horizontal3).Draw(12, 20, Plus)),
        Normal("SpriteAbility_PatternsValue_4MoreIncreaseBase",
            static tile => tile.Grid(3, 4, Pattern.eye).Draw(12, 20, Plus)),
        Holy("SpriteAbility_HolyPatternsValue_Double3Less",
            static tile => tile.Grid(8, 3, Pattern.horizontal3, 4).Grid(3, 15, Pattern.horizontal3, 4)),
        Holy("SpriteAbility_HolyPatternsValue_Double4More",
            static tile => tile.Grid(8, 3, Pattern.eye, 4).Grid(3, 15, Pattern.eye, 4)),
        Evil("SpriteAbility_EvilGeneric_ShinyObjects",
            static tile => tile.Charm(8, 5).Sparkle(6, 8).Sparkle(9, 24).TakeHalf().Draw(17, 11, Eye)),
        Evil("SpriteAbility_EvilGeneric_DoubleThrisksButMoney0",
            static tile => tile.Ticket(1, 3).Ticket(3, 10).Draw(14, 17, EmptyPurse)),
        Evil("SpriteAbility_EvilGeneric_DoubleCoinsTicketsZero",
            static tile => tile.Draw(2, 2, FullPurse).Draw(18, 18, TornTicket)),
        Evil("SpriteAbility_EvilGeneric_2FreeItemsTicketsZero",
            static tile => tile.Draw(2, 2, FreeTag).Draw(11, 10, FreeTag).Draw(3, 19, TornTicket)),
        Evil("SpriteAbility_EvilGeneric_OtherAbilitiesThenDeviousMod",
            static tile => tile.Draw(2, 3, GrabbingHand)),
        Evil("SpriteAbility_EvilGeneric_SpawnEvilCharm",
            static tile => tile.Draw(6, 4, Egg)),
        Evil("SpriteAbility_EvilHalvenChances_LemonsAndCherries",
            static tile => tile.Sawn("S_Lemon", 2, 1).Sawn("S_Cherry", 13, 14)),
        Evil("SpriteAbility_EvilHalvenChances_ThrisksAndBells",
            static tile => tile.Sawn("S_Thrisk", 2, 1).Sawn("S_Bell", 13, 14)),
        Evil("SpriteAbility_EvilHalvenChances_DiamondsCoinsAndSevens",
            static tile => tile.Sawn("S_Diamond", 1, 2).Sawn("S_Coins", 15, 2).Sawn("S_Seven", 8, 15)),
        Holy("SpriteAbility_HolyGeneric_SymbolsMultiplierPlus1",
            static tile => tile.Symbol("S_Diamond", 2, 2).Draw(17, 17, Plus)),
        Holy("SpriteAbility_HolyGeneric_PatternsMultiplierPlus1",
            static tile => tile.Grid(2, 3, Pattern.eye).Draw(17, 17, Plus)),
        Holy("SpriteAbility_HolyGeneric_ReduceChargesNeededOnRedButtonCharms",
            static tile => tile.Draw(3, 5, Battery).Draw(16, 4, Feather)),
        Holy("SpriteAbility_HolyGeneric_ModifyCharmsPlus1Free",
            static tile => tile.Draw(6, 2, Capsule)),
        Holy("SpriteAbility_HolyGeneric_PatternsRepetitionPlus1",
            static tile => tile.Echo()),
        Holy("SpriteAbility_HolyGeneric_SpawnSacredCharm",
            static tile => tile.Beam().Draw(9, 2, Halo).Charm(8, 9)),
    ];

    /// <summary>
    /// The choice among these three helpers sets nothing but the ground; name and drawing pass
    /// through unchanged. Moving an entry to another kind therefore takes only another helper.
    /// </summary>
    private static Recipe<Sprite> Normal(string name, Action<PictureBuilder> draw) => Icon(name, IronTile, draw);

    /// <summary>
    /// A drawing made for this ground has to stand out against the cracks as well, since it is
    /// painted straight over them.
    /// </summary>
    private static Recipe<Sprite> Evil(string name, Action<PictureBuilder> draw) => Icon(name, CrackedTile, draw);

    /// <summary>
    /// The rays are part of the ground, so they are laid before the entry's drawing and show only
    /// where that leaves them free.
    /// </summary>
    private static Recipe<Sprite> Holy(string name, Action<PictureBuilder> draw) => Icon(name, RayedTile, draw);

    /// <summary>
    /// Nothing is painted while the list is being filled: the canvas is made inside the lambda,
    /// which keeps hold of the name, ground and drawing until the recipe calls it. An error in a
    /// drawing therefore shows up when its recipe runs, not when the list is made.
    /// </summary>
    private static Recipe<Sprite> Icon(string name, Func<int, int, Color> ground, Action<PictureBuilder> draw) => new(name, () =>
    {
        // A new builder for each run, so no pixels carry over from one tile to another. Clearing
        // comes first, so that places the ground does not paint stay transparent.
        var tile = new PictureBuilder(Size, Size).Fill(Color.Clear).Tile(ground);
        // Must follow the ground, which would otherwise cover the drawing. The delegate returns
        // nothing; its result is what it has changed in this same builder.
        draw(tile);
        // The recipe, the picture and the sprite all bear the one name, so a renamed entry changes
        // in all three places at once.
        return new(name, tile.Build(name, repeats: false));
    });
}
