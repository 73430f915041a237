using Raylib_cs;

namespace Quarnvale.Desktop;

internal sealed partial class Painter
{
    // Front faces run clockwise here, which the card takes for the back.
    private const int BackFaces = 1;
    private const int FrontFaces = 0;

    private const int UpcomingInFrame = 100;

    /// <summary>
    /// An edge is the thing's own shape, pushed aside by its width. Where that turns away from the eye, by up to 76 degrees, the edge
    /// comes before it by up to so many widths.
    /// </summary>
    private const float Aslant = 4;

    private readonly GpuProgram?[] surfaces = new GpuProgram?[8];
    private readonly GpuProgram edge = new("edge");

    private GpuProgram? program;
    private Material? material;
    private uint texture;
    private int cullMode;

    /// <summary>What a mesh's program is made for.</summary>
    [Flags]
    private enum Surface
    {
        None = 0,
        Lit = 1,
        Solid = 2,
        Effects = 4,
    }

    private void DrawMeshes(Camera camera)
    {
        BeginMeshes();
        if (camera.ClearsColor)
            ReadyUpcoming();
        for (var i = 0; i < list.Solid.Count; i++)
            DrawMesh(list.Solid[i]);
        for (var i = 0; i < list.Outlined.Count;)
            i = DrawOutlined(i, camera);
    }

    /// <summary>Draws them as small as nothing: that brings mesh and picture to the card, and the driver compiles their program.</summary>
    private void ReadyUpcoming()
    {
        for (var i = 0; i < UpcomingInFrame && Upcoming.Take(out var mesh, out var surface); i++)
            DrawMesh(new() { Mesh = mesh, Material = surface });
    }

    /// <summary>First the edges of all parts, then the parts over them, so that only the edge round the whole is left.</summary>
    /// <returns>Where the next outline's things begin.</returns>
    private int DrawOutlined(int first, Camera camera)
    {
        var end = first;
        Rlgl.DisableDepthMask();
        for (; end < list.Outlined.Count && list.Outlined[end].Outline == list.Outlined[first].Outline; end++)
            DrawEdge(list.Outlined[end], camera);
        Rlgl.EnableDepthMask();
        for (var i = first; i < end; i++)
            DrawMesh(list.Outlined[i]);
        // What is drawn later and stands behind, like the backdrop of a screen, must not cover the edge. Nor must the edge cover the
        // letters on the thing.
        Rlgl.ColorMask(false, false, false, false);
        for (var i = first; i < end; i++)
            DrawEdge(list.Outlined[i], camera, widthsBack: Aslant);
        Rlgl.ColorMask(true, true, true, true);
        return end;
    }

    private void BeginMeshes()
    {
        (program, material, texture, cullMode, blend) = (null, null, 0, 0, Blend.Unset);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
    }

    private void DrawMesh(in DrawItem thing)
    {
        if (thing.Material != material)
            Take(thing.Material!);
        SetCulling(material!.IsTwoSided, thing.Place);
        SetRows(item, 0, thing.Place);
        item[5].W = thing.Lights;
        program!.SetItem(item);
        GpuMesh.Of(thing.Mesh!).Draw();
    }

    private void Take(Material next)
    {
        material = next;
        item[7] = new(next.GetFloat("_DistructionValue01"), next.GetFloat("_Sacred"), next.GetFloat("_FoilLevel0"), next.GetFloat("_FoilLevel1"));
        SetBlend(next.IsAdditive ? Blend.Added : next.IsTransparent ? Blend.Over : Blend.None);
        Use(ProgramFor(
            (next.Shader == Material.Unlit ? 0 : Surface.Lit)
            | (next.IsSeeThrough ? 0 : Surface.Solid)
            | (item[7] == Vector4.Zero ? 0 : Surface.Effects)));
        item[4] = Row(next.Color);
        item[5] = Row(next.Emission);
        item[8] = new(next.IsAdditive ? 1 : 0, 0, 0, 0);
        SetTexture(next.Texture, next.TargetTexture, onMesh: true);
        // A camera's picture lies upside down on the card.
        var (scale, offset) = (next.TextureScale, next.TextureOffset);
        item[6] = next.TargetTexture is null ? new(scale, offset.X, offset.Y) : new(scale.X, -scale.Y, offset.X, 1 - offset.Y);
    }

    private GpuProgram ProgramFor(Surface surface) => surfaces[(int)surface] ??= new("mesh", Switches(surface));

    private void Use(GpuProgram next)
    {
        if (program == next)
            return;
        program = next;
        next.Use();
        next.SetFrame(frameNumber, frame.AsSpan(0, frameLength));
    }

    private void SetTexture(Picture? picture, RenderTarget? target, bool onMesh)
    {
        var next = target is { IsReleased: false } ? GpuTarget.Of(target).Texture
            : picture is not null ? GpuPicture.Of(picture, onMesh)
            : Rlgl.GetTextureIdDefault();
        if (next == texture)
            return;
        texture = next;
        Rlgl.EnableTexture(next);
    }

    /// <summary>A thing mirrored by its scale turns its triangles round.</summary>
    private void SetCulling(bool isTwoSided, in Matrix4x4 place)
    {
        var next = isTwoSided ? 1 : IsMirrored(place) ? 2 : 3;
        if (next == cullMode)
            return;
        cullMode = next;
        if (next == 1)
        {
            Rlgl.DisableBackfaceCulling();
            return;
        }
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(next == 2 ? BackFaces : FrontFaces);
    }

    private static bool IsMirrored(in Matrix4x4 place) =>
        Vector3.Dot(
            Vector3.Cross(new(place.M11, place.M12, place.M13), new(place.M21, place.M22, place.M23)),
            new(place.M31, place.M32, place.M33)) < 0;

    /// <param name="widthsBack">By how many of its widths it is taken to lie farther away.</param>
    private void DrawEdge(in DrawItem thing, Camera camera, float widthsBack = 0)
    {
        var outline = thing.Outline!;
        material = null;
        SetBlend(Blend.None);
        Use(edge);
        SetCulling(true, thing.Place);
        SetRows(item, 0, thing.Place);
        item[4] = Row(outline.Color.WithAlpha(1));

        var unit = outline.Transform.Parent is { } parent ? Math.Abs(parent.LossyScale.X) : 1;
        var distance = camera.IsOrthographic ? 1 : Math.Max(camera.Near, Vector4.Transform(new Vector4(thing.Place.Translation, 1), list.ViewProjection).W);
        var halfPicture = camera.HalfSizeAt(distance).Y;
        var height = Math.Clamp(outline.Width / Outline.WidthsInUnit * unit / halfPicture, pictureStep, 4 * pictureStep);
        item[5] = new(height * camera.PixelHeight / Math.Max(1, camera.PixelWidth), height, widthsBack * height * halfPicture, 0);
        edge.SetItem(item.AsSpan(0, 6));
        var mesh = GpuMesh.Of(thing.Mesh!);
        mesh.NeedOutwards(thing.Mesh!);
        mesh.Draw();
    }
}
