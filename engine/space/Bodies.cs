/*
 * Moves each simulated body by one fixed step. Flat bodies and those without collisions just
 * follow their velocity. A colliding one is taken as an upright post: it goes sideways, is pushed
 * out of the boxes it meets, then falls or rises, and last its triggers are told. Show then sets
 * smooth bodies between the ends of the last step. Both walk lists that the bodies join and leave
 * as they are switched on and off.
 */
namespace Quarnvale.Engine;

/// <summary>Moves the bodies with each fixed step and calls the trigger hooks.</summary>
internal static class Bodies
{
    internal static readonly StepList<Body> All = new();
    internal static readonly StepList<Body2D> All2D = new();

    /// <summary>So deep a body may stand in a box before it counts as touching: standing on one is no touch.</summary>
    private const float Skin = 0.02f;

    /// <summary>In a corner one push leads into the next wall.</summary>
    private const int MostPushes = 4;

    static Bodies() => StaticState.OnReset(() =>
    {
        All.Clear();
        All2D.Clear();
    });

    internal static void Step(float seconds)
    {
        // The count is fixed before the walk, and an entry that is null is passed over.
        for (int i = 0, count = All.BeginWalk(); i < count; i++)
            if (All[i] is { IsSimulated: true } body)
                Move(body, seconds);
        for (int i = 0, count = All2D.BeginWalk(); i < count; i++)
            if (All2D[i] is { IsSimulated: true } body)
                Move(body, seconds);
    }

    /// <summary>After the steps of a frame, which end a part of a step before the frame does.</summary>
    internal static void Show(float part)
    {
        for (int i = 0, count = All.BeginWalk(); i < count; i++)
            All[i]?.Show(part);
    }

    private static void Move(Body2D body, float seconds)
    {
        body.Transform.Position += new Vector3(body.Velocity, 0) * seconds;
        if (body.AngularVelocity != 0)
            body.Transform.LocalEulerAngles += new Vector3(0, 0, body.AngularVelocity * seconds);
    }

    private static void Move(Body body, float seconds)
    {
        // Must come before any movement: a smooth body still stands where it was last shown, and
        // would otherwise start from there.
        body.BeginStep();
        // Velocity changes before the place does, so this step already falls with it: 0.02 seconds
        // add 0.6 downwards.
        if (body.UsesGravity)
            body.Velocity -= new Vector3(0, Body.Gravity * seconds, 0);
        if (!body.FreezeRotation && body.AngularVelocity != default)
            body.Transform.LocalEulerAngles += body.AngularVelocity * seconds;
        if (body.Collides && body.GameObject.Get<BoxCollider>() is { } shape)
            Walk(body, shape, seconds);
        else
            body.Transform.Position += body.Velocity * seconds;
        body.EndStep();
    }

    private static void Walk(Body body, BoxCollider shape, float seconds)
    {
        // From the object's position to the middle of its box, taken after the turn above and
        // subtracted again when the post is written back.
        var offset = body.Transform.Point(shape.Center) - body.Transform.Position;
        var size = shape.Size * Vector3.Abs(body.Transform.LossyScale);
        // The narrower side gives the radius: a box of 1 by 2 by 0.6 becomes a post of radius 0.3
        // and half height 1.
        var post = new Post(body.Transform.Position + offset, Math.Min(size.X, size.Z) / 2, size.Y / 2);

        // A copy, since Post is a struct; pushing the post leaves it alone.
        var start = post;
        post.Center += body.Velocity with { Y = 0 } * seconds;
        var pushes = 0;
        while (pushes < MostPushes && PushOut(body, ref post))
            pushes++;
        // Between two walls that meet at a sharp angle each push leads into the other one: no further that way.
        if (pushes == MostPushes && IsBlocked(body, post) && !IsBlocked(body, start))
            post = start;
        FallOrRise(body, ref post, body.Velocity.Y * seconds);
        body.Transform.Position = post.Center - offset;
        CallTriggers(body, shape, post);
    }

    /// <summary>Out of the first box that it stands in, and no longer towards it.</summary>
    private static bool PushOut(Body body, ref Post post)
    {
        foreach (var collider in Collider.All)
        {
            if (!Stops(collider, body, out var box) || !Touches(post, box, Skin, out var way, out var depth))
                continue;
            post.Center += way * depth;
            // Takes away only the part that leads into the box, so the body slides on: velocity
            // (3, 0, -4) against way (0, 0, 1) leaves (3, 0, 0).
            body.Velocity -= way * Math.Min(0, Vector3.Dot(body.Velocity, way));
            return true;
        }
        return false;
    }

    private static bool IsBlocked(Body body, in Post post)
    {
        foreach (var collider in Collider.All)
            if (Stops(collider, body, out var box) && Touches(post, box, Skin, out _, out _))
                return true;
        return false;
    }

