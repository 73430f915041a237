/*
 * Finds the names, sprites or text sprites to show for an action, matching the device that the
 * player used last. The public methods come down to overloads that take a player and a map: the
 * others get the player from GetPlayerByIndex or the map from MapFind_InUse and pass the call on.
 * Those overloads ask KindToShow for the kind of device and call the method for that kind. When it
 * gives Noone, names and single prompts are null and output lists are left as they are. Only the
 * single text sprites look at MobileMaster.IsFingerUsed first.
 */
namespace Quarnvale;

/// <remarks>What is bound to an action, for the device that the player used last. On a phone a finger has no prompts.</remarks>
public sealed partial class Controls
{
    /// <summary>
    /// KindToShow gets place 0, since a list covers a whole kind: with the fallback on, one bound
    /// key is enough to stay with the keyboard. Null comes back for a null player or when no valid
    /// kind was used yet.
    /// </summary>
    public static List<string>? MapGetLastInputs_Names(PlayerExt? player, InputActionMap? map, bool keyboardMouseFallback) =>
        KindToShow(player, map, keyboardMouseFallback, 0, "inputs names") switch
        {
            InputKind.Keyboard => MapGetKeyboardInputs_Names(player, map),
            InputKind.Mouse => MapGetMouseInputs_Names(player, map),
            InputKind.Joystick => MapGetJoystickInputs_Names(player, map),
            _ => null,
        };

    /// <summary>
    /// The map is passed through as it is, so one from MapFind_Default can be shown as well as one
    /// in use.
    /// </summary>
    public static List<string>? MapGetLastInputs_Names(int playerIndex, InputActionMap? map, bool keyboardMouseFallback) =>
        MapGetLastInputs_Names(GetPlayerByIndex(playerIndex), map, keyboardMouseFallback);

    /// <summary>
    /// An action without a map in use gives a null map here, and the call still goes on: KindToShow
    /// takes null as having nothing bound.
    /// </summary>
    public static List<string>? MapGetLastInputs_Names(int playerIndex, InputAction action, bool keyboardMouseFallback) =>
        MapGetLastInputs_Names(playerIndex, MapFind_InUse(playerIndex, action), keyboardMouseFallback);

    /// <summary>
    /// The player is turned into an index to find the map, then used himself to choose the device.
    /// </summary>
    public static List<string>? MapGetLastInputs_Names(PlayerExt? player, InputAction action, bool keyboardMouseFallback) =>
        MapGetLastInputs_Names(player, MapFind_InUse(player, action), keyboardMouseFallback);

    /// <summary>
    /// Results go into the caller's list. This method doesn't clear it, and adds nothing for a null
    /// player or an invalid kind, so earlier contents stay then.
    /// </summary>
    public static void MapGetLastPrompts_Sprites(
        PlayerExt? player, InputActionMap? map, List<Sprite> spritesOut, bool keyboardMouseFallback)
    {
        switch (KindToShow(player, map, keyboardMouseFallback, 0, "prompts sprites"))
        {
            case InputKind.Keyboard: MapGetKeyboardPrompts_Sprites(player, map, spritesOut); break;
            case InputKind.Mouse: MapGetMousePrompts_Sprites(player, map, spritesOut); break;
            case InputKind.Joystick: MapGetJoystickPrompts_Sprites(player, map, spritesOut); break;
        }
    }

    public static void MapGetLastPrompts_Sprites(
        int playerIndex, InputActionMap? map, List<Sprite> spritesOut, bool keyboardMouseFallback) =>
        MapGetLastPrompts_Sprites(GetPlayerByIndex(playerIndex), map, spritesOut, keyboardMouseFallback);

    public static void MapGetLastPrompts_Sprites(
        int playerIndex, InputAction action, List<Sprite> spritesOut, bool keyboardMouseFallback) =>
        MapGetLastPrompts_Sprites(playerIndex, MapFind_InUse(playerIndex, action), spritesOut, keyboardMouseFallback);

    public static void MapGetLastPrompts_Sprites(
        PlayerExt? player, InputAction action, List<Sprite> spritesOut, bool keyboardMouseFallback) =>
        MapGetLastPrompts_Sprites(player, MapFind_InUse(player, action), spritesOut, keyboardMouseFallback);

