namespace Quarnvale;

/// <summary>A colour over the whole picture that fades by itself and goes back to its pool.</summary>
public sealed class FlashScreen : Component
{
    /// <summary>The flash that was switched on last; nothing when it has ended.</summary>
    public static FlashScreen? instanceLast;

    public bool pausable = true;

    private static Vector3 spawnPositionDefault = new(0, 0, -150);
    private static Vector3 spawnPosition = new(0, 0, -150);

    static FlashScreen() => StaticState.OnReset(() =>
    {
        instanceLast = null;
        spawnPositionDefault = spawnPosition = new(0, 0, -150);
    });

    public static FlashScreen? SpawnCamera(Color color, float alpha, float alphaDecaySpeed, Camera targetCamera, float cameraDistance = 0.5f) =>
        SpawnEx(color, alpha, alphaDecaySpeed, targetCamera, cameraDistance);

    public static FlashScreen? SpawnWorld(Color color, float alpha, float alphaDecaySpeed, Vector3 position)
    {
        spawnPosition = position;
        return SpawnEx(color, alpha, alphaDecaySpeed, null, 0);
    }

    public static FlashScreen? SpawnEx(
        Color color, float alpha, float alphaDecaySpeed, Camera? targetCamera, float cameraDistance, bool forceSpawn = false) => null;

    public static void PositionSet(Vector3 position) => spawnPosition = position;

    public static Vector3 PositionGet() => spawnPosition;

    public static void PositionDefaultSet(Vector3 position) => spawnPositionDefault = position;

    public static Vector3 PositionDefaultGet() => spawnPositionDefault;

    public static void PositionResetToDefault() => spawnPosition = spawnPositionDefault;
}
