/*
 * Reads and changes the velocity of 2D and 3D bodies, by axis or by speed and direction.
 * Everything works on Velocity itself and nothing is stored here, so each call starts from the
 * body's present motion. The axis setters return the number they were given, while AddSpeed
 * measures the body again after the change. In 2D, directions are angles that Util turns into
 * vectors and back.
 */
namespace Quarnvale;

/// <remarks>Speed and direction of moving bodies.</remarks>
public static partial class ClassExtensions
{
    public static float GetXVel(this Body2D body) => body.Velocity.X;

    public static float SetXVel(this Body2D body, float value)
    {
        body.Velocity = body.Velocity with { X = value };
        return value;
    }

    public static float AddXVel(this Body2D body, float add) => body.SetXVel(body.Velocity.X + add);

    public static float GetYVel(this Body2D body) => body.Velocity.Y;

    public static float SetYVel(this Body2D body, float value)
    {
        body.Velocity = body.Velocity with { Y = value };
        return value;
    }

    public static float AddYVel(this Body2D body, float add) => body.SetYVel(body.Velocity.Y + add);

    /// <summary>Degrees; 0 for a body at rest.</summary>
    public static float GetDirection(this Body2D body) => Util.AxisToAngle2D(body.Velocity);

    public static float GetSpeed(this Body2D body) => body.Velocity.Length();

    /// <summary>
    /// A body at rest counts as facing direction 0, so it starts to move that way, unlike the 3D
    /// version, which leaves it at rest.
    /// </summary>
    public static float AddSpeed(this Body2D body, float amount)
    {
        body.Velocity += Util.AngleToAxis2D(body.GetDirection(), amount);
        return body.GetSpeed();
    }

    public static Vector2 SetDirectionAndSpeed(this Body2D body, float direction, float speed) =>
        body.Velocity = Util.AngleToAxis2D(direction, speed);

    /// <summary>
    /// The direction is worked out in three dimensions and its Z part is then dropped, so the body
    /// can end up slower than the speed asked for when the direction points partly along Z.
    /// </summary>
    public static Vector2 SetDirectionAndSpeed(this Body2D body, float yAngle, float zAngle, float speed)
    {
        var way = Util.AngleToAxis3D(yAngle, zAngle) * speed;
        return body.Velocity = new(way.X, way.Y);
    }

    public static float AddDirection(this Body2D body, float amount)
    {
        // The sum is returned without wrapping: a direction of 170 with 200 added gives 370.
        var direction = body.GetDirection() + amount;
        // The speed is read before the velocity is replaced, so the body turns without getting
        // faster or slower.
        body.SetDirectionAndSpeed(direction, body.GetSpeed());
        return direction;
    }

    public static float GetXVel(this Body body) => body.Velocity.X;

    public static float SetXVel(this Body body, float value)
    {
        body.Velocity = body.Velocity with { X = value };
        return value;
    }

    public static float AddXVel(this Body body, float add) => body.SetXVel(body.Velocity.X + add);

    public static float GetYVel(this Body body) => body.Velocity.Y;

    public static float SetYVel(this Body body, float value)
    {
        body.Velocity = body.Velocity with { Y = value };
        return value;
    }

    public static float AddYVel(this Body body, float add) => body.SetYVel(body.Velocity.Y + add);

    public static float GetZVel(this Body body) => body.Velocity.Z;

    public static float SetZVel(this Body body, float value)
    {
        body.Velocity = body.Velocity with { Z = value };
        return value;
    }

    public static float AddZVel(this Body body, float add) => body.SetZVel(body.Velocity.Z + add);

    public static Vector3 GetEulerFromVelocity(this Body body) => Util.AxisToAngle3D(body.Velocity);

    public static float GetSpeed(this Body body) => body.Velocity.Length();

    /// <summary>A body at rest stays at rest.</summary>
    public static float AddSpeed(this Body body, float amount)
    {
        // Normalizing divides by the length, which for a velocity of zero would give no usable
        // direction; the small threshold keeps such bodies out.
        if (body.GetSpeed() > 1e-5f)
            body.Velocity += Vector3.Normalize(body.Velocity) * amount;
        // Gives a length, so it is never negative: speed 3 with an amount of -5 leaves the body
        // moving the opposite way, and 2 is returned.
        return body.GetSpeed();
    }
}
