/*
 * Builds the trapdoor as one object: a fixed rim, the pit hung beneath, a glow above the bars, a
 * lamp in the shaft and two hinged leaves. The leaves carry an Animator whose clips are plain
 * functions of time, and each clip ends in Turn, which sets the hinge angles. TrapdoorScript
 * starts the clips through its two trigger names, so these are shared between both classes. Turn
 * reaches the leaves by child order, which ties it to the order in which Leaves adds them.
 */
namespace Quarnvale;

/// <summary>Two iron leaves over a shaft; cold light comes up between the bars.</summary>
public static class TrapdoorBuilder
{
    private const float Half = RoomPlan.TrapdoorHalfWidth;
    private const float ShakeSeconds = 0.8f;
    private const float OpenSeconds = 2;
    private const float DropSeconds = 0.32f;
    private const float OpenDegrees = 88;
    private const float BlowDegrees = 11;
    private const float BlowToRoom = 9;

    public static GameObject Build()
    {
        var trapdoor = new GameObject("Trapdoor");
        trapdoor.Part("Rim", Surfaces.Worn, Rim);
        trapdoor.Transform.Hang(PitBuilder.Build());
        trapdoor.Part("Cold Air", Surfaces.Beam, ColdAir);
        Leaves(trapdoor);
        trapdoor.Lamp(Palette.Water[3], 1.32f, 9, new(0, -3, 0));
        // Comes after Leaves, since the script's Awake looks among the children for the Animator
        // that Leaves adds.
        trapdoor.Add<TrapdoorScript>();
        return trapdoor;
    }

    private static void Leaves(GameObject trapdoor)
    {
        // The left leaf must stay child 0 and the right hinge child 1, with its leaf as that
        // hinge's first child, because Turn finds them by these places.
        var leaves = trapdoor.Anchor("Leaves", Vector3.Zero);
        leaves.Part("Left Leaf", Surfaces.Worn, Leaf, new(-Half, 0, 0));
        // The other one is the same, turned round: its hinge is on the right.
        leaves.Anchor("Right Hinge", new(Half, 0, 0), new(0, 180, 0)).Part("Right Leaf", Surfaces.Worn, Leaf);
        // Both moving clips push the lamp through events: Shake at its very start, Open at 0.32
        // seconds, just when the leaves reach the end of their drop.
        leaves.Add(new Animator())
            .Add(new("Shut", 0, static (leaves, _) => Turn(leaves, 0, 0)))
            .Add(new("Shake", ShakeSeconds, Shake) { Events = [(0, PushLamp)] })
            .Add(new("Open", OpenSeconds, Open) { Events = [(DropSeconds, PushLamp)] })
            .OnTrigger(TrapdoorScript.ANIM_SHAKE, "Shake")
            .OnTrigger(TrapdoorScript.ANIM_OPEN, "Open");
    }

    /// <summary>Somebody below tries the lock: three blows lift the leaves, and they fall back into their frame.</summary>
    private static void Shake(GameObject leaves, float time)
    {
        // Each blow lasts about 0.27 seconds. The factor 4 * part * (1 - part) is 0 at both ends
        // and 1 in the middle, so the leaves start and end every blow closed. The force falls from
        // 1 to 0.72 to 0.44, which gives the left leaf peaks of 11, 7.9 and 4.8 degrees.
        const float blow = ShakeSeconds / 3;
        var force = 1 - 0.28f * MathF.Floor(time / blow);
        var part = time % blow / blow;
        var lift = BlowDegrees * force * 4 * part * (1 - part);
        Turn(leaves, -lift, -lift * 0.7f);
    }

    /// <summary>Both drop, hit the wall, and swing back a little.</summary>
    private static void Open(GameObject leaves, float time)
    {
        // Squaring the fall makes the leaves speed up as they drop: halfway through, at 0.16
        // seconds, they are at 22 of 88 degrees. The swing back begins at 0, so nothing jumps on
        // impact, peaks near 9 degrees and has all but died away after 2 seconds.
        var fall = Math.Min(time / DropSeconds, 1);
        var swing = Math.Max(0, time - DropSeconds);
        var back = 16 * MathF.Exp(-4 * swing) * MathF.Abs(MathF.Sin(9 * swing));
        Turn(leaves, OpenDegrees * fall * fall - back, OpenDegrees * fall * fall - 0.8f * back);
    }

