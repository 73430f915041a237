/*
 * Publishes the intro of the running scene through a static reference, from its waking until its
 * destruction or a reset of static state. Callers outside that span find null.
 */
namespace Quarnvale;

/// <summary>What a player sees before the game: language, warnings, logos, news about his data.</summary>
public sealed class IntroScript : Component
{
    public const string EPILEPSY_SHOWN_KEY = "EpilepsyWarningShown";

    public RawImage? developerVideoRawImage, publisherVideoRawImage;

    public static IntroScript? instance;

    static IntroScript() => StaticState.OnReset(() => instance = null);

    public void PromptsUpdate(Controls.InputActionMap? map) { }

    public IEnumerator<Wait> PopUpShow(
        string title, string description, float inputDelay, float endDelay, bool isQuestion, Action? onYes, Action? onNo)
    {
        yield break;
    }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        // Without the comparison, an intro destroyed late would erase the reference of one that
        // woke after it.
        if (instance == this)
            instance = null;
    }
}
