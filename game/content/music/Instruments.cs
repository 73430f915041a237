namespace Quarnvale;

/// <summary>The band that somebody left in the valley: a comb with bent teeth, a pipe organ with wet lungs, a washtub.</summary>
internal static class Instruments
{
    /// <summary>Two teeth a note, and every one is a little off in its own way.</summary>
    internal static SoundBuilder MusicBox(double hertz, double seconds, int seed)
    {
        var note = new SoundBuilder(3.2, seed);
        var tooth = hertz * note.Between(0.996, 1.004);
        return note.Strike(0.000, Timbres.Comb, tooth, 0.9, contact: 0.0001, pace: Math.Sqrt(hertz / 900) * 0.45)
                   .Strike(0.000, Timbres.Comb, tooth * 1.003, 0.35, contact: 0.0001, pace: 0.5)
                   .Strike(0.002, Timbres.Wood, 1900, 0.05)
                   .Fade(0.0005, 0.3);
    }

    /// <summary>Air first, then the tone, never quite steady.</summary>
    internal static SoundBuilder Pipe(double hertz, double seconds, int seed)
    {
        var note = new SoundBuilder(seconds + 2, seed);
        var swell = new Swell(Math.Min(1.2, seconds * 0.4), seconds * 0.5, seconds * 0.5 + 0.8);
        return note.Tone(0, (hertz * 0.998, hertz), swell, 0.5)
                   .Tone(0, (hertz * 2.003, hertz * 1.998), swell, 0.16)
                   .Tone(0, hertz * 3.001, swell, 0.08)
                   .Tone(0, hertz * 1.004, swell, 0.16, SoundBuilder.Wave.Triangle)
                   .Breath(0, hertz * 2, 12, swell, 0.05)
                   .Breath(0, 900, 0.8, swell with { Rise = 0.2 }, 0.01);
    }

    /// <summary>A rope on an upturned tub. Only the pluck slides; the note is what all the others stand on.</summary>
    internal static SoundBuilder Tub(double hertz, double seconds, int seed) => new SoundBuilder(1.9, seed)
        .Tone(0, hertz, new(0.006, 0.02, 1.7), 0.9)
        .Tone(0, hertz * 2, new(0.004, 0, 0.6), 0.30, SoundBuilder.Wave.Triangle)
        .Tone(0, (hertz * 3, hertz * 2), new(0.003, 0, 0.08), 0.25)
        .Strike(0, Timbres.Wood, 130, 0.5, contact: 0.002)
        .Fade(0.001, 0.1);

    /// <summary>The clockwork that drives it all. The note only says how big the wheel is.</summary>
    internal static SoundBuilder Wheel(double hertz, double seconds, int seed) => new SoundBuilder(0.3, seed)
        .Strike(0.000, Timbres.Wood, hertz, 0.8)
        .Strike(0.006, Timbres.Tin, hertz * 2.7, 0.12);

    /// <summary>Voices behind a wall, or wind that has learnt vowels.</summary>
    internal static SoundBuilder Choir(double hertz, double seconds, int seed)
    {
        var note = new SoundBuilder(seconds + 3, seed);
        var swell = new Swell(seconds * 0.45, seconds * 0.25, seconds * 0.3 + 2.8);
        // One of them holds the note, or it would get lost whenever the others disagree.
        note.Tone(0, hertz, swell, 0.45, SoundBuilder.Wave.Saw);
        for (var voice = 0; voice < 3; voice++)
            note.Tone(0, (hertz * note.Between(0.993, 1.007), hertz * note.Between(0.995, 1.005)), swell, 0.17, SoundBuilder.Wave.Saw);
        return note.LowPass((380, 620), 1.6).LowPass(1500);
    }

    /// <summary>A big bell under water.</summary>
    internal static SoundBuilder Bell(double hertz, double seconds, int seed) => new SoundBuilder(7, seed)
        .Bent(0, hertz, 1.41, 2.2, new(0.008, 0, 6.5), 0.5)
        .Bent(0, hertz * 2.003, 2.76, 0.9, new(0.004, 0, 3.0), 0.2)
        .Tone(0, hertz * 0.5, new(0.05, 0, 6.5), 0.35)
        .LowPass((2600, 500));

    /// <summary>A squeeze-box with a patched lung: two reeds a note, and they don't agree.</summary>
    internal static SoundBuilder Bellows(double hertz, double seconds, int seed)
    {
        var note = new SoundBuilder(seconds + 0.4, seed);
        var swell = new Swell(0.05, 0.7 * seconds, 0.3 * seconds + 0.15);
        return note.Tone(0, 0.997 * hertz, swell, 0.34, SoundBuilder.Wave.Saw)
                   .Tone(0, 1.004 * hertz, swell, 0.34, SoundBuilder.Wave.Saw)
                   .Tone(0, hertz / 2, swell, 0.16, SoundBuilder.Wave.Triangle)
                   .Breath(0, 1800, 0.7, new(0.02, 0, 0.10), 0.03)
                   .LowPass(Math.Min(1900, 4 * hertz))
                   .LowPass(3000);
    }

    /// <summary>
    /// A saw between the knees, a bow across its back. It is one blade: it slides from note to note, and rings on after the last.
    /// </summary>
    internal static SoundBuilder Saw(IReadOnlyList<LoopBuilder.Note> phrase, int seed)
    {
        // The knee shakes the blade, on every note alike and as fast as a leg does by itself. Who plays alone bends it by half a
        // semitone to each side; a third still agrees with the music box, which often has the same tune.
        const double ShakesASecond = 5.2;
        const double Width = 0.33 / 12;
        const double Ringing = 2;
        // It shakes when the note is found; and shortly before the next one the bow turns.
        var (noteIsFound, bowTurns) = (SoundClip.FramesIn(0.20), SoundClip.FramesIn(0.14));
        var sound = new SoundBuilder(phrase.Sum(note => note.Seconds) + Ringing, seed);
        // In octaves. The first note is looked for from a semitone below.
        var height = Math.Log2(phrase[0].Hertz) - 1 / 12.0;
        var (width, loudness, phase, i) = (0.0, 0.0, 0.0, 0);
        foreach (var note in phrase.Append(phrase[^1] with { Seconds = Ringing, Loudness = 0 }))
        {
            sound.Breath((double)i / SoundClip.Rate, 3 * note.Hertz, 5, new(0.05, 0.6 * note.Seconds, 0.3 * note.Seconds), 0.02 * note.Loudness);
            var length = SoundClip.FramesIn(note.Seconds);
            for (var passed = 0; passed < length && i < sound.Samples.Length; passed++, i++)
            {
                var bow = passed < length - bowTurns ? note.Loudness : 0;
                height = Near(height, Math.Log2(note.Hertz), 0.025);
                width = Near(width, passed < noteIsFound ? 0 : Width, 0.15);
                loudness = Near(loudness, bow, bow > loudness ? 0.20 : 0.40);
                phase += Math.Tau * Math.Pow(2, height + width * Math.Sin(Math.Tau * ShakesASecond * i / SoundClip.Rate)) / SoundClip.Rate;
                sound.Samples[i] += (float)(loudness * (0.54 * Math.Sin(phase) + 0.10 * Math.Sin(2 * phase) + 0.05 * Math.Sin(3 * phase)));
            }
        }
        return sound.Fade(0.001, 0.5);

        // Two thirds of the way in so many seconds.
        static double Near(double value, double goal, double seconds) => value + (goal - value) / (seconds * SoundClip.Rate);
    }
}
