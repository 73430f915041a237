/*
 * Runs the open deck box as one routine, Show, from laying out the cards to giving them back to
 * the pool. In each round it first deals with what blocks input, then with going back and the
 * leaderboards, and last with ReadInput, which finds the button or card through Point when a
 * cursor is visible and through Step when it is not. Both ways end in the same hovered button and
 * the same choice. The chosen card is kept as cardNavigationIndex, and forceClose_Death ends the
 * loop from outside.
 */
using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <remarks>What the player does while the screen is open.</remarks>
public sealed partial class DeckBoxUI
{
    private const float InputDelay = 0.5f;

    /// <summary>How long an arrow is lit that was chosen with a key.</summary>
    private const float ArrowLight = 0.05f;

    /// <summary>Of the axes: from here on they count as pressed.</summary>
    private const float Pushed = 0.35f;

    /// <summary>Cards to each side of the chosen one that can be pointed at.</summary>
    private const int CardsInReach = 5;

    /// <summary>
    /// The second one only remembers what was lit before, so that Hover plays its sound on a change
    /// and not in each frame.
    /// </summary>
    private RectTransform? hoveredButton, lastHoveredButton;
    private CardScript? hoveredCard;
    private Vector2 lastAxes;

    private IEnumerator<Wait> Show()
    {
        // Kept to be put back at the end, because the screen switches the cursor on for itself.
        var wasCursorShown = VirtualCursors.CursorDesiredVisibilityGet(PLAYER_INDEX);
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, true);
        _leaderBoardsButtonOutline!.Enabled = false;
        Hover(null);
        CardsInspectorScript.Open("CARDS_INSPECTOR_TITLE__UNDISCOVERED", "CARDS_INSPECTOR_DESCRIPTION__UNDISCOVERED", CardsInspectorScript.PromptKind.none);
        LayOut();
        instructionsFlashTimer = InstructionsFlash;
        // Whoever has walked here still pushes the stick. What is pushed from then on is meant for the cards.
        lastAxes = ReadAxes();
        yield return Until(InputDelay);

        hoveredCard = null;
        while (!forceClose_Death)
        {
            // No input is read while a card gets its foil, so it can't be leafed away or chosen
            // meanwhile. The loop still looks at forceClose_Death in each frame.
            if (CardScript.IsAnyCardFoiling())
            {
                yield return Wait.NextFrame;
                continue;
            }
            // A finger picks its card when it touches down but may choose it frames later, so the
            // card is kept while the touch lasts. A mouse finds its card anew in each round.
            if (!(MobileMaster.IsFingerUsed && IsTouchDown))
                hoveredCard = null;
            if (ScreenMenuScript.IsEnabled())
            {
                yield return Wait.NextFrame;
                continue;
            }
            if (menuSelection_ExitTime)
                break;
            // Lets one frame pass before input is read again, then drops the request.
            if (menuSelection_WaitFrame)
                yield return Wait.NextFrame;
            menuSelection_WaitFrame = false;

            if (GoesBack())
                break;
            if (AsksForLeaderboards())
            {
                yield return Wait.For(ShowLeaderboards());
                continue;
            }
            if (ReadInput())
                break;
            // An arrow chosen without a cursor lights up briefly and goes out again, so the next
            // press finds no button lit.
            if (!VirtualCursors.IsCursorVisible(PLAYER_INDEX) && (hoveredButton == button_Left || hoveredButton == button_Right))
            {
                yield return Until(ArrowLight);
                Hover(null);
            }
            else
            {
                yield return Wait.NextFrame;
            }
        }

