/*
 * Builds the report screen out of flat pictures, small models and text on one canvas, and hands
 * the parts that change to GraftEndingScript. Flat places a picture at the depth of the view, and
 * Model places a mesh at a depth of its own. Larger z is farther away: the view at 130, the window
 * at 110, the desk at 70, the monitor at 24, the ashtray at 8 and the fade in front at -20. Keep
 * that order when moving anything, or things cover each other wrongly.
 */
namespace Quarnvale;

/// <summary>
/// An office somewhere above: a desk, a tube that types, a window over the sea. Letters stand on the plane of the canvas, the things
/// a little behind it and the view behind them. Small screens look for some parts by their names.
/// </summary>
public static class GraftEndingBuilder
{
    /// <summary>
    /// Models are shaped in small units and TubeSize is in canvas units; Monitor divides by this to
    /// fit its frame around the picture.
    /// </summary>
    private const float UnitsPerModelUnit = 100;
    private const float ViewDepth = 130;

    /// <summary>
    /// Shared by the monitor and the picture, so glass and frame stay on top of each other.
    /// </summary>
    private static readonly Vector2 Tube = new(-50, -38);
    private static readonly Vector2 TubeSize = new(612, 380);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Report");
        // Nearer than all other screens: things on a canvas hide only what lies behind them.
        thing.Add(new Canvas { Where = Canvas.Standing.AtCamera, PlaneDistance = 6 });
        var holder = thing.Filling("Holder");
        var view = holder.Hang("Good Ending Backgrounds", new(0.5f), Vector2.Zero, Vector2.Zero);
        Flat(view, Textures.Plates, Vector2.Zero, new(2600, 1000), (0, 0, 10, 4)).Color = Palette.Iron[5];
        // Clouds and sea together fill a little more than the window's 310 by 330. The clouds
        // reach down to 200 - 105 = 95 and the sea up to 30 + 66 = 96, so no wall shows between
        // them.
        var clouds = Flat(view, Textures.GreyClouds, new(560, 200), new(330, 210), (-0.32f, 0, 0.7f, 0.9f));
        var sea = Flat(view, Textures.GreySea, new(560, 30), new(330, 132), (0.15f, 0, 0.7f, 1));
        Model(view, "Window", Surfaces.Worn, Window, new(560, 134, ViewDepth - 20));

        Model(holder, "Desk", Surfaces.Worn, Desk, new(0, 0, 70));
        Model(holder, "Monitor", Surfaces.Worn, Monitor, new(Tube.X, Tube.Y, 24));
        Model(holder, "Mesh_decor_Ashtray", Surfaces.Worn, Ashtray, new(408, -212, 8));

        var picture = holder.Hang("Picture", new(0.5f), Tube, TubeSize);
        picture.Filling("Glow").Picture(Textures.Tube).Color = Palette.Enamel[1];
        var flicker = picture.Filling("Flicker");
        flicker.Picture(Textures.Tube).Color = Palette.Enamel[2].WithAlpha(0.4f);
        var heading = picture.Hang("Heading", new(0.5f, 1), new(0, -18), new(TubeSize.X - 48, 24)).Line();
        heading.Color = Palette.Brass[4];
        // 66 lower than the tube, which leaves the heading its place. Longer texts shrink, down to
        // size 12, instead of growing out of the glass.
        var body = picture.Hang("Text", new(0.5f, 0), new(0, 14), new(TubeSize.X - 56, TubeSize.Y - 66)).Line();
        (body.Wraps, body.Alignment, body.Anchor, body.Color) = (true, TextAlignment.Left, TextAnchor.Top, Palette.Enamel[4]);
        (body.AutoSize, body.MinFontSize, body.MaxFontSize) = (true, 12, 24);

