/*
 * Checks the rules that decide which charms can still be offered: bans, recipes of grafts, the
 * bones, the draw of sacred charms and unlocking. The helpers OnTable and InDrawer set up what the
 * player owns, and the tests then ask the static rules of PowerupScript about it. All drawers are
 * opened in the constructor, so a test that needs locked ones must lock them itself. Dispose also
 * requires that the game logged no errors, which makes this a condition of each test here.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

/// <summary>Which charms may still come, and which the player keeps for good.</summary>
public sealed class CharmOffersTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 });

    public CharmOffersTests() => Array.Fill(DrawersScript.instance!.drawerIsUnlocked, true);

    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    [Fact]
    public void Eternal_rest_bans_what_is_ordinary()
    {
        Assert.False(IsBanned(Wallet, Archetype.generic));
        OnTable(_Graft_EternalRest);
        Identifier[] charms = [Wallet, Skeleton_Leg2, Skeleton_Head, _999_AngelHand, _Graft_CosmicCat, LuckyCat];
        // Each charm is asked about with its own archetype. Of the six only the Wallet is banned,
        // and it was not before the graft was on the table.
        Assert.Equal([Wallet], charms.Where(static charm => IsBanned(charm, GetPowerup_Quick(charm)!.archetype)));
    }

    [Fact]
    public void What_a_graft_is_made_of_is_banned_exactly_while_the_graft_is_owned()
    {
        var banned = new List<bool>();
        // As a saved run brings it back, then by hand.
        Note(() => PutInDrawer(_Graft_CosmicCat, isInitializationCall: true, 1));
        Note(() => Equip(_Graft_CosmicCat, isInitializationCall: false, putInNotBoughtListIfFull: false));
        Note(() => PutInDrawer_Quick(_Graft_CosmicCat));
        Note(() => ThrowAway(_Graft_CosmicCat, isInitializationCall: false));
        Note(() => Equip(_Graft_CosmicCat, isInitializationCall: false, putInNotBoughtListIfFull: false));
        Note(() => ThrowAway(_Graft_CosmicCat, isInitializationCall: false));
        // One entry for each move: loaded into a drawer, equipped, stored again, thrown away,
        // equipped, thrown away. The ban holds in the drawer as well as on the table and ends with
        // the throw.
        Assert.Equal([true, true, true, false, true, false], banned);

        // Asks about the ingredient right after the move, without a step, so the ban must change
        // within the move itself.
        void Note(Func<bool> move)
        {
            Assert.True(move());
            banned.Add(IsBanned(LuckyCatFat, Archetype.generic));
        }
    }

    [Fact]
    public void The_small_pool_leaves_out_whole_families()
    {
        GameplayData.Instance!.runModifierPicked = RunModifierScript.Identifier.smallItemPool;
        // The archetype passed in decides, not the charm: the same Wallet is banned as
        // goldenSymbols and allowed as generic. The identifier undefined is not banned even in a
        // family that is left out.
        Assert.Equal((true, false, false), (IsBanned(Wallet, Archetype.goldenSymbols), IsBanned(Wallet, Archetype.generic), IsBanned(undefined, Archetype.goldenSymbols)));
    }

    [Fact]
    public void A_graft_needs_its_own_charms_and_as_many_others_as_it_says()
    {
        var graft = GetPowerup_Quick(Wallet)!;
        // The recipe asks for the Ankh and any two others, written as undefined. Named charms are
        // moved to the front of the list.
        graft.MarkAsGraftCharm([undefined, Ankh, undefined]);
        Assert.Equal([Ankh, undefined, undefined], graft.GetRecepyCharms());
        InDrawer(LuckyCat, 0);
        InDrawer(Ankh, 2);
        // Two charms are stored but the recipe has three places, so it is not ready until the
        // HorseShoe joins them.
        Assert.False(graft.IsRecepyReady());
        InDrawer(HorseShoe, 3);
        Assert.True(graft.IsRecepyReady());
        // The drawers are listed in the order of the recipe: the Ankh in 2 first, then the free
        // places filled from 0 and 3.
        Assert.Equal([2, 0, 3], graft._graftDrawerIndexesConfirmed);
    }

    [Fact]
    public void Bones_that_are_owned_dont_appear_again_and_the_head_never_does()
    {
        OnTable(Skeleton_Leg1);
        InDrawer(Skeleton_Arm1, 0);
        InDrawer(Skeleton_Arm2, 1);
        // Pieces on the table and in drawers both count as owned, which leaves one leg. The head
        // is not owned here either, yet it is not listed.
        Assert.Equal([Skeleton_Leg2], _SkeletonPiecesSpawnable_GetListReference(computeAvailability: true));
        Assert.Equal(105, SkeletonPiecesDebtIncreasePercentage());

        InDrawer(Skeleton_Head, 2);
        SkeletonEreasePiecesLeftIntoDrawers();
        // The arms are cleared from drawers 0 and 1, but the head stays in 2.
        Assert.Equal([null, null, Skeleton_Head, null], array_InDrawer.Select(static charm => charm?.identifier));
    }

    /// <summary>
    /// Two bones besides the head are on the table, so the number filled is the smaller of two and
    /// the unlocked drawers: 4 gives 2, 1 gives 1, and 0 gives 0.
    /// </summary>
    [Theory]
    [InlineData(4, 2)]
    [InlineData(1, 1)]
    [InlineData(0, 0)]
    public void The_head_fills_a_drawer_for_each_other_bone(int unlocked, int filled)
    {
        // The constructor opened all four drawers, so those from this number upwards are locked
        // again. With 1, drawers 1, 2 and 3 are locked.
        for (var drawer = unlocked; drawer < 4; drawer++)
            DrawersScript.instance!.drawerIsUnlocked[drawer] = false;
        OnTable(Skeleton_Arm1);
        OnTable(Skeleton_Leg1);
        Assert.False(SkeletonFillDrawersWithCharms_Try());
        OnTable(Skeleton_Head);
        // With the head on the table the call succeeds even when no drawer is open and nothing can
        // be filled.
        Assert.True(SkeletonFillDrawersWithCharms_Try());
        Assert.Equal(filled, array_InDrawer.Count(static charm => charm.Exists()));
    }

    [Fact]
    public void A_locked_sacred_charm_is_taken_without_a_draw()
    {
        // The state index moves when a number is drawn, so an unchanged index shows that the
        // choice used no randomness.
        var stream = R.Rng_PowerupsAll.stateIndex;
        var first = SacredCharm_GetRandom(onlyIfNotEquippedOrNotInDrawers: true, favorLockedOnes: true)!;
        Assert.Equal((false, stream), (IsUnlocked(first.identifier), R.Rng_PowerupsAll.stateIndex));
        OnTable(first.identifier);
        Assert.NotSame(first, SacredCharm_GetRandom(onlyIfNotEquippedOrNotInDrawers: true, favorLockedOnes: true));
        // With no locked charm left to favour, the choice must fall back on a draw, and the index
        // moves.
        foreach (var charm in sacredCharms)
            dict_IsLocked[charm.identifier] = false;
        Assert.NotNull(SacredCharm_GetRandom(onlyIfNotEquippedOrNotInDrawers: true, favorLockedOnes: true));
        Assert.NotEqual(stream, R.Rng_PowerupsAll.stateIndex);
    }

    [Fact]
    public void What_is_unlocked_stays_so_and_is_told_of_once()
    {
        Assert.True(Unlock(CarBattery));
        // The result says whether something was newly unlocked, so the second call gives false.
        Assert.False(Unlock(CarBattery));
        Assert.True(PowerupTriggerAnimController.HasAnimations());
        Assert.DoesNotContain(CarBattery, Data.GameData.inst!.LockedPowerups_GetList());
        Assert.Equal(Color.White, GetPowerup_Quick(CarBattery)!.materialDefault!.Color);

        // In a run with a custom seed nothing is unlocked: the call gives false and the charm
        // stays in the list of locked ones.
        GameplayMaster.instance!._isCustomSeedRun = true;
        Assert.False(Unlock(Button2X));
        Assert.Contains(Button2X, Data.GameData.inst.LockedPowerups_GetList());
    }

    /// <summary>
    /// Both helpers place charms as initialisation calls, the way a loaded run does, and fail the
    /// test if the move is refused.
    /// </summary>
    private static void OnTable(Identifier charm) => Assert.True(Equip(charm, isInitializationCall: true, putInNotBoughtListIfFull: false));

    private static void InDrawer(Identifier charm, int drawer) => Assert.True(PutInDrawer(charm, isInitializationCall: true, drawer));
}
