using System.Diagnostics;

namespace Quarnvale.Desktop;

/// <summary>How fast and how frugal the slot machine is, in a running game without a window.</summary>
internal static class SpinFigures
{
    /// <summary>Enough for every pooled thing to exist and for the code to be compiled.</summary>
    private const int FirstSpins = 100;

    private const int Spins = 200;

    /// <summary>The compiler takes some thousand to settle on its best code; the median lies beyond them.</summary>
    private const int Searches = 100001;

    private static SlotMachineScript Machine => SlotMachineScript.instance!;

    public static (double SpinsPerSecond, double BytesPerSpin) Play(HeadlessGame game)
    {
        GameplayData.SpinsLeftSet(FirstSpins + Spins + 1);
        Machine.TurnOn();
        game.RunUntil(IsIdle);
        for (var i = 0; i < FirstSpins; i++)
            Spin(game);

        var bytesWithoutWin = new List<long>(Spins);
        var begin = Stopwatch.GetTimestamp();
        for (var i = 0; i < Spins; i++)
        {
            var (coins, bytes) = (GameplayData.CoinsGet(), GC.GetAllocatedBytesForCurrentThread());
            Spin(game);
            if (GameplayData.CoinsGet() == coins)
                bytesWithoutWin.Add(GC.GetAllocatedBytesForCurrentThread() - bytes);
        }
        var seconds = Stopwatch.GetElapsedTime(begin).TotalSeconds;
        bytesWithoutWin.Sort();
        return (Spins / seconds, bytesWithoutWin[bytesWithoutWin.Count / 2]);
    }

    /// <summary>Median of a whole search, in microseconds, on a grid that shows one symbol.</summary>
    public static double SearchFullGrid()
    {
        foreach (var line in Machine.lines)
            Array.Fill(line, SymbolScript.Kind.bell);
        var times = new double[Searches];
        foreach (ref var time in times.AsSpan())
        {
            var search = Machine.PatternsCompute_Coroutine();
            var begin = Stopwatch.GetTimestamp();
            while (search.MoveNext()) { }
            time = Stopwatch.GetElapsedTime(begin).TotalMicroseconds;
        }
        Array.Sort(times);
        return times[Searches / 2];
    }

    private static void Spin(HeadlessGame game)
    {
        GameplayData.SpinConsume();
        Machine.Spin();
        game.RunUntil(IsIdle, atMostSeconds: 60);
    }

    /// <summary>Nobody is there to read: charms that unlock meanwhile would wait for their turn, and the machine for them.</summary>
    private static bool IsIdle()
    {
        if (DialogueScript.IsEnabled())
            DialogueScript.Close();
        return SlotMachineScript.StateGet() == SlotMachineScript.State.idle;
    }
}
