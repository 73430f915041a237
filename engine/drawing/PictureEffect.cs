namespace Quarnvale.Engine;

/// <summary>One effect's switch and strength.</summary>
public sealed class PictureEffect
{
    public bool Active { get; set; }

    public float Intensity { get; set; }
}
