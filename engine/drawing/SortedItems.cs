namespace Quarnvale.Engine;

/// <summary>Things to draw in the order of their keys, equal ones as they were added.</summary>
public sealed class SortedItems
{
    private DrawItem[] items = new DrawItem[64];
    private ulong[] keys = new ulong[64];
    private int[] order = new int[64];

    public int Count { get; private set; }

    public ref readonly DrawItem this[int place] => ref items[order[place]];

    /// <param name="key">At most 48 bits; the rest keeps equal ones apart.</param>
    internal void Add(ulong key, in DrawItem item)
    {
        if (Count == items.Length)
        {
            Array.Resize(ref items, Count * 2);
            Array.Resize(ref keys, Count * 2);
            Array.Resize(ref order, Count * 2);
        }
        (keys[Count], order[Count], items[Count]) = ((key << 16) | (uint)(Count & 0xffff), Count, item);
        Count++;
    }

    internal void Sort() => Array.Sort(keys, order, 0, Count);

    internal void Clear()
    {
        // What was drawn last must not be kept alive by this list.
        Array.Clear(items, 0, Count);
        Count = 0;
    }
}