    /// <summary>Stops at what lay wholly below or above before this step; beside a wall the height stays free.</summary>
    private static void FallOrRise(Body body, ref Post post, float way)
    {
        // Measured before the move and drawn in by the skin, so a body sunk by 0.01 into the floor
        // still counts as above it and is lifted onto it.
        var (feet, head) = (post.Center.Y - post.HalfHeight + Skin, post.Center.Y + post.HalfHeight - Skin);
        post.Center.Y += way;
        foreach (var collider in Collider.All)
        {
            if (!Stops(collider, body, out var box) || !Touches(post, box, 0, out _, out _))
                continue;
            var (low, high) = Heights(box);
            if (feet >= high)
                post.Center.Y = high + post.HalfHeight;
            else if (head <= low)
                post.Center.Y = low - post.HalfHeight;
            else
                continue;
            // Otherwise gravity would pile up while the body stands.
            body.Velocity = body.Velocity with { Y = 0 };
        }
    }

    /// <summary>
    /// The box may be used only when the answer is true. Layers are bits: layer 3 stops the body if
    /// StoppedBy contains 8.
    /// </summary>
    private static bool Stops(Collider collider, Body body, out BoxCollider box)
    {
        box = (collider as BoxCollider)!;
        return box is not null && !box.IsTrigger && box.GameObject != body.GameObject && (body.StoppedBy & (1 << box.GameObject.Layer)) != 0;
    }

    /// <summary>An upright post against an upright box, which may be turned about the vertical.</summary>
    private static bool Touches(in Post post, BoxCollider box, float skin, out Vector3 way, out float depth)
    {
        (way, depth) = (default, 0);
        var (low, high) = Heights(box);
        // An overlap in height of no more than the skin is no touch, so the floor doesn't push
        // sideways.
        if (post.Center.Y - post.HalfHeight >= high - skin || post.Center.Y + post.HalfHeight <= low + skin)
            return false;

        var turn = box.Transform.Rotation;
        var half = box.Size * Vector3.Abs(box.Transform.LossyScale) / 2;
        // Only the turn is undone, not the scale, so lengths stay those of the world and the half
        // size has to carry the scale.
        var place = Vector3.Transform(post.Center - box.Transform.Point(box.Center), Quaternion.Inverse(turn)) with { Y = 0 };
        var nearest = Vector3.Clamp(place, -half, half) with { Y = 0 };
        var apart = place - nearest;
        if (apart != default)
        {
            var distance = apart.Length();
            (way, depth) = (apart / distance, post.Radius - distance);
        }
        else
        {
            // The middle itself is inside: out by the nearer side.
            var (x, z) = (half.X - MathF.Abs(place.X), half.Z - MathF.Abs(place.Z));
            way = x < z ? new(place.X < 0 ? -1 : 1, 0, 0) : new(0, 0, place.Z < 0 ? -1 : 1);
            // To the side and then a whole radius beyond: a middle 0.2 inside with radius 0.3 has
            // to move 0.5.
            depth = Math.Min(x, z) + post.Radius;
        }
        way = Vector3.Transform(way, turn);
        // A post just pushed out may still overlap by a rounding error, which must not count as
        // another push.
        return depth > 1e-5f;
    }

    private static (float Low, float High) Heights(BoxCollider box)
    {
        var middle = box.Transform.Point(box.Center).Y;
        var half = box.Size.Y * MathF.Abs(box.Transform.LossyScale.Y) / 2;
        return (middle - half, middle + half);
    }

    private static void CallTriggers(Body body, BoxCollider shape, in Post post)
    {
        // Backwards, because removing an entry moves up those behind it. A box that was switched
        // off is left too; one that no longer exists is dropped without a call.
        for (var i = body.Inside.Count - 1; i >= 0; i--)
        {
            var left = body.Inside[i];
            if (left.IsActiveAndEnabled && Touches(post, (BoxCollider)left, 0, out _, out _))
                continue;
            body.Inside.RemoveAt(i);
            if (left.Exists())
                Tell(TriggerMoment.Exit, left, shape);
        }
        // By index: a hook may switch boxes on and off.
        for (var i = 0; i < Collider.All.Count; i++)
        {
            if (Collider.All[i] is not BoxCollider { IsTrigger: true } box || !Touches(post, box, 0, out _, out _))
                continue;
            // The list is what tells Enter from Stay; in the step of entering, both are called,
            // Enter first.
            if (!body.Inside.Contains(box))
            {
                body.Inside.Add(box);
                Tell(TriggerMoment.Enter, box, shape);
            }
            Tell(TriggerMoment.Stay, box, shape);
        }
    }

    /// <summary>
    /// The object of the box hears first, then that of the body, each given the other's collider.
    /// </summary>
    private static void Tell(TriggerMoment moment, Collider box, Collider body)
    {
        Tell(moment, box.GameObject, body);
        Tell(moment, body.GameObject, box);
    }

    private static void Tell(TriggerMoment moment, GameObject who, Collider other)
    {
        // The count is read anew each time round, as a hook may add or remove components.
        for (var i = 0; i < who.Components.Count; i++)
            if (who.Components[i].IsAwake)
                who.Components[i].RunTrigger(moment, other);
    }

    private struct Post(Vector3 center, float radius, float halfHeight)
    {
        internal Vector3 Center = center;
        internal readonly float Radius = radius;
        internal readonly float HalfHeight = halfHeight;
    }
}
