/*
 * Plays the deed that unlocks each charm, from tables of missions. A row names its charms, an
 * action that leads to one step before the goal, and the last step; Earn runs the rows in order
 * within one game, so what a row leaves behind is there for the next. NewRuns holds charms that
 * come with dying and starting again. Every_mission_is_played_here compares the three tables with
 * the game's own list, so a charm outside the base set and the sacred ones fails the test until it
 * has a row. Spins go through the grid field, which the rigged machine reads.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using Card = Quarnvale.RunModifierScript.Identifier;
using Charm = Quarnvale.PowerupScript.Identifier;
using Kind = Quarnvale.SymbolScript.Kind;
using Mission = (Quarnvale.PowerupScript.Identifier[] Charms, System.Action AlmostDone, System.Action LastStep);

namespace Quarnvale.Tests;

/// <summary>What has to be done for each charm that a new player hasn't got.</summary>
public sealed class MissionTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
    /// <summary>
    /// Written by Spin and read by the lambda that Spins_earn_charms gives to Rig, so it must be
    /// set before the machine spins.
    /// </summary>
    private string grid = CharmTable.Nothing;
    /// <summary>
    /// While true, the handler in Spins_earn_charms puts a modifier on the top left symbol of each
    /// spin. SpinModified switches it on and off.
    /// </summary>
    private bool isFirstSymbolModified;

    /// <summary>Each row is a run, and what it begins with for the first time.</summary>
    private static (Action LastRun, Charm[] Charms)[] NewRuns =>
    [
        (Nothing, []),
        (Nothing, []),
        (Nothing, [Ankh]),
        (Nothing, []),
        (Nothing, [OneTrickPony]),
        (static () => DrawersScript.Unlock(3), [DearDiary, Dice_4, GeneralModCharm_Clicker, GeneralModCharm_ThriskBellBattery, GeneralModCharm_CrystalSphere]),
        (static () => DrawersScript.Unlock(1), [DiscA, DiscB, DiscC, Dice_6, PlayingCard_HeartsAce, PlayingCard_ClubsAce, PlayingCard_DiamondsAce, PlayingCard_SpadesAce]),
        (static () => DrawersScript.Unlock(0), [Cigarettes, CrowBar, ShoppingCart, VineSoupShroom]),
        (static () => DrawersScript.Unlock(2), [AbstractPainting, BrokenCalculator, Dice_20, FideltyCard, GiantShroom, Jimbo]),
        (static () => Progress.doorOpenedCounter = 1, [Depression, EyeJar, LocomotiveDiesel, LocomotiveSteam, MusicTape, Nose, Pareidolia, PotatoPower]),
        (static () => Data.GameData.RunModifier_WonTimes_Set(Card.bigDebt, 1), [ConsolationPrize]),
        (static () => Progress.goodEndingCounter = 1, [WeirdClock]),
    ];

    /// <summary>Each row first goes up to one step before the end.</summary>
    private Mission[] InTheRoom =>
    [
        ([Calendar], () => Progress.UnlockSteps_Calendar = 29, () => game.PayFirstDebt(coins: 200)),
        ([TheCollector], CollectCards, OpenPack),

        // These are noticed once in a run, so nothing above may earn them.
        ([Wallet], () => HaveTickets(29), () => HaveTickets(30)),
        ([EvilDeal, PossessedPhone], () => Risk666(0.069f), () => Risk666(0.07f)),
        ([ExpiredMedicines, GoldenHand_MidasTouch, RingBell], () => RaiseBells(to: 999), () => RaiseBells(to: 1000)),

        ([CarBattery], () => CharmTable.Take(RingBell), PressRedButton),
        ([Button2X], PressRedButton, PressRedButton),
        ([ElectricityCounter], () => Progress.UnlockSteps_ElectricityCounter = 49, PressRedButton),
        ([Cross], () => Progress.UnlockSteps_Cross = 99, PressRedButton),
        ([CrankGenerator], () => Progress.UnlockSteps_CrankGenerator = 49, () => RedButtonScript.RestoreCharges(1)),
        ([SuperCapacitor], () => Progress.UnlockSteps_SuperCapacitor = 199, () => RedButtonScript.RestoreCharges(1)),

        ([ThrisksLandPatch], () => Progress.UnlockSteps_ThrisksLandPatch = 49, TakeAndThrowAway),
        ([Hole_Romboid], () => Progress.UnlockSteps_Vorago = 99, TakeAndThrowAway),
        ([Sardines], () => Progress.UnlockSteps_Sardines = 199, TakeAndThrowAway),
        ([DarkLotus], () => Progress.UnlockSteps_DarkLotus = 199, TakeAndThrowAway),
        ([PoopBeetle], () => Progress.UnlockSteps_DungBeetleStercoRaro = 299, TakeAndThrowAway),

        ([RedCrystal], () => Buy(HornChilyRed), () => Buy(HornChilyRed)),
        ([FortuneCookie], () => Progress.UnlockSteps_FortuneCookie = 9, () => Buy(HornChilyRed)),
        ([FortuneChanneler], () => Progress.UnlockSteps_FortuneChanneler = 99, () => Buy(HornChilyRed)),
        ([HorseShoeGold], () => Progress.UnlockSteps_HorseShoeGold = 6, () => Buy(HorseShoe)),
        ([GrattaEVinci_ScratchAndWin], () => Progress.UnlockSteps_ScratchAndWin = 24, () => Buy(SymbolInstant_Lemon)),
        ([PhotoBook], () => Progress.UnlockSteps_PhotoBook = 49, () => Buy(SymbolInstant_Lemon)),
        ([Hole_Circle], () => Progress.UnlockSteps_Abyssu = 99, () => Buy(ThriskVoucher)),
        ([ThriskBell], () => { Run.stats_RestocksPerformed = 28; Restock(); }, Restock),

        ([HouseContract], Nothing, TakeFavour),
        ([CardboardHouse], Nothing, () => CharmTable.Take(HouseContract)),
        ([Hole_Cross], () => Progress.UnlockSteps_Barathrum = 99, TakeFavour),
        ([ChastityBelt], PhoneScript.ResetForDeadline, () => { Call(asksForOthers: false); PhoneScript.ResetForDeadline(); }),
        ([VoiceMailTape], () => Progress.UnlockSteps_VoiceMail = 49, () => Call(asksForOthers: true)),

        ([PissJar], Nothing, () => Use(WCScript.ActionType.piss)),
        ([PoopJar], Nothing, () => Use(WCScript.ActionType.poop)),
    ];

    /// <summary>
    /// Grids are three lines of five letters. The first step often differs from the last by a
    /// single cell or count: DLL$D becomes DLLLD, or 665 steps are set and one spin makes 666.
    /// Necklace has two rows because two kinds of grid earn it, and Earn locks it again in between.
    /// The counter of modified lemons is also moved by cherries, that of bells by T and that of
    /// sevens by D and $, so the rows use these letters too. BookOfShadows needs 666 in the last
    /// spin, hence spinsLeft 1 and then 0.
    /// </summary>
    private Mission[] AtTheMachine =>
    [
        ([FruitBasket], () => Spin("LLLBT DLL$D LLLTB"), () => Spin("LLLBT DLLLD LLLTB")),
        ([Necklace], () => Spin("LCLCL DDDDB LCLCL"), () => Spin("LCLCL DDDDD LCLCL")),
        ([Necklace], () => Spin("LCLCL 77777 LCLCL"), () => Spin("CL$LC L$C$L $TLT$")),
        ([Painkillers], () => Progress.UnlockSteps_PainKillers = 49, () => Spin(CharmTable.ThreeLemons)),
        ([Baphomet], () => Progress.UnlockSteps_Baphomet = 665, () => Spin("TCLCT BLTLC LLLLL")),
        ([YellowStar], () => Progress.UnlockSteps_YellowStar = 9, () => Spin(CharmTable.FifteenLemons)),
        ([RottenPepper], () => Progress.UnlockSteps_RottenPepper = 19, () => Spin(CharmTable.FifteenLemons)),
        ([BellPepper], () => Progress.UnlockSteps_BellPepper = 29, () => Spin("BBBBB BBBBB BBBBB")),
        ([GoldenPepper], () => Progress.UnlockSteps_GoldenPepper = 29, () => Spin("DDDDD DDDDD DDDDD")),

        ([LuckyCatFat], () => Progress.UnlockSteps_LuckyCatFat = 49, () => SpinWith(LuckyCat, CharmTable.FifteenLemons)),
        ([LuckyCatSwole], () => Progress.UnlockSteps_LuckyCatSwole = 24, () => SpinWith(LuckyCatFat, CharmTable.FifteenLemons)),
        ([HamsaUpside], () => Progress.UnlockSteps_HamsaUpside = 99, () => SpinWith(HamsaInverted, CharmTable.Nothing)),
        ([AncientCoin], () => (Progress.UnlockSteps_AncientCoin, GameplayData.RndActivationFailsafe_FakeCoin) = (99, 9), () => SpinWith(FakeCoin, CharmTable.Nothing)),

        ([SevenSinsStone], () => SpinModified('7', times: 6), () => SpinModified('7')),
        ([PuppetPersonalTrainer], () => Run.stats_ModifiedLemonTriggeredTimes = 14, () => SpinModified('C')),
        ([Boardgame_C_Dealer], () => Run.stats_ModifiedLemonTriggeredTimes = 28, () => SpinModified('L')),
        ([PuppetElectrician], () => Run.stats_ModifiedBellTriggeredTimes = 14, () => SpinModified('T')),
        ([Boardgame_M_Capitalist], () => Run.stats_ModifiedBellTriggeredTimes = 28, () => SpinModified('B')),
        ([PuppetFortuneTeller], () => Run.stats_ModifiedSevenTriggeredTimes = 14, () => SpinModified('D')),
        ([GoldenKingMida], () => Run.stats_ModifiedSevenTriggeredTimes = 28, () => SpinModified('$')),

        ([Boardgame_C_Bricks], () => HaveScored(Kind.lemon, 49), () => SpinModified('L')),
        ([Boardgame_M_Carriola], () => HaveScored(Kind.lemon, 499), () => SpinModified('L')),
        ([Boardgame_C_Wood], () => HaveScored(Kind.cherry, 49), () => SpinModified('C')),
        ([Boardgame_M_Shoe], () => HaveScored(Kind.cherry, 499), () => SpinModified('C')),
        ([Boardgame_M_Ditale], () => HaveScored(Kind.thrisk, 49), () => SpinModified('T')),
        ([Boardgame_C_Sheep], () => HaveScored(Kind.thrisk, 499), () => SpinModified('T')),
        ([Boardgame_M_FerroDaStiro], () => HaveScored(Kind.bell, 49), () => SpinModified('B')),
        ([Boardgame_C_Wheat], () => HaveScored(Kind.bell, 499), () => SpinModified('B')),
        ([Boardgame_C_Stone, Boardgame_M_Car], () => HaveScored(Kind.diamond, 999), () => SpinModified('D')),
        ([Boardgame_C_Harbor, Boardgame_M_Ship], () => HaveScored(Kind.coins, 999), () => SpinModified('$')),
        ([Boardgame_C_Thief, Boardgame_M_Hat], () => HaveScored(Kind.seven, 999), () => SpinModified('7')),

        ([HornDevil], () => Run.sixSixSixSeen = 2, () => See666()),
        ([Necronomicon], () => Run.sixSixSixSeen = 4, () => See666()),
        ([BookOfShadows], () => See666(spinsLeft: 1), () => See666(spinsLeft: 0)),
        ([MysticalTomato, RitualBell, CrystalSkull], () => See666(earned: 999_999), () => See666(earned: 1_000_000)),
        ([Gabibbh], () => See666(earned: 99_999_999), () => See666(earned: 100_000_000)),
        ([Rosary], () => { Progress.UnlockSteps_Rosary = 9; CharmTable.Take(HolyBible); }, () => See666()),
    ];

    /// <summary>
    /// Looked up at each use, so the action of a row works on the data that is current when it
    /// runs.
    /// </summary>
    private static Data.GameData Progress => Data.game!;

    private static GameplayData Run => GameplayData.Instance!;

    /// <summary>
    /// Earn checks game.Errors itself, after its last row.
    /// </summary>
    public void Dispose() => game.Dispose();

    /// <summary>But for those of the sacred charms, which callers give.</summary>
    [Fact]
    public void Every_mission_is_played_here() => Assert.Equal(
        all.Where(static charm => !charm.IsBaseSet() && charm.archetype != Archetype.sacred).Select(static charm => charm.identifier).Order(),
        InTheRoom.Concat(AtTheMachine).SelectMany(static mission => mission.Charms).Concat(NewRuns.SelectMany(static run => run.Charms)).Distinct().Order());

    /// <summary>
    /// These rows share one game without a round begun. RingBell, taken for CarBattery, stays on
    /// the table for the rows after it that press the red button, so moving or removing that row
    /// affects them.
    /// </summary>
    [Fact]
    public void Deeds_in_the_room_earn_charms() => Earn(InTheRoom);

    [Fact]
    public void Spins_earn_charms()
    {
        game.BeginRound();
        CharmTable.Rig(() => grid);
        // Subscribed once for the whole table; the flag decides at each spin whether it acts.
        Round.Machine.OnScoreEvaluationBegin += () =>
        {
            // The symbol is replaced by its own kind, so the pattern stays and only the modifier
            // is new. The cast needs Round.Letters to be in the order of Kind. An empty grid has
            // no first letter, so the flag must be off for one, as it is in See666.
            if (isFirstSymbolModified)
                SlotMachineScript.Symbol_ReplaceVisible((Kind)Round.Letters.IndexOf(grid[0]), SymbolScript.Modifier.SMult, 0, 0, false);
        };
        Earn(AtTheMachine);
    }

    [Fact]
    public void New_runs_begin_with_what_the_last_ones_have_earned()
    {
        // The order of rows matters, since a row stands for one more run: Ankh comes after the
        // third death and OneTrickPony after the fifth, with no other deed.
        foreach (var (lastRun, charms) in NewRuns)
        {
            // A copy from before the death, as the difference from the list afterwards shows what
            // was unlocked.
            var locked = Progress.LockedPowerups_GetList().ToArray();
            lastRun();
            GameplayMaster.DieTry(GameplayMaster.DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
            game.FallIntoNextRun();
            game.InRoom();
            // Both sides are sorted, so order doesn't count, but the sets must match: a charm that
            // comes a run too early or too late fails here.
            Assert.Equal(charms.Order(), locked.Except(Progress.LockedPowerups_GetList()).Order());
        }
    }

    private void Earn(Mission[] missions)
    {
        foreach (var (charms, almostDone, lastStep) in missions)
        {
            // Missions before may have earned them by the way.
            foreach (var charm in charms)
                dict_IsLocked[charm] = true;
            // From here the charms must still be locked and, where GoalOf finds a goal, exactly
            // one step short. Without a goal ?? 1 stands in, and only the lock is checked. The
            // charm is part of both tuples so that a failure names it.
            almostDone();
            foreach (var charm in charms)
                Assert.Equal((charm, false, 1), (charm, IsUnlocked(charm), GoalOf(charm)?.Missing() ?? 1));
            lastStep();
            foreach (var charm in charms)
                Assert.Equal((charm, true), (charm, IsUnlocked(charm)));
        }
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// For rows that need no preparation, and for runs in which dying is enough. CharmTable isn't
    /// imported statically here, so a plain Nothing is this method and the grid without patterns is
    /// CharmTable.Nothing.
    /// </summary>
    private static void Nothing() { }

    private static void PressRedButton()
    {
        // Charges are refilled first, so that the press works however many were used by rows
        // before. Refilling also moves the counters of CrankGenerator and SuperCapacitor, which is
        // why their rows set the count just before the last step.
        RedButtonScript.RestoreCharges(9);
        RedButtonScript.instance!.Press();
    }

    /// <summary>
    /// Serves five missions, each with its own counter of charms thrown away; the row sets the one
    /// that it is about to complete.
    /// </summary>
    private static void TakeAndThrowAway()
    {
        CharmTable.Take(HorseShoe);
        ThrowAway(HorseShoe, isInitializationCall: false);
    }

    private static void Buy(Charm charm)
    {
        GameplayData.ThriskTicketsSet(20);
        // Puts the charm into the first slot whatever the store offers, and refreshes the costs
        // before buying. The 20 tickets are set anew for each purchase, so earlier spending
        // doesn't matter.
        StoreCapsuleScript.storePowerups[0] = GetPowerup_Quick(charm);
        StoreCapsuleScript.RefreshCostTextAll();
        Assert.Equal(StoreCapsuleScript.BuyResult.Success, StoreCapsuleScript.BuyTry(0));
        // A charm that stays on the table is thrown away, which keeps places free and lets the
        // same one be bought again, as the RedCrystal row does. Those used up on purchase aren't
        // equipped and are left out.
        if (IsEquipped_Quick(charm))
            ThrowAway(charm, isInitializationCall: false);
    }

    private static void Restock()
    {
        // A free restock is granted first, so the purchase can't fail for want of coins. The
        // ThriskBell row starts at 28, restocks to 29 and completes 30 with its last step.
        GameplayData.StoreFreeRestocksSet(1);
        Assert.Equal(StoreCapsuleScript.BuyResult.Success, StoreCapsuleScript.BuyTry(StoreCapsuleScript.REFRESH_STORE_ID));
    }

    private static void TakeFavour() => AbilityScript.AbilityGet(AbilityScript.Identifier.extraSpace)!.Pick();

    /// <summary>
    /// Answers a phone call with the mouse. Asking for other offers is a click on button 1 before
    /// one is chosen with button 0, and the method returns once the phone is closed.
    /// </summary>
    private void Call(bool asksForOthers)
    {
        GameplayMaster.FCall_Phone_Pickup();
        game.Run(seconds: 1.5);
        if (asksForOthers)
            Click(1);
        Click(0);
        game.RunUntil(static () => !PhoneUiScript.IsEnabled());

        void Click(int button)
        {
            game.PointAt(Sight.Of(PhoneUiButton.allButtons[button]));
            game.Press(Controls.MouseElement.LeftButton);
            // Gives the phone time to react before the next click or check.
            game.Run(seconds: 1);
        }
    }

    private void Use(WCScript.ActionType action)
    {
        WCScript.StartAction(action);
        // The action goes on over several frames, so the mission can be checked only after it has
        // ended.
        game.RunUntil(static () => !WCScript.IsPerformingAction());
    }

    /// <summary>
    /// A new amount isn't noticed at once, so just over a second has to pass. Risk666 and
    /// RaiseBells wait for the same reason.
    /// </summary>
    private void HaveTickets(long tickets)
    {
        GameplayData.ThriskTicketsSet(tickets);
        game.Run(seconds: 1.1);
    }

    private void Risk666(float chance)
    {
        Run._666Chance = chance;
        game.Run(seconds: 1.1);
    }

    private void RaiseBells(int to)
    {
        // The basic value is taken off, so that basic and extra together make exactly the amount
        // asked for, 999 and then 1000.
        GameplayData.Symbol_CoinsValueExtra_Set(Kind.bell, to - GameplayData.Symbol_CoinsValue_GetBasic(Kind.bell));
        game.Run(seconds: 1.1);
    }

    private static void CollectCards()
    {
        // Starts after defaultModifier and stops before count, so both are left out. Owning the
        // cards at foil level 2 completes nothing yet; OpenPack is what makes the game take
        // notice.
        for (var card = Card.defaultModifier + 1; card < Card.count; card++)
        {
            CardRun.Own(card);
            Data.GameData.RunModifier_FoilLevel_Set(card, 2);
        }
    }

    private void OpenPack()
    {
        MemoryPackDealUI.DealPropose();
        // Waits for the question first. The next wait is for no question being asked, which would
        // be true at once if it hadn't appeared.
        game.RunUntilRead(DialogueScript.IsAskingQuestion);
        game.RunUntilSkipped(static () => !DialogueScript.IsAskingQuestion());
        game.RunUntilSkipped(static () => !MemoryPackDealUI.IsDealRunnning());
    }

    private void Spin(string symbols, int spinsLeft = 3)
    {
        grid = symbols;
        // One more than asked for, because the spin itself uses one: spinsLeft 0 sets 1 and makes
        // this the last spin. Setting it for each spin also keeps the round from running out in
        // the middle of the table.
        GameplayData.SpinsLeftSet(spinsLeft + 1);
        game.Spin();
    }

    private void SpinWith(Charm charm, string symbols)
    {
        CharmTable.Take(charm);
        // Played as the last spin, the one in which HamsaInverted fires. The charm goes afterwards
        // so that it can't act in later rows.
        Spin(symbols, spinsLeft: 0);
        ThrowAway(charm, isInitializationCall: false);
    }

    private void SpinModified(char symbol, int times = 1)
    {
        isFirstSymbolModified = true;
        // The line of three starts at the top left, where the handler puts the modifier, so the
        // modified symbol is part of a scored pattern: 'L' gives LLLCB TBTBT CDCDC.
        for (; times > 0; times--)
            Spin($"{symbol}{symbol}{symbol}CB TBTBT CDCDC");
        isFirstSymbolModified = false;
    }

    private void HaveScored(Kind symbol, long times)
    {
        Data.GameData.Tracker_ModSymbolsCounter_Set(symbol, times);
        // A spin without patterns lets the game see the count while it adds nothing to it, so the
        // goal stays one step away.
        Spin(CharmTable.Nothing);
    }

    private void See666(int spinsLeft = 3, int earned = 0)
    {
        // Raises the debt to the lowest index at which 666 can come.
        Run.debtIndex = GameplayData.SixSixSix_GetMinimumDebtIndex();
        GameplayData.CoinsSet(earned);
        GameplayData.RoundEarnedCoinsSet(earned);
        // The booking counts the spins that remain afterwards, the same number that is passed to
        // Spin. The two must agree, or 666 would fall on another spin.
        GameplayData.SixSixSix_BookedSpinSet(spinsLeft);
        Spin("", spinsLeft);
    }
}