        var fade = holder.Filling("Fade", -400).Add(new RawImage { Color = Color.Black, IgnoresPointer = true });
        // The ashtray's rim stands out of the canvas.
        fade.Transform.SetLocalZ(-20);
        thing.Add(new GraftEndingScript
        {
            holder = holder,
            seaImage = sea,
            cloudsImage = clouds,
            fadeImg = fade,
            pcText_Top = heading,
            pcText_Body = body,
            flickerer = flicker,
            cameraWindow = picture,
        });
        return thing;
    }

    /// <summary>
    /// The object takes its name from the picture, so renaming a picture also changes what a search
    /// by name finds.
    /// </summary>
    private static RawImage Flat(GameObject view, Picture picture, Vector2 position, Vector2 size, (float, float, float, float) part)
    {
        var flat = view.Hang(picture.Name, new(0.5f), position, size);
        flat.Transform.SetLocalZ(ViewDepth);
        return flat.Add(new RawImage { Picture = picture, UvRect = part, IgnoresPointer = true });
    }

    private static void Model(GameObject parent, string name, Material material, Action<MeshBuilder> shape, Vector3 position)
    {
        var place = parent.Hang(name, new(0.5f), new(position.X, position.Y), Vector2.Zero);
        // The canvas takes x and y; depth has to be set separately.
        place.Transform.SetLocalZ(position.Z);
        // Flat as on a stage: what is drawn before and behind it lies near.
        place.Transform.LocalScale = new Vector3(1, 1, 0.2f) * UnitsPerModelUnit;
        place.Part("Model", material, shape);
    }

    /// <summary>
    /// Its middle is the middle of the opening, and the sill hangs below at -1.95, a little forward
    /// into the room.
    /// </summary>
    private static void Window(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[3], Palette.Iron[5]).Frame(Vector3.Zero, 3.1f, 3.3f, 0.3f, 0.4f, 0.06f)
        .Box(Vector3.Zero, new(0.12f, 3.3f, 0.1f)).Box(new(0, 0.5f, 0), new(3.1f, 0.12f, 0.1f))
        .Paint(Palette.Iron[4], Palette.Iron[6]).Box(new(0, -1.95f, -0.3f), new(4, 0.2f, 0.8f), 0.05f);

    /// <summary>
    /// The top ends at -2.55 + 0.45 = -2.1, and the ashtray's -212 on the canvas matches that.
    /// Whoever moves the desk has to move the ashtray, the files and the stamp as well.
    /// </summary>
    private static void Desk(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[1], Palette.Brass[3]).Box(new(0, -2.55f, 0), new(24, 0.9f, 1), 0.08f)
        .Paint(Palette.Brass[0], Palette.Brass[1]).Box(new(0, -3.6f, 0.1f), new(24, 1.4f, 0.8f))
        // Files, and the stamp that closes them.
        .Paint(Palette.Bone[1], Palette.Bone[2]).Box(new(-5, -2, -0.3f), new(1.5f, 0.16f, 0.5f), 0.02f).Box(new(-4.9f, -1.84f, -0.3f), new(1.4f, 0.14f, 0.5f), 0.02f)
        .Paint(Palette.Blood[2]).Box(new(-5, -1.72f, -0.3f), new(1.5f, 0.1f, 0.5f), 0.02f)
        .Paint(Palette.Iron[2], Palette.Iron[4]).Cylinder(new(-4.9f, -1.67f, -0.3f), 0.3f, 0.14f, 8).Cylinder(new(-4.9f, -1.55f, -0.3f), 0.1f, 0.4f, 8).Ball(new(-4.9f, -1.1f, -0.3f), 0.2f, 8);

    private static void Monitor(MeshBuilder mesh)
    {
        // For a tube of 612 by 380 this gives 6.52 by 4.06, so the frame stands a little outside
        // the picture.
        var (width, height) = (TubeSize.X / UnitsPerModelUnit + 0.4f, TubeSize.Y / UnitsPerModelUnit + 0.26f);
        mesh.Paint(Palette.Bone[1] * 0.75f, Palette.Bone[2]).Frame(Vector3.Zero, width, height, 0.42f, 0.6f, 0.1f)
            .Paint(Palette.Iron[0]).Box(new(0, 0, 0.2f), new(width, height, 0.1f))
            .Paint(Palette.Iron[3]).Frame(new(0, 0, 0.05f), width - 0.1f, height - 0.1f, 0.08f, 0.3f, 0.02f)
            .Paint(Palette.Enamel[4]).Box(new(width / 2 - 0.3f, -height / 2 - 0.2f, -0.32f), new(0.22f, 0.1f, 0.06f))
            .Paint(Palette.Iron[3]).Box(new(width / 2 - 0.75f, -height / 2 - 0.2f, -0.32f), new(0.3f, 0.14f, 0.08f), 0.02f);
    }

    /// <summary>Full, and one still burns.</summary>
    private static void Ashtray(MeshBuilder mesh)
    {
        // The ball is squashed to a flat heap of ash that fills the bowl up to the rim.
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Lathe(Vector3.Zero, [new(0.56f, 0), new(0.66f, 0.1f), new(0.62f, 0.3f), new(0.5f, 0.3f)], 12)
            .Paint(Palette.Iron[5]).Ball(new(0, 0.27f, 0), new Vector3(0.46f, 0.16f, 0.4f), 8);
        // Each stub leans its own way. The filter is a hair thicker than the paper, 0.067 against
        // 0.065, so it shows where the two overlap.
        foreach (var (x, lean) in (ReadOnlySpan<(float, float)>)[(-0.3f, 24), (-0.05f, -12), (0.2f, 8), (0.33f, -38)])
            mesh.At(new(x, 0.32f, -0.1f), new(0, 0, lean)).Paint(Palette.Bone[2]).Cylinder(Vector3.Zero, 0.065f, 0.3f, 6).Paint(Palette.Brass[3]).Cylinder(new(0, 0.24f, 0), 0.067f, 0.12f, 6);
        // Back to the middle first, or the burning one would take over the last stub's place and
        // lean. It lies across the rim with the glowing end inside, and the smoke rises from there
        // in a wavering line.
        mesh.At(Vector3.Zero).Paint(Palette.Iron[7]).Tube([new(-0.45f, 0.34f, -0.3f), new(-1.02f, 0.5f, -0.3f)], 0.06f, 6)
            .Paint(Palette.Blood[3]).Ball(new(-0.45f, 0.34f, -0.3f), 0.07f, 6)
            .Paint(Palette.Iron[5]).Tube([new(-0.43f, 0.44f, -0.2f), new(-0.5f, 0.8f, -0.2f), new(-0.36f, 1.15f, -0.2f), new(-0.46f, 1.6f, -0.2f), new(-0.36f, 1.95f, -0.2f)], 0.03f, 5, 0.01f);
    }
}
