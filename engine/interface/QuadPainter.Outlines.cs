namespace Quarnvale.Engine;

public sealed partial class QuadPainter
{
    private static readonly Vector2[] Around = [new(-1, -1), new(0, -1), new(1, -1), new(-1, 0), new(1, 0), new(-1, 1), new(0, 1), new(1, 1)];

    /// <summary>While an edge is drawn: its colour instead of the graphic's own.</summary>
    private Color? edgeColor;

    /// <summary>Draws a part of the interface, over its edge if it has one.</summary>
    internal void Draw(Graphic graphic, in Matrix4x4 at)
    {
        if (graphic.GameObject.Get<GraphicOutline>() is { Enabled: true, Width: > 0 } outline)
        {
            var width = PixelsPerUnit > 0 ? Math.Max(1, MathF.Round(outline.Width * PixelsPerUnit)) / PixelsPerUnit : outline.Width;
            edgeColor = outline.Color;
            foreach (var way in Around)
            {
                Place = at * Matrix4x4.CreateTranslation(new(way * width, 0));
                graphic.Draw(this);
            }
            edgeColor = null;
        }
        Place = at;
        graphic.Draw(this);
    }
}
