/*
 * Reads the current and previous state of single keys, mouse elements and gamepad elements for a
 * player, and picks the platform's yes and no buttons and the axis to remap. Each query turns the
 * element into a device button or axis with ToKey, ToButton or ToAxis and asks the player's
 * devicePlayer. The overloads that take a player index look the player up with GetPlayerByIndex
 * and pass him on to the overload that deals with null. Keyboard and gamepad queries log a missing
 * player as an error; mouse queries answer false or 0 without logging.
 */
using System.Diagnostics.CodeAnalysis;

namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>
    /// Scales pointer movement only, in MouseAxis: a movement of 10 counts as 5. Wheel values are
    /// passed on unscaled.
    /// </summary>
    public const float MOUSE_MOVEMENT_SENSITIVITY_MULT_X = 0.5f;
    public const float MOUSE_MOVEMENT_SENSITIVITY_MULT_Y = 0.5f;

    /// <summary>
    /// The tests for mouse elements rest on the order of the enum: buttons come before
    /// axisScrollWheelVertical, and the wheels and movement lie between it and axisY. An element
    /// put in at the wrong place would be read as the wrong kind.
    /// </summary>
    public static bool MouseElement_IsButton(MouseElement e) => e < MouseElement.axisScrollWheelVertical;

    public static bool MouseElement_IsAxis(MouseElement e) => e is >= MouseElement.axisScrollWheelVertical and <= MouseElement.axisY;

    /// <summary>
    /// Here too the order decides: whatever comes before LeftStickX is a button, and the triggers
    /// count as axes with the sticks.
    /// </summary>
    public static bool JoystickElement_IsButton(JoystickElement e) => e < JoystickElement.LeftStickX;

    public static bool JoystickElement_IsAxis(JoystickElement e) => e is >= JoystickElement.LeftStickX and <= JoystickElement.RightTrigger;

    public static bool KeyboardElement_IsButton(KeyboardElement e) => true;

    public static bool KeyboardElement_IsAxis(KeyboardElement e) => false;

    /// <summary>
    /// The player is tested first, so a missing one is logged even while the console has the
    /// keyboard. During that time pressed, released and held are all false, whatever the keys do.
    /// </summary>
    public static bool KeyboardButton_PressedGet(PlayerExt? player, KeyboardElement element) =>
        HearsKeyboard(player, "KeyboardButton_Pressed") && player.devicePlayer.WentDown(element.ToKey());

    public static bool KeyboardButton_ReleasedGet(PlayerExt? player, KeyboardElement element) =>
        HearsKeyboard(player, "KeyboardButton_Released") && player.devicePlayer.WentUp(element.ToKey());

    public static bool KeyboardButton_HoldGet(PlayerExt? player, KeyboardElement element) =>
        HearsKeyboard(player, "KeyboardButton_Hold") && player.devicePlayer.IsDown(element.ToKey());

    /// <summary>Never for wheels and movement.</summary>
    public static bool MouseButton_PressedGet(PlayerExt? player, MouseElement element) =>
        element.ToButton() is { } button && player is not null && player.devicePlayer.WentDown(button);

    /// <inheritdoc cref="MouseButton_PressedGet(PlayerExt?, MouseElement)"/>
    public static bool MouseButton_ReleasedGet(PlayerExt? player, MouseElement element) =>
        element.ToButton() is { } button && player is not null && player.devicePlayer.WentUp(button);

    /// <summary>Wheels and movement are held while they move.</summary>
    public static bool MouseButton_HoldGet(PlayerExt? player, MouseElement element) => MouseAxis_ValueGet(player, element) != 0;

    /// <summary>
    /// Lets buttons and axes be read alike: a held button is 1, a free one 0, and wheels and
    /// movement give their current value. MouseButton_HoldGet builds on it, so an axis counts as
    /// held in either direction.
    /// </summary>
    public static float MouseAxis_ValueGet(PlayerExt? player, MouseElement element)
    {
        if (player is null)
            return 0;
        var devices = player.devicePlayer;
        return element.ToButton() is { } button
            ? devices.IsDown(button) ? 1 : 0
            : MouseAxis(element, devices.PointerMovement, devices.Scroll);
    }

    /// <summary>
    /// The same reading from the devices' last state, with the same scale and signs, so that the
    /// two values can be compared.
    /// </summary>
    public static float MouseAxis_ValuePreviousGet(PlayerExt? player, MouseElement element)
    {
        if (player is null)
            return 0;
        var devices = player.devicePlayer;
        return element.ToButton() is { } button
            ? devices.WasDown(button) ? 1 : 0
            : MouseAxis(element, devices.LastPointerMovement, devices.LastScroll);
    }

    /// <summary>Of the gamepad that the player used last; never for sticks and triggers.</summary>
    public static bool JoystickButton_PressedGet(PlayerExt? player, JoystickElement element) =>
        IsThere(player, "JoystickButton_Pressed") && element.ToButton() is { } button
        && player.devicePlayer.WentDown(player.JoystickIndexNow(), button);

    /// <inheritdoc cref="JoystickButton_PressedGet(PlayerExt?, JoystickElement)"/>
    public static bool JoystickButton_ReleasedGet(PlayerExt? player, JoystickElement element) =>
        IsThere(player, "JoystickButton_Released") && element.ToButton() is { } button
        && player.devicePlayer.WentUp(player.JoystickIndexNow(), button);

    /// <inheritdoc cref="JoystickButton_PressedGet(PlayerExt?, JoystickElement)"/>
    public static bool JoystickButton_HoldGet(PlayerExt? player, JoystickElement element) =>
        IsThere(player, "JoystickButton_Hold") && element.ToButton() is { } button
        && player.devicePlayer.IsDown(player.JoystickIndexNow(), button);

    /// <summary>Of the gamepad that the player used last; 0 for buttons.</summary>
    public static float JoystickAxis_ValueGet(PlayerExt? player, JoystickElement element) =>
        IsThere(player, "JoystickAxis_Hold") && element.ToAxis() is { } axis
            ? player.devicePlayer.Axis(player.JoystickIndexNow(), axis)
            : 0;

    /// <inheritdoc cref="JoystickAxis_ValueGet(PlayerExt?, JoystickElement)"/>
    public static float JoystickAxis_ValuePreviousGet(PlayerExt? player, JoystickElement element) =>
        IsThere(player, "JoystickAxis_Hold") && element.ToAxis() is { } axis
            ? player.devicePlayer.LastAxis(player.JoystickIndexNow(), axis)
            : 0;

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

    /// <summary>
    /// The gamepad is looked up anew with JoystickIndexNow on each query, so the answer can come
    /// from another gamepad as soon as the player changes over.
    /// </summary>
    public static bool JoystickButton_PressedGet(int playerIndex, JoystickElement element) =>
        JoystickButton_PressedGet(GetPlayerByIndex(playerIndex), element);

    public static bool JoystickButton_ReleasedGet(int playerIndex, JoystickElement element) =>
        JoystickButton_ReleasedGet(GetPlayerByIndex(playerIndex), element);

    public static bool JoystickButton_HoldGet(int playerIndex, JoystickElement element) =>
        JoystickButton_HoldGet(GetPlayerByIndex(playerIndex), element);

    public static float JoystickAxis_ValueGet(int playerIndex, JoystickElement element) =>
        JoystickAxis_ValueGet(GetPlayerByIndex(playerIndex), element);

    /// <summary>
    /// The previous value, too, is that of the gamepad in use now, not of one used before it.
    /// </summary>
    public static float JoystickAxis_ValuePreviousGet(int playerIndex, JoystickElement element) =>
        JoystickAxis_ValuePreviousGet(GetPlayerByIndex(playerIndex), element);

    /// <summary>Which axis of a stick the player pushes; for remapping.</summary>
    public static bool PickStickAxis_Joystick(
        int playerIndex, JoystickElement xElement, JoystickElement yElement, out JoystickElement pickedElement)
    {
        // Set first, so that each way out with false leaves Undefined.
        pickedElement = JoystickElement.Undefined;
        if (xElement == JoystickElement.Undefined || yElement == JoystickElement.Undefined)
            return false;
        var pushed = new Vector2(JoystickAxis_ValueGet(playerIndex, xElement), JoystickAxis_ValueGet(playerIndex, yElement));
        // The length of the push counts, not each axis alone: 0.3 and 0.4 make 0.5. A push exactly
        // at the dead zone is still ignored.
        if (pushed.Length() <= AXIS_REMAP_DEADZONE)
            return false;
        // Only the sizes are compared, so the result tells the axis but not the direction; 0.6 and
        // -0.8 pick yElement, and so does a tie.
        pickedElement = MathF.Abs(pushed.X) > MathF.Abs(pushed.Y) ? xElement : yElement;
        return true;
    }

    /// <summary>The same for movement and wheels of the mouse.</summary>
    public static bool PickStickAxis_Mouse(int playerIndex, MouseElement xElement, MouseElement yElement, out MouseElement pickedElement)
    {
        pickedElement = MouseElement.Undefined;
        if (xElement == MouseElement.Undefined || yElement == MouseElement.Undefined)
            return false;
        // Pointer movement arrives here already halved, wheels do not, and both are measured
        // against the same dead zone as the sticks.
        var pushed = new Vector2(MouseAxis_ValueGet(playerIndex, xElement), MouseAxis_ValueGet(playerIndex, yElement));
        if (pushed.Length() <= AXIS_REMAP_DEADZONE)
            return false;
        pickedElement = MathF.Abs(pushed.X) > MathF.Abs(pushed.Y) ? xElement : yElement;
        return true;
    }

    /// <summary>There the right button says yes and the lower one no.</summary>
    private static bool HasNintendoButtons => PlatformMaster.PlatformKindGet() == PlatformMaster.PlatformKind.NintendoSwitch;

    /// <summary>
    /// This and JoystickBackButton_GetByPlatform have to stay mirror images, so that yes and no
    /// never land on the same button. The default bindings take their buttons from here.
    /// </summary>
    public static JoystickElement JoystickSelectionButton_GetByPlatform() =>
        HasNintendoButtons ? JoystickElement.ButtonRight : JoystickElement.ButtonDown;

    public static JoystickElement JoystickBackButton_GetByPlatform() =>
        HasNintendoButtons ? JoystickElement.ButtonDown : JoystickElement.ButtonRight;

    /// <summary>
    /// The horizontal wheel has its sign turned, the vertical one does not. Elements that are
    /// neither wheel nor movement give 0.
    /// </summary>
    private static float MouseAxis(MouseElement element, Vector2 movement, Vector2 wheel) => element switch
    {
        MouseElement.axisScrollWheelVertical => wheel.Y,
        MouseElement.axisScrollWheelHorizontal => -wheel.X,
        MouseElement.axisX => movement.X * MOUSE_MOVEMENT_SENSITIVITY_MULT_X,
        MouseElement.axisY => movement.Y * MOUSE_MOVEMENT_SENSITIVITY_MULT_Y,
        _ => 0,
    };

    /// <summary>What is typed into the console reaches nobody else.</summary>
    private static bool HearsKeyboard([NotNullWhen(true)] PlayerExt? player, string query) => IsThere(player, query) && !ConsolePrompt.HasKeyboard;

    /// <summary>
    /// The query is only the name to show in the log. NotNullWhen tells the compiler that the
    /// player isn't null after a true answer, which lets the callers use him without a further
    /// test.
    /// </summary>
    private static bool IsThere([NotNullWhen(true)] PlayerExt? player, string query)
    {
        if (player is null)
            Log.Error($"{query}(): Player is null!");
        return player is not null;
    }
}
