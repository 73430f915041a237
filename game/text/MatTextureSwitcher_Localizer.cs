namespace Quarnvale;

/// <summary>Keeps the writing on a surface in the player's language.</summary>
public sealed class MatTextureSwitcher_Localizer : Component
{
    public Material? sharedMat;
    public Picture? textureEnglish, textureChineseSimp, texturePortugueseBrazil, textureJapanese, textureSpanish;
    public Picture? textureKorean, textureFrench, textureGerman, textureRussian, textureItalian;

    public void Refresh() { }
}
