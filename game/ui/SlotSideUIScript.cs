namespace Quarnvale;

/// <summary>How to look to either side of the slot machine.</summary>
public sealed class SlotSideUIScript : Component
{
    public const float ENABLE_TIME_DEFAULT = 3;

    public static SlotSideUIScript? instance;

    static SlotSideUIScript() => StaticState.OnReset(() => instance = null);

    public static void ShowTry() => SetEnableTime(ENABLE_TIME_DEFAULT);

    /// <summary>Never shortens a longer time.</summary>
    public static void SetEnableTime(float time) { }
    public static bool IsEnabled() => false;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
