namespace Quarnvale;

/// <remarks>Kinds of symbols and patterns in the order of their worth or chance.</remarks>
public sealed partial class GameplayData
{
    /// <summary>
    /// Refills the three lists from what is available: all, highest first; those that share the highest key; those that
    /// share the lowest, last first.
    /// </summary>
    private static void Rank<TKind, TKey>(
        List<TKind> available, Func<TKind, TKey> keyOf, ref TKey[] keys, List<TKind> ordered, List<TKind> most, List<TKind> least)
        where TKey : IComparisonOperators<TKey, TKey, bool>
    {
        ordered.Clear();
        ordered.AddRange(available);
        SortHighestFirst(ordered, keyOf, ref keys);

        most.Clear();
        for (var i = 0; i < ordered.Count && !(keys[i] < keys[0]); i++)
            most.Add(ordered[i]);

        least.Clear();
        for (var i = ordered.Count - 1; i >= 0 && !(keys[i] > keys[ordered.Count - 1]); i--)
            least.Add(ordered[i]);
    }

    /// <summary>
    /// Where equal keys end up decides what a seed draws, so it must be these exchanges: no library sort gives this order.
    /// </summary>
    private static void SortHighestFirst<TKind, TKey>(List<TKind> kinds, Func<TKind, TKey> keyOf, ref TKey[] keys)
        where TKey : IComparisonOperators<TKey, TKey, bool>
    {
        if (keys.Length < kinds.Count)
            keys = new TKey[kinds.Count];
        for (var i = 0; i < kinds.Count; i++)
            keys[i] = keyOf(kinds[i]);

        for (var i = 0; i < kinds.Count; i++)
        {
            for (var j = i + 1; j < kinds.Count; j++)
            {
                if (!(keys[i] < keys[j]))
                    continue;
                (keys[i], keys[j]) = (keys[j], keys[i]);
                (kinds[i], kinds[j]) = (kinds[j], kinds[i]);
            }
        }
    }
}
