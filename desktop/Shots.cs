using System.Diagnostics;

namespace Quarnvale.Desktop;

/// <summary>Pictures that the command line asked for.</summary>
internal sealed class Shots(List<(string File, double After)> wanted)
{
    private readonly long start = Stopwatch.GetTimestamp();
    private readonly bool wereAny = wanted.Count > 0;

    /// <summary>All are saved; never when none was asked for.</summary>
    public bool AreDone => wereAny && wanted.Count == 0;

    public void SaveDue(GameWindow window)
    {
        for (var i = wanted.Count - 1; i >= 0; i--)
        {
            if (Stopwatch.GetElapsedTime(start).TotalSeconds < wanted[i].After)
                continue;
            window.SavePicture(wanted[i].File);
            wanted.RemoveAt(i);
        }
    }
}
