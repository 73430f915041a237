/*
 * Draws a sprite as one quad in object space, kept in a batch that is refilled only when the
 * sprite, colour, size or material changes.
 */
namespace Quarnvale.Engine;

/// <summary>A flat picture standing in the room, upright in its object's x and y, seen from both sides.</summary>
public sealed class SpriteRenderer : Renderer, IQuadSource
{
    private readonly QuadBatch quads = new();
    private (Sprite?, Color, float, Material?) filledWith;

    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>Width and height in the room for a sprite of 32 × 32 pixels.</summary>
    public float UnitsPer32Pixels { get; set; } = 1;

    public override (Vector3 Min, Vector3 Max) WorldBounds => Bounds(new(-Half, 0), new(Half, 0), Transform.LocalToWorld);

    int IQuadSource.Layer => GameObject.Layer;

    /// <summary>
    /// Divides by 64 because this is half the size: 32 pixels at 1 unit give 0.5 to each side of
    /// the middle.
    /// </summary>
    private Vector2 Half => Sprite is null ? default : new Vector2(Sprite.Width, Sprite.Height) * (UnitsPer32Pixels / 64);

    void IQuadSource.AddQuads(QuadList list, Camera? camera)
    {
        if (Sprite is null || camera is null || Color.A <= 0)
            return;
        // Movement isn't compared, since the matrix goes to the list separately and the corners
        // stay as they are.
        if (filledWith != (Sprite, Color, UnitsPer32Pixels, Material))
            Fill(Sprite);
        list.Add(quads, Transform.LocalToWorld);
    }

    protected override void OnEnable() => Drawing.Add(this);

    protected override void OnDisable() => Drawing.Remove(this);

    private void Fill(Sprite sprite)
    {
        filledWith = (sprite, Color, UnitsPer32Pixels, Material);
        var (half, whole) = (Half, new Vector2(sprite.Picture.Width, sprite.Picture.Height));
        quads.Clear();
        quads.Use(sprite.Picture, null, Material);
        // Needs the run that Use has just opened. A sprite at x 32, 32 wide in a picture of 64,
        // spans 0.5 to 1.
        quads.Add(
            new(-half.X, -half.Y, 0), new(-half.X, half.Y, 0), new(half.X, half.Y, 0), new(half.X, -half.Y, 0),
            new Vector2(sprite.X, sprite.Y) / whole, new Vector2(sprite.X + sprite.Width, sprite.Y + sprite.Height) / whole,
            Color.Packed);
    }
}
