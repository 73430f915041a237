namespace Quarnvale.Engine;

/// <summary>What moves once a frame. Members may come and go while the list is walked; newcomers wait for the next walk.</summary>
internal sealed class StepList<T> where T : class
{
    private static readonly Predicate<T?> IsGap = member => member is null;

    private readonly List<T?> members = [];
    private bool hasGaps;

    internal T? this[int index] => members[index];

    internal void Add(T member) => members.Add(member);

    internal void Remove(T member)
    {
        var index = members.IndexOf(member);
        if (index < 0)
            return;
        members[index] = null;
        hasGaps = true;
    }

    /// <summary>Number of members to walk; some of them may be gone when their turn comes.</summary>
    internal int BeginWalk()
    {
        if (hasGaps)
            members.RemoveAll(IsGap);
        hasGaps = false;
        return members.Count;
    }

    internal void Clear()
    {
        members.Clear();
        hasGaps = false;
    }
}
