/*
 * Answers what is bound to an action, by reading the keyboard, mouse or joystick elements of an
 * input map and giving them as elements, names, sprites or sprite strings. Each question has four
 * overloads: those with an InputAction first look up the map in use, those with a player index
 * look up the player, and all end in the one with PlayerExt and InputActionMap, which does the
 * work. Forms that write to a caller's list go through Fill, forms for a single element through
 * At. Nothing here keeps state or chooses between devices: the caller does so by the method it
 * calls.
 */
namespace Quarnvale;

/// <remarks>What is bound to an action, as elements, names or pictures, for each kind of device.</remarks>
public sealed partial class Controls
{
    /// <summary>
    /// The bindings come from the map alone; the player is not read here, so a null player changes
    /// nothing. A null map gives null, which is not the same as the empty list of a map without
    /// keys.
    /// </summary>
    public static List<KeyboardElement>? MapGetKeyboardInputs(PlayerExt? player, InputActionMap? map) => map?.ElementKeyboard_Get();

    /// <summary>
    /// The index serves only to find the player that is passed on; the map given here need not be
    /// the one that player has in use.
    /// </summary>
    public static List<KeyboardElement>? MapGetKeyboardInputs(int playerIndex, InputActionMap? map) =>
        MapGetKeyboardInputs(GetPlayerByIndex(playerIndex), map);

    /// <summary>
    /// Uses the index twice: here to find the map in use, then in the next overload to find the
    /// player.
    /// </summary>
    public static List<KeyboardElement>? MapGetKeyboardInputs(int playerIndex, InputAction action) =>
        MapGetKeyboardInputs(playerIndex, MapFind_InUse(playerIndex, action));

    /// <summary>
    /// Finds the map by the player, so here, unlike in the overload that takes a map, it matters
    /// which player is given.
    /// </summary>
    public static List<KeyboardElement>? MapGetKeyboardInputs(PlayerExt? player, InputAction action) =>
        MapGetKeyboardInputs(player, MapFind_InUse(player, action));

    /// <summary>
    /// ConvertAll makes a new list with one name for each element in the same order, so name 2
    /// belongs to element 2. The caller may change that list without touching the bindings.
    /// </summary>
    public static List<string>? MapGetKeyboardInputs_Names(PlayerExt? player, InputActionMap? map) =>
        map?.ElementKeyboard_Get().ConvertAll(KeyboardElementName);

    public static List<string>? MapGetKeyboardInputs_Names(int playerIndex, InputActionMap? map) =>
        MapGetKeyboardInputs_Names(GetPlayerByIndex(playerIndex), map);

    /// <summary>
    /// The result is null, not empty, when no map is found for the action, so callers must check
    /// before they count or join the names.
    /// </summary>
    public static List<string>? MapGetKeyboardInputs_Names(int playerIndex, InputAction action) =>
        MapGetKeyboardInputs_Names(playerIndex, MapFind_InUse(playerIndex, action));

    public static List<string>? MapGetKeyboardInputs_Names(PlayerExt? player, InputAction action) =>
        MapGetKeyboardInputs_Names(player, MapFind_InUse(player, action));

    /// <summary>
    /// Returns its result through spritesOut, which the caller owns and can use again: Fill empties
    /// it first. A null map therefore leaves an empty list, not the pictures of the call before.
    /// </summary>
    public static void MapGetKeyboardPrompts_Sprites(PlayerExt? player, InputActionMap? map, List<Sprite> spritesOut) =>
        Fill(spritesOut, map?.ElementKeyboard_Get(), PromptsMaster.GetSprite_Keyboard, "keyboard prompts sprites");

    public static void MapGetKeyboardPrompts_Sprites(int playerIndex, InputActionMap? map, List<Sprite> spritesOut) =>
        MapGetKeyboardPrompts_Sprites(GetPlayerByIndex(playerIndex), map, spritesOut);

    /// <summary>
    /// Looks the map up at each call, so a prompt that is to follow a change of bindings must ask
    /// again.
    /// </summary>
    public static void MapGetKeyboardPrompts_Sprites(int playerIndex, InputAction action, List<Sprite> spritesOut) =>
        MapGetKeyboardPrompts_Sprites(playerIndex, MapFind_InUse(playerIndex, action), spritesOut);

    public static void MapGetKeyboardPrompts_Sprites(PlayerExt? player, InputAction action, List<Sprite> spritesOut) =>
        MapGetKeyboardPrompts_Sprites(player, MapFind_InUse(player, action), spritesOut);

