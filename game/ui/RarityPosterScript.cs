/*
 * Keeps the rarity poster made last in a static field; an older poster that is destroyed later
 * leaves the field to its successor.
 */
namespace Quarnvale;

/// <summary>The poster that explains how rare charms are.</summary>
public sealed class RarityPosterScript : Component
{
    public static RarityPosterScript? instance;

    static RarityPosterScript() => StaticState.OnReset(() => instance = null);

    public void TranslateTexts() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
