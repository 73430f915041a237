namespace Quarnvale;

/// <remarks>Whoever is looking at the player.</remarks>
public static partial class CharmParts
{
    /// <summary>Of a <see cref="Puppet"/>: the middle of its head, which is 0.1 thick all round.</summary>
    public static readonly Vector3 PuppetHead = new(0, 0.33f, 0);

    /// <summary>A wooden peg with a ball for its head. Its hat and what it holds say who it is.</summary>
    public static MeshBuilder Puppet(this MeshBuilder mesh, Color? body = null, Color? head = null) => mesh
        .Paint(body ?? Palette.Bone[1]).Lathe(
            Vector3.Zero, [new(0.12f, 0), new(0.125f, 0.04f), new(0.09f, 0.14f), new(0.065f, 0.25f)], 10)
        .Paint(head ?? Palette.Bone[2]).Ball(PuppetHead, 0.1f, 10)
        .Dots(PuppetHead - new Vector3(0, 0, 0.094f), 0.07f);

    /// <summary>
    /// Upright, its palm to the front and its thumb to the left; the wrist is its foot. Fingers run from the thumb on: 1 is straight,
    /// 0 folded into the palm.
    /// </summary>
    public static MeshBuilder Hand(this MeshBuilder mesh, Color skin, params ReadOnlySpan<float> fingers)
    {
        mesh.Coat(skin).Block(0.02f, 0, 0.01f, 0.13f, 0.1f, 0.085f, 0.014f).Block(0.02f, 0.08f, 0.01f, 0.21f, 0.18f, 0.095f, 0.022f);
        for (var i = 1; i < fingers.Length; i++)
        {
            var x = -0.085f + (i - 1) * 0.054f + 0.02f;
            var length = fingers[i] * (i switch { 1 => 0.17f, 2 => 0.2f, 3 => 0.18f, _ => 0.13f });
            if (fingers[i] > 0.3f)
                mesh.Put(finger => finger.Block(0, 0, 0, 0.05f, length + 0.03f, 0.06f, 0.012f), new(x, 0.235f, 0.01f), new(0, 0, (2.5f - i) * 4));
            else
                mesh.Block(x, 0.17f, -0.045f, 0.05f, 0.1f, 0.06f, 0.012f);
        }
        var thumb = fingers.Length > 0 ? fingers[0] : 1;
        return thumb > 0.3f
            ? mesh.Put(finger => finger.Block(0, 0, 0, 0.055f, 0.17f * thumb, 0.065f, 0.014f), new(-0.065f, 0.1f, 0), new(0, 0, 42))
            : mesh.Put(finger => finger.Block(0, 0, 0, 0.055f, 0.14f, 0.06f, 0.014f), new(-0.075f, 0.13f, -0.05f), new(0, 0, -65));
    }

    /// <summary>Looks to the front. Whatever shines in its sockets comes on top of <paramref name="sockets"/>.</summary>
    /// <param name="jaw">Degrees by which its mouth is open.</param>
    public static MeshBuilder Skull(this MeshBuilder mesh, Color bone, Color sockets, float jaw = 0)
    {
        mesh.Paint(bone).Ball(new(0, 0.3f, 0.02f), new Vector3(0.18f, 0.16f, 0.175f), 10)
            .Coat(bone).Box(new(0, 0.18f, -0.035f), new(0.21f, 0.12f, 0.2f), 0.03f)
            .Paint(sockets);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Put(socket => socket.Disc(Vector3.Zero, 0.054f, 0.04f, 8, 0), new(side * 0.076f, 0.262f, -0.108f), new(0, side * -32, 0));
        mesh.Relief([new(0, 0.035f), new(0.026f, -0.022f), new(-0.026f, -0.022f)], new(0, 0.188f, -0.13f), Thin, 0);
        Teeth(mesh, new(0, 0.125f, -0.095f), sockets);
        return mesh.Put(
            chin =>
            {
                chin.Coat(bone).Box(new(0, -0.1f, -0.105f), new(0.18f, 0.055f, 0.14f), 0.018f);
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    chin.Box(new(side * 0.09f, -0.055f, -0.015f), new(0.035f, 0.14f, 0.07f), 0.01f);
                Teeth(chin, new(0, -0.065f, -0.13f), sockets);
            },
            new(0, 0.15f, 0.03f), new(-jaw, 0, 0));

        void Teeth(MeshBuilder mouth, Vector3 middle, Color gaps)
        {
            mouth.Paint(Palette.Iron[7]).Box(middle, new(0.15f, 0.04f, 0.07f)).Paint(gaps);
            for (var i = -1; i <= 1; i++)
                mouth.Box(middle + new Vector3(i * 0.036f, 0, -0.025f), new(0.011f, 0.044f, 0.03f));
        }
    }

    /// <summary>With a knob at each end.</summary>
    public static MeshBuilder LongBone(this MeshBuilder mesh, Color bone, Vector3 from, Vector3 to, float thickness) => mesh
        .Paint(bone).Tube([from, to], thickness, 6).Ball(from, thickness * 1.6f, 6).Ball(to, thickness * 1.6f, 6);

    /// <summary>Upright from its wrist, the palm to the front.</summary>
    /// <param name="curl">0 is flat, 1 closed round what lies before the palm.</param>
    public static MeshBuilder BoneHand(this MeshBuilder mesh, Color bone, float curl)
    {
        mesh.Paint(bone).Ball(new(0, 0.01f, 0), new Vector3(0.045f, 0.03f, 0.03f), 6);
        foreach (var (degrees, length) in (ReadOnlySpan<(float, float)>)[(-52, 0.7f), (-20, 0.95f), (-4, 1), (12, 0.95f), (28, 0.8f)])
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            var knuckle = new Vector3(sin * 0.1f, cos * 0.1f, 0) * length;
            var joint = new Vector3(sin * (0.175f - 0.04f * curl), cos * (0.175f - 0.04f * curl), -0.08f * curl) * length;
            var tip = new Vector3(sin * (0.24f - 0.13f * curl), cos * (0.24f - 0.13f * curl), -0.125f * curl) * length;
            mesh.Tube([Vector3.Zero, knuckle, joint, tip], 0.017f, 5, 0.015f).Ball(knuckle, 0.022f, 5);
        }
        return mesh;
    }
}
