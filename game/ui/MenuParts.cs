namespace Quarnvale;

/// <summary>What every menu over the room is made of, so that all of them look alike.</summary>
public static class MenuParts
{
    /// <summary>Of headings; sharp at 9, 18 and 27.</summary>
    public const float HeadingSize = 18;

    /// <summary>Darkens everything behind a menu.</summary>
    public static Image Shade(this GameObject thing) =>
        thing.Add(new Image { Color = Palette.Iron[0].WithAlpha(0.5f), IgnoresPointer = true });

    /// <summary>The riveted plate that a menu stands on.</summary>
    public static Image MenuPlate(this GameObject thing) => thing.Frame(Textures.MenuPlate, Textures.MenuPlateBorder);

    /// <summary>A line in stout brass letters.</summary>
    public static Label Heading(this GameObject thing, float size = HeadingSize)
    {
        var heading = thing.Line(size);
        (heading.Font, heading.Color) = (Fonts.Heading, Palette.Brass[4]);
        return heading;
    }

    /// <summary>A line that can be chosen.</summary>
    public static Label Option(this GameObject thing)
    {
        var option = thing.Line();
        option.Color = Palette.Iron[7];
        return option;
    }
}
