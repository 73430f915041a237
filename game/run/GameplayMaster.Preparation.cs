/*
 * Runs each frame of free walking between rounds. PreparationPhaseBehaviour waits until nothing
 * else is being shown, then tells at most one piece of news, withdraws a deal that no longer
 * holds, and finally decides between the end of the world, the death countdown and calling that
 * countdown off. The end of a deal is booked first, here or when a round begins, and told later by
 * WithdrawDeal, which also takes the offer away.
 */
using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>Free walking in the room, and the deal over memory cards that can be called off meanwhile.</remarks>
public sealed partial class GameplayMaster
{
    private const int SkeletonPieces = 5;
    private const int DrawersForGrafting = 4;
    private const float TalkInputDelay = 0.5f;

    /// <summary>
    /// A booking: TellNews clears it when it shows the line, so each booking is told once.
    /// </summary>
    public static bool unlockPowerupFirstTimeDialogueBooked;
    public static bool _cranePackDialogueShown;
    public static bool drawerFromDemoUnlocked;
    /// <summary>
    /// True once the grafting machine's announcement was made or its chance has passed. It belongs
    /// to the instance, so a new scene starts again with false.
    /// </summary>
    public bool surgMachine_ShowBeginFlag;
    public bool _theDealIsOff_BookedDialogue;
    /// <summary>
    /// Chooses the line that is spoken, and is read only while the end of the deal is booked.
    /// </summary>
    public bool _theDealIsOff_ByCoins;

    /// <summary>Books the end of a deal that is still on offer.</summary>
    public static void MemoryPack_DealIsOff_EvaluateFlag(bool offByCoins)
    {
        // Once WithdrawDeal has taken the offer away this condition fails, so repeated calls book
        // nothing more.
        if (instance.Exists() && GameplayData.RunModifier_DealIsAvailable_Get())
            MemoryPack_TheDealIsOff_FlagSet(true, offByCoins);
    }

    public static bool MemoryPack_TheDealIsOff_FlagGet() => instance.Exists() && instance._theDealIsOff_BookedDialogue;

    public static void MemoryPack_TheDealIsOff_FlagSet(bool setFlag, bool setOffByCoins)
    {
        if (!instance.Exists())
            return;
        instance._theDealIsOff_BookedDialogue = setFlag;
        instance._theDealIsOff_ByCoins = setOffByCoins;
    }

    public void PreparationPhaseBehaviour()
    {
        // Deaths wait too: the countdown neither advances nor resets while any of these is
        // running.
        if (DialogueScript.IsEnabled() || PowerupTriggerAnimController.HasAnimations()
            || ATMScript.DebtClearCutsceneIsPlaying() || MemoryPackDealUI.IsDealRunnning())
            return;
        if (TellNews())
            return;
        // The grafting machine is announced in the scene's first such frame or not at all.
        surgMachine_ShowBeginFlag = true;
        // This may open a dialogue, yet the death check below still runs in the same frame.
        WithdrawDeal();

        // The apocalypse goes before the ordinary countdown. A countdown that has started goes on
        // stepping even if the condition no longer holds; only when both are false is it reset.
        var isDeathCondition = IsDeathCondition(considerCoins: true, considerRounds: true);
        if (PowerupScript.Apocalipse_TimeToDie())
            EndTheWorld();
        else if (isDeathCondition || deathCountDownStarted)
            DeathCountdownStep();
        else
            _DeathCountdownReset(stopAmbience: false);
    }

    public void _DealIsOff_CameraReset() => LookRound();

