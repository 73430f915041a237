using System.Diagnostics;
using System.Globalization;

namespace Quarnvale.Desktop;

/// <summary>Plays without a window, as tests do, and prints how much faster than life that is.</summary>
internal static class Windowless
{
    public static void Measure(double seconds)
    {
        using var game = HeadlessGame.Start();
        game.Run(seconds);
        var begin = Stopwatch.GetTimestamp();
        game.Run(seconds);
        var ratio = seconds / Stopwatch.GetElapsedTime(begin).TotalSeconds;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"game time to real time: {ratio:0} : 1"));
    }
}
