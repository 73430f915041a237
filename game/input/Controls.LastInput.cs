/*
 * Works out at each update which kind of device each player used last, and tells listeners when
 * that changes. PlayersUpdate asks about keyboard, mouse and gamepads in that order, and each hit
 * overwrites the one before through Note, so the order of the checks is the priority. On a phone,
 * NoteTouch then decides for the first player whether the pointer was a finger, and needs the
 * results of the earlier checks.
 */
namespace Quarnvale;

/// <remarks>What each player used last. Within one frame a gamepad beats the mouse, and the mouse beats the keyboard.</remarks>
public sealed partial class Controls
{
    private static void PlayersUpdate()
    {
        var (hasChanged, isTouched) = (false, false);
        for (var i = 0; i < playersExtList.Count; i++)
        {
            var player = playersExtList[i];
            var devices = player.devicePlayer;
            // Gamepads are found only some frames after the start.
            if (!player.hasUsedDevice && devices.GamepadCount > 0)
                player.lastInputKindUsed = InputKind.Joystick;
            if (devices.AnyKeyWentDown())
                Note(player, InputKind.Keyboard);
            var isMouseIdle = !IsMouseUsed(player, i);
            if (!isMouseIdle)
                Note(player, InputKind.Mouse);
            // With several gamepads in use at once, the one with the highest index is kept.
            for (var gamepad = 0; gamepad < devices.GamepadCount; gamepad++)
                if (IsGamepadUsed(devices, gamepad))
                    NoteGamepad(player, gamepad);
            if (i == 0 && PlatformMaster.PlatformIsMobile())
                NoteTouch(player, isMouseIdle);
            isTouched |= player.lastUsedTouch;
            hasChanged |= player.lastInputKindUsed != player.lastInputKindUsedOld;
            player.lastInputKindUsedOld = player.lastInputKindUsed;
        }

        // Raised once after the loop, when every player has been updated, however many of them
        // changed.
        if (hasChanged)
        {
            onLastInputKindChangedAny?.Invoke(null);
            onPromptsUpdateRequest?.Invoke(null);
        }
        if (PlatformMaster.PlatformIsMobile() && MobileMaster.instance.Exists())
            MobileMaster.instance.SetDidLastUseTouchInput(isTouched);
    }

    private static bool IsMouseUsed(PlayerExt player, int playerIndex)
    {
        // A click or a scroll counts without regard to the movement setting below.
        if (player.devicePlayer.Scroll != default || player.devicePlayer.AnyMouseButtonWentDown())
            return true;
        var hasMoved = MathF.Abs(MouseAxis_ValueGet(player, MouseElement.axisX)) > MOUSE_INPUT_CHANGE_DEADZONE
            || MathF.Abs(MouseAxis_ValueGet(player, MouseElement.axisY)) > MOUSE_INPUT_CHANGE_DEADZONE;
        return hasMoved && MouseMovementSwitchesLastInputGet(playerIndex);
    }

    private static bool IsGamepadUsed(IInputDevices devices, int gamepad)
    {
        // An axis that is off 0 counts in each frame, a button only in the frame in which it goes
        // down.
        for (var axis = GamepadAxis.LeftX; axis <= GamepadAxis.RightTrigger; axis++)
            if (devices.Axis(gamepad, axis) != 0)
                return true;
        return devices.AnyButtonWentDown(gamepad);
    }

    private static void Note(PlayerExt player, InputKind used) => (player.lastInputKindUsed, player.hasUsedDevice) = (used, true);

    private static void NoteGamepad(PlayerExt player, int gamepad)
    {
        Note(player, InputKind.Joystick);
        player.lastUsedJoystickIndex = gamepad;
        player.lastJoystickUsed = player.lastUsedJoystickTemplate = player.devicePlayer.Gamepad(gamepad);
    }

    /// <summary>A lifted finger still counts until something else is used.</summary>
    private static void NoteTouch(PlayerExt player, bool isMouseIdle)
    {
        // With no finger down, the mouse idle and Mouse still the last kind, neither branch runs
        // and the flag keeps its value; a key press makes the kind Keyboard and clears it.
        var mode = TouchOverride.GetMode();
        if (player.devicePlayer.Touches.Count > 0 && MobileMaster.instance.Exists() && mode != TouchOverrideMode.ForceMouse)
            player.lastUsedTouch = true;
        else if (player.lastInputKindUsed != InputKind.Mouse || (!isMouseIdle && mode != TouchOverrideMode.ForceTouch))
            player.lastUsedTouch = false;
    }
}
