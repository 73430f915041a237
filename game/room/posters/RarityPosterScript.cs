/*
 * Writes a title and then a sprite and a text for each rarity from common to epic. Start
 * subscribes TranslateTexts to language changes, calls it once and switches the object off;
 * OnDestroy takes the subscription back.
 */
using System.Text;
using static Quarnvale.PowerupScript;

namespace Quarnvale;

/// <summary>Explains how rare charms are; once written it hides its object for the rest of the scene.</summary>
public sealed class RarityPosterScript : Singleton<RarityPosterScript>
{
    public Label? titleText;
    public Label? bodyText;

    private readonly StringBuilder sb = new();

    public void TranslateTexts()
    {
        titleText!.Text = Translation.Get("RARITY_POSTER_TITLE");
        sb.Clear();
        // The builder is empty on the first pass only, so the gap stands between rarities and not
        // above them.
        for (var rarity = PublicRarity.common; rarity <= PublicRarity.epic; rarity++)
            sb.Append(sb.Length > 0 ? "\n<size=0.05>\n</size>" : "").Append(Strings.GetPowerupRarity_SpriteString(rarity)).Append('\n').Append(Strings.GetPowerupRarity_StringKey(rarity));
        bodyText!.Text = sb.ToString();
    }

    protected override void Start()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        Translation.OnLanguageChanged += TranslateTexts;
        TranslateTexts();
        GameObject.SetActive(false);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Removing a handler that Start never added does nothing.
        Translation.OnLanguageChanged -= TranslateTexts;
    }
}
