/*
 * Tries the developers' shortcuts in a headless game: the menu with its named buttons, and the
 * touch panel that four fingers open. Start gives a developers' game, on Android where the panel
 * is needed. The buttons are clicked directly or the panel's methods called, and the results are
 * read from the game's data; a closing shows only after a further step.
 */
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class DebugMenuTests
{
    [Fact]
    public void Players_have_no_shortcuts()
    {
        using var game = HeadlessGame.Start();
        Assert.Null(MobileDebugMenu.Instance);
        // Has to answer without an instance too.
        Assert.False(MobileDebugMenu.IsOpenInstance);
        Assert.False(ConsolePrompt.instance!.fpsText.GameObject.ActiveSelf);
    }

    [Fact]
    public void Every_shortcut_does_what_it_says()
    {
        using var game = Start();
        var menu = MobileDebugMenu.Instance!;
        menu.Open();
        Click("Unlock all drawers");
        Click("Unlock all cards");
        Click("Unlock all charms");
        Assert.Equal(10, Data.GameData.RunModifier_OwnedCount_Get(RunModifierScript.Identifier.extraPacks));
        Click("Rich");
        Assert.True(GameplayData.CoinsGet() >= 1_000_000_000);
        Click("Poor");
        Assert.Equal((0, 0L), (GameplayData.CoinsGet(), GameplayData.ThriskTicketsGet()));
        Click("Next deadline");
        Assert.Equal(1, GameplayData.DebtIndexGet());
        Click("Grafted ending");
        Assert.True(PowerupScript.IsEquipped(Charm._Graft_Sin));
        Click("Ending of bones");
        Assert.True(PowerupScript.IsEquipped(Charm.Skeleton_Head));
        Assert.True(MobileDebugMenu.IsOpenInstance);
        Click("Back");
        Assert.True(MobileDebugMenu.IsOpenInstance);
        game.Step();
        // Back only asks for the closing, which the step carries out; until then the menu still
        // counts as open.
        Assert.False(MobileDebugMenu.IsOpenInstance);
        Assert.Empty(game.Errors);

        void Click(string word)
        {
            // Finds the button by its label, so a renamed shortcut fails here.
            menu._root.FindChild(word)!.Get<PushButton>()!.Click();
        }
    }

    [Fact]
    public void Four_fingers_open_and_close_the_touch_panel_once_each()
    {
        using var game = Start(PlatformMaster.PlatformKind.Android);
        var panel = DebugMenu.instance!;
        // Closed by a button in the first round and by a touch in the second. A panel that merely
        // counted touches would be out of step after the first.
        for (var round = 0; round < 2; round++)
        {
            Touch();
            Assert.True(panel.holder.ActiveSelf);
            // Whatever closes it, the next touch opens it again.
            if (round == 0)
                panel.GiveCash();
            else
                Touch();
            game.Step();
            Assert.False(panel.holder.ActiveSelf);
        }
        panel.SetInspectTime(0.75f);
        Assert.Equal("InspectTime: 0.750", panel._inspectTimeDisplay.Text);
        Assert.Equal(0.75f, MobileMaster.instance!.timeUntilTouchInspectionEnabled);

        void Touch()
        {
            // Four fingers side by side, from 100 to 400. Their numbers are kept, as each must be
            // lifted by its own.
            int[] fingers = [.. Enumerable.Range(1, 4).Select(i => game.Input.Devices.TouchDown(new(100 * i, 100)))];
            game.Run(seconds: 0.2);
            Array.ForEach(fingers, game.Input.Devices.TouchUp);
            // Time with no finger down, so that the next touch counts as a new one.
            game.Run(seconds: 0.2);
        }
    }

    [Fact]
    public void The_ending_chosen_there_is_the_one_that_comes()
    {
        using var game = Start(PlatformMaster.PlatformKind.Android);
        DebugMenu.instance!.ShowEnding(1);
        game.RunUntil(static () =>
        {
            // Closed at each check, because an open dialogue or the statistics would hold up the
            // way to the ending.
            DialogueScript.Close();
            StatsScript.Close();
            return GameplayMaster.EndingFreeRoaming;
        });
        Assert.Equal((1, true), (Data.game!.goodEndingCounter, EndingAreaScript.instance!.planciaObj!.ActiveSelf));
        Level.Restart();
        // The choice holds for one ending only: after the restart it falls back below zero, which
        // means none.
        game.RunUntil(static () => MobileMaster.instance!.forceEnding < 0);
        Assert.Empty(game.Errors);
    }

    private static HeadlessGame Start(PlatformMaster.PlatformKind? platform = null) =>
        HeadlessGame.Start(new HeadlessOptions { IsForDevelopers = true, Platform = platform }).InRoom();
}
