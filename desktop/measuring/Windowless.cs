/*
 * Prints the speed of a game without a window, then of spins, pattern searches, run records and
 * restocking. Measure keeps one HeadlessGame for all of it, so each step finds what the earlier
 * ones left behind. Spins come before SearchFullGrid, which overwrites the machine's grid with one
 * symbol.
 */
using System.Diagnostics;
using System.Globalization;

namespace Quarnvale.Desktop;

/// <summary>Plays without a window, as tests do, and prints how much faster than life that is, and how long single things take.</summary>
internal static class Windowless
{
    private const int Saves = 201;

    public static void Measure(double seconds)
    {
        using var game = HeadlessGame.Start();
        // Not timed: it takes the start and much of the compiling out of the run below. There, 60
        // seconds played in half a second print 120 : 1.
        game.Run(seconds);
        var begin = Stopwatch.GetTimestamp();
        game.Run(seconds);
        Print($"game time to real time: {seconds / Stopwatch.GetElapsedTime(begin).TotalSeconds:0} : 1");

        var (spins, bytes) = SpinFigures.Play(game);
        Print($"spins a second: {spins:0} 1/s");
        Print($"memory taken by a spin: {bytes / 1024:0.0} KB");
        Print($"search for patterns: {SpinFigures.SearchFullGrid():0.0} us");

        var progress = Data.GameData.inst!;
        var record = "";
        // Has to come before Read, which parses the record that the last Write left.
        Print($"run record written: {MedianTime(Write):0.###} ms");
        Print($"run record read: {MedianTime(Read):0.###} ms");
        Print($"store restocked: {MedianTime(Restock):0.###} ms");

        static void Restock() => StoreCapsuleScript.Restock(
            isFirstRestockOfDeadline: false, refreshPlacement: true, null, isLoadingFromFile: false, saveAfterRestock: false);

        void Write()
        {
            progress.gameplayData.Save_Prepare();
            record = PlatformDataMaster.ToJson(progress.gameplayData);
        }

        void Read() => PlatformDataMaster.FromJson<GameplayData>(record, out _)!.Load_Format();
    }

    private static double MedianTime(Action action)
    {
        var times = new double[Saves];
        foreach (ref var time in times.AsSpan())
        {
            var begin = Stopwatch.GetTimestamp();
            action();
            time = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        }
        // Sorted, 100 of the 201 times lie on either side of index 100, so a few slow first runs
        // don't count.
        Array.Sort(times);
        return times[Saves / 2];
    }

    /// <summary>
    /// Taking a FormattableString leaves the formatting to this method; a string would arrive with
    /// the system's own decimal sign.
    /// </summary>
    private static void Print(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));
}
