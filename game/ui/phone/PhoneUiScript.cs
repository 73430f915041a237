namespace Quarnvale;

/// <summary>A call: the receiver, the caller's words and the abilities he offers.</summary>
public sealed class PhoneUiScript : Singleton<PhoneUiScript>
{
    public static bool IsEnabled() => false;
    public static void Open() { }
    public static void ForceClose_Death() { }
    public static bool IsForceClosing() => false;

    /// <summary>Works without the screen too.</summary>
    public static void AbilityPick(AbilityScript? ability) { }
}
