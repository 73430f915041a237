/*
 * Builds the grafting machine from meshes, lights and anchors, and wires them to a SurgeryMachine.
 * Build makes the visible parts first, then creates the script and passes it to AddPlaces and
 * AddScreen, which fill in its points, labels and images. The script joins the object last, when
 * those fields are set. Front is towards negative z throughout, and Screen and ScreenSize are
 * shared by the mesh, its frame and the layers on the glass, so the screen has to be moved through
 * them.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>Sews charms into one: a tall apparatus with a screen, needles over a small table, and a hatch below.</summary>
public static partial class SurgeryMachineBuilder
{
    /// <summary>
    /// The middle of the glass. With a height of 1.33 it reaches from 4.835 to 6.165, and other
    /// heights here, such as those of the sparks and the sign, are chosen around that by hand.
    /// </summary>
    private static readonly Vector3 Screen = new(0, 5.5f, -0.62f);
    private static readonly Vector2 ScreenSize = new(1.9f, 1.33f);

    public static GameObject Build()
    {
        var thing = new GameObject("Surgery Machine").Solid(RoomPlan.SurgeryMachine.Size);
        thing.Part("Body", Surfaces.Worn, Body);
        thing.Part("Screen", Surfaces.Screen, static mesh => mesh.Paint(Palette.Blood[0] * 0.7f).Panel(Vector3.Zero, ScreenSize.X, ScreenSize.Y), Screen);
        thing.Part("Sign", Surfaces.Sign(Textures.ScalpelSign), static mesh => mesh.Panel(Vector3.Zero, 0.42f, 0.42f), new(0, 6.63f, -0.69f));
        // Cylinders are given by their foot. The left vial is full from 3.3 to 4.2; the right one
        // is full up to 3.9, and its empty part takes the remaining 0.3, so both end under the
        // same caps.
        thing.Part("Vials", Surfaces.Glowing, static mesh => mesh
            .Paint(Palette.Blood[3]).Cylinder(new(-1.12f, 3.3f, -0.55f), 0.13f, 0.9f, 6)
            .Paint(Palette.Enamel[4]).Cylinder(new(1.12f, 3.3f, -0.55f), 0.13f, 0.6f, 6)
            // The empty part of its glass.
            .Paint(Palette.Enamel[1]).Cylinder(new(1.12f, 3.9f, -0.55f), 0.12f, 0.3f, 6).Gleam());
        thing.Part("Needles", Surfaces.Worn, Needles, new(0, 4.6f, -0.5f));
        thing.Halo(Palette.Blood[3] * 0.3f, new(0, 4.6f, -1), 4, 5);
        thing.Lamp(Palette.Blood[3], 1.2f, 6, new(0, 4.4f, -1.9f));

        var machine = new SurgeryMachine
        {
            bounceScript = Bounces.OfSurgeryMachine(thing),
            particlesDuringSurgery = Sparks(thing),
            charmOutPoint = thing.Anchor("Result", new(0, 1.62f, -1.3f)).Transform,
        };
        AddPlaces(thing, machine);
        AddScreen(thing, machine);
        thing.Selectable(GuideType.surgeryMachine, GameplayMaster.FCall_SurgeryMachine_Open, block: RoomPlan.SurgeryMachine.Size);
        // Start copies the charm points and hides the screen, so both have to be there before the
        // script joins.
        thing.Add(machine);
        return thing;
    }

    /// <summary>In a row on the table, under the needles that take them.</summary>
    private static void AddPlaces(GameObject thing, SurgeryMachine machine)
    {
        var table = thing.Anchor("Table", new(0, 3.16f, -0.85f));
        // Shrinks the points' offsets as well, so the numbers below are not room units.
        table.Transform.LocalScale = new(0.75f);
        machine.charmPoints = new Transform[GameplayData.GraftMaterialSlots];
        // The offset of 1.5 centres a row of four: -1.05 to 1.05, which the table's scale makes
        // -0.7875 to 0.7875.
        for (var i = 0; i < machine.charmPoints.Length; i++)
            machine.charmPoints[i] = table.Anchor($"Charm {i}", new((i - 1.5f) * 0.7f, 0, 0)).Transform;
        // Scaled, this is 1.125 above the table's anchor, at 4.285, just under the head of the
        // needles, whose foot is at 4.3.
        machine.charmsSuckInPoint = table.Anchor("Mouth", new(0, 1.5f, 0.4f)).Transform;
    }

    /// <summary>From both lower corners of the screen, and from the needles.</summary>
    private static GameObject Sparks(GameObject thing)
    {
        var sparks = thing.Anchor("Sparks", new(0, 4.75f, -0.85f));
        // The outer two are half the screen's width from the middle. Their direction takes the
        // opposite sign of x, so at -0.95 sparks lean by 0.475 to the right, both sides towards
        // the middle, while the middle ones rise straight.
        foreach (var x in (ReadOnlySpan<float>)[-0.95f, 0, 0.95f])
            sparks.Anchor("Spark", new(x, 0, 0)).Add(new ParticleEffect
            {
                Loop = true,
                PerSecond = 70,
                Sprite = new(Textures.Spark),
                Lifetime = (0.3f, 0.9f),
                StartSpeed = (1.5f, 4.6f),
                Size = (0.04f, 0.12f),
                EndSize = 0.3f,
                Spread = new(0.08f, 0.05f, 0.05f),
                Direction = new(-x * 0.5f, 1, -0.2f),
                Stray = 0.55f,
                Pull = new(0, -5, 0),
                StartColor = Palette.Brass[5],
                EndColor = Palette.Blood[3].WithAlpha(0),
            });
        sparks.SetActive(false);
        return sparks;
    }

    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3]).Block(0, 0, 0, 2.7f, 0.35f, 1.9f, 0.07f);
        // The first number of each point counts forwards, against z: 1 is the edge of the table,
        // -0.1 the recess for the needles, and 0.55 the face just behind the glass at z -0.62.
        mesh.Paint(Palette.Iron[5], Palette.Iron[6]).Profile(0, 2.4f, 0.09f,
            new(-0.9f, 0.35f), new(0.85f, 0.35f), new(0.85f, 2.55f), new(1, 2.7f), new(-0.1f, 2.75f), new(-0.1f, 4.5f), new(0.55f, 4.66f),
            new(0.55f, 6.36f), new(0.3f, 7), new(-0.9f, 7));
        mesh.Paint(Palette.Iron[4]).Frame(Screen, ScreenSize.X, ScreenSize.Y, 0.14f, 0.22f, 0.05f);
        mesh.Paint(Palette.Blood[1], Palette.Blood[2]).Frame(new(0, 6.63f, -0.62f), 0.42f, 0.42f, 0.06f, 0.2f);
        // The hatch below hands out what became of them.
        mesh.Paint(Palette.Iron[0]).Box(new(0, 1.35f, -0.82f), new(1.5f, 1.1f, 0.12f)).Paint(Palette.Blood[1], Palette.Blood[2]).Frame(new(0, 1.35f, -0.86f), 1.5f, 1.1f, 0.12f, 0.18f);
        mesh.Paint(Palette.Bone[2], Palette.Iron[7]).Box(new(0, 2.76f, -0.55f), new(2, 0.1f, 0.8f), 0.03f);
        mesh.Paint(Palette.Iron[4]);
        // Caps hold each vial below from 3.1 to 3.3 and above from 4.2 to 4.4, where the pipe
        // begins. Every x of the pipe is a share of the vial's, so one list of points serves both
        // sides, mirrored.
        foreach (var x in (ReadOnlySpan<float>)[-1.12f, 1.12f])
            mesh.Cylinder(new(x, 3.1f, -0.55f), 0.2f, 0.2f, 8, 0.04f).Cylinder(new(x, 4.2f, -0.55f), 0.2f, 0.2f, 8, 0.04f)
                .Tube([new(x, 4.4f, -0.55f), new(x, 4.6f, -0.45f), new(x * 0.95f, 5.4f, -0.2f), new(x * 0.7f, 6.9f, 0), new(x * 0.5f, 7.6f, 0.3f), new(x * 0.5f, 7.9f, 1.2f)], 0.08f, 6);
        mesh.Studs(new(-1, 0.6f, -0.86f), new(-1, 2.3f, -0.86f), 5).Studs(new(1, 0.6f, -0.86f), new(1, 2.3f, -0.86f), 5);
        mesh.KeepFront().Hollow().Fade(0, 2.5f, 0.45f);
    }

    private static void Needles(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[4]).Cylinder(new(0, -0.3f, 0), 0.34f, 0.4f, 8, 0.06f);
        mesh.Paint(Palette.Iron[7]);
        // Math.Abs makes the outer needles 0.2 shorter: their tips end at 3.7 in the machine's
        // height, the middle one at 3.5.
        for (var i = -1; i <= 1; i++)
            mesh.Tube([new(i * 0.18f, -0.3f, 0), new(i * 0.26f, -0.7f, -0.05f), new(i * 0.2f, -1.1f + Math.Abs(i) * 0.2f, -0.05f)], 0.045f, 5, 0.01f);
    }
}
