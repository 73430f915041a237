namespace Quarnvale;

/// <summary>The keys that can be won, upright, with the ring above.</summary>
public static class KeyModels
{
    public static void DrawerKey(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[4], Palette.Brass[5]).At(new(0, 0.34f, 0), new(90, 0, 0)).Ring(Vector3.Zero, 0.2f, 0.06f, 8, 5).At(Vector3.Zero)
        .Box(new(0, -0.18f, 0), new(0.1f, 0.75f, 0.1f), 0.03f).Box(new(0.13f, -0.46f, 0), new(0.2f, 0.09f, 0.08f)).Box(new(0.11f, -0.28f, 0), new(0.16f, 0.08f, 0.08f));

    /// <summary>Cut from a thigh bone, with a flat skull for a grip; its material gives it the colour.</summary>
    public static void DoorKey(MeshBuilder mesh) => mesh
        .Paint(Palette.Bone[1], Palette.Bone[2])
        .Extrude([
            new(-0.12f, 0.13f), new(-0.13f, 0.25f), new(-0.24f, 0.3f), new(-0.27f, 0.46f), new(-0.2f, 0.61f), new(-0.08f, 0.68f),
            new(0.08f, 0.68f), new(0.2f, 0.61f), new(0.27f, 0.46f), new(0.24f, 0.3f), new(0.13f, 0.25f), new(0.12f, 0.13f)], 0.17f, 0.03f)
        .Box(new(0, -0.17f, 0), new(0.13f, 0.66f, 0.13f), 0.04f).Ball(new(-0.06f, -0.5f, 0), 0.1f, 7).Ball(new(0.07f, -0.52f, 0), 0.09f, 7)
        .Box(new(0.17f, -0.4f, 0), new(0.24f, 0.09f, 0.1f), 0.03f).Box(new(0.14f, -0.22f, 0), new(0.18f, 0.08f, 0.1f), 0.03f)
        .Paint(Palette.Iron[0])
        .Box(new(-0.1f, 0.44f, 0), new(0.12f, 0.13f, 0.18f)).Box(new(0.1f, 0.44f, 0), new(0.12f, 0.13f, 0.18f)).Box(new(0, 0.32f, 0), new(0.05f, 0.07f, 0.18f))
        .Box(new(-0.04f, 0.18f, 0), new(0.02f, 0.09f, 0.18f)).Box(new(0.04f, 0.18f, 0), new(0.02f, 0.09f, 0.18f));
}
