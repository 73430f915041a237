/*
 * Holds the default keys, mouse elements and gamepad elements of the menu and game actions and
 * writes them into a player's input maps. MenuMapsRedefine and GameMapsRedefine walk a table of
 * DefaultBinding rows, get a map for each row from MapToDefine, and let the row fill it for the
 * chosen devices. The first key is not in the row itself: Define asks KeyboardLayoutGetElement,
 * which reads the layout setting and looks the action up in layoutKeys. So a new layout has to be
 * set before the keys are bound, as KeyboardLayoutNext and KeyboardLayoutPrevious do.
 */
using static Quarnvale.Controls.InputAction;
using static Quarnvale.Controls.InputActionRange;
using static Quarnvale.Controls.JoystickElement;
using static Quarnvale.Controls.KeyboardElement;
using static Quarnvale.Controls.MouseElement;

namespace Quarnvale;

/// <remarks>What is bound before anybody remaps, on every keyboard layout.</remarks>
public sealed partial class Controls
{
    /// <summary>The first key of an action, by layout.</summary>
    private static readonly (InputAction Action, KeyboardElement Qwerty, KeyboardElement Azerty, KeyboardElement Dvorak, KeyboardElement Colemak)[]
        layoutKeys =
    [
        (menuMoveUp,        W,      Z,      Comma,       W),
        (menuMoveDown,      S,      S,      O,           KeyboardElement.R),
        (menuMoveLeft,      A,      Q,      A,           A),
        (menuMoveRight,     D,      D,      E,           S),
        (menuTabLeft,       Q,      A,      SingleQuote, Q),
        (menuTabRight,      E,      E,      Dot,         F),
        (menuSelect,        Return, Return, Return,      Return),
        (menuSelectNoMouse, Return, Return, Return,      Return),
        (menuAnswerYes,     Return, Return, Return,      Return),
        (menuBack,          Esc,    Esc,    Esc,         Esc),
        (menuAnswerNo,      Esc,    Esc,    Esc,         Esc),
        (menuPause,         Esc,    Esc,    Esc,         Esc),
        (menuSocialButton,  T,      T,      T,           T),
        (moveUp,            W,      Z,      Comma,       W),
        (moveDown,          S,      S,      O,           KeyboardElement.R),
        (moveLeft,          A,      Q,      A,           A),
        (moveRight,         D,      D,      E,           S),
    ];

    /// <summary>
    /// Two opposite actions share one stick axis and the range tells them apart: LeftStickY is
    /// bound to menuMoveUp as positive and to menuMoveDown as negative. An empty key list still
    /// gives the action its key from layoutKeys, so each action here needs a row there.
    /// </summary>
    private static DefaultBinding[] MenuBindings(JoystickElement yes, JoystickElement no) =>
    [
        //  action             range     keys after the layout's  mouse          gamepad
        new(menuMoveUp,        positive, [UpArrow],               [],            [DPadUp, LeftStickY]),
        new(menuMoveDown,      negative, [DownArrow],             [],            [DPadDown, LeftStickY]),
        new(menuMoveRight,     positive, [RightArrow],            [],            [DPadRight, LeftStickX]),
        new(menuMoveLeft,      negative, [LeftArrow],             [],            [DPadLeft, LeftStickX]),
        new(menuSelect,        positive, [Space],                 [LeftButton],  [yes]),
        new(menuSelectNoMouse, positive, [Space],                 [],            [yes]),
        new(menuBack,          positive, [Backspace],             [],            [no]),
        new(menuAnswerYes,     positive, [],                      [LeftButton],  [yes]),
        new(menuAnswerNo,      positive, [],                      [RightButton], [no]),
        new(menuPause,         positive, [],                      [],            [JoystickElement.Start]),
        new(menuTabLeft,       negative, [],                      [],            [LeftShoulder]),
        new(menuTabRight,      positive, [],                      [],            [RightShoulder]),
        new(menuSocialButton,  positive, [],                      [],            [Select]),
    ];

