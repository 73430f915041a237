namespace Quarnvale;

/// <remarks>Charms that no store sells: they come by phone, and a bone comes unasked.</remarks>
public sealed partial class AbilityScript
{
    private static CatalogueEntry HolyGeneric_SpawnSacredCharm => new(
        Identifier.holyGeneric_SpawnSacredCharm, Category.good, Rarity.legendary, "HOLY_SPAWN_RANDOM_999_CHARM", AFunc_OnPick_SpawnSacredCharm)
    {
        SpriteName = "SpriteAbility_HolyGeneric_SpawnSacredCharm",
        Sound = "SoundPhoneHolyTransformation",
    };

    private static CatalogueEntry GraftDlc_EvilSpawnEvilCharm => new(
        Identifier.graftDlc_evilSpawnEvilCharm, Category.evil, Rarity.legendary, "EVIL_SPAWN_RANDOM_666_CHARM", AFunc_OnPick_SpawnEvilCharm)
    {
        SpriteName = "SpriteAbility_EvilGeneric_SpawnEvilCharm",
    };

    /// <summary>No caller offers this: it happens at the end of a round, without an ability.</summary>
    public static void AFunc_OnPick_EvilGeneric_SpawnSkeletonPiece(AbilityScript? ability)
    {
        var pieces = PowerupScript._SkeletonPiecesSpawnable_GetListReference(computeAvailability: true);
        if (pieces.Count == 0)
            return;
        var drawer = DrawerForBone();
        // Twice, for a black hole leaves another charm in its place.
        for (var time = 0; time < 2 && PowerupScript.array_InDrawer[drawer] is var inTheWay && inTheWay.Exists(); time++)
            PowerupScript.ThrowAway(inTheWay.identifier, isInitializationCall: false);
        PowerupScript.PutInDrawer(pieces[R.Rng_Abilities.Range(0, pieces.Count)], isInitializationCall: false, drawer);
    }

    private static void AFunc_OnPick_SpawnSacredCharm(AbilityScript ability)
    {
        if (!EquipFromCaller(PowerupScript.SacredCharm_GetRandom(onlyIfNotEquippedOrNotInDrawers: true, favorLockedOnes: true)))
            return;
        GameplayData.CoinsSet(GameplayData.CoinsGet() / 2);
        PlatformAPI.AchievementUnlock_FullGame(PlatformAPI.AchievementFullGame.DoNotBeAfraid);
    }

    private static void AFunc_OnPick_SpawnEvilCharm(AbilityScript ability)
    {
        if (EquipFromCaller(PowerupScript.EvilCharm_GetRandom(onlyIfNotEquippedOrNotInDrawers: true, favorLockedOnes: true)))
            GameplayData.CoinsSet(0);
    }

    /// <summary>Also when all of the player's places are taken, and owned for good from then on.</summary>
    /// <returns>Whether it came: nobody pays for a charm that found no room at all.</returns>
    private static bool EquipFromCaller(PowerupScript? charm)
    {
        if (!charm.Exists())
            return false;
        PowerupScript.EquipFlag_IgnoreSpaceCondition();
        if (!PowerupScript.Equip(charm.identifier, isInitializationCall: false, putInNotBoughtListIfFull: false))
            return false;
        charm.ModifierReEvaluate(canForceNone: false, forceSomeModifier: RunModifierScript.MFunc_BrightOutsideDarkInside_IsActive());
        PowerupScript.Unlock(charm.identifier);
        return true;
    }

    /// <summary>The first empty one, else a random one that holds no arm and no leg.</summary>
    private static int DrawerForBone()
    {
        var drawers = PowerupScript.array_InDrawer;
        for (var i = 0; i < drawers.Length; i++)
            if (!drawers[i].Exists())
                return i;
        var drawer = R.Rng_Abilities.Range(0, drawers.Length);
        for (var i = 0; i < drawers.Length && IsArmOrLeg(drawers[drawer]!.identifier); i++)
            drawer = (drawer + 1) % drawers.Length;
        return drawer;
    }

    private static bool IsArmOrLeg(PowerupScript.Identifier charm) => charm is
        PowerupScript.Identifier.Skeleton_Arm1 or PowerupScript.Identifier.Skeleton_Arm2 or
        PowerupScript.Identifier.Skeleton_Leg1 or PowerupScript.Identifier.Skeleton_Leg2;
}