    /// <summary>
    /// Differs from the sprite form only in the lookup handed to Fill and in the words for the log;
    /// clearing and skipping work the same way.
    /// </summary>
    public static void MapGetKeyboardPrompts_TextSprites(PlayerExt? player, InputActionMap? map, List<string> textSpritesOut) =>
        Fill(textSpritesOut, map?.ElementKeyboard_Get(), PromptsMaster.GetSpriteString_Keyboard, "keyboard prompts text sprites");

    public static void MapGetKeyboardPrompts_TextSprites(int playerIndex, InputActionMap? map, List<string> textSpritesOut) =>
        MapGetKeyboardPrompts_TextSprites(GetPlayerByIndex(playerIndex), map, textSpritesOut);

    public static void MapGetKeyboardPrompts_TextSprites(int playerIndex, InputAction action, List<string> textSpritesOut) =>
        MapGetKeyboardPrompts_TextSprites(playerIndex, MapFind_InUse(playerIndex, action), textSpritesOut);

    public static void MapGetKeyboardPrompts_TextSprites(PlayerExt? player, InputAction action, List<string> textSpritesOut) =>
        MapGetKeyboardPrompts_TextSprites(player, MapFind_InUse(player, action), textSpritesOut);

    /// <summary>
    /// The index counts the map's elements, not the pictures found. With two keys bound, 0 and 1
    /// reach a key and 2 gives null; a null can also mean that the key has no picture.
    /// </summary>
    public static Sprite? MapGetKeyboardPrompt_Sprite(PlayerExt? player, InputActionMap? map, int index = 0) =>
        At(map?.ElementKeyboard_Get(), index) is { } element ? PromptsMaster.GetSprite_Keyboard(element) : null;

    public static Sprite? MapGetKeyboardPrompt_Sprite(int playerIndex, InputActionMap? map, int index = 0) =>
        MapGetKeyboardPrompt_Sprite(GetPlayerByIndex(playerIndex), map, index);

    /// <summary>
    /// Left out, the index is 0, so a caller that wants one prompt for an action gets its first
    /// key.
    /// </summary>
    public static Sprite? MapGetKeyboardPrompt_Sprite(int playerIndex, InputAction action, int index = 0) =>
        MapGetKeyboardPrompt_Sprite(playerIndex, MapFind_InUse(playerIndex, action), index);

    public static Sprite? MapGetKeyboardPrompt_Sprite(PlayerExt? player, InputAction action, int index = 0) =>
        MapGetKeyboardPrompt_Sprite(player, MapFind_InUse(player, action), index);

    /// <summary>
    /// Takes the same path as the sprite form, so one index means the same key in both.
    /// </summary>
    public static string? MapGetKeyboardPrompt_TextSprite(PlayerExt? player, InputActionMap? map, int index = 0) =>
        At(map?.ElementKeyboard_Get(), index) is { } element ? PromptsMaster.GetSpriteString_Keyboard(element) : null;

    public static string? MapGetKeyboardPrompt_TextSprite(int playerIndex, InputActionMap? map, int index = 0) =>
        MapGetKeyboardPrompt_TextSprite(GetPlayerByIndex(playerIndex), map, index);

    public static string? MapGetKeyboardPrompt_TextSprite(int playerIndex, InputAction action, int index = 0) =>
        MapGetKeyboardPrompt_TextSprite(playerIndex, MapFind_InUse(playerIndex, action), index);

    public static string? MapGetKeyboardPrompt_TextSprite(PlayerExt? player, InputAction action, int index = 0) =>
        MapGetKeyboardPrompt_TextSprite(player, MapFind_InUse(player, action), index);

    /// <summary>
    /// Gives mouse elements only. An action bound to keys alone is not answered from them, so a
    /// caller that wants a fallback must ask the keyboard form itself.
    /// </summary>
    public static List<MouseElement>? MapGetMouseInputs(PlayerExt? player, InputActionMap? map) => map?.ElementMouse_Get();

    public static List<MouseElement>? MapGetMouseInputs(int playerIndex, InputActionMap? map) =>
        MapGetMouseInputs(GetPlayerByIndex(playerIndex), map);

    public static List<MouseElement>? MapGetMouseInputs(int playerIndex, InputAction action) =>
        MapGetMouseInputs(playerIndex, MapFind_InUse(playerIndex, action));

