namespace Quarnvale;

/// <summary>
/// Every sprite by its name: a picture, or a part of one. Add yours as a table in a file of its own in game/content/sprites/
/// and name that table here. Texts find them by the same name in their sprite tags.
/// </summary>
/// <example><c>new("IconCoin", () => new("IconCoin", Textures.Icons, 0, 0, 16, 16)),</c></example>
public static class SpriteCatalogue
{
    public static IReadOnlyList<Recipe<Sprite>> All { get; } =
    [
        .. FavourSprites.All,
        .. HudSprites.All,
        .. Prompts.All,
        .. SignSprites.All,
        .. SlotSprites.All,
    ];
}
