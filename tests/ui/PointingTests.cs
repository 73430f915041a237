/*
 * Checks how menus in the room find what is pointed at, and when a press selects it, for cross,
 * taps, gamepad and keys. Most tests put a TestMenu of boxes before the camera and read which box
 * is Hovered, with -1 for none, and the list of those Selected. A new TestMenu lies on top of the
 * stack of menus and reacts after a pause, which is why tests wait for Rest before they judge it.
 */
using GuideType = Quarnvale.PromptGuideScript.GuideType;
using JoystickElement = Quarnvale.Controls.JoystickElement;
using KeyboardElement = Quarnvale.Controls.KeyboardElement;
using MouseElement = Quarnvale.Controls.MouseElement;

namespace Quarnvale.Tests;

public sealed class PointingTests
{
    /// <summary>More than a menu needs to react after it was blocked.</summary>
    private const double Rest = 0.6;

    /// <summary>
    /// Straight before the camera, so a box here is under the cross as long as nothing moves it.
    /// </summary>
    private static readonly Vector3 Ahead = new(0, 0, 5);

    [Fact]
    public void The_thing_under_the_cross_is_outlined_named_and_selected()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(Rest);
        var machine = DiegeticMenuController.MainMenu!.HoveredElement!;
        Assert.Equal(GuideType.slot_Play, machine.promptGuideType);
        Assert.True(machine.myOutline!.Enabled);
        Assert.True(PromptGuideScript.IsEnabled());
        Assert.StartsWith("Play a round", PromptGuideScript.instance!.text!.Text);

