/*
 * Holds the toilet's objects and the routine of the action in progress, and lets other code ask
 * for its state. The static questions answer false when no toilet is registered.
 */
namespace Quarnvale;

public sealed class WCScript : Component
{
    public const int PLAYER_INDEX = 0;

    public static WCScript? instance;

    public GameObject? actualPiss;
    public MeshRenderer? wcRenderer;
    public Material? matGoldenWc;
    public GameObject? cleanWc;
    public Routine? actionRoutine;
    public bool forceClose_Death;

    static WCScript() => StaticState.OnReset(() => instance = null);

    public enum ActionType
    {
        undefined = 0,
        piss = 1,
        poop = 2,
    }

    public static void StartAction(ActionType actionType) { }

    /// <summary>
    /// A routine that was never started or has ended counts as no action.
    /// </summary>
    public static bool IsPerformingAction() => instance.Exists() && instance.actionRoutine is { IsRunning: true };

    public static void ForceClose_Death()
    {
        // Only raises a flag and stops no routine itself; IsForceClosing is how others see it.
        if (instance.Exists())
            instance.forceClose_Death = true;
    }

    public static bool IsForceClosing() => instance.Exists() && instance.forceClose_Death;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
