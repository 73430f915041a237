/*
 * Builds boxes, frames, turned bodies, balls, extrusions, tubes, rings and panels out of polygons.
 * Most go to Face along with a point on the body's side of the polygon, which tells inside from
 * outside. Cylinder and Lathe are put together from Band and Cap, and Around supplies the circle
 * points of the round shapes. Extrude first settles the direction of its outline with Area,
 * because DrawnIn and Ears count on counter-clockwise points. Flat parts take the colour in face
 * and bevels the one in edge; public methods return the builder, so that calls can be chained.
 */
namespace Quarnvale.Engine;

public sealed partial class MeshBuilder
{
    /// <summary>A box round its middle. <paramref name="knock"/> is what is taken off each edge.</summary>
    public MeshBuilder Box(Vector3 middle, Vector3 size, float knock = 0)
    {
        var half = size / 2;
        // Leaves at least a fifth of the shortest half for the flat faces: a size of (2, 1, 4) has
        // a shortest half of 0.5, so the knock stops at 0.4.
        knock = Math.Min(knock, Math.Min(half.X, Math.Min(half.Y, half.Z)) * 0.8f);
        for (var axis = 0; axis < 3; axis++)
            for (var side = -1; side <= 1; side += 2)
                Face(middle, face,
                    Near(axis, side, 1, 1), Near(axis, side, 1, -1), Near(axis, side, -1, -1), Near(axis, side, -1, 1));
        if (knock <= 0)
            return this;

        for (var axis = 0; axis < 3; axis++)
            for (var a = -1; a <= 1; a += 2)
                for (var b = -1; b <= 1; b += 2)
                    // An edge along one axis lies between the faces of the two others.
                    Face(middle, edge,
                        Near((axis + 1) % 3, a, b, 1), Near((axis + 1) % 3, a, b, -1),
                        Near((axis + 2) % 3, b, -1, a), Near((axis + 2) % 3, b, 1, a));
        // The three low bits of the number choose the signs of x, y and z: corner 5 gives (1, -1,
        // 1). The triangle joins the points where the three neighbouring faces end.
        for (var corner = 0; corner < 8; corner++)
        {
            var (x, y, z) = ((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1);
            Face(middle, edge, Near(0, x, y, z), Near(1, y, z, x), Near(2, z, x, y));
        }
        return this;

        // The corner of a face: out on its own axis, drawn in on the next two.
        Vector3 Near(int axis, int side, int next, int last)
        {
            // The other two axes follow in cyclic order, so for axis 1 next steers z and last
            // steers x. Callers must pass their signs in that order.
            var point = Vector3.Zero;
            point[axis] = side * half[axis];
            point[(axis + 1) % 3] = next * (half[(axis + 1) % 3] - knock);
            point[(axis + 2) % 3] = last * (half[(axis + 2) % 3] - knock);
            return middle + point;
        }
    }

    /// <summary>A box given by the middle of its lower side.</summary>
    public MeshBuilder Block(float x, float y, float z, float width, float height, float depth, float knock = 0) =>
        Box(new(x, y + height / 2, z), new(width, height, depth), knock);

    /// <summary>An upright frame round an opening of that size, mitred at its corners.</summary>
    public MeshBuilder Frame(Vector3 middle, float width, float height, float bar, float depth, float knock = 0.04f)
    {
        // Round the bar, seen in section: how far out from the opening, and how far back.
        Span<Vector2> section = [new(bar, depth), new(bar, knock), new(bar - knock, 0), new(knock, 0), new(0, knock), new(0, depth)];
        for (var side = 0; side < 4; side++)
        {
            // The sides run top, right, bottom, left: way points out from the opening, along runs
            // the length of the bar.
            var (way, along) = side % 2 == 0 ? (new Vector2(0, 1 - side), Vector2.UnitX) : (new Vector2(2 - side, 0), Vector2.UnitY);
            var opening = new Vector2(width, height) / 2;
            for (var i = 0; i < section.Length; i++)
            {
                // Joins each section point to the one before it, wrapping at 0 to close the back.
                // Steps 2 and 4 are the two bevels at the front, hence the edge colour.
                var last = section[(i + 5) % 6];
                Face(At(new(bar / 2, depth / 2), 0), i is 2 or 4 ? edge : face, At(last, -1), At(last, 1), At(section[i], 1), At(section[i], -1));
            }

            // Moving outward lengthens the bar by the same amount, which makes the mitre. With an
            // opening of 2 by 3 and a point 0.5 out, the top and the right bar both end at (1.5,
            // 2), so the ends need no caps.
            Vector3 At(Vector2 point, int end) =>
                middle + new Vector3((opening + new Vector2(point.X)) * (way + along * end), point.Y - depth / 2);
        }
        return this;
    }

    /// <summary>Stands on a point, along y. The upper radius may differ.</summary>
    public MeshBuilder Cylinder(Vector3 foot, float radius, float height, int sides = 8, float knock = 0, float? upperRadius = null)
    {
        var top = upperRadius ?? radius;
        if (knock <= 0)
            return Lathe(foot, [new(radius, 0), new(top, height)], sides);
        // Each bevel goes in as far as it goes up. The knock is used as given, unlike in Box, so
        // keep it within both radii and below half the height, or the bands cross.
        Band(foot, new(radius - knock, 0), new(radius, knock), sides, edge);
        Band(foot, new(radius, knock), new(top, height - knock), sides, face);
        Band(foot, new(top, height - knock), new(top - knock, height), sides, edge);
        Cap(foot, new(radius - knock, 0), sides, -1);
        return Cap(foot, new(top - knock, height), sides, 1);
    }

    /// <summary>A turned body: radius and height from bottom to top, round the y axis through a point.</summary>
    public MeshBuilder Lathe(Vector3 foot, ReadOnlySpan<Vector2> profile, int sides = 8)
    {
        // Three points make two bands. The order of the points decides which way a band looks: a
        // stretch that runs downward faces the axis, as the inner wall of a hollow body does.
        for (var i = 1; i < profile.Length; i++)
            Band(foot, profile[i - 1], profile[i], sides, face);
        Cap(foot, profile[0], sides, -1);
        return Cap(foot, profile[^1], sides, 1);
    }

    /// <summary>One ring of a turned body, open at both ends; points are (radius, height).</summary>
    public MeshBuilder Band(Vector3 foot, Vector2 lower, Vector2 upper, int sides = 8)
    {
        Band(foot, lower, upper, sides, face);
        return this;
    }

    public MeshBuilder Ball(Vector3 middle, float radius, int sides = 8) => Ball(middle, new Vector3(radius), sides);

    public MeshBuilder Ball(Vector3 middle, Vector3 radii, int sides = 8)
    {
        // Three rings at least, so that there is a belt of quads between the two fans of triangles
        // at the poles; 8 sides give 4 rings.
        var rings = Math.Max(3, sides / 2);
        for (var ring = 0; ring < rings; ring++)
            for (var side = 0; side < sides; side++)
                if (ring == 0)
                    Face(middle, face, At(0, 0), At(1, side), At(1, side + 1));
                else if (ring == rings - 1)
                    Face(middle, face, At(rings, 0), At(ring, side), At(ring, side + 1));
                else
                    Face(middle, face, At(ring, side), At(ring, side + 1), At(ring + 1, side + 1), At(ring + 1, side));
        return this;

        Vector3 At(int ring, int side)
        {
            // Ring 0 is the lower pole and the last one the upper. With 4 rings, ring 2 has height
            // 0 and width 1, the equator.
            var (height, width) = (-MathF.Cos(MathF.PI * ring / rings), MathF.Sin(MathF.PI * ring / rings));
            var around = Around(side, sides) * width;
            return middle + new Vector3(around.X, height, around.Y) * radii;
        }
    }

    /// <summary>A shape in the xy plane, any way round, made <paramref name="depth"/> thick about z = 0.</summary>
    public MeshBuilder Extrude(ReadOnlySpan<Vector2> outline, float depth, float knock = 0)
    {
        var points = outline.ToArray();
        if (Area(points) < 0)
            Array.Reverse(points);
        // Keeps the number and order of the points, so that front[i] belongs to points[i] when the
        // bevels are joined below.
        var front = knock > 0 ? DrawnIn(points, knock) : points;
        var (near, far) = (-depth / 2, depth / 2);
        for (var i = 0; i < points.Length; i++)
        {
            var (a, b) = (points[i], points[(i + 1) % points.Length]);
            var (frontA, frontB) = (front[i], front[(i + 1) % points.Length]);
            // Runs counter-clockwise, so the body lies to the left of the way from a to b.
            var middle = (a + b) / 2;
            // Turns the edge a quarter to the left and steps in by its length: from (0, 0) to (2,
            // 0) the step is (0, 2).
            var inside = new Vector3(middle + new Vector2(a.Y - b.Y, b.X - a.X), 0);
            Face(inside, face, new(a, near + knock), new(b, near + knock), new(b, far - knock), new(a, far - knock));
            if (knock <= 0)
                continue;
            Face(inside, edge, new(frontA, near), new(frontB, near), new(b, near + knock), new(a, near + knock));
            Face(inside, edge, new(frontA, far), new(frontB, far), new(b, far - knock), new(a, far - knock));
        }
        foreach (var (a, b, c) in Ears(front))
        {
            // Only z matters for the point behind a lid, so the plane of the opposite lid will do,
            // even if the origin lies outside the outline.
            Face(Vector3.Zero with { Z = far }, face, new(a, near), new(b, near), new(c, near));
            Face(Vector3.Zero with { Z = near }, face, new(a, far), new(b, far), new(c, far));
        }
        return this;
    }

    /// <summary>A round bar along a line. With <paramref name="endRadius"/> it grows thinner or thicker on its way.</summary>
    public MeshBuilder Tube(ReadOnlySpan<Vector3> line, float radius, int sides = 6, float? endRadius = null)
    {
        var rings = new Vector3[line.Length][];
        var side = Vector3.Zero;
        for (var i = 0; i < line.Length; i++)
        {
            // Inner points take the direction from the point before to the one after, which halves
            // the bend; the ends use their single neighbour. Needs two points at least, and these
            // neighbours must not coincide.
            var way = Vector3.Normalize(line[Math.Min(i + 1, line.Length - 1)] - line[Math.Max(i - 1, 0)]);
            if (i == 0)
                side = Math.Abs(way.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY;
            // Carries the side over from the ring before and only straightens it against the new
            // direction, so that the rings don't twist against each other. The start avoids an
            // axis nearly parallel to the line, which would leave nothing to normalise.
            side = Vector3.Normalize(side - way * Vector3.Dot(side, way));
            var other = Vector3.Cross(way, side);
            // Grows by point, not by distance: from 0.2 to 0.1 over three points the middle ring
            // gets 0.15.
            var width = radius + ((endRadius ?? radius) - radius) * i / (line.Length - 1);
            rings[i] = new Vector3[sides];
            for (var k = 0; k < sides; k++)
            {
                var around = Around(k, sides) * width;
                rings[i][k] = line[i] + side * around.X + other * around.Y;
            }
        }
        for (var i = 1; i < line.Length; i++)
            for (var k = 0; k < sides; k++)
                Face((line[i - 1] + line[i]) / 2, face,
                    rings[i - 1][k], rings[i - 1][(k + 1) % sides], rings[i][(k + 1) % sides], rings[i][k]);
        // The neighbouring point on the line lies behind each end.
        Face(line[1], face, rings[0]);
        return Face(line[^2], face, rings[^1]);
    }

    /// <summary>A ring that lies in the xz plane.</summary>
    public MeshBuilder Ring(Vector3 middle, float radius, float thickness, int sides = 12, int barSides = 5)
    {
        for (var i = 0; i < sides; i++)
            for (var k = 0; k < barSides; k++)
            {
                // The middle of this stretch of the bar, not of the whole ring: seen from the
                // ring's centre, the inner faces would look the wrong way.
                var heart = middle + Flat((Around(i, sides) + Around(i + 1, sides)) / 2 * radius);
                Face(heart, face, At(i, k), At(i + 1, k), At(i + 1, k + 1), At(i, k + 1));
            }
        return this;

        Vector3 At(int place, int bar)
        {
            // Thickness is the bar's radius: with radius 1 and thickness 0.2 the ring stays
            // between 0.8 and 1.2 from its middle.
            var around = Around(bar, barSides) * thickness;
            return middle + Flat(Around(place, sides) * (radius + around.X)) + new Vector3(0, around.Y, 0);
        }

        static Vector3 Flat(Vector2 point) => new(point.X, 0, point.Y);
    }

    /// <summary>One upright rectangle towards -z that shows a texture once. Seen from one side only.</summary>
    public MeshBuilder Panel(Vector3 middle, float width, float height)
    {
        var first = positions.Count;
        var (x, y) = (new Vector3(width / 2, 0, 0), new Vector3(0, height / 2, 0));
        // The triangles below count on these four corners being added in this order, from the
        // lower left by way of the upper left. The second texture coordinate grows downward, so
        // the upper corners have 0.
        Corner(middle - x - y, -Vector3.UnitZ, new(0, 1), face);
        Corner(middle - x + y, -Vector3.UnitZ, new(0, 0), face);
        Corner(middle + x + y, -Vector3.UnitZ, new(1, 0), face);
        Corner(middle + x - y, -Vector3.UnitZ, new(1, 1), face);
        Triangle(first, first + 1, first + 2);
        Triangle(first, first + 2, first + 3);
        return this;
    }

    /// <summary>
    /// The half step turns flat sides, not corners, towards the axes: with 4 sides the first point
    /// lies at 45 degrees. The radius reaches to the corners, and side = sides comes round to the
    /// first point again.
    /// </summary>
    private static Vector2 Around(int side, int sides)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * (side + 0.5f) / sides);
        return new(sin, cos);
    }

