namespace Quarnvale;

/// <summary>Puts objects into the room by the name of their template: fresh ones, or from the <see cref="Pool"/>.</summary>
public static class Spawn
{
    public static GameObject? Instance(string prefabName, Vector3 position, Transform? parent = null) => null;

    public static GameObject? FromPool(string prefabName, Vector3 position, Transform? parent = null) => null;

    public static Body2D? InstanceMoving2D(string prefabName, Vector3 position, Vector2 velocity, Transform? parent = null) => null;

    public static Body2D? InstanceMoving2D(string prefabName, Vector3 position, float direction, float speed, Transform? parent = null) =>
        InstanceMoving2D(prefabName, position, Util.AngleToAxis2D(direction, speed), parent);

    public static Body? InstanceMoving3D(string prefabName, Vector3 position, Vector3 velocity, Transform? parent = null) => null;

    public static Body? InstanceMoving3D(
        string prefabName, Vector3 position, float yEulerDirection, float zEulerDirection, float speed, Transform? parent = null) =>
        InstanceMoving3D(prefabName, position, Util.AngleToAxis3D(yEulerDirection, zEulerDirection) * speed, parent);

    public static Body2D? FromPoolMoving2D(string prefabName, Vector3 position, Vector2 velocity, Transform? parent = null) => null;

    public static Body2D? FromPoolMoving2D(string prefabName, Vector3 position, float direction, float speed, Transform? parent = null) =>
        FromPoolMoving2D(prefabName, position, Util.AngleToAxis2D(direction, speed), parent);

    public static Body? FromPoolMoving3D(string prefabName, Vector3 position, Vector3 velocity, Transform? parent = null) => null;

    public static Body? FromPoolMoving3D(
        string prefabName, Vector3 position, float yEulerDirection, float zEulerDirection, float speed, Transform? parent = null) =>
        FromPoolMoving3D(prefabName, position, Util.AngleToAxis3D(yEulerDirection, zEulerDirection) * speed, parent);
}
