using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <summary>
/// Short notices that hold the loading screen until they are read. The room and the loading scene hold one of these each: the
/// first one takes notices in, the other shows them.
/// </summary>
public sealed class LoadingScreenNotifications : Singleton<LoadingScreenNotifications>
{
    public const int PLAYER_INDEX = 0;

    /// <summary>Seconds until a notice goes by itself.</summary>
    public const float NOTIFICATIONS_TIMER = 5;

    /// <summary>Seconds in which it can't be put away.</summary>
    public const float NOTIFICATIONS_DELAY = 0.5f;

    private const float PlateMargins = 60;

    private static readonly List<string> notifKeysQueue = [];

    // Set by the scene.
    public GameObject? notifHolder;
    public Label? notifText;

    private float inputDelay;
    private float maxNotificationTimer = NOTIFICATIONS_TIMER;

    static LoadingScreenNotifications() => StaticState.OnReset(() => notifKeysQueue.Clear());

    public static void SetNotification(string translationKey)
    {
        if (instance.Exists())
            notifKeysQueue.Add(translationKey);
    }

    public static void ClearNotifications()
    {
        if (!instance.Exists())
            return;
        notifKeysQueue.Clear();
        instance.notifHolder!.SetActive(false);
    }

    public static bool LoadingShouldWait() => instance.Exists() && (notifKeysQueue.Count > 0 || IsEnabled());

    public static bool HasNotifications() => LoadingShouldWait();

    public static bool IsEnabled() => instance.Exists() && instance.notifHolder!.ActiveSelf;

    /// <summary>The first one that waits.</summary>
    public void NotificationShow()
    {
        notifHolder!.SetActive(true);
        notifText!.Text = Strings.Translated(Strings.SantizationKind.ui, notifKeysQueue[0]);
        notifHolder.Rect.SizeDelta = notifHolder.Rect.SizeDelta with { Y = notifText.PreferredHeight + PlateMargins };
        notifKeysQueue.RemoveAt(0);
        (inputDelay, maxNotificationTimer) = (NOTIFICATIONS_DELAY, NOTIFICATIONS_TIMER);
        Sound.Play("SoundMenuPopUp");
    }

    protected override void Start() => notifHolder!.SetActive(false);

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized() || Level.CurrentSceneIndex != Level.SceneIndex.Loading)
            return;
        if (!notifHolder!.ActiveSelf)
        {
            if (notifKeysQueue.Count > 0)
                NotificationShow();
            return;
        }
        inputDelay -= Tick.Time;
        maxNotificationTimer -= Tick.Time;
        var isRead = inputDelay <= 0 && (Controls.IsPressed(Action.menuSelect) || Controls.IsPressed(Action.menuBack));
        if (isRead || maxNotificationTimer <= 0)
            notifHolder.SetActive(false);
    }
}
