namespace Quarnvale;

/// <summary>Angles in degrees, directions, steps towards a target, and a pick for looks only.</summary>
public static class Util
{
    private const float ToRadians = MathF.PI / 180;

    public static float AngleCos(float angleDegrees) => MathF.Cos(angleDegrees * ToRadians);

    public static float AngleSin(float angleDegrees) => MathF.Sin(angleDegrees * ToRadians);

    public static float AxisToAngle2D(Vector2 axis) => AxisToAngle2D(axis.X, axis.Y);

    public static float AxisToAngle2D(float x, float y) => MathF.Atan2(y, x) / ToRadians;

    public static float AxisToAngle2D(Transform transformFrom, Transform transformTo)
    {
        var way = transformTo.Position - transformFrom.Position;
        return AxisToAngle2D(way.X, way.Y);
    }

    public static Vector2 AngleToAxis2D(float angle360, float distanceInUnits = 1) =>
        new Vector2(AngleCos(angle360), AngleSin(angle360)) * distanceInUnits;

    public static Vector3 AxisToAngle3D(Vector3 axis) => new(
        0,
        MathF.Atan2(-axis.Z, axis.X) / ToRadians,
        MathF.Atan2(axis.Y, MathF.Sqrt(axis.X * axis.X + axis.Z * axis.Z)) / ToRadians);

    public static Vector3 AngleToAxis3D(float yEulerAngle, float zEulerAngle)
    {
        var flat = MathF.Abs(AngleCos(zEulerAngle));
        return new(AngleCos(yEulerAngle) * flat, AngleSin(zEulerAngle), -AngleSin(yEulerAngle) * flat);
    }

    /// <summary>Where somebody walks who faces that way and pushes the stick there: x to the right, y forward.</summary>
    public static Vector3 AxisToFpsVec3(Vector2 axis, float facingYAngle) =>
        AngleToAxis3D(AxisToAngle2D(-axis.X, axis.Y) - 180 + facingYAngle, 0) * axis.Length();

    /// <summary>One step of at most that length; never past the target.</summary>
    public static float MoveTowards(float from, float to, float step) =>
        from < to ? MathF.Min(from + step, to) : MathF.Max(from - step, to);

    /// <summary>How much of what is still missing this frame adds to something that eases towards its target, the faster the farther it is.</summary>
    public static float PartThisFrame(float easingPerSecond) => Math.Clamp(easingPerSecond * Tick.Time, 0, 1);

    /// <summary>Never for what decides a run.</summary>
    public static T Choose<T>(IReadOnlyList<T> elements) => elements[Chance.Range(0, elements.Count)];
}
