namespace Quarnvale.Engine;

/// <summary>Rays against the colliders of the room.</summary>
public static class Pointing
{
    private const int MostShared = 10;

    private static readonly RayHit[] Shared = new RayHit[MostShared];
    private static (Ray Ray, float Length, long Frame) sharedFor;
    private static int sharedCount;

    static Pointing() => StaticState.OnReset(() =>
    {
        Array.Clear(Shared);
        (sharedFor, sharedCount) = (default, 0);
    });

    /// <summary>Fills the buffer with the nearest hits, nearest first, and returns their number. Triggers don't count, nor do things on a layer of their own.</summary>
    public static int Cast(Ray ray, float length, RayHit[] hits)
    {
        var count = 0;
        foreach (var collider in Collider.All)
        {
            if (collider.IsTrigger || collider.GameObject.Layer != 0)
                continue;
            if (!collider.IsHit(ray, out var distance) || distance > length)
                continue;
            var place = count;
            for (; place > 0 && hits[place - 1].Distance > distance; place--)
                if (place < hits.Length)
                    hits[place] = hits[place - 1];
            if (place == hits.Length)
                continue;
            hits[place] = new(collider, distance, ray.At(distance));
            count = Math.Min(count + 1, hits.Length);
        }
        return count;
    }

    /// <summary>
    /// The ten nearest hits of the ray with which the player points. However many ask within a frame, it is cast once. What it
    /// hit may have been destroyed since: test with <see cref="Existence"/>.
    /// </summary>
    public static ReadOnlySpan<RayHit> Point(Ray ray, float length)
    {
        var asked = (ray, length, Clock.Frame);
        if (sharedFor != asked)
            (sharedFor, sharedCount) = (asked, Cast(ray, length, Shared));
        return Shared.AsSpan(0, sharedCount);
    }
}
