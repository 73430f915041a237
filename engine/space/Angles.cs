namespace Quarnvale.Engine;

/// <summary>
/// Euler angles in degrees: x pitch (positive looks down), y yaw (positive turns right), z roll. Applied roll first, then
/// pitch, then yaw, in a left-handed space with x right, y up, z forward.
/// </summary>
public static class Angles
{
    private const float ToRadians = MathF.PI / 180;

    public static Quaternion ToRotation(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);

    /// <summary>Angles of a rotation: pitch -90 to 90, yaw and roll 0 to 360.</summary>
    public static Vector3 FromRotation(Quaternion rotation)
    {
        var turn = Matrix4x4.CreateFromQuaternion(rotation);
        var pitch = MathF.Asin(Math.Clamp(-turn.M32, -1, 1));
        // Looking straight up or down leaves yaw and roll one and the same turn: all of it goes to yaw.
        var straight = MathF.Abs(turn.M32) > 0.99999f;
        var yaw = straight ? MathF.Atan2(-turn.M13, turn.M11) : MathF.Atan2(turn.M31, turn.M33);
        var roll = straight ? 0 : MathF.Atan2(turn.M12, turn.M22);
        return new(pitch / ToRadians, Positive(yaw / ToRadians), Positive(roll / ToRadians));
    }

    private static float Positive(float degrees) => degrees < 0 ? degrees + 360 : degrees;
}
