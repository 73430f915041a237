namespace Quarnvale.Engine;

/// <summary>A group of small flying pictures. Plays when it is switched on, unless <see cref="PlayOnEnable"/> is off.</summary>
public sealed class ParticleEffect : Component
{
    public bool Loop { get; set; }

    public bool PlayOnEnable { get; set; } = true;

    public float Speed { get; set; } = 1;

    /// <summary>From <see cref="Play"/> until the last particle is gone.</summary>
    public bool IsAlive { get; private set; }

    public bool IsPaused { get; private set; }

    public void Play()
    {
    }

    public void Pause()
    {
    }

    public void Stop()
    {
    }
}
