/*
 * Checks when the reward box opens, what its monitor demands, what outlasts a restart and how the
 * door key displays bones. Some tests pay at the ATM, others jump ahead with DebtIndexSet and
 * DepositSet. Payments and the opening play in the cutscene phase, so the tests wait for
 * GetGamePhase to change before they touch the box. Level.Restart followed by FallIntoNextRun
 * leads into the next run, in which the saved state is compared.
 */
using static Quarnvale.GameplayMaster;
using Charm = Quarnvale.PowerupScript.Identifier;
using Kind = Quarnvale.RewardBoxScript.RewardKind;

namespace Quarnvale.Tests;

public sealed class RewardBoxTests
{
    /// <summary>
    /// Looked up at each use, because tests go on using it after Level.Restart and need the
    /// instance of that moment.
    /// </summary>
    private static RewardBoxScript Box => RewardBoxScript.instance!;

    /// <summary>One payment earlier it names its price.</summary>
    [Fact]
    public void The_fifth_payment_opens_the_box()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        var rang = 0;
        for (var payment = 1; payment <= 5; payment++)
        {
            Assert.False(RewardBoxScript.IsOpened());
            Assert.Equal(payment < 5, Box.monitorText!.Text == "???");
            // Twice the debt, so that money can't be what stops a deposit. The loop tries again
            // until the cutscene begins, and waits in between while a dialogue or the flashing
            // prompt blocks deposits.
            GameplayData.CoinsSet(GameplayData.DebtGet() * 2);
            while (GetGamePhase() != GamePhase.cutscene)
            {
                FCall_DepositTry();
                game.RunUntilRead(static () => !DialogueScript.IsEnabled() && !PromptGuideScript.PreventDepositDuringFlashing());
                game.Step();
            }
            if (payment < 5)
                game.RunUntilRead(() =>
                {
                    // Counts checks of the condition at which the alarm rings, not seconds. The
                    // range below holds for the first four payments together; the fifth is left
                    // out because its cutscene contains the opening.
                    rang += AlarmRewardBox.IsRinging() ? 1 : 0;
                    return GetGamePhase() != GamePhase.cutscene;
                });
        }
        Assert.InRange(rang, 55, 65);
        Assert.False(AlarmRewardBox.instance!.light!.GameObject.ActiveSelf);

        game.RunUntilRead(static () => RewardBoxScript.IsOpening());
        // A hit is the moment at which the door arrives at its open angle. Comparing with the
        // previous angle counts a door that rests there once.
        var (begin, hits, last) = (Tick.PassedTime, new List<float>(), 0f);
        game.RunUntil(() =>
        {
            var angle = Box.doorTr!.LocalEulerAngles.Y;
            if (angle == RewardBoxScript.doorOpenedEulers.Y && last != angle)
                hits.Add(Tick.PassedTime - begin);
            last = angle;
            return !RewardBoxScript.IsOpening();
        });
        Assert.Equal(3, hits.Count);
        // The door reaches its open angle about 2.5, 3.5 and 4 seconds after the start, so it has
        // to fall back twice in between.
        Assert.All(hits.Zip([2.5f, 3.5f, 4]), static hit => Assert.Equal(hit.Second, hit.First, 0.1f));

        game.RunUntilRead(static () => GetGamePhase() != GamePhase.cutscene);
        Assert.True(RewardBoxScript.HasPrize());
        FCall_RewardBoxPickTry();
        Assert.True(DrawersScript.IsInConditionToUnlock());
        Assert.StartsWith("<s>> ", Box.monitorText!.Text);

