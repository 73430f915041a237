namespace Quarnvale;

/// <summary>
/// The nine symbols of the reels. Each stands on its foot and fits a cell 0.46 wide and 0.5 high. No lamp shines on them: their
/// light is painted.
/// </summary>
public static class SymbolModels
{
    private static readonly Vector3 LightFrom = new(-0.4f, 0.55f, -0.73f);

    /// <summary>Shadows are warm, so that colours stay colours in them.</summary>
    private static readonly Color Shadow = new(0.62f, 0.42f, 0.46f);

    public static readonly Recipe<GameObject>[] All =
    [
        Model("Lemon", Lemon),
        Model("Cherry", Cherry),
        Model("Thrisk", Thrisk),
        Model("Bell", Bell),
        Model("Diamond", Diamond),
        Model("Coin pile", Coins),
        Model("Seven", Seven),
        Model("Six", Six),
        Model("Nine", Nine),
    ];

    public static void Lemon(MeshBuilder mesh) => mesh.Put(SymbolShapes.Lemon, Vector3.Zero).Enamelled();

    public static void Cherry(MeshBuilder mesh) => mesh.Put(SymbolShapes.Cherry, Vector3.Zero).Enamelled();

    public static void Thrisk(MeshBuilder mesh) => mesh.Put(SymbolShapes.Thrisk, Vector3.Zero).Enamelled();

    public static void Bell(MeshBuilder mesh) => mesh.Put(SymbolShapes.Bell, Vector3.Zero).Enamelled();

    public static void Diamond(MeshBuilder mesh) => mesh.Put(SymbolShapes.Diamond, Vector3.Zero).Enamelled(-0.1f, 1.25f);

    /// <summary>Seen from the edge, coins are planks: so they lean towards the player and show their faces.</summary>
    public static void Coins(MeshBuilder mesh)
    {
        foreach (var (x, z, count) in (ReadOnlySpan<(float, float, int)>)[(-0.1f, 0.09f, 4), (0.11f, 0.05f, 3), (-0.015f, -0.11f, 1)])
            for (var i = 0; i < count; i++)
                mesh.At(new(0, 0.12f, 0), new(-38, 0, 0))
                    .Paint(i % 2 == 0 ? Palette.Brass[2] : Palette.Brass[3], Palette.Brass[5])
                    .Cylinder(new(x + (i * 7 % 3 - 1) * 0.01f, i * 0.07f, z), 0.105f, 0.066f, 12, 0.014f)
                    .Paint(Palette.Brass[4]).Cylinder(new(x + (i * 7 % 3 - 1) * 0.01f, i * 0.07f + 0.064f, z), 0.07f, 0.008f, 10);
        mesh.At(Vector3.Zero).Enamelled();
    }

    public static void Seven(MeshBuilder mesh) => mesh.Put(SymbolShapes.Seven, Vector3.Zero).Enamelled();

    /// <summary>A red 6 with horns; its hole is an eye.</summary>
    public static void Six(MeshBuilder mesh) => mesh
        .Paint(Palette.Blood[2])
        .At(new(0, 0.17f, 0), new(-90, 0, 0)).Ring(Vector3.Zero, 0.115f, 0.05f, 10, 6).At(Vector3.Zero)
        .Tube([new(-0.115f, 0.16f, 0), new(-0.1f, 0.29f, 0), new(-0.02f, 0.4f, 0), new(0.14f, 0.465f, 0)], 0.055f, 6, 0.004f)
        .Paint(Palette.Blood[3])
        .Tube([new(0.13f, 0.25f, 0), new(0.19f, 0.31f, -0.02f), new(0.2f, 0.38f, -0.03f)], 0.03f, 5, 0.003f)
        .Tube([new(-0.15f, 0.1f, 0), new(-0.21f, 0.1f, -0.02f), new(-0.225f, 0.15f, -0.03f)], 0.026f, 5, 0.003f)
        .Eye(new(0, 0.17f, -0.02f), Palette.Brass[5], Palette.Blood[0])
        .Enamelled();

    /// <summary>A golden 9 under a halo; its hole is an eye, too.</summary>
    public static void Nine(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[5])
        .At(new(0, 0.27f, 0), new(-90, 0, 0)).Ring(Vector3.Zero, 0.105f, 0.045f, 10, 6).At(Vector3.Zero)
        .Tube([new(0.105f, 0.28f, 0), new(0.095f, 0.16f, 0), new(0.02f, 0.07f, 0), new(-0.12f, 0.04f, 0)], 0.05f, 6, 0.004f)
        .Paint(Palette.Iron[7]).Ring(new(0, 0.46f, 0), 0.085f, 0.016f, 12, 4)
        .Eye(new(0, 0.27f, -0.02f), Palette.Iron[7], Palette.Water[2])
        .Enamelled();

    private static Recipe<GameObject> Model(string name, Action<MeshBuilder> shape) => new(name, () =>
    {
        var symbol = new GameObject(name);
        symbol.Part("Body", Surfaces.Symbol, shape);
        return symbol;
    });

    private static MeshBuilder Eye(this MeshBuilder mesh, Vector3 middle, Color white, Color pupil) => mesh
        .Paint(white).Ball(middle, 0.066f, 8)
        .Paint(pupil).Ball(middle + new Vector3(0, 0, -0.058f), new Vector3(0.016f, 0.042f, 0.018f), 6);

    /// <summary>Symbols turn round when they score, so that light falls on their backs too.</summary>
    /// <param name="least">Light where none falls; below 0 there are hard edges.</param>
    private static MeshBuilder Enamelled(this MeshBuilder mesh, float least = 0.42f, float light = 0.8f) => mesh
        .PaintFromTexture(Textures.PlaceOfSwatch)
        .Tint((point, normal) =>
        {
            var facing = Math.Max(0, Vector3.Dot(normal with { Z = -Math.Abs(normal.Z) }, LightFrom));
            return Color.Lerp(Shadow, Color.White, Math.Clamp(least + light * facing + 0.3f * point.Y, 0, 1));
        });
}
