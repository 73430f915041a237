/*
 * Runs the offer to skip the deadline in exchange for packs. Deal asks the question and, on a yes,
 * hands over to Accept, which has Pay cover the debt, opens the packs one by one and may end with
 * ShowDeckBox. The answer comes back through _skipDeadlineDealAnswer, set by the callbacks of the
 * dialogue. Waits go through Until, which also returns when IsCutShort is true, so code after a
 * wait can't take for granted that the awaited thing has happened.
 */
using CameraPose = Quarnvale.CameraController.PositionKind;
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale;

/// <remarks>
/// From the question to the last pack. When the program ends meanwhile, or the player dies, nobody waits for anything any more:
/// what is left is done at once, so that nothing paid for is lost.
/// </remarks>
public sealed partial class MemoryPackDealUI
{
    private const float ExplanationInputDelay = 0.5f;
    private const float LongestDepositPause = 0.3f;
    private const float ShortestDepositPause = 0.1f;
    private const float DepositPauseStep = 0.05f;

    private bool _skipDeadlineDealAnswer;

    public void PacksOffer_OnYes() => _skipDeadlineDealAnswer = true;

    public void PacksOffer_OnNo() => _skipDeadlineDealAnswer = false;

    private IEnumerator<Wait> Deal()
    {
        var speed = Data.settings.transitionSpeed;
        // Debt and number of packs are read once, so the whole deal keeps to the terms that were
        // offered.
        var debt = GameplayData.DebtGet();
        var packs = GameplayData.RunModifier_BonusPacksThisTime_Get();
        var poseBefore = CameraController.GetPositionKind();
        LookAt(CameraPose.ATMStraight, 1);
        yield return Seconds(0.5f);
        yield return Until(static () => !PowerupTriggerAnimController.HasAnimations());

        // Cleared before each question; otherwise a yes from an earlier deal would count if this
        // wait is cut short.
        _skipDeadlineDealAnswer = false;
        DialogueScript.SetQuestionDialogue(false, PacksOffer_OnYes, PacksOffer_OnNo, "DIALOGUE_SKIP_DEADLINE_PROPOSAL_0",
            packs < 2 ? "DIALOGUE_SKIP_DEADLINE_PROPOSAL_1" : "DIALOGUE_SKIP_DEADLINE_PROPOSAL_1_ALT_PLURAL");
        DialogueScript.SetNoIsFinal();
        yield return Until(IsSilent);
        if (_skipDeadlineDealAnswer)
        {
            yield return Wait.For(Accept(debt, packs, speed));
        }
        else if (DialogueScript.IsAskingQuestion())
        {
            // The program ends: whoever closes the window hasn't refused.
            GameplayData.RunModifier_DealIsAvailable_Set(true);
        }
        else if (!IsCutShort())
        {
            DialogueScript.SetDialogue(false, "DIALOGUE_SKIP_DEADLINE_ANSWER_NO");
            yield return Until(IsSilent);
        }

        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
        holder!.SetActive(false);
        // On death the camera is left where it is, but cursor and holder have already been put
        // away.
        if (IsDying())
            yield break;
        LookAt(poseBefore, 0);
        CameraController.SetFreeCameraRotation(CameraController.instance!.ATMStraightTransform!.EulerAngles);
    }

    private IEnumerator<Wait> Accept(BigInteger debt, int packs, int speed)
    {
        // Whoever saves on the way would store a debt that is paid, and no cards for it.
        using var saves = Data.HoldSaves();
        // Read before any pack is opened, so that the cards of this deal can't change the answer.
        var isFirstPackEver = Data.GameData.RunModifier_UnlockedTotalNumber() < 1;
        DialogueScript.SetDialogue(false, "DIALOGUE_SKIP_DEADLINE_ANSWER_YES_0");
        yield return Wait.For(Pay(debt, speed));
        // Pay can give up, and its caller isn't told. The deposit itself shows whether the debt is
        // covered; if not, there are no cards.
        if (GameplayData.DepositGet() < debt)
            yield break;
        yield return Until(IsSilent);
        DialogueScript.SetDialogue(false, packs < 2 ? "DIALOGUE_SKIP_DEADLINE_ANSWER_YES_1" : "DIALOGUE_SKIP_DEADLINE_ANSWER_YES_1_ALT_PLURAL");
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, true);

