namespace Quarnvale;

/// <summary>The sticker on the toilet: how much of the game is complete.</summary>
public sealed class GoldenToiletStickerScript : Component
{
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

    public void RefreshVisuals() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
