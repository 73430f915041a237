/*
 * Follows charms as they move between the table, the drawers, the store and the list of those not
 * bought, and through a save and a restart. Most tests make a move with Equip, PutInDrawer_Quick
 * or ThrowAway and then compare the lists of PowerupScript with the transforms the charms hang on.
 * GoOn saves, loads and restarts the room, optionally altering the loaded run in between. Worth
 * takes a reading of the run's values, so that the state before and after such a restart can be
 * compared.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class CharmMovesTests : IDisposable
{
    /// <summary>
    /// Exactly as many charms as the table holds at the start: all seven are accepted and an eighth
    /// is refused. They are of the normal kind, so list_EquippedNormal shows them in this order.
    /// </summary>
    private static readonly Identifier[] Seven = [ThriskPot, Rorschach, DiscA, RedCrystal, Pentacle, Stonks, Wallet];

    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_eighth_charm_is_refused_and_changes_nothing()
    {
        Assert.All(Seven, static charm => Assert.True(Equip(charm)));
        // The refusal returns false, leaves the Ankh among the charms not bought, and tells the
        // player by a dialogue and a sound.
        Assert.False(Equip(Ankh));
        Assert.Equal(Seven, list_EquippedNormal.Select(Name));
        Assert.True(IsNotBought(Ankh));
        Assert.True(DialogueScript.IsEnabled());
        Assert.True(Sound.IsPlaying("SoundMenuError"));

        // The leave to ignore the limit lasts for one call, whatever comes of it.
        EquipFlag_IgnoreSpaceCondition();
        // Wolf has no charm to be found, so this call fails for a reason other than space. It
        // still uses up the leave, and the Ankh is refused right after it.
        Assert.False(Equip(Wolf));
        Assert.False(Equip(Ankh));
        EquipFlag_IgnoreSpaceCondition();
        Assert.True(Equip(Ankh));
        Assert.Equal(8, list_EquippedNormal.Count);
    }

    [Fact]
    public void Charms_close_up_when_one_of_them_leaves()
    {
        foreach (var charm in Seven[..4])
            Equip(charm);
        Assert.True(ThrowAway(Seven[1], false));
        Assert.Equal([Seven[0], Seven[2], Seven[3]], list_EquippedNormal.Select(Name));
        // The index in the list is also the number of the stand. With the second of four charms
        // gone, the remaining three must hang on stands 0, 1 and 2 without a gap.
        for (var place = 0; place < 3; place++)
            Assert.Equal(ItemOrganizerScript.GetOrganizerTransform(place), list_EquippedNormal[place].Transform.Parent);
        // A charm thrown away joins the end of the list of those not bought.
        Assert.Equal(Seven[1], list_NotBought[^1].identifier);
        Assert.Empty(game.Errors);
    }

    /// <summary>Whoever knows the charms by their places finds them again.</summary>
    [Fact]
    public void The_others_keep_their_order_and_move_by_one_stand_at_most()
    {
        foreach (var charm in Seven)
            Equip(charm);
        // Gives the charms time to settle on their stands, so the places noted next are resting
        // places.
        game.Run(seconds: 1);
        var before = Places();
        ThrowAway(Seven[2], false);
        game.Step();
        // One step after the throw nobody has moved yet: the places are the old ones with the
        // third left out.
        Assert.Equal([.. before[..2], .. before[3..]], Places());

        game.RunUntil(static () => !PowerupTriggerAnimController.HasAnimations(), atMostSeconds: 60);
        game.Run(seconds: 2);
        // The distance between two neighbours is one stand, and it serves as the unit for the
        // checks below.
        var (after, stand) = (Places(), before[1] - before[0]);
        for (var i = 0; i < after.Length; i++)
        {
            Assert.Equal(after[0] + i * stand, after[i], 0.01f);
            // Charms 0 and 1 kept their index, while those behind the gap moved up by one. The
            // charm now at 3, for example, was at 4 before, so it is compared with before[4].
            Assert.InRange(Math.Abs(after[i] - before[i < 2 ? i : i + 1]), 0, stand + 0.01f);
        }

        // Along the table, from left to right.
        static float[] Places() => [.. list_EquippedNormal.Select(
            static charm => MathF.Round(ItemOrganizerScript.instance!.Transform.InversePoint(charm.Transform.Position).X, 2))];
    }

    [Fact]
    public void A_charm_that_acts_at_once_needs_no_room_and_is_never_owned()
    {
        // The table is full from here on, so the two calls to Equip below could not succeed if
        // these charms needed a stand.
        foreach (var charm in Seven)
            Equip(charm);
        DrawersScript.instance!.drawerIsUnlocked[1] = true;
        // One charm waits in the store and the other in a drawer, so both ways of leaving a place
        // are covered. Drawer 1 is the one unlocked, which is why the CrowBar is looked for there.
        StoreCapsuleScript.storePowerups[2] = GetPowerup_Quick(MoneyBriefCase);
        Assert.True(PutInDrawer_Quick(CrowBar));

        Assert.True(Equip(MoneyBriefCase));
        Assert.True(Equip(CrowBar));
        Assert.Null(StoreCapsuleScript.storePowerups[2]);
        Assert.Null(array_InDrawer[1]);
        foreach (var used in (Identifier[])[MoneyBriefCase, CrowBar])
            Assert.Equal((true, false, false), (IsNotBought(used), IsEquipped_Quick(used), IsInDrawer_Quick(used)));
    }

    [Fact]
    public void A_charm_on_sale_that_comes_in_another_way_leaves_the_store()
    {
        DrawersScript.instance!.drawerIsUnlocked[0] = true;
        var (onTable, inDrawer) = (GetPowerup_Quick(_666_Sloth)!, GetPowerup_Quick(Ankh)!);
        (StoreCapsuleScript.storePowerups[0], StoreCapsuleScript.storePowerups[1]) = (onTable, inDrawer);
        // The labels are written while both charms are on sale. Without this the check of the
        // emptied labels could pass on texts that had never shown a price.
        StoreCapsuleScript.RefreshCostTextAll();
        Assert.True(Equip(_666_Sloth));
        Assert.True(PutInDrawer_Quick(Ankh));
        Assert.Equal(
            (ItemOrganizerScript.GetOrganizerTransform(0), ItemOrganizerScript.GetDrawerTransform(0)),
            (onTable.Transform.Parent, inDrawer.Transform.Parent));
        // Whichever way a charm comes in, its place in the store must become null, or the same
        // charm would be both owned and on sale.
        Assert.All(StoreCapsuleScript.storePowerups[..2], Assert.Null);
        var emptyLabel = StoreCapsuleScript.GetStoreCapsuleById(1)!.costText!.Text;
        Assert.Equal(emptyLabel, StoreCapsuleScript.GetStoreCapsuleById(0)!.costText!.Text);
        Assert.DoesNotContain(Strings.TEXT_SPRITE_THRISK_TICKET, emptyLabel);
    }

    [Fact]
    public void Only_a_drawer_that_is_open_to_charms_takes_one()
    {
        Assert.False(PutInDrawer_Quick(Ankh));
        Assert.True(DialogueScript.IsEnabled());
        DrawersScript.instance!.drawerIsUnlocked[1] = DrawersScript.instance.drawerIsUnlocked[3] = true;
        // Drawers 1 and 3 are open, but the call names 2, so it is refused and no other drawer is
        // taken instead.
        Assert.False(PutInDrawer(Ankh, false, 2));
        Equip(Ankh);
        Assert.True(PutInDrawer(Ankh, false, 3));
        // IsInDrawer gives the number of the drawer, while IsInDrawer_Quick gives just yes or no.
        Assert.Equal((3, false, true), (IsInDrawer(Ankh), IsEquipped(Ankh), IsInDrawer_Quick(Ankh)));
        Assert.False(GetPowerup_Quick(Ankh)!.diegeticMenuElement!.Enabled);
        // Equipping moves the charm out of the drawer as well, so its place there must be empty
        // afterwards.
        Assert.True(Equip(Ankh));
        Assert.Null(array_InDrawer[3]);
    }

    [Fact]
    public void A_record_player_in_the_drawer_plays_the_record_once()
    {
        DrawersScript.instance!.drawerIsUnlocked[2] = true;
        // The record player stands in drawer 2, the one unlocked above, so the disc lands beside
        // it.
        DrawersScript.SetEasterEgg(disableOthers: true, DrawersScript.EasterEgg.VynilPlayer, 2);
        DrawersScript.hasSeenEasterEgg = true;
        PutInDrawer_Quick(DiscA);
        // The record player is used up as soon as the disc goes in, which is why the record plays
        // once.
        Assert.False(DrawersScript.HasEasterEgg(2));
        game.Run(seconds: 5);
        Assert.Equal((true, false), (Music.IsPlaying("OstDemoTrailer"), Music.IsPlaying("SoundtrackLoopAmbience1")));
        // The ambience returns by itself when the record is over. The 300 seconds are an upper
        // limit, not its length.
        game.RunUntil(static () => Music.IsPlaying("SoundtrackLoopAmbience1"), atMostSeconds: 300);
    }

    [Fact]
    public void Everybody_learns_of_a_move_in_order_and_a_failure_stays_alone()
    {
        var heard = new List<string>();
        var charm = GetPowerup_Quick(Ankh)!;
        // This handler fails on purpose. The handlers for any equip must still be called, and the
        // failure must end up as a single entry in the game's errors.
        charm.onEquip = _ => throw new InvalidOperationException("a charm");
        charm.onUnequip = Hear("unequip");
        charm.onThrowAway = Hear("throw away");
        onEquipStatic += Hear("any equip");
        onUnequipStatic += Hear("any unequip");
        onThrowAwayStatic += Hear("any throw away");

        Equip(Ankh);
        ThrowAway(Ankh, false);
        // On a throw the charm's own handlers for both events come first, then the static ones,
        // with unequip before throw away in each pair.
        Assert.Equal(["any equip", "unequip", "throw away", "any unequip", "any throw away"], heard);
        Assert.Single(game.Errors);

        heard.Clear();
        SuppressThrowAwayLogic();
        // The Ankh is no longer equipped, so this throw fails, but it spends the suppression. The
        // next equip and throw are therefore heard in full, with five entries.
        Assert.False(ThrowAway(Ankh, false));
        Equip(Ankh);
        ThrowAway(Ankh, false);
        Assert.Equal(5, heard.Count);

        heard.Clear();
        Equip(Ankh);
        SuppressThrowAwayLogic();
        ThrowAway(Ankh, false);
        // The suppression silences the static handlers alone; the charm's own ones still run.
        Assert.Equal(["any equip", "unequip", "throw away"], heard);

        PowerupEvent Hear(string what) => _ => heard.Add(what);
    }

    [Fact]
    public void Ingredients_are_banned_exactly_while_their_graft_is_owned()
    {
        DrawersScript.instance!.drawerIsUnlocked[0] = true;
        var (graft, ingredient) = (_Graft_BlackPepper, GetPowerup_Quick(HornChilyRed)!);
        // The second round starts from what the first one left, so a reason that was not removed
        // would show up here.
        for (var round = 0; round < 2; round++)
        {
            Assert.Empty(ingredient.bannedReasons);
            Equip(graft);
            Assert.Single(ingredient.bannedReasons);
            // Moving between table and drawer keeps the graft owned, so the count of reasons must
            // stay at one: neither dropped on the way nor added twice.
            PutInDrawer_Quick(graft);
            Assert.Single(ingredient.bannedReasons);
            Equip(graft);
            Assert.Single(ingredient.bannedReasons);
            ThrowAway(graft, false);
        }
        Assert.Empty(ingredient.bannedReasons);
    }

    [Fact]
    public void A_saved_run_puts_back_what_it_can_and_the_next_save_is_clean()
    {
        foreach (var charm in Seven)
            Equip(charm);
        // The eighth charm goes beyond the limit on purpose. Loading has to put it back without a
        // refusal.
        EquipFlag_IgnoreSpaceCondition();
        Equip(Ankh);
        Equip(Skeleton_Leg1);
        DrawersScript.Unlock(2);
        PutInDrawer_Quick(Rosary);
        GoOn();
        Assert.Equal([.. Seven, Ankh], list_EquippedNormal.Select(Name));
        Assert.Equal([Skeleton_Leg1], list_EquippedSkeleton.Select(Name));
        // Ten charms are owned, eight on the table, one bone and one in the drawer, so the others
        // make up the list of those not bought.
        Assert.Equal((2, all.Count - 10), (IsInDrawer(Rosary), list_NotBought.Count));
        Assert.Empty(game.Errors);

        // The damaged list has 50 entries, 7 written out and 43 nulls. Unreadable names,
        // "undefined" and null are passed over silently, while the missing Wolf and the second
        // LuckyCat are each reported. The good entries keep their order.
        GoOn(static run => run.equippedPowerups = ["Gibberish", "LuckyCat", "Wolf", "LuckyCat", "undefined", null, "Ankh", .. new string?[43]]);
        Assert.Equal([LuckyCat, Ankh], list_EquippedNormal.Select(Name));
        Assert.Equal(
            ["PowerupScript: Equip: Powerup not found! Identifier: Wolf", "PowerupScript: Equip: Powerup already equipped! Identifier: LuckyCat"],
            game.Errors);

        // Sixty names are more than a saved run keeps. Only the first 50 come back, in their
        // order.
        var many = all.Where(static charm => charm is { isInstantPowerup: false, category: Category.normal }).Select(Name).Take(60).ToArray();
        GoOn(run =>
        {
            run.equippedPowerups = [.. many.Select(static charm => charm.ToString())];
            run.Load_Format();
        });
        Assert.Equal(many[..50], list_EquippedNormal.Select(Name));
        // Going on once more without damage shows that the shortened run was saved in good form.
        // The two errors counted below are still those of the damaged list.
        GoOn();
        Assert.Equal(many[..50], list_EquippedNormal.Select(Name));
        Assert.Equal(2, game.Errors.Count);
    }

    [Fact]
    public void Going_on_with_a_run_pays_no_bonus_twice()
    {
        Equip(HorseShoe);
        // Three restarts in a row must leave the value at 2. If loading paid the bonus of the
        // equipped charm on top of a saved one, it would grow with the rounds.
        for (var time = 0; time < 3; time++)
        {
            GoOn();
            Assert.Equal(2, GameplayData.ActivationLuckGet());
        }
    }

    [Fact]
    public void Whatever_a_table_of_charms_is_worth_it_is_worth_when_the_run_goes_on()
    {
        var charms = all.Where(static charm => charm is { isInstantPowerup: false, category: Category.normal, identifier: not _Graft_Apocalypse });
        GameplayData.ThriskTicketsAdd(77, addToStats: false);
        // The identifiers are copied into an array before the loop, because GoOn restarts the room
        // while the loop is still running. Tables of 50 match the number of charms a saved run
        // keeps.
        foreach (var table in charms.Select(Name).Chunk(50).ToArray())
        {
            foreach (var charm in table)
            {
                // The leave holds for one call, so it is asked for again before each charm.
                EquipFlag_IgnoreSpaceCondition();
                Equip(charm);
            }
            var before = Worth();
            // Two restarts also catch a value that comes through the first load unharmed but is
            // then saved wrongly.
            GoOn();
            GoOn();
            Assert.Equal(before, Worth());
            // Holes give back what they keep.
            while (list_EquippedNormal.Count > 0)
                ThrowAway(list_EquippedNormal[0].identifier, false);
        }
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Collects labelled values so that two readings can be compared entry by entry, and a failed
    /// comparison names the value that differs. Boxed numbers are compared by value, so readings
    /// from different rooms can be equal.
    /// </summary>
    private static List<(string What, object Much)> Worth()
    {
        List<(string, object)> worth =
        [
            ("readiness to fire", GameplayData.ActivationLuckGet()),
            ("symbols multiplier", GameplayData.AllSymbolsMultiplierGet(considerPowerups: true)),
            ("patterns multiplier", GameplayData.AllPatternsMultiplierGet(considerPowerups: true)),
            ("places", GameplayData.MaxEquippablePowerupsGet(considerPowerups: true)),
            ("interest", GameplayData.InterestRateGet()),
            ("chance of 666", GameplayData.SixSixSix_ChanceGet(considerMaximum: false)),
            ("spins", GameplayData.ExtraSpinsGet(usePowerups: true)),
            ("debt", GameplayData.DebtGet()),
            ("coins", GameplayData.CoinsGet()),
            ("tickets", GameplayData.ThriskTicketsGet()),
            ("free restocks", GameplayData.StoreFreeRestocksGet()),
            ("favours", GameplayData.PhoneAbilitiesNumber_Get()),
            ("firings", GameplayData.RedButtonActivationsMultiplierGet(considerPowerups: true, imActuallyTriggering: false)),
        ];
        foreach (var kind in GameplayData.SymbolsAvailable_GetAll(sanityCheck: true))
        {
            worth.Add(($"value of {kind}", GameplayData.Symbol_CoinsOverallValue_Get(kind)));
            worth.Add(($"chance of {kind}", GameplayData.Symbol_Chance_Get(kind, considerPowerups: true, considerScratchAndWin: true)));
        }
        foreach (var kind in GameplayData.PatternsAvailable_GetAll())
            worth.Add(($"value of {kind}", GameplayData.Pattern_ValueOverall_Get(kind, includePowerups: true)));
        return worth;
    }

    /// <summary>
    /// A method of this class is found before one brought in by the static using, so Equip(charm)
    /// in these tests means this one: an ordinary move, not an initialisation.
    /// </summary>
    private static bool Equip(Identifier charm) => PowerupScript.Equip(charm, false, false);

    private static Identifier Name(PowerupScript charm) => charm.identifier;

    /// <summary>Saves, reads the save back, and starts the room anew.</summary>
    private void GoOn(Action<GameplayData>? damage = null)
    {
        game.WaitFor(Data.SaveGame(Data.GameSavingReason.newGame));
        game.WaitFor(Data.LoadGame(0, forceLoadSameFile: true));
        // The run is altered after it was loaded and before the room restarts, so the new room is
        // built from the altered run.
        damage?.Invoke(GameplayData.Instance!);
        // The old master is remembered because it still exists when the restart is asked for.
        // Waiting merely for a master and some charms could end at once, in the old room.
        var room = GameplayMaster.instance;
        Level.Restart();
        game.RunUntil(() => GameplayMaster.instance.Exists() && GameplayMaster.instance != room && all.Count > 0);
    }
}
