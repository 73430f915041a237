/*
 * Builds the bin as a solid root with a separate Bounce anchor that holds the visible body, so the
 * bounce has an object of its own to move. The script goes on last, because its Awake searches the
 * children for a BounceScript.
 */
namespace Quarnvale;

/// <summary>Where charms end that nobody wants.</summary>
public static class TrashBinBuilder
{
    public static GameObject Build()
    {
        var bin = new GameObject("Trash Bin").Solid(RoomPlan.Bin.Size);
        var bounce = bin.Anchor("Bounce", Vector3.Zero);
        Bounces.OfBin(bounce);
        bounce.Part("Body", Surfaces.Worn, static mesh =>
        {
            // The outline climbs the outside, crosses the rim at 1.86 and goes back down inside to
            // 0.9, which gives the wall an inner face.
            mesh.Paint(Palette.Iron[4], Palette.Iron[6]).Lathe(Vector3.Zero, [new(0.42f, 0), new(0.46f, 0.1f), new(0.55f, 1.7f), new(0.62f, 1.72f), new(0.62f, 1.86f), new(0.5f, 1.86f), new(0.42f, 0.9f)], 9);
            mesh.Paint(Palette.Iron[2]);
            for (var i = 0; i < 9; i++)
                mesh.At(Vector3.Zero, new(0, i * 40, 0)).Box(new(0, 0.9f, -0.5f), new(0.06f, 1.4f, 0.05f));
            // Crumpled things, and one that looks back.
            mesh.At(Vector3.Zero).Paint(Palette.Bone[2]).Ball(new(0.12f, 1.5f, -0.1f), 0.24f, 6).Ball(new(-0.2f, 1.42f, 0.1f), 0.22f, 6)
                .Paint(Palette.Blood[3]).Ball(new(0.14f, 1.62f, -0.3f), 0.07f, 6);
            mesh.KeepFront().Hollow().Fade(0, 1.2f, 0.45f);
        });
        bin.Add<TrashBinScript>();
        return bin;
    }
}
