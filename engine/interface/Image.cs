namespace Quarnvale.Engine;

/// <summary>A sprite, or a plain colour without one.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite { get; set; }

    /// <summary>Keeps the corners of the sprite as they are and stretches its middle: their size in pixels.</summary>
    public int Border { get; set; }

    public bool KeepsAspect { get; set; }

    /// <summary>How much of it shows, from the left; 1 is all.</summary>
    public float Fill { get; set; } = 1;
}
