namespace Quarnvale.Engine;

/// <summary>A coloured edge round the letters or the plain part on the same object; it lifts them off a busy background.</summary>
public sealed class GraphicOutline : Component
{
    public Color Color { get; set; } = Color.Black;

    /// <summary>In units of the canvas or the room; on whole pixels of the picture where there are any.</summary>
    public float Width { get; set; } = 1;
}
