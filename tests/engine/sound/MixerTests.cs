/*
 * Listens to what the Mixer puts out for sine tones made on the spot. A click shows as a step
 * between neighbouring samples that is steeper than the tone itself, so most checks compare
 * LargestJump with the tone's own slope. Hear moves the mixer on, so successive calls hear
 * successive stretches of the same voices.
 */
namespace Quarnvale.Tests;

public sealed class MixerTests
{
    private readonly Mixer mixer = new();

    [Fact]
    public void Many_loud_voices_are_turned_down_and_never_cut_off()
    {
        var clip = Tone(220, 1);
        // The twenty voices start together at full volume and would add up to nearly 20, yet the
        // peak must stay below 0.95.
        for (var i = 0; i < 20; i++)
            mixer.Start(clip, 0, 1, 1 + i * 0.01f, loop: false);
        var heard = Hear(1);
        Assert.InRange(heard.Max(Math.Abs), 0.8f, 0.95f);
        Assert.True(LargestJump(heard) < 0.15f);
    }

    [Fact]
    public void Stopping_and_steering_a_voice_never_clicks()
    {
        // 0.0025 s is a quarter of a 100 Hz period, so the voice starts at the crest of its wave.
        var voice = mixer.Start(Tone(100, 1), 0.0025, 0.5f, 1, loop: true);
        // The steepest step of a sine is its height times the angle it turns per sample.
        var smooth = 0.5f * MathF.Tau * 100 / SoundClip.Rate;
        Assert.True(LargestJump(Hear(0.1)) < smooth * 1.5f);
        mixer.Set(voice, 0.1f, 1, loop: true);
        Assert.True(LargestJump(Hear(0.1)) < smooth * 1.5f);
        mixer.Stop(voice);
        Assert.True(LargestJump(Hear(0.1)) < smooth * 1.5f);
        Assert.Equal(0, Hear(0.01).Max(Math.Abs));
    }

    [Fact]
    public void A_loop_has_no_seam()
    {
        // Ten whole cycles make the clip's ends meet. At pitch 0.77 a round lasts about 0.13 s, so
        // one second passes the seam seven times.
        mixer.Start(Tone(100, 0.1), 0, 0.5f, 0.77f, loop: true);
        Assert.True(LargestJump(Hear(1)) < 0.5f * MathF.Tau * 100 / SoundClip.Rate);
    }

    [Fact]
    public void The_room_answers_and_then_falls_silent()
    {
        mixer.Reverb = 0.5f;
        mixer.Start(Tone(400, 0.1), 0, 0.5f, 1, loop: false);
        Hear(0.15);
        Assert.True(Hear(0.1).Max(Math.Abs) > 0.005f);
        Hear(4);
        Assert.True(Hear(0.1).Max(Math.Abs) < 0.001f);
    }

    private static SoundClip Tone(double hertz, double seconds)
    {
        var samples = new float[SoundClip.FramesIn(seconds)];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (float)Math.Sin(Math.Tau * hertz * i / SoundClip.Rate);
        var clip = new SoundClip("Tone", samples);
        _ = clip.Samples;
        return clip;
    }

    /// <summary>The left loudspeaker.</summary>
    private float[] Hear(double seconds)
    {
        var stereo = new float[SoundClip.FramesIn(seconds) * 2];
        mixer.Mix(stereo);
        return [.. stereo.Where((_, i) => i % 2 == 0)];
    }

    private static float LargestJump(float[] heard) => heard.Zip(heard.Skip(1), (a, b) => Math.Abs(b - a)).Max();
}
