namespace Quarnvale;

/// <summary>Small pictures over the room.</summary>
public static partial class Textures
{
    private static Recipe<Picture>[] InterfaceRecipes =>
    [
        new("Save disk", () => SaveDisk),
    ];

    public static Picture SaveDisk => field ??= new PictureBuilder(16, 16)
        .Fill(Color.Clear)
        .Rect(1, 1, 14, 14, Palette.Iron[0])
        .Rect(2, 2, 12, 12, Palette.Enamel[3])
        .Rect(2, 2, 12, 1, Palette.Enamel[4])
        .Rect(5, 2, 6, 4, Palette.Iron[6])
        .Rect(8, 3, 2, 3, Palette.Iron[1])
        .Rect(4, 8, 8, 6, Palette.Bone[2])
        .Rect(5, 10, 6, 1, Palette.Bone[0])
        .Rect(5, 12, 4, 1, Palette.Bone[0])
        .Build("Save disk", repeats: false);
}
