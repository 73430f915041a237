namespace Quarnvale.Engine;

/// <summary>A number that moves from one value to another and tells each step. It belongs to nobody: stop it when its goal ends.</summary>
public sealed class Tween
{
    private readonly float from;
    private readonly float to;
    private readonly float length;
    private readonly Action<float> onStep;
    private readonly Ease ease;
    private readonly long since = Clock.Frame;
    private double passed;

    private Tween(float from, float to, float length, Action<float> onStep, Ease ease) =>
        (this.from, this.to, this.length, this.onStep, this.ease) = (from, to, length, onStep, ease);

    public bool IsRunning { get; private set; } = true;

    /// <summary>The first step is told in the frame after this call, the last one is exactly <paramref name="to"/>.</summary>
    public static Tween Float(float from, float to, float seconds, Action<float> onStep, Ease ease = Ease.OutQuad)
    {
        var tween = new Tween(from, to, seconds, onStep, ease);
        Motion.Tweens.Add(tween);
        return tween;
    }

    /// <summary>Stays where it is.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        Motion.Tweens.Remove(this);
    }

    internal void Step(float seconds)
    {
        if (since == Clock.Frame)
            return;
        passed += seconds;
        var part = length > 0 ? (float)Math.Min(1, passed / length) : 1;
        if (part >= 1)
            Stop();
        try
        {
            onStep(part >= 1 ? to : from + (to - from) * Eased(part));
        }
        catch (Exception exception)
        {
            Log.Exception("Tween", exception);
            Stop();
        }
    }

    private float Eased(float part) => ease switch
    {
        Ease.OutQuad => part * (2 - part),
        Ease.InOutQuad => part < 0.5f ? 2 * part * part : 1 - 2 * (1 - part) * (1 - part),
        _ => part,
    };
}
