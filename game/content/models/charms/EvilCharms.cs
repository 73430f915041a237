/*
 * Builds the meshes of a set of charms and lists them in one table, which pairs an identifier with
 * a sound and with the action that shapes the charm. Nothing is shaped when the table is made: a
 * caller hands an entry's action a MeshBuilder, and the method fills it by chained calls. Colour
 * is a state of that builder, so a piece takes whatever Paint or Coat came last, and the order of
 * calls matters even across loops. Thorn, Lover and Mask are shared steps that return the builder
 * so that a chain can go on; Thorn leaves its own colour behind.
 */
using static Quarnvale.CharmParts;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>Black with one part in ember red, and a thorn somewhere.</summary>
public static class EvilCharms
{
    /// <summary>
    /// Has to be a colour that CharmParts keeps corners for, because Coat looks it up in a
    /// dictionary and a colour missing there would throw.
    /// </summary>
    private static readonly Color Black = Palette.Iron[2];
    private static readonly Color Ember = Palette.Blood[3];

    /// <summary>
    /// Lover takes a side and returns the mesh, so it cannot stand here by its name alone and is
    /// wrapped in lambdas: -1 gives the half at negative x, 1 its mirror image.
    /// </summary>
    public static readonly (Identifier, SoundClip, Action<MeshBuilder>)[] All =
    [
        (Identifier._666_Sloth, CharmVoices.Devilish, Sloth),
        (Identifier._666_Limbo, CharmVoices.Devilish, Limbo),
        (Identifier._666_Lover1, CharmVoices.Devilish, mesh => mesh.Lover(-1)),
        (Identifier._666_Lover2, CharmVoices.Devilish, mesh => mesh.Lover(1)),
        (Identifier._666_Gluttony, CharmVoices.Devilish, Gluttony),
        (Identifier._666_Avarice, CharmVoices.Devilish, Avarice),
        (Identifier._666_Rage, CharmVoices.Devilish, Rage),
        (Identifier._666_Heresy, CharmVoices.Devilish, Heresy),
        (Identifier._666_Violence, CharmVoices.Devilish, Violence),
        (Identifier._666_Fraud, CharmVoices.Devilish, Fraud),
        (Identifier._666_Treachery, CharmVoices.Devilish, Treachery),
    ];

    /// <summary>From its root at zero upwards.</summary>
    public static MeshBuilder Thorn(this MeshBuilder mesh, Vector3 root, float length, Vector3 turned, Color? color = null) => mesh
        .Paint(color ?? Palette.Iron[5]).Put(thorn => thorn.Lathe(Vector3.Zero, [new(length * 0.3f, 0), new(0.003f, length)], 5), root, turned);

