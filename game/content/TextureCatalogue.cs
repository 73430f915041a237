namespace Quarnvale;

/// <summary>
/// Every texture by its name. Add yours as a table in a file of its area in game/content/textures/ and name that table here.
/// </summary>
/// <example><c>new("Worn", () => Worn),</c> with <c>public static Picture Worn => field ??= new PictureBuilder(...)...Build("Worn");</c></example>
public static class TextureCatalogue
{
    public static IReadOnlyList<Recipe<Picture>> All { get; } =
    [
        .. Textures.All,
        .. CardPictures.All,
        .. ProgramIcon.All,
    ];
}
