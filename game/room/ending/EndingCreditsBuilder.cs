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
        var layers = Array.ConvertAll([Textures.Dawn, Textures.DawnSwell, Textures.DawnWaves, Textures.Gulls], picture => Layer(holder, picture));
        var black = holder.Filling("Black", -10).Add(new Image { Color = Color.Clear, IgnoresPointer = true });

        // The title stands in the picture from the start, and the names wait below it.
        var scroller = holder.Hang("Scroller", TopCenter, Vector2.Zero, new(760, 0));
        var title = scroller.Hang("Title", TopCenter, new(0, -232), new(900, 48)).Heading();
        title.FontSize = 27;
        var body = scroller.Hang("Names", TopCenter, new(0, -580), new(760, 0)).Line();
        (body.Wraps, body.Anchor, body.Color) = (true, TextAnchor.Top, Palette.Iron[7]);
        thing.Add(new EndingCreditsScript
        {
            holder = holder,
            scroller = scroller.Rect,
            titleText = title,
            creditsBodyText = body,
            backBlackImage = black,
            goodEndingBackgrounds = layers,
        });
        return thing;
    }

    private static RawImage Layer(GameObject holder, Picture picture) => holder.Filling(picture.Name).Add(new RawImage { Picture = picture, IgnoresPointer = true });
}
