namespace Quarnvale;

/// <summary>For developers: how evenly the seeded random numbers fall.</summary>
public static class NumbersTestScene
{
    public static readonly Scene Scene = new(100, "Numbers test", Build);

    /// <summary>Half of what the camera sees, so that a unit is 50 pixels high in a window of 720 lines.</summary>
    private const float HalfHeight = 7.2f;

    private static readonly Mesh Bar = new MeshBuilder().Paint(Palette.Brass[4]).Box(Vector3.Zero, new(0.8f, 1, 0.1f)).Build("Bar");
    private static readonly Material Paint = new("Bar", Material.Unlit);

    private static IEnumerable<GameObject> Build()
    {
        var eye = new GameObject("Eye", new Camera { IsOrthographic = true, OrthographicSize = HalfHeight, Background = Palette.Iron[1] });
        eye.Transform.LocalPosition = new(-5.5f, HalfHeight - 0.5f, -10);

        var text = new GameObject("Text");
        text.Transform.LocalPosition = new(-17.5f, 2 * HalfHeight - 1.2f, 0);
        var label = text.Add(new Label { Font = Fonts.TextEven, FontSize = 0.32f, Wraps = false, Color = Palette.Iron[7] });
        return [eye, text, new("Bars", new TestScript { InstanceToClone = static () => new("Bar", new MeshRenderer { Mesh = Bar, Material = Paint }), text = label })];
    }
}
