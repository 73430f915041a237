namespace Quarnvale;

/// <remarks>What the player wants, by name. A value is a sum: two held keys of one action give 2.</remarks>
public sealed partial class Controls
{
    /// <summary>So many times as far as along its way a stick must be pushed aside to change it.</summary>
    private const float ClearlyAside = 1.5f;

    private static readonly PlayerChachedActionStates?[] playerChachedActionStates = new PlayerChachedActionStates?[MAX_PLAYERS_SUPPORTED];

    /// <summary>Of the left stick while it is pushed: what is no step in menus, since no hand pushes quite straight.</summary>
    private static JoystickElement? menuAxisAside;

    /// <summary>The action left 0 in this frame.</summary>
    public static bool ActionButton_PressedGet(PlayerExt? player, InputAction action, bool ignoreIfNotPlaying = true) =>
        StatesOf(player, ignoreIfNotPlaying) is { } states && states._gameActionState_JustPressed.GetValueOrDefault(action);

    /// <summary>The same for the one who plays.</summary>
    public static bool IsPressed(InputAction action) => ActionButton_PressedGet(0, action);

    /// <summary>The action came back to 0 in this frame.</summary>
    public static bool ActionButton_ReleasedGet(PlayerExt? player, InputAction action, bool ignoreIfNotPlaying = true) =>
        StatesOf(player, ignoreIfNotPlaying) is { } states && states._gameActionState_JustReleased.GetValueOrDefault(action);

    public static bool ActionButton_HoldGet(PlayerExt? player, InputAction action, bool ignoreIfNotPlaying = true) =>
        StatesOf(player, ignoreIfNotPlaying) is { } states && states._gameActionState_Hold.GetValueOrDefault(action);

    public static bool ActionButton_HoldPreviousGet(PlayerExt? player, InputAction action, bool ignoreIfNotPlaying = true) =>
        StatesOf(player, ignoreIfNotPlaying) is { } states && states._gameActionState_HoldPrevious.GetValueOrDefault(action);

