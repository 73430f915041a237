/*
 * Puts each charm's object at the spot that belongs to its list: equipped bones, equipped charms,
 * drawer or store. A full refresh first sends every charm far away and then lets each list fetch
 * its own, so the lists alone decide what is seen. The index in a list or array picks the spot.
 * All moves end in Place, which sets parent, position, rotation and scale together.
 */
namespace Quarnvale;

/// <remarks>Where charms stand in the room.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Between charms that lie nowhere, so that none stands in another.</summary>
    private const float FarAwaySpacing = 2.5f;

    /// <summary>All of them leave first: whatever is neither owned nor on sale stays out of sight.</summary>
    public static void RefreshPlacementAll()
    {
        // Has to come first, since it moves owned charms as well; run later, it would undo the
        // placing below.
        PlaceFarAwayAll();
        PlacementRefresh_EquippedSkeleton();
        PlacementRefresh_EquippedNormal();
        PlacementRefresh_Drawer();
        PlacementRefresh_Store();
        ModifiedPowerups_EquippedCounter_Refresh();
    }

    public static void PlaceFarAwayAll()
    {
        foreach (var powerup in all)
            powerup.PlaceFarAway();
    }

    public static void PlacementRefresh_EquippedSkeleton()
    {
        // Removing the missing ones closes the gaps before spots are given out: if the second of
        // three bones is gone, the third moves up to the second spot.
        list_EquippedSkeleton.RemoveAll(static bone => !bone.Exists());
        for (var i = 0; i < list_EquippedSkeleton.Count; i++)
            list_EquippedSkeleton[i].PlaceAt(ItemOrganizerScript.GetDollTransform(i), PowerupScaleGet_Equipped(list_EquippedSkeleton[i]));
    }

    /// <summary>Also counts the grafts on the table.</summary>
    public static void PlacementRefresh_EquippedNormal()
    {
        list_EquippedNormal.RemoveAll(static charm => !charm.Exists());
        // Counted afresh on each refresh. Without the reset, two grafts would count as four after
        // the second refresh.
        GameplayData.GraftCharmsTableCount = 0;
        for (var i = 0; i < list_EquippedNormal.Count; i++)
        {
            var charm = list_EquippedNormal[i];
            charm.PlaceAt(ItemOrganizerScript.GetOrganizerTransform(i), PowerupScaleGet_Equipped(charm));
            if (charm.isGraftCharm)
                GameplayData.GraftCharmsTableCount++;
        }
    }

    public static void PlacementRefresh_Drawer()
    {
        // Slots are fixed here, unlike in the equipped lists: an empty one is skipped and the
        // charms behind it keep their places.
        for (var i = 0; i < array_InDrawer.Length; i++)
            if (array_InDrawer[i] is { } charm && charm.Exists())
                charm.PlaceAt(ItemOrganizerScript.GetDrawerTransform(i), PowerupScaleGet_InDrawer(charm));
    }

    public static void PlacementRefresh_Store()
    {
        for (var i = 0; i < StoreCapsuleScript.storePowerups.Length; i++)
            if (StoreCapsuleScript.storePowerups[i] is { } charm && charm.Exists())
                charm.PlaceAt(ItemOrganizerScript.GetStoreTransform(i), PowerupScaleGet_Store(charm));
    }

    public static Vector3 PowerupScaleGet_NotEquipped(PowerupScript powerup) => Vector3.One;

    public static Vector3 PowerupScaleGet_Equipped(PowerupScript powerup) => Vector3.One;

    public static Vector3 PowerupScaleGet_Store(PowerupScript powerup) => Vector3.One;

    /// <summary>
    /// Bones are shown half as large again in the drawer, but at normal size everywhere else.
    /// </summary>
    public static Vector3 PowerupScaleGet_InDrawer(PowerupScript powerup) =>
        powerup.category == Category.skeleton ? new(1.5f) : Vector3.One;

    public void PlaceFarAway()
    {
        // The identifier's number spreads the charms along one axis: numbers 4 and 5 stand 10 and
        // 12.5 beyond FAR_AWAY_Z.
        Place(null, new(0, 0, FAR_AWAY_Z + FarAwaySpacing * (int)identifier), PowerupScaleGet_NotEquipped(this));
        if (myOutline.Exists())
            myOutline.Enabled = false;
        // Whoever says goodbye to a charm shows a copy of it as it is now.
        ApplyModifierEffects(Modifier.none);
    }

    private void PlaceAt(Transform place, Vector3 scale) => Place(place, Vector3.Zero, scale);

    private void Place(Transform? parent, Vector3 position, Vector3 scale)
    {
        // Position, rotation and scale are all overwritten after the change of parent, so nothing
        // remains of the last spot. A zero position puts the charm exactly on its new parent.
        Transform.SetParent(parent, keepWorldPosition: false);
        (Transform.LocalPosition, Transform.LocalEulerAngles, Transform.LocalScale) = (position, Vector3.Zero, scale);
    }
}
