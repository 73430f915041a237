/*
 * Checks the pointer the game draws itself: how mouse, remote pointer and stick move it, when it
 * hides, and in which measures its place is told. The constructor asks for a visible cursor, lets
 * a second pass and puts it in the middle, so each test begins at (0, 0). Input takes effect with
 * the next step, which is why positions are read after one.
 */
using static Quarnvale.VirtualCursors;

namespace Quarnvale.Tests;

public sealed class VirtualCursorTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Display = (1920, 1080) });

    public VirtualCursorTests()
    {
        CursorDesiredVisibilitySet(0, true);
        game.Run(seconds: 1);
        // The default vector is the middle, because this setter measures from the centre of the
        // window.
        CursorPositionNormalizedSet(0, default, scaleZero: false);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_cursor_follows_the_mouse_one_to_one_up_to_the_edge()
    {
        game.Input.MoveBy(new(40, -30));
        game.Step();
        Assert.Equal(new(40, -30), CursorPositionGet(0));
        // The screen position counts from a corner: 960 + 40 and 540 - 30.
        Assert.Equal(new(1000, 510), CursorPositionScreenGet(0));
        game.Input.MoveBy(new(5000, 0));
        game.Step();
        game.Input.MoveBy(new(5000, 0));
        game.Step();
        CursorHasMoved(0, out var hasMoved);
        // Half of 1920 is 960, where the cursor stops. The second push cannot move it further but
        // is still reported as movement.
        Assert.Equal((960, true), (CursorPositionGet(0).X, hasMoved));
    }

    /// <summary>
    /// A screen puts the cursor on what does no harm: who clicks on there is not to choose what the pointer happens to lie on. Who taps gets
    /// it back after a pause, unless it is on an option.
    /// </summary>
    [Theory]
    [InlineData(false, false, false)]
    [InlineData(true, false, true)]
    [InlineData(true, true, false)]
    public void In_a_remote_desktop_it_stands_where_the_player_points(bool taps, bool isOnOption, bool comesBack)
    {
        Hold(1500, 300);
        Assert.Equal(new(1500, 300), CursorPositionScreenGet(0));
        game.Input.Press(Controls.MouseElement.LeftButton);
        game.Step();
        CursorPositionNormalizedSet(0, default, scaleZero: false);
        if (isOnOption)
            CursorOnOptionSet(0);
        // Only 3 and 2 pixels from the tapped place: too little to count as pointing anew, so the
        // cursor stays in the middle for now.
        Hold(1503, 298);
        game.Run(seconds: 1);
        Assert.Equal(new(960, 540), CursorPositionScreenGet(0));
        game.Run(seconds: 0.5);
        // About a second and a half after the tap it returns to where the pointer is held now, not
        // to the place of the tap.
        Assert.Equal(comesBack ? new(1503, 298) : new(960, 540), CursorPositionScreenGet(0));
        // A jump of 23 pixels counts as pointing in all three cases; after it a single pixel is
        // followed again.
        Hold(1480, 300);
        Hold(1481, 300);
        Assert.Equal(new(1481, 300), CursorPositionScreenGet(0));

        void Hold(float x, float y)
        {
            game.Input.Devices.HoldPointer(new(x, y), taps);
            game.Step();
        }
    }

    [Fact]
    public void A_stick_moves_it_where_a_screen_allows_that_and_then_select_clicks()
    {
        game.Input.Move(Controls.JoystickElement.RightStickX, 1);
        game.Step();
        // Until a screen enables it, even a fully tilted stick leaves the cursor alone.
        Assert.Equal(0, CursorPositionGet(0).X);
        JoystickCursor_RightStickEnabledSet(0, true);
        game.Step();
        // 2880 pixels a second at full tilt make 48 in one frame.
        Assert.Equal(2880 / 60f, CursorPositionGet(0).X, 0.01);
        game.Input.Press(Controls.JoystickElement.ButtonDown);
        game.Step();
        Assert.True(CursorClick_PressedGet(0) && IsCursorVisible(0));
        // The press lasts one frame, so the release is seen in this one.
        game.Step();
        Assert.True(CursorClick_ReleasedGet(0));
    }

    [Fact]
    public void Keys_hide_it_and_the_mouse_shows_it_again()
    {
        game.Input.MoveBy(new(1, 0));
        game.Step();
        Assert.True(IsCursorVisible(0));
        game.Input.Press(Controls.KeyboardElement.DownArrow);
        game.Step();
        Assert.False(IsCursorVisible(0));
        game.Input.Press(Controls.MouseElement.LeftButton);
        game.Step();
        // The click that brings the cursor back already counts as held in the same frame.
        Assert.True(IsCursorVisible(0) && CursorClick_HoldGet(0));

        // A screen that wants none and then one again waits for the mouse, too.
        CursorDesiredVisibilitySet(0, false);
        // A frame passes with the cursor unwanted, so that it is really gone before it is asked
        // for again.
        game.Step();
        CursorDesiredVisibilitySet(0, true);
        game.Step();
        Assert.False(IsCursorVisible(0));
    }

    /// <summary>Some walk with a stick in one hand and point with the mouse in the other.</summary>
    [Fact]
    public void Letting_go_of_a_stick_leaves_it_there()
    {
        Push(0.5f, 0.9f);
        game.Input.MoveBy(new(5, 0));
        game.Step();
        // The stick returns in two stages. Its values are not zero yet here, but falling ones must
        // not hide the cursor that the mouse has just shown.
        Push(0.2f, 0.3f);
        Push(0, 0);
        Assert.True(IsCursorVisible(0));

        void Push(float x, float y)
        {
            game.Input.Move(Controls.JoystickElement.LeftStickX, x);
            game.Input.Move(Controls.JoystickElement.LeftStickY, y);
            game.Step();
        }
    }

    /// <summary>Set from the middle, read from the corner; canvases of another shape than the window keep one side whole.</summary>
    [Fact]
    public void Positions_are_told_in_every_measure()
    {
        CursorPositionNormalizedSet(0, new(0.25f, -0.5f), scaleZero: true);
        Assert.Equal(new(480, -540), CursorPositionGet(0));
        // 480 / 1920 + 0.5 is 0.75, and -540 / 1080 + 0.5 is 0.
        Assert.Equal(new(0.75f, 0), CursorPositionNormalizedGet(0));
        Assert.Equal(new(480, -540), CursorPositionCenteredGet_ReferenceResolution(0, new(1920, 1080)));
        // The window is 2 times as wide and 1.5 times as high as this canvas. The smaller factor
        // holds for both sides: 480 / 1.5 is 320 and -540 / 1.5 is -360.
        Assert.Equal(new(320, -360), CursorPositionCenteredGet_ReferenceResolution(0, new(960, 720)));
    }

    [Fact]
    public void It_changes_its_picture_by_name()
    {
        Assert.Equal("CursorArrow", CursorNameGet(0));
        CursorSet(0, "CursorHand");
        Assert.Same(CursorPictures.Hand, CursorGet(0));
        CursorSetDefaultAll();
        Assert.Equal("CursorArrow", CursorNameGet(0));
    }
}
