using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>Somebody, in five parts. On the doll they are one skeleton.</summary>
public static class BoneCharms
{
    private static readonly Color Bone = Palette.Bone[2];

    public static readonly (Identifier, Action<MeshBuilder>)[] All =
    [
        (Identifier.Skeleton_Arm1, BeggingArm),
        (Identifier.Skeleton_Arm2, PayingArm),
        (Identifier.Skeleton_Leg1, BareLeg),
        (Identifier.Skeleton_Leg2, SockedLeg),
        (Identifier.Skeleton_Head, Head),
    ];

    /// <summary>Its palm is up: it wants something.</summary>
    private static void BeggingArm(MeshBuilder mesh) => mesh
        .Put(Forearm, new(0.1f, 0, 0))
        .Put(palmUp => palmUp.Put(hand => hand.BoneHand(Bone, 0.3f), Vector3.Zero, new(0, -90, 0)), new(0.07f, 0.32f, 0), new(0, 0, 68), 1.15f);

    private static void PayingArm(MeshBuilder mesh) => mesh
        .Put(Forearm, Vector3.Zero)
        .Coin(new(0.02f, 0.46f, -0.065f), 0.09f, 0.05f)
        .Put(hand => hand.BoneHand(Bone, 1), new(0, 0.31f, 0.01f), scale: 1.2f);

    private static void BareLeg(MeshBuilder mesh)
    {
        mesh.Put(Shin, new(0.06f, 0.06f, 0)).Paint(Bone).Ball(new(0.07f, 0.045f, 0), new Vector3(0.06f, 0.045f, 0.045f), 7);
        for (var toe = 0; toe < 4; toe++)
            mesh.Tube([new(0.04f, 0.07f, (toe - 1.5f) * 0.016f), new(-0.06f, 0.045f, (toe - 1.5f) * 0.034f), new(-0.15f + toe * 0.012f, 0.02f, (toe - 1.5f) * 0.042f)], 0.019f, 5, 0.016f);
    }

    private static void SockedLeg(MeshBuilder mesh) => mesh
        .Put(Shin, new(-0.06f, 0.06f, 0))
        .Paint(Palette.Blood[2]).Lathe(new(-0.06f, 0, 0), [new(0.05f, 0), new(0.062f, 0.03f), new(0.058f, 0.2f)], 8)
        .Tube([new(-0.07f, 0.05f, 0), new(0.06f, 0.045f, 0), new(0.13f, 0.036f, 0)], 0.052f, 8, 0.034f)
        .Paint(Palette.Iron[7]).Cylinder(new(-0.06f, 0.18f, 0), 0.07f, 0.04f, 8, 0.01f);

    private static void Head(MeshBuilder mesh) => mesh
        .Skull(Bone, Palette.Iron[0], jaw: 16)
        .Paint(Palette.Brass[4]).Box(new(-0.02f, 0.122f, -0.12f), new(0.036f, 0.05f, 0.05f));

    private static void Forearm(MeshBuilder mesh) => mesh
        .LongBone(Bone, new(-0.028f, 0.03f, 0), new(-0.02f, 0.3f, 0), 0.024f)
        .LongBone(Bone, new(0.03f, 0.03f, 0), new(0.024f, 0.3f, 0), 0.019f);

    private static void Shin(MeshBuilder mesh) => mesh
        .LongBone(Bone, new(0, 0.03f, 0), new(0, 0.39f, 0), 0.032f)
        .LongBone(Bone, new(0.046f, 0.03f, 0), new(0.042f, 0.33f, 0), 0.016f);
}
