/*
 * Checks which device counts as the one last used and what depends on it: rumble and the prompts
 * shown for an action. Each test starts its own game, feeds input, steps a frame so that the input
 * is evaluated, and then reads p1 or the devices. Within one frame a gamepad outranks the mouse
 * and the mouse outranks the keyboard.
 */
using static Quarnvale.Controls;

namespace Quarnvale.Tests;

/// <summary>The game follows the hand: keys, mouse, gamepad or finger.</summary>
public sealed class LastInputTests
{
    [Fact]
    public void A_gamepad_beats_the_mouse_and_the_mouse_beats_keys()
    {
        using var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Intro });
        var changes = 0;
        onLastInputKindChangedAny += _ => changes++;
        // With no gamepad plugged in, the mouse is the kind a player starts with.
        Assert.Equal(InputKind.Mouse, p1!.lastInputKindUsed);
        game.Input.Press(KeyboardElement.K);
        game.Step();
        Assert.Equal((InputKind.Keyboard, 1), (p1.lastInputKindUsed, changes));
        // Half a pixel of trembling is no use.
        game.Input.MoveBy(new(0.3f, 0));
        game.Step();
        Assert.Equal(InputKind.Keyboard, p1.lastInputKindUsed);
        game.Input.Press(KeyboardElement.K);
        // Key and mouse button fall into the same frame, so rank decides and not the order of the
        // calls.
        game.Input.Press(MouseElement.RightButton);
        game.Step();
        Assert.Equal(InputKind.Mouse, p1.lastInputKindUsed);
        game.Input.Press(MouseElement.RightButton);
        game.Input.Move(JoystickElement.LeftTrigger, 0.1f);
        game.Step();
        // A pull of 0.1 is enough to count as use. The three changes are to keyboard, mouse and
        // gamepad; the trembling added none.
        Assert.Equal((InputKind.Joystick, 3), (p1.lastInputKindUsed, changes));
    }

    [Fact]
    public void Who_has_a_gamepad_starts_with_it_even_when_it_is_found_late()
    {
        using var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Intro });
        game.Input.Devices.PlugIn();
        game.Step();
        Assert.Equal(InputKind.Joystick, p1!.lastInputKindUsed);
        game.Input.MoveBy(new(9, 0));
        game.Step();
        // The mouse has been used by now, so a gamepad that turns up later no longer takes over.
        game.Input.Devices.PlugIn();
        game.Step();
        Assert.Equal(InputKind.Mouse, p1.lastInputKindUsed);
    }

    [Fact]
    public void Only_the_gamepad_in_use_shakes_and_it_stops_in_a_pause_and_when_it_is_laid_down()
    {
        using var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Intro });
        var devices = game.Input.Devices;
        var (first, second) = (devices.PlugIn(), devices.PlugIn());
        // A press on the second gamepad makes it the one in use, so the first must stay still.
        devices.Press(second, GamepadButton.South);
        game.Step();
        VibrationSet(0, 1);
        // The stronger value wins: 0.25 does not lower the 1 set before it.
        VibrationSet_PreferMax(0, 0.25f);
        game.Step();
        Assert.Equal((0, 0), devices.RumbleOf(first));
        // Rumble fades by 4 a second, so one frame of a sixtieth leaves 1 - 4/60, about 0.933.
        Assert.Equal(1 - 4 / 60f, devices.RumbleOf(second).Slow, 0.001);

        Tick.Paused = true;
        game.Step();
        Assert.Equal((0, 0), devices.RumbleOf(second));
        Tick.Paused = false;
        game.Step();
        // Two frames of fading, not three: the paused one silenced the motor but took nothing off
        // the strength.
        Assert.Equal(1 - 8 / 60f, devices.RumbleOf(second).Fast, 0.001);

        // The other one is unplugged: the one in use moves up in the list.
        devices.Unplug(first);
        game.Step();
        Assert.NotEqual((0, 0), devices.RumbleOf(0));
        game.Input.Press(MouseElement.LeftButton);
        game.Step();
        // Fading alone would still leave 1 - 16/60, about 0.73, after four unpaused frames, so the
        // zero comes from the change to the mouse.
        Assert.Equal((0, 0), devices.RumbleOf(0));
    }

    [Fact]
    public void On_a_phone_a_finger_counts_until_something_else_is_used()
    {
        using var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Intro, Platform = PlatformMaster.PlatformKind.Android });
        var mobile = new GameObject("Mobile") { SurvivesScenes = true };
        mobile.Add<MobileMaster>();
        World.Add(mobile);
        game.Step();
        // Touch is assumed from the first frame on, before any finger has come down.
        Assert.True(p1!.lastUsedTouch);
        Assert.Equal("", MapGetLastPrompt_TextSprite(0, InputAction.menuSelect, keyboardMouseFallback: true));
        game.Input.Press(JoystickElement.ButtonDown);
        game.Step();
        Assert.False(p1.lastUsedTouch);
        Assert.Equal(
            PromptsMaster.GetSpriteString_Joystick(JoystickElement.ButtonDown),
            MapGetLastPrompt_TextSprite(0, InputAction.menuSelect, keyboardMouseFallback: true));
    }

    [Fact]
    public void Prompts_follow_the_device_and_mouse_and_keys_stand_in_for_each_other()
    {
        using var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Intro });
        // The game starts with the mouse as last kind, so a key has to be pressed before keyboard
        // prompts can be expected.
        game.Input.Press(KeyboardElement.K);
        game.Step();
        var (w, up) = (PromptsMaster.GetSpriteString_Keyboard(KeyboardElement.W), PromptsMaster.GetSpriteString_Keyboard(KeyboardElement.UpArrow));
        // The index picks one of the bound keys in their order; past the last one the answer is
        // null, without an error.
        Assert.Equal([w, up, null], [Last(InputAction.moveUp), Last(InputAction.moveUp, 1), Last(InputAction.moveUp, 2)]);
        // No key is bound to cameraUp, so without the fallback there is no prompt; with it, the
        // next line gets the mouse axis.
        Assert.Null(MapGetLastPrompt_TextSprite(0, InputAction.cameraUp, keyboardMouseFallback: false));
        Assert.Equal(PromptsMaster.GetSpriteString_Mouse(MouseElement.axisY), Last(InputAction.cameraUp));
        Assert.Equal(PromptsMaster.GetSpriteString_Mouse(MouseElement.LeftButton), MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(0, InputAction.interact));
        // The mouse is favoured just where it has a binding; moveUp has none and shows its first
        // key.
        Assert.Equal(w, MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(0, InputAction.moveUp));
        Assert.Equal(["W", "Up arrow"], MapGetLastInputs_Names(0, InputAction.moveUp, keyboardMouseFallback: true));

        p1!.lastInputKindUsed = InputKind.Noone;
        Assert.Null(Last(InputAction.moveUp));
        Assert.Equal(["Can't get last prompt text sprite. The last input kind is noone"], game.Errors);

        static string? Last(InputAction action, int index = 0) => MapGetLastPrompt_TextSprite(0, action, keyboardMouseFallback: true, index);
    }
}
