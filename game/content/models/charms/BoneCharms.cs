/*
 * Shapes five bone charms and lists each with its identifier and voice for CharmModels, which
 * gathers the families into one table. Arms share Forearm and legs share Shin, so a change there
 * shows in two charms. Sizes are free, since CharmModels scales each finished mesh to its place.
 * It makes meshes in parallel, so a shape must write to nothing but its own builder.
 */
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>Somebody, in five parts. On the doll they are one skeleton.</summary>
public static class BoneCharms
{
    private static readonly Color Bone = Palette.Bone[2];

    /// <summary>
    /// An identifier may stand in one family only: CharmModels adds them all to one dictionary,
    /// which throws on a second one. One that is left out everywhere becomes a parcel with a wooden
    /// voice.
    /// </summary>
    public static readonly (Identifier, SoundClip, Action<MeshBuilder>)[] All =
    [
        (Identifier.Skeleton_Arm1, CharmVoices.Bone, BeggingArm),
        (Identifier.Skeleton_Arm2, CharmVoices.Bone, PayingArm),
        (Identifier.Skeleton_Leg1, CharmVoices.Bone, BareLeg),
        (Identifier.Skeleton_Leg2, CharmVoices.Bone, SockedLeg),
        (Identifier.Skeleton_Head, CharmVoices.Bone, Head),
    ];

    /// <summary>Its palm is up: it wants something.</summary>
    private static void BeggingArm(MeshBuilder mesh) => mesh
        .Put(Forearm, new(0.1f, 0, 0))
        .Put(palmUp => palmUp.Put(hand => hand.BoneHand(Bone, 0.3f), Vector3.Zero, new(0, -90, 0)), new(0.06f, 0.25f, 0), new(0, 0, 66), 1.35f);

    private static void PayingArm(MeshBuilder mesh)
    {
        mesh.Put(Forearm, Vector3.Zero).Paint(Bone).Ball(new(0, 0.29f, 0.03f), new Vector3(0.085f, 0.06f, 0.045f), 7)
            .Coin(new(0, 0.41f, -0.03f), 0.12f, 0.055f).Paint(Bone);
        // The fingers lie over its rim and leave its middle free.
        foreach (var (degrees, length) in (ReadOnlySpan<(float, float)>)[(-98, 0.95f), (-42, 1), (-6, 1.05f), (32, 1), (80, 0.9f)])
        {
            // Degrees count from straight up, negative to the left: -98 gives a sine of -0.99 and
            // a cosine of -0.14, a thumb just below the coin's middle.
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            var rim = new Vector3(sin * 0.135f, 0.41f + cos * 0.135f * length, 0);
            // From the palm behind the coin, each finger goes out past its rim of 0.12, over to
            // the front and back inwards to about 0.08 from the middle. The 0.41 is the height of
            // the coin and must change with it.
            mesh.Tube([new(sin * 0.06f, 0.3f, 0.04f), new(rim.X, rim.Y, 0.035f), new(rim.X * 0.98f, rim.Y, -0.065f), new(sin * 0.075f, 0.41f + cos * 0.08f, -0.075f)], 0.02f, 5, 0.017f);
        }
    }

    private static void BareLeg(MeshBuilder mesh)
    {
        mesh.Put(Shin, new(0.04f, 0.08f, 0.03f)).Put(Foot, new(0.02f, 0, 0.02f), new(0, -38, 0));

        static void Foot(MeshBuilder foot)
        {
            foot.Paint(Bone).Ball(new(0.07f, 0.05f, 0), new Vector3(0.075f, 0.05f, 0.055f), 7).Ball(new(-0.01f, 0.085f, 0), new Vector3(0.08f, 0.05f, 0.055f), 7);
            for (var toe = 0; toe < 5; toe++)
            {
                // Toes point to -x and fan out along z: toe 0 ends at (-0.23, 0.03, -0.124), toe 4
                // at (-0.15, 0.03, 0.124).
                var (side, tip) = (toe - 2, new Vector3(-0.23f + toe * 0.02f, 0.03f, (toe - 2) * 0.062f));
                foot.Tube([new(-0.01f, 0.08f, side * 0.02f), new(-0.13f, 0.062f, side * 0.048f), tip], 0.026f, 5, 0.019f).Ball(tip, 0.032f, 5);
            }
        }
    }

    /// <summary>
    /// The pale cuff is wider than the sock, 0.094 against 0.08, and reaches from 0.18 to 0.23, so
    /// it hides the sock's upper edge at 0.2.
    /// </summary>
    private static void SockedLeg(MeshBuilder mesh) => mesh
        .Put(Shin, new(-0.07f, 0.07f, 0))
        .Paint(Palette.Blood[2]).Lathe(new(-0.06f, 0, 0), [new(0.06f, 0), new(0.08f, 0.04f), new(0.08f, 0.2f)], 8)
        .Tube([new(-0.08f, 0.066f, 0), new(0.08f, 0.062f, 0), new(0.17f, 0.045f, 0)], 0.068f, 8, 0.044f)
        .Paint(Palette.Iron[7]).Cylinder(new(-0.06f, 0.18f, 0), 0.094f, 0.05f, 8, 0.012f);

    /// <summary>
    /// The brass tooth sits 0.02 in front of the upper row, which doesn't turn with the jaw, so
    /// another angle leaves it in place.
    /// </summary>
    private static void Head(MeshBuilder mesh) => mesh
        .Skull(Bone, Palette.Iron[0], jaw: 24)
        .Paint(Palette.Brass[4]).Box(new(0.055f, 0.118f, -0.12f), new(0.042f, 0.05f, 0.06f));

    private static void Forearm(MeshBuilder mesh) => mesh
        .LongBone(Bone, new(-0.038f, 0.04f, 0), new(-0.028f, 0.22f, 0), 0.03f)
        .LongBone(Bone, new(0.04f, 0.04f, 0), new(0.032f, 0.22f, 0), 0.024f);

    private static void Shin(MeshBuilder mesh) => mesh
        .LongBone(Bone, new(0, 0.03f, 0), new(0, 0.28f, 0), 0.038f)
        .LongBone(Bone, new(0.06f, 0.03f, 0), new(0.055f, 0.23f, 0), 0.021f);
}
