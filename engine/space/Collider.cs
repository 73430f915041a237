namespace Quarnvale.Engine;

/// <summary>What a ray can hit and a body can't walk through, or, as a trigger, notices.</summary>
public abstract class Collider : Component
{
    /// <summary>All that stand in the room now, in no order.</summary>
    internal static readonly List<Collider> All = [];

    private int index;

    static Collider() => StaticState.OnReset(All.Clear);

    /// <summary>Lets rays and bodies through, and calls the trigger hooks of its object and of the body's.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>Distance to where the ray enters; 0 when it begins inside.</summary>
    internal abstract bool IsHit(Ray ray, out float distance);

    protected override void OnEnable()
    {
        index = All.Count;
        All.Add(this);
    }

    /// <summary>The last one takes the free place: hundreds go at once when a scene ends.</summary>
    protected override void OnDisable()
    {
        var last = All[^1];
        All[index] = last;
        last.index = index;
        All.RemoveAt(All.Count - 1);
    }

    /// <summary>A ray against a box that stands turned and scaled somewhere. Flat boxes can be hit too.</summary>
    private protected static bool IsBoxHit(Ray ray, Vector3 min, Vector3 max, Transform place, out float distance)
    {
        distance = 0;
        var origin = place.InversePoint(ray.Origin);
        // Not made to length 1: so distances along it are the same as in the room.
        var way = place.InversePoint(ray.Origin + ray.Direction) - origin;
        var farthest = float.MaxValue;
        for (var axis = 0; axis < 3; axis++)
        {
            if (MathF.Abs(way[axis]) < 1e-9f)
            {
                if (origin[axis] < min[axis] || origin[axis] > max[axis])
                    return false;
                continue;
            }
            var (enter, leave) = ((min[axis] - origin[axis]) / way[axis], (max[axis] - origin[axis]) / way[axis]);
            if (enter > leave)
                (enter, leave) = (leave, enter);
            distance = Math.Max(distance, enter);
            farthest = Math.Min(farthest, leave);
        }
        return distance <= farthest;
    }
}
