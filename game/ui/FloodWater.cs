namespace Quarnvale;

/// <summary>Water that stands in the picture, and runs off until only a pool is left.</summary>
/// <remarks>The level is one for all scenes, so the loading scene leaves to the next one what hasn't run off yet.</remarks>
public sealed class FloodWater : Component
{
    /// <summary>Parts of the picture's height.</summary>
    private const float Full = 0.72f, Pool = 0.1f;

    /// <summary>Each second so much of what is left above the pool goes.</summary>
    private const float Drain = 0.45f;

    private static float level = Full;

    /// <summary>From the back to the front; each is as wide as the picture and moves against the one behind it.</summary>
    public RawImage[] waves = [];

    /// <summary>Turns of the texture a second.</summary>
    public float speed = 0.12f;

    static FloodWater() => StaticState.OnReset(() => level = Full);

    protected override void Awake() => Lay();

    protected override void Update()
    {
        level = Pool + (level - Pool) * MathF.Exp(-Drain * Tick.Time);
        Lay();
    }

    private void Lay()
    {
        for (var i = 0; i < waves.Length; i++)
        {
            var wave = waves[i];
            var rect = wave.GameObject.Rect;
            var swell = 5 * Util.AngleSin(50 * Tick.PassedTime + 110 * i);
            rect.AnchoredPosition = new(0, GameObject.Rect.Size.Y * level - 14 * i + swell);
            var (_, y, width, height) = wave.UvRect;
            wave.UvRect = ((i % 2 == 0 ? speed : -speed) * Tick.PassedTime % 1, y, width, height);
        }
    }
}
