using static Quarnvale.PosterScript;

namespace Quarnvale;

/// <summary>The two price boards over the charm table, and a printed sheet.</summary>
public static class PosterBuilder
{
    private const float Rim = 0.16f;
    private const float Margin = 0.22f;

    /// <summary>Both boards are alike.</summary>
    private static readonly Vector3 BoardSize = RoomPlan.SymbolsPoster.Size;

    private static readonly Vector3 SheetSize = RoomPlan.RarityPoster.Size;

    public static GameObject BuildSymbols() => Board("Symbols Poster", PosterKind.symbols, 0.33f);

    public static GameObject BuildPatterns() => Board("Patterns Poster", PosterKind.patterns, 0.25f);

    /// <summary>The sheet stays; only the words on it hide themselves.</summary>
    public static GameObject BuildRarity()
    {
        var middle = new Vector3(0, SheetSize.Y / 2, 0);
        var poster = new GameObject("Rarity Poster");
        poster.Part("Frame", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Brass[1], Palette.Brass[3]).Frame(Vector3.Zero, SheetSize.X, SheetSize.Y, 0.1f, 0.12f, 0.03f), middle);
        var print = new Material("Poster") { Texture = Textures.Poster, Emission = Palette.Brass[2] * 0.35f };
        poster.Part("Sheet", print, static mesh => mesh.Panel(Vector3.Zero, SheetSize.X, SheetSize.Y), middle);
        var words = poster.Glass(middle, new(SheetSize.X, SheetSize.Y));
        words.Add(new RarityPosterScript
        {
            titleText = words.Print("Title", new(0, SheetSize.Y * 0.4f), new(SheetSize.X - Margin, 0.3f), 0.3f),
            bodyText = words.Print("Body", new(0, SheetSize.Y * -0.08f), new(SheetSize.X - Margin, SheetSize.Y * 0.75f), 0.24f),
        });
        return poster;
    }

    /// <param name="letters">Height of a line; a longer list takes smaller ones.</param>
    private static GameObject Board(string name, PosterKind kind, float letters)
    {
        var middle = new Vector3(0, BoardSize.Y / 2, 0);
        var board = new GameObject(name);
        board.Part("Frame", Surfaces.Worn, Frame, middle);
        var slate = new Material("Slate") { Texture = Textures.Slate, Emission = Palette.Enamel[1] * 0.8f };
        board.Part("Slate", slate, static mesh => mesh.Panel(Vector3.Zero, BoardSize.X, BoardSize.Y), middle);
        var text = board.Glass(middle, new(BoardSize.X, BoardSize.Y))
            .Print("Prices", Vector2.Zero, new(BoardSize.X - 2 * Margin, BoardSize.Y - 2 * Margin), letters, TextAlignment.Left);
        text.Color = Palette.Bone[2];
        board.Add(new PosterScript { text = text, posterKind = kind });
        return board;
    }

    /// <summary>Brass with a knob at each corner.</summary>
    private static void Frame(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Frame(Vector3.Zero, BoardSize.X, BoardSize.Y, Rim, 0.16f, 0.04f);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, -1), (-1, 1), (1, 1), (1, -1)])
            mesh.Paint(Palette.Brass[3], Palette.Brass[5]).Box(new(x * (BoardSize.X - Rim) / 2, y * (BoardSize.Y - Rim) / 2, -0.04f), new(0.3f, 0.3f, 0.16f), 0.05f);
    }
}
