/*
 * Runs a headless game and checks how raw keys, mouse and gamepad input turn into the values and
 * states of actions. A test changes the input through game.Input, calls Step so that the game
 * takes it in, and then asks Controls through its static methods. Actions such as moveUp and
 * moveDown form an axis: the first normally counts positive, the second negative, and a pair is
 * read as their sum. Keyboard layouts come in between, translating a key's place into the letter
 * printed there.
 */
using static Quarnvale.Controls;

namespace Quarnvale.Tests;

/// <summary>Keys, mouse and gamepad become what the player wants.</summary>
public sealed class ActionTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Intro });

    public void Dispose() => game.Dispose();

    [Fact]
    public void Everything_bound_to_an_action_adds_up_and_only_the_last_one_let_go_releases_it()
    {
        game.Input.Hold(KeyboardElement.W);
        game.Step();
        Assert.Equal((1, true, true), (Value(InputAction.moveUp), IsPressed(InputAction.moveUp), IsPressed(InputAction.menuMoveUp)));

        game.Input.Hold(KeyboardElement.UpArrow);
        game.Input.Move(JoystickElement.LeftStickY, 1);
        game.Step();
        // Two keys and a full stick add up to 3; the sum is not cut off at 1. Nothing counts as
        // pressed, since W already held the action.
        Assert.Equal((3, false), (Value(InputAction.moveUp), IsPressed(InputAction.moveUp)));

        game.Input.Release(KeyboardElement.W);
        game.Step();
        Assert.Equal((2, false), (Value(InputAction.moveUp), ActionButton_ReleasedGet(0, InputAction.moveUp)));

        game.Input.Release(KeyboardElement.UpArrow);
        game.Input.Move(JoystickElement.LeftStickY, 0);
        game.Step();
        Assert.Equal((0, true), (Value(InputAction.moveUp), ActionButton_ReleasedGet(0, InputAction.moveUp)));
        game.Step();
        // The release is reported for one step only.
        Assert.False(ActionButton_ReleasedGet(0, InputAction.moveUp));
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Inside the dead zone the value is 0; outside it the stick's value is passed on unscaled, so
    /// 0.25 stays 0.25. The lower half keeps its minus sign.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 0, 0)]
    [InlineData(0.25f, 0.25f, 0)]
    [InlineData(-0.5f, 0, -0.5f)]
    public void A_stick_moves_the_action_of_its_half_beyond_a_small_dead_zone(float stick, float up, float down)
    {
        game.Input.Move(JoystickElement.LeftStickY, stick);
        game.Step();
        Assert.Equal((up, down), (Value(InputAction.moveUp), Value(InputAction.moveDown)));
    }

    [Fact]
    public void Opposite_keys_cancel_each_other_and_are_both_held()
    {
        game.Input.Hold(KeyboardElement.W);
        game.Input.Hold(KeyboardElement.S);
        game.Step();
        // Up gives 1 and down gives -1, so the pair is 0 although both actions are held.
        Assert.Equal(0, ActionAxisPair_GetValue(0, InputAction.moveUp, InputAction.moveDown));
        Assert.True(ActionButton_HoldGet(0, InputAction.moveUp) && ActionButton_HoldGet(0, InputAction.moveDown));
    }

    [Fact]
    public void An_inverted_camera_turns_the_other_way_with_mouse_and_stick()
    {
        game.Input.MoveBy(new(0, 8));
        game.Step();
        Assert.Equal((2, 0), (Value(InputAction.cameraUp), Value(InputAction.cameraDown)));

        Data.settings.ControlsInvertCameraYSet(0, true);
        game.Input.MoveBy(new(0, 8));
        game.Step();
        // Inverting sends the same movement to the opposite action with the opposite sign. It is 2
        // in size again, so the first movement has not been carried over.
        Assert.Equal((0, -2), (Value(InputAction.cameraUp), Value(InputAction.cameraDown)));
        Assert.Equal(-2, ActionAxisPair_GetValue(0, InputAction.cameraUp, InputAction.cameraDown));
    }

    /// <summary>An axis holds an inverted action but never presses it; a button still does.</summary>
    [Fact]
    public void Inverted_scrolling_can_still_be_pressed_with_a_button()
    {
        Data.settings.ControlsInvertScrollingYSet(0, true);
        game.Input.Devices.Turn(new(0, 1));
        game.Step();
        Assert.True(ActionButton_HoldGet(0, InputAction.scrollDown));
        Assert.False(IsPressed(InputAction.scrollDown) || IsPressed(InputAction.scrollUp));
        // Lets the turn of the wheel pass, so that the next step holds only the button.
        game.Step();

        game.Input.Hold(JoystickElement.RightShoulder);
        game.Step();
        // Unlike the wheel, the button keeps its action and only its value changes sign.
        Assert.Equal((-1, true), (Value(InputAction.scrollUp), IsPressed(InputAction.scrollUp)));
    }

    [Fact]
    public void A_French_player_walks_with_the_keys_in_the_usual_place()
    {
        KeyboardLayoutNext();
        // Devices takes a key by its place on the board, while KeyboardElement names the letter.
        // On this layout the place of W carries Z, so Z must show in the prompt.
        game.Input.Devices.Hold(Key.W);
        game.Input.Devices.Hold(Key.A);
        game.Step();
        Assert.Equal((1, -1), (Value(InputAction.moveUp), Value(InputAction.moveLeft)));
        Assert.Equal(PromptsMaster.GetSpriteString_Keyboard(KeyboardElement.Z), MapGetKeyboardPrompt_TextSprite(0, InputAction.moveUp));
        Assert.Equal("Z", KeyboardElementName(MapGetKeyboardInputs(0, InputAction.moveUp)![0]));
        // The default map itself still says W; the layout is applied when bindings are looked up.
        Assert.Equal(KeyboardElement.W, MapFind_Default(0, InputAction.moveUp)!.keyboardElements[0]);
    }

    [Theory]
    [InlineData(Data.SettingsData.KeyboardLayout.keyboard_QWERTY)]
    [InlineData(Data.SettingsData.KeyboardLayout.keyboard_AZERTY)]
    [InlineData(Data.SettingsData.KeyboardLayout.keyboard_DVORAK)]
    [InlineData(Data.SettingsData.KeyboardLayout.keyboard_COLEMAK)]
    public void On_every_board_the_same_four_keys_walk_and_two_beside_them_change_tabs(Data.SettingsData.KeyboardLayout layout)
    {
        // Relies on KeyboardLayoutNext coming round to each layout in turn.
        while (Data.settings.KeyboardLayoutGet() != layout)
            KeyboardLayoutNext();
        Assert.Equal(
            [Key.W, Key.S, Key.A, Key.D, Key.Q, Key.E],
            new[] { InputAction.moveUp, InputAction.moveDown, InputAction.moveLeft, InputAction.moveRight, InputAction.menuTabLeft, InputAction.menuTabRight }
                .Select(action => KeyboardLayoutGetElement(action).ToKey()));
        // No key stands for two elements: else remapping would bind both.
        var keys = Enumerable.Range(0, (int)KeyboardElement.Count).Select(i => ((KeyboardElement)i).ToKey()).Where(key => key != Key.None).ToList();
        // Elements without a key are left out before, as several may share Key.None.
        Assert.Equal(keys.Distinct(), keys);
    }

    private static float Value(InputAction action) => ActionAxis_GetValue(0, action);

    /// <summary>
    /// True only in the step in which the action goes down; ActionButton_HoldGet covers the time it
    /// stays down.
    /// </summary>
    private static bool IsPressed(InputAction action) => ActionButton_PressedGet(0, action);
}
