/*
 * Keeps two tables of control maps, with one collection per player index: the maps in use and
 * their defaults. GameMapsInit has the maps of player 0 generated, menu maps before game maps, and
 * _MappingDefaultGenerate must run after it, because it copies what is in use at that moment. The
 * MapFind methods search either table by player and action and give null when nothing fits. The
 * banned sets answer the _IsElementBanned methods.
 */
namespace Quarnvale;

/// <remarks>The maps in use, the ones to go back to, and what remapping leaves alone.</remarks>
public sealed partial class Controls
{
    /// <summary>What remapping never captures.</summary>
    private static readonly HashSet<KeyboardElement> bannedElements_Keyboard =
    [
        KeyboardElement.Esc, KeyboardElement.Backspace, KeyboardElement.Return, KeyboardElement.LeftWindows,
        KeyboardElement.RightWindows, KeyboardElement.LeftCommand, KeyboardElement.RightCommand,
    ];

    /// <summary>
    /// Empty, so _IsElementBanned_Mouse gives false for every element.
    /// </summary>
    private static readonly HashSet<MouseElement> bannedElements_Mouse = [];

    private static readonly HashSet<JoystickElement> bannedElements_Joystick =
        [JoystickElement.Select, JoystickElement.Start, JoystickElement.Home];

    /// <summary>Stands in every free slot. Never evaluated, copied or remapped.</summary>
    public static readonly InputActionMap undefinedGameActionMap = new(-1, InputAction._UNDEFINED, InputActionRange.positive, null, false);

    public static PlayerMapCollection?[] mapsPerPlayerCollection_InUse { get; private set; } =
        new PlayerMapCollection?[MAX_PLAYERS_SUPPORTED];

    /// <summary>Copies of the first maps. A later change of the keyboard layout leaves them as they are.</summary>
    public static PlayerMapCollection?[] mapsPerPlayerCollection_Default { get; private set; } =
        new PlayerMapCollection?[MAX_PLAYERS_SUPPORTED];

    /// <summary>
    /// Goes through the array from the start, so the first of several maps for one action wins;
    /// null entries are skipped.
    /// </summary>
    public static InputActionMap? MapFindInArray(InputActionMap?[] array, InputAction action)
    {
        foreach (var map in array)
            if (map?.myGameAction == action)
                return map;
        return null;
    }

    public static InputActionMap? MapFind_InUse(int playerIndex, InputAction action) =>
        MapFind(mapsPerPlayerCollection_InUse, playerIndex, action);

    public static InputActionMap? MapFind_InUse(PlayerExt? player, InputAction action) => MapFind_InUse(GetPlayerIndex(player), action);

    /// <summary>Some action of the player listens to the key.</summary>
    public static bool KeyboardElementIsBound(int playerIndex, KeyboardElement element)
    {
        // Unlike the MapFind methods, this needs a valid player index and an existing collection.
        // The map that stands in free slots has a count of 0, so the search in it finds nothing.
        foreach (var map in mapsPerPlayerCollection_InUse[playerIndex]!.maps)
            if (Array.IndexOf(map.keyboardElements, element, 0, map.keyboardElementsCount) >= 0)
                return true;
        return false;
    }

    public static InputActionMap? MapFind_Default(int playerIndex, InputAction action) =>
        MapFind(mapsPerPlayerCollection_Default, playerIndex, action);

    public static InputActionMap? MapFind_Default(PlayerExt? player, InputAction action) => MapFind_Default(GetPlayerIndex(player), action);

    public static bool _IsElementBanned_Keyboard(KeyboardElement element) => bannedElements_Keyboard.Contains(element);

    public static bool _IsElementBanned_Mouse(MouseElement element) => bannedElements_Mouse.Contains(element);

    public static bool _IsElementBanned_Joystick(JoystickElement element) => bannedElements_Joystick.Contains(element);

    private static InputActionMap? MapFind(PlayerMapCollection?[] collections, int playerIndex, InputAction action) =>
        MapFindInArray(MapsOf(collections, playerIndex), action);

    /// <summary>
    /// A player index out of range or a player without a collection yields an empty array, which is
    /// why the MapFind methods give null instead of throwing.
    /// </summary>
    private static InputActionMap[] MapsOf(PlayerMapCollection?[] collections, int playerIndex) =>
        playerIndex is >= 0 and < MAX_PLAYERS_SUPPORTED ? collections[playerIndex]?.maps ?? [] : [];

    private static void GameMapsInit()
    {
        MenuMapsRedefine(generateNew: true, 0, mapsPerPlayerCollection_InUse[0], redefineKeyboard: true, redefineMouse: true, redefineJoystick: true);
        GameMapsRedefine(generateNew: true, 0, mapsPerPlayerCollection_InUse[0], redefineKeyboard: true, redefineMouse: true, redefineJoystick: true);
    }

    private static void _MappingDefaultGenerate()
    {
        var defaults = mapsPerPlayerCollection_Default[0] = new();
        defaults.Init();
        var inUse = mapsPerPlayerCollection_InUse[0]!;
        // The result of Copy isn't needed here: the constructor of the copy adds it to defaults.
        for (var i = 0; i < inUse.mapsCount; i++)
            inUse.maps[i].Copy(defaults);
    }

    private static void ResetMaps()
    {
        // Every player loses his collection in both tables, so lookups give null until new ones
        // are put in.
        mapsPerPlayerCollection_InUse = new PlayerMapCollection?[MAX_PLAYERS_SUPPORTED];
        mapsPerPlayerCollection_Default = new PlayerMapCollection?[MAX_PLAYERS_SUPPORTED];
    }
}
