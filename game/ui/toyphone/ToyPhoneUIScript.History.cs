/*
 * Runs one look at the toy phone as a routine and handles its input. History waits for the camera,
 * shows the first page, then calls Navigate once a frame until the player leaves or a death forces
 * the end. Navigate passes the frame to Point while the cursor is visible and to Step otherwise;
 * both run the onSelect of a button, and requestedExit ends the loop.
 */
using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <remarks>From the lifted toy to the one that is put back.</remarks>
public sealed partial class ToyPhoneUIScript
{
    private const float CameraIsThere = 0.1f;

    private static void PlaySound(string name)
    {
        if (ToyPhoneScript.instance.Exists())
            Sound.Play3D_Unpausable(name, ToyPhoneScript.instance.Transform.Position, Sound.DIST_SMALL);
    }

    private IEnumerator<Wait> History()
    {
        requestedExit = false;
        pageIndex = 0;
        // Rounds up: with 3 displays, 7 picks give (7 + 2) / 3 = 3 pages and 6 give 2. An empty
        // history gives 0 pages.
        pagesNumberChached = (GameplayData.Instance!.phoneAbilitiesPickHistory.Count + abilityDisplays.Length - 1) / abilityDisplays.Length;
        // Kept so that the end can restore whatever was wanted before.
        var wantedCursor = VirtualCursors.CursorDesiredVisibilityGet(PLAYER_INDEX);
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, true);
        visualsAndButtonnsHolder!.SetActive(false);
        PlaySound("SoundToyPhonePickup");
        // A death during this wait doesn't leave the routine: the next loop is skipped, and the
        // hang-up and the restoring of the cursor below still happen.
        while (!_forceClose_Death && !CameraController.IsCameraNearPositionAndAngle(CameraIsThere))
            yield return Wait.NextFrame;

        visualsAndButtonnsHolder.SetActive(true);
        PageApply();
        explanationText!.ShowText(Strings.Translated(Strings.SantizationKind.ui, "TOY_PHONE_EXPLANATION_1"));
        backButton!.SetText(Translation.Get("TOY_PHONE_BUTTON_BACK"));
        nextButton!.SetText(Translation.Get("TOY_PHONE_BUTTON_NEXT"));
        previousButton!.SetText(Translation.Get("TOY_PHONE_BUTTON_PREVIOUS"));
        while (!_forceClose_Death && !requestedExit)
        {
            // Waiting first puts a frame between showing the pages and the first reading of input.
            yield return Wait.NextFrame;
            Navigate();
        }

        PlaySound("SoundToyPhoneHangUp");
        GameplayMaster.FCAll_ToyPhone_Hangup();
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, wantedCursor);
        // Left set, it would end the next look at once.
        _forceClose_Death = false;
    }

    private void Navigate()
    {
        var isSelecting = Controls.ActionButton_PressedGet(player, Action.menuSelect);
        if (VirtualCursors.IsCursorVisible(PLAYER_INDEX))
            Point(isSelecting);
        else
            Step(isSelecting);
        if (Controls.ActionButton_PressedGet(player, Action.menuBack))
            requestedExit = true;
    }

    private static void Point(bool isSelecting)
    {
        foreach (var button in ToyPhoneUIButtonScript.allButtons)
        {
            if (!button.IsHovered())
            {
                // Only buttons under the cursor stay highlighted, so a highlight left by Step goes
                // out when the cursor takes over.
                button.HighlightOff();
                continue;
            }
            if (!button.IsHighlighted())
                button.Highlight(useSoundAndVibration: true);
            if (!isSelecting)
                continue;
            button.onSelect?.Invoke();
            PlaySound("SoundToyPhoneSelect");
        }
    }

    private void Step(bool isSelecting)
    {
        var step = Controls.MenuStep(Action.menuMoveRight, Action.menuMoveLeft);
        var highlighted = ToyPhoneUIButtonScript.allButtons.Find(static button => button.IsHighlighted());
        if (highlighted is null)
        {
            // With nothing highlighted, the first step or press only lights the back button,
            // without sound; it doesn't run its action.
            if (step != 0 || isSelecting)
                backButton!.Highlight(useSoundAndVibration: false);
            return;
        }
        var next = step < 0 ? highlighted.GetButtonLeft() : step > 0 ? highlighted.GetButtonRight() : null;
        if (next is not null)
        {
            highlighted.HighlightOff();
            next.Highlight(useSoundAndVibration: true);
            // A press in the same frame as a step goes to the button just reached.
            highlighted = next;
        }
        if (!isSelecting)
            return;
        highlighted.onSelect?.Invoke();
        // Going back gets no selection sound here, as History plays the hang-up right after.
        if (highlighted != backButton)
            PlaySound("SoundToyPhoneSelect");
    }
}
