using System.Diagnostics;
using System.Globalization;

namespace Quarnvale.Desktop;

/// <summary>Measures a run in the room; each figure is printed as one line of name, value and unit.</summary>
/// <param name="circumstance">Follows each name.</param>
internal sealed class Figures(double seconds, string circumstance)
{
    /// <summary>The room's first frames count as part of the way there.</summary>
    private const double SecondsOfArrival = 1;

    private readonly List<double> steps = [];
    private readonly List<double> drawings = [];
    private readonly List<double> frames = [];
    private readonly List<double> memory = [];
    private double firstPicture;
    private double longestOnTheWay;
    private bool hasSeenIntro;
    private double played;
    private TimeSpan processorAtHalf;
    private TimeSpan ownProcessorAtHalf;
    private int framesAtHalf;
    private long begin = Stopwatch.GetTimestamp();
    private long stepped;
    private long bytes;

    public bool AreDone { get; private set; }

    public void NoteStep()
    {
        stepped = Stopwatch.GetTimestamp();
        steps.Add(Stopwatch.GetElapsedTime(begin, stepped).TotalMilliseconds);
    }

    public void NoteDrawn()
    {
        drawings.Add(Stopwatch.GetElapsedTime(begin).TotalMilliseconds);
        memory.Add(GC.GetAllocatedBytesForCurrentThread() - bytes);
    }

    public void NoteShown()
    {
        // From the command on: ./play becomes this process.
        if (firstPicture == 0)
            firstPicture = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
        frames.Add(Stopwatch.GetElapsedTime(begin).TotalMilliseconds);
        hasSeenIntro |= Level.CurrentSceneIndex == Level.SceneIndex.Intro;
        if (hasSeenIntro && Level.CurrentSceneIndex != Level.SceneIndex.Intro && played < SecondsOfArrival)
            longestOnTheWay = Math.Max(longestOnTheWay, frames[^1]);
        if (Level.CurrentSceneIndex == Level.SceneIndex.Game)
            played += Clock.UnscaledDelta;
        if (framesAtHalf == 0 && played >= seconds / 2)
            (framesAtHalf, processorAtHalf, ownProcessorAtHalf) = (frames.Count, Environment.CpuUsage.TotalTime, OwnProcessorTime());
        AreDone = played >= seconds;
        bytes = GC.GetAllocatedBytesForCurrentThread();
        begin = Stopwatch.GetTimestamp();
    }

    public void Print()
    {
        Print("first picture", firstPicture, "s");
        Print("longest frame on the way into the room", longestOnTheWay / 1000, "s");
        Print("frame without drawing", Median(steps), "ms");
        // Waiting for the graphics card takes no processor time; where the processor draws, other threads do it.
        Print("frame with drawing calls", (OwnProcessorTime() - ownProcessorAtHalf).TotalMilliseconds / (frames.Count - framesAtHalf), "ms");
        Print("the same with waiting", Median(drawings), "ms");
        Print("the same on all threads", (Environment.CpuUsage.TotalTime - processorAtHalf).TotalMilliseconds / (frames.Count - framesAtHalf), "ms");
        Print("frames a second", 1000 / Median(frames), "1/s");
        Print("memory taken by a frame", Median(memory), "bytes");
        Print("resident memory", Process.GetCurrentProcess().WorkingSet64 / 1e6, "MB");
    }

    private void Print(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}{circumstance}: {value:0.###} {unit}"));

    /// <summary>Of the window's thread, which is the process's first one.</summary>
    private static TimeSpan OwnProcessorTime() =>
        Process.GetCurrentProcess().Threads.Cast<ProcessThread>().MinBy(thread => thread.Id)!.TotalProcessorTime;

    /// <summary>Of the second half: by then the game stands and the code is compiled.</summary>
    private double Median(List<double> values)
    {
        var late = values.Skip(framesAtHalf).Order().ToArray();
        return late[late.Length / 2];
    }
}
