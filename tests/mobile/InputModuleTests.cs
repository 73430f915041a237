/*
 * Checks that interface buttons answer to a finger and to the direction pad. The constructor hangs
 * a column of six buttons on the global canvas and links them as neighbours; their clicks are
 * gathered by name in one list. PlaceOf repeats the layout's spacing to find where a finger must
 * land.
 */
namespace Quarnvale.Tests;

/// <summary>Buttons of the interface, by finger and by gamepad.</summary>
public sealed class InputModuleTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345, Platform = PlatformMaster.PlatformKind.Android });

    private readonly List<PushButton> buttons = [];
    private readonly List<string> clicked = [];

    public InputModuleTests()
    {
        game.Run(seconds: 1);
        VirtualCursors.CursorDesiredVisibilitySet(0, true);
        for (var i = 0; i < 6; i++)
        {
            // Declared inside the loop, so each click handler below keeps its own button's name.
            var thing = GameObject.NewRect($"{i}");
            (thing.Rect.AnchoredPosition, thing.Rect.SizeDelta) = (new(0, -i * 40), new(200, 30));
            thing.Add<Image>();
            var button = thing.Add<PushButton>();
            button.Clicked += () => clicked.Add(thing.Name);
            CameraUiGlobal.instance!.myCanvas!.Transform.Hang(thing);
            thing.SetLayerOfTree(Layers.CAMERA_UI_GLOBAL);
            buttons.Add(button);
        }
        // Links a chain, not a ring: the first button gets no Up and the last no Down.
        for (var i = 1; i < buttons.Count; i++)
            (buttons[i - 1].Down, buttons[i].Up) = (buttons[i], buttons[i - 1]);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_finger_clicks_what_it_presses_and_lets_go()
    {
        var finger = game.Input.TouchDown(PlaceOf(0));
        game.Run(seconds: 0.1);
        game.Input.TouchUp(finger);
        game.Run(seconds: 0.1);
        Assert.Equal(["0"], clicked);

        finger = game.Input.TouchDown(PlaceOf(0));
        game.Run(seconds: 0.1);
        // The finger slides to the next button before it lifts, so neither is clicked and the list
        // keeps its single entry.
        game.Input.TouchMove(finger, PlaceOf(1));
        game.Run(seconds: 0.1);
        game.Input.TouchUp(finger);
        game.Run(seconds: 0.1);
        Assert.Equal(["0"], clicked);
    }

    [Fact]
    public void A_held_direction_steps_again_after_half_a_second_and_then_ten_times_a_second()
    {
        game.Input.Press(Controls.JoystickElement.DPadUp);
        // Lets the first press die away before the selection is set and the timing begins.
        game.Run(seconds: 0.5);
        PushButton.Select(buttons[0]);
        game.Input.Hold(Controls.JoystickElement.DPadDown);
        var times = new List<double>();
        var selected = PushButton.Selected;
        // 46 frames cover three quarters of a second. The four moves end on the fifth of six
        // buttons, so the end of the column does not cut them short.
        for (var frame = 0; frame <= 45; frame++)
        {
            game.Step();
            if (PushButton.Selected != selected)
                times.Add(Math.Round(frame / 60.0, 1));
            selected = PushButton.Selected;
        }
        Assert.Equal([0, 0.5, 0.6, 0.7], times);
    }

    private static Vector2 PlaceOf(int button) => ScreenCoordinatesUtility.PictureToScreen(Sight.OnCanvas(new(0, -button * 40)));
}
