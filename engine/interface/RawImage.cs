namespace Quarnvale.Engine;

/// <summary>A whole picture or what a camera drew, with a part that can be moved over it.</summary>
public sealed class RawImage : Graphic
{
    private Picture? picture;
    private RenderTarget? target;
    private (float X, float Y, float Width, float Height) uvRect = (0, 0, 1, 1);

    public Picture? Picture { get => picture; set => Change(ref picture, value); }

    public RenderTarget? Target { get => target; set => Change(ref target, value); }

    /// <summary>The part that shows, as fractions: x, y, width, height from the lower left.</summary>
    public (float X, float Y, float Width, float Height) UvRect { get => uvRect; set => Change(ref uvRect, value); }

    protected internal override void Draw(QuadPainter painter)
    {
        var rect = GameObject.Rect;
        painter.Use(picture, target, Material);
        var (left, top) = (uvRect.X, 1 - uvRect.Y - uvRect.Height);
        painter.Rectangle(rect.Corner, rect.Corner + rect.Size, new(left, top), new(left + uvRect.Width, top + uvRect.Height), Color);
    }
}
