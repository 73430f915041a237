namespace Quarnvale;

public sealed partial class Controls
{
    public const float MOUSE_MOVEMENT_SENSITIVITY_MULT_X = 0.5f;
    public const float MOUSE_MOVEMENT_SENSITIVITY_MULT_Y = 0.5f;

    public static bool MouseElement_IsButton(MouseElement e) => e < MouseElement.axisScrollWheelVertical;

    public static bool MouseElement_IsAxis(MouseElement e) => e is >= MouseElement.axisScrollWheelVertical and <= MouseElement.axisY;

    public static bool JoystickElement_IsButton(JoystickElement e) => e < JoystickElement.LeftStickX;

    public static bool JoystickElement_IsAxis(JoystickElement e) => e is >= JoystickElement.LeftStickX and <= JoystickElement.RightTrigger;

    public static bool KeyboardElement_IsButton(KeyboardElement e) => true;

    public static bool KeyboardElement_IsAxis(KeyboardElement e) => false;

    public static bool KeyboardButton_PressedGet(PlayerExt? player, KeyboardElement element) => false;
    public static bool KeyboardButton_ReleasedGet(PlayerExt? player, KeyboardElement element) => false;
    public static bool KeyboardButton_HoldGet(PlayerExt? player, KeyboardElement element) => false;
    public static bool MouseButton_PressedGet(PlayerExt? player, MouseElement element) => false;
    public static bool MouseButton_ReleasedGet(PlayerExt? player, MouseElement element) => false;
    public static bool MouseButton_HoldGet(PlayerExt? player, MouseElement element) => false;
    public static float MouseAxis_ValueGet(PlayerExt? player, MouseElement element) => 0;
    public static float MouseAxis_ValuePreviousGet(PlayerExt? player, MouseElement element) => 0;
    public static bool JoystickButton_PressedGet(PlayerExt? player, JoystickElement element) => false;
    public static bool JoystickButton_ReleasedGet(PlayerExt? player, JoystickElement element) => false;
    public static bool JoystickButton_HoldGet(PlayerExt? player, JoystickElement element) => false;
    public static float JoystickAxis_ValueGet(PlayerExt? player, JoystickElement element) => 0;
    public static float JoystickAxis_ValuePreviousGet(PlayerExt? player, JoystickElement element) => 0;

    public static bool KeyboardButton_PressedGet(int playerIndex, KeyboardElement element) =>
        KeyboardButton_PressedGet(GetPlayerByIndex(playerIndex), element);

    public static bool KeyboardButton_ReleasedGet(int playerIndex, KeyboardElement element) =>
        KeyboardButton_ReleasedGet(GetPlayerByIndex(playerIndex), element);

    public static bool KeyboardButton_HoldGet(int playerIndex, KeyboardElement element) =>
        KeyboardButton_HoldGet(GetPlayerByIndex(playerIndex), element);

    public static bool MouseButton_PressedGet(int playerIndex, MouseElement element) =>
        MouseButton_PressedGet(GetPlayerByIndex(playerIndex), element);

    public static bool MouseButton_ReleasedGet(int playerIndex, MouseElement element) =>
        MouseButton_ReleasedGet(GetPlayerByIndex(playerIndex), element);

    public static bool MouseButton_HoldGet(int playerIndex, MouseElement element) =>
        MouseButton_HoldGet(GetPlayerByIndex(playerIndex), element);

    public static float MouseAxis_ValueGet(int playerIndex, MouseElement element) =>
        MouseAxis_ValueGet(GetPlayerByIndex(playerIndex), element);

    public static float MouseAxis_ValuePreviousGet(int playerIndex, MouseElement element) =>
        MouseAxis_ValuePreviousGet(GetPlayerByIndex(playerIndex), element);

    public static bool JoystickButton_PressedGet(int playerIndex, JoystickElement element) =>
        JoystickButton_PressedGet(GetPlayerByIndex(playerIndex), element);

    public static bool JoystickButton_ReleasedGet(int playerIndex, JoystickElement element) =>
        JoystickButton_ReleasedGet(GetPlayerByIndex(playerIndex), element);

    public static bool JoystickButton_HoldGet(int playerIndex, JoystickElement element) =>
        JoystickButton_HoldGet(GetPlayerByIndex(playerIndex), element);

    public static float JoystickAxis_ValueGet(int playerIndex, JoystickElement element) =>
        JoystickAxis_ValueGet(GetPlayerByIndex(playerIndex), element);

    public static float JoystickAxis_ValuePreviousGet(int playerIndex, JoystickElement element) =>
        JoystickAxis_ValuePreviousGet(GetPlayerByIndex(playerIndex), element);

    /// <summary>Which axis of a stick the player pushes; for remapping.</summary>
    public static bool PickStickAxis_Joystick(
        int playerIndex, JoystickElement xElement, JoystickElement yElement, out JoystickElement pickedElement)
    {
        pickedElement = JoystickElement.Undefined;
        return false;
    }

    public static bool PickStickAxis_Mouse(int playerIndex, MouseElement xElement, MouseElement yElement, out MouseElement pickedElement)
    {
        pickedElement = MouseElement.Undefined;
        return false;
    }

    /// <summary>There the right button says yes and the lower one no.</summary>
    private static bool HasNintendoButtons => PlatformMaster.PlatformKindGet() == PlatformMaster.PlatformKind.NintendoSwitch;

    public static JoystickElement JoystickSelectionButton_GetByPlatform() =>
        HasNintendoButtons ? JoystickElement.ButtonRight : JoystickElement.ButtonDown;

    public static JoystickElement JoystickBackButton_GetByPlatform() =>
        HasNintendoButtons ? JoystickElement.ButtonDown : JoystickElement.ButtonRight;

    public static string KeyboardElementName(KeyboardElement element) => "Unknown";

    public static string MouseElementName(MouseElement element) => "Unknown";

    public static string JoystickElementName(JoystickElement element) => "Unknown";
}
