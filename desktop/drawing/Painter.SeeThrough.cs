using Raylib_cs;

namespace Quarnvale.Desktop;

internal sealed partial class Painter
{
    private readonly GpuProgram quads = new("quads");

    /// <summary>See-through meshes and all quads, farthest first.</summary>
    private void DrawSeeThrough(bool isWindow)
    {
        if (list.SeeThrough.Count == 0)
            return;
        BeginMeshes();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableDepthMask();
        if (isWindow)
            Rlgl.DisableDepthTest();
        for (var i = 0; i < list.SeeThrough.Count; i++)
        {
            ref readonly var thing = ref list.SeeThrough[i];
            if (thing.Quads is null)
                DrawMesh(thing);
            else
                DrawQuads(thing.Quads, thing.Place);
        }
        Rlgl.EnableDepthMask();
    }

    private void DrawQuads(QuadBatch batch, in Matrix4x4 place)
    {
        material = null;
        Use(quads);
        SetCulling(true, place);
        SetRows(item, 0, place * new Matrix4x4(
            frame[0].X, frame[0].Y, frame[0].Z, frame[0].W,
            frame[1].X, frame[1].Y, frame[1].Z, frame[1].W,
            frame[2].X, frame[2].Y, frame[2].Z, frame[2].W,
            frame[3].X, frame[3].Y, frame[3].Z, frame[3].W));
        GpuQuads.Of(batch).Use();
        for (var i = 0; i < batch.RunCount; i++)
        {
            ref readonly var run = ref batch.Runs[i];
            if (run.Count == 0)
                continue;
            var target = run.Target ?? run.Material?.TargetTexture;
            item[4] = run.Material is { } own ? Row(own.Color) : Vector4.One;
            item[6] = target is null ? new(1, 1, 0, 0) : new(1, -1, 0, 1);
            item[7] = new(run.Material is { IsAdditive: true } ? 1 : 0, target is null ? 0 : 1, 0, 0);
            SetTexture(run.Picture ?? run.Material?.Texture, target, onMesh: false);
            quads.SetItem(item);
            GpuQuads.Draw(run);
        }
    }
}