    private static void Sloth(MeshBuilder mesh)
    {
        // The chain ends by setting Iron[2], which is the colour the first eye patch in the loop
        // takes.
        mesh.Paint(Palette.Brass[2]).Tube([new(-0.25f, 0.43f, 0), new(0, 0.45f, 0), new(0.25f, 0.42f, 0)], 0.034f, 6)
            .Thorn(new(-0.06f, 0.47f, 0), 0.07f, new(0, 0, 12), Ember).Thorn(new(0.06f, 0.47f, 0), 0.07f, new(0, 0, -12), Ember)
            .Paint(Palette.Iron[4]).Ball(new(0, 0.13f, 0.03f), new Vector3(0.14f, 0.13f, 0.1f), 9).Ball(new(0, 0.27f, -0.03f), new Vector3(0.13f, 0.11f, 0.1f), 9)
            .Paint(Palette.Bone[2]).Ball(new(0, 0.265f, -0.075f), new Vector3(0.105f, 0.085f, 0.075f), 8).Paint(Palette.Iron[2]);
        // One side is described and the other mirrored: x and the turns about y and z are
        // multiplied by the side, heights and depths are not.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Put(eye => eye.Box(Vector3.Zero, new(0.07f, 0.028f, 0.03f)), new(side * 0.05f, 0.275f, -0.14f), new(0, side * -12, side * -24))
                .Paint(Palette.Iron[4]).Tube([new(side * 0.09f, 0.17f, 0), new(side * 0.19f, 0.25f, 0), new(side * 0.17f, 0.42f, -0.02f)], 0.045f, 6, 0.034f)
                .Tube([new(side * 0.07f, 0.06f, 0), new(side * 0.13f, 0.01f, -0.06f)], 0.045f, 6, 0.036f).Paint(Palette.Bone[2]);
            // For side 1 the claws stand at x 0.142, 0.17 and 0.198. They rise in front of the
            // branch and end above it at z 0, so they hook over it and the body seems to hang.
            for (var claw = -1; claw <= 1; claw++)
                mesh.Tube([new(side * 0.17f + claw * 0.028f, 0.41f, -0.035f), new(side * 0.17f + claw * 0.03f, 0.47f, -0.05f), new(side * 0.17f + claw * 0.03f, 0.5f, 0)], 0.014f, 4);
            // Back from the claws' colour to the dark one, which the second eye patch needs, and
            // after the last pass the nose and mouth.
            mesh.Paint(Palette.Iron[2]);
        }
        mesh.Ball(new(0, 0.245f, -0.15f), new Vector3(0.026f, 0.02f, 0.02f), 6).Tube([new(-0.035f, 0.222f, -0.14f), new(0, 0.208f, -0.145f), new(0.035f, 0.222f, -0.14f)], 0.009f, 4);
    }

    private static void Limbo(MeshBuilder mesh)
    {
        // Depth decides what is seen, the smaller z being nearer: backing at 0.08, ember at 0.05,
        // brass strip at 0.04. The door is drawn from x 0 to 0.22, so its zero is the hinge and
        // the turn by 58 degrees swings it open rather than spinning it about its middle.
        mesh.Coat(Black).Frame(new(0, 0.26f, 0.03f), 0.28f, 0.38f, 0.055f, 0.1f, 0.014f).Block(0, 0, -0.06f, 0.42f, 0.04f, 0.34f, 0.01f)
            .Box(new(0, 0.26f, 0.08f), new(0.39f, 0.49f, Thin))
            .Paint(Ember).Box(new(0, 0.26f, 0.05f), new(0.28f, 0.38f, Thin)).Paint(Palette.Brass[4]).Box(new(0.06f, 0.24f, 0.04f), new(0.08f, 0.36f, Thin))
            // Light falls on the floor.
            .Paint(Ember).Face(new(0, 0, -0.1f), Ember, new(-0.02f, 0.045f, 0), new(0.13f, 0.045f, 0), new(0.2f, 0.045f, -0.22f), new(-0.06f, 0.045f, -0.22f))
            .Paint(Palette.Iron[4], Palette.Iron[6]).Put(
                door => door.Box(new(0.11f, 0, 0), new(0.22f, 0.37f, 0.035f), 0.007f).Paint(Palette.Iron[2]).Box(new(0.11f, 0.085f, 0), new(0.13f, 0.13f, 0.045f)).Box(new(0.11f, -0.085f, 0), new(0.13f, 0.13f, 0.045f))
                    .Paint(Gold).Ball(new(0.195f, 0, -0.035f), 0.024f, 6),
                new(-0.135f, 0.255f, -0.02f), new(0, 58, 0))
            .Thorn(new(-0.14f, 0.5f, 0.03f), 0.07f, new(0, 0, 12)).Thorn(new(0.14f, 0.5f, 0.03f), 0.07f, new(0, 0, -12));
    }

    /// <summary>Half a heart; the face looks to the half that is missing.</summary>
    private static MeshBuilder Lover(this MeshBuilder mesh, float side)
    {
        // Runs from the foot up the outer curve to the notch at (0, 0.26), then back down in a
        // zigzag across x 0, which is the break.
        var half = new Vector2[]
        {
            new(-0.06f, -0.5f), new(0.36f, -0.14f), new(0.6f, 0.14f), new(0.58f, 0.36f), new(0.36f, 0.48f), new(0.12f, 0.43f), new(0, 0.26f), new(0.08f, 0.15f), new(-0.05f, 0.04f), new(0.06f, -0.12f), new(-0.04f, -0.26f),
        };
        // The lowest point, -0.5, becomes -0.23 at this scale. Placed around y 0.23 below, the
        // heart therefore stands exactly on zero.
        var outline = Array.ConvertAll(half, point => new Vector2(point.X * side, point.Y) * 0.46f);
        mesh.Paint(side < 0 ? Palette.Iron[3] : Palette.Blood[1], Ember).Relief(outline, new(0, 0.23f, 0), 0.14f, 0.024f);
        // Nose, eye and mouth are offset from here by side times a negative number, which is
        // towards x 0. For side 1 the nose starts at x 0.057, and with its length of 0.055 it ends
        // at 0.002, right at the break.
        var face = new Vector3(side * 0.125f, 0.265f, -0.06f);
        return mesh.Paint(Palette.Bone[2]).Ball(face, new Vector3(0.085f, 0.1f, 0.055f), 9).Put(nose => nose.Lathe(Vector3.Zero, [new(0.026f, 0), new(0.005f, 0.055f)], 5), face + new Vector3(side * -0.068f, -0.005f, -0.015f), new(0, 0, side * 90))
            .Paint(Palette.Iron[1]).Ball(face + new Vector3(side * -0.035f, 0.03f, -0.046f), new Vector3(0.017f, 0.022f, 0.016f), 6).Paint(Palette.Blood[2]).Ball(face + new Vector3(side * -0.055f, -0.045f, -0.03f), new Vector3(0.03f, 0.018f, 0.022f), 6)
            .Thorn(new(side * 0.24f, 0.38f, 0), 0.07f, new(0, 0, side * -45));
    }

    private static void Gluttony(MeshBuilder mesh)
    {
        // Turned by -90 about x, the cylinders grow towards the viewer. The throat is narrower
        // than the lips, leaving a red rim of 0.025, and 0.01 longer, so that its dark end is not
        // hidden inside them.
        mesh.Paint(Palette.Iron[3]).Ball(new(0, 0.19f, 0.04f), new Vector3(0.23f, 0.19f, 0.17f), 10)
            .Paint(Ember).Put(lips => lips.Cylinder(Vector3.Zero, 0.17f, 0.05f, 12), new(0, 0.18f, -0.08f), new(-90, 0, 0)).Paint(Palette.Blood[0]).Put(throat => throat.Cylinder(Vector3.Zero, 0.145f, 0.06f, 12), new(0, 0.18f, -0.08f), new(-90, 0, 0))
            .Paint(Palette.Blood[3]).Ball(new(0, 0.1f, -0.135f), new Vector3(0.07f, 0.045f, 0.03f), 7).Paint(White);
        // A negative length makes a tooth that hangs down. The upper one rooted at 0.32 ends at
        // 0.22, the lower one rooted at 0.04 ends at 0.12; four above and three below stand in
        // each other's gaps.
        foreach (var (x, root, length) in (ReadOnlySpan<(float, float, float)>)[(-0.095f, 0.28f, -0.075f), (-0.033f, 0.32f, -0.1f), (0.033f, 0.32f, -0.1f), (0.095f, 0.28f, -0.075f), (-0.085f, 0.075f, 0.07f), (0, 0.04f, 0.08f), (0.085f, 0.075f, 0.07f)])
            mesh.Relief([new(-0.034f, 0), new(0.034f, 0), new(0, length)], new(x, root, -0.145f), 0.035f, 0);
        mesh.Paint(Palette.Iron[6]).Put(
            fork =>
            {
                // Handle, bar and prongs overlap a little in height, the prongs starting at 0.21
                // and the bar reaching 0.223, so no gap opens between them.
                fork.Box(new(0, 0.1f, 0), new(0.036f, 0.2f, 0.036f)).Box(new(0, 0.205f, 0), new(0.15f, 0.036f, 0.036f));
                foreach (var x in (ReadOnlySpan<float>)[-0.058f, 0, 0.058f])
                    fork.Box(new(x, 0.26f, 0), new(0.034f, 0.1f, 0.036f));
            },
            new(0.09f, 0.31f, 0.02f), new(0, 0, -24));
    }

    /// <summary>A piggy bank that gives nothing back.</summary>
    private static void Avarice(MeshBuilder mesh)
    {
        var hide = Palette.Iron[4];
        // The coin's lowest point is 0.305 and the back's top 0.35, so it sticks in the pig. Coin
        // sets its own colours, which is why the hide is painted after it.
        mesh.Coin(new(-0.03f, 0.4f, 0), 0.095f, 0.05f).Paint(hide).Ball(new(-0.03f, 0.2f, 0), new Vector3(0.19f, 0.15f, 0.15f), 10).Ball(new(0.13f, 0.235f, -0.04f), new Vector3(0.11f, 0.105f, 0.11f), 9)
            .Tube([new(-0.2f, 0.22f, 0), new(-0.25f, 0.25f, 0), new(-0.23f, 0.3f, 0), new(-0.28f, 0.32f, 0)], 0.018f, 4);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.12f, -0.07f), (-0.12f, 0.07f), (0.07f, -0.07f), (0.07f, 0.07f)])
            mesh.Cylinder(new(x, 0, z), 0.04f, 0.1f, 6);
        // Drawn around a zero that is the middle of the head ball above. The place given at the
        // end must stay equal to that ball's, or the face slides off when it is turned by -50
        // degrees towards positive x.
        mesh.Put(
            face =>
            {
                face.Paint(Ember).Disc(new(0, -0.015f, -0.11f), 0.055f, 0.07f, 9, 0.008f).Paint(Palette.Iron[1]).Box(new(-0.02f, -0.015f, -0.145f), new(0.018f, 0.036f, 0.02f)).Box(new(0.02f, -0.015f, -0.145f), new(0.018f, 0.036f, 0.02f));
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    face.Paint(White).Ball(new(side * 0.055f, 0.04f, -0.085f), 0.022f, 6)
                        .Paint(hide).Relief([new(side * -0.02f, -0.03f), new(side * 0.06f, -0.02f), new(side * 0.075f, 0.045f)], new(side * 0.075f, 0.07f, 0), 0.04f, 0)
                        .Thorn(new(side * 0.035f, 0.08f, -0.01f), 0.1f, new(0, 0, side * -14), Ember);
            },
            new(0.13f, 0.235f, -0.04f), new(0, -50, 0));
    }

    private static void Rage(MeshBuilder mesh)
    {
        // The block reaches from -0.1 to 0.02, so the wrist goes below zero and overlaps the hand.
        // Ember is set last for the cracks that follow.
        mesh.Hand(Black, 0, 0, 0, 0, 0).Coat(Palette.Iron[3]).Block(0.02f, -0.1f, 0.01f, 0.15f, 0.12f, 0.1f, 0.014f).Paint(Ember);
        foreach (var (x, y, z, tilt) in (ReadOnlySpan<(float, float, float, float)>)[(0.1f, 0.12f, -0.035f, 30), (0.085f, 0.06f, -0.032f, -35), (0.03f, 0.02f, -0.03f, 20), (0.045f, -0.05f, -0.035f, -20), (0.06f, 0.27f, -0.03f, 15)])
            mesh.Put(crack => crack.Box(Vector3.Zero, new(0.022f, 0.085f, 0.05f)), new(x, y, z), new(0, 0, tilt));
        // Four thorns 0.054 apart, one for each knuckle in the row.
        foreach (var x in (ReadOnlySpan<float>)[-0.065f, -0.011f, 0.043f, 0.097f])
            mesh.Thorn(new(x, 0.25f, -0.03f), 0.075f, Vector3.Zero, Ember);
    }

    /// <summary>An open book in flames.</summary>
    private static void Heresy(MeshBuilder mesh)
    {
        mesh.Flame(new(0.01f, 0.2f, 0.03f), 0.36f).Flame(new(-0.13f, 0.2f, 0.02f), 0.2f).Flame(new(0.14f, 0.2f, 0.02f), 0.22f);
        // Each half touches x 0, so the turn keeps the spine in place and brings the outer edges
        // forward, as in a book lying open towards the viewer.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Put(
                half =>
                {
                    half.Paint(Palette.Iron[2], Palette.Iron[5]).Box(new(side * 0.12f, 0.14f, 0.02f), new(0.24f, 0.28f, 0.04f), 0.01f).Paint(Palette.Bone[2]).Box(new(side * 0.11f, 0.145f, -0.02f), new(0.2f, 0.24f, 0.05f)).Paint(Palette.Iron[3]);
                    // The lines are centred on the front of the page at z -0.045, so half of their
                    // depth stands out of it.
                    for (var line = 0; line < 2; line++)
                        half.Box(new(side * 0.11f, 0.195f - line * 0.07f, -0.045f), new(0.13f, 0.028f, 0.02f));
                    half.Thorn(new(side * 0.23f, 0.02f, 0.02f), 0.07f, new(0, 0, side * -120));
                },
                Vector3.Zero, new(0, side * 20, 0));
    }

    private static void Violence(MeshBuilder mesh)
    {
        // The shaft has no Paint of its own inside the lambda: it takes the colour set here,
        // before Put.
        mesh.Paint(Palette.Blood[2]).Put(
            hammer =>
            {
                // The shaft ends at 0.36 inside the head, which begins at 0.305.
                hammer.Cylinder(Vector3.Zero, 0.032f, 0.36f, 7).Paint(Palette.Brass[3]).Cylinder(new(0, 0.02f, 0), 0.038f, 0.03f, 7).Cylinder(new(0, 0.09f, 0), 0.038f, 0.03f, 7)
                    .Coat(Black).Box(new(0, 0.38f, 0), new(0.3f, 0.15f, 0.15f), 0.022f);
                // Roots at 0.14 lie 0.01 inside the head's end at 0.15, and a turn of side times
                // -90 points the thorns outwards.
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(0.41f, -0.035f), (0.35f, 0.035f), (0.35f, -0.04f), (0.41f, 0.04f)])
                        hammer.Thorn(new(side * 0.14f, y, z), 0.075f, new(0, 0, side * -90), Ember);
                hammer.Thorn(new(0, 0.44f, 0), 0.08f, Vector3.Zero);
            },
            Vector3.Zero, new(0, 0, -18));
    }

    /// <summary>
    /// The frowning mask lies 0.09 deeper than the smiling one and is shifted and tilted the other
    /// way, so that it peeps out from behind.
    /// </summary>
    private static void Fraud(MeshBuilder mesh) => mesh
        .Put(behind => behind.Mask(Palette.Blood[2], isSmiling: false), new(0.085f, 0.03f, 0.06f), new(0, 0, -12), 0.95f)
        .Put(front => front.Mask(White, isSmiling: true), new(-0.05f, 0, -0.03f), new(0, 0, 6));

    private static MeshBuilder Mask(this MeshBuilder mesh, Color face, bool isSmiling)
    {
        mesh.Paint(face, Palette.Iron[6]).Relief(
            [new(-0.14f, 0.17f), new(-0.15f, 0), new(-0.1f, -0.13f), new(0, -0.2f), new(0.1f, -0.13f), new(0.15f, 0), new(0.14f, 0.17f), new(0, 0.14f)], new(0, 0.2f, 0), 0.07f, 0.018f).Paint(Palette.Iron[0]);
        // The outer corner of an eye sinks by 12 degrees for the smile and rises by 24 for the
        // other face, where the inner corners are then drawn down.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Relief([new(-0.04f, -0.012f), new(0, 0.022f), new(0.04f, -0.012f), new(0, -0.018f)], new(side * 0.065f, 0.235f, -0.032f), Thin, 0, side * (isSmiling ? -12 : 24));
        // Flips the mouth's heights. Smiling, the corners are at 0.025 and the middle at -0.058;
        // otherwise the middle is at 0.058, and the mouth is set 0.02 lower to keep away from the
        // eyes.
        var bent = isSmiling ? 1 : -1;
        return mesh.Relief([new(-0.085f, 0.025f * bent), new(0, -0.02f * bent), new(0.085f, 0.025f * bent), new(0.045f, -0.04f * bent), new(0, -0.058f * bent), new(-0.045f, -0.04f * bent)], new(0, isSmiling ? 0.135f : 0.115f, -0.032f), Thin, 0);
    }

    /// <summary>
    /// The dagger's zero is the tip of its blade, so it pivots where it enters the card, its grip
    /// leaning towards the viewer and positive x. The heart is added outside the card's Put and so
    /// is not tilted or shrunk with it.
    /// </summary>
    private static void Treachery(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[1], Palette.Bone[1]).Block(0, 0, 0.04f, 0.4f, 0.4f, 0.06f, 0.014f)
        .Put(card => card.Card(Palette.Bone[2]), new(-0.03f, 0.025f, 0), new(0, 0, 9), 0.74f).Paint(Palette.Blood[2]).Relief(Outlines.Heart(0.13f), new(-0.09f, 0.11f, -0.03f), 0.03f, 0)
        .Put(
            dagger => dagger.Paint(Palette.Iron[6], White).Relief([new(-0.034f, 0.2f), new(0.034f, 0.2f), new(0.034f, 0.05f), new(0, 0), new(-0.034f, 0.05f)], Vector3.Zero, 0.04f, 0.01f)
                .Coat(Black).Box(new(0, 0.205f, 0), new(0.18f, 0.04f, 0.06f), 0.008f).Paint(Ember).Cylinder(new(0, 0.22f, 0), 0.034f, 0.14f, 7).Paint(Gold).Ball(new(0, 0.375f, 0), 0.042f, 6),
            new(-0.06f, 0.19f, -0.04f), new(-16, 0, -34));
}
