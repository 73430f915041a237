namespace Quarnvale;

/// <summary>Framed sheets with small print; the words are written by the game.</summary>
public static class PosterBuilder
{
    public static GameObject BuildSymbols() => Build("Symbols Poster");

    public static GameObject BuildPatterns() => Build("Patterns Poster");

    public static GameObject BuildRarity() => Build("Rarity Poster");

    private static GameObject Build(string name)
    {
        var poster = new GameObject(name);
        poster.Part("Frame", Surfaces.Worn, static mesh => mesh.Paint(Palette.Brass[1], Palette.Brass[3]).Frame(new(0, 1.4f, 0), 1.7f, 2.6f, 0.1f, 0.12f, 0.03f));
        poster.Part("Sheet", new("Poster") { Texture = Textures.Poster, Emission = Palette.Brass[2] * 0.35f }, static mesh => mesh.Panel(Vector3.Zero, 1.7f, 2.6f), new(0, 1.4f, 0));
        poster.Anchor("Text", new(0, 1.4f, -0.03f));
        return poster;
    }
}
