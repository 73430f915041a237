/*
 * Shows or hides a notice by what Master reports about modding, and turns its gear while it shows.
 * The state is read when the component is enabled, at its start and whenever UpdateState is
 * called.
 */
namespace Quarnvale;

/// <summary>Says that the game was modified.</summary>
public sealed class IsModdedScreenScript : Component
{
    private const float GearDegreesPerSecond = 45;

    public static IsModdedScreenScript? instance;

    // Set by the scene.
    public GameObject? holder;
    public Image? gearImage;

    static IsModdedScreenScript() => StaticState.OnReset(() => instance = null);

    public static void UpdateState()
    {
        // Calls that come before the screen wakes do nothing; OnEnable and Start catch up.
        if (instance.Exists())
            instance.holder!.SetActive(Master.IsModded());
    }

    public bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    protected override void Awake() => instance = this;

    protected override void OnEnable() => UpdateState();

    protected override void Start() => UpdateState();

    protected override void Update()
    {
        // Scaled by the frame's time: 45 degrees a second make a full turn in 8 seconds.
        if (IsEnabled())
            gearImage!.Transform.AddLocalZAngle(GearDegreesPerSecond * Tick.Time);
    }

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
