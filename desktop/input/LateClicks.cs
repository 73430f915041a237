namespace Quarnvale.Desktop;

/// <summary>
/// Tells clicks a little later than they happen. A pointer that leaps and clicks at once would else press before the game has seen what lies
/// under it.
/// </summary>
public sealed class LateClicks
{
    public const int Frames = 2;

    private readonly Queue<Buttons> waiting = new(Frames + 1);
    private Buttons told;
    private bool isLate;

    /// <summary>To be told once a frame how the buttons are. Answers how they are for the game.</summary>
    public Buttons Pass(Buttons now, bool taps)
    {
        var isPending = told != default;
        foreach (var buttons in waiting)
            isPending |= buttons != default;
        isLate = taps || (isLate && isPending);
        if (!isLate)
        {
            waiting.Clear();
            return told = now;
        }
        waiting.Enqueue(now);
        return told = waiting.Count > Frames ? waiting.Dequeue() : told with { Struck = 0 };
    }

    /// <summary>A bit for each.</summary>
    /// <param name="Struck">Pressed and let go between two frames.</param>
    public readonly record struct Buttons(int Down, int Struck);
}
