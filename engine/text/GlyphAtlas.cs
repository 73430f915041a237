namespace Quarnvale.Engine;

/// <summary>
/// The letters in use, side by side in a few pictures, each added when it is first drawn. A letter is kept as its font draws
/// it, and shown enlarged by whole steps; only for sizes in between it is kept once more, with soft edges.
/// </summary>
internal static class GlyphAtlas
{
    /// <summary>A size this near to a whole multiple takes that one: sharp letters matter more than a pixel of height.</summary>
    private const float SharpTolerance = 0.09f;

    /// <summary>How much larger letters are kept that lean or lie at any distance.</summary>
    private const int RoomScale = 3;

    private static readonly Dictionary<(Glyph Glyph, int LineHeight, bool IsInRoom), AtlasLetter> Letters = [];

    private static AtlasPage? flat;
    private static AtlasPage? inRoom;

    static GlyphAtlas() => StaticState.OnReset(() =>
    {
        Letters.Clear();
        (flat, inRoom) = (null, null);
    });

    /// <summary>For a text that lies on the pixels of the picture.</summary>
    /// <param name="pixels">Height wanted for a line.</param>
    /// <param name="enlarged">How many pixels each pixel of the kept letter covers.</param>
    internal static AtlasLetter Find(Glyph glyph, float pixels, out int enlarged)
    {
        var own = glyph.Font.LineHeight;
        var factor = pixels / own;
        enlarged = Math.Max(1, (int)MathF.Round(factor));
        if (MathF.Abs(factor - enlarged) <= SharpTolerance * factor)
            return Find(glyph, own, ref flat, isInRoom: false);
        enlarged = 1;
        return Find(glyph, Math.Max(1, (int)MathF.Round(pixels)), ref flat, isInRoom: false);
    }

    /// <summary>For a text that leans, or stands somewhere in the room.</summary>
    internal static AtlasLetter FindForRoom(Glyph glyph) => Find(glyph, RoomScale * glyph.Font.LineHeight, ref inRoom, isInRoom: true);

    private static AtlasLetter Find(Glyph glyph, int lineHeight, ref AtlasPage? page, bool isInRoom)
    {
        if (Letters.TryGetValue((glyph, lineHeight, isInRoom), out var known))
            return known;
        page ??= new(isInRoom);
        var letter = page.Add(glyph, lineHeight);
        if (letter is null)
        {
            page = new(isInRoom);
            letter = page.Add(glyph, lineHeight) ?? throw new InvalidOperationException($"GlyphAtlas: a letter of {lineHeight} pixels is too large.");
        }
        return Letters[(glyph, lineHeight, isInRoom)] = letter;
    }
}
