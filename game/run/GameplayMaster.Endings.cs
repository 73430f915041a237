using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>Leaving through the exit door, and leaving the game.</remarks>
public sealed partial class GameplayMaster
{
    private const string DoorAtmosphere = "SoundEndingAtmosphereBeforeOpeningDoor";
    private const string DoorViewTag = "ewdcec";
    private const string HoldCameraReason = "endHold";
    private const float EndingFogStart = 50;
    private const float EndingFogEnd = 320;

    public EndingWithoutDeath_Phase endingWithoutDeath_Phase = EndingWithoutDeath_Phase.begin;
    public Routine? endingRoutine;
    public bool _endingFreeRoaming;
    public bool _endingGotoCreditsFlag;

    /// <summary>The next title is shown whole again.</summary>
    public static void EndingWithoutDeath_CommonEnding() => GeneralUiScript.comingFromVictory = true;

    public void EndingWithoutDeathPhaseBehaviour()
    {
        if (DialogueScript.IsEnabled())
            return;
        switch (endingWithoutDeath_Phase)
        {
            case EndingWithoutDeath_Phase.begin:
                endingWithoutDeath_Phase = EndingWithoutDeath_Phase.waitingRoutine;
                endingRoutine = StartRoutine(EndingRoutine_Main());
                break;
            case EndingWithoutDeath_Phase.waitingRoutine:
                if (endingRoutine is not { IsRunning: true })
                    (endingRoutine, endingWithoutDeath_Phase) = (null, EndingWithoutDeath_Phase.done);
                break;
            case EndingWithoutDeath_Phase.done:
                Level.Restart();
                break;
            default:
                Log.Error($"EndingWithoutDeath_Phase not handled: {endingWithoutDeath_Phase}");
                break;
        }
    }

    public IEnumerator<Wait> EndingRoutine_Main()
    {
        if (PlatformMaster.PlatformIsMobile() && MobileMaster.instance.Exists() && MobileMaster.instance.PlayerAutoWalk.Exists())
            MobileMaster.instance.PlayerAutoWalk.Enabled = true;
        if (EndingAreaScript.instance.Exists())
            EndingAreaScript.instance.GameObject.SetActive(true);
        var isGoodEnding = GameplayData.IsInGoodEndingCondition(considerKeyState: false);
        var areCreditsSkippable = Data.GameData.inst!.creditsSeenOnce;
        Data.GameData.inst.creditsSeenOnce = true;
        MenuDrawerScript.RemoveDirectAction();
        yield return Wait.For(EndingWithoutDeath_CommonEarlyRoutine());

        yield return Wait.Seconds(3);
        Sound.Play_Unpausable("SoundMenuPopUp");
        StatsScript.Open(StatsScript.ShowKind.endAlive);
        EndingAreaScript.DetermineControlPanel();
        while (StatsScript.IsEnabled())
            yield return Wait.NextFrame;
        yield return Wait.For(EndingWithoutDeath_Saving());
        if (!isGoodEnding && Data.GameData.inst.badEndingCounter == 1)
            LoadingScreenNotifications.SetNotification("LOADING_NOTIFICATION_POSITIVE_MESSAGE_BAD_ENDING");
        if (isGoodEnding && Data.GameData.inst.goodEndingCounter == 1)
            LoadingScreenNotifications.SetNotification("LOADING_NOTIFICATION_POSITIVE_MESSAGE_GOOD_ENDING");

        yield return Wait.Seconds(3);
        StepOutside();
        while (FlashScreen.instanceLast.Exists())
            yield return Wait.NextFrame;
        CameraController.DisableReason_Remove(HoldCameraReason);
        _endingFreeRoaming = true;
        yield return Wait.For(isGoodEnding ? EndingRoutine_Good() : EndingRoutine_Bad());

        Flash(Color.Black, 1, fading: 4);
        CameraController.SetPosition(CameraPose.doorEndingScene, instant: true, 1);
        CameraGame.firstInstance!.myCamera!.Background = Color.Black;
        // Whatever comes now comes out of the dark.
        (Fog.Color, Fog.Start, Fog.End) = (Color.Black, 0, 0.01f);
        Music.StopAll();
        Sound.Play_Unpausable("SoundExtraKick");
        yield return Wait.Seconds(0.5f);
        Sound.Play(isGoodEnding ? "SoundEndingElevatorTurnOn" : "SoundSlotMachineStartupJingle");
        yield return Wait.Seconds(5);
        Music.PlayOnce(isGoodEnding ? "SoundtrackEndingSeaAndSeagulls" : "OstCredits");
        EndingCreditsScript.Open(isGoodEnding, areCreditsSkippable);
        while (EndingCreditsScript.IsEnabled())
            yield return Wait.NextFrame;
        Music.StopAll();
        yield return Wait.Seconds(1);
        EndingWithoutDeath_CommonEnding();
    }

