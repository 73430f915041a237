namespace Quarnvale.Engine;

/// <summary>A whole picture or what a camera drew, with a part that can be moved over it.</summary>
public sealed class RawImage : Graphic
{
    public Picture? Picture { get; set; }

    public RenderTarget? Target { get; set; }

    /// <summary>The part that shows, as fractions: x, y, width, height from the lower left.</summary>
    public (float X, float Y, float Width, float Height) UvRect { get; set; } = (0, 0, 1, 1);
}
