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
}
