namespace Quarnvale;

public static partial class Textures
{
    private const int PaletteShades = 8;

    /// <summary>One column for each row of the <see cref="Palette"/>, dark at the top, for sprites that change their colours.</summary>
    public static Picture Palettes => field ??= PaintPalettes();

    private static Picture PaintPalettes()
    {
        Color[][] rows = [Palette.Iron, Palette.Enamel, Palette.Brass, Palette.Blood, Palette.Holy, Palette.Water, Palette.Bone];
        return new PictureBuilder(rows.Length, PaletteShades)
            .Each((x, y, _) => rows[x][y * (rows[x].Length - 1) / (PaletteShades - 1)])
            .Build("Palettes", repeats: false);
    }
}
