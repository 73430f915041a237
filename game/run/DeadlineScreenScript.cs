namespace Quarnvale;

/// <summary>The monitor that counts the rounds to the deadline.</summary>
public sealed class DeadlineScreenScript : Component
{
    public static DeadlineScreenScript? instance;

    public Label? deadlineText;
    public float updateTimer;

    static DeadlineScreenScript() => StaticState.OnReset(() => instance = null);

    /// <summary>Shows the true values from the next frame on.</summary>
    public static void ForceUpdate() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
