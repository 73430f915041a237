namespace Quarnvale.Engine;

/// <remarks>Painted light, multiplied into the colours added so far.</remarks>
public sealed partial class MeshBuilder
{
    /// <summary>From <paramref name="dark"/> at one height to full colour at another.</summary>
    public MeshBuilder Fade(float from, float to, float dark) => Tint((point, _) =>
        dark + (1 - dark) * Math.Clamp((point.Y - from) / (to - from), 0, 1));

    /// <summary>Darkens hollows and the places where parts meet, each other or the floor at y = 0.</summary>
    public MeshBuilder Hollow(float strength = 0.6f)
    {
        const float reach = 0.35f;
        var taken = Cells(reach);
        return Tint((point, normal) =>
        {
            var side = Math.Abs(normal.Y) > 0.7f ? Vector3.UnitX : Vector3.UnitY;
            side = Vector3.Normalize(Vector3.Cross(normal, side));
            var other = Vector3.Cross(normal, side);
            var start = point + normal * reach * 1.1f;
            var hits = Taken(start) * 2 + Taken(start + side * reach) + Taken(start - side * reach)
                + Taken(start + other * reach) + Taken(start - other * reach);
            return 1 - strength * hits / 6f;
        });

        int Taken(Vector3 point) => point.Y < 0 || taken.Contains(Cell(point, reach)) ? 1 : 0;
    }

    /// <summary>Multiplies each corner's colour by what the function says of its place and normal.</summary>
    public MeshBuilder Tint(Func<Vector3, Vector3, float> light)
    {
        for (var i = 0; i < colors.Count; i++)
            colors[i] *= light(positions[i], normals[i]);
        return this;
    }

    /// <summary>The same with coloured light.</summary>
    public MeshBuilder Tint(Func<Vector3, Vector3, Color> light)
    {
        for (var i = 0; i < colors.Count; i++)
            colors[i] *= light(positions[i], normals[i]);
        return this;
    }

    /// <summary>Gives everything added so far other colours.</summary>
    public MeshBuilder Repaint(Func<Color, Color> other)
    {
        for (var i = 0; i < colors.Count; i++)
            colors[i] = other(colors[i]);
        return this;
    }

    /// <summary>
    /// Moves every colour from the corners to its place in a texture; the corners become white. A thing made so can wear a plain
    /// material instead and is then of one colour, with the light that is painted after this.
    /// </summary>
    /// <param name="tone">How light a colour still is in one that covers them all; none: all are equal.</param>
    public MeshBuilder PaintFromTexture(Func<Color, Vector2> place, Func<Color, float>? tone = null)
    {
        // Neighbours mostly share their colour.
        var (last, uv, white) = (new Color(-1, 0, 0), Vector2.Zero, Color.White);
        for (var i = 0; i < colors.Count; i++)
        {
            if (colors[i] != last)
                (last, uv, white) = (colors[i], place(colors[i]), tone is null ? Color.White : Color.White * tone(colors[i]));
            (uvs[i], colors[i]) = (uv, white);
        }
        return this;
    }

    private static (int, int, int) Cell(Vector3 point, float size) =>
        ((int)MathF.Floor(point.X / size), (int)MathF.Floor(point.Y / size), (int)MathF.Floor(point.Z / size));

    /// <summary>Every cell that a face passes through.</summary>
    private HashSet<(int, int, int)> Cells(float size)
    {
        var cells = new HashSet<(int, int, int)>();
        for (var i = 0; i < triangles.Count; i += 3)
        {
            var (a, b, c) = (positions[triangles[i]], positions[triangles[i + 1]], positions[triangles[i + 2]]);
            var steps = 1 + (int)(Math.Max((b - a).Length(), Math.Max((c - a).Length(), (c - b).Length())) / size);
            for (var right = 0; right <= steps; right++)
                for (var up = 0; up <= steps - right; up++)
                    cells.Add(Cell(a + (b - a) * right / steps + (c - a) * up / steps, size));
        }
        return cells;
    }
}
