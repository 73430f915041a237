namespace Quarnvale.Engine;

/// <summary>
/// Adds up all voices for two loudspeakers. The game starts and steers voices once a frame; the sound device takes samples
/// from another thread. Nothing clicks: a voice that is stopped or turned down fades for a few milliseconds.
/// </summary>
public sealed class Mixer
{
    /// <summary>Volumes change in steps of so many samples, and the limiter looks so far ahead.</summary>
    private const int Chunk = 64;

    /// <summary>From silence to full volume in 5 ms.</summary>
    private const float VolumeStep = Chunk / (0.005f * SoundClip.Rate);

    private readonly Lock gate = new();
    private readonly List<Voice> voices = [];
    private readonly float[] mix = new float[Chunk * 2];
    private readonly float[] ready = new float[Chunk * 2];
    private readonly Reverb reverb = new();
    private readonly Limiter limiter = new(Chunk);
    private int taken = Chunk * 2;

    /// <summary>Of everything together. What gets too loud by it is turned down in time, not cut off.</summary>
    public float Volume { get; init; } = 1;

    /// <summary>The echo of the room: 0 is dry, 1 a deep shaft.</summary>
    public float Reverb { get; set; }

    /// <summary>Starts a voice, <paramref name="from"/> seconds into the clip. It belongs to the caller until stopped or released.</summary>
    public int Start(SoundClip clip, double from, float volume, float pitch, bool loop)
    {
        clip.Prepare();
        lock (gate)
        {
            var voice = voices.FindIndex(free => free.Clip is null);
            if (voice < 0)
            {
                voice = voices.Count;
                voices.Add(new());
            }
            voices[voice].Start(clip, from, volume, pitch, loop);
            return voice;
        }
    }

    public void Set(int voice, float volume, float pitch, bool loop)
    {
        lock (gate)
            voices[voice].Set(volume, pitch, loop);
    }

    public void Stop(int voice)
    {
        lock (gate)
            voices[voice].Stop();
    }

    /// <summary>Lets a voice sound to its end by itself.</summary>
    public void Release(int voice)
    {
        lock (gate)
            voices[voice].Release();
    }

    /// <summary>Fills the buffer with the next samples; left and right take turns.</summary>
    public void Mix(Span<float> stereo)
    {
        lock (gate)
            while (stereo.Length > 0)
            {
                if (taken == ready.Length)
                    MixChunk();
                var count = Math.Min(stereo.Length, ready.Length - taken);
                ready.AsSpan(taken, count).CopyTo(stereo);
                taken += count;
                stereo = stereo[count..];
            }
    }

    private void MixChunk()
    {
        Array.Clear(mix);
        foreach (var voice in voices)
            voice.AddTo(mix);
        reverb.Process(mix, Reverb);
        for (var i = 0; i < mix.Length; i++)
            mix[i] *= Volume;
        limiter.Process(mix, ready);
        taken = 0;
    }

    private sealed class Voice
    {
        private double position;
        private float pitch;
        private float volume;
        private float targetVolume;
        private bool loop;
        private bool isOwned;

        internal SoundClip? Clip { get; private set; }

        internal void Start(SoundClip clip, double from, float volume, float pitch, bool loop)
        {
            (Clip, position, isOwned) = (clip, from * SoundClip.Rate, true);
            Set(volume, pitch, loop);
            // A clip's own beginning must not be softened; in the middle it would click.
            this.volume = from > 0 ? 0 : targetVolume;
        }

        internal void Set(float volume, float pitch, bool loop) =>
            (targetVolume, this.pitch, this.loop) = (Sane(volume), Sane(pitch), loop);

        internal void Stop() => (targetVolume, isOwned) = (0, false);

        internal void Release()
        {
            (isOwned, loop) = (false, false);
            if (Clip?.SamplesIfMade is null)
                Clip = null;
        }

        internal void AddTo(float[] mix)
        {
            if (Clip is not { SamplesIfMade: { } samples })
            {
                if (!isOwned)
                    Clip = null;
                return;
            }
            var end = volume + Math.Clamp(targetVolume - volume, -VolumeStep, VolumeStep);
            if (volume == 0 && end == 0)
                position += pitch * Chunk;
            else if (Clip.Channels == 2)
                AddStereo(samples, mix, end);
            else
                AddMono(samples, mix, end);
            volume = end;
            if (loop)
                position %= Clip.Frames;
            if (!isOwned && (volume == 0 || position >= Clip.Frames))
                Clip = null;
        }

        private void AddMono(short[] samples, float[] mix, float end)
        {
            var step = (end - volume) / Chunk;
            for (var i = 0; i < Chunk; i++, position += pitch)
            {
                var value = Read(samples, 1, 0) * (volume + step * i);
                mix[2 * i] += value;
                mix[2 * i + 1] += value;
            }
        }

        private void AddStereo(short[] samples, float[] mix, float end)
        {
            var step = (end - volume) / Chunk;
            for (var i = 0; i < Chunk; i++, position += pitch)
            {
                mix[2 * i] += Read(samples, 2, 0) * (volume + step * i);
                mix[2 * i + 1] += Read(samples, 2, 1) * (volume + step * i);
            }
        }

        /// <summary>What isn't a number would stay in the room's echo for ever.</summary>
        private static float Sane(float value) => value > 0 ? Math.Min(value, 16) : 0;

        /// <summary>A smooth curve through the four samples around the position.</summary>
        private float Read(short[] samples, int channels, int channel)
        {
            var frame = (int)Math.Min(position, int.MaxValue / 4);
            var t = (float)(position - frame);
            var i = (frame - 1) * channels + channel;
            float a, b, c, d;
            if (i >= 0 && i + 3 * channels < samples.Length)
                (a, b, c, d) = (samples[i], samples[i + channels], samples[i + 2 * channels], samples[i + 3 * channels]);
            else
                (a, b, c, d) = (
                    AtEdge(samples, i),
                    AtEdge(samples, i + channels),
                    AtEdge(samples, i + 2 * channels),
                    AtEdge(samples, i + 3 * channels));
            return (b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)))) * (1f / short.MaxValue);
        }

        /// <summary>Beyond its ends a loop goes on, and anything else is silent.</summary>
        private float AtEdge(short[] samples, int i)
        {
            if (loop)
                return samples[(i + samples.Length) % samples.Length];
            return i >= 0 && i < samples.Length ? samples[i] : 0;
        }
    }
}
