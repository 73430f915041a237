namespace Quarnvale.Engine;

/// <summary>
/// What will soon be seen for the first time. The host readies a few of these in each frame, so that the first picture of
/// a large scene needn't wait for all of them.
/// </summary>
public static class Upcoming
{
    private static readonly Queue<(Mesh Mesh, Material Material)> Things = [];

    static Upcoming() => StaticState.OnReset(Things.Clear);

    /// <summary>Everything in a tree that needn't stand in the world.</summary>
    public static void Add(GameObject thing)
    {
        foreach (var renderer in thing.GetAllInChildren<MeshRenderer>())
            if (renderer is { Mesh: { } mesh, Material: { } material })
                Things.Enqueue((mesh, material));
    }

    public static bool Take(out Mesh mesh, out Material material)
    {
        var isOne = Things.TryDequeue(out var thing);
        (mesh, material) = thing;
        return isOne;
    }
}
