/*
 * Runs the tour as a single coroutine. StartTutorial starts Tour, which switches the holder on,
 * sets the cutscene phase and lets an open dialogue end. At each stop it turns the camera, sets
 * the lines and waits on Dialogue, which lasts until they are closed plus a short pause. The
 * holder is active just as long as the tour goes on, and IsEnabled reports that.
 */
namespace Quarnvale;

/// <summary>The guided tour of the room: the camera goes from machine to machine, and the room says what it wants there.</summary>
public sealed class TutorialScript : Singleton<TutorialScript>
{
    private const float PauseAfterDialogue = 0.5f;

    /// <summary>The last line at the cash machine speaks of the tickets.</summary>
    private const int TicketsLine = 3;

    /// <summary>Shown as long as the tour lasts.</summary>
    public GameObject? holder;

    private Routine? tour;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    public static void StartTutorial()
    {
        // An older tour is stopped before the field is overwritten, as two of them would pull the
        // camera and the dialogue in different directions.
        if (instance!.tour is { IsRunning: true })
        {
            Log.Error("Somehow the tutorial coroutine was already started!! this should not be possible");
            instance.tour.Stop();
        }
        instance.tour = instance.StartRoutine(instance.Tour());
    }

    protected override void Start() => holder!.SetActive(false);

    private IEnumerator<Wait> Tour()
    {
        holder!.SetActive(true);
        GameplayMaster.SetGamePhase(GameplayMaster.GamePhase.cutscene);
        // A dialogue opened by something else is read to its end before the tour sets its own.
        while (DialogueScript.IsEnabled())
            yield return Wait.NextFrame;
        DialogueScript.SetDialogue(false, "DIALUGUE_TUTORIAL_INTRO_0");
        yield return Wait.For(Dialogue());

        LookAt(CameraController.PositionKind.ATM);
        DialogueScript.SetDialogue(
            false, "DIALOGUE_TUTORIAL_ATM_0", "DIALOGUE_TUTORIAL_ATM_1", "DIALOGUE_TUTORIAL_ATM_2", "DIALOGUE_TUTORIAL_ATM_3");
        // The index counts from 0, so 3 is the fourth line, DIALOGUE_TUTORIAL_ATM_3. The camera
        // turns in the middle of this dialogue, which is why it hangs on the event and not on the
        // wait below.
        DialogueScript.instance!.onDialogueNext += () =>
        {
            if (DialogueScript.GetDialogueIndex() == TicketsLine)
                LookAt(CameraController.PositionKind.ThriskTicketsMachine);
        };
        yield return Wait.For(Dialogue());

        LookAt(CameraController.PositionKind.Slot_Fixed);
        DialogueScript.SetDialogue(false, "DIALOGUE_TUTORIAL_SLOT_MACHINE_0", "DIALOGUE_TUTORIAL_SLOT_MACHINE_1");
        yield return Wait.For(Dialogue());

        LookAt(CameraController.PositionKind.Store);
        DialogueScript.SetDialogue(false, "DIALOGUE_TUTORIAL_STORE_0", "DIALOGUE_TUTORIAL_STORE_1");
        yield return Wait.For(Dialogue());

        LookAt(CameraController.PositionKind.Free);
        // Nothing waits for this line. The rest runs in the same step, so the camera is freed and
        // IsEnabled turns false without the player having to close it.
        DialogueScript.SetDialogue(false, "DIALOGUE_TUTORIAL_FINALIZE_0");
        GameplayMaster.SetGamePhase(GameplayMaster.GamePhase.cutscene);
        CameraController.ResetFreeCameraAtSlot(true);
        holder.SetActive(false);
        tour = null;
    }

    private static IEnumerator<Wait> Dialogue()
    {
        while (DialogueScript.IsEnabled())
            yield return Wait.NextFrame;
        // Each frame takes off its own time, so the pause doesn't depend on the frame rate: at
        // 0.25 a frame it lasts two frames.
        for (var timer = PauseAfterDialogue; timer > 0; timer -= Tick.Time)
            yield return Wait.NextFrame;
    }

    private static void LookAt(CameraController.PositionKind kind) => CameraController.SetPosition(kind, false, 1);
}
