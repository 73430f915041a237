namespace Quarnvale.Engine;

/// <summary>
/// Plays one clip at a time. Whether it still plays follows from the clip's length, its pitch and the game clock, never from
/// the device.
/// </summary>
public sealed class SoundSource : Component
{
    public enum RollOff
    {
        Linear,
        Logarithmic,
    }

    public SoundClip? Clip { get; set; }

    public float Volume { get; set; } = 1;

    public float Pitch { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>0: the same everywhere; 1: fades with the distance from the listener. No panning.</summary>
    public float SpatialBlend { get; set; }

    public RollOff Rolloff { get; set; } = RollOff.Logarithmic;

    public float MinDistance { get; set; } = 1;

    public float MaxDistance { get; set; } = 500;

    /// <summary>False while paused.</summary>
    public bool IsPlaying => false;

    /// <summary>Seconds of the clip that have sounded.</summary>
    public float Time { get; set; }

    public void Play()
    {
    }

    public void Stop()
    {
    }

    public void Pause()
    {
    }

    /// <summary>Does nothing on a source that never started.</summary>
    public void UnPause()
    {
    }
}
