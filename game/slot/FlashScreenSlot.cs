/*
 * Drives two stacked images over the slot screen from one colour and one fading alpha. Flash
 * starts it with a plain colour; SetTexture and then SetSecondTexture may lay scrolling pictures
 * on it, in that order, since each step undoes part of the later ones. Update fades and scrolls
 * until alpha reaches 0 or Stop is called. The static methods do nothing while there is no
 * instance.
 */
namespace Quarnvale;

/// <summary>Flashes and burning pictures over the slot machine's screen.</summary>
public sealed class FlashScreenSlot : Singleton<FlashScreenSlot>
{
    // Set by the scene.
    public RawImage myImage = null!;

    /// <summary>Above the first.</summary>
    public RawImage myImage2 = null!;

    private Color imageColor;
    private float alpha;
    private float alphaSpeed = 1;
    private Vector2 textureOffset, textureSpeed;
    private Vector2 textureOffset2, textureSpeed2;

    /// <summary>A plain colour that fades by <paramref name="alphaSpeed"/> a second; at 0 it stays until <see cref="Stop"/>.</summary>
    public static FlashScreenSlot? Flash(Color c, float alpha, float alphaSpeed)
    {
        if (!instance.Exists())
            return null;
        instance.imageColor = c.WithAlpha(alpha);
        (instance.alpha, instance.alphaSpeed) = (alpha, alphaSpeed);
        instance.myImage.Color = instance.imageColor;
        // Drops the picture of an earlier flash, so SetTexture has to come after Flash.
        instance.myImage.Picture = null;
        instance.myImage.Enabled = true;
        return instance;
    }

    /// <param name="textureSpeed">How fast the picture scrolls.</param>
    public static void SetTexture(Picture? texture, Vector2 textureSpeed)
    {
        if (!instance.Exists())
            return;
        (instance.textureOffset, instance.textureSpeed) = (Vector2.Zero, textureSpeed);
        instance.myImage.Picture = texture;
        // Hides the second picture, so SetSecondTexture has to come after this.
        instance.myImage2.Enabled = false;
    }

    /// <summary>A second one above it.</summary>
    public static void SetSecondTexture(Picture? texture, Vector2 textureSpeed)
    {
        if (!instance.Exists())
            return;
        (instance.textureOffset2, instance.textureSpeed2) = (Vector2.Zero, textureSpeed);
        instance.myImage2.Picture = texture;
        instance.myImage2.Enabled = true;
    }

    public static void Stop()
    {
        if (instance.Exists() && instance.IsEnabled())
            instance.SwitchOff();
    }

    /// <summary>
    /// The first image alone tells whether a flash runs; the second is never shown without it for
    /// longer than a frame's Update.
    /// </summary>
    public bool IsEnabled() => myImage.Enabled;

    protected override void Awake()
    {
        base.Awake();
        SwitchOff();
    }

    protected override void Update()
    {
        if (!IsEnabled())
            return;
        // An alpha of 1 with a speed of 2 lasts half a second; a speed of 0 leaves alpha as it is.
        alpha -= alphaSpeed * Tick.Time;
        if (alpha <= 0)
        {
            SwitchOff();
            return;
        }
        myImage.Color = myImage2.Color = imageColor.WithAlpha(alpha);
        // A plain colour has nothing to scroll.
        if (myImage.Picture is null)
            return;
        textureOffset += textureSpeed * Tick.Time;
        textureOffset2 += textureSpeed2 * Tick.Time;
        myImage.UvRect = (textureOffset.X, textureOffset.Y, 1, 1);
        myImage2.UvRect = (textureOffset2.X, textureOffset2.Y, 1, 1);
    }

    private void SwitchOff()
    {
        alpha = 0;
        myImage.Enabled = myImage2.Enabled = false;
    }
}
