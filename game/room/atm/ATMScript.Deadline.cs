/*
 * Plays the scene after a debt is paid. DebtClearCutsceneStart starts one routine, which notes in
 * a PaidDeadline how things stood and then waits for its steps in order: the debt moves on, the
 * reward box gets its turn, the bonus is paid, prices are told, the view returns and a deal may be
 * offered. The note comes first because the steps change debt, phase and camera, yet still need
 * the old values. EndCutscene closes the scene even when it breaks off, provided the ATM still
 * exists.
 */
using static Quarnvale.PowerupScript;
using CameraPose = Quarnvale.CameraController.PositionKind;
using RewardKind = Quarnvale.RewardBoxScript.RewardKind;

namespace Quarnvale;

/// <remarks>
/// The long scene between two deadlines. It consists of steps: one that fails ends alone, the next goes on. When the program
/// ends meanwhile, nobody waits for anything any more, so that the new deadline is saved whole.
/// </remarks>
public sealed partial class ATMScript
{
    private const float InputDelay = 0.5f;
    private const float DepositDelay = 1;
    private const float ShortestLookAtBonus = 0.5f;
    private const float LongestLookAtBonus = 2;
    private const float LookAtOffer = 1.5f;
    private const int DrawersForCostRemark = 3;

    /// <summary>From the ATM's screen to just above the ATM.</summary>
    private const float Higher = 2.4f;

    /// <summary>
    /// A call during the scene does nothing; the flag falls again in EndCutscene.
    /// </summary>
    public void DebtClearCutsceneStart()
    {
        if (debtClearCutscenePlaying)
            return;
        debtClearCutscenePlaying = true;
        StartRoutine(DebtClearCutscene());
    }

    private IEnumerator<Wait> DebtClearCutscene()
    {
        // Whoever saves on the way would store the new deadline without what the old one has earned.
        using var saves = Data.HoldSaves();
        // Has to be made before the phase, the camera or the debt changes: all its fields are read
        // at this moment.
        var paid = new PaidDeadline();
        try
        {
            PromptGuideScript.ForceClose(resetType: false);
            GameplayMaster.SetGamePhase(GameplayMaster.GamePhase.cutscene);
            LookAt(CameraPose.ATM, paid.Speed);
            // Gives the camera time to arrive, less of it at higher speed: 0.75 seconds at 1, 0.25
            // at 3.
            yield return Seconds(0.75f / paid.Speed);
            yield return Wait.For(Advance(paid));
            yield return Wait.For(ShowRewardBox(paid));
            yield return Wait.For(WarnOfStronger666(paid));
            yield return Wait.For(PayBonus(paid));
            yield return Wait.For(TellOfPrices(paid));
            yield return Wait.For(GiveRoomBack(paid));
            yield return Wait.For(OfferDeal(paid));
            GameplayMaster.TryAfterDebtIncrease("hiding something in a drawer", DrawersScript.TryPuttingEasterEgg);
        }
        finally
        {
            // Else the room is gone, and nothing is left to give back.
            if (this.Exists())
                EndCutscene(paid);
        }
    }

    /// <summary>
    /// Also has to tidy up after a scene that stopped halfway, so it repeats what GiveRoomBack may
    /// have done already.
    /// </summary>
    private void EndCutscene(PaidDeadline paid)
    {
        crownImageObject!.SetActive(false);
        // If something else has changed the phase meanwhile, that phase stays and nothing is saved
        // here.
        if (GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.cutscene)
        {
            GameplayMaster.SetGamePhase(paid.PhaseBefore);
            // The hold on saves is still in force here: the routine lets go of it only after its
            // finally block.
            Data.SaveGame(Data.GameSavingReason.endOfDeadline_AfterCutscene);
        }
        debtClearCutscenePlaying = isPaidByHand = false;
        // Keeps the deposit button waiting for a moment after the scene.
        depositButtonDelay = DepositDelay;
    }