    /// <summary>
    /// The camera, scroll and interact rows have null for keys because layoutKeys has no row for
    /// them; with an empty list Define would look them up, log a warning and add Undefined. The
    /// four moves do have rows there, so they get the layout's key and then the arrow.
    /// </summary>
    private static DefaultBinding[] GameBindings(JoystickElement yes) =>
    [
        //  action             range     keys after the layout's  mouse                      gamepad
        new(cameraUp,          positive, null,                    [axisY],                   [RightStickY]),
        new(cameraDown,        negative, null,                    [axisY],                   [RightStickY]),
        new(cameraLeft,        negative, null,                    [axisX],                   [RightStickX]),
        new(cameraRight,       positive, null,                    [axisX],                   [RightStickX]),
        new(scrollUp,          positive, null,                    [axisScrollWheelVertical], [RightShoulder]),
        new(scrollDown,        negative, null,                    [axisScrollWheelVertical], [LeftShoulder]),
        new(interact,          positive, null,                    [LeftButton],              [yes, RightTrigger, LeftTrigger, ButtonLeft]),
        new(moveUp,            positive, [UpArrow],               [],                        [LeftStickY, DPadUp]),
        new(moveDown,          negative, [DownArrow],             [],                        [LeftStickY, DPadDown]),
        new(moveLeft,          negative, [LeftArrow],             [],                        [LeftStickX, DPadLeft]),
        new(moveRight,         positive, [RightArrow],            [],                        [LeftStickX, DPadRight]),
    ];

    /// <param name="generateNew">Makes the maps in the given collection; else those in use are changed.</param>
    public static void MenuMapsRedefine(
        bool generateNew, int playerIndex, PlayerMapCollection? USE_THIS_COLLECTION, bool redefineKeyboard, bool redefineMouse,
        bool redefineJoystick)
    {
        foreach (var binding in MenuBindings(JoystickSelectionButton_GetByPlatform(), JoystickBackButton_GetByPlatform()))
        {
            // Can be null only when generateNew is false, and Define then does nothing.
            var map = MapToDefine(binding, generateNew, playerIndex, USE_THIS_COLLECTION);
            // Done for menu maps only, and whichever devices are redefined, so also when just the
            // keys are bound again.
            map?.MapChangeableSet(false);
            binding.Define(map, redefineKeyboard, redefineMouse, redefineJoystick);
        }
    }

    /// <inheritdoc cref="MenuMapsRedefine"/>
    public static void GameMapsRedefine(
        bool generateNew, int playerIndex, PlayerMapCollection? USE_THIS_COLLECTION, bool redefineKeyboard, bool redefineMouse,
        bool redefineJoystick)
    {
        foreach (var binding in GameBindings(JoystickSelectionButton_GetByPlatform()))
        {
            var map = MapToDefine(binding, generateNew, playerIndex, USE_THIS_COLLECTION);
            binding.Define(map, redefineKeyboard, redefineMouse, redefineJoystick);
        }
    }

    /// <summary>The first key of an action on the player's keyboard.</summary>
    public static KeyboardElement KeyboardLayoutGetElement(InputAction action)
    {
        // Array.Find gives the default tuple when no row matches. That can't be mistaken for the
        // row of menuMoveUp, although this action is 0 as well: its row holds W, Z and Comma,
        // which can't all be the default key.
        var keys = Array.Find(layoutKeys, row => row.Action == action);
        if (keys == default)
        {
            Log.Warning($"Controls.KeyboardLayoutGetElement(): action not handled: {action}");
            return KeyboardElement.Undefined;
        }
        // Read on each call, so a map follows a new layout only once its keys are bound again.
        var layout = Data.settings.KeyboardLayoutGet();
        switch (layout)
        {
            case Data.SettingsData.KeyboardLayout.keyboard_QWERTY: return keys.Qwerty;
            case Data.SettingsData.KeyboardLayout.keyboard_AZERTY: return keys.Azerty;
            case Data.SettingsData.KeyboardLayout.keyboard_DVORAK: return keys.Dvorak;
            case Data.SettingsData.KeyboardLayout.keyboard_COLEMAK: return keys.Colemak;
            default:
                Log.Warning($"Controls.KeyboardLayoutGetElement(): layout not handled: {layout} - for action: {action}");
                return KeyboardElement.Undefined;
        }
    }