    public static List<MouseElement>? MapGetMouseInputs(PlayerExt? player, InputAction action) =>
        MapGetMouseInputs(player, MapFind_InUse(player, action));

    /// <summary>
    /// The question mark covers a missing map and skips the conversion as well; an empty list of
    /// elements becomes an empty list of names.
    /// </summary>
    public static List<string>? MapGetMouseInputs_Names(PlayerExt? player, InputActionMap? map) =>
        map?.ElementMouse_Get().ConvertAll(MouseElementName);

    public static List<string>? MapGetMouseInputs_Names(int playerIndex, InputActionMap? map) =>
        MapGetMouseInputs_Names(GetPlayerByIndex(playerIndex), map);

    public static List<string>? MapGetMouseInputs_Names(int playerIndex, InputAction action) =>
        MapGetMouseInputs_Names(playerIndex, MapFind_InUse(playerIndex, action));

    public static List<string>? MapGetMouseInputs_Names(PlayerExt? player, InputAction action) =>
        MapGetMouseInputs_Names(player, MapFind_InUse(player, action));

    /// <summary>
    /// A spritesOut shared with the keyboard form does not gather both: the later call clears what
    /// the earlier one wrote. Use a list for each kind of device, or copy between the calls.
    /// </summary>
    public static void MapGetMousePrompts_Sprites(PlayerExt? player, InputActionMap? map, List<Sprite> spritesOut) =>
        Fill(spritesOut, map?.ElementMouse_Get(), PromptsMaster.GetSprite_Mouse, "mouse prompts sprites");

    public static void MapGetMousePrompts_Sprites(int playerIndex, InputActionMap? map, List<Sprite> spritesOut) =>
        MapGetMousePrompts_Sprites(GetPlayerByIndex(playerIndex), map, spritesOut);

    public static void MapGetMousePrompts_Sprites(int playerIndex, InputAction action, List<Sprite> spritesOut) =>
        MapGetMousePrompts_Sprites(playerIndex, MapFind_InUse(playerIndex, action), spritesOut);

    public static void MapGetMousePrompts_Sprites(PlayerExt? player, InputAction action, List<Sprite> spritesOut) =>
        MapGetMousePrompts_Sprites(player, MapFind_InUse(player, action), spritesOut);

    /// <summary>
    /// An element without a string is left out, so the list may be shorter than the one from
    /// MapGetMouseInputs.
    /// </summary>
    public static void MapGetMousePrompts_TextSprites(PlayerExt? player, InputActionMap? map, List<string> textSpritesOut) =>
        Fill(textSpritesOut, map?.ElementMouse_Get(), PromptsMaster.GetSpriteString_Mouse, "mouse prompts text sprites");

    public static void MapGetMousePrompts_TextSprites(int playerIndex, InputActionMap? map, List<string> textSpritesOut) =>
        MapGetMousePrompts_TextSprites(GetPlayerByIndex(playerIndex), map, textSpritesOut);

    public static void MapGetMousePrompts_TextSprites(int playerIndex, InputAction action, List<string> textSpritesOut) =>
        MapGetMousePrompts_TextSprites(playerIndex, MapFind_InUse(playerIndex, action), textSpritesOut);

    public static void MapGetMousePrompts_TextSprites(PlayerExt? player, InputAction action, List<string> textSpritesOut) =>
        MapGetMousePrompts_TextSprites(player, MapFind_InUse(player, action), textSpritesOut);

    /// <summary>
    /// The pattern unwraps the nullable from At, so the sprite lookup runs only for an element that
    /// is there.
    /// </summary>
    public static Sprite? MapGetMousePrompt_Sprite(PlayerExt? player, InputActionMap? map, int index = 0) =>
        At(map?.ElementMouse_Get(), index) is { } element ? PromptsMaster.GetSprite_Mouse(element) : null;

    public static Sprite? MapGetMousePrompt_Sprite(int playerIndex, InputActionMap? map, int index = 0) =>
        MapGetMousePrompt_Sprite(GetPlayerByIndex(playerIndex), map, index);

    /// <summary>
    /// An action without a map in use gives null by the same way as an index out of range, so the
    /// caller cannot tell the two apart.
    /// </summary>
    public static Sprite? MapGetMousePrompt_Sprite(int playerIndex, InputAction action, int index = 0) =>
        MapGetMousePrompt_Sprite(playerIndex, MapFind_InUse(playerIndex, action), index);

