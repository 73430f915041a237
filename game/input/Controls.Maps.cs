namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>What remapping never captures.</summary>
    private static readonly HashSet<KeyboardElement> bannedElements_Keyboard =
    [
        KeyboardElement.Esc, KeyboardElement.Backspace, KeyboardElement.Return, KeyboardElement.LeftWindows,
        KeyboardElement.RightWindows, KeyboardElement.LeftCommand, KeyboardElement.RightCommand,
    ];

    private static readonly HashSet<MouseElement> bannedElements_Mouse = [];

    private static readonly HashSet<JoystickElement> bannedElements_Joystick =
        [JoystickElement.Select, JoystickElement.Start, JoystickElement.Home];

    /// <summary>Stands in every free slot. Never evaluated, copied or remapped.</summary>
    public static readonly InputActionMap undefinedGameActionMap = new(-1, InputAction._UNDEFINED, InputActionRange.positive, null, false);

    public static PlayerMapCollection?[] mapsPerPlayerCollection_InUse { get; private set; } =
        new PlayerMapCollection?[MAX_PLAYERS_SUPPORTED];

    public static PlayerMapCollection?[] mapsPerPlayerCollection_Default { get; private set; } =
        new PlayerMapCollection?[MAX_PLAYERS_SUPPORTED];

    public static InputActionMap? MapFindInArray(InputActionMap[] array, InputAction action) =>
        Array.Find(array, map => map.myGameAction == action);

    public static InputActionMap? MapFind_InUse(int playerIndex, InputAction action) => null;
    public static InputActionMap? MapFind_InUse(PlayerExt? player, InputAction action) => MapFind_InUse(GetPlayerIndex(player), action);
    public static InputActionMap? MapFind_Default(int playerIndex, InputAction action) => null;
    public static InputActionMap? MapFind_Default(PlayerExt? player, InputAction action) => MapFind_Default(GetPlayerIndex(player), action);

    public static void MenuMapsRedefine(
        bool generateNew, int playerIndex, PlayerMapCollection? USE_THIS_COLLECTION, bool redefineKeyboard, bool redefineMouse,
        bool redefineJoystick) { }

    public static void GameMapsRedefine(
        bool generateNew, int playerIndex, PlayerMapCollection? USE_THIS_COLLECTION, bool redefineKeyboard, bool redefineMouse,
        bool redefineJoystick) { }

    public static KeyboardElement KeyboardLayoutGetElement(InputAction action) => KeyboardElement.Undefined;

    /// <summary>Steps the setting and rebinds the keys that follow it. Saving is left to the caller.</summary>
    public static void KeyboardLayoutNext() { }
    public static void KeyboardLayoutPrevious() { }

    public static bool _IsElementBanned_Keyboard(KeyboardElement element) => bannedElements_Keyboard.Contains(element);

    public static bool _IsElementBanned_Mouse(MouseElement element) => bannedElements_Mouse.Contains(element);

    public static bool _IsElementBanned_Joystick(JoystickElement element) => bannedElements_Joystick.Contains(element);

    private static void ResetMaps()
    {
        mapsPerPlayerCollection_InUse = new PlayerMapCollection?[MAX_PLAYERS_SUPPORTED];
        mapsPerPlayerCollection_Default = new PlayerMapCollection?[MAX_PLAYERS_SUPPORTED];
    }
}
