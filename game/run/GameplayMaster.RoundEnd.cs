/*
 * Pays out a round step by step after FCall_StopPlaying has set the first phase. RoundEndStep
 * moves from the ATM to the tickets, their machine and the trapdoor, using one timer both for
 * pauses and for measuring how long a step has waited. LookAtWhatIsLeft ends the sequence and
 * saves. If the game closes in between, SettleRound reads the same phase and interestsAwarded flag
 * to add only what is still missing.
 */
using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>After the last spin of a round: interest at the ATM, tickets from their machine, and a look at the trapdoor.</remarks>
public sealed partial class GameplayMaster
{
    /// <summary>A memo on the screen can't be clicked away sooner.</summary>
    private const float MemoReadingTime = 0.5f;

    /// <summary>
    /// Keeps a press from skipping the ticket machine in the first moments of its run.
    /// </summary>
    private const float TicketsSkipTime = 0.15f;
    private const float PauseAfterTickets = 0.25f;

    /// <summary>
    /// Starts as done, so nothing is paid until a round has been left.
    /// </summary>
    public InterestsAndTicketsPhase interestsAndTicketsPhase = InterestsAndTicketsPhase.done;
    /// <summary>
    /// Splits the ATM phase into paying and leaving, and tells SettleRound whether the interest was
    /// already added.
    /// </summary>
    public bool interestsAwarded;
    public bool intAndTickets_ShakedTrapdoor;
    /// <summary>
    /// Above zero it holds the next step back; below zero its size is the time the current step has
    /// been due.
    /// </summary>
    public float interestsAndTicketsTimer;
    /// <summary>
    /// Limits the warning to once for this instance.
    /// </summary>
    public bool _1RoundLeftWarned;

    private static int TransitionSpeed => Data.settings.transitionSpeed;

    /// <summary>At most one step a frame.</summary>
    private void RoundEndStep()
    {
        if (interestsAndTicketsPhase == InterestsAndTicketsPhase.done)
        {
            // Keeps time spent idle from counting as waiting when the next round is paid.
            interestsAndTicketsTimer = 0;
            return;
        }
        // A pause of 0.25 with frames of 0.1 goes to 0.15, 0.05 and -0.05, so the step runs in the
        // third frame.
        interestsAndTicketsTimer -= Tick.Time;
        if (interestsAndTicketsTimer > 0)
            return;
        switch (interestsAndTicketsPhase)
        {
            case InterestsAndTicketsPhase.beforeInterestsAndThrisks:
                LookAt(CameraPose.ATM, TransitionSpeed);
                // Raised once, as the phase moves on in the same step, and before the interest is
                // added.
                SlotMachineScript.Raise(SlotMachineScript.instance!.OnInterestEarn, nameof(SlotMachineScript.OnInterestEarn));
                interestsAndTicketsPhase = InterestsAndTicketsPhase.interestsAtAtm;
                break;
            case InterestsAndTicketsPhase.interestsAtAtm:
                // This phase is visited at least twice: first to pay, then, after the delay, to
                // leave.
                if (interestsAwarded)
                    LeaveAtm();
                else
                    PayInterest();
                break;
            case InterestsAndTicketsPhase.thriskTickets:
                // A dialogue that is still open holds the tickets back, since the camera would
                // turn away from it.
                if (!DialogueScript.IsEnabled())
                    PayTickets();
                break;
            case InterestsAndTicketsPhase.thriskTicketsWait:
                // The timer starts at 0 here and sinks: with frames of 0.1 a press at -0.1 is too
                // early, while one at -0.2 skips the wait.
                var isSkipped = interestsAndTicketsTimer <= -TicketsSkipTime && Controls.IsPressed(Controls.InputAction.menuSelect);
                if (TicketMachineScript.IsTicketMachineRunning() && !isSkipped)
                    break;
                GoOnWith(InterestsAndTicketsPhase.shakeTrapdoor_Optional, PauseAfterTickets);
                break;
            case InterestsAndTicketsPhase.shakeTrapdoor_Optional:
                LookAtWhatIsLeft();
                GoOnWith(InterestsAndTicketsPhase.done, 0);
                break;
            default:
                Log.Error($"ShowAtmPhase not handled: {interestsAndTicketsPhase}");
                break;
        }
    }

    private void GoOnWith(InterestsAndTicketsPhase next, float pause) => (interestsAndTicketsPhase, interestsAndTicketsTimer) = (next, pause);

    private void PayInterest()
    {
        // The interest isn't added before the camera has come close to its goal, so the player
        // sees it happen.
        if (!CameraController.IsCameraNearPositionAndAngle(2))
            return;
        if (CameraController.GetPositionKind() != CameraPose.ATM)
            LookAt(CameraPose.ATM, TransitionSpeed);
        AddInterest();
        // Holds LeaveAtm back for this long after the payment.
        interestsAndTicketsTimer = interestsAndTicketsTimerDelay;
    }

