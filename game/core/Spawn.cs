namespace Quarnvale;

/// <summary>
/// Puts objects into the room by the name of their template: fresh ones, or from the <see cref="Pool"/>. The moving kinds
/// answer with the body that flies off, or nothing when the template has none.
/// </summary>
public static class Spawn
{
    /// <summary>A fresh object that no pool knows, unturned in the world.</summary>
    public static GameObject? Instance(string prefabName, Vector3 position, Transform? parent = null)
    {
        if (AssetMaster.GetPrefab(prefabName) is not { } template)
            return null;
        var thing = template.Build();
        if (!parent.Exists())
        {
            (thing.Transform.Position, thing.Transform.Rotation) = (position, Quaternion.Identity);
            return World.Add(thing);
        }
        (thing.Transform.LocalPosition, thing.Transform.LocalRotation) = (parent.InversePoint(position), Quaternion.Inverse(parent.Rotation));
        parent.Hang(thing);
        return thing;
    }

    /// <summary>Turned and scaled as it was when it was given back, and without <paramref name="parent"/> under the one it had.</summary>
    public static GameObject? FromPool(string prefabName, Vector3 position, Transform? parent = null)
    {
        if (Pool.Get(prefabName) is not { } thing)
            return null;
        thing.Transform.Position = position;
        if (parent.Exists())
            thing.Transform.SetParent(parent);
        return thing;
    }

    public static Body2D? InstanceMoving2D(string prefabName, Vector3 position, Vector2 velocity, Transform? parent = null) =>
        Push(Instance(prefabName, position, parent), velocity);

    public static Body2D? InstanceMoving2D(string prefabName, Vector3 position, float direction, float speed, Transform? parent = null) =>
        InstanceMoving2D(prefabName, position, Util.AngleToAxis2D(direction, speed), parent);

    public static Body? InstanceMoving3D(string prefabName, Vector3 position, Vector3 velocity, Transform? parent = null) =>
        Push(Instance(prefabName, position, parent), velocity);

    public static Body? InstanceMoving3D(
        string prefabName, Vector3 position, float yEulerDirection, float zEulerDirection, float speed, Transform? parent = null) =>
        InstanceMoving3D(prefabName, position, Util.AngleToAxis3D(yEulerDirection, zEulerDirection) * speed, parent);

    public static Body2D? FromPoolMoving2D(string prefabName, Vector3 position, Vector2 velocity, Transform? parent = null) =>
        Push(FromPool(prefabName, position, parent), velocity);

    public static Body2D? FromPoolMoving2D(string prefabName, Vector3 position, float direction, float speed, Transform? parent = null) =>
        FromPoolMoving2D(prefabName, position, Util.AngleToAxis2D(direction, speed), parent);

    public static Body? FromPoolMoving3D(string prefabName, Vector3 position, Vector3 velocity, Transform? parent = null) =>
        Push(FromPool(prefabName, position, parent), velocity);

    public static Body? FromPoolMoving3D(
        string prefabName, Vector3 position, float yEulerDirection, float zEulerDirection, float speed, Transform? parent = null) =>
        FromPoolMoving3D(prefabName, position, Util.AngleToAxis3D(yEulerDirection, zEulerDirection) * speed, parent);

    private static Body2D? Push(GameObject? thing, Vector2 velocity)
    {
        var body = thing.Exists() ? thing.Get<Body2D>() : null;
        if (body.Exists())
            body.Velocity = velocity;
        return body;
    }

    private static Body? Push(GameObject? thing, Vector3 velocity)
    {
        var body = thing.Exists() ? thing.Get<Body>() : null;
        if (body.Exists())
            body.Velocity = velocity;
        return body;
    }
}
