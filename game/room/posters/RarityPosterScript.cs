namespace Quarnvale;

/// <summary>The poster that explains how rare charms are.</summary>
public sealed class RarityPosterScript : Singleton<RarityPosterScript>
{
    public void TranslateTexts() { }
}
