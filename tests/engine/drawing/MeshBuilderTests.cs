/*
 * Checks the bodies MeshBuilder makes by the volume their triangles enclose. Bodies pairs a name
 * with the expected volume, Make builds the body of that name, and Volume measures the finished
 * mesh.
 */
namespace Quarnvale.Tests;

public class MeshBuilderTests
{
    private static readonly Vector2[] Corner = [new(0, 0), new(2, 0), new(2, 1), new(1, 1), new(1, 2), new(0, 2)];

    /// <summary>
    /// The volumes are those of the angular bodies, not of round ones. A cylinder of radius 1 and
    /// height 2 has eight sides here: the octagon's area is 2.83, times 2 is 5.66, where a true
    /// circle would give 6.28. The hollow corner has an area of 3 and a depth of 0.5.
    /// </summary>
    public static readonly TheoryData<string, float> Bodies = new()
    {
        { "box", 6 },
        { "knocked box", 5.93f },
        { "cylinder", 5.66f },
        { "knocked cylinder", 5.58f },
        { "vase", 4.82f },
        { "ball", 3.22f },
        { "hollow corner", 1.5f },
        { "knocked hollow corner", 1.48f },
        { "bent tube", 0.47f },
        { "ring", 0.69f },
    };

    /// <summary>A face that looks inwards, or is missing, takes its share off the volume.</summary>
    [Theory, MemberData(nameof(Bodies))]
    public void Bodies_are_closed_and_look_outwards(string body, float volume)
    {
        Assert.Equal(volume, Volume(Make(body).Build(body)), 0.02f);
        Assert.Equal(volume, Volume(Make(body).Cut(0.3f).Build(body)), 0.02f);
        // Doubling the size makes volume and tolerance eight times as large. The shift matters as
        // well: a face in a plane through the origin adds nothing to the sum, so its absence shows
        // once the body is moved away.
        Assert.Equal(volume * 8, Volume(new MeshBuilder().At(new Vector3(3, 1, 2), new(20, 70, 5), 2).Add(Make(body)).Build(body)), 0.16f);
    }

    private static MeshBuilder Make(string body) => body switch
    {
        "box" => new MeshBuilder().Box(new(1, 1, 1), new(1, 2, 3)),
        "knocked box" => new MeshBuilder().Box(new(1, 1, 1), new(1, 2, 3), 0.08f),
        "cylinder" => new MeshBuilder().Cylinder(new(1, 0, 0), 1, 2),
        "knocked cylinder" => new MeshBuilder().Cylinder(new(1, 0, 0), 1, 2, knock: 0.12f),
        "vase" => new MeshBuilder().Lathe(Vector3.Zero, [new(0.5f, 0), new(1, 0.5f), new(1, 1.5f), new(0.7f, 1.5f), new(0.9f, 2.1f), new(0, 2.2f)]),
        "ball" => new MeshBuilder().Ball(new(0, 3, 0), 1, 8),
        "hollow corner" => new MeshBuilder().Extrude(Corner, 0.5f),
        "knocked hollow corner" => new MeshBuilder().Extrude(Corner, 0.5f, 0.05f),
        "bent tube" => new MeshBuilder().Tube([new(0, 0, 0), new(0, 1, 0), new(1, 1.5f, 0)], 0.3f),
        _ => new MeshBuilder().Ring(Vector3.Zero, 1, 0.22f),
    };

    private static float Volume(Mesh mesh)
    {
        var sum = 0f;
        for (var i = 0; i < mesh.Triangles.Length; i += 3)
        {
            var (a, b, c) = (mesh.Positions[mesh.Triangles[i]], mesh.Positions[mesh.Triangles[i + 1]], mesh.Positions[mesh.Triangles[i + 2]]);
            // The signed volume of the tetrahedron between the origin and the triangle. In a
            // closed body the parts outside it cancel out; a triangle wound the other way counts
            // with the opposite sign.
            sum += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
        }
        return sum;
    }
}
