using System.Globalization;

namespace Quarnvale;

/// <summary>The sticker on the toilet: how much of the game is complete. At first it can hardly be seen.</summary>
public sealed class GoldenToiletStickerScript : Singleton<GoldenToiletStickerScript>
{
    private const float FaintestAlpha = 0.01f;

    public SpriteRenderer? sprRend;
    public Label? percText;
    public Sprite? cleanToiletSpr;

    /// <summary>The clean tank is as white as the letters. On any other, an edge would only blur them from afar.</summary>
    public GraphicOutline? cleanToiletEdge;

    public static void RefreshVisualsStatic()
    {
        if (instance.Exists())
            instance.RefreshVisuals();
    }

    public void RefreshVisuals()
    {
        if (GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.death && Data.GameData.GraftApocalypseHasStuff())
        {
            percText!.Text = "";
            return;
        }
        var percentage = Data.GameData.GameCompletitionPercentage_Get();
        sprRend!.Color = percText!.Color = Color.White.WithAlpha(Math.Clamp(percentage / 100f, FaintestAlpha, 1));
        percText.Text = percentage.ToString("00", CultureInfo.InvariantCulture) + "%";
        cleanToiletEdge!.Enabled = percentage >= 200;
        if (percentage >= 100 && PlatformAPI.IsInitialized())
            sprRend.Sprite = cleanToiletSpr;
    }

    protected override void Start() => RefreshVisuals();
}
