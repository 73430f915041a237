/*
 * Keeps a booked flag that callers can set and read, but LoadingShouldWait and IsEnabled answer
 * false regardless of it, and Awake switches the object off.
 */
namespace Quarnvale;

/// <summary>A screen of demo builds. Here it never shows.</summary>
public sealed class LoadingScreenCallToAction : Component
{
    private static bool booked;

    static LoadingScreenCallToAction() => StaticState.OnReset(() => booked = false);

    public static void BookCallToAction() => booked = true;
    public static bool IsBooked() => booked;
    public static bool LoadingShouldWait() => false;
    public static bool IsEnabled() => false;

    protected override void Awake() => GameObject.SetActive(false);
}
