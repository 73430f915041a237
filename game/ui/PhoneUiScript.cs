namespace Quarnvale;

/// <summary>A call: the receiver, the caller's words and the abilities he offers.</summary>
public sealed class PhoneUiScript : Component
{
    public static PhoneUiScript? instance;

    static PhoneUiScript() => StaticState.OnReset(() => instance = null);

    public static bool IsEnabled() => false;
    public static void Open() { }
    public static void ForceClose_Death() { }
    public static bool IsForceClosing() => false;

    /// <summary>Works without the screen too.</summary>
    public static void AbilityPick(AbilityScript? ability) { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