    private IEnumerator<Wait> Advance(PaidDeadline paid)
    {
        crownImageObject!.SetActive(true);
        Sound.Play3D("SoundATMFanfare", Sound3dOffset, Sound.DIST_MEDIUM);
        // From here on GameplayData speaks of the next debt, and only the note knows the paid one.
        GameplayMaster.FCall_DebtNext(increaseRoundsAsWell: true, lastDemoDeadline: false);
        // The first three debts have words of their own. Later ones just name the new amount, and
        // not even that when the reward box opens, since ShowRewardBox speaks then. From
        // int.MaxValue on nothing is said.
        if (paid.DebtIndex == 0)
        {
            Say("DIALOGUE_DEBT_INCREASE_FIRST_TIME_0", "DIALOGUE_DEBT_NEW_AMMOUNT");
        }
        else if (paid.DebtIndex == 1)
        {
            DialogueScript.NextColors666And999();
            SaySlowly("DIALOGUE_DEBT_INCREASE_SECOND_TIME_0", "DIALOGUE_DEBT_NEW_AMMOUNT");
        }
        else if (paid.DebtIndex == 2)
        {
            Say("DIALOGUE_DEBT_INCREASE_THIRD_TIME_0", "DIALOGUE_DEBT_NEW_AMMOUNT");
        }
        else if (paid.DebtIndex < int.MaxValue && !paid.OpensRewardBox)
        {
            Say("DIALOGUE_DEBT_NEW_AMMOUNT");
        }
        // Over at once if nothing was said.
        yield return Until(IsSilent);
    }

    /// <summary>It opens, or names its price, or still holds what the player forgot.</summary>
    private IEnumerator<Wait> ShowRewardBox(PaidDeadline paid)
    {
        // Without a box the step is skipped and the camera stays where it is.
        if (!RewardBoxScript.instance.Exists())
            yield break;
        var kind = RewardBoxScript.GetRewardKind();
        if (paid.OpensRewardBox)
        {
            yield return Seconds(0.5f);
            LookAt(CameraPose.RewardBox, paid.Speed);
            RewardBoxScript.Open();
            // For any other kind the box opens without words.
            switch (kind)
            {
                case RewardKind.DrawerKey0 or RewardKind.DrawerKey1 or RewardKind.DrawerKey2 or RewardKind.DrawerKey3:
                    Say("DIALOGUE_REWARD_BOX_JUST_OPENED");
                    break;
                case RewardKind.DoorKey:
                    SaySlowly("DIALOGUE_REWARD_BOX_JUST_OPENED_FINAL_KEY");
                    break;
                case RewardKind.DemoPrize:
                    Say("DIALOGUE_REWARD_BOX_JUST_OPENED_DEMO");
                    break;
            }
            // Waits for both, the lid and the words, whichever takes longer.
            yield return Until(static () => !RewardBoxScript.IsOpening() && IsSilent());
        }
        else if (!RewardBoxScript.IsOpened() && GameplayData.RewardTimeToShowAmmount())
        {
            LookAt(CameraPose.RewardBox, paid.Speed);
            AlarmRewardBox.AlarmRing();
            yield return Until(static () => !AlarmRewardBox.IsRinging());
            RewardBoxScript.RefreshText_ToDeadlineDebtToReach();
            yield return Seconds(1);
            Say(kind == RewardKind.DoorKey ? "DIALOGUE_REWARD_BOX_DECIDED_DEADLINE_FINAL_KEY" : "DIALOGUE_REWARD_BOX_DECIDED_DEADLINE");
            yield return Until(IsSilent);
        }
        else if (RewardBoxScript.IsOpened() && RewardBoxScript.HasPrize() && !GameplayData.ATMDeadline_RewardPickupMemo_MessageShownGet())
        {
            // Noted before it is said, so that the reminder isn't repeated at the next deadline.
            GameplayData.ATMDeadline_RewardPickupMemo_MessageShownSet();
            LookAt(CameraPose.RewardBox, paid.Speed);
            Say("DIALOGUE_REWARD_BOX_DONT_FORGET_PICKUP_PRIZE");
            yield return Until(IsSilent);
        }
        else
        {
            // The camera hasn't moved in this case, so it needn't be brought back.
            yield break;
        }
        LookAt(CameraPose.ATM, 0);
    }