    /// <returns>True when something was shown: everything else waits for the next frame.</returns>
    private bool TellNews()
    {
        if (!GameplayData.SkeletonIsCompletedGet() && PowerupScript.list_EquippedSkeleton.Count >= SkeletonPieces)
        {
            // Marked as completed before anything is shown, so the five pieces trigger this once.
            GameplayData.SkeletonIsCompletedSet();
            // Leaving preparation keeps PhaseBehaviour from calling this code again until the
            // phase returns.
            SetGamePhase(GamePhase.cutscene);
            LookAt(CameraPose.SlotFromTop, TransitionSpeed);
            Sound.Play("SoundSkeletonImpact");
            DialogueScript.SetDialogue(false, Variant("DIALOGUE_SKELETON_COMPLETED_ALT_", 3));
            return true;
        }
        if (unlockPowerupFirstTimeDialogueBooked)
        {
            unlockPowerupFirstTimeDialogueBooked = false;
            DialogueScript.SetDialogue(false, "DIALOGUE_POWERUP_UNLOCK_FIRST_TIME");
            return true;
        }
        // On other platforms the booking stays set and nothing is said.
        if (drawerFromDemoUnlocked && PlatformMaster.PlatformIsComputer())
        {
            drawerFromDemoUnlocked = false;
            DialogueScript.SetDialogue(false, "DIALOGUE_DRAWER_UNLOCKED_FROM_DEMO");
            return true;
        }
        if (!_cranePackDialogueShown && CranePackScript.IsEnabled())
        {
            // Set before talking, so a dialogue that is refused isn't tried again every frame.
            _cranePackDialogueShown = true;
            TalkAt(CameraPose.CranePack, 1, TalkInputDelay, "DIALOGUE_CRANE_PACK_0");
            return true;
        }
        // Other news returns before the caller closes this chance, so the check is made again in a
        // later frame.
        if (!surgMachine_ShowBeginFlag && !Data.GameData.inst!.graftMachineUsedEver && DrawersScript.GetDrawersUnlockedNum() >= DrawersForGrafting)
        {
            surgMachine_ShowBeginFlag = true;
            TalkAt(CameraPose.SurgeryMachineDistant, 1, TalkInputDelay, "DIALOGUE_GRAFT_MACHINE_JUST_UNLOCKED");
            return true;
        }
        return false;
    }

    private void WithdrawDeal()
    {
        // Coins and deposit count together: 30 coins and 50 deposited against a debt of 100 make
        // 80, which ends the deal. Exactly 100 would keep it.
        if (GameplayData.RunModifier_DealIsAvailable_Get() && GameplayData.CoinsGet() + GameplayData.DepositGet() < GameplayData.DebtGet())
            MemoryPack_DealIsOff_EvaluateFlag(offByCoins: true);
        // Runs second and overwrites the reason, so after a played round the line doesn't blame
        // the coins, even if they are short as well.
        if (GameplayData.RoundsOfDeadline_PlayedGet() > 0)
            MemoryPack_DealIsOff_EvaluateFlag(offByCoins: false);
        // While the surgery machine is open the booking is kept, and the line follows later.
        if (!_theDealIsOff_BookedDialogue || SurgeryMachine.IsEnabled())
            return;

        // Copied first, because clearing the booking also clears the reason.
        var isByCoins = _theDealIsOff_ByCoins;
        MemoryPack_TheDealIsOff_FlagSet(false, false);
        GameplayData.RunModifier_DealIsAvailable_Set(false);
        TalkAt(CameraPose.ATMStraight, 1, 0,
            isByCoins ? "DIALOGUE_SKIP_DEADLINE_THE_DEAL_IS_OFF_BECAUSE_COINS" : "DIALOGUE_SKIP_DEADLINE_THE_DEAL_IS_OFF");
    }

    /// <summary>The next run inherits the charms and the card of this one.</summary>
    private static void EndTheWorld()
    {
        // A run with a custom seed passes nothing on, but ends in the same way.
        if (!IsCustomSeed())
        {
            // The apocalypse graft itself is left out, so the next run doesn't inherit the cause
            // of this end. Charms are appended to the list, while the card replaces the one stored
            // before.
            var progress = Data.GameData.inst!;
            foreach (var charm in PowerupScript.list_EquippedNormal)
                if (charm.Exists() && charm.identifier != PowerupScript.Identifier._Graft_Apocalypse)
                    progress.graftApoc_Charms.Add(charm.identifier);
            progress.graftApoc_MemCard = GameplayData.RunModifier_GetCurrent();
        }
        PowerupScript.PlayTriggeredAnimation(PowerupScript.Identifier._Graft_Apocalypse);
        DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
    }
}
