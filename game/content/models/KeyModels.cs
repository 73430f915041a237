namespace Quarnvale;

/// <summary>The keys that can be won, upright, with the ring above.</summary>
public static class KeyModels
{
    public static void DrawerKey(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[4], Palette.Brass[5]).At(new(0, 0.34f, 0), new(90, 0, 0)).Ring(Vector3.Zero, 0.2f, 0.06f, 8, 5).At(Vector3.Zero)
        .Box(new(0, -0.18f, 0), new(0.1f, 0.75f, 0.1f), 0.03f).Box(new(0.13f, -0.46f, 0), new(0.2f, 0.09f, 0.08f)).Box(new(0.11f, -0.28f, 0), new(0.16f, 0.08f, 0.08f));

    /// <summary>Cut from a finger bone; its material gives it the colour.</summary>
    public static void DoorKey(MeshBuilder mesh) => mesh
        .Paint(Palette.Bone[1], Palette.Bone[2])
        .Ball(new(-0.13f, 0.5f, 0), 0.17f, 8).Ball(new(0.13f, 0.5f, 0), 0.17f, 8).Box(new(0, 0.02f, 0), new(0.16f, 0.9f, 0.16f), 0.05f)
        .Ball(new(0, -0.46f, 0), 0.13f, 8).Box(new(0.17f, -0.42f, 0), new(0.24f, 0.1f, 0.1f), 0.03f).Box(new(0.14f, -0.22f, 0), new(0.18f, 0.09f, 0.1f), 0.03f);
}
