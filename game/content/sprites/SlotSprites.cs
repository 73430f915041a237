/*
 * Names the sprites of slot icons and patterns. Slot icons are cut out of one shared picture,
 * Textures.SlotIcons, while each pattern has a picture of its own from Textures.PatternIcon.
 * Others adds second names that lead to a place already in the shared picture, so they cost no new
 * drawing.
 */
namespace Quarnvale;

/// <summary>Symbols, patterns, modifiers and coins as texts show them.</summary>
public static class SlotSprites
{
    private static readonly (string Name, PatternScript.Kind Pattern)[] Patterns =
    [
        ("PtJ",          PatternScript.Kind.jackpot),
        ("Pt2H",         PatternScript.Kind.horizontal2),
        ("Pt3H",         PatternScript.Kind.horizontal3),
        ("Pt4H",         PatternScript.Kind.horizontal4),
        ("Pt5H",         PatternScript.Kind.horizontal5),
        ("Pt2V",         PatternScript.Kind.vertical2),
        ("Pt3V",         PatternScript.Kind.vertical3),
        ("Pt2D",         PatternScript.Kind.diagonal2),
        ("Pt3D",         PatternScript.Kind.diagonal3),
        ("PtP",          PatternScript.Kind.pyramid),
        ("PtPU",         PatternScript.Kind.pyramidInverted),
        ("PtT",          PatternScript.Kind.triangle),
        ("PtTU",         PatternScript.Kind.triangleInverted),
        ("PtSnkUpDown",  PatternScript.Kind.snakeUpDown),
        ("PtSnkDownUp",  PatternScript.Kind.snakeDownUp),
        ("PtEye",        PatternScript.Kind.eye),
    ];

    /// <summary>Further names under which the same pictures are asked for.</summary>
    private static readonly (string Name, string Icon)[] Others =
    [
        ("CoinSymbolOrange64", "CoinSymbolOrange32"),
        ("CoinSymbolWhite64",  "CoinSymbolWhite32"),
        ("ModTicket",          "ThriskTicketSaturated"),
        ("ThriskTicket",       "ThriskTicketSaturated"),
    ];

    /// <summary>
    /// Must stay below Patterns and Others: the list walks through both while the class is being
    /// initialized, and they would still be null if it came first.
    /// </summary>
    public static IReadOnlyList<Recipe<Sprite>> All { get; } =
    [
        .. Textures.SlotIconNames.Select(name => Icon(name, name)),
        .. Others.Select(other => Icon(other.Name, other.Icon)),
        .. Patterns.Select(pattern => new Recipe<Sprite>(pattern.Name, () => new(pattern.Name, Textures.PatternIcon(pattern.Pattern)))),
    ];

    /// <summary>
    /// The sprite bears name, but its place is looked up by icon; the two differ only for entries
    /// of Others, such as ModTicket, which shows ThriskTicketSaturated.
    /// </summary>
    private static Recipe<Sprite> Icon(string name, string icon) => new(name, () =>
    {
        var (x, y) = Textures.PlaceOfSlotIcon(icon);
        return new(name, Textures.SlotIcons, x, y, Textures.IconSize, Textures.IconSize);
    });
}
