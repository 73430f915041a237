/*
 * Fills the row of cards and moves it frame by frame. LayOut spawns and sorts the cards and sets
 * the first chosen index; MoveStrip then runs from Update and hands each card to MoveCard, which
 * lets it glide to TargetOf or follow the finger through Push. They share cardNavigationIndex:
 * places are counted from it, with x = 0 in the middle, so a change of the index alone makes the
 * whole row slide.
 */
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale;

/// <remarks>The row of cards: it glides, and a finger can push it.</remarks>
public sealed partial class DeckBoxUI
{
    private const float OutOfSight = 1324;
    private const float Easing = 10;
    private const float DampingPastTheEnds = 0.1f;

    /// <summary>How far the chosen card stands before its neighbours: it sways, and would cut into them.</summary>
    private const float StepForward = 40;

    /// <summary>While it turns round for its foil.</summary>
    private const float LeapForward = 80;

    /// <summary>
    /// Starts true, so a finger already down when the row appears can't drag it; Push clears it
    /// when a new touch begins.
    /// </summary>
    private bool disableDraggingUntilNextTouchdown = true;

    private static bool IsTouchDown => Input.Devices.Touches.Count > 0;

    private void LayOut()
    {
        _cardsList.Clear();
        var played = GameplayData.RunModifier_GetCurrent();
        for (var card = Card.defaultModifier; card < Card.count; card++)
        {
            if (CardScript.PoolSpawn(card, CARDS_SCALE, cardsHolder) is not { } view)
                continue;
            view.rectTransform!.AnchoredPosition = new(OutOfSight, CARDS_Y_DEFAULT);
            // Grey means unlocked before but none left. A holographic card stays white, and so
            // does the card of the current run while the collection is shown.
            var isUsedUp = Data.GameData.RunModifier_UnlockedTimes_Get(card) > 0 && Data.GameData.RunModifier_OwnedCount_Get(card) == 0
                && !view.IsHolographic && !(uiKindOpenedTo == UiKind.seeCollection && card == played);
            view.CardColorSet(isUsedUp ? C_DARK_GRAY : Color.White);
            view.OutlineSetColor(Color.Black);
            _cardsList.Add(view);
        }
        SortByWeight(_cardsList);
        // Has to follow the sort, which changes the indices. FindIndex gives -1 if the current
        // card has no view, and Max turns that into the first card.
        cardNavigationIndex = uiKindOpenedTo == UiKind.seeCollection ? Math.Max(0, _cardsList.FindIndex(view => view.identifier == played)) : 0;
    }

    /// <summary>Not a sort of the library: where cards weigh the same, the order that this one leaves is the collection's.</summary>
    private static void SortByWeight(List<CardScript> cards)
    {
        // Swapping isn't stable: weights A2, B2, C1 end as C, B, A, where a stable sort would give
        // C, A, B.
        for (var i = 0; i < cards.Count; i++)
        {
            var weight = RunModifierScript.OrderWeightGet(cards[i].identifier);
            for (var j = i + 1; j < cards.Count; j++)
            {
                if (RunModifierScript.OrderWeightGet(cards[j].identifier) >= weight)
                    continue;
                (cards[i], cards[j]) = (cards[j], cards[i]);
                // Position i now holds a lighter card, so the rest must be compared with its
                // weight.
                weight = RunModifierScript.OrderWeightGet(cards[i].identifier);
            }
        }
    }

    private void MoveStrip()
    {
        if (_cardsList.Count == 0)
            return;
        if (MobileMaster.instance.Exists())
        {
            // The first card right of the middle, or the last one left of it, means that the row
            // was pushed past an end.
            if (_cardsList[0].rectTransform!.AnchoredPosition.X > 0 || _cardsList[^1].rectTransform!.AnchoredPosition.X < 0)
                MobileMaster.instance.OverrideTouchDamping(DampingPastTheEnds);
            else
                MobileMaster.instance.ResetOriginalDamping();
        }
        for (var i = 0; i < _cardsList.Count; i++)
            MoveCard(_cardsList[i], i);
        // Read after the loop, since Push may have chosen another card during it.
        var chosen = _cardsList[cardNavigationIndex];
        CardsInspectorScript.InspectCard_Set(chosen, chosen.IsFaceDown());
    }

