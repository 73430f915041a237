/*
 * Checks the menu in which ten digit wheels set the seed of the next run, by keyboard, mouse,
 * gamepad and touch. Opened puts a test straight into the menu; two tests come through the title
 * and the run menu instead. Shown reads the wheels as one number, and PointAt or PlaceOf finds a
 * button on the picture. Leaving by the OK button puts the number into a request for the next new
 * game, while leaving by the back button makes none.
 */
using static Quarnvale.Controls;
using Key = Quarnvale.Controls.KeyboardElement;

namespace Quarnvale.Tests;

public sealed class SeedMenuTests
{
    private static SeedMenuScript Menu => SeedMenuScript.instance!;

    /// <summary>
    /// The wheels come with the highest place first: index 9 holds the ones and index 7 the
    /// hundreds.
    /// </summary>
    private static string Shown => string.Concat(Menu.cypherButtonsInDecimalOrder.Select(static wheel => wheel.text!.Text));

    /// <summary>The mouse lies on a wheel meanwhile.</summary>
    [Fact]
    public void A_typed_number_decides_the_next_run_and_leaves_the_saved_one_alone()
    {
        string expected;
        // This game is disposed before the next one starts, because both use the same static
        // state. Its grid is the yardstick for the run with the typed seed.
        using (var other = HeadlessGame.Start(new() { Seed = 12345 }).InRoom())
        {
            other.BeginRound();
            other.Spin();
            expected = Round.Grid;
        }

        using var game = HeadlessGame.Start(new() { ShowsTitle = true });
        Data.game!.doorOpenedCounter = 1;
        game.ComeBackToRun();
        foreach (var key in new[] { Key.DownArrow, Key.DownArrow, Key.Return })
            game.Press(key);
        game.RunUntil(SeedMenuScript.IsEnabled);
        // Taken before the seed is typed and compared after a spin in the seeded run, so a save
        // written anywhere in between would show.
        var saved = File.ReadAllBytes(PlatformDataMaster.PathGet_GameDataFile(0));
        PointAt(game, Menu.cypherButtonsInDecimalOrder[6]);
        Assert.True(Menu.cypherButtonsInDecimalOrder[6].IsHovered());
        // Six digits arrive within one frame and the other four one by one, so both ways of typing
        // have to fill the wheels from the left without losing any.
        game.Input.Type("000001");
        game.Step();
        foreach (var digit in "2345")
        {
            game.Input.Type(digit.ToString());
            game.Run(seconds: 0.1);
        }
        Assert.Equal("0000012345", Shown);
        game.Press(Key.Return);
        game.FallIntoNextRun();
        game.InRoom();
        Assert.Equal((true, 12345), (GameplayMaster.IsCustomSeed(), GameplayData.SeedGet()));
        Assert.Contains("<color=red>Seed: 0000012345</color>", GeneralUiScript.instance!.textGameVersion!.Text);
        game.BeginRound();
        game.Spin();
        Assert.Equal(expected, Round.Grid);
        Assert.Equal(saved, File.ReadAllBytes(PlatformDataMaster.PathGet_GameDataFile(0)));
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Typing starts at the leftmost wheel, so a lone 9 means 9000000000 and is cut to 4294967295.
    /// After ten digits one step left reaches the ones, where 9 and one up carry to 10; ten steps
    /// left reach the highest place, where one down from 123 stops at 0. Passing the upper end
    /// turns the wheels red, reaching the lower one doesn't. 70000 stands for a number beyond 16
    /// bits that has to stay whole.
    /// </summary>
    [Theory]
    [InlineData("9", "", "4294967295", true)]
    [InlineData("0000000123", "LLLLLLLLLLD", "0000000000", false)]
    [InlineData("0000000009", "LU", "0000000010", false)]
    [InlineData("0000070000", "", "0000070000", false)]
    [InlineData("4294967295", "LU", "4294967295", true)]
    public void The_wheels_are_one_number_within_its_ends(string typed, string steps, string shown, bool isRed)
    {
        using var game = Opened();
        game.Input.Type(typed);
        game.Run(seconds: 0.1);
        foreach (var step in steps)
            game.Press(step switch { 'L' => Key.LeftArrow, 'U' => Key.UpArrow, _ => Key.DownArrow });
        Assert.Equal(shown, Shown);
        // The red may pass quickly, so 20 frames are watched and a single one with all wheels red
        // is enough.
        var wasRed = false;
        for (var frame = 0; frame < 20; frame++)
        {
            game.Step();
            wasRed |= Array.TrueForAll(Menu.cypherButtonsInDecimalOrder, static wheel => wheel.text!.Color == new Color(1, 0, 0));
        }
        Assert.Equal(isRed, wasRed);
    }

    [Fact]
    public void A_mouse_alone_turns_the_wheels_and_leaves()
    {
        using var game = Opened();
        PointAt(game, Menu.cypherButtonsInDecimalOrder[7]);
        // Left clicks raise and a right click lowers: three up and one down on the hundreds give
        // 200.
        for (var i = 0; i < 3; i++)
            game.Press(MouseElement.LeftButton);
        game.Press(MouseElement.RightButton);
        Assert.Equal("0000000200", Shown);
        PointAt(game, Menu.okButton!);
        game.Press(MouseElement.LeftButton);
        Assert.Equal((false, 200), (SeedMenuScript.IsEnabled(), GameplayMaster.specificSeedRequest_ForNewGame));
    }

    [Fact]
    public void A_gamepad_alone_turns_the_wheels_and_leaves()
    {
        using var game = Opened();
        game.Press(JoystickElement.DPadRight);
        game.Press(JoystickElement.DPadUp);
        // The selection button raises the wheel too. The second wheel goes to 1, to 2 and back to
        // 1.
        game.Press(JoystickSelectionButton_GetByPlatform());
        game.Press(JoystickElement.DPadDown);
        Assert.Equal("0100000000", Shown);
        var back = JoystickElement.ButtonRight;
        // The first press only moves to the back button, the second one uses it. The request stays
        // null, so no seed is forced on the next run.
        game.Press(back);
        Assert.True(Menu.backButton!.IsHovered());
        game.Press(back);
        Assert.Equal((false, null), (SeedMenuScript.IsEnabled(), GameplayMaster.specificSeedRequest_ForNewGame));
    }

    /// <summary>There the same key leaves the game.</summary>
    [Fact]
    public void A_phones_back_key_leads_back_to_the_run_menu()
    {
        using var game = HeadlessGame.Start(new() { ShowsTitle = true, Platform = PlatformMaster.PlatformKind.Android });
        Data.game!.doorOpenedCounter = 1;
        game.ComeBackToRun();
        foreach (var key in new[] { Key.DownArrow, Key.DownArrow, Key.Return })
            game.Press(key);
        game.RunUntil(SeedMenuScript.IsEnabled);
        game.Press(Key.Esc);
        // The second press closes the seed menu and must not also reach the run menu, which would
        // leave the game.
        game.Press(Key.Esc);
        Assert.Equal((false, true, false), (SeedMenuScript.IsEnabled(), ScreenMenuScript.IsEnabled(), Application.IsQuitting));
    }

    [Fact]
    public void A_finger_taps_and_drags()
    {
        using var game = Opened(PlatformMaster.PlatformKind.Android);
        var wheel = PlaceOf(Menu.cypherButtonsInDecimalOrder[9]);
        game.Tap(wheel);
        Assert.Equal("0000000001", Shown);
        // Raw touches take screen coordinates, while Tap above takes a place on the picture.
        var place = ScreenCoordinatesUtility.PictureToScreen(wheel);
        var finger = game.Input.TouchDown(place);
        game.Step();
        // The finger travels 1000 units in 40 frames. A drag stops at 9, unlike a step up from 9,
        // which carries into the next wheel.
        for (var i = 1; i <= 40; i++)
        {
            game.Input.TouchMove(finger, place + new Vector2(0, i * 25));
            game.Step();
        }
        game.Input.TouchUp(finger);
        game.Run(seconds: 0.1);
        Assert.Equal("0000000009", Shown);
        game.Tap(PlaceOf(Menu.okButton!));
        Assert.Equal((false, 9), (SeedMenuScript.IsEnabled(), GameplayMaster.specificSeedRequest_ForNewGame));
    }

    /// <summary>
    /// Skips title and run menu. The pointer is asked for before the menu opens, and the one frame
    /// lets the menu take its first update. The caller disposes the game.
    /// </summary>
    private static HeadlessGame Opened(PlatformMaster.PlatformKind? platform = null)
    {
        var game = HeadlessGame.Start(new() { Platform = platform }).InRoom();
        VirtualCursors.CursorDesiredVisibilitySet(0, true);
        SeedMenuScript.Open();
        game.Step();
        return game;
    }

    private static Vector2 PlaceOf(SeedMenuButton button) => Sight.OnCanvas(button.GameObject.Rect.AnchoredPosition);

    private static void PointAt(HeadlessGame game, SeedMenuButton button)
    {
        game.PointAt(PlaceOf(button));
        // The hover follows the pointer only with a frame, so a click without this step could miss
        // the button.
        game.Step();
    }
}
