/*
 * Turns one frame of input into a chosen button and a new seed. Update first gathers steps, the
 * select press and typed text, then lets either the pointer (Point) or the sideways steps (Step)
 * choose the current button, and only then acts on it: back, select, turn, type. Every change of
 * the number goes through SetSeed, so that carrying and the limits are handled in one place. The
 * current button may be null, which each step has to allow for. Once the menu has closed, the
 * frame must end there.
 */
using Action = Quarnvale.Controls.InputAction;
using Joystick = Quarnvale.Controls.JoystickElement;
using Mouse = Quarnvale.Controls.MouseElement;

namespace Quarnvale;

/// <remarks>What the player does: he steps through the buttons, points at them, drags a wheel with a finger, or types.</remarks>
public sealed partial class SeedMenuScript
{
    /// <summary>Of the axes: from here on they count as pressed.</summary>
    private const float Pushed = 0.35f;

    /// <summary>How far a finger drags a wheel for each digit.</summary>
    private const float CentimetersForDigit = 0.75f;

    /// <summary>
    /// Last frame's axes, so that a stick that is held counts as one step and not as one for each
    /// frame.
    /// </summary>
    private Vector2 axisRawPrevious;
    /// <summary>
    /// Where the finger was when it came down on a button or last turned a digit; Drag measures
    /// from here.
    /// </summary>
    private Vector2 touchPositionAtLastNumberChange;
    private bool _didChangeNumberDuringTouch;

    protected override void Update()
    {
        if (!IsEnabled())
            return;
        var (sideways, upwards) = ReadSteps();
        var selects = IsSelecting();
        if (!MobileMaster.IsFingerUsed)
            upwards += ReadMouse();
        else if (currentSeedMenuButton.Exists())
            upwards += Drag();

        // While the console prompt has the keyboard, its text must not reach the wheels as well.
        var typed = ConsolePrompt.HasKeyboard ? "" : Input.Devices.TypedText;
        var hasDigits = typed.Length > 0 && typed.AsSpan().IndexOfAnyInRange('0', '9') >= 0;
        var isPointing = VirtualCursors.IsCursorVisible(PLAYER_INDEX, true);
        if (hasDigits && isPointing && !MobileMaster.IsFingerUsed)
        {
            // Wherever the mouse was left: a number that is typed begins in front.
            VirtualCursors.CursorDesiredVisibility_AskToHide_Kindly(PLAYER_INDEX);
            (currentSeedMenuButton, isPointing) = (initialButton, false);
        }
        // The pointer wins over the sideways steps: while it is visible, what lies under it is
        // chosen anew.
        if (isPointing)
            Point(ref selects);
        else
            Step(sideways, ref selects);
        RefreshHovered();

        // After closing, Close has set the number to 0; going on would write a new one into the
        // hidden menu, and it would still be there at the next opening.
        if (GoesBack() || (selects && Select()))
            return;
        // The sum is made in long, so that it can pass either end of uint and SetSeed can see that
        // it did. Two steps up on the wheel of 100 add 200.
        if (upwards != 0 && currentSeedMenuButton is { acceptNumbers: true } wheel)
            SetSeed(seedInputNum + (long)upwards * wheel.decimalPlaceN);
        if (hasDigits)
            Type(typed);
    }

