namespace Quarnvale;

/// <summary>
/// The frame of a charm's icon. Everything in it is measured by the charm: its longest side is one unit, and its middle is the
/// icon's own place. Words and badge lie just before the reach of what turns there.
/// </summary>
public static class CharmUiRendererBuilder
{
    public static GameObject Build()
    {
        var icon = new GameObject(CharmUiRenderer.TemplateName);
        var frame = icon.Anchor("Frame", Vector3.Zero);
        var rotator = frame.Anchor("Rotator", Vector3.Zero);
        var caption = Caption(frame, "Caption", new(0, -0.5f, -0.6f), 0.28f, TextAlignment.Center);
        var counter = Caption(frame, "Counter", new(1.05f, 0, -0.3f), 0.45f, TextAlignment.Left);
        counter.GameObject.Add(new GraphicOutline { Color = Palette.Iron[0], Width = 0.04f });
        icon.Add(new CharmUiRenderer
        {
            sizeHolder = frame.Transform,
            meshRotatorTr = rotator.Transform,
            myMeshRenderer = rotator.Anchor("Model", Vector3.Zero).Add(new MeshRenderer()),
            text = caption,
            textCounter = counter,
            bounceScript = Bounces.OfInterface(icon),
            drawerIconObj = frame.Part("Drawer Badge", Surfaces.Glowing, Drawer, new(0.36f, -0.34f, -0.48f)),
        });
        return icon;
    }

    private static Label Caption(GameObject frame, string name, Vector3 place, float letters, TextAlignment alignment)
    {
        var line = frame.Hang(name, new(0.5f), new(place.X, place.Y), new(1.1f, 0.5f));
        line.Transform.LocalPosition = new(0, 0, place.Z);
        return line.Add(new Label
        {
            AutoSize = true,
            MaxFontSize = letters,
            MinFontSize = 0.05f,
            Wraps = false,
            Alignment = alignment,
            Anchor = TextAnchor.Middle,
            Color = Palette.Iron[7],
            IgnoresPointer = true,
        });
    }

    private static void Drawer(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[0]).Box(new(0, 0, 0.02f), new(0.38f, 0.28f, 0.02f))
        .Paint(Palette.Brass[3], Palette.Brass[5]).Box(Vector3.Zero, new(0.32f, 0.22f, 0.04f), 0.015f)
        .Paint(Palette.Iron[1]).Ball(new(0, 0, -0.03f), 0.045f, 6);
}
