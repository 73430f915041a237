namespace Quarnvale.Engine;

/// <summary>The stage of a frame after updates and routines: animators with their clip events, then tweens, then particles.</summary>
internal static class Motion
{
    internal static readonly StepList<Animator> Animators = new();
    internal static readonly StepList<Tween> Tweens = new();
    internal static readonly StepList<ParticleEffect> Particles = new();

    static Motion() => StaticState.OnReset(() =>
    {
        Animators.Clear();
        Tweens.Clear();
        Particles.Clear();
    });

    internal static void Step(float seconds)
    {
        for (int i = 0, count = Animators.BeginWalk(); i < count; i++)
            if (Animators[i] is { } animator)
                animator.Advance(seconds * animator.Speed);
        for (int i = 0, count = Tweens.BeginWalk(); i < count; i++)
            Tweens[i]?.Step(seconds);
        for (int i = 0, count = Particles.BeginWalk(); i < count; i++)
            Particles[i]?.Step(seconds);
    }
}
