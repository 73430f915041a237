/*
 * Puts the credits screen together and hands its parts to EndingCreditsScript, which fills in the
 * texts and runs the show. The script sits on the outer object and switches only the holder inside
 * it, so it isn't switched off with what it controls. The sea comes first, then the black, then
 * the texts, so the black dims the view but not the names.
 */
namespace Quarnvale;

/// <summary>Whoever went up sees the sea while the names pass.</summary>
public static class EndingCreditsBuilder
{
    private static readonly Vector2 TopCenter = new(0.5f, 1);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Credits");
        thing.Rect.Stretch();
        var holder = thing.Filling("Holder");
        // Painted when somebody gets to see them.
        Func<Picture>[] sea = [static () => Textures.Dawn, static () => Textures.DawnSwell, static () => Textures.DawnWaves, static () => Textures.Gulls];
        // One layer for each painter, in the same order: the script pairs them by index.
        var layers = Array.ConvertAll(sea, _ => holder.Filling("Sea").Add(new RawImage { IgnoresPointer = true }));
        var black = holder.Filling("Black", -10).Add(new Image { Color = Color.Clear, IgnoresPointer = true });

        // The title stands in the picture from the start, and the names wait below it.
        var scroller = holder.Hang("Scroller", TopCenter, Vector2.Zero, new(760, 0));
        var title = scroller.Hang("Title", TopCenter, new(0, -232), new(900, 48)).Heading();
        title.FontSize = 27;
        // The script adds this offset of 580 to the height of the text to know how far to scroll.
        var body = scroller.Hang("Names", TopCenter, new(0, -580), new(760, 0)).Line();
        (body.Wraps, body.Anchor, body.Color) = (true, TextAnchor.Top, Palette.Iron[7]);
        foreach (var text in (ReadOnlySpan<Label>)[title, body])
            text.GameObject.Add(new GraphicOutline { Color = Palette.Iron[0], Width = InterfaceParts.PixelSize });
        thing.Add(new EndingCreditsScript
        {
            holder = holder,
            scroller = scroller.Rect,
            titleText = title,
            creditsBodyText = body,
            backBlackImage = black,
            goodEndingBackgrounds = layers,
            paintGoodEndingBackgrounds = sea,
        });
        return thing;
    }
}