    private static void PushLamp(GameObject leaves)
    {
        // Without a lamp in the world the blow is simply not seen there.
        if (World.Find<LampScript>() is { } lamp)
            lamp.Push(BlowToRoom);
    }

    /// <summary>Degrees below the floor.</summary>
    private static void Turn(GameObject leaves, float left, float right)
    {
        // Positive angles hang down and negative ones lift, which is why Shake passes its lift
        // negated. Both leaves take the same sign, as the right hinge is already turned by 180
        // degrees.
        leaves.Transform.Child(0).LocalEulerAngles = new(0, 0, -left);
        leaves.Transform.Child(1).Child(0).LocalEulerAngles = new(0, 0, -right);
    }

    private static void Rim(MeshBuilder mesh)
    {
        for (var side = 0; side < 4; side++)
        {
            mesh.At(Vector3.Zero, new(0, side * 90, 0));
            mesh.Paint(Palette.Iron[2], Palette.Iron[5]).Box(new(0, 0.02f, Half + 0.2f), new(Half * 2 + 0.8f, 0.14f, 0.4f), 0.04f);
            // A warning in worn yellow paint.
            mesh.Paint(Palette.Brass[3]);
            // Four slanted stripes on each side, from -1.9 to 1.8. They lie at 0.1, just above the
            // frame's top at 0.09, so that the two surfaces don't coincide.
            for (var x = -2; x <= 1; x++)
                mesh.Face(Vector3.Zero, Palette.Brass[4], new(x + 0.1f, 0.1f, Half + 0.05f), new(x + 0.5f, 0.1f, Half + 0.05f), new(x + 0.8f, 0.1f, Half + 0.35f), new(x + 0.4f, 0.1f, Half + 0.35f));
        }
        mesh.At(Vector3.Zero);
    }

    /// <summary>Light that stands over the bars and is gone at knee height.</summary>
    private static void ColdAir(MeshBuilder mesh)
    {
        for (var slot = 0; slot < 8; slot++)
        {
            // Slots 0 to 3 stand at 0.3, 0.65, 1 and 1.35, and slots 4 to 7 mirror them on the
            // other side.
            var x = (slot % 4 * 0.35f + 0.3f) * (slot < 4 ? 1 : -1);
            mesh.Face(new(x, 0, 9), Palette.Water[2] * 0.3f, new(x, 0, -1.7f), new(x, 0, 1.7f), new(x * 1.25f, 2.6f, 2), new(x * 1.25f, 2.6f, -2));
        }
        // The sheets have corners only at heights 0 and 2.6, so this splits bottom from top, and
        // the fade comes from blending between them.
        mesh.Tint((point, _) => point.Y > 1 ? 0 : 1);
    }

    /// <summary>Hinged at x = 0, closed towards +x.</summary>
    private static void Leaf(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3], Palette.Iron[6])
            .Box(new(0.15f, -0.08f, 0), new(0.3f, 0.2f, Half * 2 - 0.06f), 0.04f).Box(new(1.86f, -0.08f, 0), new(0.22f, 0.2f, Half * 2 - 0.06f), 0.04f)
            .Box(new(1, -0.08f, -1.82f), new(1.6f, 0.2f, 0.3f), 0.04f).Box(new(1, -0.08f, 1.82f), new(1.6f, 0.2f, 0.3f), 0.04f).Box(new(1, -0.08f, 0), new(1.6f, 0.2f, 0.4f), 0.04f);
        mesh.Paint(Palette.Iron[4], Palette.Iron[6]);
        // Bars 0.15 wide every 0.35 leave gaps of 0.2. These places are fixed numbers, while the
        // length follows Half, so another trapdoor width needs them adjusted too.
        for (var bar = 0; bar < 4; bar++)
            mesh.Box(new(0.48f + bar * 0.35f, -0.1f, 0), new(0.15f, 0.14f, Half * 2 - 0.3f), 0.03f);
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]);
        foreach (var z in (ReadOnlySpan<float>)[-1.2f, 1.2f])
            mesh.Box(new(0.1f, 0.06f, z), new(0.4f, 0.12f, 0.5f), 0.04f);
    }
}
