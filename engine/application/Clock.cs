namespace Quarnvale.Engine;

/// <summary>The one clock. The host moves it, once a frame; nothing else reads the system's time.</summary>
public static class Clock
{
    /// <summary>The longest step that one frame hands to the game, so that a dragged window or a load doesn't eat timers.</summary>
    public const double LongestStep = 1.0 / 3.0;

    public const double FixedStep = 0.02;

    static Clock() => StaticState.OnReset(() => (Delta, UnscaledDelta, Time, UnscaledTime, Frame) = (0, 0, 0, 0, 0));

    /// <summary>Seconds of this frame, capped.</summary>
    public static double Delta { get; private set; }

    /// <summary>Seconds that really passed since the last frame.</summary>
    public static double UnscaledDelta { get; private set; }

    /// <summary>Sum of all <see cref="Delta"/>.</summary>
    public static double Time { get; private set; }

    /// <summary>Sum of all <see cref="UnscaledDelta"/>.</summary>
    public static double UnscaledTime { get; private set; }

    /// <summary>Number of the frame that runs now; the first is 1.</summary>
    public static long Frame { get; private set; }

    internal static void Advance(double seconds)
    {
        UnscaledDelta = seconds;
        Delta = Math.Min(seconds, LongestStep);
        UnscaledTime += UnscaledDelta;
        Time += Delta;
        Frame++;
    }
}
