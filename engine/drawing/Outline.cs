namespace Quarnvale.Engine;

/// <summary>A coloured edge round everything that this object and its children draw.</summary>
public sealed class Outline : Component
{
    public Color Color { get; set; } = Color.White;

    public float Width { get; set; } = 2;

    /// <summary>Runs through all colours.</summary>
    public bool IsRainbow { get; set; }
}
