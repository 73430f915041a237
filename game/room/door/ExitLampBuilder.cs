/*
 * Builds the lamp over the exit and hands its light, its glass and two glass materials to
 * LightFlickerScript. While the game runs, that script sets the light's intensity and swaps the
 * materials, so the values given here are only a start.
 */
namespace Quarnvale;

/// <summary>A caged lamp over the exit. It is on its last wire.</summary>
public static class ExitLampBuilder
{
    public static GameObject Build()
    {
        var lamp = new GameObject("Exit Lamp");
        lamp.Part("Cage", Surfaces.Worn, Cage);
        var glass = lamp.Part("Glass", Surfaces.Glowing, static mesh => mesh
            .Paint(Palette.Iron[7]).Ball(new(0, 0.45f, -0.2f), new Vector3(0.5f, 0.24f, 0.24f), 8).Gleam()).Get<MeshRenderer>();
        // The light begins at intensity 0 until the script's first update. The script asks for 0.6
        // at its brightest, which with the fivefold colour gives 3 times the palette's red.
        lamp.Add(new LightFlickerScript
        {
            // The script never asks for much, so the lamp's colour is a bright one.
            myLight = lamp.Lamp(Palette.Blood[3] * 5, 0, 9, new(0, 0.2f, -1)),
            lampMeshRenderer = glass,
            lampMaterial_On = new("Exit lamp on", Material.Unlit) { Color = Palette.Blood[3] * 1.3f },
            lampMaterial_Off = new("Exit lamp off", Material.Unlit) { Color = Palette.Blood[1] },
        });
        return lamp;
    }

    private static void Cage(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).Box(new(0, 0.45f, 0.08f), new(1.6f, 0.9f, 0.2f), 0.06f);
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Box(new(0, 0.45f, -0.04f), new(1.2f, 0.66f, 0.08f), 0.04f);
        mesh.Paint(Palette.Iron[4]);
        foreach (var x in (ReadOnlySpan<float>)[-0.32f, 0, 0.32f])
            mesh.Tube([new(x, 0.12f, -0.04f), new(x, 0.2f, -0.42f), new(x, 0.7f, -0.42f), new(x, 0.78f, -0.04f)], 0.035f, 4);
        // The cross wire runs at depth -0.44, just in front of the upright ones at -0.42.
        mesh.Tube([new(-0.6f, 0.45f, -0.04f), new(-0.5f, 0.45f, -0.44f), new(0.5f, 0.45f, -0.44f), new(0.6f, 0.45f, -0.04f)], 0.035f, 4);
        mesh.KeepFront();
    }
}
