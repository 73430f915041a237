/*
 * Writes the picture for the current language into a material's texture, once at start and again
 * at each language change. Refresh makes the choice, and the subscription taken in Start lasts
 * until OnDestroy. The material must be assigned before Start runs.
 */
using static Quarnvale.Translation;

namespace Quarnvale;

/// <summary>Keeps the writing on a surface in the player's language.</summary>
public sealed class MatTextureSwitcher_Localizer : Component
{
    /// <summary>Whatever wears it changes together.</summary>
    public Material? sharedMat;

    public Picture? textureEnglish, textureChineseSimp, texturePortugueseBrazil, textureJapanese, textureSpanish;
    public Picture? textureKorean, textureFrench, textureGerman, textureRussian, textureItalian;

    /// <summary>
    /// A picture left unassigned is written as null. Only a language without an arm of its own
    /// keeps the old texture.
    /// </summary>
    public void Refresh() => sharedMat!.Texture = LanguageGet() switch
    {
        Language.English => textureEnglish,
        Language.ChineseSimplified => textureChineseSimp,
        Language.PortugueseBrazil => texturePortugueseBrazil,
        Language.Japanese => textureJapanese,
        Language.Spanish => textureSpanish,
        Language.Korean => textureKorean,
        Language.French => textureFrench,
        Language.German => textureGerman,
        Language.Russian => textureRussian,
        Language.Italian => textureItalian,
        var other => Unchanged(other),
    };

    protected override void Start()
    {
        Refresh();
        OnLanguageChanged += Refresh;
    }

    /// <summary>
    /// The event is static and would otherwise keep calling Refresh on a destroyed component.
    /// </summary>
    protected override void OnDestroy() => OnLanguageChanged -= Refresh;

    /// <summary>
    /// Hands back the texture already in place, so the assignment in Refresh changes nothing and
    /// the gap shows up in the log alone.
    /// </summary>
    private Picture? Unchanged(Language language)
    {
        Log.Error($"MatTextureSwitcher_Localizer.Refresh(): language not handled: {language}");
        return sharedMat!.Texture;
    }
}
