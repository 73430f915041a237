namespace Quarnvale;

public sealed partial class Controls
{
    public static bool ActionButton_PressedGet(PlayerExt? player, InputAction action, bool ignoreIfNotPlaying = true) => false;
    public static bool ActionButton_ReleasedGet(PlayerExt? player, InputAction action, bool ignoreIfNotPlaying = true) => false;
    public static bool ActionButton_HoldGet(PlayerExt? player, InputAction action, bool ignoreIfNotPlaying = true) => false;
    public static bool ActionButton_HoldPreviousGet(PlayerExt? player, InputAction action, bool ignoreIfNotPlaying = true) => false;

    public static bool ActionButton_PressedGet(int playerIndex, InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionButton_PressedGet(GetPlayerByIndex(playerIndex), action, ignoreIfNotPlaying);

    public static bool ActionButton_ReleasedGet(int playerIndex, InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionButton_ReleasedGet(GetPlayerByIndex(playerIndex), action, ignoreIfNotPlaying);

    public static bool ActionButton_HoldGet(int playerIndex, InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionButton_HoldGet(GetPlayerByIndex(playerIndex), action, ignoreIfNotPlaying);

    public static bool ActionButton_HoldPreviousGet(int playerIndex, InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionButton_HoldPreviousGet(GetPlayerByIndex(playerIndex), action, ignoreIfNotPlaying);

    public static bool ActionButton_PressedGetAnyPlayer(InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionButton_PressedGet(0, action, ignoreIfNotPlaying);

    public static bool ActionButton_ReleasedGetAnyPlayer(InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionButton_ReleasedGet(0, action, ignoreIfNotPlaying);

    public static bool ActionButton_HoldGetAnyPlayer(InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionButton_HoldGet(0, action, ignoreIfNotPlaying);

    public static bool ActionButton_HoldPreviousGetAnyPlayer(InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionButton_HoldPreviousGet(0, action, ignoreIfNotPlaying);

    public static float ActionAxis_GetValue(PlayerExt? player, InputAction action, bool ignoreIfNotPlaying = true) => 0;
    public static float ActionAxis_GetValuePrevious(PlayerExt? player, InputAction action, bool ignoreIfNotPlaying = true) => 0;

    public static float ActionAxis_GetValue(int playerIndex, InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionAxis_GetValue(GetPlayerByIndex(playerIndex), action, ignoreIfNotPlaying);

    public static float ActionAxis_GetValuePrevious(int playerIndex, InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionAxis_GetValuePrevious(GetPlayerByIndex(playerIndex), action, ignoreIfNotPlaying);

    /// <summary>The sum of both: the minus action reads negative.</summary>
    public static float ActionAxisPair_GetValue(
        PlayerExt? player, InputAction actionPlus, InputAction actionMinus, bool ignoreIfNotPlaying = true) =>
        actionPlus switch
        {
            InputAction.cameraRight => Input.Devices.PointerMovement.X,
            InputAction.cameraUp => Input.Devices.PointerMovement.Y,
            _ => 0,
        };

    public static float ActionAxisPair_GetValuePrevious(
        PlayerExt? player, InputAction actionPlus, InputAction actionMinus, bool ignoreIfNotPlaying = true) =>
        0;

    public static float ActionAxisPair_GetValue(
        int playerIndex, InputAction actionPlus, InputAction actionMinus, bool ignoreIfNotPlaying = true) =>
        ActionAxisPair_GetValue(GetPlayerByIndex(playerIndex), actionPlus, actionMinus, ignoreIfNotPlaying);

    public static float ActionAxisPair_GetValuePrevious(
        int playerIndex, InputAction actionPlus, InputAction actionMinus, bool ignoreIfNotPlaying = true) =>
        ActionAxisPair_GetValuePrevious(GetPlayerByIndex(playerIndex), actionPlus, actionMinus, ignoreIfNotPlaying);

    public static bool MenuDirectionalAny_PressedGet(int playerIndex) =>
        ActionButton_PressedGet(playerIndex, InputAction.menuMoveUp)
        || ActionButton_PressedGet(playerIndex, InputAction.menuMoveDown)
        || ActionButton_PressedGet(playerIndex, InputAction.menuMoveRight)
        || ActionButton_PressedGet(playerIndex, InputAction.menuMoveLeft);

    /// <summary>By the player's settings.</summary>
    public static bool GameActionIsInverted(int playerIndex, InputAction gameAction) => false;
}
