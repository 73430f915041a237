namespace Quarnvale.Engine;

/// <summary>A lamp: a point that shines in all directions, or a spot along its forward axis.</summary>
public sealed class Light : Component
{
    private float intensity = 1;

    static Light() => StaticState.OnReset(() => Ambient = Color.Black);

    /// <summary>What reaches every lit surface without any lamp.</summary>
    public static Color Ambient { get; set; } = Color.Black;

    public Color Color { get; set; } = Color.White;

    /// <summary>Never below 0.</summary>
    public float Intensity { get => intensity; set => intensity = Math.Max(0, value); }

    /// <summary>Distance at which nothing is left.</summary>
    public float Range { get; set; } = 10;

    /// <summary>Whole angle of the cone; 0 shines everywhere.</summary>
    public float SpotDegrees { get; set; }
}
