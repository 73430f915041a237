/*
 * Measures the samples of sounds and music, so that a clip that clips, clicks, stutters or drowns
 * another is caught without listening. Tests pick clips by name or go through a whole catalogue,
 * then compare peaks, energies or the strength of single notes. Music is read as interleaved
 * stereo: sample 2 * i is the left side of frame i and 2 * i + 1 the right. LoudestMoment serves
 * the tests that weigh one sound against another.
 */
namespace Quarnvale.Tests;

public sealed class SoundCatalogueTests
{
    [Fact]
    public void Every_sound_is_heard_unclipped_and_begins_and_ends_in_silence()
    {
        foreach (var clip in SoundCatalogue.All)
            clip.Prepare();
        foreach (var clip in SoundCatalogue.All)
        {
            var samples = clip.Samples;
            // Widened to int first, because Math.Abs throws on the lowest short. The peak is a
            // share of full scale: 0.05 is about 1638 and 0.95 about 31129.
            var peak = samples.Max(sample => Math.Abs((int)sample)) / (double)short.MaxValue;
            Assert.True(peak is > 0.05 and < 0.95, $"{clip.Name} has its loudest moment at {peak}");
            // A clip that starts or stops far from zero jumps there from silence, which is heard
            // as a click. Up to 99 of 32767 is let through.
            Assert.True(Math.Abs((int)samples[0]) < 100 && Math.Abs((int)samples[^1]) < 100, $"{clip.Name} clicks");
        }
    }

    [Fact]
    public void Tracks_go_round_without_a_seam()
    {
        foreach (var clip in MusicCatalogue.All)
            clip.Prepare();
        foreach (var clip in MusicCatalogue.All)
        {
            var (samples, frames) = (clip.Samples, clip.Frames);
            // Bend looks at three frames, so starting at the last but one, the last and one past
            // the end covers both windows that cross the seam and the first one after it.
            var seam = Enumerable.Range(frames - 2, 3).Max(Bend);
            // Takes 100,000 bends at steps of 31 frames and sorts them; the one at 99,000 is
            // exceeded by about one in a hundred. The seam may bend no more than that.
            var usual = Enumerable.Range(0, 100_000).Select(i => Bend(i * 31)).Order().ElementAt(99_000);
            Assert.True(seam <= usual, $"{clip.Name} bends by {seam} at its seam, seldom more than {usual} elsewhere");

            // How far the middle frame lies off a straight line: 10, 20, 30 gives 0, while 10, 20,
            // 0 gives 30. A jump at the seam shows up as a large bend even where the music is
            // loud.
            int Bend(int frame) => Math.Abs(Left(frame) - 2 * Left(frame + 1) + Left(frame + 2));

            // The remainder is taken before the multiplication, so frames past the end wrap to the
            // start, as they do when the track loops.
            int Left(int frame) => samples[frame % frames * clip.Channels];
        }
    }

    /// <summary>The game waits for the end of some sounds, and for others it has no second one.</summary>
    [Theory]
    [InlineData("SoundSlotMachineRollingTick", 5.3, 10)]
    [InlineData("SoundSlotMachineSymbolReplacement", 0.35, 0.5)]
    [InlineData("SoundDeathApproachingAmbience", 20, 60)]
    public void Sounds_that_the_game_waits_for_have_their_length(string name, double atLeast, double atMost) =>
        Assert.InRange(SoundCatalogue.All.Single(clip => clip.Name == name).Length, atLeast, atMost);

    [Fact]
    public void The_more_a_spin_brings_the_louder_it_ends()
    {
        // From the poorest spin to the richest. Sorting must change nothing, so no step may be
        // softer than the one before it, though two may be equal.
        string[] stair = ["NoWin", "Scored", "ScoredWithJackpot", "SpinWin", "Jackpot"];
        var loudness = stair.Select(name => LoudestMoment("SoundSlotMachine" + name)).ToArray();
        Assert.Equal(loudness.Order(), loudness);
        Assert.True(loudness[^1] > 4 * loudness[0]);
    }

