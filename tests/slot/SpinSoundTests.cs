namespace Quarnvale.Tests;

/// <summary>What somebody hears of a spin who doesn't look, in the mix that goes to the loudspeakers.</summary>
public sealed class SpinSoundTests
{
    private const int Moment = SoundClip.Rate / 100;

    [Fact]
    public void Each_of_the_five_reels_is_heard_to_stop()
    {
        foreach (var clip in SoundCatalogue.All.Where(clip => clip.Name.StartsWith("SoundSlot")))
            _ = clip.Samples;
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        game.BeginRound();
        var mixer = new Mixer();
        Audio.Mixer = mixer;
        GameplayData.SpinConsume();
        Round.Machine.Spin();
        // The lever has been pulled, and the reels turn.
        Hear(0.7);
        var heard = Hear(1.3);
        Assert.Equal(SlotMachineScript.State.spinning, SlotMachineScript.StateGet());

        var (stops, last) = (0, 0);
        for (var i = 3; i < heard.Length; i++)
        {
            if (heard[i] < 10 * heard[(i - 3)..(i - 1)].Max() || i - last < 4)
                continue;
            stops++;
            last = i;
        }
        Assert.Equal(5, stops);

        // Energy of each moment; twice the difference between neighbours leaves what is bright.
        double[] Hear(double seconds)
        {
            var samples = new List<float>();
            var frame = new float[SoundClip.Rate / 60 * 2];
            for (var left = (int)(seconds * 60); left > 0; left--)
            {
                game.Step();
                mixer.Mix(frame);
                samples.AddRange(frame.Where((_, i) => i % 2 == 0));
            }
            var bright = samples.Zip(samples.Skip(1), samples.Skip(2)).Select(near => near.First - 2 * near.Second + near.Third);
            return [.. bright.Chunk(Moment).Select(part => part.Sum(value => (double)value * value))];
        }
    }
}
