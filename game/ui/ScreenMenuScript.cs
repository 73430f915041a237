namespace Quarnvale;

/// <summary>A small menu that pops up: a title and a few options.</summary>
public sealed partial class ScreenMenuScript : Component
{
    public static ScreenMenuScript? instance;

    static ScreenMenuScript() => StaticState.OnReset(() => instance = null);

    public int OptionsCountMax() => 0;

    /// <param name="cancelOptionIndex">Chosen by going back; -1: there is no way back.</param>
    /// <param name="scaleFactor">On phones; 1 is automatic.</param>
    /// <param name="refresh">Rewrites a menu that is already open.</param>
    public static void Open(
        bool resetCursor, bool closeOnSelect, int cancelOptionIndex, Positioning positioning, float extraOptionsSpacing, string title,
        string[] options, float scaleFactor, bool refresh, params OptionEvent?[] optionEvents) { }

    public static void Close(bool initialSetup) { }
    public static bool IsEnabled() => false;

    /// <summary>Chooses the way back for a dying player.</summary>
    public static void ForceClose_Death() { }

    /// <summary>These hold until the next menu opens.</summary>
    public static void HideShadow() { }
    public static void HideWhenCameraIsMoving(bool instantHide) { }
    public static void AudioClipsSet(string? onShowFromHidden, string? onHover, string? onSelect, string? onBack) { }
    public static void AudioClipsReset() { }
    public void BackAlphaSet(float a) { }
    public static float GetOptionsSpacing(float extraSpacing) => extraSpacing + 27.5f;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
