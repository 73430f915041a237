namespace Quarnvale;

/// <summary>The same for the device that the player used last. On a phone a finger has no prompts.</summary>
public sealed partial class Controls
{
    public static List<string>? MapGetLastInputs_Names(PlayerExt? player, InputActionMap? map, bool keyboardMouseFallback) => null;

    public static List<string>? MapGetLastInputs_Names(int playerIndex, InputActionMap? map, bool keyboardMouseFallback) =>
        MapGetLastInputs_Names(GetPlayerByIndex(playerIndex), map, keyboardMouseFallback);

    public static List<string>? MapGetLastInputs_Names(int playerIndex, InputAction action, bool keyboardMouseFallback) =>
        MapGetLastInputs_Names(playerIndex, MapFind_InUse(playerIndex, action), keyboardMouseFallback);

    public static List<string>? MapGetLastInputs_Names(PlayerExt? player, InputAction action, bool keyboardMouseFallback) =>
        MapGetLastInputs_Names(player, MapFind_InUse(player, action), keyboardMouseFallback);

    public static void MapGetLastPrompts_Sprites(
        PlayerExt? player, InputActionMap? map, List<Sprite> spritesOut, bool keyboardMouseFallback) { }

    public static void MapGetLastPrompts_Sprites(
        int playerIndex, InputActionMap? map, List<Sprite> spritesOut, bool keyboardMouseFallback) =>
        MapGetLastPrompts_Sprites(GetPlayerByIndex(playerIndex), map, spritesOut, keyboardMouseFallback);

    public static void MapGetLastPrompts_Sprites(
        int playerIndex, InputAction action, List<Sprite> spritesOut, bool keyboardMouseFallback) =>
        MapGetLastPrompts_Sprites(playerIndex, MapFind_InUse(playerIndex, action), spritesOut, keyboardMouseFallback);

    public static void MapGetLastPrompts_Sprites(
        PlayerExt? player, InputAction action, List<Sprite> spritesOut, bool keyboardMouseFallback) =>
        MapGetLastPrompts_Sprites(player, MapFind_InUse(player, action), spritesOut, keyboardMouseFallback);

    public static void MapGetLastPrompts_TextSprites(
        PlayerExt? player, InputActionMap? map, List<string> textSpritesOut, bool keyboardMouseFallback) { }

    public static void MapGetLastPrompts_TextSprites(
        int playerIndex, InputActionMap? map, List<string> textSpritesOut, bool keyboardMouseFallback) =>
        MapGetLastPrompts_TextSprites(GetPlayerByIndex(playerIndex), map, textSpritesOut, keyboardMouseFallback);

    public static void MapGetLastPrompts_TextSprites(
        int playerIndex, InputAction action, List<string> textSpritesOut, bool keyboardMouseFallback) =>
        MapGetLastPrompts_TextSprites(playerIndex, MapFind_InUse(playerIndex, action), textSpritesOut, keyboardMouseFallback);

    public static void MapGetLastPrompts_TextSprites(
        PlayerExt? player, InputAction action, List<string> textSpritesOut, bool keyboardMouseFallback) =>
        MapGetLastPrompts_TextSprites(player, MapFind_InUse(player, action), textSpritesOut, keyboardMouseFallback);

    public static Sprite? MapGetLastPrompt_Sprite(PlayerExt? player, InputActionMap? map, bool keyboardMouseFallback, int index = 0) =>
        null;

    public static Sprite? MapGetLastPrompt_Sprite(int playerIndex, InputActionMap? map, bool keyboardMouseFallback, int index = 0) =>
        MapGetLastPrompt_Sprite(GetPlayerByIndex(playerIndex), map, keyboardMouseFallback, index);

    public static Sprite? MapGetLastPrompt_Sprite(int playerIndex, InputAction action, bool keyboardMouseFallback, int index = 0) =>
        MapGetLastPrompt_Sprite(playerIndex, MapFind_InUse(playerIndex, action), keyboardMouseFallback, index);

    public static Sprite? MapGetLastPrompt_Sprite(PlayerExt? player, InputAction action, bool keyboardMouseFallback, int index = 0) =>
        MapGetLastPrompt_Sprite(player, MapFind_InUse(player, action), keyboardMouseFallback, index);

    public static string? MapGetLastPrompt_TextSprite(PlayerExt? player, InputActionMap? map, bool keyboardMouseFallback, int index = 0) =>
        null;

    public static string? MapGetLastPrompt_TextSprite(int playerIndex, InputActionMap? map, bool keyboardMouseFallback, int index = 0) =>
        MapGetLastPrompt_TextSprite(GetPlayerByIndex(playerIndex), map, keyboardMouseFallback, index);

    public static string? MapGetLastPrompt_TextSprite(int playerIndex, InputAction action, bool keyboardMouseFallback, int index = 0) =>
        MapGetLastPrompt_TextSprite(playerIndex, MapFind_InUse(playerIndex, action), keyboardMouseFallback, index);

    public static string? MapGetLastPrompt_TextSprite(PlayerExt? player, InputAction action, bool keyboardMouseFallback, int index = 0) =>
        MapGetLastPrompt_TextSprite(player, MapFind_InUse(player, action), keyboardMouseFallback, index);

    public static string? MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PlayerExt? player, InputActionMap? map, int index = 0) => null;

    public static string? MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(int playerIndex, InputActionMap? map, int index = 0) =>
        MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(GetPlayerByIndex(playerIndex), map, index);

    public static string? MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(int playerIndex, InputAction action, int index = 0) =>
        MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(playerIndex, MapFind_InUse(playerIndex, action), index);

    public static string? MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PlayerExt? player, InputAction action, int index = 0) =>
        MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(player, MapFind_InUse(player, action), index);

    public static string? MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(PlayerExt? player, InputActionMap? map, int index = 0) => null;

    public static string? MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(int playerIndex, InputActionMap? map, int index = 0) =>
        MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(GetPlayerByIndex(playerIndex), map, index);

    public static string? MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(int playerIndex, InputAction action, int index = 0) =>
        MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(playerIndex, MapFind_InUse(playerIndex, action), index);

    public static string? MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(PlayerExt? player, InputAction action, int index = 0) =>
        MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(player, MapFind_InUse(player, action), index);
}
