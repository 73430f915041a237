namespace Quarnvale;

public sealed class EndingCreditsScript : Singleton<EndingCreditsScript>
{
    /// <summary>Seconds that the whole text takes.</summary>
    public const float CREDITS_TIME = 92;

    public GameObject? holder;
    public RectTransform? scroller;
    public Label? titleText;
    public Label? creditsBodyText;
    public Image? backBlackImage;
    public RawImage[] goodEndingBackgrounds = [];
    public float scrollDelayTimer = 2;
    public bool skippable;
    public bool skip;

    public static void Open(bool goodEnding, bool skippable) { }

    public static void Close() { }

    public static bool IsEnabled() => instance.Exists() && instance.holder.Exists() && instance.holder.ActiveSelf;

    public void UpdateText() { }
}