    /// <summary>
    /// LoudestMoment grows with amplitude, so a factor of 1.25 means about 1.9 dB.
    /// </summary>
    [Theory]
    [InlineData("SoundSlotNoMoreCoins", "SoundSlotMachineSpinWin")]
    [InlineData("SoundATMFanfare", "SoundSlotMachineJackpot")]
    public void What_comes_in_every_run_steps_back_behind_what_is_won(string usual, string won) =>
        Assert.True(LoudestMoment(won) > 1.25 * LoudestMoment(usual));

    [Theory]
    [InlineData("SoundSlotMachineTaTlak", 0.1)]
    [InlineData("SoundSlotMachineNoWin", 0.5)]
    [InlineData("SoundSlotMachineScored", 0.5)]
    public void What_is_heard_all_the_time_never_sounds_alike_twice_in_a_row(string name, double share)
    {
        var sound = SoundCatalogue.All.Single(clip => clip.Name == name);
        // The sound itself goes last, after its other takes, and each take is compared with the
        // one that follows it.
        var takes = sound.OtherTakes.Append(sound).Select(take => take.Samples).ToArray();
        Assert.True(takes.Length > 1);
        // The energy of the difference is held against that of the first take. Equal takes give 0;
        // (3, 4) followed by (3, 0) gives 16 of 25, a share of 0.64. Zip stops at the shorter
        // take.
        foreach (var (one, next) in takes.Zip(takes.Skip(1)))
            Assert.True(one.Zip(next).Sum(pair => Math.Pow(pair.First - pair.Second, 2)) > share * one.Sum(sample => Math.Pow(sample, 2)));
    }

    /// <summary>
    /// The neighbour is the semitone above, so a bass that is tuned a little too high fails as well
    /// as one that plays a wrong note.
    /// </summary>
    [Theory]
    [InlineData("SoundtrackLoopAmbience1", "D2", "Eb2")]
    [InlineData("OstDemoTrailer", "G2", "Ab2")]
    [InlineData("OstGraftDlc", "E2", "F2")]
    public void The_bass_plays_the_note_and_not_its_neighbour(string track, string note, string neighbour)
    {
        var clip = MusicCatalogue.All.Single(clip => clip.Name == track);
        Assert.True(Loudness(note) > 2 * Loudness(neighbour));

        // From its first blow on, on the left: half a second later a plucked string is hardly heard any more.
        double Loudness(string name)
        {
            // Sums the samples against a sine and a cosine of the note. The root of both squares
            // doesn't depend on where in its swing the note begins. Half a second is long enough
            // to part D2 from Eb2, which lie about 4.4 hertz from each other.
            var (sine, cosine) = (0.0, 0.0);
            for (var i = 0; i < SoundClip.Rate / 2; i++)
            {
                var (up, along) = Math.SinCos(Math.Tau * LoopBuilder.Hertz(name) * i / SoundClip.Rate);
                (sine, cosine) = (sine + up * clip.Samples[2 * i], cosine + along * clip.Samples[2 * i]);
            }
            return Math.Sqrt(sine * sine + cosine * cosine);
        }
    }

