/*
 * Gives the canvas's quads to a list, once the caller's camera, or its absence, fits where the
 * canvas stands. Refresh first walks the tree and folds what it shows into one number; only if
 * that differs from the last one, or a graphic is moving, does DrawTree fill the batch again. Both
 * walks must skip the same children, inactive ones and those with a Canvas of their own, or
 * changes would be missed. Quads are kept in canvas units, and the matrix given along with them
 * puts them in place.
 */
namespace Quarnvale.Engine;

/// <remarks>The quads of the whole tree are kept, and made anew only in a frame in which something of it changed.</remarks>
public sealed partial class Canvas : IQuadSource
{
    private readonly QuadBatch quads = new();
    private QuadPainter? painter;
    private ulong drawnState;
    /// <summary>
    /// Set by ReadComponents during the walk, so it is only valid once ReadBelow has returned.
    /// </summary>
    private bool isMoving;

    int IQuadSource.Layer => GameObject.Layer;

    void IQuadSource.AddQuads(QuadList list, Camera? camera)
    {
        // A null camera stands for the window. The null test for AtCamera keeps a canvas without a
        // camera from matching it.
        var isMine = Where switch
        {
            Standing.Window => camera is null,
            Standing.AtCamera => camera is not null && camera == Camera,
            _ => camera is not null,
        };
        if (!isMine)
            return;
        Refresh();
        // Moves the origin from the middle to the lower left corner: at 1920 x 1080 with a scale
        // of 2, the point (10, 0) lands on (980, 540).
        if (Where == Standing.Window)
            list.Add(quads, Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateTranslation(new(PictureSize / 2, 0)), Order);
        else if (Where == Standing.AtCamera)
            list.Add(quads, Transform.LocalToWorld * Matrix4x4.CreateTranslation(camera!.Eye - camera.Transform.Position), Order);
        else
            list.Add(quads, Transform.LocalToWorld, Order);
    }

    private void Refresh()
    {
        isMoving = false;
        var scale = Scale;
        // These change the picture without giving any graphic a new version, so they go into the
        // number themselves.
        var common = HashCode.Combine(scale, PictureSize, GameObject.Rect.Size, Font.Default);
        var state = ReadComponents(GameObject, Mix(1, (ulong)common));
        state = ReadBelow(Transform, state);
        if (state == drawnState && !isMoving)
            return;
        drawnState = state;
        painter ??= new(quads);
        quads.Clear();
        painter.PixelsPerUnit = scale;
        painter.Origin = PictureSize / 2;
        // Starts from the identity because AddQuads applies the canvas's own transform; moving the
        // canvas thus needs no new quads.
        DrawTree(GameObject, Matrix4x4.Identity, 1);
    }

    /// <summary>A number for all that is shown: every change gives some part of the tree a version that nothing had before.</summary>
    private ulong ReadBelow(Transform from, ulong state)
    {
        for (var i = 0; i < from.ChildCount; i++)
        {
            var child = from.Child(i);
            if (!child.GameObject.ActiveSelf || child.GameObject.Get<Canvas>() is not null)
                continue;
            state = ReadComponents(child.GameObject, Mix(state, (ulong)child.LocalVersion));
            state = ReadBelow(child, state);
        }
        // Marks the end of a list of children. Without it, B below A and B beside A would give the
        // same number.
        return Mix(state, 1);
    }

    private ulong ReadComponents(GameObject thing, ulong state)
    {
        var components = thing.Components;
        for (var i = 0; i < components.Count; i++)
        {
            // Disabled components add nothing, so switching one on or off changes the number too.
            switch (components[i])
            {
                case Graphic { Enabled: true } graphic:
                    state = Mix(state, (ulong)graphic.Version);
                    isMoving |= graphic.IsMoving;
                    break;
                case OpacityGroup { Enabled: true } group:
                    state = Mix(state, BitConverter.SingleToUInt32Bits(group.Opacity));
                    break;
                case GraphicOutline { Enabled: true } outline:
                    state = Mix(Mix(state, outline.Color.Packed), BitConverter.SingleToUInt32Bits(outline.Width));
                    break;
                case ClipRect { Enabled: true }:
                    // ClipRect has no values of its own; the 2 only records that one is there.
                    state = Mix(state, 2);
                    break;
            }
        }
        return state;
    }

    private void DrawTree(GameObject thing, in Matrix4x4 place, float opacity)
    {
        var clip = painter!.Clip;
        var components = thing.Components;
        // Groups multiply down the tree: 0.5 inside 0.5 gives 0.25. At 0 the whole branch is left
        // out, whereas a graphic with a clear color drops out alone and its children are still
        // drawn.
        if (thing.Get<OpacityGroup>() is { Enabled: true } group)
            opacity *= Math.Clamp(group.Opacity, 0, 1);
        if (opacity <= 0)
            return;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not Graphic { Enabled: true } graphic || graphic.Color.A <= 0)
                continue;
            painter.Opacity = opacity;
            painter.Draw(graphic, place);
        }
        // Set after the object's own graphics are drawn, so it cuts only the children. The old
        // clip comes back at the end, or later siblings would be cut as well.
        if (thing.Get<ClipRect>() is { Enabled: true })
            painter.Clip = Cut(clip, thing.Rect, place);
        for (var i = 0; i < thing.Transform.ChildCount; i++)
        {
            var child = thing.Transform.Child(i);
            // The child's matrix comes first, as vectors are multiplied from the left: its own
            // place, then that of its parents.
            if (child.GameObject.ActiveSelf && child.GameObject.Get<Canvas>() is null)
                DrawTree(child.GameObject, child.LocalMatrix() * place, opacity);
        }
        painter.Clip = clip;
    }

    /// <summary>
    /// Narrows the clip to what it shares with the rectangle: 0 to 100 and 50 to 150 leave 50 to
    /// 100. If they don't meet, Min ends up above Max. The corners are sorted after the transform
    /// because mirroring can swap them.
    /// </summary>
    private static (Vector2 Min, Vector2 Max) Cut((Vector2 Min, Vector2 Max) clip, RectTransform rect, in Matrix4x4 place)
    {
        var a = Vector3.Transform(new Vector3(rect.Corner, 0), place);
        var b = Vector3.Transform(new Vector3(rect.Corner + rect.Size, 0), place);
        var (low, high) = (Vector3.Min(a, b), Vector3.Max(a, b));
        return (Vector2.Max(clip.Min, new(low.X, low.Y)), Vector2.Min(clip.Max, new(high.X, high.Y)));
    }

    /// <summary>
    /// The order of the values counts, so two siblings that change places give a new number.
    /// </summary>
    private static ulong Mix(ulong state, ulong value) => (state ^ value) * 0x9E3779B97F4A7C15 + (state >> 29);
}
