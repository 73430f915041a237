/*
 * Holds the parts of the credits screen and makes it reachable through a static instance, from
 * Awake until destruction or reset. Whether the credits are open isn't stored separately: it is
 * read from the holder's active flag.
 */
namespace Quarnvale;

public sealed class EndingCreditsScript : Component
{
    /// <summary>Seconds that the whole text takes.</summary>
    public const float CREDITS_TIME = 92;

    public static EndingCreditsScript? instance;

    public GameObject? holder;
    public RectTransform? scroller;
    public Label? titleText;
    public Label? creditsBodyText;
    public Image? backBlackImage;
    public RawImage[] goodEndingBackgrounds = [];
    public float scrollDelayTimer = 2;
    public bool skippable;
    public bool skip;

    static EndingCreditsScript() => StaticState.OnReset(() => instance = null);

    public static void Open(bool goodEnding, bool skippable) { }

    public static void Close() { }

    /// <summary>
    /// False without an instance or a holder, so it can be asked before the screen is built.
    /// </summary>
    public static bool IsEnabled() => instance.Exists() && instance.holder.Exists() && instance.holder.ActiveSelf;

    public void UpdateText() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
