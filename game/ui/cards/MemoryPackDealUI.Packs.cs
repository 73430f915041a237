/*
 * Plays one pack from its entrance to the clearing of the table, as routines that wait for one
 * another. OpenPack runs BurstPack if the pack is to be seen, draws and deals the cards, waits for
 * TurnCards and then sends the cards away. Meanwhile MoveCards, called from Update, slides the
 * cards every frame, and the routines steer it through showCards and areCardsMoving. TurnCards
 * picks the hovered card with CardAtCursor or Step, reports it through Hover and has Turn flip it.
 */
using Action = Quarnvale.Controls.InputAction;
using Card = Quarnvale.RunModifierScript.Identifier;
using Rarity = Quarnvale.RunModifierScript.Rarity;

namespace Quarnvale;

/// <remarks>One pack: it comes up, bursts, and its cards are turned over one by one.</remarks>
public sealed partial class MemoryPackDealUI
{
    private const int CardsInPack = 3;
    private const float OutOfSight = 1172;
    /// <summary>
    /// Seconds that BurstPack waits at most for Pack_ShowCards, so that a missing signal can't hold
    /// up the deal.
    /// </summary>
    private const float LongestBurst = 3;
    private const float LongestShrinking = 3;
    private const float PauseAfterLastCard = 0.5f;

    /// <summary>Of the axis: from here on it counts as pressed.</summary>
    private const float Pushed = 0.35f;

    /// <summary>Of what darkens the room behind the pack.</summary>
    private const float DarknessDistance = 18;

    /// <summary>From left to right; a draw that found nothing leaves its place empty.</summary>
    private readonly CardScript?[] cards = new CardScript?[CardsInPack];

    /// <summary>
    /// Shared by pointer and keys, so that a change from one to the other goes on from the same
    /// card; null while none is chosen.
    /// </summary>
    private CardScript? hoveredCard;
    /// <summary>
    /// Set from Deal until just before the cards go back to the pool; MoveCards leaves them alone
    /// otherwise.
    /// </summary>
    private bool areCardsMoving;
    private float movingTime;

    /// <summary>The cards stand in their places; before that they wait out of sight.</summary>
    private bool showCards;

    private IEnumerator<Wait> OpenPack(bool showsPack)
    {
        // Without a pack, BurstPack doesn't run to raise this flag, so it starts raised; else
        // MoveCards would send the new cards out of sight.
        showCards = !showsPack;
        ScalePack(0);
        packHolder!.SetActive(false);
        // Far above its resting place: Update pulls the pack down from here, which makes it glide
        // in.
        packHolder.Transform.LocalPosition = new(0, 1024, PackDepth);
        packParticles!.SetActive(false);
        backTargetColor = C_BLACK_TRASPARENT;
        if (showsPack)
            yield return Wait.For(BurstPack());
        else
            yield return Until(IsSilent);

        packParticles.SetActive(true);
        PlatformAPI.AchievementUnlock_FullGame(PlatformAPI.AchievementFullGame.ANewHobby);
        Deal(DrawCards());
        yield return Seconds(1);
        yield return Wait.For(TurnCards());

        foreach (var card in cards)
            if (card.Exists())
                card.OutlineForceHidden(true);
        // Lowering the flag is what sends the cards off: MoveCards then aims at OutOfSight, and
        // the half second below gives them time to get there.
        showCards = false;
        Sound.Play("SoundCardsMoveOut");
        yield return Seconds(0.5f);
        // Must come before the cards are given back, since the array keeps pointing at them until
        // the next Deal.
        areCardsMoving = false;
        foreach (var card in cards)
            CardScript.PoolDestroy(card);
        CardsInspectorScript.Close();
        // ShrinkPack and the next pack's BurstPack write the same scale, so a shrinking pack is
        // waited for, within a limit. If no shrinking runs, the condition holds at once.
        var latest = Tick.PassedTime + LongestShrinking;
        yield return Until(() => shrinkRoutine is not { IsRunning: true } || Tick.PassedTime >= latest);
    }

