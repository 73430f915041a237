/*
 * Checks the rules behind the static GameplayData methods: rounds and deadlines, cards, rewards,
 * drawers and the answers without a run. xUnit builds a new instance of the class for each case,
 * so each starts with its own Run, which resets static state and installs a seeded record; Dispose
 * resets it again. Tests write through run.Record, which looks up GameplayData.Instance at each
 * use, and then question the static methods. Only the test of a new deadline needs a HeadlessGame
 * in which time passes.
 */
namespace Quarnvale.Tests;

public sealed class DeadlineTests : IDisposable
{
    private readonly Run run = new();

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(RunModifierScript.Identifier.defaultModifier, 3)]
    [InlineData(RunModifierScript.Identifier.smallRoundsMoreRounds, 7)]
    [InlineData(RunModifierScript.Identifier.oneRoundPerDeadline, 1)]
    public void Rounds_lead_from_deadline_to_deadline(RunModifierScript.Identifier card, int nextRounds)
    {
        run.Record.runModifierPicked = card;
        GameplayData.RoundDeadlineTrail_Increment();
        Assert.Equal((2, 1, 3), Rounds());

        // Paid early: the trail jumps to the deadline.
        GameplayData.RoundDeadlineTrail_Set(GameplayData.RoundOfDeadlineGet());
        // With the trail already at the deadline no old rounds are left over, so the card alone
        // decides the new count. The checkpoint then lets played rounds start from 0: seven more
        // rounds read as (7, 0, 7).
        GameplayData.DeadlineRoundsIncrement();
        GameplayData.RoundDeadlineTrail_AtDeadlineBegin_CheckpointSet();
        Assert.Equal((nextRounds, 0, nextRounds), Rounds());

        static (int, int, int) Rounds() => (
            GameplayData.RoundsLeftToDeadline(), GameplayData.RoundsOfDeadline_PlayedGet(), GameplayData.RoundsOfDeadline_TotalGet());
    }

    [Fact]
    public void A_new_deadline_forgets_what_was_kept_for_the_last_one()
    {
        (string Field, object Next)[] kept =
        [
            (nameof(GameplayData._powerupRage_666Counter), 0),
            (nameof(GameplayData._powerupLimbo_Counter), 0),
            (nameof(GameplayData._powerupSin_DeadlineActivations), 0),
            (nameof(GameplayData._powerupWeirdClock_DeadlineUses), 0),
            (nameof(GameplayData._powerupGigaMushroom_SymbLemonsValue), BigInteger.Zero),
            (nameof(GameplayData._powerupCigarettesPriceIncrease), 0L),
            (nameof(GameplayData._powerupBellPepper_LuckBonus), 0),
            (nameof(GameplayData._powerupGoldenPepper_LuckBonus), 12),
            (nameof(GameplayData._symbModifier_SMult), 0L),
            (nameof(GameplayData._storeRestockExtraCost), BigInteger.Zero),
            (nameof(GameplayData.temporaryDiscount), 0L),
            (nameof(GameplayData._phoneRerollCost), 1L),
            (nameof(GameplayData._phoneRerollsPerformed_PerDeadline), 0L),
            (nameof(GameplayData._phone_abilityAlreadyPickedUp), false),
        ];
        using var game = HeadlessGame.Start().InRoom();
        foreach (var (name, _) in kept)
        {
            var field = typeof(GameplayData).GetField(name)!;
            // Gives each field a value other than the expected one, so that a field left alone
            // shows up. The bool arm leaves the switch without a common type, so each value is
            // boxed in its own type and fits its field. The last arm takes whatever remains for a
            // BigInteger.
            field.SetValue(run.Record, field.GetValue(run.Record) switch { int => 2, long => 2L, bool => true, _ => new BigInteger(2) });
        }
        GameplayData.DepositSet(GameplayData.DebtGet());
        game.RunUntil(ATMScript.DebtClearCutsceneIsPlaying);
        // The wait for the beginning has to come first, since this condition already holds before
        // the cutscene.
        game.RunUntilRead(static () => !ATMScript.DebtClearCutsceneIsPlaying());
        Assert.Equal(kept, kept.Select(entry => (entry.Field, typeof(GameplayData).GetField(entry.Field)!.GetValue(run.Record)!)));
    }

    [Fact]
    public void Special_calls_count_until_an_evil_ability_is_taken()
    {
        run.Record._phone_SpecialCalls_Counter = 4;
        Assert.Equal(3, GameplayData.Phone_Ignored666CallsLevel_DefineAndReturn());
        Assert.Equal(4, GameplayData.Phone_Ignored666CallsLevel_JustGet());
        Assert.True(GameplayData.NineNineNine_IsTime());
        // The special calls stay at 4, so the fall of the level to 0 comes from the evil pick
        // alone.
        run.Record._phone_EvilCallsPicked_Counter = 1;
        Assert.Equal(0, GameplayData.Phone_Ignored666CallsLevel_DefineAndReturn());
        Assert.False(GameplayData.NineNineNine_IsTime());
    }

    [Fact]
    public void Playing_a_plain_card_uses_up_a_copy()
    {
        const RunModifierScript.Identifier Card = RunModifierScript.Identifier.headStart;
        Data.GameData.RunModifier_OwnedCount_Set(Card, 2);
        GameplayData.RunModifier_SetCurrent(Card, setByPlayer: true);
        // Set again, but not by the player: of 2 copies 1 is left and one play is counted, so this
        // call costs nothing and only logs the warning. Run puts the level in front of the text.
        GameplayData.RunModifier_SetCurrent(Card, setByPlayer: false);
        Assert.Equal((1, 1), (Data.GameData.RunModifier_OwnedCount_Get(Card), Data.GameData.RunModifier_PlayedTimes_Get(Card)));
        Assert.Equal(["Warning: Seems like you already set a run modifier. Are you testing stuff?"], run.Logged);

        GameplayData.RunModifier_SetCurrent(RunModifierScript.Identifier.defaultModifier, setByPlayer: true);
        Assert.Equal(-1, Data.GameData.RunModifier_OwnedCount_Get(RunModifierScript.Identifier.defaultModifier));
    }

    [Fact]
    public void The_reward_waits_for_open_drawers_and_the_skeleton()
    {
        // No drawer is open without a room.
        Assert.Equal(4, GameplayData.GetRewardBoxDebtIndex());
        Assert.Equal(RewardBoxScript.RewardKind.DrawerKey0, GameplayData.RewardKind);
        Assert.False(GameplayData.RewardTimeToShowAmmount());
        // One past the reward's index of 4. The debt is then won, but victory also waits for the
        // box and its prize; the three steps below are checked together, not one by one.
        GameplayData.DebtIndexSet(5);
        Assert.True(GameplayData.WinConditionAlreadyAchieved());
        Assert.False(GameplayData.IsInVictoryCondition());
        GameplayData.RewardBoxSetOpened();
        GameplayData.RewardBoxPickupPrize();
        GameplayData.PrizeWasUsedSet();
        Assert.True(GameplayData.IsInVictoryCondition());
        Assert.True(GameplayData.IsInBadEndingCondition(considerKeyState: true));
    }

    [Fact]
    public void Charms_in_open_drawers_turn_into_bones()
    {
        DrawersScript.instance = new DrawersScript();
        foreach (var drawer in new[] { 1, 2, 3 })
            DrawersScript.instance.drawerIsUnlocked[drawer] = true;
        // Drawer 0 is filled but locked, 2 is open but empty. Only 1 and 3 are both open and
        // filled, so only these two hold a skeleton piece after the reset.
        foreach (var drawer in new[] { 0, 1, 3 })
            PowerupScript.array_InDrawer[drawer] = new PowerupScript();
        Data.GameData.inst!.gameplayDataHasSession = true;
        GameplayData.CoinsSet(99);

        Data.GameData.inst.GameplayDataReset(transformSkeletonPieces: true);

        Assert.True(Data.GameData.inst.GameplayDataIsEmpty());
        Assert.Equal(13, GameplayData.CoinsGet());
        Assert.Equal(["undefined", "Skeleton_Arm1", "undefined", "Skeleton_Leg1"], run.Record.drawerPowerups);
    }

    [Fact]
    public void Capacity_stays_on_the_table()
    {
        // Both values lie outside the range that is read back, 1 to 50, so each comes back as the
        // nearer limit.
        GameplayData.MaxEquippablePowerupsSet(0);
        Assert.Equal(1, GameplayData.MaxEquippablePowerupsGet(considerPowerups: true));
        GameplayData.MaxEquippablePowerupsSet(80);
        Assert.Equal(50, GameplayData.MaxEquippablePowerupsGet(considerPowerups: true));
    }

    [Fact]
    public void Without_a_run_questions_have_neutral_answers()
    {
        Data.GameData.inst = null;
        // Without a record the setters must do nothing rather than throw, and the getters fall
        // back on fixed answers: coins read 13, not 5. DebtGet and DebtGetExt(0) have different
        // fallbacks, 75 and 1000.
        GameplayData.CoinsSet(5);
        GameplayData.SpinsLeftAdd(5);
        Assert.Equal(13, GameplayData.CoinsGet());
        Assert.Equal(0, GameplayData.SpinsLeftGet());
        Assert.Equal((75, 1000), ((int)GameplayData.DebtGet(), (int)GameplayData.DebtGetExt(0)));
        Assert.Equal((true, false), (GameplayData.LastBet_IsSmallGet(), GameplayData.LastBet_IsBigGet()));
        Assert.Equal(200, GameplayData.GraftCostMult);
        Assert.Null(GameplayData.LastSurgeryCharmsMaterials_Get());
    }
}
