/*
 * Checks what the store offers, what it charges, what it refuses and what a reopened game finds in
 * it. Open starts a game with a fixed seed, so offers can be compared as text through OnSale; Put
 * places a chosen charm where chance would not. The offer, the charms and the run's data are
 * static, so a game has to be open before any helper is called and is disposed before the next one
 * opens. Tests of saving open two games in turn on one TemporaryFolder.
 */
using static Quarnvale.StoreCapsuleScript;
using Card = Quarnvale.RunModifierScript.Identifier;
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class StoreTests
{
    /// <summary>
    /// Charms and their costs from the first capsule to the fourth, as OnSale writes them. They
    /// follow from the seed in Open, so a change to the pool of charms or to the number of random
    /// draws changes them too.
    /// </summary>
    private const string Opening = "HornChilyGreen 2, Mushrooms 2, Hourglass 3, SymbolInstant_Thrisk 3";
    private const string Second = "HornChilyGreen 2, Mushrooms 2, HamsaInverted 3, SymbolInstant_Treasure 4";
    private const string Third = "ToyTrain 1, HornChilyGreen 2, Mushrooms 2, GoldenSymbol_Bell 3";

    private static readonly Charm[] Starters =
        [Charm.FakeCoin, Charm.CatTreats, Charm.HornChilyRed, Charm.HornChilyGreen, Charm.HamsaInverted, Charm.ToyTrain];

    [Fact]
    public void A_seed_always_fills_the_store_alike_also_after_a_pause()
    {
        // Declared outside both games, so the saved files outlast the first and are removed after
        // the second.
        using var folder = new TemporaryFolder();
        using (var game = Open(folder))
        {
            Assert.Equal(Opening, OnSale());
            Restocks(3, Second);
            Quit(game);
        }
        using (var game = Open(folder))
        {
            // The same offer is not enough: the next restock must also bring what an uninterrupted
            // game would have brought, so the state of the random numbers has to be saved as well.
            Assert.Equal(Second, OnSale());
            Restocks(4, Third);
            // Tuples are evaluated from left to right, so the cost is read before the purchase
            // raises it. The run starts with 13 coins; 3, 4 and 5 leave 1, too little for another
            // restock.
            Assert.Equal((5, BuyResult.Success), (RestockCost_Get(), BuyTry(REFRESH_STORE_ID)));
            Assert.Equal((1, BuyResult.NotEnoughCurrency), (GameplayData.CoinsGet(), BuyTry(REFRESH_STORE_ID)));
            Assert.Empty(game.Errors);
        }

        static void Restocks(int price, string offer)
        {
            Assert.Equal((price, BuyResult.Success), (RestockCost_Get(), BuyTry(REFRESH_STORE_ID)));
            Assert.Equal(offer, OnSale());
        }
    }

    [Fact]
    public void What_is_bought_and_thrown_away_comes_back()
    {
        using var game = Open();
        Put(0, Charm.HornChilyGreen);
        Assert.Equal(BuyResult.Success, BuyTry(0));
        Assert.Equal(0, GameplayData.ThriskTicketsGet());
        // No tickets are left either, so this result shows that an empty capsule is noticed before
        // the price is looked at.
        Assert.Equal(BuyResult.Empty, BuyTry(0));
        // Throwing the charm away makes it available again, and the very next restock offers it.
        PowerupScript.ThrowAway(Charm.HornChilyGreen, isInitializationCall: false);
        BuyTry(REFRESH_STORE_ID);
        Assert.Equal("ToyTrain 1, HornChilyGreen 2, SymbolInstant_Cherry 2, SymbolInstant_Treasure 4", OnSale());
    }

    [Fact]
    public void A_late_restock_costs_what_its_label_says_whatever_happens_to_the_debt()
    {
        using var game = Open();
        GameplayData.DebtIndexSet(10);
        game.Step();
        var before = Label(REFRESH_STORE_ID);
        // Changes the debt behind the label's back. One step must rewrite the label, and it must
        // then agree with the cost that a purchase would take.
        GameplayData.Powerup_Limbo_PercIncr *= 3;
        game.Step();
        Assert.NotEqual(before, Label(REFRESH_STORE_ID));
        Assert.StartsWith(RestockCost_Get().ToStringSmart(), Label(REFRESH_STORE_ID));
    }

    /// <summary>Whatever was played before in the same evening.</summary>
    [Fact]
    public void Every_run_begins_with_a_charm_for_beginners()
    {
        using var game = Open();
        // The runs follow each other without a new game, so whatever one leaves behind is there
        // for the next.
        for (var seed = 0; seed < 200; seed++)
        {
            GameplayData.SeedInitSpecific(seed);
            InitializeAll(isNewGame: true, refreshPlacement: false);
            Assert.Contains(storePowerups, charm => Starters.Contains(charm!.identifier));
        }
        // After two hundred other runs the seed must still give the opening offer of a fresh game;
        // anything carried over would show here.
        GameplayData.SeedInitSpecific(12345);
        InitializeAll(isNewGame: true, refreshPlacement: false);
        Assert.Equal(Opening, OnSale());
    }

    [Fact]
    public void A_fraud_pays_half_and_restocks_get_dearer()
    {
        using var game = Open();
        PowerupScript.Equip(Charm._666_Fraud, isInitializationCall: false, putInNotBoughtListIfFull: false);
        GameplayData.DebtIndexSet(4);
        GameplayData.CoinsSet(1000);
        // The prices rise by a tenth, rounded down: 165 leads to 181.5 and so to 181, which leads
        // to 199.1 and so to 199.
        foreach (var price in (int[])[150, 165, 181, 199])
            Assert.Equal((price, BuyResult.Success), (RestockCost_Get(), BuyTry(REFRESH_STORE_ID)));
        Assert.Equal(1000 - 150 - 165 - 181 - 199, GameplayData.CoinsGet());

        GameplayData.StoreFreeRestocksSet(2);
        Assert.Equal("Free (2)", Label(REFRESH_STORE_ID));
        BuyTry(REFRESH_STORE_ID);
        // The free restock counts as performed but not as bought, so the two statistics part: 5
        // against 4.
        Assert.Equal(("Free (1)", 4, 5), (Label(REFRESH_STORE_ID), GameplayData.Stats_RestocksBoughtGet(), GameplayData.Stats_RestocksPerformedGet()));
        Put(0, Charm.MoneyBriefCase);
        // The discount takes the whole price away, which the label writes as a word instead of 0.
        GameplayData.StoreTemporaryDiscountAdd(5, refreshStoreText: true);
        Assert.Equal("Free", Label(0));
    }

    /// <summary>Cigarettes save the game while they are handed over.</summary>
    [Fact]
    public void A_charm_that_saves_is_paid_by_then()
    {
        using var folder = new TemporaryFolder();
        using (var game = Open(folder))
        {
            GameplayData.ThriskTicketsSet(10);
            AbilityScript.Pick(AbilityScript.Identifier.discount1);
            // The purchase runs before the tickets are read, so these are the numbers after
            // paying: the charm costs 0, then 2, then 3.
            foreach (var ticketsLeft in (int[])[10, 8, 5])
            {
                Put(0, Charm.Cigarettes);
                Assert.Equal((BuyResult.Success, ticketsLeft), (BuyTry(0), GameplayData.ThriskTicketsGet()));
            }
            Quit(game);
        }
        // Finding 8 here would mean that the last purchase was saved before its 3 tickets were
        // taken.
        using (Open(folder))
            Assert.Equal(5, GameplayData.ThriskTicketsGet());
    }

    /// <summary>The card that always sells the same fish doesn't put it back on the counter when the game is opened again.</summary>
    [Fact]
    public void A_pause_restocks_nothing()
    {
        using var folder = new TemporaryFolder();
        using (var game = Open(folder))
        {
            PowerupScript.Unlock(Charm.Sardines);
            GameplayData.RunModifier_SetCurrent(Card.Graft_StuckInARoutine, setByPlayer: true);
            // The card acts when the store restocks, so the fish appears in the first capsule only
            // after this call.
            BuyTry(REFRESH_STORE_ID);
            GameplayData.ThriskTicketsSet(100);
            Assert.Equal((Charm.Sardines, BuyResult.Success), (storePowerups[0]!.identifier, BuyTry(0)));
            // Thrown away, the fish could be offered again, so an empty store after reopening
            // shows that loading isn't treated as a restock.
            PowerupScript.ThrowAway(Charm.Sardines, isInitializationCall: false);
            RestockSave();
            Quit(game);
        }
        using (Open(folder))
            Assert.All(storePowerups, Assert.Null);
    }

    /// <summary>Nobody closes the game; it just ends.</summary>
    [Fact]
    public void A_purchase_outlives_the_program()
    {
        using var folder = new TemporaryFolder();
        using (var game = Open(folder))
        {
            Put(0, Charm.HornChilyGreen);
            Assert.Equal((BuyResult.Success, 0), (BuyTry(0), GameplayData.ThriskTicketsGet()));
            // Quit is left out on purpose: two seconds of play must be enough for the purchase to
            // reach the disk. Charm and payment are then checked together, since one without the
            // other would be a gift or a loss.
            game.Run(seconds: 2);
        }
        using (Open(folder))
            Assert.Equal((true, 0), (PowerupScript.IsEquipped_Quick(Charm.HornChilyGreen), GameplayData.ThriskTicketsGet()));
    }

    [Fact]
    public void What_is_refused_costs_nothing()
    {
        using var game = Open();
        Put(2, Charm.Hourglass);
        var offer = OnSale();
        // The hourglass costs 3 and the player has 2 tickets.
        Assert.Equal(BuyResult.NotEnoughCurrency, BuyTry(2));
        // These seven fill the inventory. The charm in the first capsule costs 2 and could be paid
        // for, so the full inventory is the sole reason for the refusal.
        foreach (var charm in (Charm[])[Charm.ThriskPot, Charm.Rorschach, Charm.DiscA, Charm.RedCrystal, Charm.Pentacle, Charm.Stonks, Charm.Wallet])
            PowerupScript.Equip(charm, isInitializationCall: false, putInNotBoughtListIfFull: false);
        Assert.Equal((BuyResult.InventoryFull, 2), (BuyTry(0), GameplayData.ThriskTicketsGet()));
        Assert.Equal(offer, OnSale());
        Assert.Empty(game.Errors);
        // There is no capsule 9. The call reports two errors and takes no ticket, which is why the
        // check for no errors stands before it.
        BuyTry(9);
        Assert.Equal((2, 2), (game.Errors.Count, GameplayData.ThriskTicketsGet()));
    }

    [Fact]
    public void Only_what_exists_is_put_back_on_sale()
    {
        using var game = Open();
        // Places are kept: the second name stays in the second capsule, the unusable ones leave
        // theirs empty, and the repeated HorseShoe is dropped because a charm can be on sale once.
        GameplayData.Instance!.storePowerups = ["Wolf", "HorseShoe", "nonsense", "HorseShoe"];
        InitializeAll(isNewGame: false, refreshPlacement: true);
        Assert.Equal([null, Charm.HorseShoe, null, null], storePowerups.Select(static charm => charm?.identifier));
        Assert.Equal("Empty", Label(0));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_card_nails_the_last_capsule_shut()
    {
        using var game = Open().InRoom();
        GameplayData.RunModifier_SetCurrent(Card.smallerStore, setByPlayer: false);
        game.Step();
        Assert.True(GetStoreCapsuleById(3)!.woodenPlanksHolder!.ActiveInHierarchy);
        // The planks are seen after one step, but the offer changes with the restock, which fills
        // three capsules and passes over the fourth.
        BuyTry(REFRESH_STORE_ID);
        Assert.Equal([true, true, true, false], storePowerups.Select(static charm => charm.Exists()));
        Assert.Equal(BuyResult.Empty, BuyTry(3));
    }

    /// <summary>Two charms of one price change places when a cheaper one passes them.</summary>
    [Fact]
    public void Cheap_charms_stand_on_the_left()
    {
        using var game = Open();
        // ToyTrain at 1 changes places with Hourglass at 3, which thereby lands behind
        // HamsaInverted, also at 3. A sort that keeps equal prices in order would give another
        // result.
        var offer = Array.ConvertAll([Charm.Hourglass, Charm.HamsaInverted, Charm.ToyTrain, Charm.SymbolInstant_Treasure], PowerupScript.GetPowerup_Quick);
        Restock(isFirstRestockOfDeadline: true, refreshPlacement: true, offer, isLoadingFromFile: false, saveAfterRestock: false);
        Assert.Equal("ToyTrain 1, HamsaInverted 3, Hourglass 3, SymbolInstant_Treasure 4", OnSale());
    }

    [Fact]
    public void What_rises_again_is_on_sale_however_rare_it_is()
    {
        using var game = Open();
        PowerupScript.dict_IsLocked.Clear();
        // Picks four legendary charms that the store may stock at all, one for each capsule, so
        // that their return can't fail for another reason.
        Charm[] rare = [.. PowerupScript.all.Select(static charm => charm.identifier).Where(static charm =>
            PowerupScript.GetPowerup_Quick(charm)!.IsLegendary() && !PowerupIsForbiddenToRestock(charm, true, true)).Take(4)];
        Array.ForEach(rare, GameplayData.PowerupResurrection_AddCharm);
        Restock(isFirstRestockOfDeadline: true, refreshPlacement: true, null, isLoadingFromFile: false, saveAfterRestock: false);
        // Both sides are sorted, because the store arranges its charms by price and not in the
        // order in which they were added.
        Assert.Equal(rare.Order(), storePowerups.Select(static charm => charm!.identifier).Order());
    }

    /// <summary>That card empties the store before anybody can buy.</summary>
    [Fact]
    public void What_rises_again_into_an_emptied_store_comes_with_the_next_restock()
    {
        using var game = Open().InRoom();
        GameplayData.RunModifier_SetCurrent(Card.phoneEnhancer, setByPlayer: false);
        GameplayData.PowerupResurrection_AddCharm(Charm.HorseShoe);
        // The new deadline restocks the store and the card empties it at once. The returning charm
        // must not be used up by that, or the restock below could not bring it.
        GameplayMaster.FCall_DebtNext(increaseRoundsAsWell: true, lastDemoDeadline: false);
        Assert.All(storePowerups, Assert.Null);
        GameplayData.StoreFreeRestocksSet(1);
        BuyTry(REFRESH_STORE_ID);
        Assert.Contains(storePowerups, static charm => charm?.identifier == Charm.HorseShoe);
    }

    /// <summary>Also along the row, where one stands half before the next.</summary>
    [Fact]
    public void Whoever_points_at_a_charm_means_no_other()
    {
        using var game = Open().InRoom();
        var capsules = Enumerable.Range(0, 4).Select(static id => GetStoreCapsuleById(id)!);
        var hits = new RayHit[10];
        foreach (var eye in (ReadOnlySpan<Vector3>)[new(-2, 6, -1.5f), new(-2, 6, 0.9f), new(-2, 6, 3.5f)])
            foreach (var capsule in capsules)
            {
                var charm = capsule.Transform.Point(new(0, 0.5f, 0));
                // The cross product with the upward direction points sideways as seen from the
                // eye. At a length of 0.2 it gives rays just left and right of the charm's middle.
                var aside = Vector3.Normalize(Vector3.Cross(charm - eye, Vector3.UnitY)) * 0.2f;
                foreach (var point in (ReadOnlySpan<Vector3>)[charm - aside, charm, charm + aside])
                {
                    // The array is used for all rays, so without a hit its first place would still
                    // show the result of an earlier one.
                    Assert.NotEqual(0, Pointing.Cast(new(eye, Vector3.Normalize(point - eye)), 20, hits));
                    Assert.Equal(capsule.GameObject, hits[0].Collider.GameObject);
                }
            }
    }

    [Fact]
    public void Who_gets_the_same_tin_every_day_neednt_have_earned_it()
    {
        using var game = Open().InRoom();
        GameplayData.RunModifier_SetCurrent(Card.Graft_StuckInARoutine, setByPlayer: false);
        // Makes sure that the charm is still locked, so that its appearance below is the card's
        // doing.
        Assert.False(PowerupScript.IsUnlocked(Charm.Sardines));
        BuyTry(REFRESH_STORE_ID);
        Assert.Equal([Charm.Sardines, null, null, null], storePowerups.Select(static charm => charm?.identifier));
        game.Step();
        Assert.Equal(Color.White, storePowerups[0]!.materialDefault!.Color);
        Assert.Equal(BuyResult.Success, BuyTry(0));
        // The charm is now the player's, and the card puts nothing else in its place.
        BuyTry(REFRESH_STORE_ID);
        Assert.All(storePowerups, Assert.Null);
    }

    /// <summary>The store ends its search when there is nothing to find, and doesn't sell what the player already has.</summary>
    [Fact]
    public void Only_what_the_player_may_have_is_on_sale()
    {
        using var game = Open();
        // Leaves two charms unlocked. HorseShoe is then equipped and also marked for return, and
        // neither the free capsules nor the mark may bring it back on sale.
        foreach (var charm in PowerupScript.all)
            PowerupScript.dict_IsLocked[charm.identifier] = charm.identifier is not (Charm.HorseShoe or Charm.LuckyCat);
        PowerupScript.Equip(Charm.HorseShoe, isInitializationCall: false, putInNotBoughtListIfFull: false);
        GameplayData.PowerupResurrection_AddCharm(Charm.HorseShoe);
        BuyTry(REFRESH_STORE_ID);
        Assert.Equal(Charm.LuckyCat, Assert.Single(storePowerups, static charm => charm.Exists())!.identifier);

        // Now no charm is left to draw. A search that insists on filling the capsules would not
        // come back from the next call.
        PowerupScript.dict_IsLocked[Charm.LuckyCat] = true;
        BuyTry(REFRESH_STORE_ID);
        Assert.All(storePowerups, Assert.Null);
        Assert.Empty(game.Errors);
    }

    /// <summary>Also where a place before it has to be filled first.</summary>
    [Fact]
    public void What_stays_on_sale_isnt_drawn_again()
    {
        using var game = Open();
        foreach (var charm in PowerupScript.all)
            PowerupScript.dict_IsLocked[charm.identifier] = charm.identifier is not (Charm.HorseShoe or Charm.LuckyCat);
        // The draw is random, so it is repeated. The first place is filled while HorseShoe waits
        // in the second, and a draw that overlooked it could take it twice.
        for (var i = 0; i < 20; i++)
        {
            Restock(isFirstRestockOfDeadline: true, refreshPlacement: false, [null, PowerupScript.GetPowerup_Quick(Charm.HorseShoe)], isLoadingFromFile: false, saveAfterRestock: false);
            Assert.Equal([Charm.HorseShoe, Charm.LuckyCat], storePowerups.Where(static charm => charm.Exists()).Select(static charm => charm!.identifier).Order());
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Either_device_alone_buys_and_restocks(bool byGamepad)
    {
        using var game = Open().InRoom();
        Put(0, Charm.HornChilyGreen);
        game.Run(seconds: 0.6);
        AimAt(0);
        Assert.StartsWith("Buy: 2", PromptGuideScript.instance!.text!.Text);
        Assert.Equal((true, storePowerups[0]!.NameGet(true, true, true)), (InspectorScript.IsEnabled(), InspectorScript.instance!.titleText!.Text));
        Select();
        Assert.True(PowerupScript.IsEquipped_Quick(Charm.HornChilyGreen));
        Assert.False(InspectorScript.IsEnabled());
        // The pointer still rests on the capsule just emptied, so the prompt has to change without
        // a new aim.
        Assert.StartsWith("Nothing", PromptGuideScript.instance.text.Text);

        AimAt(REFRESH_STORE_ID);
        Assert.StartsWith("Restock: 3", PromptGuideScript.instance.text.Text);
        Select();
        // The restock took 3 of the 13 coins; the charm before it was paid in tickets.
        Assert.Equal(10, GameplayData.CoinsGet());
        Assert.All(storePowerups, static charm => Assert.True(charm.Exists()));
        Assert.Empty(game.Errors);

        // As a player does: turns until the thing is in the middle.
        void AimAt(int capsule)
        {
            var place = RoomPlan.StoreCapsule(capsule).FocusPoint;
            game.RunUntil(() => TurnTo(place), atMostSeconds: 10);
            // A stick keeps its position until it is moved again, so without this the view would
            // go on turning past the target.
            Turn(Vector2.Zero);
            game.Run(seconds: 0.3);
        }

        bool TurnTo(Vector3 place)
        {
            var eye = CameraGame.firstInstance!.Transform;
            // The inverse rotation brings the direction into the camera's own space, where X and Y
            // tell how far the place lies off the middle. Dividing by the length makes this
            // independent of the distance.
            var way = Vector3.Transform(place - eye.Position, Quaternion.Inverse(eye.Rotation));
            var missing = new Vector2(way.X, way.Y) / way.Length();
            // Keeps the direction and limits the strength: 0.02 becomes 0.15, so the last bit
            // doesn't take ages, and 0.8 becomes 0.5, so the turn doesn't shoot past.
            Turn(missing / missing.Length() * Math.Clamp(missing.Length(), 0.15f, 0.5f));
            // A place straight behind the camera also has hardly any X and Y, so it must lie in
            // front as well.
            return missing.Length() < 0.04f && way.Z > 0;
        }

        void Turn(Vector2 push)
        {
            if (byGamepad)
            {
                // Doubling turns the limits 0.15 and 0.5 into 0.3 and a full 1 on the stick; the
                // mouse moves by 9 to 30 instead.
                game.Input.Move(Controls.JoystickElement.RightStickX, push.X * 2);
                game.Input.Move(Controls.JoystickElement.RightStickY, push.Y * 2);
            }
            else
            {
                game.Input.MoveBy(push * 60);
            }
        }

        void Select()
        {
            if (byGamepad)
                game.Press(Controls.JoystickSelectionButton_GetByPlatform());
            else
                game.Press(Controls.MouseElement.LeftButton);
        }
    }

    /// <summary>
    /// Without a folder nothing is meant to be shared with another game; with one, a second call
    /// finds what the first has saved.
    /// </summary>
    private static HeadlessGame Open(string? folder = null) =>
        HeadlessGame.Start(new() { Seed = 12345, Scene = Level.SceneIndex.Game, DataFolder = folder });

    private static void Quit(HeadlessGame game)
    {
        // Quit is a request. The game has to run on until it has really ended, so that its last
        // work is done before the caller disposes of it.
        Application.Quit();
        game.RunUntil(static () => Application.HasQuit);
    }

    private static void Put(int door, Charm charm)
    {
        // Goes past the random draw, the locks and the payment. The labels have to be refreshed by
        // hand, as no restock does it.
        storePowerups[door] = PowerupScript.GetPowerup_Quick(charm);
        RefreshCostTextAll();
    }

    private static string Label(int capsule) => GetStoreCapsuleById(capsule)!.costText!.Text;

    /// <summary>
    /// The index in the list is also the capsule's number, so the cost comes from the capsule in
    /// which the charm stands; an empty one is written as a dash.
    /// </summary>
    private static string OnSale() => string.Join(", ", storePowerups.Select(
        static (charm, door) => charm.Exists() ? $"{charm.identifier} {GetStoreCapsuleById(door)!.GetCapsuleCost()}" : "-"));
}
