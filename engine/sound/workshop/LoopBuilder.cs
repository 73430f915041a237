namespace Quarnvale.Engine;

/// <summary>
/// A piece of music that goes round for ever. What rings past the end sounds on at the beginning, so there is no seam to hide.
/// Times are in beats.
/// </summary>
/// <example><code>
/// loop.Play("D5 - A4 . | (F5) - - . | D3+A3 - - -", MusicBox, loudness: 0.4);
/// </code></example>
public sealed class LoopBuilder(int beats, double beatsPerMinute, int seed = 0)
{
    /// <summary>No blow falls on the seam itself.</summary>
    private const double FirstNote = 0.01;

    private readonly float[] stereo = new float[SoundClip.FramesIn(beats * 60 / beatsPerMinute) * 2];
    private readonly double secondsPerBeat = 60 / beatsPerMinute;
    private int drawn;

    /// <summary>Makes one note: its height, its length as written, and a seed of its own.</summary>
    public delegate SoundBuilder Instrument(double hertz, double seconds, int seed);

    /// <summary>Makes a whole phrase, for what can't begin anew with each note.</summary>
    public delegate SoundBuilder Singer(IReadOnlyList<Note> phrase, int seed);

    private int Frames => stereo.Length / 2;

    /// <summary>
    /// Plays a line of notes, one word a step: <c>D4</c>, <c>F#3</c>, <c>Bb2</c>; <c>D4+F4</c> together; <c>(D4)</c> softly;
    /// <c>-</c> the note goes on; <c>.</c> silence; <c>|</c> only helps the eye. A line that is shorter than the loop repeats.
    /// </summary>
    /// <param name="step">Beats for each word.</param>
    /// <param name="side">-1 is left, 1 right.</param>
    /// <param name="looseness">Up to so many beats early or late.</param>
    /// <param name="until">No note begins from this beat on, so that a piece can also end.</param>
    public LoopBuilder Play(
        string line,
        Instrument instrument,
        double loudness,
        double step = 1,
        double side = 0,
        double looseness = 0,
        double until = double.PositiveInfinity)
    {
        var made = new Dictionary<(string, double), SoundBuilder>();
        foreach (var (beat, names, length, share) in Read(line, step, until))
        {
            var at = Loosely(beat, looseness);
            foreach (var name in names)
            {
                if (!made.TryGetValue((name, length), out var note))
                    made[(name, length)] = note = instrument(Hertz(name), length * secondsPerBeat, seed + made.Count);
                Add(at, note, loudness * share, side);
            }
        }
        return this;
    }

    /// <summary>Sings a line, one note at a time. What stands between two rests is one phrase.</summary>
    /// <inheritdoc cref="Play"/>
    public LoopBuilder Sing(
        string line,
        Singer singer,
        double loudness,
        double step = 1,
        double side = 0,
        double looseness = 0,
        double until = double.PositiveInfinity)
    {
        var phrases = new List<(double Beat, List<Note> Notes)>();
        var end = -1.0;
        foreach (var (beat, names, length, share) in Read(line, step, until))
        {
            if (beat > end)
                phrases.Add((beat, []));
            phrases[^1].Notes.Add(new(Hertz(names[0]), length * secondsPerBeat, share));
            end = beat + length;
        }
        foreach (var (beat, notes) in phrases)
            Add(Loosely(beat, looseness), singer(notes, seed), loudness, side);
        return this;
    }

    /// <summary>One sound at one moment.</summary>
    public LoopBuilder Add(double beat, SoundBuilder sound, double loudness, double side = 0)
    {
        var start = (int)((Math.Round(beat * secondsPerBeat * SoundClip.Rate) + Frames) % Frames);
        var (left, right) = ((float)(loudness * Math.Min(1, 1 - side)), (float)(loudness * Math.Min(1, 1 + side)));
        for (var i = 0; i < sound.Samples.Length; i++)
        {
            var frame = (start + i) % Frames;
            stereo[2 * frame] += sound.Samples[i] * left;
            stereo[2 * frame + 1] += sound.Samples[i] * right;
        }
        return this;
    }

    /// <summary>Air that never stops, rising and sinking a whole number of times in the loop.</summary>
    public LoopBuilder Air(double hertz, double sharpness, double loudness, int swells)
    {
        for (var ear = 0; ear < 2; ear++)
        {
            var filter = new Filter(hertz, sharpness);
            // The first round only brings the filter to where the loop ends.
            for (var i = -SoundClip.Rate; i < Frames; i++)
            {
                var band = filter.Split(2 * Noise.White((i + Frames) % Frames, ear + 2, seed) - 1).Band;
                if (i >= 0)
                    stereo[2 * i + ear] += (float)(band * loudness * (0.6 - 0.4 * Math.Cos(Math.Tau * ((double)swells * i / Frames + 0.13 * ear))));
            }
        }
        return this;
    }

    /// <summary>A room around everything so far.</summary>
    public LoopBuilder Room(double size)
    {
        const double LongestEcho = 4;
        var room = new Reverb((float)size);
        // What the end of the loop leaves to its beginning.
        room.Process(stereo[^Math.Min(stereo.Length, 2 * SoundClip.FramesIn(LongestEcho))..], (float)size);
        room.Process(stereo, (float)size);
        return this;
    }

    /// <summary>The finished samples, left and right in turn, with the loudest moment at <paramref name="peak"/>.</summary>
    public float[] Finish(double peak)
    {
        var factor = (float)(peak / stereo.Max(Math.Abs));
        for (var i = 0; i < stereo.Length; i++)
            stereo[i] *= factor;
        return stereo;
    }

    /// <summary>A4 is 440.</summary>
    public static double Hertz(string name)
    {
        ReadOnlySpan<int> steps = [9, 11, 0, 2, 4, 5, 7];
        var semitone = steps[name[0] - 'A'] + name.Count(letter => letter == '#') - name.Count(letter => letter == 'b');
        return 440 * Math.Pow(2, (semitone - 9) / 12.0 + (name[^1] - '4'));
    }

    /// <summary>The notes of a line: when each begins, how long it lasts, both in beats, and how loud it is beside the others.</summary>
    private IEnumerable<(double Beat, string[] Names, double Length, double Share)> Read(string line, double step, double until)
    {
        var words = line.Split([' ', '|', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i * step < Math.Min(beats, until); i++)
        {
            var word = words[i % words.Length];
            if (word is "-" or ".")
                continue;
            var length = 1;
            while (length < words.Length && words[(i + length) % words.Length] == "-")
                length++;
            yield return (i * step, word.Trim('(', ')').Split('+'), length * step, word[0] == '(' ? 0.45 : 1);
        }
    }

    private double Loosely(double beat, double looseness) =>
        Math.Max(FirstNote, beat + looseness * (2 * Noise.White(drawn++, 1, seed) - 1));

    /// <param name="Loudness">Beside the others of its line.</param>
    public readonly record struct Note(double Hertz, double Seconds, double Loudness);
}
