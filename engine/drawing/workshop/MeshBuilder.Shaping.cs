namespace Quarnvale.Engine;

/// <remarks>Changes to everything added so far. For a single part, shape it in a builder of its own and add that.</remarks>
public sealed partial class MeshBuilder
{
    /// <summary>Pushes corners about, the same way wherever several faces meet.</summary>
    public MeshBuilder Dent(float amount, int seed = 1) => Reshape(point =>
    {
        var key = HashCode(point);
        return point + (new Vector3(Noise.White(key, 0, seed), Noise.White(key, 1, seed), Noise.White(key, 2, seed)) * 2 - Vector3.One) * amount;

        static int HashCode(Vector3 at) =>
            (int)MathF.Round(at.X * 200) * 73856093 ^ (int)MathF.Round(at.Y * 200) * 19349663 ^ (int)MathF.Round(at.Z * 200) * 83492791;
    });

    /// <summary>Grows by so much to all sides, as seen from the front: a rim, when it stands behind what it was.</summary>
    public MeshBuilder Swell(float by)
    {
        var ways = new Dictionary<Vector3, Vector2>();
        for (var i = 0; i < positions.Count; i++)
            ways[positions[i]] = ways.GetValueOrDefault(positions[i]) + new Vector2(normals[i].X, normals[i].Y);
        return Reshape(point =>
        {
            var way = ways[point];
            return way.Length() < 1e-4f ? point : point + new Vector3(Vector2.Normalize(way) * by, 0);
        });
    }

    /// <summary>Drops the faces that nobody sees who stands before the thing: for what has its back to a wall.</summary>
    public MeshBuilder KeepFront()
    {
        var kept = 0;
        for (var i = 0; i < triangles.Count; i += 3)
        {
            if (normals[triangles[i]].Z > 0.6f)
                continue;
            for (var corner = 0; corner < 3; corner++)
                triangles[kept++] = triangles[i + corner];
        }
        triangles.RemoveRange(kept, triangles.Count - kept);
        return this;
    }

    /// <summary>Cuts faces until no side is longer. Lamps are reckoned at corners, so large faces need some in between.</summary>
    public MeshBuilder Cut(float longest)
    {
        for (var i = 0; i < triangles.Count; i += 3)
        {
            // Sides are halved by their own length alone, so that neighbours stay without gaps.
            for (var side = LongSide(i, longest); side >= 0; side = LongSide(i, longest))
            {
                var (a, b, c) = (triangles[i + side], triangles[i + (side + 1) % 3], triangles[i + (side + 2) % 3]);
                var middle = Between(a, b);
                (triangles[i], triangles[i + 1], triangles[i + 2]) = (a, middle, c);
                Triangle(middle, b, c);
            }
        }
        return this;
    }

    /// <summary>Moves every corner; faces get new normals.</summary>
    public MeshBuilder Reshape(Func<Vector3, Vector3> move)
    {
        for (var i = 0; i < positions.Count; i++)
            positions[i] = move(positions[i]);
        for (var i = 0; i < triangles.Count; i += 3)
        {
            var (a, b, c) = (triangles[i], triangles[i + 1], triangles[i + 2]);
            var normal = Vector3.Cross(positions[b] - positions[a], positions[c] - positions[a]);
            if (normal.LengthSquared() > 1e-14f)
                normals[a] = normals[b] = normals[c] = Vector3.Normalize(normal);
        }
        return this;
    }

    private int LongSide(int triangle, float longest)
    {
        var (found, length) = (-1, longest * longest);
        for (var side = 0; side < 3; side++)
        {
            var way = positions[triangles[triangle + side]] - positions[triangles[triangle + (side + 1) % 3]];
            if (way.LengthSquared() > length)
                (found, length) = (side, way.LengthSquared());
        }
        return found;
    }

    private int Between(int a, int b)
    {
        positions.Add((positions[a] + positions[b]) / 2);
        normals.Add(normals[a]);
        uvs.Add((uvs[a] + uvs[b]) / 2);
        colors.Add(Color.Lerp(colors[a], colors[b], 0.5f));
        return positions.Count - 1;
    }
}