    public IEnumerator<Wait> EndingRoutine_Good() => WalkUntilCredits();

    public IEnumerator<Wait> EndingRoutine_Bad() => WalkUntilCredits();

    /// <summary>The lock gives way; what is behind the door decides the words.</summary>
    public IEnumerator<Wait> EndingWithoutDeath_CommonEarlyRoutine()
    {
        while (DialogueScript.IsEnabled())
            yield return Wait.NextFrame;
        DialogueScript.SetDialogue(false,
            GameplayData.IsInGoodEndingCondition(considerKeyState: true) ? "DIALOGUE_DOOR_OPEN_GOOD_ENDING" : "DIALOGUE_DOOR_OPEN_BAD_ENDING");
        DialogueScript.SetDialogueInputDelay(0.5f);
        Sound.Play(DoorAtmosphere);
        while (DialogueScript.IsEnabled())
        {
            var pulse = 0.5f * Util.AngleSin(Tick.PassedTime * 180) + 0.5f;
            CameraGame.ChromaticAberrationIntensitySet(pulse);
            CameraGame.FieldOfViewExtraSet(DoorViewTag, 15 * pulse);
            yield return Wait.NextFrame;
        }
        Sound.Stop(DoorAtmosphere);
        Sound.Play("SoundDoorOpen");
        Music.StopAll();
        Flash(Color.Black, 1, fading: 4);
        CameraController.SetPosition(CameraPose.doorEndingScene, instant: true, 1);
        DoorScript.StandOpen();
    }

    public IEnumerator<Wait> EndingWithoutDeath_Saving()
    {
        var progress = Data.GameData.inst!;
        if (!_isCustomSeedRun)
            CountEnding(progress);
        progress.GameplayDataReset(transformSkeletonPieces: true);
        var saving = Data.SaveGame(Data.GameSavingReason.endingWithoutDeath);
        while (!saving.IsCompleted || PlatformDataMaster.IsSaving())
            yield return Wait.NextFrame;
        TellOfFailedSave(saving);
    }

    /// <summary>Asked for in the main menu: nothing that is being written down is cut off.</summary>
    public void ClosingGamePhaseBehaviour()
    {
        if (!PlatformDataMaster.IsSaving() && !PlatformDataMaster.IsDeleting())
            Application.Quit();
    }

    private static void CountEnding(Data.GameData progress)
    {
        var card = GameplayData.RunModifier_GetCurrent();
        Data.GameData.RunModifier_WonTimes_Set(card, Data.GameData.RunModifier_WonTimes_Get(card) + 1);
        if (Data.GameData.RunModifier_HardcoreMode_Get(card))
            Data.GameData.RunModifier_WonTimesHARDCORE_Set(card, Data.GameData.RunModifier_WonTimesHARDCORE_Get(card) + 1);
        progress.doorOpenedCounter++;
        var isGood = GameplayData.IsInGoodEndingCondition(considerKeyState: true);
        progress.bookedBadEndingDialogue = !isGood;
        if (isGood)
            progress.goodEndingCounter++;
        else
            progress.badEndingCounter++;
    }

    /// <summary>Out of the door and into the open, where the view reaches further.</summary>
    private static void StepOutside()
    {
        if (EndingAreaScript.instance.Exists() && EndingAreaScript.instance.spawnPoint.Exists())
        {
            var place = EndingAreaScript.instance.spawnPoint.Position;
            if (PlayerScript.instanceP1.Exists())
                PlayerScript.instanceP1.Transform.Position = place;
            CameraController.instance!.freeCamTransform!.Position = place + new Vector3(0, RoomPlan.EyeHeight, 0);
        }
        CameraController.SetFreeCameraRotation(Vector3.Zero);
        CameraController.SetPosition(CameraPose.Free, instant: true, 1);
        CameraController.DisableReason_Add(HoldCameraReason);
        (Fog.Color, Fog.Start, Fog.End) = (Colors.GetColor("ending_atmo"), EndingFogStart, EndingFogEnd);
        var camera = CameraGame.firstInstance!.myCamera!;
        (camera.Background, camera.Far) = (Fog.Color, EndingFogEnd);
        CameraGame.SetColorDepth(24);
        Music.PlayOutOfSilence("SoundtrackLoopAmbiencePillars");
        Flash(Color.Black, 1, fading: 0.5f);
    }

    private IEnumerator<Wait> WalkUntilCredits()
    {
        while (!_endingGotoCreditsFlag)
            yield return Wait.NextFrame;
        _endingFreeRoaming = false;
        yield return Wait.NextFrame;
    }
}
