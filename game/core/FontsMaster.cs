namespace Quarnvale;

/// <summary>Pairs each font with its dyslexia-friendly one, by their place in the lists.</summary>
public sealed class FontsMaster : Component
{
    public static FontsMaster? instance;

    public Font[] fontsNormal = [];
    public Font[] fontsDyslexic = [];
    public Material[] fontMaterialsNormal = [];
    public Material[] fontMaterialsDyslexic = [];

    static FontsMaster() => StaticState.OnReset(() => instance = null);

    public Font? GetFontNormal(int index) => null;

    public Font? GetFontDyslexic(int index) => null;

    public Material? GetFontMaterialNormal(int index) => null;

    public Material? GetFontMaterialDyslexic(int index) => null;

    public Font? GetFontNormalFromDyslexic(Font dyslexicFont) => null;

    public Font? GetFontDyslexicFromNormal(Font normalFont) => null;

    public Material? GetFontMaterialNormalFromDyslexic(Material dyslexicFontMaterial) => null;

    public Material? GetFontMaterialDyslexicFromNormal(Material normalFontMaterial) => null;
}
