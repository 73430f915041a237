namespace Quarnvale;

/// <summary>
/// What is under the trapdoor, for whoever looks down between the bars or falls: a cold shaft, and at its end the throat of
/// something that takes coins.
/// </summary>
/// <remarks>All of it shines by itself and more than the deeper it lies: the fog is thick down there.</remarks>
public static class PitBuilder
{
    private const float Half = RoomPlan.TrapdoorHalfWidth;
    private const float Throat = -14;
    private const float Mouth = -27;

    /// <summary>What one falls past: the reels' symbols, ending in sixes. x and z leave the middle free for whoever falls.</summary>
    private static readonly (float Y, Vector2 Place, Action<MeshBuilder> Shape)[] Symbols =
    [
        (-4,     new(-1.35f, -0.5f), SymbolModels.Cherry),
        (-6,     new(1.35f, 0.5f),   SymbolModels.Lemon),
        (-8,     new(-1.35f, 0.7f),  SymbolModels.Thrisk),
        (-10,    new(1.35f, -0.6f),  SymbolModels.Bell),
        (-12,    new(-1.35f, -0.4f), SymbolModels.Coins),
        (-14.5f, new(1.35f, 0.5f),   SymbolModels.Diamond),
        (-17,    new(-1.35f, 0.5f),  SymbolModels.Seven),
        (-19,    new(1.35f, -0.5f),  SymbolModels.Seven),
        (-23,    new(-1.35f, 0),     SymbolModels.Six),
        (-23,    new(0, 1.2f),       SymbolModels.Six),
        (-23,    new(1.35f, 0),      SymbolModels.Six),
    ];

    public static GameObject Build()
    {
        var pit = new GameObject("Pit");
        pit.Part("Shaft", Surfaces.Shaft, Shaft);
        pit.Part("Shaft Lights", Surfaces.Glowing, ShaftLights);
        pit.Part("Throat", Shining("Throat", 2.6f, Textures.Worn), ThroatWalls);
        pit.Part("Throat Lights", Shining("Throat lights", 3), ThroatLights);
        foreach (var (y, place, shape) in Symbols)
        {
            // On its back, so that it faces whoever comes from above.
            var symbol = pit.Anchor("Symbol", new(place.X, y, place.Y), new(90, 0, -8 * place.X));
            symbol.Transform.LocalScale = new(2.5f);
            symbol.Part("Body", Shining($"Symbol at {y}", 1 / Clearness(y), Textures.Swatches), shape, new(0, -0.25f, 0));
        }
        pit.Anchor("Mouth", new(0, Mouth, 0), new(90, 0, 0))
            .Part("Plate", Shining("Coin mouth", 1.6f / Clearness(Mouth), Textures.CoinMouth), static mesh => mesh.Panel(Vector3.Zero, Half * 2, Half * 2));
        return pit;
    }

    private static Material Shining(string name, float strength, Picture? texture = null) =>
        new(name, Material.Unlit) { Color = new(strength, strength, strength), Texture = texture };

    /// <summary>How much the fog leaves of what lies at this height, however near one is.</summary>
    private static float Clearness(float y) => Math.Clamp((32 + y) / 26, 0.1f, 1);

    private static void Shaft(MeshBuilder mesh)
    {
        mesh.TexturesPerUnit = 0.25f;
        Walls(mesh, 0, Throat, 3.5f, static _ => Color.White);
    }

    /// <summary>Lacquer and brass, as on a machine that one knows.</summary>
    private static void ThroatWalls(MeshBuilder mesh)
    {
        Walls(mesh, Throat, Mouth, 3.25f, static y => Color.Lerp(Palette.Blood[1], Palette.Blood[2], (y - Throat) / (Mouth - Throat)));
        Walls(mesh, Mouth, RoomPlan.PitBottom, 4, static _ => Color.Black);
        for (var side = 0; side < 4; side++)
        {
            mesh.At(Vector3.Zero, new(0, side * 90, 0)).Paint(Palette.Brass[1], Palette.Brass[3]);
            mesh.Box(new(Half - 0.1f, (Throat + Mouth) / 2, Half - 0.1f), new(0.24f, Throat - Mouth, 0.24f), 0.05f);
            mesh.Box(new(0, Throat, Half - 0.12f), new(Half * 2, 0.5f, 0.3f), 0.08f);
        }
        mesh.At(Vector3.Zero);
    }

    private static void Walls(MeshBuilder mesh, float top, float bottom, float height, Func<float, Color> color)
    {
        for (var side = 0; side < 4; side++)
        {
            mesh.At(Vector3.Zero, new(0, side * 90, 0));
            for (var y = top; y > bottom + 0.01f; y -= height)
                mesh.Face(new(0, y, Half + 1), color(y), new(-Half, y, Half), new(Half, y, Half), new(Half, y - height, Half), new(-Half, y - height, Half));
        }
        mesh.At(Vector3.Zero);
    }

    /// <summary>Rings of light that rush by during a fall.</summary>
    private static void ShaftLights(MeshBuilder mesh)
    {
        for (var ring = 0; ring < 3; ring++)
            for (var side = 0; side < 4; side++)
                mesh.At(new(0, -2.4f - ring * 4.2f, 0), new(0, side * 90, 0)).Paint(ring % 2 == 0 ? Palette.Water[3] : Palette.Water[2])
                    .Box(new(0, 0, Half - 0.04f), new(Half * 1.6f, 0.14f, 0.08f));
        mesh.At(Vector3.Zero);
    }

    /// <summary>Chains of bulbs down the middle of each wall.</summary>
    private static void ThroatLights(MeshBuilder mesh)
    {
        for (var side = 0; side < 4; side++)
        {
            mesh.At(Vector3.Zero, new(0, side * 90, 0));
            for (var bulb = 0; bulb < 10; bulb++)
                foreach (var x in (ReadOnlySpan<float>)[-1.1f, 1.1f])
                    mesh.Paint(bulb % 2 == 0 ? Palette.Brass[5] : Palette.Brass[3]).Box(new(x, Throat - 0.9f - bulb * 1.25f, Half - 0.05f), new(0.2f, 0.2f, 0.12f), 0.05f);
        }
        mesh.At(Vector3.Zero);
    }
}
