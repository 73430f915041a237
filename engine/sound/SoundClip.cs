namespace Quarnvale.Engine;

/// <summary>
/// A sound or a track. Its length is known from the start; its samples are made when somebody listens for the first time, so
/// a game that nobody hears never makes them.
/// </summary>
/// <param name="make">Gives length × <see cref="Rate"/> × channels samples from -1 to 1; with two channels left and right take turns.</param>
public sealed class SoundClip(string name, double seconds, int channels, Func<float[]> make)
{
    public const int Rate = 44100;

    private readonly Lock making = new();
    private volatile short[]? samples;
    private int isInHand;
    private int turn;

    public SoundClip(string name, float[] samples)
        : this(name, samples.Length / (double)Rate, 1, () => samples)
    {
    }

    public string Name { get; } = name;

    public int Channels { get; } = channels;

    /// <summary>The same thing played again, never quite alike. They sound in turn with this one.</summary>
    public IReadOnlyList<SoundClip> OtherTakes { get; init; } = [];

    /// <summary>Samples of one channel.</summary>
    public int Frames { get; } = FramesIn(seconds);

    /// <summary>Seconds at pitch 1.</summary>
    public float Length => (float)(Frames / (double)Rate);

    /// <summary>16 bits each. Makes them now if that hasn't happened.</summary>
    public short[] Samples
    {
        get
        {
            lock (making)
            {
                if (samples is not null)
                    return samples;
                samples = ToShorts(make());
                foreach (var take in OtherTakes)
                    _ = take.Samples;
                return samples;
            }
        }
    }

    /// <summary>The samples, or nothing as long as they aren't made.</summary>
    internal short[]? SamplesIfMade => samples;

    public static int FramesIn(double seconds) => (int)Math.Round(seconds * Rate);

    /// <summary>What sounds this time.</summary>
    internal SoundClip NextTake()
    {
        var take = turn++ % (OtherTakes.Count + 1);
        return take == 0 ? this : OtherTakes[take - 1];
    }

    /// <summary>Makes the samples on another thread, once.</summary>
    public void Prepare()
    {
        if (samples is null && Interlocked.Exchange(ref isInHand, 1) == 0)
            Task.Run(() => Samples).Forget($"Making the sound {Name}");
    }

    private short[] ToShorts(float[] made)
    {
        if (made.Length != Frames * Channels)
            throw new InvalidOperationException($"{Name} has {made.Length} samples in place of {Frames * Channels}.");
        var shorts = new short[made.Length];
        for (var i = 0; i < shorts.Length; i++)
            shorts[i] = (short)MathF.Round(Math.Clamp(made[i], -1, 1) * short.MaxValue);
        return shorts;
    }
}