    /// <summary>
    /// Doesn't look at IsFingerUsed, unlike MapGetLastPrompt_TextSprite, so the list follows the
    /// last kind used even then.
    /// </summary>
    public static void MapGetLastPrompts_TextSprites(
        PlayerExt? player, InputActionMap? map, List<string> textSpritesOut, bool keyboardMouseFallback)
    {
        switch (KindToShow(player, map, keyboardMouseFallback, 0, "prompts text sprites"))
        {
            case InputKind.Keyboard: MapGetKeyboardPrompts_TextSprites(player, map, textSpritesOut); break;
            case InputKind.Mouse: MapGetMousePrompts_TextSprites(player, map, textSpritesOut); break;
            case InputKind.Joystick: MapGetJoystickPrompts_TextSprites(player, map, textSpritesOut); break;
        }
    }

    public static void MapGetLastPrompts_TextSprites(
        int playerIndex, InputActionMap? map, List<string> textSpritesOut, bool keyboardMouseFallback) =>
        MapGetLastPrompts_TextSprites(GetPlayerByIndex(playerIndex), map, textSpritesOut, keyboardMouseFallback);

    public static void MapGetLastPrompts_TextSprites(
        int playerIndex, InputAction action, List<string> textSpritesOut, bool keyboardMouseFallback) =>
        MapGetLastPrompts_TextSprites(playerIndex, MapFind_InUse(playerIndex, action), textSpritesOut, keyboardMouseFallback);

    public static void MapGetLastPrompts_TextSprites(
        PlayerExt? player, InputAction action, List<string> textSpritesOut, bool keyboardMouseFallback) =>
        MapGetLastPrompts_TextSprites(player, MapFind_InUse(player, action), textSpritesOut, keyboardMouseFallback);

    /// <summary>
    /// The index picks the place within the kind and also steers the fallback, so neighbouring
    /// places may come from different devices. With one key and two mouse buttons bound, the
    /// fallback on and the keyboard used last, index 0 asks for the key and index 1 for the mouse
    /// element at place 1.
    /// </summary>
    public static Sprite? MapGetLastPrompt_Sprite(PlayerExt? player, InputActionMap? map, bool keyboardMouseFallback, int index = 0) =>
        KindToShow(player, map, keyboardMouseFallback, index, "prompt sprite") switch
        {
            InputKind.Keyboard => MapGetKeyboardPrompt_Sprite(player, map, index),
            InputKind.Mouse => MapGetMousePrompt_Sprite(player, map, index),
            InputKind.Joystick => MapGetJoystickPrompt_Sprite(player, map, index),
            _ => null,
        };

    public static Sprite? MapGetLastPrompt_Sprite(int playerIndex, InputActionMap? map, bool keyboardMouseFallback, int index = 0) =>
        MapGetLastPrompt_Sprite(GetPlayerByIndex(playerIndex), map, keyboardMouseFallback, index);

    public static Sprite? MapGetLastPrompt_Sprite(int playerIndex, InputAction action, bool keyboardMouseFallback, int index = 0) =>
        MapGetLastPrompt_Sprite(playerIndex, MapFind_InUse(playerIndex, action), keyboardMouseFallback, index);

    public static Sprite? MapGetLastPrompt_Sprite(PlayerExt? player, InputAction action, bool keyboardMouseFallback, int index = 0) =>
        MapGetLastPrompt_Sprite(player, MapFind_InUse(player, action), keyboardMouseFallback, index);

    /// <summary>
    /// An empty string means that a finger is in use; null comes when there is no kind to show.
    /// KindToShow isn't called in the first case, so it logs no error then.
    /// </summary>
    public static string? MapGetLastPrompt_TextSprite(PlayerExt? player, InputActionMap? map, bool keyboardMouseFallback, int index = 0) =>
        MobileMaster.IsFingerUsed ? "" : TextSpriteOf(KindToShow(player, map, keyboardMouseFallback, index, "prompt text sprite"), player, map, index);

    public static string? MapGetLastPrompt_TextSprite(int playerIndex, InputActionMap? map, bool keyboardMouseFallback, int index = 0) =>
        MapGetLastPrompt_TextSprite(GetPlayerByIndex(playerIndex), map, keyboardMouseFallback, index);

    public static string? MapGetLastPrompt_TextSprite(int playerIndex, InputAction action, bool keyboardMouseFallback, int index = 0) =>
        MapGetLastPrompt_TextSprite(playerIndex, MapFind_InUse(playerIndex, action), keyboardMouseFallback, index);

