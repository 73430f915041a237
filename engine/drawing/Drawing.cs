namespace Quarnvale.Engine;

/// <summary>Everything that can be drawn now.</summary>
public static class Drawing
{
    private static readonly List<IQuadSource> QuadSources = [];

    static Drawing() => StaticState.OnReset(QuadSources.Clear);

    public static void Add(IQuadSource source) => QuadSources.Add(source);

    public static void Remove(IQuadSource source) => QuadSources.Remove(source);
}
