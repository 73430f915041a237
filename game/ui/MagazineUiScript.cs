/*
 * Keeps the current magazine in a static field: Awake stores the component, OnDestroy clears the
 * field, and a state reset drops it together with the rating callback, so that no subscriber
 * outlives the reset.
 */
namespace Quarnvale;

/// <summary>The magazine on the rack: an advert and the credits.</summary>
public sealed class MagazineUiScript : Component
{
    public const string CAMERA_DISABLE_REASON = "mgzn";

    /// <summary>On phones the advert asks for a rating.</summary>
    public static Action? OnMobileRateUsRequest;

    public static MagazineUiScript? instance;

    static MagazineUiScript() => StaticState.OnReset(() => (instance, OnMobileRateUsRequest) = (null, null));

    public static void Open() { }
    public static void Close(bool initialSetup) { }
    public static void ForceClose_Death() { }
    public static bool IsForceClosing() => false;
    public static bool IsEnabled() => false;
    public static string GetCreditsString() => "";
    public static void AdLinkOpen() { }
    public static void SurveyLinkOpen() { }
    public void TranslationUpdate() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        // A newer magazine may have taken the field in its own Awake; then it must stay as it is.
        if (instance == this)
            instance = null;
    }
}
