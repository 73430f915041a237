/*
 * Checks how the game adapts to a phone: menu scale, resolution under load, starting language,
 * vibration and the request for a rating. Each test that needs a game starts one from the shared
 * Phone options, changed by a with expression where needed. Two tests start the game repeatedly on
 * the same temporary folder, so that what one start stores is found by the next. Their order of
 * starts is therefore part of the test.
 */
using System.Globalization;
using Language = Quarnvale.Translation.Language;

namespace Quarnvale.Tests;

/// <summary>What a phone brings along: its size, its pace, its language, its vibrator and its store.</summary>
public sealed class PhoneInTheHandTests
{
    private static readonly HeadlessOptions Phone = new() { Seed = 12345, Platform = PlatformMaster.PlatformKind.Android };

    [Theory]
    [InlineData(6.1, 1.5)]
    [InlineData(9.5, 1.25)]
    [InlineData(12.9, 1)]
    public void Menus_are_larger_on_small_screens(double inches, double scale)
    {
        using var game = HeadlessGame.Start(Phone);
        // The length of the window's size is its diagonal in pixels; divided by the inches it
        // gives the density at which the screen measures exactly that.
        game.Host.PixelsPerInch = (float)(Application.WindowSize.Length() / inches);
        Assert.Equal(scale, MobileMaster.instance!.GetDynamicScaleFactor(MobileMaster.instance.maxScreenMenuScale), 0.001);
    }

