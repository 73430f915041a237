namespace Quarnvale.Engine;

public sealed partial class Canvas
{
    /// <summary>
    /// The uppermost part of the interface under a point of a picture, (0, 0) lower left to (1, 1), that doesn't let pointers
    /// through; or nothing.
    /// </summary>
    /// <param name="picture">What the cameras draw into; nothing: the window, with what lies over all cameras.</param>
    public static Graphic? GraphicAt(Vector2 point, RenderTarget? picture = null)
    {
        Graphic? found = null;
        var best = (Depth: float.MinValue, Order: int.MinValue, Nearness: float.MinValue);
        foreach (var canvas in Shown)
        {
            if (canvas.Where == Standing.Window)
            {
                if (picture is null)
                    Try(canvas, float.MaxValue, 0, canvas.WindowRay(point));
                continue;
            }
            for (var i = 0; i < Camera.All.Count; i++)
            {
                var camera = Camera.All[i];
                if ((camera.Target != picture && (camera.Target is null || camera.Target != picture?.Backdrop)) || (camera.CullingMask & (1u << canvas.GameObject.Layer)) == 0)
                    continue;
                if (canvas.Where == Standing.AtCamera && canvas.Camera != camera)
                    continue;
                var distance = Vector3.Dot(canvas.Transform.Position - camera.Transform.Position, camera.Transform.Forward);
                Try(canvas, camera.Depth, -distance, camera.ViewportRay(point));
            }
        }
        return found;

        void Try(Canvas canvas, float depth, float nearness, Ray ray)
        {
            var place = (depth, canvas.Order, nearness);
            if (place.CompareTo(best) >= 0 && canvas.GraphicOn(ray) is { } graphic)
                (found, best) = (graphic, place);
        }
    }

    /// <summary>The uppermost part of this canvas that a ray hits; on the window, rays come from <see cref="WindowRay"/>.</summary>
    public Graphic? GraphicOn(Ray ray) => Find(GameObject, ray);

    /// <summary>The ray through a point of the window, in the units of this canvas.</summary>
    public Ray WindowRay(Vector2 point) => new(new((point - new Vector2(0.5f)) * GameObject.Rect.Size, -10000), Vector3.UnitZ);

    /// <summary>Backwards through the order of drawing.</summary>
    private static Graphic? Find(GameObject thing, Ray ray)
    {
        if (thing.Get<ClipRect>() is not { Enabled: true } || thing.Rect.IsHitBy(ray))
        {
            for (var i = thing.Transform.ChildCount - 1; i >= 0; i--)
            {
                var child = thing.Transform.Child(i).GameObject;
                if (child.ActiveSelf && child.Get<Canvas>() is null && Find(child, ray) is { } found)
                    return found;
            }
        }
        for (var i = thing.Components.Count - 1; i >= 0; i--)
            if (thing.Components[i] is Graphic { Enabled: true, IgnoresPointer: false } graphic && thing.Transform is RectTransform rect && rect.IsHitBy(ray))
                return graphic;
        return null;
    }
}