    private static IEnumerator<Wait> WarnOfStronger666(PaidDeadline paid)
    {
        // Compares with one less because the warning is for the debt that begins now: with a
        // minimum of 10 it comes after debt 9 is paid. It is left out when NineNineNine_IsTime.
        if (paid.DebtIndex != GameplayData.SuperSixSixSix_GetMinimumDebtIndex() - 1 || GameplayData.NineNineNine_IsTime())
            yield break;
        DialogueScript.NextColors666And999();
        SaySlowly("DIALOGUE_DEBT_SUPER_666_0");
        yield return Until(IsSilent);
    }

    private static IEnumerator<Wait> PayBonus(PaidDeadline paid)
    {
        // The time to look at the bonus counts from here, and not from the end of the words.
        var begin = Tick.PassedTime;
        LookAt(CameraPose.DeadlineBonus, paid.Speed);
        // Told once. If the reward box opens at this deadline, the flag stays down and the words
        // wait for a later one.
        if (!paid.OpensRewardBox && !deadlineBonusDialogueShowedSinceStartup)
        {
            deadlineBonusDialogueShowedSinceStartup = true;
            SaySlowly("DIALOGUE_DEADLINE_BONUS_0");
        }
        var run = GameplayMaster.instance!;
        GameplayMaster.Raise(run.onDeadlineBonus, nameof(run.onDeadlineBonus));
        // Rounds below zero count as none; the extras come on top in any case.
        var tickets = GameplayData.DeadlineReward_ThriskTickets(Math.Max(paid.RoundsLeft, 0)) + GameplayData.DeadlineReward_ThriskTickets_Extras(rewardTime: true);
        if (tickets >= 1)
        {
            GameplayData.ThriskTicketsAdd(tickets, addToStats: true);
            yield return Wait.NextFrame;
        }
        yield return Wait.NextFrame;

        // Reckoned by the debt that was paid, not by the new one.
        GameplayData.InterestEarnedGrow_Manual(GameplayData.DeadlineReward_CoinsGet(paid.DebtIndex));
        // The card is the one that was in play at the payment.
        if (paid.Card == RunModifierScript.Identifier.interestsGrow)
        {
            GameplayData.InterestEarnedGrow();
            RunModifierScript.TriggerAnimation_IfEquipped(RunModifierScript.Identifier.interestsGrow);
        }
        GameplayMaster.Raise(run.onDeadlineBonus_Late, nameof(run.onDeadlineBonus_Late));
        PrepareCharms(paid.RoundsLeft);
        if (paid.RoundsLeft > 0)
            Data.game!.UnlockSteps_Calendar += paid.RoundsLeft;

        yield return Until(IsSilent);
        yield return Until(static () => !PowerupTriggerAnimController.HasAnimations());
        // Looks for at least half a second, then until a press, but no longer than two seconds. If
        // words and animations have already taken three, this is over at once.
        yield return Until(() => Tick.PassedTime >= begin + LongestLookAtBonus
            || (Tick.PassedTime > begin + ShortestLookAtBonus && Controls.IsPressed(Controls.InputAction.menuSelect)));
        LookAt(CameraPose.ATM, 0);
        yield return Until(IsSilent);
    }

    /// <summary>What charms keep for one deadline begins anew.</summary>
    private static void PrepareCharms(int roundsLeft)
    {
        // Charms that reward haste get the rounds that were left at the payment, since the count
        // in GameplayData already belongs to the new deadline.
        GameplayMaster.TryAfterDebtIncrease("winding the clock", WeirdClockDeadlineReset);
        GameplayMaster.TryAfterDebtIncrease("resetting the giant shroom", GiantShroom_DeadlineEndReset);
        GameplayMaster.TryAfterDebtIncrease("turning the calendar", () => Calendar_IncreaseBonus(considerEquippedState: true, roundsLeft));
        GameplayMaster.TryAfterDebtIncrease("feeding the golden king", () => GoldenKingMida_GrowValue(roundsLeft));
        // Replaces the last bonus instead of adding to it: 3 rounds left make 12, none makes 0.
        GameplayData.Powerup_GoldenPepper_LuckBonusSet(4 * roundsLeft);
        GameplayData.Powerup_BellPepper_LuckBonusSet(0);
        GameplayMaster.TryAfterDebtIncrease("filling the shopping cart", ShoppingCart_TriggerAtDeadlineBegin);
        GameplayData.Powerup_Cigarettes_PriceIncrease = 0;
        GameplayMaster.TryAfterDebtIncrease("stirring the magic potion", static () => MagicPotion_Reroll(considerEquippedState: true));
    }