    [Fact]
    public void A_slow_phone_draws_the_room_with_fewer_pixels_until_it_is_fast_again()
    {
        using var game = HeadlessGame.Start(Phone with { FrameRate = 15 });
        var whole = RenderingMaster.renderTextureCurrent;
        game.Run(seconds: 2);
        var heights = new HashSet<int>();
        for (var second = 0; second < 20; second++)
        {
            heights.Add(CameraGame.firstInstance!.myCamera!.PixelHeight);
            game.Run(seconds: 1);
        }
        // The camera's height falls from 720 to 287 while the render texture stays the same
        // object.
        Assert.Equal((287, whole), (CameraGame.firstInstance!.myCamera!.PixelHeight, RenderingMaster.renderTextureCurrent));
        // The height sinks in small stages, about a dozen different values, rather than in one
        // drop.
        Assert.InRange(heights.Count, 11, 13);
        GameplayMaster.FCall_Terminal_Login();
        game.Run(seconds: 0.2);
        // At the terminal the full height is back at once, and leaving it restores 287 without a
        // new slow descent.
        Assert.Equal(720, CameraGame.firstInstance.myCamera.PixelHeight);
        GameplayMaster.FCall_Terminal_Logout();
        game.Run(seconds: 0.2);
        Assert.Equal(287, CameraGame.firstInstance.myCamera.PixelHeight);
        // Another resolution for a moment.
        Data.settings.verticalResolution = Data.SettingsData.VerticalResolution._720p;
        game.Run(seconds: 0.2);
        Assert.Equal(720, CameraGame.firstInstance.myCamera.PixelHeight);
        Data.settings.verticalResolution = Data.SettingsData.VerticalResolution._auto;
        game.Run(seconds: 0.2);
        Assert.Equal(287, CameraGame.firstInstance.myCamera.PixelHeight);
        // 520 frames of 1/26 second are 20 seconds at a pace fast enough to climb back. The steps
        // are made directly because the game was started with 15 frames a second.
        for (var frame = 0; frame < 26 * 20; frame++)
            Game.Step(1 / 26.0);
        Assert.Equal(720, CameraGame.firstInstance.myCamera.PixelHeight);
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// For Chinese the script counts before the region: Hans is simplified even in SG, and Hant
    /// gives English even in CN. Without a script the region decides. Portuguese is matched for BR
    /// alone, and languages the game does not offer become English.
    /// </summary>
    [Theory]
    [InlineData("fr-FR", Language.French)]
    [InlineData("zh-Hans-CN", Language.ChineseSimplified)]
    [InlineData("zh-Hans-SG", Language.ChineseSimplified)]
    [InlineData("zh-SG", Language.ChineseSimplified)]
    [InlineData("zh-TW", Language.English)]
    [InlineData("zh-Hant-CN", Language.English)]
    [InlineData("pt-BR", Language.PortugueseBrazil)]
    [InlineData("pt-PT", Language.English)]
    [InlineData("uk-UA", Language.English)]
    [InlineData("", Language.English)]
    public void The_system_chooses_the_language(string culture, Language language) => Assert.Equal(language, MobileMaster.LanguageOf(culture));

    [Fact]
    public void Only_the_first_start_chooses_the_language()
    {
        using var folder = new TemporaryFolder();
        var before = CultureInfo.CurrentUICulture;
        try
        {
            CultureInfo.CurrentUICulture = new("fr-FR");
            using (var game = HeadlessGame.Start(Phone with { DataFolder = folder, Scene = Level.SceneIndex.Intro }))
            {
                game.Run(seconds: 1);
                // The language brings its keyboard layout along, here AZERTY for French.
                Assert.Equal(
                    (Language.French, Data.SettingsData.KeyboardLayout.keyboard_AZERTY), (Translation.LanguageGet(), Data.settings.KeyboardLayoutGet()));
                game.Run(seconds: 1);
                Assert.Empty(game.Errors);
            }
            // The second start finds the stored French in the folder, so the German system no
            // longer matters.
            CultureInfo.CurrentUICulture = new("de-DE");
            using (var game = HeadlessGame.Start(Phone with { DataFolder = folder, Scene = Level.SceneIndex.Intro }))
            {
                game.Run(seconds: 1);
                Assert.Equal(Language.French, Translation.LanguageGet());
            }
        }
        finally
        {
            // Put back even after a failed check, since the culture would otherwise leak into
            // whatever runs next on this thread.
            CultureInfo.CurrentUICulture = before;
        }
    }

    [Fact]
    public void Rumble_becomes_pulses_where_the_player_allows_it()
    {
        using var game = HeadlessGame.Start(Phone);
        // Forgets anything recorded while starting, so the list below holds just these calls.
        game.Host.Vibrations.Clear();
        foreach (var force in (ReadOnlySpan<float>)[0.1f, 0.25f, 0.5f, 1])
            VibrationUtility.Vibrate(force);
        VibrationUtility.VibratePhone();
        // Each pattern begins with a wait of 0, followed by the pulse. Doubling the force makes
        // the pulse four times as long, 25, 100 and 400; the weak 0.1 gets merely 1.
        Assert.Equal([[0, 1], [0, 25], [0, 100], [0, 400], [0, 1000, 100, 900]], game.Host.Vibrations);
        Data.settings.JoystickVibrationEnabledSet(0, false);
        VibrationUtility.Vibrate(1);
        VibrationUtility.VibratePhone();
        // Still the five from before: the player's setting silences both calls.
        Assert.Equal(5, game.Host.Vibrations.Count);
    }

    /// <summary>Not the second drawer, not the next start, and with another version only after 30 days.</summary>
    [Fact]
    public void The_first_drawer_won_asks_for_a_rating_once()
    {
        using var folder = new TemporaryFolder();
        using (var game = HeadlessGame.Start(Phone with { DataFolder = folder }))
        {
            GameplayMaster.OnLockerUnlocked!(2);
            Assert.Equal(0, game.Host.ReviewsShown);
            GameplayMaster.OnLockerUnlocked!(1);
            game.Run(seconds: 1);
            // Once the request is shown the handler is gone, so a further drawer cannot ask again.
            Assert.Equal((1, null), (game.Host.ReviewsShown, GameplayMaster.OnLockerUnlocked));
        }
        // Each call answers for what the start before it left behind. The first sees the same
        // version, the second another version but a fresh request time, the third another version
        // and an old time, so the order must stay.
        Assert.False(IsArmed(thenVersion: "0.9.0"));
        Assert.False(IsArmed(thenTime: "11/24/2020 9:05 PM"));
        Assert.True(IsArmed());

        bool IsArmed(string? thenVersion = null, string? thenTime = null)
        {
            // The start decides whether the handler is set. The values written below come after
            // that and take effect at the next start on this folder.
            using var game = HeadlessGame.Start(Phone with { DataFolder = folder });
            if (thenVersion is not null)
                StoredValues.Set(ReviewRequester.REVIEW_VERSION_REQUESTED_KEY, thenVersion);
            if (thenTime is not null)
                StoredValues.Set(ReviewRequester.REVIEW_REQUEST_TIME_KEY, thenTime);
            return GameplayMaster.OnLockerUnlocked is not null;
        }
    }
}