    public static string? MapGetLastPrompt_TextSprite(PlayerExt? player, InputAction action, bool keyboardMouseFallback, int index = 0) =>
        MapGetLastPrompt_TextSprite(player, MapFind_InUse(player, action), keyboardMouseFallback, index);

    /// <summary>
    /// The fallback is on here: a player who last used the keyboard gets the mouse prompt if the
    /// map has a mouse element at this place, otherwise the keyboard is asked. A gamepad player
    /// still gets the gamepad's.
    /// </summary>
    public static string? MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PlayerExt? player, InputActionMap? map, int index = 0) =>
        MobileMaster.IsFingerUsed ? "" : TextSpriteOf(KindToShow(player, map, true, index, "prompt text sprite", InputKind.Mouse), player, map, index);

    public static string? MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(int playerIndex, InputActionMap? map, int index = 0) =>
        MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(GetPlayerByIndex(playerIndex), map, index);

    public static string? MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(int playerIndex, InputAction action, int index = 0) =>
        MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(playerIndex, MapFind_InUse(playerIndex, action), index);

    public static string? MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PlayerExt? player, InputAction action, int index = 0) =>
        MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(player, MapFind_InUse(player, action), index);

    /// <summary>
    /// The mirror case: after a mouse click the key at this place is shown, and the mouse is asked
    /// only when the map has no key there.
    /// </summary>
    public static string? MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(PlayerExt? player, InputActionMap? map, int index = 0) =>
        MobileMaster.IsFingerUsed ? "" : TextSpriteOf(KindToShow(player, map, true, index, "prompt text sprite", InputKind.Keyboard), player, map, index);

    public static string? MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(int playerIndex, InputActionMap? map, int index = 0) =>
        MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(GetPlayerByIndex(playerIndex), map, index);

    public static string? MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(int playerIndex, InputAction action, int index = 0) =>
        MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(playerIndex, MapFind_InUse(playerIndex, action), index);

    public static string? MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(PlayerExt? player, InputAction action, int index = 0) =>
        MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(player, MapFind_InUse(player, action), index);

    /// <summary>
    /// Shared by the text sprite methods, which differ only in how they ask KindToShow. The kind is
    /// settled before, so nothing falls back here.
    /// </summary>
    private static string? TextSpriteOf(InputKind kind, PlayerExt? player, InputActionMap? map, int index) => kind switch
    {
        InputKind.Keyboard => MapGetKeyboardPrompt_TextSprite(player, map, index),
        InputKind.Mouse => MapGetMousePrompt_TextSprite(player, map, index),
        InputKind.Joystick => MapGetJoystickPrompt_TextSprite(player, map, index),
        _ => null,
    };

    /// <summary>The kind that the player used last. Keyboard and mouse stand in for each other where one has nothing at that place.</summary>
    /// <param name="favored">Comes first for everybody who plays with keyboard and mouse.</param>
    private static InputKind KindToShow(
        PlayerExt? player, InputActionMap? map, bool keyboardMouseFallback, int index, string what, InputKind favored = InputKind.Noone)
    {
        // No player is an ordinary case and logs nothing, unlike a player without a last kind.
        if (player is null)
            return InputKind.Noone;
        var kind = player.lastInputKindUsed;
        switch (kind)
        {
            // Returned even when the map has no gamepad element: neither the fallback nor favored
            // applies to gamepads.
            case InputKind.Joystick:
                return kind;
            case InputKind.Keyboard or InputKind.Mouse:
                // Replaces the kind before the count is taken, so the count checked is that of the
                // favored kind.
                if (favored != InputKind.Noone)
                    kind = favored;
                // Null for a null map; the comparison with index is then false, so with the
                // fallback on the other kind is returned.
                var count = kind == InputKind.Keyboard ? map?.keyboardElementsCount : map?.mouseElementsCount;
                if (!keyboardMouseFallback || index < count)
                    return kind;
                // The other kind's count isn't looked at, so it too may have nothing at this
                // place.
                return kind == InputKind.Keyboard ? InputKind.Mouse : InputKind.Keyboard;
            case InputKind.Noone:
                Log.Error($"Can't get last {what}. The last input kind is noone");
                return InputKind.Noone;
            default:
                Log.Error($"Can't get last {what}. The last input kind is apparently invalid. We reached the default state of the switch");
                return InputKind.Noone;
        }
    }
}
