/*
 * Runs the two toilet actions and decides how the toilet looks. StartAction replaces a running
 * action with a new Act routine, which moves the camera, counts down five seconds frame by frame
 * and leaves through End. ForceClose_Death only sets a flag that Act checks each frame, so an
 * action ends itself and still tidies up. Start picks the ordinary, golden or clean bowl by
 * progress.
 */
using static Quarnvale.CameraController;
using static Quarnvale.PowerupScript;

namespace Quarnvale;

/// <summary>The toilet, and what one does there.</summary>
public sealed class WCScript : Singleton<WCScript>
{
    public const int PLAYER_INDEX = 0;

    private const float ActionSeconds = 5;

    // Seconds left when things happen.
    private const float StreamBegins = 4.5f;
    private const float FirstEffort = 4.5f;
    private const float SecondEffort = 3;

    public GameObject? actualPiss;
    public MeshRenderer? wcRenderer;
    public Material? matGoldenWc;
    public GameObject? cleanWc;
    public Routine? actionRoutine;
    public bool forceClose_Death;

    public enum ActionType
    {
        undefined = 0,
        piss = 1,
        poop = 2,
    }

    /// <summary>A running action just breaks off.</summary>
    public static void StartAction(ActionType actionType)
    {
        if (!instance.Exists())
            return;
        instance.actionRoutine?.Stop();
        // A death that was averted must not end what begins only now.
        instance.forceClose_Death = false;
        instance.actionRoutine = instance.StartRoutine(instance.Act(actionType));
    }

    public static bool IsPerformingAction() => instance.Exists() && instance.actionRoutine is { IsRunning: true };

    public static void ForceClose_Death()
    {
        if (instance.Exists())
            instance.forceClose_Death = true;
    }

    public static bool IsForceClosing() => instance.Exists() && instance.forceClose_Death;

    protected override void Awake()
    {
        base.Awake();
        actualPiss!.SetActive(false);
    }

    /// <summary>Golden at 100 percent of the game, and clean at 200.</summary>
    protected override void Start()
    {
        cleanWc!.SetActive(false);
        // Progress is not read without the platform: the toilet then stays ordinary.
        if (!PlatformMaster.IsInitialized())
            return;
        if (Data.GameData.IsGameCompletedFully())
            wcRenderer!.Material = matGoldenWc;
        if (!Data.GameData.IsGameCompletedFully_DLC_200Percent())
            return;
        cleanWc.SetActive(true);
        wcRenderer!.Enabled = false;
    }

    private IEnumerator<Wait> Act(ActionType action)
    {
        // Everything but piss counts as sitting, undefined included.
        var sits = action != ActionType.piss;
        SetPosition(sits ? PositionKind.WcPoop : PositionKind.WcPiss, false, 2);
        Sound.Play(sits ? "SoundWcPoop" : "SoundWcPiss2");

        var nextEffort = 1;
        for (var timer = ActionSeconds; timer > 0 && !forceClose_Death;)
        {
            timer -= Tick.Time;
            // The stream starts half a second in, once the timer is below 4.5. Sitting gives one
            // strain of force 1 at the same moment and one of force 2 after two seconds; the other
            // frames shake with 0.5. nextEffort rises after each, so neither repeats.
            if (!sits)
                actualPiss!.SetActive(timer < StreamBegins);
            else if (nextEffort <= 2 && timer < (nextEffort == 1 ? FirstEffort : SecondEffort))
                Strain(nextEffort++);
            else
                Strain(0.5f);
            yield return Wait.NextFrame;
        }
        // A forced close leaves out this sound but still goes through End, which unlocks the jar
        // and frees the camera.
        if (!forceClose_Death)
            Sound.Play(sits ? "SoundWcZipUpFromPoop" : "SoundWcZipUp");
        End(sits ? Identifier.PoopJar : Identifier.PissJar);
    }

    private void End(Identifier jar)
    {
        Sound.Stop("SoundWcPiss");
        Sound.Stop("SoundWcPiss2");
        Sound.Stop("SoundWcPoop");
        // Unlocked before the check below, so the second jar counts towards the achievement at
        // once.
        Unlock(jar);
        actualPiss!.SetActive(false);
        SetPosition(PositionKind.Free, false, 1);
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
        if (IsUnlocked(Identifier.PissJar) && IsUnlocked(Identifier.PoopJar))
            PlatformAPI.AchievementUnlock_FullGame(PlatformAPI.AchievementFullGame.CorporeSano);
        (actionRoutine, forceClose_Death) = (null, false);
    }

    private static void Strain(float force)
    {
        CameraGame.Shake(force);
        // Half the force: 0.25, 0.5 or 1 for the forces that Act uses.
        CameraGame.ChromaticAberrationIntensitySet(force / 2);
    }
}