    private void Band(Vector3 foot, Vector2 lower, Vector2 upper, int sides, Color color)
    {
        var level = lower.Y == upper.Y;
        for (var i = 0; i < sides; i++)
        {
            var (a, b) = (Around(i, sides), Around(i + 1, sides));
            // A level band is a step: it looks up where the body grows thinner, and down where it grows wider.
            var inside = level
                ? foot + new Vector3(0, upper.Y + (upper.X < lower.X ? -1 : 1), 0)
                : foot + Inside((a + b) / 2, lower, upper);
            Face(inside, color, At(a, lower), At(b, lower), At(b, upper), At(a, upper));
        }

        Vector3 At(Vector2 around, Vector2 point) => foot + new Vector3(around.X * point.X, point.Y, around.Y * point.X);

        // Behind the face, seen along its own slope: the axis may lie on the wrong side of a steep cone.
        static Vector3 Inside(Vector2 around, Vector2 lower, Vector2 upper)
        {
            // For a rise straight up the outward direction is (1, 0), so the band from (1, 0) to
            // (1, 2) has its point behind at radius 0.99, height 1.
            var rise = Vector2.Normalize(upper - lower);
            var behind = (lower + upper) / 2 - new Vector2(rise.Y, -rise.X) * 0.01f;
            return new(around.X * behind.X, behind.Y, around.Y * behind.X);
        }
    }