    private static IEnumerator<Wait> TellOfPrices(PaidDeadline paid)
    {
        // The index is the new one, so this comes after the first debt, and only while three
        // drawers or fewer are open.
        if (!costIncreaseMessageShown && GameplayData.DebtIndexGet() == 1 && DrawersScript.GetDrawersUnlockedNum() <= DrawersForCostRemark)
        {
            costIncreaseMessageShown = true;
            // Kept so that the view returns to wherever it was before the slot machine.
            var pose = CameraController.GetPositionKind();
            LookAt(CameraPose.Slot_Fixed, paid.Speed);
            Say("DIALOGUE_SLOT_MACHINE_COST_INCREASED");
            yield return Until(IsSilent);
            LookAt(pose, 0);
        }
        // Happens whether or not the remark was made; the wait is for the animations that charms
        // may start.
        GameplayMaster.TryAfterDebtIncrease("putting powerups into drawers", static () => SkeletonFillDrawersWithCharms_Try());
        yield return Until(static () => !PowerupTriggerAnimController.HasAnimations());
    }

    private IEnumerator<Wait> GiveRoomBack(PaidDeadline paid)
    {
        crownImageObject!.SetActive(false);
        LookBack(paid);
        RedButtonScript.ButtonVisualsRefresh();
        PhoneScript.PhoneRing();
        DeadlineBonusScreen.UpdateValues();
        DeadlineScreenScript.ForceUpdate();
        // Withdraws an offer from the last deadline before OfferDeal may make a new one.
        GameplayData.RunModifier_DealIsAvailable_Set(false);
        yield break;
    }

    /// <summary>To pay the next debt at once, for memory cards.</summary>
    private IEnumerator<Wait> OfferDeal(PaidDeadline paid)
    {
        if (!DeckBoxScript.ItsMemoryCardTime())
            yield break;
        // Drawn in any case: later draws of the run depend on it.
        var card = RunModifierScript.CardGetFromPack();
        // More than the new debt is needed, in coins and deposit together: against a debt of 100,
        // 100 isn't enough and 101 is.
        if (card != RunModifierScript.Identifier.undefined && GameplayData.CoinsGet() + GameplayData.DepositGet() > GameplayData.DebtGet())
        {
            LookAt(CameraPose.ATMStraight, 0);
            yield return Wait.NextFrame;
            var arrival = Tick.PassedTime + LookAtOffer;
            yield return Until(() => Tick.PassedTime >= arrival || Controls.IsPressed(Controls.InputAction.menuSelect));
            // Counts from the arrival or from the press that cut it short, so the offer stays in
            // view for another second and a half.
            var end = Tick.PassedTime + LookAtOffer;
            // Counts offers in seeded runs too, though these get only the explanation and no deal.
            var isFirst = ++dealsProposalCounter == 1;
            if (GameplayMaster.IsCustomSeed())
            {
                if (isFirst)
                    SaySlowly("DIALOGUE_SKIP_DEADLINE_BUT_SEEDED_RUN");
            }
            else
            {
                GameplayData.RunModifier_DealIsAvailable_Set(true);
                Button_SetDeal();
                if (isFirst)
                    SaySlowly("DIALOGUE_SKIP_DEADLINE_REMINDER_0", "DIALOGUE_SKIP_DEADLINE_REMINDER_1");
            }
            yield return Until(IsSilent);
            yield return Until(() => Tick.PassedTime >= end);
        }
        // Needed even without an offer to show; after one it brings the camera back from the ATM.
        LookBack(paid);
    }

    private static bool IsSilent() => !DialogueScript.IsEnabled();

