namespace Quarnvale;

/// <summary>Flashes and burning pictures over the slot machine's screen.</summary>
public sealed class FlashScreenSlot : Component
{
    public static FlashScreenSlot? instance;

    static FlashScreenSlot() => StaticState.OnReset(() => instance = null);

    public static FlashScreenSlot? Flash(Color c, float alpha, float alphaSpeed) => instance;

    /// <param name="textureSpeed">How fast the picture scrolls.</param>
    public static void SetTexture(Picture? texture, Vector2 textureSpeed) { }

    /// <summary>A second one above it.</summary>
    public static void SetSecondTexture(Picture? texture, Vector2 textureSpeed) { }
    public static void Stop() { }
    public bool IsEnabled() => false;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