    public static bool ActionButton_PressedGet(int playerIndex, InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionButton_PressedGet(GetPlayerByIndex(playerIndex), action, ignoreIfNotPlaying);

    public static bool ActionButton_ReleasedGet(int playerIndex, InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionButton_ReleasedGet(GetPlayerByIndex(playerIndex), action, ignoreIfNotPlaying);

    /// <summary>A finger selects when it leaves the glass, all else when it is pressed.</summary>
    public static bool IsSelecting(int playerIndex) => MobileMaster.IsFingerUsed
        ? ActionButton_ReleasedGet(playerIndex, InputAction.menuSelect)
        : ActionButton_PressedGet(playerIndex, InputAction.menuSelect);

    /// <summary>The same for one thing among others: a finger that was drawn across the glass means none of them.</summary>
    public static bool IsChoosing(int playerIndex) =>
        IsSelecting(playerIndex) && !(MobileMaster.IsFingerUsed && MobileMaster.instance!.IsDragging());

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

    public static float ActionAxis_GetValue(PlayerExt? player, InputAction action, bool ignoreIfNotPlaying = true) =>
        StatesOf(player, ignoreIfNotPlaying)?._gameActionState_Axis.GetValueOrDefault(action) ?? 0;

    public static float ActionAxis_GetValuePrevious(PlayerExt? player, InputAction action, bool ignoreIfNotPlaying = true) =>
        StatesOf(player, ignoreIfNotPlaying)?._gameActionState_AxisPrevious.GetValueOrDefault(action) ?? 0;

    public static float ActionAxis_GetValue(int playerIndex, InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionAxis_GetValue(GetPlayerByIndex(playerIndex), action, ignoreIfNotPlaying);

    public static float ActionAxis_GetValuePrevious(int playerIndex, InputAction action, bool ignoreIfNotPlaying = true) =>
        ActionAxis_GetValuePrevious(GetPlayerByIndex(playerIndex), action, ignoreIfNotPlaying);

    /// <summary>The sum of both: the minus action reads negative.</summary>
    public static float ActionAxisPair_GetValue(
        PlayerExt? player, InputAction actionPlus, InputAction actionMinus, bool ignoreIfNotPlaying = true) =>
        ActionAxis_GetValue(player, actionPlus, ignoreIfNotPlaying) + ActionAxis_GetValue(player, actionMinus, ignoreIfNotPlaying);

    public static float ActionAxisPair_GetValuePrevious(
        PlayerExt? player, InputAction actionPlus, InputAction actionMinus, bool ignoreIfNotPlaying = true) =>
        ActionAxis_GetValuePrevious(player, actionPlus, ignoreIfNotPlaying)
        + ActionAxis_GetValuePrevious(player, actionMinus, ignoreIfNotPlaying);

    public static float ActionAxisPair_GetValue(
        int playerIndex, InputAction actionPlus, InputAction actionMinus, bool ignoreIfNotPlaying = true) =>
        ActionAxisPair_GetValue(GetPlayerByIndex(playerIndex), actionPlus, actionMinus, ignoreIfNotPlaying);

    public static float ActionAxisPair_GetValuePrevious(
        int playerIndex, InputAction actionPlus, InputAction actionMinus, bool ignoreIfNotPlaying = true) =>
        ActionAxisPair_GetValuePrevious(GetPlayerByIndex(playerIndex), actionPlus, actionMinus, ignoreIfNotPlaying);

    /// <summary>
    /// 1 or -1 in the frame in which keys or a stick get that far. Let go, a stick springs back beyond its middle: that presses an
    /// action, but is no step.
    /// </summary>
    public static int MenuStep(InputAction actionPlus, InputAction actionMinus)
    {
        return (GetsFar(actionPlus) ? 1 : 0) - (GetsFar(actionMinus) ? 1 : 0);

        // Each for itself: whoever types fast still holds the key of one way when pressing that of the other.
        static bool GetsFar(InputAction action) => IsFar(ActionAxis_GetValue(0, action)) && !IsFar(ActionAxis_GetValuePrevious(0, action));
        static bool IsFar(float value) => Math.Abs(value) > JOYSTICK_MENU_DEADZONE;
    }

    public static bool MenuDirectionalAny_PressedGet(int playerIndex) =>
        ActionButton_PressedGet(playerIndex, InputAction.menuMoveUp)
        || ActionButton_PressedGet(playerIndex, InputAction.menuMoveDown)
        || ActionButton_PressedGet(playerIndex, InputAction.menuMoveRight)
        || ActionButton_PressedGet(playerIndex, InputAction.menuMoveLeft);

    /// <summary>By the player's settings.</summary>
    public static bool GameActionIsInverted(int playerIndex, InputAction gameAction) => gameAction switch
    {
        InputAction.cameraUp or InputAction.cameraDown => Data.settings.ControlsInvertCameraYGet(playerIndex),
        InputAction.cameraLeft or InputAction.cameraRight => Data.settings.ControlsInvertCameraXGet(playerIndex),
        InputAction.scrollUp or InputAction.scrollDown => Data.settings.ControlsInvertScrollingYGet(playerIndex),
        _ => false,
    };

    /// <summary>Later maps of an action replace what earlier ones wrote.</summary>
    private static void InputActionsUpdate()
    {
        MenuAxisAsideUpdate();
        playerChachedActionStates[0]!.Clear();
        foreach (var map in mapsPerPlayerCollection_InUse[0]!.maps)
            if (map != undefinedGameActionMap)
                map.UpdateState();
    }

    /// <summary>A push keeps the way in which it began, however the hand trembles, until it is clearly drawn round to another.</summary>
    private static void MenuAxisAsideUpdate()
    {
        var x = Math.Abs(JoystickAxis_ValueGet(0, JoystickElement.LeftStickX));
        var y = Math.Abs(JoystickAxis_ValueGet(0, JoystickElement.LeftStickY));
        var (way, aside) = (Math.Max(x, y), Math.Min(x, y));
        if (way <= JOYSTICK_MENU_DEADZONE)
            menuAxisAside = null;
        else if (menuAxisAside is null || way > ClearlyAside * aside)
            menuAxisAside = x < y ? JoystickElement.LeftStickX : JoystickElement.LeftStickY;
    }

    private static PlayerChachedActionStates? StatesOf(PlayerExt? player, bool ignoreIfNotPlaying)
    {
        if (player is null || (ignoreIfNotPlaying && !player.isPlaying))
            return null;
        var index = GetPlayerIndex(player);
        return index < 0 ? null : playerChachedActionStates[index];
    }

    private static void ResetActions()
    {
        Array.Clear(playerChachedActionStates);
        menuAxisAside = null;
    }
}
