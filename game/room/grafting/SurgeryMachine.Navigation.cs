/*
 * Runs the open machine in a loop until the player leaves or forceClose_Death is set. A round
 * deals with the help on phones, then with leaving, then turns the strip, and last starts a graft
 * if one is asked for and waits until it is over. ReadButtons merges keys, scrolling and pointer
 * into one direction and one wish to select. Turn and ShowLastCraftable set charmsNavigationIndex,
 * which the strip and the texts follow.
 */
using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <remarks>Turning the strip, choosing a graft and leaving, while the machine is open.</remarks>
public sealed partial class SurgeryMachine
{
    /// <summary>On either side of the picture; a click there leaves.</summary>
    private const float EdgeThatCloses = 0.15f;

    private static bool HasClicked => VirtualCursors.IsCursorVisible(PLAYER_INDEX)
        && Controls.MouseButton_PressedGet(PLAYER_INDEX, Controls.MouseElement.LeftButton);

    /// <summary>Buttons light up under the mouse; who has none sees them all lit.</summary>
    private static bool IsMouseShown => VirtualCursors.IsCursorVisible(PLAYER_INDEX) && !MobileMaster.DidLastUseTouchInput;

    /// <summary>One round a frame.</summary>
    private IEnumerator<Wait> Navigation()
    {
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, true);
        if (!forceClose_Death)
            yield return Wait.NextFrame;
        ShowLastCraftable();
        while (!forceClose_Death)
        {
            if (_isMobileLayout && IsHelpWanted())
                yield return Wait.For(ReadHelp());
            if (IsLeaving())
            {
                yield return Wait.NextFrame;
                break;
            }
            // Turning comes first, so a select in the same frame is judged by the graft that is
            // shown now.
            Turn(ReadButtons(out var isSelecting));
            if (isSelecting && CanGraft(GetCurrentlyInspectedPowerup()))
            {
                Sound.Play("SoundMenuSelect");
                yield return Wait.For(SurgeryInProgress());
            }
            else if (isSelecting)
            {
                Sound.Play("SoundMenuError");
                CameraGame.Shake(2);
            }
            if (!forceClose_Death)
                yield return Wait.NextFrame;
        }
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
        if (_isMobileLayout)
            _tutorialScreen!.Close();
        mainLoopRoutine = null;
        // Has to be cleared before the next opening, whose loop would otherwise end before its
        // first round.
        forceClose_Death = false;
        Close();
    }

    private void ShowLastCraftable()
    {
        craftablePowerups.Clear();
        foreach (var charm in PowerupScript.list_GraftCharms_All)
            if (charm.IsRecepyReady())
                craftablePowerups.Add(charm);
        if (craftablePowerups.Count == 0)
            return;
        // The last one in the order of the list. Only its recipe is asked for, so the coins may
        // still be too few. With nothing ready the strip stays where it was.
        charmsNavigationIndex = PowerupScript.list_GraftCharms_All.IndexOf(craftablePowerups[^1]);
        TextAndMatsUpdate();
    }

    private bool IsLeaving()
    {
        // Taken and cleared at once, so one click leaves only once, even if a key asks for the
        // same in this frame.
        var wantsBack = _backButtonClicked;
        _backButtonClicked = false;
        if (wantsBack || Controls.IsPressed(Action.menuBack))
            return true;
        if (_isMobileLayout || !HasClicked)
            return false;
        // The position is a share of the picture's width: 0.1 and 0.9 leave, 0.2 doesn't.
        return VirtualCursors.CursorPositionPictureGet(PLAYER_INDEX).X is < EdgeThatCloses or > 1 - EdgeThatCloses;
    }

    /// <returns>Which way the strip goes: -1, 0 or 1.</returns>
    private int ReadButtons(out bool isSelecting)
    {
        var axis = Pressed(Action.scrollUp) + Controls.MenuStep(Action.menuMoveRight, Action.menuMoveLeft) - Pressed(Action.scrollDown);
        // The mouse is left out here and counts below only over the select button, so a click
        // elsewhere grafts nothing.
        isSelecting = Pressed(Action.menuSelectNoMouse) > 0;
        var isPointing = VirtualCursors.IsCursorVisible(PLAYER_INDEX);
        var isOnLeft = isPointing && IsPointedAt(uiButton_Left!);
        var isOnRight = isPointing && IsPointedAt(uiButton_Right!);
        var isOnSelect = isPointing && IsPointedAt(uiButton_Select!);
        uiButton_Left!.Get<Image>()!.Color = isOnLeft || !IsMouseShown ? ORANGE : ORANGE_LOW_ALPHA;
        uiButton_Right!.Get<Image>()!.Color = isOnRight || !IsMouseShown ? ORANGE : ORANGE_LOW_ALPHA;
        buttonAlpha_Mouse = isOnSelect ? 1 : ORANGE_LOW_ALPHA.A;
        PaintButton();
        if (HasClicked)
        {
            // Clamped before the click is added, so that several keys weigh no more than one: 2
            // becomes 1, and a click on the left arrow brings it to 0.
            axis = Math.Clamp(axis, -1, 1) + (isOnRight ? 1 : 0) - (isOnLeft ? 1 : 0);
            isSelecting |= isOnSelect;
        }
        return Math.Clamp(axis, -1, 1);

        static int Pressed(Action action) => Controls.IsPressed(action) ? 1 : 0;
    }

    private static bool IsPointedAt(GameObject button) =>
        button.Rect.IsSeenAt(CameraGame.firstInstance!.myCamera!, VirtualCursors.CursorPositionPictureGet(PLAYER_INDEX));

    private void Turn(int axis)
    {
        // A held direction turns the strip once. Rounds of 1, 1, 0, 1 make two steps, which is why
        // Turn has to be called with 0 as well.
        if (axis == axisPrev)
            return;
        axisPrev = axis;
        if (axis == 0)
            return;
        if (!Sound.IsPlaying("SoundTerminalSelectionChange"))
            Sound.Play("SoundTerminalSelectionChange");
        var count = PowerupScript.list_GraftCharms_All.Count;
        // Goes round at both ends: of 5 grafts, one step left from 0 is (0 - 1 + 5) % 5 = 4. Max
        // keeps an empty list from dividing by zero.
        charmsNavigationIndex = (charmsNavigationIndex + axis + count) % Math.Max(1, count);
        TextAndMatsUpdate();
    }

    /// <summary>
    /// Exists comes first because the charm may be null. Coins that just equal the cost are enough.
    /// ShowButton words the same conditions one by one, so a new one belongs in both.
    /// </summary>
    private static bool CanGraft(PowerupScript? charm) =>
        charm.Exists()
        && charm.IsRecepyReady()
        && !charm.GraftIsAlreadyCreated()
        && GameplayData.CoinsGet() >= GameplayData.GraftCost
        && !PowerupScript.IsBanned(charm.identifier, charm.archetype);
}
