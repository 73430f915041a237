namespace Quarnvale.Engine;

/// <summary>The pictures that texts can hold, by the name in the sprite tag.</summary>
public static class TextSprites
{
    private static readonly Dictionary<string, Sprite?> Known = new(StringComparer.Ordinal);

    static TextSprites() => StaticState.OnReset(() =>
    {
        Known.Clear();
        Source = null;
    });

    /// <summary>Asked once for each name, when a text first shows it.</summary>
    public static Func<string, Sprite?>? Source { get; set; }

    public static void Add(Sprite sprite) => Known[sprite.Name] = sprite;

    public static Sprite? Find(ReadOnlySpan<char> name) =>
        Known.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out var sprite) ? sprite : Ask(name.ToString());

    private static Sprite? Ask(string name)
    {
        var sprite = Source?.Invoke(name);
        if (sprite is null)
            Log.Warning($"TextSprites: there is no picture called {name}.");
        return Known[name] = sprite;
    }
}