        for (var pack = 0; pack < packs; pack++)
        {
            // Asked anew for each pack: if the player dies after the first of three, the other two
            // are drawn at once, without a show.
            if (IsCutShort())
                DrawCards();
            else
                yield return Wait.For(OpenPack(showsPack: packs < 3));
        }
        // Counts deals and not packs: three packs raise it by 1.
        GameplayData.RunModifier_AcceptedDealsCounter_Set(GameplayData.RunModifier_AcceptedDealsCounter_Get() + 1);
        if (IsCollectionComplete())
            PowerupScript.Unlock(PowerupScript.Identifier.TheCollector);

        backTargetColor = C_INVISIBLE;
        if (isFirstPackEver && !IsCutShort())
            yield return Wait.For(ShowDeckBox(speed));
        yield return Until(static () => !PowerupTriggerAnimController.HasAnimations());
    }

    /// <summary>Coin after coin, faster and faster, until the debt is covered or out of reach.</summary>
    private static IEnumerator<Wait> Pay(BigInteger debt, int speed)
    {
        var (pause, left) = (LongestDepositPause, LongestDepositPause);
        // Coins and deposit together must still reach the debt. With a debt of 10, a deposit of 7
        // and 2 coins, the loop ends without taking another coin.
        while (GameplayData.DepositGet() < debt && GameplayData.CoinsGet() + GameplayData.DepositGet() >= debt)
        {
            var deposit = GameplayData.DepositGet();
            GameplayMaster.FCall_DepositTry();
            // When cut short, the loop no longer waits for frames, so a deposit that doesn't grow
            // would keep it spinning forever.
            if (IsCutShort() && GameplayData.DepositGet() == deposit)
                yield break;
            // Pauses run 0.3, 0.3, 0.25, 0.2, 0.15 and then 0.1 s, each divided by speed.
            for (; left > 0 && !IsCutShort(); left -= Tick.Time * speed)
                yield return Wait.NextFrame;
            left = pause;
            pause = Math.Max(ShortestDepositPause, pause - DepositPauseStep);
        }
    }

    private static IEnumerator<Wait> ShowDeckBox(int speed)
    {
        LookAt(CameraPose.DeckBox, speed);
        yield return Seconds(0.5f);
        DialogueScript.SetDialogue(true, "DIALOGUE_SKIP_CARDS_EXPLANATION_0");
        DialogueScript.SetDialogueInputDelay(ExplanationInputDelay);
        yield return Until(IsSilent);
        LookAt(CameraPose.ATMStraight, 0);
        yield return Until(static () => CameraController.IsCameraNearPositionAndAngle(0.1f));
    }

    /// <summary>
    /// The default card is left out. One unlock of each other card is enough, even if none is owned
    /// any more.
    /// </summary>
    private static bool IsCollectionComplete()
    {
        for (var card = Card.defaultModifier + 1; card < Card.count; card++)
            if (Data.GameData.RunModifier_UnlockedTimes_Get(card) < 1)
                return false;
        return true;
    }

    private static bool IsDying() => GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.death;

    private static bool IsCutShort() => Application.IsQuitting || IsDying();

    private static bool IsSilent() => !DialogueScript.IsEnabled();

    private static void LookAt(CameraPose pose, float speed) => CameraController.SetPosition(pose, instant: false, speed);

    /// <summary>
    /// Puts the way out into every wait built on it; a bare Wait.Until could hang once the game has
    /// stopped answering.
    /// </summary>
    private static Wait Until(Func<bool> isOver) => Wait.Until(() => IsCutShort() || isOver());

    private static Wait Seconds(float seconds)
    {
        // The end is fixed when the wait is made, so create it right where it is yielded.
        var end = Tick.PassedTime + seconds;
        return Until(() => Tick.PassedTime >= end);
    }
}
