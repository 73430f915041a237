using System.Diagnostics;

namespace Quarnvale.Desktop;

/// <summary>Every sound and track as a file, to be listened to and measured.</summary>
internal static class SoundSheet
{
    public static void Save(string folder)
    {
        Directory.CreateDirectory(folder);
        Console.WriteLine($"{"name",-40}{"seconds",9}{"peak",7}{"loudness",10}{"made in",10}");
        foreach (var clip in SoundCatalogue.All.Concat(MusicCatalogue.All))
        {
            var start = Stopwatch.GetTimestamp();
            var samples = clip.Samples;
            var time = Stopwatch.GetElapsedTime(start);
            var peak = samples.Max(sample => Math.Abs((int)sample)) / (double)short.MaxValue;
            Console.WriteLine($"{clip.Name,-40}{clip.Length,9:0.00}{peak,7:0.00}{LoudestMoment(clip),7:0.0} dB{time.TotalMilliseconds,7:0} ms");
            WavFile.Save(Path.Combine(folder, clip.Name + ".wav"), clip);
        }
    }

    /// <summary>Over 50 ms, as ears judge it; two sounds of the same kind should be close.</summary>
    private static double LoudestMoment(SoundClip clip)
    {
        var moment = SoundClip.Rate / 20 * clip.Channels;
        var loudest = clip.Samples.Chunk(moment).Max(part => part.Sum(sample => (double)sample * sample) / moment);
        return 10 * Math.Log10(loudest / ((double)short.MaxValue * short.MaxValue));
    }
}
