/*
 * Offers the notices of the loading screen through static members, with the component that woke
 * last as the shared instance until it is destroyed or static state is reset.
 */
namespace Quarnvale;

/// <summary>Short notices that hold the loading screen until they are read.</summary>
public sealed class LoadingScreenNotifications : Component
{
    public const float NOTIFICATIONS_TIMER = 5;
    public const float NOTIFICATIONS_DELAY = 0.5f;

    public static LoadingScreenNotifications? instance;

    static LoadingScreenNotifications() => StaticState.OnReset(() => instance = null);

    public static void SetNotification(string translationKey) { }
    public static void ClearNotifications() { }
    public static bool LoadingShouldWait() => false;
    /// <summary>
    /// Takes its answer from the waiting check, so the two can't disagree.
    /// </summary>
    public static bool HasNotifications() => LoadingShouldWait();
    public static bool IsEnabled() => false;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        // Leaves the reference alone when a later component holds it.
        if (instance == this)
            instance = null;
    }
}
