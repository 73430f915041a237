/*
 * Holds a picture for each language and picks one by a switch. Get without an argument asks
 * Translation for the current language and passes it on.
 */
namespace Quarnvale;

/// <summary>One picture for each language that has writing of its own.</summary>
public record struct LocalizedTexture(
    Picture? English, Picture? German, Picture? French, Picture? Italian, Picture? Japanese,
    Picture? Korean, Picture? PortugueseBrazil, Picture? Russian, Picture? ChineseSimplified, Picture? Spanish)
{
    public readonly Picture? Get() => Get(Translation.LanguageGet());

    /// <summary>
    /// A listed language whose picture is null gives null, not the English one.
    /// </summary>
    public readonly Picture? Get(Translation.Language language) => language switch
    {
        Translation.Language.German => German,
        Translation.Language.French => French,
        Translation.Language.Italian => Italian,
        Translation.Language.Japanese => Japanese,
        Translation.Language.Korean => Korean,
        Translation.Language.PortugueseBrazil => PortugueseBrazil,
        Translation.Language.Russian => Russian,
        Translation.Language.ChineseSimplified => ChineseSimplified,
        Translation.Language.Spanish => Spanish,
        Translation.Language.English => English,
        _ => Unhandled(language),
    };

    /// <summary>
    /// Only languages without a case come here: (Language)(-1), for example, logs an error and gets
    /// the English picture.
    /// </summary>
    private readonly Picture? Unhandled(Translation.Language language)
    {
        Log.Error($"Unhandled language {language}!");
        return English;
    }
}
