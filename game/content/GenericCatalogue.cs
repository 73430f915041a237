namespace Quarnvale;

/// <summary>
/// Everything else that is looked up by name: materials and frame animations. Add yours as a table in a file of its area and
/// name that table here.
/// </summary>
/// <example><c>new("Gilded", () => new Material("Gilded") { Texture = Textures.Worn, Color = Palette.Brass[4] }),</c></example>
public static class GenericCatalogue
{
    public static IReadOnlyList<Recipe<object>> All { get; } =
    [
        .. ModifierSigns.Materials,
    ];
}
