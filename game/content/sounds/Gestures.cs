namespace Quarnvale;

/// <summary>What the machines of the room do again and again, ready to be put into a sound.</summary>
internal static class Gestures
{
    /// <summary>Plays one note of a tune.</summary>
    internal delegate void Note(double at, double hertz);

    /// <summary>One word a step: <c>D5</c>, <c>D5+A5</c> together, <c>.</c> silence.</summary>
    internal static SoundBuilder Tune(this SoundBuilder sound, double at, string notes, double step, Note play)
    {
        foreach (var word in notes.Split(' '))
        {
            if (word != ".")
                foreach (var note in word.Split('+'))
                    play(at, LoopBuilder.Hertz(note));
            at += step;
        }
        return sound;
    }

    /// <summary>Something heavy reaches its stop, and the floor knows.</summary>
    internal static SoundBuilder Thud(this SoundBuilder sound, double at, double hertz, double force = 1) => sound
        .Strike(at, Timbres.Iron, hertz, 1.3 * force, contact: 0.003, pace: 1.6)
        .Strike(at + 0.001, Timbres.Wood, 1.9 * hertz, 1.2 * force, contact: 0.0012)
        .Tone(at, (1.2 * hertz, 0.6 * hertz), new(0.002, 0.01, 0.20), 0.7 * force);

    /// <summary>A relay pulls in: a dry click with a small rebound.</summary>
    internal static SoundBuilder Relay(this SoundBuilder sound, double at, double hertz = 900, double force = 1) => sound
        .Strike(at, Timbres.Wood, hertz, 0.8 * force)
        .Strike(at + 0.002, Timbres.Tin, 2.1 * hertz, 0.25 * force, pace: 3)
        .Strike(at + 0.013, Timbres.Wood, 0.8 * hertz, 0.3 * force);

    /// <summary>A steel bolt snaps into its notch: bright, short, and near.</summary>
    internal static SoundBuilder Latch(this SoundBuilder sound, double at, double hertz, double force = 1) => sound
        .Strike(at, Timbres.Iron, hertz, force, contact: 0.00025, pace: 7)
        .Strike(at, Timbres.Wood, 0.6 * hertz, 0.8 * force, contact: 0.0004)
        .Strike(at + 0.011, Timbres.Tin, 1.45 * hertz, 0.5 * force, contact: 0.0002, pace: 4);

    /// <summary>A hammer on a tuned brass bar over a wooden box.</summary>
    internal static SoundBuilder Chime(this SoundBuilder sound, double at, double hertz, double force = 1, double pace = 1) => sound
        .Strike(at, Timbres.Brass, hertz, 0.8 * force, contact: 0.0006, pace: pace)
        .Strike(at, Timbres.Tongue, hertz / 2, 0.25 * force, contact: 0.001, pace: 2 * pace)
        .Strike(at, Timbres.Wood, 1500, 0.25 * force);

    /// <summary>A small pipe of a barrel organ, with more wind than it needs.</summary>
    internal static SoundBuilder Pipe(this SoundBuilder sound, double at, double hertz, double seconds, double loudness = 0.3)
    {
        var swell = new Swell(0.025, 0.8 * seconds, 0.2 * seconds + 0.08);
        return sound.Tone(at, (0.985 * hertz, hertz, 0.03), swell, 0.55 * loudness, SoundBuilder.Wave.Triangle)
                    .Tone(at, (2.010 * hertz, 2.003 * hertz), swell, 0.22 * loudness)
                    .Tone(at, 3.010 * hertz, swell, 0.14 * loudness)
                    .Tone(at, 1.004 * hertz, swell, 0.12 * loudness)
                    .Breath(at, 2 * hertz, 6, new(0.01, 0.02, 0.9 * seconds), 0.12 * loudness);
    }

    /// <summary>Many coins within a time, most of them at its begin.</summary>
    internal static SoundBuilder Coins(this SoundBuilder sound, double at, double seconds, int count, double force = 0.3)
    {
        for (var coin = 0; coin < count; coin++)
        {
            var part = sound.Between(0, 1);
            sound.Strike(at + seconds * part * part, Timbres.Coin, sound.Between(2300, 4100), force * sound.Between(0.3, 1), contact: 0.0002, pace: 1.4);
        }
        return sound;
    }

    /// <summary>A pawl runs over teeth, each wait <paramref name="pace"/> times the one before.</summary>
    internal static SoundBuilder Ratchet(this SoundBuilder sound, double at, int teeth, double wait, double pace, Glide hertz, double force = 0.5)
    {
        for (var tooth = 0; tooth < teeth; tooth++, at += wait, wait *= pace)
            sound.Strike(at + sound.Between(0, 0.002), Timbres.Wood, hertz.At(tooth, teeth), force)
                 .Strike(at + 0.003, Timbres.Iron, 2.2 * hertz.At(tooth, teeth), 0.4 * force, pace: 6);
        return sound;
    }

    /// <summary>A throat behind a wall. Vowels: <see cref="Timbres.Ah"/>, <see cref="Timbres.Oo"/>, <see cref="Timbres.Ee"/>.</summary>
    internal static SoundBuilder Voice(this SoundBuilder sound, double at, Glide hertz, Timbre vowel, Swell swell, double loudness = 0.4)
    {
        var voice = new SoundBuilder(swell.Seconds + 0.05, (int)(1000 * at + hertz.From));
        voice.Tone(0, hertz, swell, 0.5, SoundBuilder.Wave.Saw)
             .Tone(0, (1.011 * hertz.From, 0.993 * hertz.To), swell, 0.28, SoundBuilder.Wave.Saw)
             .Breath(0, 1400, 0.6, swell, 0.08)
             .Through(vowel, 1, 6)
             .LowPass(3200);
        return sound.Add(at, voice, loudness / voice.Samples.Max(Math.Abs));
    }

    /// <summary>A sentence without words: one vowel a syllable, each at a height of its own, the last one lower.</summary>
    internal static SoundBuilder Babble(this SoundBuilder sound, double at, double hertz, int syllables, double seconds, double loudness = 0.4)
    {
        ReadOnlySpan<Timbre> vowels = [Timbres.Ah, Timbres.Oo, Timbres.Ee];
        for (var syllable = 0; syllable < syllables; syllable++)
        {
            var length = seconds * sound.Between(0.7, 1.2);
            var height = hertz * (syllable == syllables - 1 ? 0.84 : sound.Between(0.92, 1.15));
            sound.Breath(at, 2600, 1.2, new(0.005, 0.01, 0.03), 0.12 * loudness)
                 .Voice(at + 0.01, (height, 0.94 * height), vowels[(int)sound.Between(0, 2.99)], new(0.15 * length, 0.45 * length, 0.40 * length), loudness);
            at += length;
        }
        return sound;
    }

    /// <summary>Electricity where there should be none.</summary>
    internal static SoundBuilder Sparks(this SoundBuilder sound, double at, double seconds, int count, double force = 0.5)
    {
        for (var spark = 0; spark < count; spark++)
        {
            var start = at + seconds * sound.Between(0, 1);
            var strength = force * sound.Between(0.2, 1);
            sound.Breath(start, (7000, 2600), 0.7, new(0.0004, 0.001, 0.018), strength)
                 .Strike(start, Timbres.Wood, sound.Between(1500, 3200), 0.6 * strength);
        }
        return sound;
    }
}
