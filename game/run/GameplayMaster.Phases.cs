using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

public sealed partial class GameplayMaster
{
    /// <summary>The part of a second of play that the statistics don't have yet.</summary>
    public double timePlayed_SecondsTimer;

    public static GamePhase GetGamePhase() => instance.Exists() ? instance.gamePhase : GamePhase.Undefined;

    /// <summary>Leaves the old phase and enters the new one. The same phase again changes nothing unless forced.</summary>
    public static void SetGamePhase(GamePhase phase, bool forceSame = false, string? extraInfos = null)
    {
        if (!instance.Exists())
        {
            Log.Error("GameplayMaster instance is null");
            return;
        }
        if (phase == instance.gamePhase && !forceSame)
            return;
        // A fall ends only with the scene, whatever else is still going on in the room.
        if (instance.gamePhase == GamePhase.death)
            return;
        instance.Leave(instance.gamePhase);
        instance.Enter(phase, extraInfos);
        instance.gamePhase = phase;
    }

    /// <summary>At most one second a frame.</summary>
    public void TimePlayedCount()
    {
        if (gamePhase is GamePhase.death or GamePhase.endingWithoutDeath or GamePhase.closingGame)
            return;
        timePlayed_SecondsTimer += Tick.Time;
        if (timePlayed_SecondsTimer < 1)
            return;
        timePlayed_SecondsTimer--;
        GameplayData.Stats_PlayTime_AddSeconds(1);
    }

    private void PhaseBehaviour()
    {
        switch (gamePhase)
        {
            case GamePhase.intro: IntroPhaseBehaviour(); break;
            case GamePhase.cutscene: CutscenePhaseBehaviour(); break;
            case GamePhase.preparation: PreparationPhaseBehaviour(); break;
            case GamePhase.death: DeathPhaseBehaviour(); break;
            case GamePhase.endingWithoutDeath: EndingWithoutDeathPhaseBehaviour(); break;
            case GamePhase.closingGame: ClosingGamePhaseBehaviour(); break;
            // These are played by the things in the room.
            case GamePhase.tutorialObsolete or GamePhase.equipping or GamePhase.gambling or GamePhase.terminal or GamePhase.phone: break;
            default: LogUnhandled(gamePhase); break;
        }
    }

    private void Leave(GamePhase phase)
    {
        if (phase == GamePhase.gambling)
            GeneralUiScript.CoinsTextForceUpdate();
        else if (phase == GamePhase.tutorialObsolete || !Enum.IsDefined(phase))
            LogUnhandled(phase);
    }

    private void Enter(GamePhase phase, string? extraInfos)
    {
        switch (phase)
        {
            case GamePhase.intro:
                if (GeneralUiScript.instance.Exists())
                    GeneralUiScript.instance.FadeIntro();
                break;
            case GamePhase.cutscene:
                // Nothing can be used for a while, so nothing may stay highlighted or named.
                if (DiegeticMenuController.MainMenu is { } menu && menu.Exists())
                    menu.HoveredElement = null;
                break;
            case GamePhase.preparation:
                var isGentle = gamePhase == GamePhase.gambling
                    || (gamePhase == GamePhase.cutscene && extraInfos != EXTRA_INFOS_FROM_INTRO_DIALOGUE);
                LookAt(CameraPose.Free, isGentle ? 0 : 1);
                break;
            case GamePhase.gambling:
                LookAt(CameraPose.Slot_Fixed, 1);
                break;
            case GamePhase.closingGame:
                LookAt(CameraPose.RoomTopView, 1);
                break;
            case GamePhase.tutorialObsolete:
                LogUnhandled(phase);
                break;
        }
    }

    private static void LogUnhandled(GamePhase phase) => Log.Error($"GamePhase not handled: {phase}");

    /// <param name="speed">1 is the usual pace, 0 begins very gently.</param>
    private static void LookAt(CameraPose pose, float speed) => CameraController.SetPosition(pose, instant: false, speed);

    /// <summary>
    /// Looks at something, talks about it, and gives the view back when the player has read it. A dialogue may be refused while
    /// a death comes near; the view doesn't stay there then.
    /// </summary>
    private static void TalkAt(CameraPose pose, float speed, float inputDelay, params string[] keys)
    {
        LookAt(pose, speed);
        DialogueScript.SetDialogue(false, keys);
        if (!DialogueScript.IsEnabled())
        {
            LookRound();
            return;
        }
        if (inputDelay > 0)
            DialogueScript.SetDialogueInputDelay(inputDelay);
        DialogueScript.instance!.onDialogueClose += LookRound;
    }

    private static void LookRound() => LookAt(CameraPose.Free, 0);

    /// <summary>Over the whole room; fades by so much opacity a second.</summary>
    private static void Flash(Color color, float alpha, float fading, float distance = 0.5f) =>
        FlashScreen.SpawnCamera(color, alpha, fading, CameraGame.firstInstance!.myCamera!, distance);
}
