namespace Quarnvale;

/// <summary>Keeps a charm's model slowly moving on its stand. Copies of the model, as screens show them, hold still.</summary>
public sealed class IdleMotion : Component
{
    private const float WaveDegreesPerSecond = 100;

    /// <summary>Round its upright axis.</summary>
    public float TurnsPerMinute { get; set; }

    /// <summary>How high it floats at most; half of that is where it sinks to.</summary>
    public float Height { get; set; }

    protected override void Update()
    {
        var time = Tick.PassedTimePausable;
        Transform.LocalPosition = new(0, Height * (0.75f + 0.25f * Util.AngleSin(WaveDegreesPerSecond * time)), 0);
        Transform.LocalEulerAngles = new(0, TurnsPerMinute * 6 * time % 360, 0);
    }
}
