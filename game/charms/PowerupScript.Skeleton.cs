namespace Quarnvale;

/// <remarks>The five pieces of the skeleton.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry Skeleton_Arm1 => Limb(Identifier.Skeleton_Arm1, "Powerup Skeleton Arm1", "POWERUP_NAME_SKELETON_ARM");

    private static CatalogueEntry Skeleton_Arm2 => Limb(Identifier.Skeleton_Arm2, "Powerup Skeleton Arm2", "POWERUP_NAME_SKELETON_ARM");

    private static CatalogueEntry Skeleton_Leg1 => Limb(Identifier.Skeleton_Leg1, "Powerup Skeleton Leg1", "POWERUP_NAME_SKELETON_LEG");

    private static CatalogueEntry Skeleton_Leg2 => Limb(Identifier.Skeleton_Leg2, "Powerup Skeleton Leg2", "POWERUP_NAME_SKELETON_LEG");

    private static CatalogueEntry Skeleton_Head => new(
        Identifier.Skeleton_Head, Archetype.skeleton, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_SKELETON_HEAD")
    {
        Template = "Powerup Skeleton Head",
        OnEquip = PFunc_OnEquip_SkeletonPiecesCommon,
    };

    /// <summary>The pieces that may still appear: one shared list. The head comes only by other ways.</summary>
    public static List<Identifier> _SkeletonPiecesSpawnable_GetListReference(bool computeAvailability)
    {
        if (!computeAvailability)
            return _skeletonPiecesSpawnable;
        _skeletonPiecesSpawnable.Clear();
        foreach (var piece in (ReadOnlySpan<Identifier>)[Identifier.Skeleton_Arm1, Identifier.Skeleton_Leg1, Identifier.Skeleton_Arm2, Identifier.Skeleton_Leg2])
            if (!IsInDrawer_Quick(piece) && !IsEquipped_Quick(piece) && !IsBanned(piece, Archetype.skeleton))
                _skeletonPiecesSpawnable.Add(piece);
        return _skeletonPiecesSpawnable;
    }

    /// <summary>Every piece makes the debt larger.</summary>
    public static int SkeletonPiecesDebtIncreasePercentage() => 100 + 5 * list_EquippedSkeleton.Count;

    /// <summary>A paid deadline: the head puts a charm into a drawer for each other piece, as long as there is room.</summary>
    public static bool SkeletonFillDrawersWithCharms_Try()
    {
        var pieces = list_EquippedSkeleton.Count - 1;
        if (!DrawersScript.instance.Exists() || !IsEquipped_Quick(Identifier.Skeleton_Head) || pieces < 1)
            return false;
        PlayTriggeredAnimation(Identifier.Skeleton_Head);
        for (; pieces > 0 && FreeDrawer(-1) is not null; pieces--)
            DrawersScript.instance.PutRandomCharmIntoDrawer(-1);
        return true;
    }

    /// <summary>The next deadline begins: bones that wait in drawers are gone, except the head.</summary>
    public static void SkeletonEreasePiecesLeftIntoDrawers()
    {
        if (!DrawersScript.instance.Exists())
            return;
        foreach (var charm in array_InDrawer)
            if (charm.Exists() && charm.archetype == Archetype.skeleton && charm.identifier != Identifier.Skeleton_Head)
                ThrowAway(charm.identifier, isInitializationCall: false);
    }

    /// <summary>No store sells it.</summary>
    private static CatalogueEntry Limb(Identifier piece, string template, string nameKey) =>
        new(piece, Archetype.skeleton, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, nameKey)
        {
            Template = template,
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_SkeletonPiecesCommon,
        };

    private static void PFunc_OnEquip_SkeletonPiecesCommon(PowerupScript powerup) =>
        PlatformAPI.AchievementUnlock_FullGame(PlatformAPI.AchievementFullGame.ThisWillHurt);
}
