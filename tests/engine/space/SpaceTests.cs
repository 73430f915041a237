/*
 * Checks the geometry of the engine: how angles turn things, how places convert between parent and
 * world, what a ray hits and how bodies move and meet triggers. Objects are placed with Stand,
 * then either asked directly or moved by World.Step. The movement tests use steps of 0.02 s, and
 * their expected numbers follow from that length. Near compares vectors with a tolerance of 0.01,
 * because rotations and summed steps leave rounding errors.
 */
namespace Quarnvale.Tests;

public sealed class SpaceTests : EngineTest
{
    /// <summary>
    /// The last two cases fix the order roll, pitch, yaw. With 90, 90, 0 the up axis is pitched to
    /// forward and then yawed to the right; yaw first would leave it pointing forward.
    /// </summary>
    [Theory]
    // Pitch, yaw and roll; then an axis, and where it points afterwards.
    [InlineData(90, 0, 0, 0, 0, 1, 0, -1, 0)] // positive pitch looks down
    [InlineData(0, 90, 0, 0, 0, 1, 1, 0, 0)] // positive yaw turns right
    [InlineData(0, 0, 90, 1, 0, 0, 0, 1, 0)] // roll lifts the right side
    [InlineData(90, 90, 0, 0, 1, 0, 1, 0, 0)] // pitch before yaw
    [InlineData(0, 90, 90, 1, 0, 0, 0, 1, 0)] // roll first
    public void Angles_turn_as_the_room_expects(float pitch, float yaw, float roll, float x, float y, float z, float toX, float toY, float toZ)
    {
        var thing = new GameObject("thing").Transform;
        thing.EulerAngles = new(pitch, yaw, roll);
        Near(new(toX, toY, toZ), thing.Direction(new(x, y, z)));
        // The way through angles and back is judged by where the axis points, since at a pitch of
        // 90 several angle triples mean the same rotation.
        Near(new(toX, toY, toZ), Vector3.Transform(new(x, y, z), Angles.ToRotation(Angles.FromRotation(thing.Rotation))));
    }

    [Fact]
    public void Angles_read_back_as_written_and_places_survive_a_change_of_parent()
    {
        var (parent, child) = (new GameObject("parent").Transform, new GameObject("child").Transform);
        child.LocalEulerAngles = new(-90, 270, 400);
        // Angles are kept as written and not brought into a single turn.
        Assert.Equal(new(-90, 270, 400), child.LocalEulerAngles);
        Assert.Equal(new(-90, 270, 400), child.EulerAngles);

        (parent.Position, parent.EulerAngles, parent.LocalScale) = (new(3, 0, 0), new(0, 90, 0), new(2, 2, 2));
        (child.Position, child.EulerAngles) = (new(1, 2, 3), new(10, 20, 0));
        // The world place stays and the local one is worked out anew: (1, 2, 3) less (3, 0, 0),
        // turned back by 90 and halved, is (-1.5, 1, -1).
        child.SetParent(parent);
        Near(new(1, 2, 3), child.Position);
        Near(new(10, 20, 0), child.EulerAngles);
        Near(new(0.5f, 0.5f, 0.5f), child.LocalScale);
        child.SetParent(null);
        Near(new(1, 2, 3), child.LocalPosition);

        // Seen from (1, 2, 3) the target lies 10 up and 10 ahead, which is a pitch of -45 because
        // positive pitch looks down.
        child.LookAt(new(1, 12, 13));
        Near(new(-45, 0, 0), child.EulerAngles);
        // A scale of zero has no inverse, yet the result must not become infinite or NaN.
        parent.LocalScale = new(1, 0, 1);
        Assert.True(float.IsFinite(parent.InversePoint(new(1, 2, 3)).Length()));
    }

    [Fact]
    public void A_ray_hits_what_stands_there_nearest_first()
    {
        var far = Stand(new BoxCollider { Size = new(2) }, "far box", new(0, 0, 9));
        // Turned by 90 degrees, its width of 4 lies along the ray, so its face is at 5 - 2 = 3;
        // unturned it would be at 4.75.
        var near = Stand(new BoxCollider { Size = new(4, 4, 0.5f) }, "turned box", new(0, 0, 5));
        near.Transform.EulerAngles = new(0, 90, 0);
        var mesh = new Mesh("cube") { Positions = [new(-1, -1, -1), new(1, 1, 1)] }.Finish();
        // The collider is given no mesh of its own; the shape comes from the MeshRenderer on the
        // same object. Its front is at 15 - 1 = 14.
        var modelled = Stand(new MeshCollider(), "model", new(0, 0, 15));
        modelled.GameObject.Add(new MeshRenderer { Mesh = mesh });
        Stand(new BoxCollider { IsTrigger = true }, "trigger", new(0, 0, 1));
        Stand(new BoxCollider(), "other layer", new(0, 0, 2)).GameObject.Layer = 3;
        Stand(new BoxCollider(), "behind", new(0, 0, -2));
        Stand(new BoxCollider(), "hidden", new(0, 0, 2)).GameObject.SetActive(false);

        var hits = new RayHit[10];
        var ray = new Ray(default, Vector3.UnitZ);
        Assert.Equal(3, Pointing.Cast(ray, 100, hits));
        Assert.Equal([near, far, modelled], hits[..3].Select(hit => hit.Collider));
        Assert.Equal([3f, 8f, 14f], hits[..3].Select(hit => MathF.Round(hit.Distance, 4)));

        var short2 = new RayHit[2];
        Assert.Equal(2, Pointing.Cast(ray, 100, short2));
        Assert.Equal(near, short2[0].Collider);
        // The reach of 5 covers the face at 3 but not the one at 8.
        Assert.Equal(1, Pointing.Cast(ray, 5, hits));
    }

