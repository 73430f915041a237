namespace Quarnvale.Engine;

/// <summary>A number that moves from one value to another and tells each step.</summary>
public sealed class Tween
{
    /// <summary>The first step is told in the frame after this call, the last one is exactly <paramref name="to"/>.</summary>
    public static Tween Float(float from, float to, float seconds, Action<float> onStep, Ease ease = Ease.OutQuad) => new();

    public bool IsRunning => false;

    public void Stop()
    {
    }
}