    private IEnumerator<Wait> BurstPack()
    {
        packHolder!.SetActive(true);
        packAnimator!.Play(MemoryPackDealBuilder.Closed);
        Sound.Play("SoundPackEnterView");
        Sound.Play("SoundPackFlicker");
        Darken();
        packBounceScr!.SetBounceScale(0.1f);
        // Each frame covers a share of what is left, so part nears 1 without reaching it. The loop
        // stops at 0.95 and the full size is set afterwards, also when the deal is cut short.
        for (var part = 0f; part < 0.95f && !IsCutShort();)
        {
            part += (1 - part) * Util.PartThisFrame(20);
            ScalePack(part);
            yield return Wait.NextFrame;
        }
        ScalePack(1);
        Darken();
        yield return Until(IsSilent);
        yield return Seconds(0.5f);
        yield return Until(static () => Controls.IsSelecting(PLAYER_INDEX));
        packAnimator.Play(MemoryPackDealBuilder.Opened);
        var latest = Tick.PassedTime + LongestBurst;
        yield return Until(() => showCards || Tick.PassedTime >= latest);
        showCards = true;
    }

    /// <summary>Three more for the collection, whether anybody sees them or not.</summary>
    private static Card[] DrawCards()
    {
        var drawn = new Card[CardsInPack];
        for (var i = 0; i < drawn.Length; i++)
            drawn[i] = RunModifierScript.CardGetFromPack();
        foreach (var card in drawn)
        {
            if (card == Card.undefined)
                continue;
            // The counts are read afresh for each card, so duplicates add up: two of the same card
            // take an owned count of 4 to 6.
            Data.GameData.RunModifier_OwnedCount_Set(card, Data.GameData.RunModifier_OwnedCount_Get(card) + 1);
            Data.GameData.RunModifier_UnlockedTimes_Set(card, Data.GameData.RunModifier_UnlockedTimes_Get(card) + 1);
        }
        return drawn;
    }

    /// <summary>
    /// Place i gets the card of draw i, and an undefined draw becomes null, which the other methods
    /// skip. Resetting movingTime makes each deal start slowly again.
    /// </summary>
    private void Deal(Card[] drawn)
    {
        for (var i = 0; i < cards.Length; i++)
            cards[i] = drawn[i] == Card.undefined ? null : CardScript.PoolSpawn(drawn[i], CARD_SIZE_MULT, cardsHolder);
        (areCardsMoving, movingTime) = (true, 0);
    }

    private void MoveCards()
    {
        if (!areCardsMoving)
            return;
        movingTime = Math.Min(1, movingTime + Tick.Time);
        // The pull grows during the first second: the rate is 2 after 0.2 seconds, 5 after half a
        // second and 10 from then on at one second.
        var part = Util.PartThisFrame(10 * movingTime);
        var time = Tick.PassedTime;
        for (var i = 0; i < cards.Length; i++)
        {
            if (!cards[i].Exists())
                continue;
            var (place, shift) = (cards[i]!.rectTransform!, 90 * i);
            // With showCards set, i - 1 centres the row: places 0, 1 and 2 stand at -212, 0 and
            // 212, plus the sway. Otherwise all share one target outside the picture.
            var target = new Vector2(
                8 * Util.AngleSin(45 * time + shift) + (showCards ? (i - 1) * CARD_X_DIST : OutOfSight),
                4 * Util.AngleSin(35 * time + shift) + 32);
            place.AnchoredPosition += (target - place.AnchoredPosition) * part;
            place.LocalEulerAngles = new(0, 0, 5 * Util.AngleSin(30 * time + shift));
        }
    }

