/*
 * Joins the translated credits, section by section, into the one text that scrolls on the right
 * page. TranslationUpdate fetches it again after a change of language, since the result is a
 * finished string.
 */
using System.Text;

namespace Quarnvale;

/// <remarks>The right page; those who get out read the same.</remarks>
public sealed partial class MagazineUiScript
{
    /// <summary>
    /// The order here is the order on the page. Of the 14 sections 2 are for phones only, so a
    /// computer shows 12. Keys go to Translation.Get just as they stand, the spaces in one of them
    /// included.
    /// </summary>
    private static readonly (string Key, bool OnPhonesOnly)[] CreditsSections =
    [
        ("VARIOUS_MAGAZINE_CREDITS_DEVELOPERS",           false),
        ("VARIOUS_MAGAZINE_CREDITS_MUSIC",                false),
        ("VARIOUS_MAGAZINE_CREDITS_PUBLISHER",            false),
        ("VARIOUS_MAGAZINE_CREDITS_MOBILE",               true),
        ("VARIOUS_MAGAZINE_CREDITS_MOBILE_TEAM",          true),
        ("VARIOUS_MAGAZINE_CREDITS_TRAILER",              false),
        ("VARIOUS_MAGAZINE_CREDITS_PROGRAMMING_HELP",     false),
        ("VARIOUS_MAGAZINE_CREDITS_TESTERS_EARLY",        false),
        ("VARIOUS_MAGAZINE_CREDITS_PLAYTEST",             false),
        ("VARIOUS_MAGAZINE_CREDITS_LOCALIZATION",         false),
        ("VARIOUS_MAGAZINE_CREDITS_LOCALIZATION_LQA",     false),
        ("VARIOUS_MAGAZINE_CREDITS_SOUNDS",               false),
        ("VARIOUS_MAGAZINE_CREDITS_FRIENDS AND FAMILY",   false),
        ("VARIOUS_MAGAZINE_CREDITS_OTHERS",               false),
    ];

    /// <summary>
    /// Shared by all calls, so each has to clear it first, and two must not run at once.
    /// </summary>
    private static readonly StringBuilder _sb = new();

    public static string GetCreditsString()
    {
        _sb.Clear();
        foreach (var (key, onPhonesOnly) in CreditsSections)
            if (!onPhonesOnly || PlatformMaster.PlatformIsMobile())
                _sb.Append(Translation.Get(key)).Append("\n\n");
        return _sb.ToString();
    }
}
