/*
 * Makes closed outlines as arrays of corner points, which are joined in the order they stand in.
 * Star works out its corners by angle and Plus from two half-widths, while the other signs are
 * tables of points between -0.5 and 0.5 that Sized scales. Seen with y up, Heart and Diamond run
 * counterclockwise and the rest clockwise. Callers get a fresh array from each call.
 */
namespace Quarnvale;

/// <summary>Flat signs, round their own middle and about as high as <c>size</c>, for <see cref="MeshBuilder.Extrude"/>.</summary>
public static class Outlines
{
    /// <summary>One point up.</summary>
    /// <param name="inner">How far in the hollows lie: 0.38 is the usual star, 0.6 a fat one.</param>
    public static Vector2[] Star(float size, int points = 5, float inner = 0.45f)
    {
        var star = new Vector2[points * 2];
        for (var i = 0; i < star.Length; i++)
        {
            // With sin as x and cos as y, corner 0 is straight up; even corners are tips and odd
            // ones hollows. For size 0.2 and the defaults, corners are 36 degrees apart, tips 0.1
            // and hollows 0.045 from the middle.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / star.Length);
            star[i] = new Vector2(sin, cos) * size / 2 * (i % 2 == 0 ? 1 : inner);
        }
        return star;
    }

    /// <summary>
    /// An inner of 1 puts hollows as far out as tips, which leaves a regular polygon. An odd count
    /// loses a side: 7 is halved to 3 points, so 6 corners.
    /// </summary>
    public static Vector2[] Round(float size, int sides = 12) => Star(size, sides / 2, 1);

    public static Vector2[] Heart(float size) => Sized(size,
        [new(0, -0.5f), new(0.5f, 0.08f), new(0.47f, 0.34f), new(0.26f, 0.47f), new(0.08f, 0.4f), new(0, 0.24f),
            new(-0.08f, 0.4f), new(-0.26f, 0.47f), new(-0.47f, 0.34f), new(-0.5f, 0.08f)]);

    public static Vector2[] Diamond(float size) => Sized(size, [new(0, -0.5f), new(0.38f, 0), new(0, 0.5f), new(-0.38f, 0)]);

    public static Vector2[] Spade(float size) => Sized(size,
        [new(0, 0.5f), new(0.4f, 0.08f), new(0.44f, -0.12f), new(0.3f, -0.26f), new(0.08f, -0.2f), new(0.18f, -0.5f), new(-0.18f, -0.5f),
            new(-0.08f, -0.2f), new(-0.3f, -0.26f), new(-0.44f, -0.12f), new(-0.4f, 0.08f)]);

    public static Vector2[] Club(float size) => Sized(size,
        [new(0.1f, 0.48f), new(0.24f, 0.34f), new(0.24f, 0.18f), new(0.14f, 0.05f), new(0.34f, 0.1f), new(0.48f, -0.02f), new(0.48f, -0.2f),
            new(0.34f, -0.32f), new(0.1f, -0.24f), new(0.18f, -0.5f), new(-0.18f, -0.5f), new(-0.1f, -0.24f), new(-0.34f, -0.32f),
            new(-0.48f, -0.2f), new(-0.48f, -0.02f), new(-0.34f, 0.1f), new(-0.14f, 0.05f), new(-0.24f, 0.18f), new(-0.24f, 0.34f), new(-0.1f, 0.48f)]);

    /// <summary>Its point is up.</summary>
    public static Vector2[] Drop(float size) => Sized(size,
        [new(0, 0.5f), new(0.2f, 0.08f), new(0.3f, -0.18f), new(0.2f, -0.42f), new(0, -0.5f), new(-0.2f, -0.42f), new(-0.3f, -0.18f), new(-0.2f, 0.08f)]);

    /// <summary>Swims to the left; <paramref name="size"/> is its length.</summary>
    public static Vector2[] Fish(float size) => Sized(size,
        [new(-0.5f, 0), new(-0.34f, 0.17f), new(-0.1f, 0.24f), new(0.14f, 0.15f), new(0.28f, 0.06f), new(0.5f, 0.24f), new(0.43f, 0),
            new(0.5f, -0.24f), new(0.28f, -0.06f), new(0.14f, -0.15f), new(-0.1f, -0.24f), new(-0.34f, -0.17f)]);

    public static Vector2[] Bolt(float size) => Sized(size,
        [new(0.12f, 0.5f), new(0.02f, 0.12f), new(0.28f, 0.12f), new(-0.12f, -0.5f), new(-0.02f, -0.06f), new(-0.26f, -0.06f), new(-0.1f, 0.5f)]);

    /// <summary>Of two equal bars.</summary>
    /// <param name="bar">Their width against their length.</param>
    public static Vector2[] Plus(float size, float bar = 0.34f)
    {
        // At size 0.3 and the default bar these are 0.15 and 0.051. At a bar of 1 they would be
        // equal and the plus a square.
        var (far, near) = (size / 2, size * bar / 2);
        return
        [
            new(near, far), new(near, near), new(far, near), new(far, -near), new(near, -near), new(near, -far),
            new(-near, -far), new(-near, -near), new(-far, -near), new(-far, near), new(-near, near), new(-near, far),
        ];
    }

    private static Vector2[] Sized(float size, Vector2[] outline) => Array.ConvertAll(outline, point => point * size);
}