    private IEnumerator<Wait> TurnCards()
    {
        OpenInspector("PACK_OPENED");
        hoveredCard = null;
        var (areAllTurned, pause, lastAxis) = (false, 0f, 0f);
        while (!IsCutShort())
        {
            // No input is read while a card foils, so a press in that time neither hovers nor
            // turns anything.
            if (CardScript.IsAnyCardFoiling())
            {
                yield return Wait.NextFrame;
                continue;
            }
            // Empty places don't count as face down, so a pack whose draws all found nothing is
            // done on the first pass. The flag keeps the inspector from being reopened every
            // frame.
            if (!areAllTurned && !Array.Exists(cards, static card => card.Exists() && card.IsFaceDown()))
            {
                (areAllTurned, pause) = (true, PauseAfterLastCard);
                CardsInspectorScript.Close();
                OpenInspector("PACK_OPENED_ALL_INSPECTED");
            }

            var axis = Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.menuMoveRight, Action.menuMoveLeft);
            var (selects, goesBack) = (Controls.IsSelecting(PLAYER_INDEX), Controls.IsPressed(Action.menuBack));
            var card = hoveredCard;
            if (pause > 0)
                (pause, selects) = (pause - Tick.Time, false);
            else if (VirtualCursors.IsCursorVisible(PLAYER_INDEX))
                card = CardAtCursor();
            else
                card = Step(axis, lastAxis, goesBack, ref selects);
            lastAxis = axis;
            Hover(card);

            // A turned card can still be hovered, but only one that lies face down is passed on to
            // Turn.
            if (selects && card.Exists() && card.IsFaceDown())
            {
                yield return Wait.For(Turn(card));
                continue;
            }
            // With the pointer, a select on a card doesn't leave, so turned cards can be clicked
            // without ending the deal; a select beside them does.
            if (areAllTurned && (goesBack || (Controls.IsPressed(Action.menuSelect) && !(card.Exists() && VirtualCursors.IsCursorVisible(PLAYER_INDEX)))))
                yield break;
            yield return Wait.NextFrame;
        }
    }

    /// <summary>The better the card, the longer it makes the player wait.</summary>
    private static IEnumerator<Wait> Turn(CardScript card)
    {
        card.Bounce();
        Sound.Play("SoundCardSelect", 1, Chance.Range(0.9f, 1.1f));
        // Seconds before the flip: 0.2 for rare, 0.25 for epic and 0.15 for the others.
        yield return Seconds(0.15f + RunModifierScript.RarityGet(card.identifier) switch
        {
            Rarity.rare => 0.05f,
            Rarity.epic => 0.1f,
            _ => 0,
        });
        card.FlipRequest();
        card.OutlineSetColor(C_ORANGE);
        // It turns in its own next frame.
        yield return Wait.NextFrame;
    }

    /// <summary>For keys and gamepads: the first press only chooses a card.</summary>
    private CardScript? Step(float axis, float lastAxis, bool goesBack, ref bool selects)
    {
        // A card that is gone or not in this pack also gives -1, and choosing starts anew.
        var index = hoveredCard.Exists() ? Array.IndexOf(cards, hoveredCard) : -1;
        if (index < 0)
        {
            // A push to either side begins at the leftmost card there is. Clearing selects keeps
            // the same press from turning it too.
            var begins = selects || Math.Abs(axis) > Pushed;
            selects = false;
            return begins ? Array.Find(cards, static card => card.Exists()) : null;
        }
        if (goesBack)
            return null;
        // Only the frame in which the axis crosses the threshold counts: 0.2 then 0.5 is a step,
        // 0.5 then 0.6 is none, so a held stick moves by one card.
        var direction = axis > Pushed && lastAxis <= Pushed ? 1 : axis < -Pushed && lastAxis >= -Pushed ? -1 : 0;
        // Passes over empty places: with only 0 and 2 filled, a push to the right from 0 lands on
        // 2. There is no wrapping; at the end the hovered card stays.
        for (var i = index + direction; direction != 0 && i >= 0 && i < cards.Length; i += direction)
            if (cards[i].Exists())
                return cards[i];
        return hoveredCard;
    }

    private CardScript? CardAtCursor()
    {
        var cursor = VirtualCursors.CursorPositionCenteredGet_ReferenceResolution(PLAYER_INDEX, canvasScaler!.ReferenceSize);
        // Searched from the right, so where two cards overlap the right one is hit.
        for (var i = cards.Length - 1; i >= 0; i--)
            if (cards[i].Exists() && cards[i]!.rectTransform!.IsUnder(cursor, CARD_SIZE_MULT))
                return cards[i];
        return null;
    }

    /// <summary>
    /// Called even when the card is the same, because the inspector has to learn that a hovered
    /// card has been turned; only the sound depends on a change.
    /// </summary>
    private void Hover(CardScript? card)
    {
        if (card != hoveredCard && card.Exists())
            Sound.Play("SoundCardChange");
        hoveredCard = card;
        CardsInspectorScript.InspectCard_Set(card, !card.Exists() || card.IsFaceDown());
    }

    private static void OpenInspector(string text) =>
        CardsInspectorScript.Open($"CARDS_INSPECTOR_TITLE__{text}", $"CARDS_INSPECTOR_DESCRIPTION__{text}", CardsInspectorScript.PromptKind.none);

    private static void Darken() => FlashScreen.SpawnCamera(Color.Black, 0.5f, 1, CameraUiGlobal.instance!.myCamera!, DarknessDistance);
}
