namespace Quarnvale.Engine;

/// <summary>Everything that can be drawn now, and the light that shines on it.</summary>
public static class Drawing
{
    internal static readonly List<MeshRenderer> Meshes = [];
    internal static readonly List<IQuadSource> QuadSources = [];
    internal static readonly List<Light> Lights = [];
    internal static readonly List<Outline> Outlines = [];

    static Drawing() => StaticState.OnReset(() =>
    {
        Meshes.Clear();
        QuadSources.Clear();
        Lights.Clear();
        Outlines.Clear();
    });

    public static void Add(IQuadSource source) => QuadSources.Add(source);

    public static void Remove(IQuadSource source) => QuadSources.Remove(source);

    internal static void Add(MeshRenderer renderer)
    {
        renderer.IndexInDrawing = Meshes.Count;
        Meshes.Add(renderer);
    }

    /// <summary>The last one takes the place of the one that goes: hundreds go at once when a scene ends.</summary>
    internal static void Remove(MeshRenderer renderer)
    {
        var last = Meshes[^1];
        Meshes[renderer.IndexInDrawing] = last;
        last.IndexInDrawing = renderer.IndexInDrawing;
        Meshes.RemoveAt(Meshes.Count - 1);
    }
}