    /// <summary>Steps the setting and rebinds the keys that follow it. Saving is left to the caller.</summary>
    public static void KeyboardLayoutNext()
    {
        // The setting goes first, since BindLayoutKeys reads it through KeyboardLayoutGetElement;
        // the other way round the keys of the old layout would be bound.
        Data.settings.KeyboardLayourNext();
        BindLayoutKeys();
    }

    /// <inheritdoc cref="KeyboardLayoutNext"/>
    public static void KeyboardLayoutPrevious()
    {
        Data.settings.KeyboardLayourPrevious();
        BindLayoutKeys();
    }

    /// <summary>Gives menus and walking their keys on the player's keyboard, whatever was bound there.</summary>
    public static void BindLayoutKeys()
    {
        // Works on the maps in use by player 0, so no collection is needed. Keys the player chose
        // for these actions are replaced, while mouse and gamepad elements stay, and so do the
        // keys of the camera, scroll and interact actions, whose rows have null for keys.
        MenuMapsRedefine(generateNew: false, 0, null, redefineKeyboard: true, redefineMouse: false, redefineJoystick: false);
        GameMapsRedefine(generateNew: false, 0, null, redefineKeyboard: true, redefineMouse: false, redefineJoystick: false);
        // Comes after both calls, so that listeners find the new keys in the maps.
        onPromptsUpdateRequest?.Invoke(null);
    }

    private static InputActionMap? MapToDefine(
        DefaultBinding binding, bool generateNew, int playerIndex, PlayerMapCollection? collection) => generateNew
        ? new(playerIndex, binding.Action, binding.Range, collection, updateIfNotPlaying: false)
        : MapFind_InUse(playerIndex, binding.Action);

    /// <summary>A kind of device without elements is left as it is.</summary>
    /// <param name="Keys">Nothing: the action has no keys, not even the layout's.</param>
    private sealed record DefaultBinding(
        InputAction Action, InputActionRange Range, KeyboardElement[]? Keys, MouseElement[] Mouse, JoystickElement[] Joystick)
    {
        /// <summary>
        /// Replaces the elements of a chosen device as a whole. For menuMoveUp on AZERTY with all
        /// three flags set, the map ends up with Z and UpArrow, then DPadUp and LeftStickY, and
        /// keeps the mouse elements it had, because that row's mouse list is empty.
        /// </summary>
        internal void Define(InputActionMap? map, bool keyboard, bool mouse, bool joystick)
        {
            if (map is null)
                return;
            // Null and empty differ: cameraUp with null keeps its keys, while menuPause with an
            // empty list loses its old ones and gets Esc alone.
            if (keyboard && Keys is not null)
            {
                // Without clearing, the keys of the former layout would stay bound beside the new
                // ones.
                map.ElementKeyboard_Clear();
                map.ElementKeyboard_Add(KeyboardLayoutGetElement(Action));
                foreach (var key in Keys)
                    map.ElementKeyboard_Add(key);
            }
            if (mouse && Mouse.Length > 0)
            {
                map.ElementMouse_Clear();
                foreach (var element in Mouse)
                    map.ElementMouse_Add(element);
            }
            if (joystick && Joystick.Length > 0)
            {
                map.ElementJoystick_Clear();
                foreach (var element in Joystick)
                    map.ElementJoystick_Add(element);
            }
        }
    }
}