    [Fact]
    public void The_walking_body_slides_along_turned_boxes_and_stands_on_the_floor()
    {
        Stand(new BoxCollider { Size = new(40, 2, 40) }, "floor", new(0, -1, 0));
        Stand(new BoxCollider { Size = new(40, 10, 2) }, "wall", new(0, 5, 6)).Transform.EulerAngles = new(0, 20, 0);
        var body = Walker(new(0, 5, 0));
        for (var i = 0; i < 200; i++)
        {
            // Only the horizontal speed is renewed at each step. Y must be kept, or gravity could
            // not build up the fall.
            body.Velocity = body.Velocity with { X = 0, Z = 6 };
            World.Step(0.02);
        }
        // The floor's top is at 0 and the walker's box is 4 high, so its centre rests at 2.
        Assert.Equal(2, body.Transform.Position.Y, 2);
        // Pushed straight at a slanted wall it goes along it, a post's radius before its face.
        Assert.True(body.Transform.Position.X is < -4 and > -12);
        // Turning the offset back by 20 degrees gives the place as the wall sees it: 1 for half
        // its thickness and 0.5 for the body make 1.5.
        var wall = Vector3.Transform(body.Transform.Position - new Vector3(0, 5, 6), Angles.ToRotation(new(0, -20, 0)));
        Assert.Equal(-1.5f, wall.Z, 2);
    }

    [Fact]
    public void A_trigger_box_tells_both_sides_of_enter_stay_and_exit()
    {
        var notes = new List<string>();
        var zone = Stand(new BoxCollider { IsTrigger = true, Size = new(2, 10, 2) }, "zone", new(0, 0, 3));
        zone.GameObject.Add(new Doorman(notes));
        var body = Walker(default);
        body.GameObject.Add(new Doorman(notes));
        body.UsesGravity = false;
        body.Velocity = new(0, 0, 10);
        for (var i = 0; i < 30; i++)
            World.Step(0.02);
        Assert.Equal(["zone enter walker", "walker enter zone"], notes[..2]);
        Assert.Equal(["zone exit walker", "walker exit zone"], notes[^2..]);
        // The zone spans 2 to 4 and the body reaches 0.5 each way, so they overlap for 3 units. At
        // 0.2 a step that is about 15 steps; the range allows for the edges.
        Assert.InRange(notes.Count(note => note == "walker stay zone"), 13, 16);
    }

    [Fact]
    public void Others_only_fly()
    {
        var stone = Stand(new Body { Velocity = new(1, 0, 0), AngularVelocity = new(0, 90, 0), UsesGravity = true });
        var leaf = Stand(new Body2D { Velocity = new(2, 0), AngularVelocity = 45 });
        var still = Stand(new Body { Velocity = new(1, 0, 0), IsSimulated = false });
        for (var i = 0; i < 50; i++)
            World.Step(0.02);
        // Fits an acceleration of 30 with the speed updated before the place: 30 * 0.02² * (1 +
        // ... + 50) = 15.3. Moving first would give 14.7.
        Near(new(1, -15.3f, 0), stone.Transform.Position);
        Near(new(0, 90, 0), stone.Transform.EulerAngles);
        Near(new(2, 0, 0), leaf.Transform.Position);
        Near(new(0, 0, 45), leaf.Transform.EulerAngles);
        Assert.Equal(default, still.Transform.Position);
    }

    private static Body Walker(Vector3 at)
    {
        var body = Stand(new Body { Collides = true, UsesGravity = true }, "walker", at);
        body.GameObject.Add(new BoxCollider { Size = new(1, 4, 1) });
        return body;
    }

    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"Expected {expected}, got {actual}.");

    private sealed class Doorman(List<string> notes) : Component
    {
        protected override void OnTriggerEnter(Collider other) => notes.Add($"{GameObject.Name} enter {other.GameObject.Name}");

        protected override void OnTriggerStay(Collider other) => notes.Add($"{GameObject.Name} stay {other.GameObject.Name}");

        protected override void OnTriggerExit(Collider other) => notes.Add($"{GameObject.Name} exit {other.GameObject.Name}");
    }
}
