/*
 * Drives the title menu of a headless game through key and mouse input, and checks the notices of
 * the loading screen. AtRunMenu prepares a run that is worth coming back to: it marks the run with
 * 4321 coins and returns to it, so a test can tell a continued run from a new one by its coins
 * alone. Each test owns its game and disposes of it when the method ends.
 */
using Key = Quarnvale.Controls.KeyboardElement;

namespace Quarnvale.Tests;

public sealed class TitleTests
{
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void Who_comes_back_goes_on_or_begins_anew(int option, bool isNew)
    {
        using var game = AtRunMenu();
        // The two characters only make the loop run twice. A second Esc must do as little as the
        // first: the menu stays open and the game doesn't quit.
        foreach (var _ in "12")
        {
            game.Press(Key.Esc);
            Assert.True(ScreenMenuScript.IsEnabled());
            Assert.False(Application.IsQuitting);
        }
        // Option 0 needs no arrow key because it is selected when the menu opens. One step down
        // begins a new run.
        for (var i = 0; i < option; i++)
            game.Press(Key.DownArrow);
        game.Press(Key.Return);
        game.RunUntil(() => GeneralUiScript.instance!.HasFadedIn());
        Assert.Equal(isNew ? GameplayData.COINS_INITIAL : 4321, GameplayData.CoinsGet());
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData(0.3)]
    [InlineData(1.5)]
    public void Who_clicks_on_keeps_the_run(double every)
    {
        using var game = AtRunMenu();
        while (!GeneralUiScript.instance!.HasFadedIn())
        {
            // The pointer is never moved, so these clicks land wherever it lies, once at a quick
            // and once at a slow pace.
            game.Press(Controls.MouseElement.LeftButton);
            game.Run(every);
        }
        Assert.Equal(4321, GameplayData.CoinsGet());
    }

    [Fact]
    public void Own_numbers_stay_locked_until_they_are_earned()
    {
        using var game = AtRunMenu();
        var option = ScreenMenuScript.instance!.optionsTextArray[2];
        Assert.Contains("Once the door has let you out", option.Text);
        // On the line that says so.
        game.PointAt(Sight.Of(option, new(0.5f, 0.1f)));
        game.Press(Controls.MouseElement.LeftButton);
        Assert.True(ScreenMenuScript.IsEnabled());
        Assert.True(Sound.IsPlaying("SoundMenuError"));
    }

    [Theory]
    [InlineData(PlatformMaster.PlatformKind.Linux, false)]
    [InlineData(PlatformMaster.PlatformKind.Android, true)]
    public void Only_a_phones_back_key_leaves_from_the_title(PlatformMaster.PlatformKind platform, bool quits)
    {
        using var game = HeadlessGame.Start(new() { ShowsTitle = true, Platform = platform });
        // A press that began before the title counts for nothing.
        game.Input.Hold(Key.Esc);
        // Two seconds carry the held key well into the title. Its release must not quit even on
        // Android, where a fresh press does.
        game.Run(seconds: 2);
        game.Input.Release(Key.Esc);
        game.Run(seconds: 0.1);
        Assert.False(Application.IsQuitting);
        game.Press(Key.Esc);
        Assert.Equal(quits, Application.IsQuitting);
    }

    [Fact]
    public void Loading_waits_until_every_notice_is_read_or_old()
    {
        using var game = HeadlessGame.Start();
        LoadingScreenNotifications.SetNotification("MENU_OPTION_YES");
        LoadingScreenNotifications.SetNotification("MENU_OPTION_NO");
        Level.Restart();
        game.RunUntil(LoadingScreenNotifications.IsEnabled);
        var text = LoadingScreenNotifications.instance!.notifText!;
        Assert.Equal("Yes", text.Text);
        // This press follows the notice at once and is ignored. The same key half a second later
        // brings up the second notice.
        game.Press(Key.Return);
        Assert.Equal("Yes", text.Text);
        game.Run(seconds: 0.5);
        game.Press(Key.Return);
        Assert.Equal("No", text.Text);
        // Nobody dismisses the second notice. It is still up after 4.8 seconds, and the game's
        // scene must follow within one more.
        game.Run(seconds: 4.8);
        Assert.True(LoadingScreenNotifications.IsEnabled());
        game.RunUntil(() => Level.CurrentSceneIndex == Level.SceneIndex.Game, atMostSeconds: 1);
    }

    private static HeadlessGame AtRunMenu()
    {
        var game = HeadlessGame.Start(new() { ShowsTitle = true });
        GameplayData.CoinsSet(4321);
        game.ComeBackToRun();
        return game;
    }
}
