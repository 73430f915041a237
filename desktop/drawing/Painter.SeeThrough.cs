using Raylib_cs;

namespace Quarnvale.Desktop;

internal sealed partial class Painter
{
    private readonly GpuProgram quads = new("quads");
    private readonly GpuProgram quadsInFog = new("quads", "FOG");
    private readonly GpuProgram unevenQuads = new("quads", "UNEVEN");
    private Blend blend;

    private enum Blend
    {
        /// <summary>Not known yet.</summary>
        Unset,
        None,
        Over,

        /// <summary>Already multiplied with its opacity, as all is that cameras draw.</summary>
        Multiplied,
        Added,
    }

    /// <summary>See-through meshes and all quads, farthest first.</summary>
    /// <param name="window">Its size in pixels, when they lie on the window.</param>
    private void DrawSeeThrough(Vector2? window = null)
    {
        if (list.SeeThrough.Count == 0)
            return;
        BeginMeshes();
        Rlgl.DisableDepthMask();
        if (window is not null)
            Rlgl.DisableDepthTest();
        for (var i = 0; i < list.SeeThrough.Count; i++)
        {
            ref readonly var thing = ref list.SeeThrough[i];
            if (thing.Quads is null)
                DrawMesh(thing);
            else
                DrawQuads(thing.Quads, thing.Place, hasFog: frame[6].Y > 0, window);
        }
        Rlgl.EnableDepthMask();
    }

    private void DrawQuads(QuadBatch batch, in Matrix4x4 place, bool hasFog, Vector2? window)
    {
        material = null;
        SetCulling(true, place);
        var seen = place * new Matrix4x4(
            frame[0].X, frame[0].Y, frame[0].Z, frame[0].W,
            frame[1].X, frame[1].Y, frame[1].Z, frame[1].W,
            frame[2].X, frame[2].Y, frame[2].Z, frame[2].W,
            frame[3].X, frame[3].Y, frame[3].Z, frame[3].W);
        SetRows(item, 0, seen);
        var uploaded = GpuQuads.Of(batch);
        for (var i = Math.Max(0, LastCovering(batch, seen)); i < batch.RunCount; i++)
        {
            ref readonly var run = ref batch.Runs[i];
            if (run.Count == 0)
                continue;
            var target = run.Target ?? run.Material?.TargetTexture;
            SetBlend(run.Material is { IsAdditive: true } ? Blend.Added : CoversAll(batch, run) ? Blend.None : target is not null ? Blend.Multiplied : Blend.Over);
            Use(hasFog ? quadsInFog : window is { } size && IsUneven(batch, run, seen, size) ? unevenQuads : quads);
            uploaded.Use();
            item[4] = run.Material is { } own ? Row(own.Color) : Vector4.One;
            item[6] = target is null ? new(1, 1, 0, 0) : new(1, -1, 0, 1);
            item[7] = new(run.Material is { IsAdditive: true } ? 1 : 0, target is null ? 0 : 1, 0, 0);
            SetTexture(run.Picture ?? run.Material?.Texture, target, onMesh: false);
            program!.SetItem(item);
            GpuQuads.Draw(run);
        }
    }

    private bool IsWindowCovered()
    {
        for (var i = 0; i < list.SeeThrough.Count; i++)
            if (list.SeeThrough[i] is { Quads: { } batch, Place: var place } && LastCovering(batch, place * list.ViewProjection) >= 0)
                return true;
        return false;
    }

    /// <summary>What fills the whole picture hides the runs before it: the room's picture does so with the window's background.</summary>
    /// <returns>Below 0 when no run does.</returns>
    private static int LastCovering(QuadBatch batch, in Matrix4x4 seen)
    {
        const float Edge = 0.9999f;
        for (var i = batch.RunCount - 1; i >= 0; i--)
        {
            ref readonly var run = ref batch.Runs[i];
            if (!CoversAll(batch, run))
                continue;
            var (corner, opposite) = (Vector4.Transform(batch.Vertices[run.First].Position, seen), Vector4.Transform(batch.Vertices[run.First + 2].Position, seen));
            var (low, high) = (Vector4.Min(corner, opposite), Vector4.Max(corner, opposite));
            if (low.X <= -Edge && low.Y <= -Edge && high.X >= Edge && high.Y >= Edge && low.W == 1 && high.W == 1)
                return i;
        }
        return -1;
    }

    /// <summary>A single plain rectangle, as large as the window perhaps: drawn without looking at what is behind, it takes half the time.</summary>
    private static bool CoversAll(QuadBatch batch, in QuadRun run) =>
        run.Count == 4 && run.Picture is null && run.Material is null && batch.Vertices[run.First].Color >= 0xff000000
        && (run.Target is null || (run.Target.Uploaded is GpuTarget { IsSolid: true }));

    /// <summary>Shown with hard pixels, what a camera drew would lose some lines or show them twice: it is neither as large nor a whole multiple.</summary>
    private static bool IsUneven(QuadBatch batch, in QuadRun run, in Matrix4x4 seen, Vector2 window)
    {
        if (run.Target is not { } target)
            return false;
        Span<Vector2> corners = stackalloc Vector2[3];
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = Vector4.Transform(batch.Vertices[run.First + i].Position, seen);
            corners[i] = new Vector2(corner.X, corner.Y) * window / 2;
        }
        // By the area, as the picture may lie on its side.
        var scale = MathF.Sqrt(Vector2.Distance(corners[0], corners[1]) * Vector2.Distance(corners[1], corners[2]) / (target.Width * target.Height));
        return scale < 0.5f || Math.Abs(scale - MathF.Round(scale)) * target.Width > 0.5f;
    }

    private void SetBlend(Blend next)
    {
        if (next == blend)
            return;
        blend = next;
        // raylib sends off its own drawing before it changes this, and leaves no program behind.
        (program, texture) = (null, 0);
        if (next == Blend.None)
        {
            Rlgl.DisableColorBlend();
            return;
        }
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendFactorsSeparate(
            next == Blend.Multiplied ? Rlgl.ONE : Rlgl.SRC_ALPHA,
            next == Blend.Added ? Rlgl.ONE : Rlgl.ONE_MINUS_SRC_ALPHA,
            next == Blend.Added ? Rlgl.ZERO : Rlgl.ONE,
            next == Blend.Added ? Rlgl.ONE : Rlgl.ONE_MINUS_SRC_ALPHA,
            Rlgl.FUNC_ADD,
            Rlgl.FUNC_ADD);
        Rlgl.SetBlendMode(BlendMode.CustomSeparate);
    }
}