        menuSelection_ExitTime = menuSelection_WaitFrame = false;
        // Closing the inspector lets go of the inspected card before the cards go back to their
        // pool.
        CardsInspectorScript.Close();
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, wasCursorShown);
        for (var i = _cardsList.Count - 1; i >= 0; i--)
            _cardsList[i].PoolDestroy();
        _cardsList.Clear();
        // Left set, it would end the next opening before its first round.
        forceClose_Death = false;
        GameplayMaster.FCall_DeckBoxClose();
    }

    /// <summary>
    /// Gives up early when the screen is forced to close; a plain wait would hold it open until the
    /// time is over.
    /// </summary>
    private Wait Until(float seconds)
    {
        var end = Tick.PassedTime + seconds;
        return Wait.Until(() => forceClose_Death || Tick.PassedTime >= end);
    }

    /// <summary>Who steps through the buttons leaves the button first.</summary>
    private bool GoesBack()
    {
        // Back closes the screen only when it was opened to look at the collection; for other
        // kinds the press is ignored here.
        if (uiKindOpenedTo != UiKind.seeCollection || !Controls.IsPressed(Action.menuBack))
            return false;
        if (hoveredButton.Exists() && !VirtualCursors.IsCursorVisible(PLAYER_INDEX))
        {
            Hover(null);
            return false;
        }
        Sound.Play("SoundMenuBack");
        return true;
    }

    /// <summary>
    /// Also keeps the outline of the button up to date. The social button works from anywhere,
    /// while choosing counts only with a visible cursor on the button. For fingers the outline
    /// shows only during a touch.
    /// </summary>
    private bool AsksForLeaderboards()
    {
        if (!LeaderboardsUIScript.instance.Exists())
            return false;
        var isPointedAt = VirtualCursors.IsCursorVisible(PLAYER_INDEX) && CameraUiGlobal.IsPointedAt(_leaderBoardsButtonTransform!, PLAYER_INDEX);
        _leaderBoardsButtonOutline!.Enabled = isPointedAt && (!MobileMaster.IsFingerUsed || IsTouchDown);
        return Controls.IsPressed(Action.menuSocialButton) || (isPointedAt && Controls.IsChoosing(PLAYER_INDEX));
    }

    private IEnumerator<Wait> ShowLeaderboards()
    {
        ShowBehindLeaderboards(false);
        LeaderboardsUIScript.Open();
        yield return Wait.Until(static () => !LeaderboardsUIScript.IsEnabled());
        ShowBehindLeaderboards(true);
        // One more frame, so that the press that closed the leaderboards is not read here as well.
        yield return Wait.NextFrame;
    }

    private void ShowBehindLeaderboards(bool isShown)
    {
        subHolder_ForLeaderboards!.SetActive(isShown);
        // Only the inner panel is hidden, so the inspector still counts as open and keeps its
        // card.
        if (CardsInspectorScript.instance.Exists())
            CardsInspectorScript.instance.subHolder_4Leaderboards!.SetActive(isShown);
    }

    /// <returns>Whether the screen closes.</returns>
    private bool ReadInput()
    {
        var axes = ReadAxes();
        var selects = Controls.IsChoosing(PLAYER_INDEX);
        var button = hoveredButton;
        if (VirtualCursors.IsCursorVisible(PLAYER_INDEX))
            button = Point();
        else
            Step(axes, ref button, ref selects);
        // Has to come before the choice below, which acts on hoveredButton and not on the local
        // one.
        Hover(button);
        // Stored only after Step has compared the new axes with the old ones.
        lastAxes = axes;

        if (selects && hoveredButton.Exists() && Select(hoveredButton))
            return true;
        if (selects && hoveredCard.Exists())
        {
            // Choosing a card moves the row to it. After a tap, dragging stays off until the next
            // touch, so the same finger does not also push the cards.
            cardNavigationIndex = _cardsList.IndexOf(hoveredCard);
            disableDraggingUntilNextTouchdown |= MobileMaster.IsFingerUsed;
            Sound.Play("SoundCardChange");
        }
        if (Controls.IsPressed(Action.scrollDown) || Controls.IsPressed(Action.menuTabLeft))
            Leaf(-1);
        if (Controls.IsPressed(Action.scrollUp) || Controls.IsPressed(Action.menuTabRight))
            Leaf(1);
        return false;
    }

    /// <summary>
    /// Right and up are positive, left and down negative.
    /// </summary>
    private static Vector2 ReadAxes() => new(
        Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.menuMoveRight, Action.menuMoveLeft),
        Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.menuMoveUp, Action.menuMoveDown));

    /// <returns>The button under the pointer; without one it may point at a card.</returns>
    private RectTransform? Point()
    {
        var cursor = VirtualCursors.CursorPositionCenteredGet_ReferenceResolution(PLAYER_INDEX, canvasScaler!.ReferenceSize);
        var button = IsPointedAt(button_Left!) ? button_Left
            : IsPointedAt(button_Right!) ? button_Right
            : IsPointedAt(button_Action!) ? button_Action
            : null;
        // Buttons win over the cards beneath them. A finger picks a card only at the start of its
        // touch, so sliding across others does not change it.
        if (button is null && (!MobileMaster.IsFingerUsed || (MobileMaster.instance!.IsTouchBeginningPhase() && !MobileMaster.instance.touchTimeoutActive)))
            hoveredCard = CardAt(cursor);
        if (MobileMaster.IsFingerUsed && !MobileMaster.instance!.CanSelectElementOnRelease())
            hoveredCard = null;
        return button;

        // Where fingers push the cards, the arrows have made room for the button between them.
        bool IsPointedAt(RectTransform thing) => thing.GameObject.ActiveSelf && thing.IsUnder(cursor);
    }

    private CardScript? CardAt(Vector2 cursor)
    {
        // Clamped to the list: at either end fewer cards are tested, and the search does not wrap
        // round as leafing does. Where cards overlap, the one with the lowest index wins.
        var end = Math.Min(cardNavigationIndex + CardsInReach, _cardsList.Count);
        for (var i = Math.Max(0, cardNavigationIndex - CardsInReach); i < end; i++)
            if (_cardsList[i].rectTransform!.IsUnder(cursor, _cardsList[i].rectTransform!.LocalScale.X))
                return _cardsList[i];
        return null;
    }

    /// <summary>Left and right leaf through the cards at once; down, or the first press, goes to the action button.</summary>
    private void Step(Vector2 axes, ref RectTransform? button, ref bool selects)
    {
        // The press is used up by moving to the action button; only a second press, with that
        // button already lit, chooses it.
        if ((selects || (axes.Y < -Pushed && lastAxes.Y >= -Pushed)) && button != button_Action)
            (button, selects) = (button_Action, false);
        // Only crossing the threshold counts: going from -0.2 to -0.6 steps once, and holding -0.6
        // does nothing more until the stick has come back to -0.35. Setting selects makes
        // ReadInput choose the arrow in the same frame, even if the action button was just lit.
        if (axes.X < -Pushed && lastAxes.X >= -Pushed)
            (button, selects) = (button_Left, true);
        else if (axes.X > Pushed && lastAxes.X <= Pushed)
            (button, selects) = (button_Right, true);
    }

    private void Hover(RectTransform? button)
    {
        hoveredButton = button;
        if (button != lastHoveredButton && button.Exists())
            Sound.Play("SoundMenuSelectionChange");
        // Null is remembered as well, so an arrow that went out sounds again when it is lit the
        // next time.
        lastHoveredButton = button;
        buttonLeftCursor!.GameObject.SetActive(button == button_Left);
        buttonActionCursor!.GameObject.SetActive(button == button_Action);
        buttonRightCursor!.GameObject.SetActive(button == button_Right);
    }

    private void Leaf(int step)
    {
        // Wraps round at both ends. Adding the count keeps the sum from going negative: with 20
        // cards, index 0 and step -1 give 19 % 20 = 19. The list must not be empty, since the
        // remainder is taken by its count.
        cardNavigationIndex = (cardNavigationIndex + step + _cardsList.Count) % _cardsList.Count;
        Sound.Play("SoundCardChange");
    }
}
