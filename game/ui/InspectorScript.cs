/*
 * Gives static access to the inspector that woke last. The reference is set on waking and emptied
 * on destruction or when static state is reset, so it can be null between scenes.
 */
namespace Quarnvale;

/// <summary>The panel that tells what a thing is.</summary>
public sealed class InspectorScript : Component
{
    public Image? textBackImage;

    public static InspectorScript? instance;

    static InspectorScript() => StaticState.OnReset(() => instance = null);

    public static bool IsEnabled() => false;
    public static PowerupScript? CurrentlyInspectedPowerupGet() => null;
    public static void Open(string title, string description) { }
    public static void Open_AsPowerup(PowerupScript powerup) { }
    public static void Close() { }

    /// <summary>On phones: at full strength at once.</summary>
    public static void SkipInspectionTime() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        // If a newer inspector has already taken over, the old one's end must not cut it off.
        if (instance == this)
            instance = null;
    }
}
