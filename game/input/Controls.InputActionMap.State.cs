/*
 * Works out the value of one action for a player from the elements bound to its map, and from that
 * whether the action was just pressed or released. UpdateState fixes the action's sign, adds up
 * what keyboard, mouse and gamepad contribute, compares the sum with the previous value and writes
 * the result to the player's cached states. A negative action that is not inverted has negative
 * values while it is held.
 */
namespace Quarnvale;

public sealed partial class Controls
{
    /// <remarks>How the devices become a value, once a frame.</remarks>
    public sealed partial class InputActionMap
    {
        private bool _updateNoPlayerErrorShown;

        /// <summary>
        /// Keys and buttons count 1 in the action's direction, axes as far as they are pushed in it. An inverted action takes
        /// the other half of an axis, so it is held but never pressed by one.
        /// </summary>
        public void UpdateState()
        {
            var player = _updateNoPlayerErrorShown ? null : myPlayer;
            if (player is null)
            {
                _updateNoPlayerErrorShown = true;
                Log.Error("You shouldn't be executing maps without a player assigned to them. Action: " + myGameAction
                    + " Have you changed inputs to a new version? You should issue a reset of settings to avoid loading old input maps!");
                return;
            }

            ResetState(forcePreviousValueToZero: false);
            var inversion = GameActionIsInverted(myPlayerIndex, myGameAction) ? -1 : 1;
            // Is 1 or -1. Inverted, a positive action gets -1: a key then counts -1, while a stick
            // at -0.8 is let through and counts 0.8.
            var direction = myGameActionRange == InputActionRange.positive ? inversion : -inversion;
            // Nothing limits the sum: a held key and a stick at 0.8 give 1.8. If the player isn't
            // playing and updateIfNotPlaying is off, inputValue stays as ResetState left it.
            if (player.isPlaying || updateIfNotPlaying)
                inputValue = KeyboardValue(player, direction) + MouseValue(player, direction, inversion) + JoystickValue(player, direction, inversion);

            // Multiplied by direction, a negative action is tested like a positive one: -1 times
            // -1 is 1. A second key pressed while the first is held changes 1 to 2 and is no new
            // press; the release comes only when the sum is back at exactly 0.
            var (now, before) = (inputValue * direction, inputValuePrevious * direction);
            justPressd = now > 0 && before == 0;
            justReleased = now == 0 && before > 0;
            playerChachedActionStates[myPlayerIndex]!.Write(this);
        }

        private float KeyboardValue(PlayerExt player, int direction)
        {
            var value = 0;
            for (var i = 0; i < keyboardElementsCount; i++)
                if (KeyboardButton_HoldGet(player, keyboardElements[i]))
                    value += direction;
            return value;
        }

        private float MouseValue(PlayerExt player, int direction, int inversion)
        {
            var value = 0f;
            for (var i = 0; i < mouseElementsCount; i++)
            {
                var element = mouseElements[i];
                // Has to be asked first, since MouseButton_HoldGet is true for a moving axis too.
                if (MouseElement_IsAxis(element))
                    value += AxisPart(MouseAxis_ValueGet(player, element), MOUSE_GAME_DEADZONE, direction) * inversion;
                else if (MouseButton_HoldGet(player, element))
                    value += direction;
            }
            return value;
        }

        private float JoystickValue(PlayerExt player, int direction, int inversion)
        {
            var value = 0f;
            for (var i = 0; i < joystickElementsCount; i++)
            {
                var element = joystickElements[i];
                if (JoystickElement_IsAxis(element))
                    value += AxisPart(AxisValue(player, element), JOYSTICK_GAME_DEADZONE, direction) * inversion;
                else if (JoystickButton_HoldGet(player, element))
                    value += direction;
            }
            return value;
        }

        /// <summary>Aside a stick stays short of a step in menus, but pushed: else letting it go would press the action.</summary>
        private float AxisValue(PlayerExt player, JoystickElement element)
        {
            var value = JoystickAxis_ValueGet(player, element);
            // Other actions bound to the same stick axis still get its full value.
            return element == menuAxisAside && myGameAction is >= InputAction.menuMoveUp and <= InputAction.menuMoveLeft
                ? Math.Clamp(value, -JOYSTICK_MENU_DEADZONE, JOYSTICK_MENU_DEADZONE)
                : value;
        }

        /// <summary>
        /// The comparisons with 0 bind tighter than the equality, so this tests whether axis and
        /// direction have the same sign; that is how one stick axis can serve two opposite actions.
        /// The value is not rescaled: with a dead zone of 0.2, 0.25 stays 0.25 and 0.2 gives 0.
        /// </summary>
        private static float AxisPart(float axis, float deadZone, int direction) =>
            MathF.Abs(axis) > deadZone && axis > 0 == direction > 0 ? axis : 0;
    }
}
