namespace Quarnvale.Engine;

/// <summary>A coloured edge round everything that this object and its children draw as meshes.</summary>
public sealed class Outline : Component
{
    /// <summary>How many of <see cref="Width"/> make one unit.</summary>
    public const float WidthsInUnit = 200;

    public Color Color { get; set; } = Color.White;

    /// <summary>
    /// In two-hundredths of a unit of the space in which the object stands, so that a thing on a canvas, scaled by hundreds,
    /// needs a width in the hundreds too. The line stays between 1 and 4 pixels of a picture of 720 lines.
    /// </summary>
    public float Width { get; set; } = 10;

    protected override void OnEnable() => Drawing.Outlines.Add(this);

    protected override void OnDisable() => Drawing.Outlines.Remove(this);
}