    private MeshBuilder Cap(Vector3 foot, Vector2 at, int sides, int up)
    {
        // A body that ends in a point has no opening to close.
        if (at.X <= 0.0001f)
            return this;
        Span<Vector3> ring = stackalloc Vector3[sides];
        for (var i = 0; i < sides; i++)
        {
            var around = Around(i, sides) * at.X;
            ring[i] = foot + new Vector3(around.X, at.Y, around.Y);
        }
        return Face(foot + new Vector3(0, at.Y - up, 0), face, ring);
    }

    /// <summary>Positive when the points run counter-clockwise.</summary>
    private static float Area(ReadOnlySpan<Vector2> points)
    {
        // Adds up to twice the area: the unit square gives 2, or -2 when it runs clockwise.
        var sum = 0f;
        for (var i = 0; i < points.Length; i++)
            sum += Turn(default, points[i], points[(i + 1) % points.Length]);
        return sum;
    }

    /// <summary>
    /// Positive when c lies to the left of the way from a to b, zero when the three are in line.
    /// </summary>
    private static float Turn(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);

    /// <summary>
    /// Moves each point inward so that both its edges shift by the given distance. Neighbouring
    /// points must differ, since a direction of no length normalises to NaN.
    /// </summary>
    private static Vector2[] DrawnIn(Vector2[] points, float by)
    {
        var inner = new Vector2[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var before = Vector2.Normalize(points[i] - points[(i + points.Length - 1) % points.Length]);
            var after = Vector2.Normalize(points[(i + 1) % points.Length] - points[i]);
            var normal = new Vector2(-before.Y - after.Y, before.X + after.X);
            var length = normal.LengthSquared();
            // At a right angle the squared length is 2, so the corner (1, 0) of a unit square
            // moves to (1 - by, by). Where the outline almost folds back on itself the mitre would
            // shoot far out, so the edge before alone decides.
            inner[i] = points[i] + (length < 0.1f ? new(-before.Y, before.X) : normal * (2 / length)) * by;
        }
        return inner;
    }

    /// <summary>Cuts a counter-clockwise shape, hollows included, into triangles.</summary>
    private static List<(Vector2 A, Vector2 B, Vector2 C)> Ears(Vector2[] points)
    {
        var left = points.ToList();
        var ears = new List<(Vector2, Vector2, Vector2)>(points.Length);
        for (var i = 0; left.Count > 3 && i < left.Count;)
        {
            var (a, b, c) = (left[(i + left.Count - 1) % left.Count], left[i], left[(i + 1) % left.Count]);
            // Hollow and straight corners are no ears, nor are those whose triangle holds another
            // point, its rim included. Points equal to a corner are passed over, or the corners
            // would block themselves.
            if (Turn(a, b, c) <= 0 || left.Exists(point => point != a && point != b && point != c
                && Turn(a, b, point) >= 0 && Turn(b, c, point) >= 0 && Turn(c, a, point) >= 0))
            {
                i++;
                continue;
            }
            ears.Add((a, b, c));
            left.RemoveAt(i);
            // Begins again, because the cut may have turned an earlier corner into an ear.
            i = 0;
        }
        // The last three points are a triangle already, so a square gives two triangles. The
        // outline needs at least three points.
        ears.Add((left[0], left[1], left[2]));
        return ears;
    }
}
