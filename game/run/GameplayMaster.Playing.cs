using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>A round at the slot machine: the lever, and leaving.</remarks>
public sealed partial class GameplayMaster
{
    /// <summary>What this round's bet cost: only for the coins that are seen falling into the machine.</summary>
    public BigInteger _slotAnimationCoins_AnimationOnly;

    /// <summary>The lever. Takes one spin from the run before the machine starts.</summary>
    public static void FCall_SlotSpinTry(bool calledByAutoSpin)
    {
        var machine = SlotMachineScript.instance!;
        if (SlotMachineScript.StateGet() != SlotMachineScript.State.idle || (machine.IsAutoSpinning() && !calledByAutoSpin)
            || DialogueScript.IsEnabled() || GameplayData.SpinsLeftGet() <= 0)
        {
            Refusal.ShowAt(machine.Audio3dPosition);
            return;
        }
        if (calledByAutoSpin)
            instance!.PullLever();
        GameplayData.SpinConsume();
        GeneralUiScript.CoinsTextForceUpdate();
        machine.Spin();
    }

    /// <summary>The machine's menu calls this when it closes, after the last spin.</summary>
    public static void FCall_StopPlaying()
    {
        if (GetGamePhase() != GamePhase.gambling)
            return;
        var run = instance!;
        run.interestsAwarded = false;
        RedButtonScript.ResetTiming(RedButtonScript.RegistrationCapsule.Timing.perRound);
        run.interestsAndTicketsPhase = InterestsAndTicketsPhase.beforeInterestsAndThrisks;
        if (GameplayData.LastRoundHad666Or999 && RewardBoxScript.GetRewardKind() == RewardBoxScript.RewardKind.DoorKey
            && PowerupScript.IsUnlocked(PowerupScript.Identifier.Skeleton_Head))
            AbilityScript.AFunc_OnPick_EvilGeneric_SpawnSkeletonPiece(null);
        SetGamePhase(GamePhase.cutscene);
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
        DrawersScript.TryPuttingEasterEgg();
    }

    /// <summary>The bet is paid: from here on the round counts as played.</summary>
    public void _GotoGambling()
    {
        var canHave666 = GameplayData.DebtIndexGet() >= GameplayData.SixSixSix_GetMinimumDebtIndex();
        var card = GameplayData.RunModifier_GetCurrent();
        SitDown(isRoundNew: true);
        dialogueJustInterruptedTurnOn = false;

        GameplayData.SpinsDoneInRound = 0;
        GameplayData.RoundDeadlineTrail_Increment();
        GameplayData.RoundsReallyPlayedIncrement();
        GameplayData.SymbolModifier_Interest_Quantity = 0;

        if (canHave666 && card == RunModifierScript.Identifier._666LastRoundGuaranteed && GameplayData.RoundsLeftToDeadline() <= 0)
        {
            GameplayData.SixSixSix_BookedSpinSet(R.Rng_RunMod.Range(0, GameplayData.SpinsLeftGet()));
            RunModifierScript.TriggerAnimation(card);
        }
        if (canHave666)
            RunModifierScript.TriggerAnimation_IfEquipped(RunModifierScript.Identifier._666BigBetDouble_SmallBetNoone);
        GameplayData.LastRoundHad666Or999 = false;
        PowerupScript.TenFingersHamsa_TriggerAnimationTry();
        PowerupScript.PokerDeck_Reset();
        RedButtonScript.ResetTiming(RedButtonScript.RegistrationCapsule.Timing.perRound);
        DeadlineBonusScreen.UpdateValues();
        RedButtonScript.ButtonVisualsRefresh();
        MemoryPack_DealIsOff_EvaluateFlag(offByCoins: false);
        if (RewardBoxScript.instance.Exists() && GameplayData.WinConditionAlreadyAchieved() && !GameplayData.KeptPlayingPastWinConditionGet())
        {
            GameplayData.KeptPlayingPastWinConditionSet();
            DialogueScript.SetDialogue(false, "DIALOGUE_REWARD_BOX_KEEP_PLAYING_INSTEAD_0", "DIALOGUE_REWARD_BOX_KEEP_PLAYING_INSTEAD_1");
        }
        GameplayData.Phone_SpeciallCallBooking_Reset();
        CameraController.ScreenMenuIgnore_RemoveReason(BetMenuReason);
        Data.SaveGame(Data.GameSavingReason.beginOfPlayingAtTheSlotMachine);
    }

    /// <param name="isRoundNew">False: the game was closed in mid-round, and all the spins that were paid for are there again.</param>
    private static void SitDown(bool isRoundNew)
    {
        // While one is open no charm shows what it does, and a spin would wait for it.
        DrawersScript.CloseAll();
        // The lever belongs to the machine's menu only while the player faces it.
        LookAt(CameraPose.Slot_Fixed, 1);
        var machine = SlotMachineScript.instance!;
        machine.TurnOn(isRoundNew);
        SetGamePhase(GamePhase.gambling);
        SlotMachineScript.FirstSpinFlagReset_ToTrue();
        machine._666RoundLostCoinsReset();
    }

    /// <summary>Auto-spin moves it too.</summary>
    private void PullLever()
    {
        var machine = SlotMachineScript.instance!;
        machine.leverButtonVisualizer.Press();
        Sound.Play3D("SoundSlotLever", machine.Audio3dPosition, Sound.DIST_SMALL);
    }
}
