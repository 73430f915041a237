/*
 * Looks up a font or font material in one list and returns the entry at the same place in its
 * partner list. Start reports lists of unequal length but changes nothing, and the lookups guard
 * themselves against such gaps. Update sets the shared default font from the settings every frame,
 * so a change of language or font choice takes effect without any further call.
 */
namespace Quarnvale;

/// <summary>
/// Pairs each font with its dyslexia-friendly one, by their place in the lists. Labels without a font of their own follow the
/// player's settings: they show the first pair, in Japanese the second.
/// </summary>
public sealed class FontsMaster : Survivor<FontsMaster>
{
    // Set by the scene.
    public Font[] fontsNormal = [];
    /// <summary>
    /// The order matters: entry i here must be the partner of entry i in fontsNormal, and the two
    /// material lists are matched in the same way.
    /// </summary>
    public Font[] fontsDyslexic = [];
    public Material[] fontMaterialsNormal = [];
    public Material[] fontMaterialsDyslexic = [];

    /// <summary>
    /// An index outside the list, negative ones included, gives null instead of an exception and
    /// logs nothing.
    /// </summary>
    public Font? GetFontNormal(int index) => fontsNormal.ElementAtOrDefault(index);

    public Font? GetFontDyslexic(int index) => fontsDyslexic.ElementAtOrDefault(index);

    public Material? GetFontMaterialNormal(int index) => fontMaterialsNormal.ElementAtOrDefault(index);

    public Material? GetFontMaterialDyslexic(int index) => fontMaterialsDyslexic.ElementAtOrDefault(index);

    /// <summary>
    /// The search runs in the list the given font belongs to; a font that is already normal is
    /// normally not found there, which logs an error and gives null.
    /// </summary>
    public Font? GetFontNormalFromDyslexic(Font dyslexicFont) =>
        Partner(dyslexicFont, fontsDyslexic, fontsNormal, nameof(dyslexicFont), nameof(fontsDyslexic));

    public Font? GetFontDyslexicFromNormal(Font normalFont) =>
        Partner(normalFont, fontsNormal, fontsDyslexic, nameof(normalFont), nameof(fontsNormal));

    public Material? GetFontMaterialNormalFromDyslexic(Material dyslexicFontMaterial) =>
        Partner(dyslexicFontMaterial, fontMaterialsDyslexic, fontMaterialsNormal, nameof(dyslexicFontMaterial), nameof(fontMaterialsDyslexic));

    public Material? GetFontMaterialDyslexicFromNormal(Material normalFontMaterial) =>
        Partner(normalFontMaterial, fontMaterialsNormal, fontMaterialsDyslexic, nameof(normalFontMaterial), nameof(fontMaterialsNormal));

    /// <summary>
    /// The material lists are compared only when the font lists match, so an error about fonts can
    /// hide one about materials.
    /// </summary>
    protected override void Start()
    {
        if (fontsNormal.Length != fontsDyslexic.Length)
            Log.Error("FontsMaster: fontsNormal and fontsDyslexic are not of the same size. You should always have a dyslexic font paired with a normal one!");
        else if (fontMaterialsNormal.Length != fontMaterialsDyslexic.Length)
            Log.Error("FontsMaster: fontMaterialsNormal and fontMaterialsDyslexic are not of the same size. You should always have a dyslexic font material paired with a normal one!");
    }

    protected override void Update()
    {
        var pair = Translation.LanguageGet() == Translation.Language.Japanese ? 1 : 0;
        // When the wanted pair is missing, the default stays what it was, so labels are not left
        // without a font by a short list.
        Font.Default = (Data.SettingsData.inst.dyslexicFontEnabled ? GetFontDyslexic(pair) : GetFontNormal(pair)) ?? Font.Default;
    }

    private static T? Partner<T>(T wanted, T[] own, T[] others, string what, string where) where T : class
    {
        // Compares with Equals and takes the first match, so an entry listed twice leads to the
        // partner of its first place.
        var index = Array.IndexOf(own, wanted);
        // The partner list may be shorter: index 3 in a list of four has no partner in a list of
        // three, which ends in the out of bounds message below.
        if (index >= 0 && index < others.Length)
            return others[index];
        Log.Error(index < 0 ? $"FontsMaster: {what} not found in {where} array" : $"FontsMaster: {what} index is out of bounds in {where} array");
        // Callers have to cope with null, since a failed lookup is only logged and does not throw.
        return null;
    }
}
