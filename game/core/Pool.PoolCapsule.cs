namespace Quarnvale;

public sealed partial class Pool
{
    /// <summary>The objects of one template that are free; the last one given back goes out first.</summary>
    public sealed class PoolCapsule
    {
        private readonly List<GameObject> free = [];

        internal void Add(GameObject thing) => free.Add(thing);

        /// <summary>Leaves out what was destroyed while it waited here, as happens together with a parent.</summary>
        internal GameObject? Take()
        {
            while (free.Count > 0)
            {
                var last = free[^1];
                free.RemoveAt(free.Count - 1);
                if (last.Exists())
                    return last;
            }
            return null;
        }
    }
}
