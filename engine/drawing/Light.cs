namespace Quarnvale.Engine;

/// <summary>A lamp: a point that shines in all directions, or a spot along its forward axis.</summary>
public sealed class Light : Component
{
    private float intensity = 1;

    static Light() => StaticState.OnReset(() => (Ambient, AmbientBelow) = (Color.Black, null));

    /// <summary>What reaches every lit surface without any lamp.</summary>
    public static Color Ambient { get; set; } = Color.Black;

    /// <summary>The same on what faces down; nothing: no other colour than above.</summary>
    public static Color? AmbientBelow { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>Never below 0.</summary>
    public float Intensity { get => intensity; set => intensity = Math.Max(0, value); }

    /// <summary>Distance at which nothing is left.</summary>
    public float Range { get; set; } = 10;

    /// <summary>Whole angle of the cone; 0 shines everywhere.</summary>
    public float SpotDegrees { get; set; }

    protected override void OnEnable() => Drawing.Lights.Add(this);

    protected override void OnDisable() => Drawing.Lights.Remove(this);
}
