namespace Quarnvale.Engine;

/// <summary>The flat things that one camera, or the window, draws in this frame.</summary>
public sealed class QuadList
{
    private QuadItem[] items = new QuadItem[64];

    public int Count { get; private set; }

    public ReadOnlySpan<QuadItem> Items => items.AsSpan(0, Count);

    /// <summary>
    /// Things of a higher order lie over those of a lower one; within one order the nearer lies over the farther, and among
    /// equally near ones the later added. Opaque meshes before them still hide them.
    /// </summary>
    /// <param name="place">From the batch's own coordinates to the world (or to pixels of the window).</param>
    public void Add(QuadBatch quads, in Matrix4x4 place, int order = 0)
    {
        if (quads.VertexCount == 0)
            return;
        if (Count == items.Length)
            Array.Resize(ref items, Count * 2);
        items[Count++] = new(quads, place, order);
    }

    internal void Clear()
    {
        Array.Clear(items, 0, Count);
        Count = 0;
    }
}