    private static void Say(params string[] keys) => DialogueScript.SetDialogue(false, keys);

    /// <summary>Not to be clicked away by accident.</summary>
    private static void SaySlowly(params string[] keys)
    {
        // The delay is set after the dialogue it is meant for.
        Say(keys);
        DialogueScript.SetDialogueInputDelay(InputDelay);
    }

    private static void LookAt(CameraPose pose, float speed) => CameraController.SetPosition(pose, instant: false, speed);

    /// <summary>
    /// Whoever has just paid may still be pressing, and would pay for the next debt. So the view comes back a little higher, with the cross
    /// just above the ATM.
    /// </summary>
    private static void LookBack(PaidDeadline paid)
    {
        LookAt(paid.PoseBefore, 0);
        // Pose and rotation are both given back first; what follows only corrects the rotation for
        // a payment by hand.
        CameraController.SetFreeCameraRotation(paid.RotationBefore);
        // Taps pay nothing until they go elsewhere, or pause.
        VirtualCursors.CursorAimReset(PLAYER_INDEX);
        if (!paid.IsByHand || AimCrossScript.GoesToTaps)
            return;
        var eyes = CameraController.instance!.freeCamTransform!;
        // Turned to the ATM only to measure from it; the rotation that counts is set at the end.
        eyes.LookAt(RoomPlan.Atm.FocusPoint);
        // A finger presses anywhere in the picture, and not in its middle: the whole ATM has to make way.
        var isFinger = MobileMaster.IsFingerUsed;
        // How far beside the ATM's middle the player was looking. Added to the new direction, it
        // moves the whole picture: someone who looked 5 degrees to the right of the ATM now looks
        // 5 degrees to the right of the monitor.
        var aside = isFinger ? paid.RotationBefore - eyes.EulerAngles : Vector3.Zero;
        // For a mouse the aim rises from 4.7 to 7.1, half a unit over the ATM's top at 6.6.
        eyes.LookAt(isFinger ? RoomPlan.DeadlineMonitor.FocusPoint : RoomPlan.Atm.FocusPoint + new Vector3(0, Higher, 0));
        CameraController.SetFreeCameraRotation(eyes.EulerAngles + aside);
    }

    /// <summary>
    /// The waits for time, words and animations go through here, so that when the program quits the
    /// remaining steps run on without pause.
    /// </summary>
    private static Wait Until(Func<bool> isOver) => Wait.Until(() => Application.IsQuitting || isOver());

    /// <summary>
    /// Goes by the clock through Until, so that quitting cuts it short as well.
    /// </summary>
    private static Wait Seconds(float seconds)
    {
        var end = Tick.PassedTime + seconds;
        return Until(() => Tick.PassedTime >= end);
    }

    /// <summary>How things stood when the debt was paid.</summary>
    private sealed class PaidDeadline
    {
        public readonly int Speed = Data.settings.transitionSpeed;
        public readonly RunModifierScript.Identifier Card = GameplayData.RunModifier_GetCurrent();
        public readonly BigInteger DebtIndex = GameplayData.DebtIndexGet();
        public readonly int RoundsLeft = GameplayData.RoundsLeftToDeadline();
        /// <summary>
        /// Given back by EndCutscene; read any later, it would be the cutscene itself.
        /// </summary>
        public readonly GameplayMaster.GamePhase PhaseBefore = GameplayMaster.GetGamePhase();
        public readonly CameraPose PoseBefore = CameraController.GetPositionKind();
        public readonly Vector3 RotationBefore = CameraController.GetFreeCameraRotation();
        public readonly bool IsByHand = instance!.isPaidByHand;

        /// <summary>
        /// True if the box is still shut and its debt has been reached: one due at index 4 opens
        /// when debt 4 is paid, or at a later one if it was missed. Kept here because the index
        /// moves on and the box opens during the scene.
        /// </summary>
        public readonly bool OpensRewardBox =
            RewardBoxScript.instance.Exists() && !RewardBoxScript.IsOpened() && GameplayData.GetRewardBoxDebtIndex() <= GameplayData.DebtIndexGet();
    }
}
