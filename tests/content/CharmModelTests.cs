using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class CharmModelTests
{
    /// <summary>The table puts neighbours close together, and fifty charms are drawn at once.</summary>
    [Fact]
    public void Every_charm_stands_on_its_foot_within_its_place_and_costs_little()
    {
        foreach (var charm in Enum.GetValues<Identifier>())
        {
            var mesh = CharmModels.MeshOf(charm);
            var size = mesh.BoundsMax - mesh.BoundsMin;
            var most = CharmModels.LargestSize + new Vector3(0.001f);
            Assert.True(Vector3.Min(size, most) == size, $"{charm} is {size}.");
            Assert.True(Math.Abs(mesh.BoundsMin.Y) < 0.001f, $"{charm} stands at {mesh.BoundsMin.Y}.");
            Assert.True(mesh.Triangles.Length / 3 is > 0 and <= 600, $"{charm} has {mesh.Triangles.Length / 3} triangles.");
        }
    }

    /// <summary>That is what a charm without a model looks like.</summary>
    [Fact]
    public void No_charm_that_is_sold_looks_like_a_parcel()
    {
        Assert.False(PowerupScript.IsMade(Identifier.Wolf));
        var parcel = CharmModels.MeshOf(Identifier.Wolf).Positions;
        Assert.DoesNotContain(
            Enum.GetValues<Identifier>().Where(PowerupScript.IsMade), charm => CharmModels.MeshOf(charm).Positions.SequenceEqual(parcel));
    }

    /// <summary>Faces are drawn from one side only: where a charm shows the other one, it has a hole. It turns round when it fires.</summary>
    [Fact]
    public void No_charm_can_be_looked_into() => Parallel.ForEach(Enum.GetValues<Identifier>(), static charm =>
    {
        for (var side = 0; side < 8; side++)
        {
            var (seen, inside) = Look(CharmModels.MeshOf(charm), side * MathF.PI / 4);
            Assert.True(inside <= seen * 0.003f, $"{charm} is open: {inside} of {seen} points from side {side}.");
        }
    });

    /// <summary>A little from above, as players see it.</summary>
    /// <returns>Points of a small picture that show the charm, and those of them that show the inside of a face.</returns>
    private static (int Seen, int Inside) Look(Mesh mesh, float turned)
    {
        const int Points = 128;
        var view = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -0.3f) * Quaternion.CreateFromAxisAngle(Vector3.UnitY, turned);
        var middle = (mesh.BoundsMin + mesh.BoundsMax) / 2;
        var picture = new (float Near, bool IsInside)[Points, Points];
        var places = Array.ConvertAll(mesh.Positions, point => (Vector3.Transform(point - middle, view) + new Vector3(0.4f)) / 0.8f * Points);
        for (var i = 0; i < mesh.Triangles.Length; i += 3)
        {
            var (a, b, c) = (places[mesh.Triangles[i]], places[mesh.Triangles[i + 1]], places[mesh.Triangles[i + 2]]);
            var area = Turn(a, b, c);
            if (Math.Abs(area) < 0.001f)
                continue;
            var (min, max) = (Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c)));
            for (var y = (int)min.Y; y <= max.Y; y++)
                for (var x = (int)min.X; x <= max.X; x++)
                {
                    var point = new Vector3(x + 0.5f, y + 0.5f, 0);
                    var (nearA, nearB, nearC) = (Turn(b, c, point) / area, Turn(c, a, point) / area, Turn(a, b, point) / area);
                    var near = 2 * Points - (nearA * a.Z + nearB * b.Z + nearC * c.Z);
                    if (Math.Min(nearA, Math.Min(nearB, nearC)) >= 0 && near > picture[y, x].Near)
                        picture[y, x] = (near, area > 0);
                }
        }
        var shown = picture.Cast<(float Near, bool IsInside)>().Where(static point => point.Near > 0).ToList();
        return (shown.Count, shown.Count(static point => point.IsInside));
    }

    private static float Turn(Vector3 a, Vector3 b, Vector3 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