    private void MoveCard(CardScript card, int index)
    {
        var place = card.rectTransform!;
        var isChosen = index == cardNavigationIndex;
        var x = place.AnchoredPosition.X;
        place.AnchoredPosition = new(MobileMaster.IsFingerUsed ? Push(index, x) : Glide(x, TargetOf(index, isChosen), 1), CARDS_Y_DEFAULT);

        var part = Util.PartThisFrame(Easing);
        place.LocalScale += (new Vector3(isChosen ? CARDS_SCALE_INSPECTED : CARDS_SCALE) - place.LocalScale) * part;
        place.LocalPosition = new(0, 0, place.LocalPosition.Z + ((!isChosen ? 0 : card.IsFoiling() ? -LeapForward : -StepForward) - place.LocalPosition.Z) * part);
        var target = isChosen
            ? new Vector2(10 * Util.AngleSin(90 * Tick.PassedTime + 90), 15 * Util.AngleSin(90 * Tick.PassedTime))
            : Vector2.Zero;
        var angles = place.LocalEulerAngles;
        place.LocalEulerAngles = new(Turn(angles.X, target.X, part), Turn(angles.Y, target.Y, part), 0);
    }

    /// <summary>The finger carries the row along, and whatever it brings into the middle is chosen.</summary>
    private float Push(int index, float x)
    {
        var way = MobileMaster.instance!.touchResultWithMomentum.positionDelta.X;
        if (MobileMaster.instance.IsTouchBeginningPhase())
            disableDraggingUntilNextTouchdown = false;
        // Cards stand 128 apart and the window is 100 wide, so two cards at their regular spacing
        // can't both be in it. Excluding the chosen index keeps the sound to one per change.
        if ((IsTouchDown || Math.Abs(way) > 1) && !disableDraggingUntilNextTouchdown && Math.Abs(x) < 50 && index != cardNavigationIndex)
        {
            cardNavigationIndex = index;
            Sound.Play("SoundMenuSelectionChange");
        }
        var target = TargetOf(index, index == cardNavigationIndex);
        if (disableDraggingUntilNextTouchdown || ScreenMenuScript.IsEnabled() || MobileMaster.instance.touchTimeoutActive)
            return Glide(x, target, 1);
        // From here on the movement is in units of the canvas, so the row keeps pace with the
        // finger at any picture size.
        way *= canvasScaler!.ReferenceSize.Y / ScreenCoordinatesUtility.PictureSizeOnScreen.Y;
        // Once the momentum falls below 1, the row settles at a fifth of the usual rate.
        return IsTouchDown || Math.Abs(way) >= 1 ? x + way : Glide(x, target, 0.2f);
    }

    /// <summary>The menu before it wants the chosen card beside it and the others out of the way.</summary>
    private float TargetOf(int index, bool isChosen)
    {
        var x = (index - cardNavigationIndex) * CARDS_SPACING;
        // With the menu open, the chosen card goes to -256 and its right neighbour from 128 to
        // 1280.
        return !ScreenMenuScript.IsEnabled() ? x : isChosen ? x - 256 : x * 10;
    }

    private static float Glide(float from, float to, float factor) => from + (to - from) * Util.PartThisFrame(factor * Easing);

    private static float Turn(float from, float to, float part)
    {
        // Takes the shorter way round: from 350 to 0 the start becomes -10, so half a step gives
        // -5 and not 175.
        from = to + MathF.IEEERemainder(from - to, 360);
        return from + (to - from) * part;
    }
}