    public static Sprite? MapGetMousePrompt_Sprite(PlayerExt? player, InputAction action, int index = 0) =>
        MapGetMousePrompt_Sprite(player, MapFind_InUse(player, action), index);

    public static string? MapGetMousePrompt_TextSprite(PlayerExt? player, InputActionMap? map, int index = 0) =>
        At(map?.ElementMouse_Get(), index) is { } element ? PromptsMaster.GetSpriteString_Mouse(element) : null;

    public static string? MapGetMousePrompt_TextSprite(int playerIndex, InputActionMap? map, int index = 0) =>
        MapGetMousePrompt_TextSprite(GetPlayerByIndex(playerIndex), map, index);

    public static string? MapGetMousePrompt_TextSprite(int playerIndex, InputAction action, int index = 0) =>
        MapGetMousePrompt_TextSprite(playerIndex, MapFind_InUse(playerIndex, action), index);

    public static string? MapGetMousePrompt_TextSprite(PlayerExt? player, InputAction action, int index = 0) =>
        MapGetMousePrompt_TextSprite(player, MapFind_InUse(player, action), index);

    /// <summary>
    /// Takes no account of whether a joystick is connected: what is given is what is bound.
    /// </summary>
    public static List<JoystickElement>? MapGetJoystickInputs(PlayerExt? player, InputActionMap? map) => map?.ElementJoystick_Get();

    public static List<JoystickElement>? MapGetJoystickInputs(int playerIndex, InputActionMap? map) =>
        MapGetJoystickInputs(GetPlayerByIndex(playerIndex), map);

    public static List<JoystickElement>? MapGetJoystickInputs(int playerIndex, InputAction action) =>
        MapGetJoystickInputs(playerIndex, MapFind_InUse(playerIndex, action));

    public static List<JoystickElement>? MapGetJoystickInputs(PlayerExt? player, InputAction action) =>
        MapGetJoystickInputs(player, MapFind_InUse(player, action));

    /// <summary>
    /// Names match MapGetJoystickInputs place by place, which the picture lists do not promise.
    /// </summary>
    public static List<string>? MapGetJoystickInputs_Names(PlayerExt? player, InputActionMap? map) =>
        map?.ElementJoystick_Get().ConvertAll(JoystickElementName);

    public static List<string>? MapGetJoystickInputs_Names(int playerIndex, InputActionMap? map) =>
        MapGetJoystickInputs_Names(GetPlayerByIndex(playerIndex), map);

    public static List<string>? MapGetJoystickInputs_Names(int playerIndex, InputAction action) =>
        MapGetJoystickInputs_Names(playerIndex, MapFind_InUse(playerIndex, action));

    public static List<string>? MapGetJoystickInputs_Names(PlayerExt? player, InputAction action) =>
        MapGetJoystickInputs_Names(player, MapFind_InUse(player, action));

    /// <summary>
    /// The elements keep the map's order, so the first picture is that of the first element that
    /// has one.
    /// </summary>
    public static void MapGetJoystickPrompts_Sprites(PlayerExt? player, InputActionMap? map, List<Sprite> spritesOut) =>
        Fill(spritesOut, map?.ElementJoystick_Get(), PromptsMaster.GetSprite_Joystick, "joystick prompts sprites");

    public static void MapGetJoystickPrompts_Sprites(int playerIndex, InputActionMap? map, List<Sprite> spritesOut) =>
        MapGetJoystickPrompts_Sprites(GetPlayerByIndex(playerIndex), map, spritesOut);

    public static void MapGetJoystickPrompts_Sprites(int playerIndex, InputAction action, List<Sprite> spritesOut) =>
        MapGetJoystickPrompts_Sprites(playerIndex, MapFind_InUse(playerIndex, action), spritesOut);

    public static void MapGetJoystickPrompts_Sprites(PlayerExt? player, InputAction action, List<Sprite> spritesOut) =>
        MapGetJoystickPrompts_Sprites(player, MapFind_InUse(player, action), spritesOut);

    /// <summary>
    /// As in the other list forms, a null list is logged and not thrown, and the words passed here
    /// tell which form was called.
    /// </summary>
    public static void MapGetJoystickPrompts_TextSprites(PlayerExt? player, InputActionMap? map, List<string> textSpritesOut) =>
        Fill(textSpritesOut, map?.ElementJoystick_Get(), PromptsMaster.GetSpriteString_Joystick, "joystick prompts text sprites");

