namespace Quarnvale;

/// <summary>A sound and how loud.</summary>
public readonly record struct SoundConfig(SoundClip? Clip, float Volume)
{
    public static SoundConfig Default => new(null, 1);
}
