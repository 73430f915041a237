namespace Quarnvale;

/// <remarks>The five pieces of the skeleton.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>The pieces that may still appear: one shared list.</summary>
    public static List<Identifier> _SkeletonPiecesSpawnable_GetListReference(bool computeAvailability) => _skeletonPiecesSpawnable;

    public static int SkeletonPiecesDebtIncreasePercentage() => 100 + 5 * list_EquippedSkeleton.Count;

    public static bool SkeletonFillDrawersWithCharms_Try() => false;

    public static void SkeletonEreasePiecesLeftIntoDrawers() { }

    private static void PFunc_OnEquip_SkeletonPiecesCommon(PowerupScript powerup) { }
}