    public static void MapGetJoystickPrompts_TextSprites(int playerIndex, InputActionMap? map, List<string> textSpritesOut) =>
        MapGetJoystickPrompts_TextSprites(GetPlayerByIndex(playerIndex), map, textSpritesOut);

    public static void MapGetJoystickPrompts_TextSprites(int playerIndex, InputAction action, List<string> textSpritesOut) =>
        MapGetJoystickPrompts_TextSprites(playerIndex, MapFind_InUse(playerIndex, action), textSpritesOut);

    public static void MapGetJoystickPrompts_TextSprites(PlayerExt? player, InputAction action, List<string> textSpritesOut) =>
        MapGetJoystickPrompts_TextSprites(player, MapFind_InUse(player, action), textSpritesOut);

    /// <summary>
    /// Index 0 can give null while the list form still has a picture: the list skips an element
    /// without one, this does not go on to the next.
    /// </summary>
    public static Sprite? MapGetJoystickPrompt_Sprite(PlayerExt? player, InputActionMap? map, int index = 0) =>
        At(map?.ElementJoystick_Get(), index) is { } element ? PromptsMaster.GetSprite_Joystick(element) : null;

    public static Sprite? MapGetJoystickPrompt_Sprite(int playerIndex, InputActionMap? map, int index = 0) =>
        MapGetJoystickPrompt_Sprite(GetPlayerByIndex(playerIndex), map, index);

    public static Sprite? MapGetJoystickPrompt_Sprite(int playerIndex, InputAction action, int index = 0) =>
        MapGetJoystickPrompt_Sprite(playerIndex, MapFind_InUse(playerIndex, action), index);

    public static Sprite? MapGetJoystickPrompt_Sprite(PlayerExt? player, InputAction action, int index = 0) =>
        MapGetJoystickPrompt_Sprite(player, MapFind_InUse(player, action), index);

    /// <summary>
    /// To show all bindings one by one, take the count from MapGetJoystickInputs; stopping at the
    /// first null could miss elements after one that has no string.
    /// </summary>
    public static string? MapGetJoystickPrompt_TextSprite(PlayerExt? player, InputActionMap? map, int index = 0) =>
        At(map?.ElementJoystick_Get(), index) is { } element ? PromptsMaster.GetSpriteString_Joystick(element) : null;

    public static string? MapGetJoystickPrompt_TextSprite(int playerIndex, InputActionMap? map, int index = 0) =>
        MapGetJoystickPrompt_TextSprite(GetPlayerByIndex(playerIndex), map, index);

    public static string? MapGetJoystickPrompt_TextSprite(int playerIndex, InputAction action, int index = 0) =>
        MapGetJoystickPrompt_TextSprite(playerIndex, MapFind_InUse(playerIndex, action), index);

    public static string? MapGetJoystickPrompt_TextSprite(PlayerExt? player, InputAction action, int index = 0) =>
        MapGetJoystickPrompt_TextSprite(player, MapFind_InUse(player, action), index);

    /// <summary>
    /// Turns a missing list, a negative index and one at or past the end into null. The struct
    /// constraint makes T? a true Nullable, so an element whose value is 0 is still told apart from
    /// no element.
    /// </summary>
    private static T? At<T>(List<T>? elements, int index) where T : struct =>
        elements is not null && index >= 0 && index < elements.Count ? elements[index] : null;

    /// <summary>
    /// Works for every device and for both sprites and strings, since the lookup is passed in. The
    /// class constraint lets a null from that lookup stand for "nothing to show".
    /// </summary>
    private static void Fill<TElement, T>(List<T>? list, List<TElement>? elements, Func<TElement, T?> shownAs, string what) where T : class
    {
        // Checked before anything is touched; the caller gets no exception and no result, only the
        // line in the log.
        if (list is null)
        {
            Log.Error($"Can't get {what}. List is null");
            return;
        }
        // Must come before the loop and run even without elements, or the entries of an earlier
        // call would remain.
        list.Clear();
        // With null elements the count is null, the comparison is false and the loop does not run.
        // Elements without a picture leave no gap: of three where the second has none, two entries
        // remain and the third element's stands at 1. So places in this list must not be used as
        // indexes into the bindings.
        for (var i = 0; i < elements?.Count; i++)
            if (shownAs(elements[i]) is { } shown)
                list.Add(shown);
    }
}
