/*
 * Opens the magazine in a headless game and checks how mouse, gamepad, finger, slow frames and a
 * death affect its scrolling credits, its advert and its closing. Tests of the open magazine get
 * their game from Take and must dispose of it. Those that close it by input end in AssertPutAway.
 * State is read through the static MagazineUiScript.instance, so the positions make sense only
 * while a game runs.
 */
using static Quarnvale.Controls;

namespace Quarnvale.Tests;

public sealed class MagazineTests
{
    /// <summary>
    /// Places are fractions of the picture, so 0.7 is right of the middle at any window size.
    /// </summary>
    private static readonly Vector2 OnCredits = new(0.7f, 0.5f);
    private static readonly Vector2 OnAdvert = new(0.3f, 0.5f);
    private static readonly Vector2 Beside = new(0.05f, 0.5f);

    private static float CreditsY => MagazineUiScript.instance!.creditsBodyText!.GameObject.Rect.AnchoredPosition.Y;

    private static float PageY => MagazineUiScript.instance!.magazineHolderRecTr!.AnchoredPosition.Y;

    [Fact]
    public void With_a_mouse_the_credits_drift_hurry_and_a_click_beside_them_puts_all_away()
    {
        using var game = Take(new());
        game.PointAt(OnCredits);
        // Waiting for the first movement keeps the opening out of the measured second. The drift
        // is then about 20 units a second, and holding the button adds 180 to 205 in the next one.
        game.RunUntil(static () => CreditsY > 0);
        game.Run(1);
        Assert.InRange(CreditsY, 20, 21);
        game.Input.Hold(MouseElement.LeftButton);
        game.Run(1);
        game.Input.Release(MouseElement.LeftButton);
        Assert.InRange(CreditsY, 200, 225);
        Assert.True(MagazineUiScript.IsEnabled());

        game.PointAt(OnAdvert);
        game.Run(1);
        Assert.Equal(10, MagazineUiScript.instance!.adPositionShifter!.AnchoredPosition.Y, 0.1f);
        game.Press(MouseElement.LeftButton);
        Assert.True(MagazineUiScript.IsEnabled());
        Assert.Empty(game.Host.OpenedLinks);

        game.PointAt(Beside);
        game.Press(MouseElement.LeftButton);
        AssertPutAway(game);
    }

    [Fact]
    public void With_a_gamepad_one_button_hurries_the_credits_and_another_puts_all_away()
    {
        using var game = Take(new());
        game.Input.Hold(JoystickElement.ButtonDown);
        game.Run(1);
        game.Input.Release(JoystickElement.ButtonDown);
        // This second starts with the opening itself, not with the first drift as for the mouse,
        // so the range begins lower.
        Assert.InRange(CreditsY, 80, 200);
        game.Press(JoystickElement.ButtonRight);
        AssertPutAway(game);
    }

    [Fact]
    public void With_a_finger_the_advert_asks_for_a_rating_and_a_tap_beside_the_pages_puts_all_away()
    {
        using var game = Take(new() { Platform = PlatformMaster.PlatformKind.Android });
        var asked = 0;
        MagazineUiScript.OnMobileRateUsRequest += () => asked++;
        game.Run(0.5);
        game.Tap(OnCredits);
        Assert.Equal(0, asked);
        game.Tap(OnAdvert);
        Assert.Equal(1, asked);
        Assert.True(MagazineUiScript.IsEnabled());
        game.Tap(Beside);
        AssertPutAway(game);
    }

    [Fact]
    public void However_slow_the_frames_the_page_stops_at_its_place()
    {
        using var game = Take(new() { FrameRate = 6 });
        // Twelve frames at 6 a second are two seconds. Looking after each one catches a long frame
        // that carries the page past 0, even if it came back later.
        for (var i = 0; i < 12; i++)
        {
            game.Step();
            Assert.InRange(PageY, MagazineUiScript.MAGAZINE_Y_OUT, 0);
        }
        Assert.Equal(0, PageY);
    }

    [Fact]
    public void A_death_closes_it_at_once()
    {
        using var game = Take(new());
        game.Run(1);
        Screens.CloseForDeath();
        // Two frames are all it gets: the forced closing must be finished by then, not just begun.
        game.Step();
        game.Step();
        Assert.False(MagazineUiScript.IsEnabled());
        Assert.False(MagazineUiScript.IsForceClosing());
    }

    [Theory]
    [InlineData(PlatformMaster.PlatformKind.Linux, 12)]
    [InlineData(PlatformMaster.PlatformKind.Android, 14)]
    public void Everybody_who_worked_here_is_named(PlatformMaster.PlatformKind platform, int sections)
    {
        using var game = HeadlessGame.Start(new() { Platform = platform });
        var credits = MagazineUiScript.GetCreditsString();
        // A heading is a paragraph equal to its own upper case. Empty paragraphs would pass that
        // too, hence the check of the length.
        Assert.Equal(sections, credits.Split("\n\n").Count(static part => part.Length > 0 && part == part.ToUpperInvariant()));
        Assert.Contains("GNU Unifont", credits);
        Assert.DoesNotContain('[', credits);
        Assert.DoesNotContain('<', credits);
    }

    private static HeadlessGame Take(HeadlessOptions options)
    {
        var game = HeadlessGame.Start(options).InRoom();
        game.Run(1);
        GameplayMaster.FCall_MagazineRead();
        Assert.True(MagazineUiScript.IsEnabled());
        return game;
    }

    private static void AssertPutAway(HeadlessGame game)
    {
        // The position is read after the closing, so the instance has to outlive it.
        game.RunUntil(static () => !MagazineUiScript.IsEnabled(), atMostSeconds: 1);
        Assert.Equal(MagazineUiScript.MAGAZINE_Y_OUT, PageY);
        Assert.False(VirtualCursors.CursorDesiredVisibilityGet(0));
        Assert.Empty(game.Errors);
    }
}
