namespace Quarnvale;

/// <summary>Writes out what the band plays under a tune, from one chord name a bar: <c>Gm</c>, <c>Bb</c>, <c>D7</c>.</summary>
internal static class Harmony
{
    private static readonly string[] Names = ["C", "C#", "D", "D#", "E", "F", "F#", "G", "G#", "A", "A#", "B"];

    /// <param name="pattern">
    /// One bar: <c>1</c>, <c>3</c>, <c>5</c>, <c>7</c> that note of the chord, <c>*</c> all of it, <c>-</c> and <c>.</c> as in every line.
    /// </param>
    /// <param name="lowest">The notes lie in the octave from here up, so that the hands hardly move between chords.</param>
    internal static string Under(string chords, string pattern, string lowest)
    {
        var words = new List<string>();
        foreach (var chord in chords.Split([' ', '|', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries))
            foreach (var step in pattern.Split(' '))
                words.Add(step is "-" or "." ? step : string.Join('+', Notes(chord, step, lowest)));
        return string.Join(' ', words);
    }

    private static IEnumerable<string> Notes(string chord, string step, string lowest)
    {
        var rootLength = chord.Length > 1 && chord[1] is '#' or 'b' ? 2 : 1;
        var (root, kind) = (Number(chord[..rootLength]), chord[rootLength..]);
        var tones = new Dictionary<char, int> { ['1'] = 0, ['3'] = kind.StartsWith('m') ? 3 : 4, ['5'] = 7 };
        if (kind.EndsWith('7'))
            tones['7'] = 10;
        var bottom = Number(lowest[..^1]) + 12 * (lowest[^1] - '0');
        foreach (var tone in step == "*" ? tones.Keys : tones.Keys.Where(tone => tone == step[0]))
        {
            var note = bottom + (root + tones[tone] - bottom % 12 + 24) % 12;
            yield return Names[note % 12] + note / 12;
        }
    }

    private static int Number(string name) =>
        (Array.IndexOf(Names, name[..1]) + name.Count(letter => letter == '#') - name.Count(letter => letter == 'b') + 12) % 12;
}
