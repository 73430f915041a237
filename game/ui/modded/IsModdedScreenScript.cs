/*
 * Shows a gear while Master.IsModded holds and turns it as long as it shows. The state is asked
 * for on enabling, at the start and when UpdateState is called, not every frame, so a later change
 * needs that call.
 */
namespace Quarnvale;

/// <summary>Says that the game was modified.</summary>
public sealed class IsModdedScreenScript : Singleton<IsModdedScreenScript>
{
    private const float GearDegreesPerSecond = 45;

    // Set by the scene.
    public GameObject? holder;
    public Image? gearImage;

    public static void UpdateState()
    {
        if (instance.Exists())
            instance.holder!.SetActive(Master.IsModded());
    }

    public bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    protected override void OnEnable() => UpdateState();

    protected override void Start() => UpdateState();

    protected override void Update()
    {
        // Scaled by the frame's time, so a full turn takes 8 seconds at any frame rate.
        if (IsEnabled())
            gearImage!.Transform.AddLocalZAngle(GearDegreesPerSecond * Tick.Time);
    }
}
