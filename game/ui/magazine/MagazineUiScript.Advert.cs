/*
 * Chooses the left page's picture and prompt, lifts them under the cursor and opens what a click
 * asks for. TranslationUpdate runs ShowAdvert at the start and after a change of language. While
 * the magazine is in hand, TurnsAway passes the cursor to LiftAdvert, and a click on the advert
 * goes on to AdLinkOpen. ShowAdvert and AdLinkOpen test the platform in the same order, so a case
 * changed in one has to be changed in the other, or the page promises something that the click
 * doesn't do.
 */
namespace Quarnvale;

/// <remarks>The left page, and what a click on it opens.</remarks>
public sealed partial class MagazineUiScript
{
    // Addresses of pages that aren't there yet. What has none isn't opened.
    public const string STEAM_LINK_MOSS_LANTERN_DESKTOP = "";
    public const string MOBILE_VERSION_DOWNLOAD_LINK = "";
    public const string PLAYTEST_SURVEY_LINK = "";

    private const float LiftOfAdvert = 10;

    /// <summary>On phones the advert asks for a rating.</summary>
    public static Action? OnMobileRateUsRequest;

    // Set by the scene.
    public RawImage? adRawImage;
    public Label? adPromptText;
    public Picture? adTexture_QuarnvaleConsole, adTexture_QuarnvaleMobile, adTexture_MossLantern;
    public BounceScript? adBounceScript;

    /// <summary>Lies still where the advert is pointed at.</summary>
    public RectTransform? adSelectableRectTr;

    /// <summary>
    /// Moves apart from adSelectableRectTr: if the lifted thing itself were tested, a pointer at
    /// its lower edge would lose it, let it sink and catch it again.
    /// </summary>
    public RectTransform? adPositionShifter;

    private bool adIsHovered;

    public static void AdLinkOpen()
    {
        if (Master.instance!.MobileAdEnabled())
        {
            OpenLink(MOBILE_VERSION_DOWNLOAD_LINK);
        }
        else if (PlatformMaster.PlatformIsComputer())
        {
            OpenLink(STEAM_LINK_MOSS_LANTERN_DESKTOP);
            Sound.Play("SoundMenuSelect");
        }
        else if (PlatformMaster.PlatformIsMobile())
        {
            // Without a subscriber the tap does nothing. A reset of the static state drops the
            // subscribers, so they have to subscribe anew.
            OnMobileRateUsRequest?.Invoke();
        }
        else
        {
            LogNoLink();
        }
    }

    public static void SurveyLinkOpen()
    {
        if (PlatformMaster.PlatformIsComputer())
            OpenLink(PLAYTEST_SURVEY_LINK);
        else
            LogNoLink();
    }

    /// <summary>
    /// The first case that holds gives picture and prompt together, so an enabled mobile advert
    /// wins on whatever platform runs.
    /// </summary>
    private void ShowAdvert()
    {
        (adRawImage!.Picture, adPromptText!.Text) = true switch
        {
            _ when Master.instance!.MobileAdEnabled() => (adTexture_QuarnvaleMobile, Translation.Get("VARIOUS_MAGAZINE_PLAY_MOBILE_VERSION")),
            _ when PlatformMaster.PlatformIsComputer() => (adTexture_MossLantern, Translation.Get("VARIOUS_MAGAZINE_MOSS_LANTERN_PROMPT_DESKTOP")),
            _ when PlatformMaster.PlatformIsMobile() => (adTexture_QuarnvaleConsole, Translation.Get("VARIOUS_MAGAZINE_RATE_US")),
            _ => (adTexture_QuarnvaleConsole, "~ Tavro"),
        };
    }

    /// <param name="cursor">In units of the canvas from its middle; none on the other page.</param>
    private void LiftAdvert(Vector2? cursor, bool isClicked)
    {
        var isHovered = cursor is { } point && adSelectableRectTr!.IsUnder(point);
        // adIsHovered still tells of the frame before, so sound and bounce come once, when the
        // pointer arrives. It may be overwritten only after this test.
        if (isHovered && !adIsHovered)
        {
            Sound.Play("SoundMenuSelectionChange");
            adBounceScript!.SetBounceScale(0.05f);
        }
        adIsHovered = isHovered;
        // Goes only a part of the way each frame, so it has to run before the return: without
        // hovering it brings the advert back down.
        Slide(adPositionShifter!, new(0, isHovered ? LiftOfAdvert : 0));
        if (!isHovered || !isClicked)
            return;
        adBounceScript!.SetBounceScale(0.1f);
        AdLinkOpen();
    }

    private static void OpenLink(string address)
    {
        if (!string.IsNullOrEmpty(address))
            Application.Host.OpenLink(address);
    }

    private static void LogNoLink() => Log.Message($"Link for platform: {Master._PlatformKind}is not implemented!");
}
