/*
 * Builds the terminal from a mesh for the body, another for the glass, lights and the script with
 * its menu. Build creates the script first, AddScreen fills its fields with the interface, and
 * only then is it attached to the terminal. Selecting the terminal is tied to the login call of
 * GameplayMaster.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>An old computer on a rolling stand, its fan still running.</summary>
public static partial class TerminalBuilder
{
    /// <summary>
    /// The panel and the interface are both placed from here and move together. The frame in Body
    /// has numbers of its own and must be moved by hand.
    /// </summary>
    private static readonly Vector3 Screen = new(0, 4.55f, -0.67f);

    public static GameObject Build()
    {
        var terminal = new GameObject("Terminal").Solid(RoomPlan.Terminal.Size);
        terminal.Part("Body", Surfaces.Worn, Body);
        terminal.Part("Screen", Surfaces.Screen, static mesh => mesh.Paint(Palette.Brass[0] * 0.6f).Panel(Vector3.Zero, 1.6f, 1.2f), Screen);
        terminal.Halo(Palette.Brass[3] * 0.25f, new(0, 4.5f, -0.9f), 4, 3.6f);
        terminal.Lamp(Palette.Brass[4], 1.1f, 6, new(0, 4.5f, -2));
        var script = new TerminalScript { myMenuController = terminal.Menu(new() { goBackWithButton = false }) };
        AddScreen(terminal, script);
        terminal.Selectable(GuideType.terminal, GameplayMaster.FCall_Terminal_Login, block: RoomPlan.Terminal.Size);
        terminal.Add(script);
        return terminal;
    }

    private static void Body(MeshBuilder mesh)
    {
        // The stand.
        mesh.Paint(Palette.Iron[3]);
        // Four legs, 3 high. The table top begins at 3.05 - 0.09 = 2.96, so they end inside it.
        foreach (var x in (ReadOnlySpan<float>)[-0.95f, 0.95f])
            mesh.Block(x, 0, 0.55f, 0.2f, 3, 0.2f, 0.04f).Block(x, 0, -0.6f, 0.2f, 3, 0.2f, 0.04f);
        mesh.Paint(Palette.Brass[1], Palette.Brass[2]).Box(new(0, 3.05f, -0.05f), new(2.2f, 0.18f, 1.75f), 0.05f).Box(new(0, 0.8f, 0), new(2, 0.14f, 1.4f), 0.04f);
        // A computer below the table, with two slots and a light.
        mesh.Paint(Palette.Bone[1], Palette.Bone[2]).Box(new(0.1f, 1.5f, 0), new(1.5f, 1.25f, 1.3f), 0.07f);
        mesh.Paint(Palette.Iron[1]).Box(new(0.1f, 1.8f, -0.65f), new(0.9f, 0.09f, 0.05f)).Box(new(0.1f, 1.55f, -0.65f), new(0.9f, 0.09f, 0.05f));
        // The tube in its hood.
        mesh.Paint(Palette.Bone[1], Palette.Bone[2]).Profile(0, 2.05f, 0.1f,
            new(-0.7f, 3.65f), new(0.1f, 3.5f), new(0.62f, 3.5f), new(0.62f, 5.45f), new(0.1f, 5.5f), new(-0.7f, 5.15f));
        mesh.Paint(Palette.Iron[2], Palette.Iron[4]).Frame(new(0, 4.55f, -0.62f), 1.6f, 1.2f, 0.12f, 0.14f);
        // The foot of the tube stands on the table top, at 3.14, and reaches 3.54, a little into
        // the hood, whose underside is at 3.5.
        mesh.Paint(Palette.Bone[0], Palette.Bone[1]).Cylinder(new(0, 3.14f, 0.1f), 0.55f, 0.4f, 8, 0.05f, 0.4f);
        // Keys.
        mesh.At(new(0, 3.2f, -0.68f), new(-8, 0, 0)).Paint(Palette.Bone[0], Palette.Bone[1]).Box(Vector3.Zero, new(1.8f, 0.12f, 0.62f), 0.03f);
        // Three rows of ten, by whole-number division: key 23 is column 3 of row 2, so x is 3 *
        // 0.165 - 0.742 = -0.247 and z is 0.17. The places are relative to the tilted board.
        for (var key = 0; key < 30; key++)
            mesh.Paint(Noise.White(key) > 0.85f ? Palette.Blood[2] : Palette.Bone[2]).Box(new(key % 10 * 0.165f - 0.742f, 0.09f, key / 10 * 0.17f - 0.17f), new(0.13f, 0.07f, 0.13f));
        // Goes back to the origin first, or the offset and tilt of the keyboard would still be set
        // for the closing calls.
        mesh.At(Vector3.Zero).KeepFront().Hollow().Fade(0, 2.5f, 0.4f);
    }
}
