using static Quarnvale.PosterScript;

namespace Quarnvale;

/// <summary>The two price boards over the charm table, and a printed sheet.</summary>
public static class PosterBuilder
{
    private const float Rim = 0.16f;
    private const float Margin = 0.22f;

    public static GameObject BuildSymbols() => Board("Symbols Poster", PosterKind.symbols, RoomPlan.SymbolsPoster.Size, 0.33f);

    public static GameObject BuildPatterns() => Board("Patterns Poster", PosterKind.patterns, RoomPlan.PatternsPoster.Size, 0.25f);

    /// <summary>The sheet stays; only the words on it hide themselves.</summary>
    public static GameObject BuildRarity()
    {
        var (width, height) = (RoomPlan.RarityPoster.Size.X, RoomPlan.RarityPoster.Size.Y);
        var middle = new Vector3(0, height / 2, 0);
        var poster = new GameObject("Rarity Poster");
        poster.Part("Frame", Surfaces.Worn, mesh => mesh.Paint(Palette.Brass[1], Palette.Brass[3]).Frame(middle, width, height, 0.1f, 0.12f, 0.03f));
        poster.Part("Sheet", new("Poster") { Texture = Textures.Poster, Emission = Palette.Brass[2] * 0.35f }, mesh => mesh.Panel(Vector3.Zero, width, height), middle);
        var words = poster.Glass(middle, new(width, height));
        words.Add(new RarityPosterScript
        {
            titleText = words.Print("Title", new(0, height * 0.4f), new(width - Margin, 0.3f), 0.3f),
            bodyText = words.Print("Body", new(0, height * -0.08f), new(width - Margin, height * 0.75f), 0.24f),
        });
        return poster;
    }

    /// <param name="letters">Height of a line; a longer list takes smaller ones.</param>
    private static GameObject Board(string name, PosterKind kind, Vector3 size, float letters)
    {
        var middle = new Vector3(0, size.Y / 2, 0);
        var board = new GameObject(name);
        board.Part($"{name} Frame", Surfaces.Worn, mesh =>
        {
            mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Frame(middle, size.X, size.Y, Rim, 0.16f, 0.04f);
            foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, -1), (-1, 1), (1, 1), (1, -1)])
                mesh.Paint(Palette.Brass[3], Palette.Brass[5]).Box(middle + new Vector3(x * (size.X - Rim) / 2, y * (size.Y - Rim) / 2, -0.04f), new(0.3f, 0.3f, 0.16f), 0.05f);
        });
        board.Part($"{name} Slate", new("Slate") { Texture = Textures.Slate, Emission = Palette.Enamel[1] * 0.8f }, mesh => mesh.Panel(Vector3.Zero, size.X, size.Y), middle);
        var text = board.Glass(middle, new(size.X, size.Y)).Print("Prices", Vector2.Zero, new(size.X - 2 * Margin, size.Y - 2 * Margin), letters, TextAlignment.Left);
        text.Color = Palette.Bone[2];
        board.Add(new PosterScript { text = text, posterKind = kind });
        return board;
    }
}
