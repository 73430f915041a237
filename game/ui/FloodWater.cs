namespace Quarnvale;

/// <summary>Water that stands in the picture, and runs off until only a pool is left.</summary>
/// <remarks>The level is one for all scenes, so the loading scene leaves to the next one what hasn't run off yet.</remarks>
public sealed class FloodWater : Component
{
    /// <summary>Parts of the picture's height.</summary>
    private const float Full = 0.72f, Pool = 0.1f;

    /// <summary>Each second so much of what is left above the pool goes.</summary>
    private const float Drain = 0.45f;

    /// <summary>A second, were the whole picture's height still to run off.</summary>
    private const float ValveDegrees = 600;

    private static float level = Full;

    /// <summary>From the back to the front; each is as wide as the picture and moves against the one behind it.</summary>
    public RawImage[] waves = [];

    /// <summary>What swims between the waves, spread over the picture.</summary>
    public RectTransform[] flotsam = [];

    /// <summary>Turns as fast as the water runs off; may lack.</summary>
    public RectTransform? valve;

    /// <summary>It only swells, and none of it runs off.</summary>
    public bool isStill;

    /// <summary>Turns of the texture a second.</summary>
    public float speed = 0.12f;

    static FloodWater() => StaticState.OnReset(() => level = Full);

    /// <summary>All that ran off is back.</summary>
    public static void Rise() => level = Full;

    protected override void Awake() => Lay();

    protected override void Update()
    {
        if (!isStill)
            RunOff();
        Lay();
    }

    private void RunOff()
    {
        level = Pool + (level - Pool) * MathF.Exp(-Drain * Tick.Time);
        if (valve.Exists())
            valve.AddLocalZAngle(ValveDegrees * (level - Pool) * Tick.Time);
    }

    private void Lay()
    {
        for (var i = 0; i < flotsam.Length; i++)
        {
            var (place, turn) = ((i + 0.5f) / flotsam.Length - 0.5f, Tick.PassedTime * 60 + 137 * i);
            var drift = 20 * Util.AngleSin(turn / 3);
            flotsam[i].AnchoredPosition = new(GameObject.Rect.Size.X * place + drift, GameObject.Rect.Size.Y * level - 4 + 6 * Util.AngleSin(turn));
            flotsam[i].LocalEulerAngles = new(0, 0, 16 * Util.AngleSin(turn + 70) + 10 * (i % 3 - 1));
        }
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