    private void AddInterest()
    {
        // Set first, so neither the next step nor SettleRound can add the interest a second time.
        interestsAwarded = true;
        var card = GameplayData.RunModifier_GetCurrent();
        // With this card the interest doesn't grow here, but the handlers and the shrinking
        // bonuses below still run.
        if (card != RunModifierScript.Identifier.interestsGrow)
            GameplayData.InterestEarnedGrow();
        SlotMachineScript.Raise(SlotMachineScript.instance!.OnInterestEarnPost, nameof(SlotMachineScript.OnInterestEarnPost));
        PowerupScript.PuppetPersonalTrainer_ShrinkBonus();
        PowerupScript.PuppetEletrician_ShrinkBonus();
        PowerupScript.PuppetFortuneTeller_ShrinkBonus();
        if (card != RunModifierScript.Identifier.redButtonOverload)
            RedButtonScript.RestoreCharges(1);
    }

    private void LeaveAtm()
    {
        // An open memo needs both the reading time and a press: at -0.3 a press does nothing, at
        // -0.5 it closes. Without a memo the step goes on by itself.
        if (MemoScript.IsEnabled() && (interestsAndTicketsTimer > -MemoReadingTime || !Controls.IsPressed(Controls.InputAction.menuSelect)))
            return;
        if (!CameraController.IsCameraNearPositionAndAngle(2))
            return;
        MemoScript.Close(forceClose: false);
        intAndTickets_ShakedTrapdoor = false;
        GoOnWith(InterestsAndTicketsPhase.thriskTickets, 0);
    }

    private void PayTickets()
    {
        var tickets = TicketsOfRound();
        // Without tickets the machine is never looked at, and the trapdoor follows with no pause.
        if (tickets <= 0)
        {
            GoOnWith(InterestsAndTicketsPhase.shakeTrapdoor_Optional, 0);
            return;
        }
        // Added before the machine is shown, so skipping its animation costs the player nothing.
        GameplayData.ThriskTicketsAdd(tickets, addToStats: true);
        LookAt(CameraPose.ThriskTicketsMachine, TransitionSpeed);
        GoOnWith(InterestsAndTicketsPhase.thriskTicketsWait, 0);
    }

    private void LookAtWhatIsLeft()
    {
        var roundsLeft = GameplayData.RoundsLeftToDeadline();
        // Shakes with one round left as well as with none.
        if (roundsLeft <= 1 && !intAndTickets_ShakedTrapdoor)
        {
            intAndTickets_ShakedTrapdoor = true;
            TrapdoorScript.SetAnimation(TrapdoorScript.AnimationKind.Shake);
            LookAt(CameraPose.TrapDoor, TransitionSpeed);
        }
        if (roundsLeft == 1 && !_1RoundLeftWarned && GameplayData.RunModifier_GetCurrent() != RunModifierScript.Identifier.Graft_LivingOnTheEdge)
        {
            _1RoundLeftWarned = true;
            DialogueScript.SetDialogue(false, "DIALOGUE_1_ROUND_LEFT_WARNING");
        }
        // With no rounds left this line is spoken only if the player isn't already doomed;
        // otherwise the death countdown is left to speak for itself.
        if (roundsLeft == 0 && !IsDeathCondition(considerCoins: true, considerRounds: true))
            DialogueScript.SetDialogue(false, Variant("DIALOGUE_LAST_CHANCE_TO_DEPOSIT_", 3));
        CloseRound();
    }

    private static void CloseRound()
    {
        // Cleared before saving, so the save holds zero.
        GameplayData.SymbolModifier_Interest_Quantity = 0;
        Data.SaveGame(Data.GameSavingReason.endOfRound_AfterInterestsAndTicketsCutscene);
    }

    private static long TicketsOfRound() => GameplayData.LastBet_IsSmallGet()
        ? GameplayData.ThriskTickets_BonusLittleBet_Get(true)
        : GameplayData.ThriskTickets_BonusBigBet_Get(true);

    /// <summary>The game is being closed while a round is paid: the rest comes at once, and nothing that was won is lost.</summary>
    private void SettleRound()
    {
        // Outside a payment there is nothing to settle, and no extra save is made.
        if (gamePhase != GamePhase.cutscene || interestsAndTicketsPhase == InterestsAndTicketsPhase.done)
            return;
        // In any later phase RoundEndStep has already raised this.
        if (interestsAndTicketsPhase == InterestsAndTicketsPhase.beforeInterestsAndThrisks)
            SlotMachineScript.Raise(SlotMachineScript.instance!.OnInterestEarn, nameof(SlotMachineScript.OnInterestEarn));
        if (!interestsAwarded)
            AddInterest();
        // Relies on the order of the enum: up to thriskTickets the tickets are still owed, while
        // from thriskTicketsWait on PayTickets has added them. Closing at the ATM after the
        // interest was paid therefore adds only the tickets.
        if (interestsAndTicketsPhase <= InterestsAndTicketsPhase.thriskTickets)
            GameplayData.ThriskTicketsAdd(TicketsOfRound(), addToStats: true);
        // Marked as done, so a further call returns at the top and pays nothing twice.
        GoOnWith(InterestsAndTicketsPhase.done, 0);
        CloseRound();
    }
}
