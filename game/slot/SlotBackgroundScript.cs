namespace Quarnvale;

/// <summary>The pictures that scroll behind the machine's reels.</summary>
public sealed class SlotBackgroundScript : Singleton<SlotBackgroundScript>
{
    /// <summary>Heights of a picture a second.</summary>
    private const float BASIC_SPEED = 0.1f;

    // Set by the scene.
    public RawImage[] rawImages = [];

    /// <summary>At least one for each picture.</summary>
    public float[] speedMultipliers = [1, 1.5f, 2, 2.5f, 3, 1, 1.5f, 2, 2.5f, 3];

    protected override void Update()
    {
        if (!Tick.IsGameRunning)
            return;
        for (var i = 0; i < rawImages.Length; i++)
        {
            var part = rawImages[i].UvRect;
            rawImages[i].UvRect = part with { Y = Math.Clamp((part.Y + speedMultipliers[i] * BASIC_SPEED * Tick.Time) % 1, 0, 1) };
        }
    }
}