        // A run that goes on finds the box as it was left.
        Level.Restart();
        game.FallIntoNextRun();
        // The restored reward kind is the sign that the box has been set up again. It must then
        // stand open at once, without a second opening and without the prize already taken.
        game.RunUntil(static () => RewardBoxScript.GetRewardKind() == Kind.DrawerKey0);
        Assert.Equal((true, false, false), (RewardBoxScript.IsOpened(), RewardBoxScript.IsOpening(), RewardBoxScript.HasPrize()));
        Assert.Equal(RewardBoxScript.doorOpenedEulers, Box.doorTr!.LocalEulerAngles);
        Assert.Empty(game.Errors);
    }

    /// <summary>Some charms multiply a debt that has already been named.</summary>
    [Fact]
    public void The_box_asks_for_what_is_owed()
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.DebtIndexSet(4);
        RewardBoxScript.RefreshText_ToDeadlineDebtToReach();
        // Raised after the monitor's text was written, so a single step has to bring monitor and
        // ATM to the new sum.
        GameplayData.Powerup_Limbo_PercIncr = 300;
        game.Step();
        Assert.StartsWith("> 37,500", Box.monitorText!.Text);
        Assert.StartsWith("37,500", ATMScript.instance!.textReachCoins!.Text);
    }

    /// <summary>Its key opens a drawer more, and the next run's box opens later.</summary>
    [Theory]
    [InlineData(0, 4)]
    [InlineData(3, 7)]
    public void An_opened_box_keeps_its_deadline(int drawers, int debtIndex)
    {
        using var game = HeadlessGame.Start().InRoom();
        // Unlocks the drawers before the restart, so the next run starts with them: with none the
        // box opens at debt index 4, with three at 7.
        Array.Fill(Data.game!.drawersUnlocked, true, 0, drawers);
        GoOn();
        GameplayData.DebtIndexSet(debtIndex);
        GameplayData.DepositSet(GameplayData.DebtGet());
        game.RunUntilRead(static () => RewardBoxScript.IsOpened() && GetGamePhase() == GamePhase.preparation);
        FCall_RewardBoxPickTry();
        // Remembered before another drawer opens. Since the number of drawers decides the
        // deadline, a price worked out afresh after the restart would differ.
        var price = Box.monitorText!.Text;
        // Drawers count from 0, so with three unlocked this index means the fourth. The save has
        // to be finished before GoOn restarts.
        FCall_DrawerOpenTry(drawers);
        game.WaitFor(Data.SaveGame(Data.GameSavingReason.debug));
        GoOn();
        Assert.Equal((drawers + 1, price), (DrawersScript.GetDrawersUnlockedNum(), Box.monitorText!.Text));

        void GoOn()
        {
            Level.Restart();
            game.FallIntoNextRun();
            game.InRoom();
        }
    }

    /// <summary>The box with the door's key opens only for whoever has the whole skeleton, in each run anew.</summary>
    [Fact]
    public void Bones_left_by_a_death_open_no_box_in_the_next_run()
    {
        using var game = CardRun.Start(drawers: 4).InRoom();
        // All five bones are held in the first run only. The same debt index in the next run must
        // therefore not make the box name its price.
        CharmTable.Take(Charm.Skeleton_Head, Charm.Skeleton_Arm1, Charm.Skeleton_Arm2, Charm.Skeleton_Leg1, Charm.Skeleton_Leg2);
        GameplayData.DebtIndexSet(7);
        RewardBoxScript.RefreshText_ToDeadlineDebtToReach();
        DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        game.FallIntoNextRun();
        game.InRoom();
        GameplayData.DebtIndexSet(7);
        Assert.False(GameplayData.RewardTimeToShowAmmount());
    }

    [Fact]
    public void The_door_key_counts_bones_and_shows_what_waits_outside()
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.RewardKind = Kind.DoorKey;
        GameplayData.SkeletonIsCompletedSet();
        RewardBoxScript.Initialize(isNewGame: false);
        for (var bones = 0; bones < 5; bones++)
        {
            game.Step();
            // Split returns one piece more than there are matches, hence the 1 taken off. With two
            // bones the text has two full and three empty signs.
            Assert.Equal((bones, 5 - bones), (Box.doorKeyBonesText!.Text.Split("BoneFull").Length - 1, Box.doorKeyBonesText.Text.Split("BoneEmpty").Length - 1));
            Assert.Equal(Box.doorKeyMaterial_Default, Box.doorKeyMeshRenderer!.Material);
            PowerupScript.list_EquippedSkeleton.Add(new() { identifier = (PowerupScript.Identifier)bones, archetype = PowerupScript.Archetype.skeleton });
        }
        // The fifth bone was added at the end of the last pass, so this is the first step that
        // sees a complete skeleton.
        game.Step();
        Assert.Equal((Box.doorKeyMaterial_Evil, false), (Box.doorKeyMeshRenderer!.Material, Box.doorKeyHolyEffect!.ActiveSelf));
        // With the skeleton unchanged, this counter alone turns the key from evil to good and
        // switches the effect on.
        GameplayData.Instance!._phone_SpecialCalls_Counter = 9;
        game.Step();
        Assert.Equal((Box.doorKeyMaterial_Good, true), (Box.doorKeyMeshRenderer.Material, Box.doorKeyHolyEffect.ActiveSelf));
    }
}
