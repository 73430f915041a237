namespace Quarnvale;

/// <remarks>Where charms stand in the room.</remarks>
public sealed partial class PowerupScript
{
    public static void RefreshPlacementAll() { }

    public static void PlaceFarAwayAll() { }

    public static void PlacementRefresh_EquippedSkeleton() { }

    public static void PlacementRefresh_EquippedNormal() { }

    public static void PlacementRefresh_Drawer() { }

    public static void PlacementRefresh_Store() { }

    public static Vector3 PowerupScaleGet_NotEquipped(PowerupScript powerup) => Vector3.One;

    public static Vector3 PowerupScaleGet_Equipped(PowerupScript powerup) => Vector3.One;

    public static Vector3 PowerupScaleGet_Store(PowerupScript powerup) => Vector3.One;

    public static Vector3 PowerupScaleGet_InDrawer(PowerupScript powerup) =>
        powerup.category == Category.skeleton ? new(1.5f) : Vector3.One;

    public void PlaceFarAway() { }
}
