/*
 * Shows the completion percentage as a text and as the opacity of the sticker. RefreshVisuals does
 * the work, once at Start and later whenever other code calls RefreshVisualsStatic, which does
 * nothing while there is no sticker in the scene. At full completion the sprite is exchanged as
 * well.
 */
using System.Globalization;

namespace Quarnvale;

/// <summary>The sticker on the toilet: how much of the game is complete. At first it can hardly be seen.</summary>
public sealed class GoldenToiletStickerScript : Component
{
    /// <summary>
    /// Lower bound of the opacity, so that at 0 percent the sticker is still drawn, if barely.
    /// </summary>
    private const float FaintestAlpha = 0.01f;

    public static GoldenToiletStickerScript? instance;

    public SpriteRenderer? sprRend;
    public Label? percText;
    public Sprite? cleanToiletSpr;

    static GoldenToiletStickerScript() => StaticState.OnReset(() => instance = null);

    public static void RefreshVisualsStatic()
    {
        if (instance.Exists())
            instance.RefreshVisuals();
    }

    public void RefreshVisuals()
    {
        // In this kind of death the number is blanked, while colour and sprite stay as they were.
        if (GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.death && Data.GameData.GraftApocalypseHasStuff())
        {
            percText!.Text = "";
            return;
        }
        var percentage = Data.GameData.GameCompletitionPercentage_Get();
        // 50 percent gives an alpha of 0.5; 0 percent is raised to 0.01. Text and sprite share the
        // colour.
        sprRend!.Color = percText!.Color = Color.White.WithAlpha(Math.Clamp(percentage / 100f, FaintestAlpha, 1));
        // Pads to two digits: 7 becomes "07%", 100 stays "100%".
        percText.Text = percentage.ToString("00", CultureInfo.InvariantCulture) + "%";
        // Needs the platform API as well, so a refresh before it is ready leaves the old sprite
        // until a later refresh.
        if (percentage >= 100 && PlatformAPI.IsInitialized())
            sprRend.Sprite = cleanToiletSpr;
    }

    protected override void Awake() => instance = this;

    protected override void Start() => RefreshVisuals();

    protected override void OnDestroy()
    {
        // A newer sticker may have registered itself already; only the registered one may clear
        // the field.
        if (instance == this)
            instance = null;
    }
}
