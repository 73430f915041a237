using System.Globalization;
using Language = Quarnvale.Translation.Language;

namespace Quarnvale;

/// <remarks>A phone's own language is the game's, from the first start on.</remarks>
public sealed partial class MobileMaster
{
    /// <summary>Chooses the language of the phone; the intro asks for it once.</summary>
    public void SetAutoDetectedLanguage()
    {
        var system = CultureInfo.CurrentUICulture;
        var language = LanguageOf(system.Name);
        Log.Message($"SetAutoDetectedLanguage(): system language = {system.Name}, chosen = {language}");
        IntroScript.instance!.TakeLanguage(language);
    }

    /// <param name="culture">Language, perhaps a script, and region, such as "zh-Hans-CN".</param>
    public static Language LanguageOf(string culture)
    {
        var parts = culture.Split('-');
        return parts[0].ToLowerInvariant() switch
        {
            "fr" => Language.French,
            "de" => Language.German,
            "it" => Language.Italian,
            "ja" => Language.Japanese,
            "ko" => Language.Korean,
            "ru" => Language.Russian,
            "es" => Language.Spanish,
            "pt" when Has("BR") => Language.PortugueseBrazil,
            "zh" when !Has("Hant") && (Has("CN") || Has("SG")) => Language.ChineseSimplified,
            _ => Language.English,
        };

        bool Has(string part) => parts.Contains(part, StringComparer.OrdinalIgnoreCase);
    }
}
