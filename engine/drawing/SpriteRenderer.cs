namespace Quarnvale.Engine;

/// <summary>A flat picture standing in the room.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>Width and height in the room for a sprite of 32 × 32 pixels.</summary>
    public float UnitsPer32Pixels { get; set; } = 1;

    public override (Vector3 Min, Vector3 Max) WorldBounds => default;
}
