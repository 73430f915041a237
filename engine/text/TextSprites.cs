namespace Quarnvale.Engine;

/// <summary>The pictures that texts can hold, by the name in the sprite tag.</summary>
public static class TextSprites
{
    private static readonly Dictionary<string, Sprite> Known = new(StringComparer.Ordinal);

    static TextSprites() => StaticState.OnReset(Known.Clear);

    public static void Add(Sprite sprite) => Known[sprite.Name] = sprite;

    public static Sprite? Find(ReadOnlySpan<char> name) =>
        Known.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out var sprite) ? sprite : null;
}
