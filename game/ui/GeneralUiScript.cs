namespace Quarnvale;

/// <summary>The counters of coins and tickets, the title, and the way from there into the room.</summary>
public sealed class GeneralUiScript : Component
{
    /// <summary>The last run ended well: the next title flow shows the title again.</summary>
    public static bool comingFromVictory;

    /// <summary>A new run was asked for. Outlives the scene that starts it.</summary>
    public static bool requestedNewSessionReset;

    public static GeneralUiScript? instance;

    /// <summary>The HUD; the phone's own layer hangs under it too.</summary>
    public GameObject? holder;

    public bool fadedIn;
    public bool titleScreenShowing;

    static GeneralUiScript() => StaticState.OnReset(() => (instance, comingFromVictory, requestedNewSessionReset) = (null, false, false));

    public static bool IsEnabled() => false;
    public static void ForceEnabled() { }
    public bool HasFadedIn() => fadedIn;
    public bool IsShowingTitleScreen() => titleScreenShowing;
    public static void ComingFromVictoryFlag_Set(bool value) => comingFromVictory = value;

    /// <summary>Starts the title flow.</summary>
    public void FadeIntro() { }
    public void TranslateText(Controls.InputActionMap? map) { }

    /// <summary>The counter takes a step in its next frame.</summary>
    public static void CoinsTextForceUpdate() { }

    /// <summary>The same, and the whole difference at once.</summary>
    public static void CoinsTextInstantUpdate() { }
    public static void TicketsTextForceUpdate() { }
    public static void CoinUiForceShow(float time) { }
    public static void TicketsForceShow(float time) { }
    public void VersionTextRefresh() { }
    public static string GameVersionString_Get() => $"v{Application.Version}";

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
