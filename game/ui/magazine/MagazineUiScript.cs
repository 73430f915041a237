namespace Quarnvale;

/// <summary>The magazine on the rack: an advert and the credits.</summary>
public sealed class MagazineUiScript : Singleton<MagazineUiScript>
{
    public const string CAMERA_DISABLE_REASON = "mgzn";

    /// <summary>On phones the advert asks for a rating.</summary>
    public static Action? OnMobileRateUsRequest;

    static MagazineUiScript() => StaticState.OnReset(() => OnMobileRateUsRequest = null);

    public static void Open() { }
    public static void Close(bool initialSetup) { }
    public static void ForceClose_Death() { }
    public static bool IsForceClosing() => false;
    public static bool IsEnabled() => false;
    public static string GetCreditsString() => "";
    public static void AdLinkOpen() { }
    public static void SurveyLinkOpen() { }
    public void TranslationUpdate() { }
}
