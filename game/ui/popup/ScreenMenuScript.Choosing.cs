/*
 * Turns pointer, finger, keys and the camera's place into a highlighted option and a choice.
 * Update calls ShowOrHide first, then Point or Step, which set optionsIndex, and Highlight last to
 * light the lamps. Both ways end in Select, which runs the option's event. An index of -1 means
 * that no option is meant.
 */
using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <remarks>Options are pointed at, or stepped through.</remarks>
public sealed partial class ScreenMenuScript
{
    /// <summary>How near its place the camera must be for a menu that waits for it.</summary>
    private const float CameraIsThere = 0.05f;

    private bool HasCancelOption => cancelOptionIndex >= 0;

    private bool IsHasty => haste is { IsOver: false };

    /// <returns>Whether the menu can be seen.</returns>
    private bool ShowOrHide()
    {
        var isVisible = !hideWhenCameraIsMoving || CameraController.IsCameraNearPositionAndAngle(CameraIsThere);
        // Only a change goes on, so the sound plays once per appearance, not each frame.
        if (isVisible == holderHider!.ActiveSelf)
            return isVisible;
        if (isVisible && audio_OnShowFromHidden is not null)
            Sound.Play(audio_OnShowFromHidden);
        holderHider.SetActive(isVisible);
        return isVisible;
    }

    private static bool IsPointing() => VirtualCursors.IsCursorVisible(PLAYER_INDEX)
        && (!MobileMaster.DidLastUseTouchInput || Input.Devices.Touches.Count > 0);

    private void Point()
    {
        optionsIndex = OptionAtCursor();
        var isClicked = MobileMaster.IsFingerUsed
            ? optionTouched == optionsIndex && Controls.MouseButton_ReleasedGet(PLAYER_INDEX, Controls.MouseElement.LeftButton)
            // A click that only brings the pointer into view chooses nothing.
            : wasPointing && Controls.MouseButton_PressedGet(PLAYER_INDEX, Controls.MouseElement.LeftButton);
        if (isClicked && optionsIndex >= 0)
        {
            // A hasty click on an option ends here and must not fall through to the way back.
            if (!IsHasty)
                Select(optionsIndex);
        }
        else if (HasCancelOption && (isClicked || Controls.ActionButton_PressedGet(player, Action.menuBack)))
            Select(cancelOptionIndex);
    }

    private int OptionAtCursor()
    {
        // In the menu's own units: a reference width of 1200 at scale 1.5 becomes 800.
        var screen = canvas!.ReferenceSize / menuHolder!.Transform.LocalScale.X;
        var cursor = VirtualCursors.CursorPositionCenteredGet_ReferenceResolution(PLAYER_INDEX, screen) - positionShifter!.AnchoredPosition;
        for (var i = 0; i < optionsCount; i++)
        {
            var rect = optionsTextArray[i].GameObject.Rect;
            var (place, size) = (rect.AnchoredPosition, rect.Size);
            // Options hang from their upper edge: one at Y -50 and 27.5 high takes Y between -77.5
            // and -50, edges excluded.
            if (Math.Abs(cursor.X - place.X) < size.X / 2 && cursor.Y < place.Y && cursor.Y > place.Y - size.Y)
                return i;
        }
        return -1;
    }

    private void Step(bool mayChoose)
    {
        var direction = Controls.MenuStep(Action.menuMoveUp, Action.menuMoveDown);
        var selects = mayChoose && Pressed(Action.menuSelect);
        if (optionsIndex >= 0)
        {
            // Stepping up lowers the index, and the ends don't wrap. The step comes before the
            // choice, so both in one frame choose the new line.
            optionsIndex = Math.Clamp(optionsIndex - direction, 0, optionsCount - 1);
            if (selects && !IsHasty)
            {
                Select(optionsIndex);
                return;
            }
        }
        else if (direction != 0 || selects)
        {
            // With nothing highlighted, the first press only lights the first option, even if it
            // was select.
            optionsIndex = 0;
        }
        if (mayChoose && HasCancelOption && Pressed(Action.menuBack))
            Select(cancelOptionIndex);
    }

    private bool Pressed(Action action) => Controls.ActionButton_PressedGet(player, action);

    private void Highlight()
    {
        if (optionsIndex != optionsIndexOld)
        {
            optionsIndexOld = optionsIndex;
            if (optionsIndex >= 0 && audio_OnHover is not null)
                Sound.Play(audio_OnHover);
            Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_MENU_HOVER);
        }
        // Done on every call, since Show unlights the lamps even when the index stays the same.
        for (var i = 0; i < optionsTextArray.Length; i++)
            Light(i, i == optionsIndex ? SELECTED_ALPHA : UNSELECTED_ALPHA);
    }

    private void Select(int option)
    {
        // The event goes first: sound and closing then follow the fields as it leaves them. With a
        // null event the rest still runs.
        optionEventsArray![option]?.Invoke();
        var sound = option == cancelOptionIndex ? audio_OnBack : audio_OnSelect;
        if (sound is not null)
            Sound.Play(sound);
        Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_MENU_SELECT);
        if (closeOnAnyOptionSelect)
            Close(false);
    }
}
