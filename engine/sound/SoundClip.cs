namespace Quarnvale.Engine;

/// <summary>A sound as samples from -1 to 1; with two channels left and right take turns.</summary>
public sealed class SoundClip(string name, float[] samples, int sampleRate = SoundClip.StandardRate, int channels = 1)
{
    public const int StandardRate = 44100;

    public string Name { get; } = name;

    public float[] Samples { get; } = samples;

    public int SampleRate { get; } = sampleRate;

    public int Channels { get; } = channels;

    /// <summary>Seconds at pitch 1.</summary>
    public float Length => Samples.Length / (float)(SampleRate * Channels);
}
