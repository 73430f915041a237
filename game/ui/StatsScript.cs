/*
 * Keeps the current statistics screen in a static field from Awake to OnDestroy or a state reset;
 * its row in Screens holds nothing back and has no action for a death.
 */
namespace Quarnvale;

/// <summary>What became of the run.</summary>
public sealed partial class StatsScript : Component
{
    public static StatsScript? instance;

    static StatsScript() => StaticState.OnReset(() => instance = null);

    public static bool IsEnabled() => false;
    public static void Open(ShowKind showKind) { }
    public static void Close() { }
    public void UpdateTextString() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
