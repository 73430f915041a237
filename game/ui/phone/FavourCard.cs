namespace Quarnvale;

/// <summary>The stamp on which a favour is offered, and remembered afterwards.</summary>
/// <param name="Paper">Everything else stands on it.</param>
/// <param name="Glow">Lies behind it and shines through its torn edge.</param>
public sealed record FavourCard(GameObject Thing, Image Paper, Image Glow, Label Title, Label Description, Image Icon)
{
    public static readonly Vector2 Size = InterfaceParts.SizeOf(Textures.FavourStamp);

    private const float Margin = 15;
    private const float HeadHeight = 52;
    private static readonly Vector2 IconSize = new(48);
    private static readonly Vector2 TopLeft = new(0, 1);

    /// <param name="point">Of the parent: (0, 0) is the lower left corner.</param>
    /// <param name="position">From there to the middle of the card's lower edge.</param>
    public static FavourCard AddTo(GameObject parent, string name, Vector2 point, Vector2 position)
    {
        var card = parent.Hang(name, point, position, Size);
        card.Rect.Pivot = new(0.5f, 0);
        var glow = card.Filling("Glow", -3).Frame(Textures.AnswerLamp, Textures.AnswerBorder);
        glow.Color = Palette.Brass[4];
        var paper = card.Filling("Paper").Picture(Textures.FavourStamp);

        var title = Text(card.Hang("Title Text", TopLeft, new(Margin, -Margin), new(-2 * Margin - IconSize.X - 4, HeadHeight)));
        title.GameObject.Rect.AnchorMax = Vector2.One;
        title.Anchor = TextAnchor.Middle;
        var icon = card.Hang("Icon", Vector2.One, new(-Margin - 2, -Margin - 2), IconSize).Add(new Image { IgnoresPointer = true });
        var description = Text(card.Hang(
            "Descr Text", TopLeft, new(Margin + 2, -Margin - HeadHeight - 10), Size - new Vector2(2 * Margin + 4, 2 * Margin + HeadHeight + 12)));
        description.Color = Palette.Iron[7];
        return new(card, paper, glow, title, description, icon);
    }

    /// <summary>As large as is sharp; only what doesn't fit becomes smaller.</summary>
    private static Label Text(GameObject thing)
    {
        var label = thing.Line();
        (label.Wraps, label.AutoSize, label.MaxFontSize, label.MinFontSize, label.Anchor) = (true, true, 24, 12, TextAnchor.Middle);
        return label;
    }
}
