/*
 * Checks the floor plan by geometry and the built scenery by its number of triangles. For the
 * plan, Feet turns a Spot into its four corners on the floor and AreApart compares two such
 * rectangles, whichever way they are turned.
 */
namespace Quarnvale.Tests;

public class RoomPlanTests
{
    [Fact]
    public void Nothing_stands_in_something_else()
    {
        Spot trapdoor = new(Vector3.Zero, 0, new(RoomPlan.TrapdoorHalfWidth * 2), 0);
        Spot[] all = [.. RoomPlan.OnTheFloor, trapdoor];
        for (var i = 0; i < all.Length; i++)
        {
            // The room is a square around the origin, so the larger of the two distances decides
            // whether a corner is inside.
            Assert.All(Feet(all[i]), foot => Assert.InRange(Math.Max(Math.Abs(foot.X), Math.Abs(foot.Z)), 0, RoomPlan.HalfWidth));
            // Stopping before i compares each pair once and no thing with itself.
            for (var k = 0; k < i; k++)
                Assert.True(AreApart(all[i], all[k]), $"The things at {all[i].Position} and {all[k].Position} stand in each other.");
        }
    }

    [Fact]
    public void The_room_stays_small_enough_for_any_machine()
    {
        var room = RoomScenery.Build();
        // Nobody ever sees both.
        var outside = Triangles(room.GetInChildren<EndingAreaScript>()!.GameObject);
        Assert.InRange(Triangles(room) - outside, 10000, 60000);
        Assert.InRange(outside, 1000, 25000);
        Assert.InRange(Vector3.Distance(RoomPlan.PlayerStart, RoomPlan.SlotMachine.Position), 0, 8);
    }

    /// <summary>
    /// Three indices make a triangle; a renderer without a mesh counts as 0.
    /// </summary>
    private static int Triangles(GameObject thing) =>
        thing.GetAllInChildren<MeshRenderer>(includeInactive: false).Sum(static part => part.Mesh?.Triangles.Length / 3 ?? 0);

    private static Vector3[] Feet(Spot spot)
    {
        var (x, z) = (spot.Size.X / 2, spot.Size.Z / 2);
        return [spot.Point(-x, 0, -z), spot.Point(x, 0, -z), spot.Point(x, 0, z), spot.Point(-x, 0, z)];
    }

    /// <summary>Along one side of either there is a gap between them.</summary>
    private static bool AreApart(Spot a, Spot b)
    {
        // Two rectangles are apart exactly when their shadows on the direction of some side don't
        // overlap, and yaw and yaw plus 90 give both directions of each. An overlap of up to 0.01
        // passes, so things may touch: one ending at 2.005 is apart from one starting at 2.
        foreach (var turn in (float[])[a.Yaw, a.Yaw + 90, b.Yaw, b.Yaw + 90])
        {
            var way = Vector3.Transform(Vector3.UnitX, Angles.ToRotation(new(0, turn, 0)));
            var (first, second) = (Feet(a).Select(foot => Vector3.Dot(foot, way)), Feet(b).Select(foot => Vector3.Dot(foot, way)));
            if (first.Max() <= second.Min() + 0.01f || second.Max() <= first.Min() + 0.01f)
                return true;
        }
        return false;
    }
}
