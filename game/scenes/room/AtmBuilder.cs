/*
 * Builds the bank from a worn body and separate parts for lights, screen, sign and button, then
 * adds an anchor for coins, a halo and a lamp. The front faces negative z. Body works in the
 * cabinet's own coordinates, while screen, sign and button are modelled around zero and then put
 * in place, so a part and its surround in Body have to be moved together.
 */
namespace Quarnvale;

/// <summary>Takes the debt's coins and gives back interest: a squat green bank in one cabinet.</summary>
public static class AtmBuilder
{
    public static GameObject Build()
    {
        var atm = new GameObject("ATM").Solid(RoomPlan.Atm.Size);
        atm.Part("Body", Surfaces.Worn, Body);
        atm.Part("Lights", Surfaces.Glowing, static mesh => mesh
            .Paint(Palette.Brass[4]).Box(new(0, 2.72f, -1.06f), new(1.5f, 0.07f, 0.05f))
            .Paint(Palette.Enamel[4]).Box(new(0.85f, 3.38f, -0.98f), new(0.3f, 0.1f, 0.06f)));
        // Has the width, height and middle of the frame that Body builds at z -0.72, and lies 0.01
        // in front of that. The sign and its frame are paired in the same way.
        atm.Part("Screen", Surfaces.Screen, static mesh => mesh.Paint(Palette.Brass[3]).Panel(Vector3.Zero, 1.8f, 1.3f), new(0, 4.75f, -0.73f));
        atm.Part("Sign", Surfaces.Sign(Textures.CoinSign), static mesh => mesh.Panel(Vector3.Zero, 1.9f, 0.7f), new(0, 6.02f, -0.93f));
        atm.Part("Button", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Iron[5]).Box(Vector3.Zero, new(0.62f, 0.2f, 0.5f), 0.05f)
            .Paint(Palette.Brass[4], Palette.Brass[5]).Box(new(0, 0.14f, 0), new(0.44f, 0.16f, 0.32f), 0.05f), new(0.6f, 3.62f, -0.88f));
        atm.Anchor("Coin Tray", new(0, 2.35f, -1.1f));
        atm.Halo(Palette.Brass[3] * 0.3f, new(0, 4.9f, -1.15f), 3.8f, 4);
        atm.Lamp(Palette.Brass[3], 1.2f, 6, new(0, 4.6f, -2.4f));
        return atm;
    }

    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3]).Block(0, 0, 0, 2.6f, 0.4f, 1.9f, 0.07f);
        // A point's first number is the depth towards the front, so 0.95 lies at z -0.95; the
        // second is the height. The edge from (0.95, 3.4) to (0.65, 3.75) is the slope for keys
        // and button.
        mesh.Paint(Palette.Enamel[2], Palette.Enamel[4]).Profile(0, 2.4f, 0.09f,
            new(-0.9f, 0.4f), new(0.8f, 0.4f), new(0.8f, 2), new(0.95f, 2.9f), new(0.95f, 3.4f), new(0.65f, 3.75f),
            new(0.65f, 5.55f), new(0.85f, 5.65f), new(0.85f, 6.4f), new(0.6f, 6.6f), new(-0.9f, 6.6f));
        mesh.Paint(Palette.Iron[4]).Frame(new(0, 4.75f, -0.72f), 1.8f, 1.3f, 0.16f, 0.24f, 0.05f);
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Frame(new(0, 6.02f, -0.92f), 1.9f, 0.7f, 0.08f, 0.16f, 0.03f);
        // Keys on the slope, and the slot that swallows coins.
        mesh.At(new(-0.55f, 3.63f, -0.86f), new(-40, 0, 0));
        // Three columns and three rows around the middle: key 5 has column 2 and row 1, so it lies
        // at x 0.24 and z 0 of the tilted plane.
        for (var key = 0; key < 9; key++)
            mesh.Paint(Palette.Bone[2]).Box(new(key % 3 * 0.24f - 0.24f, 0.04f, key / 3 * 0.16f - 0.16f), new(0.18f, 0.1f, 0.11f), 0.02f);
        // Ends the tilt of the keys; without this the tray would be tilted and shifted too.
        mesh.At(Vector3.Zero);
        // The tray.
        mesh.Paint(Palette.Iron[0]).Box(new(0, 2.4f, -0.86f), new(1.6f, 0.55f, 0.1f));
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Box(new(0, 2.08f, -1.08f), new(1.8f, 0.1f, 0.6f), 0.03f).Box(new(0, 2.2f, -1.36f), new(1.8f, 0.3f, 0.08f), 0.03f)
            .Box(new(-0.88f, 2.22f, -1.08f), new(0.08f, 0.34f, 0.6f), 0.03f).Box(new(0.88f, 2.22f, -1.08f), new(0.08f, 0.34f, 0.6f), 0.03f);
        // The safe's door below.
        mesh.Paint(Palette.Enamel[1], Palette.Enamel[3]).Box(new(0, 1.15f, -0.82f), new(1.9f, 1.2f, 0.12f), 0.05f);
        mesh.Paint(Palette.Iron[5]).At(new(0.5f, 1.15f, -0.95f), new(90, 0, 0)).Ring(Vector3.Zero, 0.24f, 0.05f, 8, 4).At(Vector3.Zero);
        mesh.Studs(new(-0.85f, 0.65f, -0.89f), new(-0.85f, 1.65f, -0.89f), 4).Studs(new(-1.08f, 3.9f, -0.66f), new(-1.08f, 5.4f, -0.66f), 4);
        mesh.KeepFront().Hollow().Fade(0, 2.5f, 0.5f);
    }
}
