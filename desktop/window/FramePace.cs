using System.Diagnostics;

namespace Quarnvale.Desktop;

/// <summary>Lets frames begin at even times.</summary>
internal sealed class FramePace
{
    /// <summary>Sleeping may take this much longer than asked for; the rest is waited awake.</summary>
    private const double Oversleep = 0.0012;

    private long due = Stopwatch.GetTimestamp();

    /// <param name="framesASecond">0: as many as possible.</param>
    public void Wait(int framesASecond)
    {
        var now = Stopwatch.GetTimestamp();
        if (framesASecond <= 0)
        {
            due = now;
            return;
        }
        // A late frame doesn't make the following ones hurry.
        due = Math.Max(due + Stopwatch.Frequency / framesASecond, now);
        for (var left = Left(); left > 0; left = Left())
        {
            if (left > Oversleep)
                Thread.Sleep(TimeSpan.FromSeconds(left - Oversleep));
            else
                Thread.Yield();
        }
    }

    private double Left() => (due - Stopwatch.GetTimestamp()) / (double)Stopwatch.Frequency;
}