        var presses = 0;
        // Replaces what the machine does, so that a press is counted and no round begins.
        machine.onSelectCallback = () => presses++;
        game.Input.Press(MouseElement.LeftButton);
        game.Step();
        Assert.Equal(1, presses);
        game.Input.Move(JoystickElement.LeftStickX, 0);
        game.Step();
        game.Input.Press(Controls.JoystickSelectionButton_GetByPlatform());
        game.Run(0.1);
        Assert.Equal(2, presses);
        Assert.Empty(game.Errors);
    }

    /// <summary>Where a click pays, the first tap only shows for what.</summary>
    [Theory]
    [InlineData(GuideType.terminal, 1)]
    [InlineData(GuideType.store_refresh, 2)]
    public void In_a_remote_desktop_the_cross_goes_where_the_player_taps(GuideType thing, int tapsNeeded)
    {
        using var game = HeadlessGame.Start().InRoom();
        var menu = new TestMenu(Ahead, new(2, 0, 5));
        menu.Boxes[1].promptGuideType = thing;
        game.Run(Rest);
        var cross = AimCrossScript.instance!.crossHolder!.Rect;
        var place = Sight.Of(menu.Boxes[1].Transform.Position);
        // Each round expects an empty selection before its press. For the second tap on
        // store_refresh this proves that the first one has only pointed.
        for (var taps = 0; taps < tapsNeeded; taps++)
        {
            game.Input.Devices.HoldPointer(place * Application.WindowSize, taps: true);
            game.Run(0.1);
            Assert.Equal((1, 0), (menu.Hovered, menu.Selected.Count));
            Assert.Equal(place.X, cross.AnchorMin.X, 0.001);
            game.Input.Press(MouseElement.LeftButton);
            game.Run(Rest);
        }
        Assert.Equal([1], menu.Selected);
        // The same pointer without taps no longer leads the cross: it returns to the middle, where
        // box 0 is.
        game.Input.Devices.HoldPointer(place * Application.WindowSize);
        game.Run(0.1);
        Assert.Equal((0, 0.5f), (menu.Hovered, cross.AnchorMin.X));

        // A gamepad aims with the middle, wherever the last tap was.
        game.Input.Devices.HoldPointer(place * Application.WindowSize, taps: true);
        game.Run(0.1);
        game.Input.Press(Controls.JoystickSelectionButton_GetByPlatform());
        game.Run(0.1);
        // The tap still lies on box 1, yet the button of the gamepad selects box 0 in the middle.
        Assert.Equal([1, 0], menu.Selected);
    }

    /// <summary>The glass of a charm that is for sale may show another one. The ATM is just large.</summary>
    [Theory]
    [InlineData(GuideType.store_box0, 0, 0, 1)]
    [InlineData(GuideType.atm_insertCoin, 1, 2, 3)]
    public void A_second_tap_elsewhere_buys_no_charm(GuideType thing, params int[] selected)
    {
        using var game = HeadlessGame.Start().InRoom();
        var menu = new TestMenu(new Vector3(0, 0, 2));
        menu.Boxes[0].promptGuideType = thing;
        game.Run(Rest);
        // The second tap is 0.06 of the height above the first, the third just 0.01 below the
        // second. For a charm the second counts as a first tap again and the third buys, so the
        // counts are 0, 0, 1. At the ATM each tap selects.
        foreach (var (height, count) in new[] { 0.47f, 0.53f, 0.52f }.Zip(selected))
        {
            game.Input.Devices.HoldPointer(Application.WindowSize * new Vector2(0.5f, height), taps: true);
            game.Run(0.1);
            game.Input.Press(MouseElement.LeftButton);
            game.Run(Rest);
            Assert.Equal((0, count), (menu.Hovered, menu.Selected.Count));
        }
    }

    [Fact]
    public void A_menu_that_opens_under_a_tap_takes_the_next_one_at_the_same_place()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(Rest);
        game.Input.Devices.HoldPointer(Application.WindowSize * new Vector2(0.5f, 0.48f), taps: true);
        game.Run(0.2);
        // The pointer stays where it is: the first press opens the screen menu, the next one
        // closes it.
        foreach (var isOpen in (bool[])[true, false])
        {
            game.Input.Press(MouseElement.LeftButton);
            game.Run(3);
            Assert.Equal(isOpen, ScreenMenuScript.IsEnabled());
        }
        Assert.Equal(7, GameplayData.SpinsLeftGet());
    }

    [Theory]
    [InlineData(5, 4, 1)]        // The nearer one hides the other.
    [InlineData(9.5f, 11, 0)]
    [InlineData(11.5f, 12, -1)]  // Out of reach.
    public void The_pointer_finds_the_nearest_in_reach(float first, float second, int found)
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(Rest);
        var menu = new TestMenu(new(0, 0, first), new(0, 0, second));
        game.Run(Rest);
        Assert.Equal(found, menu.Hovered);
        // The box has to agree with the menu. From the cases, the reach ends somewhere between 9.5
        // and 11.5.
        Assert.Equal(found == 0, menu.Boxes[0].IsMouseOnMe());
    }

    [Fact]
    public void Things_of_another_menu_dont_hide_those_behind()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(Rest);
        // Nearer and in the same line of sight, but its menu is covered by the next one on the
        // stack.
        _ = new TestMenu(new Vector3(0, 0, 2));
        var menu = new TestMenu(Ahead);
        game.Run(Rest);
        Assert.Equal(0, menu.Hovered);
    }

    [Fact]
    public void Menus_lie_on_a_stack_and_wake_slowly()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(Rest);
        var root = DiegeticMenuController.MainMenu!;
        var menu = new TestMenu(Ahead);
        // The constructor has opened it already. The second opening is refused with an error and
        // must leave the stack as it was.
        menu.Menu.OpenMe();
        Assert.Equal("Circular menu selection is not supported yet. Menu is already in the stack: Test Menu", Assert.Single(game.Errors));
        game.Run(Rest);
        Assert.Equal((false, true), (root.IsRunning(), menu.Menu.IsRunning()));

        game.Input.Press(KeyboardElement.Backspace);
        game.Step();
        // The menu below is active at once but runs only after about half a second: not yet after
        // 0.45, but after another 0.1.
        Assert.Equal(root, DiegeticMenuController.ActiveMenu);
        game.Run(0.45);
        Assert.False(root.IsRunning());
        game.Run(0.1);
        Assert.True(root.IsRunning());
        // The lowest menu can't be left, so going back from it changes nothing.
        root.Back();
        Assert.Equal(root, DiegeticMenuController.ActiveMenu);

        // A single frame in which it may not run starts the wait anew.
        root.OnCanRun = () => false;
        game.Step();
        root.OnCanRun = null;
        game.Run(0.45);
        Assert.False(root.IsRunning());
        root.NavigationDisable_SetReason("test");
        // The same reason given twice counts once, so one removal frees the navigation.
        root.NavigationDisable_SetReason("test");
        root.NavigationDisable_RemoveReason("test");
        game.Run(Rest);
        Assert.True(root.IsRunning());
    }

    [Fact]
    public void Without_a_pointer_the_first_step_shows_where_one_is_and_a_held_one_counts_once()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(Rest);
        // Takes away the aiming by camera, so that the highlight goes from box to box along their
        // links.
        CameraController.DisableReason_Add("test");
        game.Run(0.1);
        var menu = new TestMenu(new(-1, 0, 5), new(0, 0, 5), new(1, 0, 5));
        menu.Menu.RecalculateNavigationBetweenMyElements_XZ(0);
        game.Run(Rest);
        Assert.NotEqual(-1, menu.Hovered);
        // Clears the box that was highlighted by itself, to begin with none.
        menu.Menu.HoveredElement = null;

        // With nothing highlighted, the press is used up on showing box 0. The same key selects
        // once a box is highlighted, as at the end.
        game.Input.Press(KeyboardElement.Space);
        game.Step();
        Assert.Equal(0, menu.Hovered);
        Assert.Empty(menu.Selected);
        game.Input.Move(JoystickElement.LeftStickX, 0.9f);
        // Half a second of holding moves one box on, from 0 to 1. The stick returns to 0 before
        // the key makes the next step.
        game.Run(0.5);
        Assert.Equal(1, menu.Hovered);
        game.Input.Move(JoystickElement.LeftStickX, 0);
        game.Step();
        game.Input.Press(KeyboardElement.RightArrow);
        game.Step();
        Assert.Equal(2, menu.Hovered);
        game.Input.Press(KeyboardElement.Space);
        game.Step();
        Assert.Equal([2], menu.Selected);
    }

    [Theory]
    [InlineData(-5, "right")]
    [InlineData(60, "up, right")] // Also to the right, as nothing else lies there.
    [InlineData(130, "up, left")]
    [InlineData(-90, "down")]
    public void Elements_are_linked_by_how_they_are_seen(float degrees, string sides)
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(Rest);
        var way = Util.AngleToAxis2D(degrees);
        // Both boxes are equally far away and differ in x and y alone, so the links follow the
        // view, despite the XZ in the name of the method. At 60 degrees the second lies at about
        // (0.5, 0.87), at 130 at about (-0.64, 0.77).
        var menu = new TestMenu(Ahead, Ahead + new Vector3(way, 0));
        menu.Menu.RecalculateNavigationBetweenMyElements_XZ(0);
        var (from, to) = (menu.Boxes[0], menu.Boxes[1]);
        var linked = new[] { (from.up, "up"), (from.down, "down"), (from.left, "left"), (from.right, "right") };
        Assert.Equal(sides, string.Join(", ", linked.Where(link => link.Item1 == to).Select(link => link.Item2)));
    }

    [Fact]
    public void A_shortcut_selects_whatever_is_pointed_at()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(Rest);
        var menu = new TestMenu(Ahead, new(3, 0, 5));
        // The cross is on box 0, yet the key for this action selects box 1.
        menu.Boxes[1].DirectActionControl_Set(Controls.InputAction.menuSocialButton);
        game.Run(Rest);
        game.Input.Press(KeyboardElement.T);
        game.Step();
        Assert.Equal([1], menu.Selected);
    }

    [Fact]
    public void A_refused_selection_has_no_effect()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(Rest);
        // Away from the cross, so that an outline can come from the selection alone and not from
        // hovering.
        var menu = new TestMenu(new Vector3(3, 0, 5));
        var box = menu.Boxes[0];
        box.hoverVisualBehaviour = DiegeticMenuElement.HoverVisualBehaviour.onSelectOrMouseHover;
        box.soundOnSelect = AssetMaster.GetSound("SoundMenuSelect");
        // The callback refuses by setting the flag while Select runs: neither the selection nor
        // its sound may follow.
        box.onIgnoreConditionCallback = () => box._ignoreConditionTriggered = true;
        box.Select(menu.Menu);
        Assert.Empty(menu.Selected);
        Assert.False(Sound.IsPlaying("SoundMenuSelect"));

        // The flag is not cleared here, so Select must not go by what the refused call has left.
        box.onIgnoreConditionCallback = null;
        box.Select(menu.Menu);
        game.Step();
        Assert.Equal([0], menu.Selected);
        Assert.True(Sound.IsPlaying("SoundMenuSelect"));
        Assert.True(box.myOutline!.Enabled);
        // A selection without hovering shows the outline for a moment. It has to be gone after 0.3
        // seconds.
        game.Run(0.3);
        Assert.False(box.myOutline.Enabled);
    }
}
