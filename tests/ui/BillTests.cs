/*
 * Lets a run end in a headless game and reads the bill that StatsScript then shows. Die brings
 * about the death and returns once the bill is enabled; one test opens the bill directly instead.
 * From there the tests move time on with Run, RunUntil or Step and look at the labels through
 * Bill. Bill reads a static instance, so it is of use only while a started game is in its room.
 */
using static Quarnvale.Controls;
using static Quarnvale.GameplayMaster;
using Ability = Quarnvale.AbilityScript.Identifier;

namespace Quarnvale.Tests;

public sealed class BillTests
{
    private static StatsScript Bill => StatsScript.instance!;

    [Fact]
    public void A_fall_is_followed_by_the_bill_step_by_step()
    {
        using var game = HeadlessGame.Start().InRoom();
        // 3725 seconds are 62 * 60 + 5, so the bill has to read 62' 05": minutes don't turn into
        // hours, and seconds take two digits.
        GameplayData.Instance!.stats_PlayTime_Seconds = 3725;
        GameplayData.Instance.phoneAbilitiesPickHistory.AddRange(Ability.ticketsPlus5, Ability.extraSpace);
        // One more than four full rows of five, so that the last row holds a single charm.
        Equip(21);
        Die(game);
        game.Run(seconds: 0.2);
        Assert.Contains("Fallen due", Bill.statsText!.Text);
        Assert.Contains("62' 05\"", Bill.statsText.Text);
        Assert.Equal((1, 0f), (Bill.statsText.Color.A, Bill.charmsTitleText!.Color.A));

        // Seconds since the bill opened add up: at 1.9 the charms' title is still hidden, at 2.5
        // it is opaque.
        game.Run(seconds: 1.7);
        Assert.Equal(0, Bill.charmsTitleText.Color.A);
        game.Run(seconds: 0.6);
        Assert.Equal(1, Bill.charmsTitleText.Color.A);
        Assert.Equal(2, Bill.phoneAbilitiesArea!.ChildCount);
        // Charms of one row share their height. GroupBy keeps the order in which heights first
        // turn up, so the counts come in the order of the children.
        var rows = Enumerable.Range(0, Bill.charmsArea!.ChildCount).GroupBy(i => Bill.charmsArea.Child(i).LocalPosition.Y).Select(static row => row.Count());
        Assert.Equal([5, 5, 5, 5, 1], rows);
        Assert.False(Bill.promptText!.GameObject.ActiveSelf);

        game.Run(seconds: 1.8);
        Assert.True(Bill.promptText.GameObject.ActiveSelf);
        Assert.Equal(Translation.Get("TOOLTIP_0"), Bill.tooltipText!.GameObject.Get<Label>()!.Text);
        // Without a press the bill stays, even for half a minute.
        game.Run(seconds: 30);
        Assert.True(StatsScript.IsEnabled());
        game.Press(KeyboardElement.Return);
        game.RunUntil(static () => !StatsScript.IsEnabled(), atMostSeconds: 1.6);
        game.RunUntil(static () => Level.CurrentSceneIndex == Level.SceneIndex.Loading, atMostSeconds: 2);
        Assert.Empty(game.Errors);
    }

    /// <summary>Whoever hammers a button still sees each part for a moment.</summary>
    [Theory]
    [InlineData("mouse")]
    [InlineData("gamepad")]
    [InlineData("finger")]
    public void Nobody_skips_it_by_accident(string device)
    {
        using var game = HeadlessGame.Start(new() { Platform = device == "finger" ? PlatformMaster.PlatformKind.Android : null }).InRoom();
        Tap();
        Die(game);
        var opened = Clock.Time;
        for (var frame = 0; Level.CurrentSceneIndex == Level.SceneIndex.Game; frame++)
        {
            // Fails the test if the bill never lets go, where the loop would otherwise run for
            // ever.
            Assert.InRange(frame, 0, 300);
            Tap();
            if (frame == 0)
                Assert.Equal((0f, 0f), (Bill.noCharmsText!.Color.A, Bill.noPhoneText!.Color.A));
        }
        // The lower bound is the point: a tap every second frame can't get through sooner.
        Assert.InRange(Clock.Time - opened, 2.8, 4.5);
        Assert.Empty(game.Errors);

        void Tap()
        {
            var finger = -1;
            if (device == "mouse")
                game.Input.Press(MouseElement.LeftButton);
            else if (device == "gamepad")
                game.Input.Press(JoystickSelectionButton_GetByPlatform());
            else
                finger = game.Input.TouchDown(new(400, 300));
            game.Step();
            // The finger is lifted after one step and gets another step to be gone, so the next
            // Tap is a new touch.
            if (finger >= 0)
                game.Input.TouchUp(finger);
            game.Step();
        }
    }

    [Fact]
    public void A_slow_finger_that_hurries_the_rows_doesnt_sign_as_well()
    {
        using var game = HeadlessGame.Start(new() { Platform = PlatformMaster.PlatformKind.Android }).InRoom();
        Die(game);
        game.RunUntil(static () => Bill.charmsTitleText!.Color.A == 1);
        game.Run(seconds: 0.6);
        // The same touch twice: the first only hurries the rows, the second signs, which hides the
        // first scaler.
        foreach (var isSigned in (bool[])[false, true])
        {
            var finger = game.Input.TouchDown(new(400, 300));
            game.Run(seconds: 0.4);
            game.Input.TouchUp(finger);
            game.Run(seconds: 0.1);
            Assert.Equal(isSigned, !Bill.statsScaler[0].ActiveSelf);
        }
    }

    /// <summary>
    /// DrawerKey2 counts from zero and so opens drawer 3. The door key leaves the big heading empty
    /// between its tags.
    /// </summary>
    [Theory]
    [InlineData(RewardBoxScript.RewardKind.DrawerKey2, "Won: drawer 3")]
    [InlineData(RewardBoxScript.RewardKind.DoorKey, "<size=200%></size>")]
    public void Who_had_a_key_reads_what_it_opened(RewardBoxScript.RewardKind reward, string title)
    {
        using var game = HeadlessGame.Start().InRoom();
        RewardBoxScript.instance!.rewardKind = reward;
        GameplayData.RewardBoxSetOpened();
        GameplayData.RewardBoxPickupPrize();
        GameplayData.PrizeWasUsedSet();
        StatsScript.Open(StatsScript.ShowKind.endDeath);
        Assert.Contains(title, Bill.statsText!.Text);
    }

    private static void Equip(int charms)
    {
        // Fills the list of equipped charms directly, with at most as many as there are normal
        // ones that aren't instant.
        foreach (var charm in PowerupScript.all.Where(static charm => charm is { isInstantPowerup: false, category: PowerupScript.Category.normal }).Take(charms).ToList())
            PowerupScript.list_EquippedNormal.Add(charm);
    }

    private static void Die(HeadlessGame game)
    {
        DieTry(DeathStep.startFalling, callLastChanceCallback: false);
        game.RunUntil(StatsScript.IsEnabled);
    }
}
