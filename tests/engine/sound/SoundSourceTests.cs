/*
 * Checks when a SoundSource plays, how its time moves on and how loud it comes out. The
 * constructor clears the static engine state and puts one source with a one-second clip into the
 * world; the tests then drive it through Play and Run, which step the world by 0.25 s a frame.
 * Timing is read from the source itself, whereas the loudness tests hand Audio a Mixer and pull
 * samples from it.
 */
namespace Quarnvale.Tests;

public sealed class SoundSourceTests : IDisposable
{
    /// <summary>
    /// A quarter is exact in binary, so sums of frames can be compared with Time without a
    /// tolerance.
    /// </summary>
    private const double Frame = 0.25;

    private readonly SoundSource source = new() { Clip = new("One second", new float[SoundClip.Rate]) };
    private readonly GameObject thing = new("Source");

    public SoundSourceTests()
    {
        StaticState.Reset();
        thing.Add(source);
        World.Add(thing);
    }

    public void Dispose() => StaticState.Reset();

    /// <summary>
    /// Frames follow from length over pitch: one second at pitch 2 lasts 0.5 s or two frames, at
    /// pitch 0.5 it lasts 2 s or eight frames.
    /// </summary>
    [Theory]
    [InlineData(1, 4)]
    [InlineData(2, 2)]
    [InlineData(0.5f, 8)]
    public void Plays_by_the_game_clock_for_its_length_and_pitch(float pitch, int frames)
    {
        source.Pitch = pitch;
        Play();
        Run(frames - 1);
        Assert.True(source.IsPlaying);
        Run(1);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_pause_holds_the_time_and_only_what_started_goes_on()
    {
        // Nothing has been played yet, so a pause and its end must not start the clip.
        source.UnPause();
        source.Pause();
        source.UnPause();
        Assert.False(source.IsPlaying);

        Play();
        Run(2);
        source.Pause();
        Run(20);
        Assert.Equal((false, 0.5f), (source.IsPlaying, source.Time));
        source.UnPause();
        Run(1);
        Assert.Equal((true, 0.75f), (source.IsPlaying, source.Time));
        Run(1);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_loop_goes_round_and_ends_when_looping_is_switched_off()
    {
        source.Loop = true;
        Play();
        // 41 frames are 10.25 s: ten full rounds and 0.25 s into the next.
        Run(41);
        Assert.Equal((true, 0.25f), (source.IsPlaying, source.Time));
        source.Loop = false;
        Run(3);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Switched_off_objects_are_silent_and_stay_so()
    {
        Play();
        thing.SetActive(false);
        Assert.False(source.IsPlaying);
        // Asked for while the object is off, the sound is dropped and not kept for when the object
        // is on again.
        Play();
        thing.SetActive(true);
        Assert.False(source.IsPlaying);
    }

    /// <summary>
    /// Linear falls from 1 at distance 0 to 0 at 10. Logarithmic is 1/distance, held at 1 when
    /// nearer than 1 and at 1/10 beyond the maximum of 10.
    /// </summary>
    [Theory]
    [InlineData(SoundSource.RollOff.Linear, 0, 1)]
    [InlineData(SoundSource.RollOff.Linear, 5, 0.5f)]
    [InlineData(SoundSource.RollOff.Linear, 12, 0)]
    [InlineData(SoundSource.RollOff.Logarithmic, 0.5f, 1)]
    [InlineData(SoundSource.RollOff.Logarithmic, 4, 0.25f)]
    [InlineData(SoundSource.RollOff.Logarithmic, 40, 0.1f)]
    public void Fades_with_the_distance_and_sounds_the_same_in_both_ears(SoundSource.RollOff rolloff, float distance, float heard)
    {
        var ear = new GameObject("Ear");
        ear.Add<SoundListener>();
        World.Add(ear);
        // The source stands to one side of the listener, where any panning would make the two ears
        // differ.
        thing.Transform.Position = new(distance, 0, 0);
        var flat = Enumerable.Repeat(0.5f, SoundClip.Rate).ToArray();
        source.Clip = new("Flat", flat);
        _ = source.Clip.Samples;
        (source.SpatialBlend, source.Rolloff, source.MinDistance, source.MaxDistance) = (1, rolloff, 0, 10);
        Audio.Mixer = new();
        Play();
        var stereo = new float[2000];
        Audio.Mixer.Mix(stereo);
        Assert.Equal((0.5f * heard, 0.5f * heard), (stereo[^2], stereo[^1]), new Near(0.001f));
    }

    [Fact]
    public void Takes_sound_in_turn_and_a_pause_keeps_the_present_one()
    {
        source.Clip = new("Take", Flat(0.25f)) { OtherTakes = [new("Take", Flat(0.5f))] };
        _ = source.Clip.Samples;
        Audio.Mixer = new();
        // The takes go round: first, second, first again. The previous take is still playing at
        // the next Play, and the level shows that it is replaced and not added to.
        foreach (var heard in (float[])[0.25f, 0.5f, 0.25f])
        {
            Play();
            Assert.Equal(heard, Hear(), 0.001f);
            source.Pause();
            Run(1);
            Assert.Equal(0, Hear());
            source.UnPause();
            Run(1);
            Assert.Equal(heard, Hear(), 0.001f);
        }

        static float[] Flat(float level) => [.. Enumerable.Repeat(level, SoundClip.Rate)];

        static float Hear()
        {
            var stereo = new float[2000];
            Audio.Mixer!.Mix(stereo);
            return stereo[^1];
        }
    }

    /// <summary>A sound begins at the end of the frame in which it was asked for.</summary>
    private void Play()
    {
        source.Play();
        Run(1);
    }

    private static void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            World.Step(Frame);
    }

    private sealed class Near(float tolerance) : IEqualityComparer<(float, float)>
    {
        public bool Equals((float, float) a, (float, float) b) =>
            Math.Abs(a.Item1 - b.Item1) < tolerance && Math.Abs(a.Item2 - b.Item2) < tolerance;

        /// <summary>
        /// Nearness is not transitive, so only a constant hash is sure to give equal pairs equal
        /// hashes.
        /// </summary>
        public int GetHashCode((float, float) pair) => 0;
    }
}