    private (int Sideways, int Upwards) ReadSteps()
    {
        var axes = new Vector2(
            Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.menuMoveRight, Action.menuMoveLeft),
            Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.menuMoveUp, Action.menuMoveDown));
        var (sideways, upwards) = (StepOf(axes.X, axisRawPrevious.X), StepOf(axes.Y, axisRawPrevious.Y));
        axisRawPrevious = axes;
        if (Controls.JoystickButton_PressedGet(PLAYER_INDEX, Joystick.LeftShoulder))
            sideways--;
        if (Controls.JoystickButton_PressedGet(PLAYER_INDEX, Joystick.RightShoulder))
            sideways++;
        return (sideways, upwards);

        // A step is the crossing of the threshold: from 0.2 to 0.5 gives 1, from 0.5 to 0.9 gives
        // 0, and from 0 to -0.5 gives -1.
        static int StepOf(float now, float before) => now > Pushed && before <= Pushed ? 1 : now < -Pushed && before >= -Pushed ? -1 : 0;
    }

    /// <summary>A finger selects the two buttons when it leaves them; the wheels see to themselves.</summary>
    private bool IsSelecting() => MobileMaster.IsFingerUsed
        ? currentSeedMenuButton is { acceptNumbers: false } && MobileMaster.instance!.CanSelectElementOnRelease()
            && Controls.ActionButton_ReleasedGet(PLAYER_INDEX, Action.menuSelect)
        : Controls.IsPressed(Action.menuSelect);

    /// <summary>The wheel of the mouse turns the drum under the hand: away from it is down.</summary>
    private static int ReadMouse()
    {
        // Only the direction of the scrolling counts, not its amount, so one frame turns the wheel
        // by one digit at most; a right click takes off one more.
        var step = -Math.Sign(Controls.MouseAxis_ValueGet(PLAYER_INDEX, Mouse.axisScrollWheelVertical));
        return Controls.MouseButton_PressedGet(PLAYER_INDEX, Mouse.RightButton) ? step - 1 : step;
    }

    /// <summary>Past 9 and 0 a finger can't turn it.</summary>
    private int Drag()
    {
        // Drag runs before Point. On the first frame of a touch the starting position is still
        // that of an earlier touch, so nothing may be measured yet.
        if (Input.Devices.Touches.Count == 0 || MobileMaster.instance!.IsTouchBeginningPhase())
            return 0;
        var finger = Input.Devices.Touches[0].Position;
        var way = MobileMaster.PixelsToCentimeters(finger.Y - touchPositionAtLastNumberChange.Y);
        var digit = currentSeedMenuButton!.GetNumber();
        // Digits stop at 0 and 9 here, so a drag never carries into the next wheel. A finger 0.8
        // cm up turns 4 into 5, and the measuring begins again from there.
        var step = way > CentimetersForDigit && digit <= 8 ? 1 : way < -CentimetersForDigit && digit > 0 ? -1 : 0;
        if (step != 0)
            (touchPositionAtLastNumberChange, _didChangeNumberDuringTouch) = (finger, true);
        return step;
    }

    private void Point(ref bool selects)
    {
        var cursor = VirtualCursors.CursorPositionCenteredGet_ReferenceResolution(PLAYER_INDEX, holder!.Rect.Size);
        var pointedAt = ButtonAt(cursor);
        if (!MobileMaster.IsFingerUsed)
        {
            // The mouse chooses whatever it is over, and nothing when it is over none of the
            // buttons.
            currentSeedMenuButton = pointedAt;
        }
        else if (MobileMaster.instance!.IsTouchBeginningPhase())
        {
            // A finger chooses only as it comes down, so it may slide off the wheel and go on
            // turning it.
            currentSeedMenuButton = pointedAt;
            (touchPositionAtLastNumberChange, _didChangeNumberDuringTouch) = (Input.Devices.Touches[0].Position, false);
        }
        else if (pointedAt.Exists() && pointedAt == currentSeedMenuButton && !_didChangeNumberDuringTouch)
        {
            // A tap counts on release, if the finger is still on the same button and hasn't turned
            // a digit. Without that last test the end of a drag would add one more.
            selects |= Controls.MouseButton_ReleasedGet(PLAYER_INDEX, Mouse.LeftButton);
        }
    }

    private SeedMenuButton? ButtonAt(Vector2 cursor)
    {
        foreach (var button in buttons)
            if (button.GameObject.Rect.IsUnder(cursor))
                return button;
        return null;
    }

    /// <summary>With nothing chosen, the first press only chooses.</summary>
    private void Step(int sideways, ref bool selects)
    {
        if (!currentSeedMenuButton.Exists())
        {
            // The press is used up by choosing; left standing, it would go on to Select and change
            // the first wheel in the same frame.
            if (sideways != 0 || selects)
                (currentSeedMenuButton, selects) = (initialButton, false);
        }
        else if (sideways != 0)
        {
            var next = sideways < 0 ? currentSeedMenuButton.leftButton : currentSeedMenuButton.rightButton;
            if (next.Exists())
                currentSeedMenuButton = next;
            else
                Sound.Play_Unpausable("SoundMenuError");
        }
    }

    private void RefreshHovered()
    {
        foreach (var button in buttons)
        {
            var isChosen = button == currentSeedMenuButton;
            // The sound comes only when the choice moves, because the button still holds the hover
            // state of the last refresh.
            if (isChosen && !button.IsHovered())
                Sound.Play_Unpausable("SoundSeedSelectionChange");
            button.HoveredSet(isChosen);
        }
    }

    /// <summary>The first press chooses the way back, the second one takes it. Backspace is for typing.</summary>
    private bool GoesBack()
    {
        if (!Controls.IsPressed(Action.menuBack)
            || Controls.KeyboardButton_PressedGet(PLAYER_INDEX, Controls.KeyboardElement.Backspace))
            return false;
        if (currentSeedMenuButton == backButton)
            return Back();
        currentSeedMenuButton = backButton;
        RefreshHovered();
        // A visible cursor would choose again in the next frame and undo the jump to the back
        // button.
        VirtualCursors.CursorDesiredVisibility_AskToHide_Kindly(PLAYER_INDEX);
        return false;
    }

    /// <returns>Whether the menu has closed.</returns>
    private bool Select()
    {
        if (!currentSeedMenuButton.Exists())
            return false;
        if (currentSeedMenuButton.isBackButton)
            return Back();
        if (currentSeedMenuButton.isOkButton)
        {
            ConfirmSeed();
            return true;
        }
        // Selecting a wheel adds one of its places, and 9 carries on into the next wheel: 1950
        // with the wheel of 100 becomes 2050.
        SetSeed((long)seedInputNum + currentSeedMenuButton.decimalPlaceN);
        return false;
    }

    /// <summary>Each digit takes the place of the one on the wheel, and the next wheel has its turn.</summary>
    private void Type(string typed)
    {
        foreach (var character in typed)
        {
            if (!char.IsAsciiDigit(character) || currentSeedMenuButton is not { acceptNumbers: true } wheel)
                continue;
            // The difference to the present digit is added, which leaves the other digits alone:
            // in 1750 a 2 typed on the wheel of 100 adds (2 - 7) * 100 and gives 1250.
            SetSeed(seedInputNum + ((long)(character - '0') - wheel.GetNumber()) * wheel.decimalPlaceN);
            // Past the last wheel this is a button without numbers or null, and the remaining
            // digits are skipped.
            currentSeedMenuButton = wheel.rightButton;
        }
        RefreshHovered();
    }
}
