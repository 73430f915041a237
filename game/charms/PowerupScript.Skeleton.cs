namespace Quarnvale;

/// <remarks>The five pieces of the skeleton.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry Skeleton_Arm1 => new(
        Identifier.Skeleton_Arm1, Archetype.skeleton, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SKELETON_ARM")
    {
        Template = "Powerup Skeleton Arm1",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        OnEquip = PFunc_OnEquip_SkeletonPiecesCommon,
    };

    private static CatalogueEntry Skeleton_Arm2 => new(
        Identifier.Skeleton_Arm2, Archetype.skeleton, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SKELETON_ARM")
    {
        Template = "Powerup Skeleton Arm2",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        OnEquip = PFunc_OnEquip_SkeletonPiecesCommon,
    };

    private static CatalogueEntry Skeleton_Leg1 => new(
        Identifier.Skeleton_Leg1, Archetype.skeleton, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SKELETON_LEG")
    {
        Template = "Powerup Skeleton Leg1",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        OnEquip = PFunc_OnEquip_SkeletonPiecesCommon,
    };

    private static CatalogueEntry Skeleton_Leg2 => new(
        Identifier.Skeleton_Leg2, Archetype.skeleton, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SKELETON_LEG")
    {
        Template = "Powerup Skeleton Leg2",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        OnEquip = PFunc_OnEquip_SkeletonPiecesCommon,
    };

    private static CatalogueEntry Skeleton_Head => new(
        Identifier.Skeleton_Head, Archetype.skeleton, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_SKELETON_HEAD")
    {
        Template = "Powerup Skeleton Head",
        OnEquip = PFunc_OnEquip_SkeletonPiecesCommon,
    };

    /// <summary>The pieces that may still appear: one shared list.</summary>
    public static List<Identifier> _SkeletonPiecesSpawnable_GetListReference(bool computeAvailability) => _skeletonPiecesSpawnable;

    public static int SkeletonPiecesDebtIncreasePercentage() => 100 + 5 * list_EquippedSkeleton.Count;

    public static bool SkeletonFillDrawersWithCharms_Try() => false;

    public static void SkeletonEreasePiecesLeftIntoDrawers() { }

    private static void PFunc_OnEquip_SkeletonPiecesCommon(PowerupScript powerup) { }
}
