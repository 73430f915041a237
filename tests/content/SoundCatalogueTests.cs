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
            var peak = samples.Max(sample => Math.Abs((int)sample)) / (double)short.MaxValue;
            Assert.True(peak is > 0.05 and < 0.95, $"{clip.Name} has its loudest moment at {peak}");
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
            var seam = Enumerable.Range(frames - 2, 3).Max(Bend);
            var usual = Enumerable.Range(0, 100_000).Select(i => Bend(i * 31)).Order().ElementAt(99_000);
            Assert.True(seam <= usual, $"{clip.Name} bends by {seam} at its seam, seldom more than {usual} elsewhere");

            int Bend(int frame) => Math.Abs(Left(frame) - 2 * Left(frame + 1) + Left(frame + 2));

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
        string[] stair = ["NoWin", "Scored", "ScoredWithJackpot", "SpinWin", "Jackpot"];
        var loudness = stair.Select(name => LoudestMoment("SoundSlotMachine" + name)).ToArray();
        Assert.Equal(loudness.Order(), loudness);
        Assert.True(loudness[^1] > 4 * loudness[0]);

        // The square root of the energy of its loudest 0.2 s.
        static double LoudestMoment(string name) => Math.Sqrt(
            SoundCatalogue.All.Single(clip => clip.Name == name).Samples.Chunk(SoundClip.Rate / 5).Max(part => part.Sum(sample => (double)sample * sample)));
    }

    [Fact]
    public void Names_are_unique()
    {
        var names = SoundCatalogue.All.Concat(MusicCatalogue.All).Select(clip => clip.Name).ToArray();
        Assert.Equal(names.Distinct(), names);
    }

    [Fact]
    public void The_same_seed_gives_the_same_samples()
    {
        Assert.Equal(Make(1), Make(1));
        Assert.NotEqual(Make(1), Make(2));

        static float[] Make(int seed) => new SoundBuilder(0.1, seed).Strike(0, Timbres.Tin, 500).Spring(0, 0.01, 0.8).Room(0.1).Finish(0.5);
    }
}
