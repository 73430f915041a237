namespace Quarnvale;

/// <summary>Every texture by its name.</summary>
public static class TextureCatalogue
{
    public static IReadOnlyList<Recipe<Picture>> All { get; } =
    [
        .. Textures.All,
    ];
}