    /// <summary>In the song of the platinum disc it holds an E for five beats.</summary>
    [Fact]
    public void The_saw_holds_a_note_without_a_stutter()
    {
        const double Beat = 60.0 / 58;
        var clip = MusicCatalogue.All.Single(clip => clip.Name == "OstGraftDlc");
        var around = new Filter(LoopBuilder.Hertz("E5"), 5);
        // Listens to the right side for three beats from beat 46, through a filter around E5, and
        // averages the energy of every twentieth of a second. That gives about 62 moments, sorted
        // from soft to loud.
        var loudness = Enumerable.Range(SoundClip.FramesIn(46 * Beat), SoundClip.FramesIn(3 * Beat))
            .Select(i => Math.Pow(around.Split(clip.Samples[2 * i + 1]).Band, 2))
            .Chunk(SoundClip.Rate / 20).Select(moment => moment.Average()).Order().ToArray();
        // The moment a tenth of the way up is held against the median. A few soft moments, such as
        // those while the filter swings in, are forgiven; a note that keeps breaking off is not.
        Assert.True(loudness[loudness.Length / 10] > 0.35 * loudness[loudness.Length / 2], $"{loudness[loudness.Length / 10] / loudness[loudness.Length / 2]}");
    }

    [Fact]
    public void A_single_loudspeaker_keeps_the_bass_of_every_track()
    {
        foreach (var clip in MusicCatalogue.All)
        {
            // What is left of the sound in the sum of 110 samples lies below 200 hertz.
            var (apart, together) = (0.0, 0.0);
            foreach (var moment in clip.Samples.Chunk(2 * 110))
            {
                var (left, right) = (0.0, 0.0);
                for (var i = 0; i < moment.Length; i += 2)
                    (left, right) = (left + moment[i], right + moment[i + 1]);
                // Scaled so that equal sides lose nothing: 1 and 1 give 4 apart and 4 together. A
                // sound on one side only gives 2 and 1, a loss of 3 dB, and opposite sides cancel
                // to 0. The limit of 1 dB asks for about 79 percent.
                apart += 2 * (left * left + right * right);
                together += (left + right) * (left + right);
            }
            Assert.True(10 * Math.Log10(together / apart) > -1, $"{clip.Name} loses {10 * Math.Log10(apart / together):0.0} dB");
        }
    }

    [Fact]
    public void One_disc_is_as_loud_as_the_other()
    {
        var loudness = MusicCatalogue.All.Where(clip => clip.Name.StartsWith("Ost")).Select(Loudness).ToArray();
        Assert.Equal(4, loudness.Length);
        Assert.InRange(loudness.Max() - loudness.Min(), 0, 1);

        // As ears weigh it: more above 1700 hertz, and moments that are 10 dB softer than the rest don't count.
        static double Loudness(SoundClip clip)
        {
            // The filter carries its state from sample to sample, so each side needs its own,
            // picked by even and odd index. ToArray lets the clip run through them just once.
            Filter[] ears = [new(1700), new(1700)];
            var moments = clip.Samples.Chunk(SoundClip.Rate * 4 / 5).Select(moment => moment.Index().Average(sample =>
                Math.Pow(sample.Item + 0.58 * ears[sample.Index % 2].Split(sample.Item).High, 2))).ToArray();
            return 10 * Math.Log10(moments.Where(moment => moment > 0.1 * moments.Average()).Average());
        }
    }

    [Fact]
    public void Names_are_unique()
    {
        var names = SoundCatalogue.All.Concat(MusicCatalogue.All).Select(clip => clip.Name).ToArray();
        // Sounds and music are checked as one list, so a track may not share its name with a sound
        // either.
        Assert.Equal(names.Distinct(), names);
    }

    [Fact]
    public void The_same_seed_gives_the_same_samples()
    {
        Assert.Equal(Make(1), Make(1));
        // Without this, a builder that ignored its seed would pass.
        Assert.NotEqual(Make(1), Make(2));

        static float[] Make(int seed) => new SoundBuilder(0.1, seed).Strike(0, Timbres.Tin, 500).Spring(0, 0.01, 0.8).Room(0.1).Finish(0.5);
    }

    /// <summary>The square root of the energy of its loudest 0.2 s.</summary>
    private static double LoudestMoment(string name) => Math.Sqrt(
        SoundCatalogue.All.Single(clip => clip.Name == name).Samples.Chunk(SoundClip.Rate / 5).Max(part => part.Sum(sample => (double)sample * sample)));
}
