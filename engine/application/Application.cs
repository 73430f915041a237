namespace Quarnvale.Engine;

/// <summary>The running program: its host, its data folder and its end.</summary>
public static class Application
{
    /// <summary>After so many seconds the end comes, whatever still holds it back.</summary>
    public const double LongestHold = 5;

    private static readonly List<Func<bool>> CloseHolders = [];

    private static double held;

    static Application() => StaticState.OnReset(() =>
    {
        CloseHolders.Clear();
        Quitting = null;
        (Host, DataFolder, IsQuitting, HasQuit, held) = (new NoHost(), "", false, false, 0);
    });

    /// <summary>Once, when nothing holds the end back any more.</summary>
    public static event Action? Quitting;

    public static IHost Host { get; set; } = new NoHost();

    /// <summary>In pixels, and never 0: whoever turns places into fractions divides by it.</summary>
    public static Vector2 WindowSize => new(Math.Max(1, Host.WindowWidth), Math.Max(1, Host.WindowHeight));

    /// <summary>Where the player's files lie.</summary>
    public static string DataFolder { get; set; } = "";

    public static string Version => typeof(Application).Assembly.GetName().Version?.ToString(3) ?? "";

    /// <summary>The end was asked for; it comes when every holder is done.</summary>
    public static bool IsQuitting { get; private set; }

    /// <summary>The host stops after this frame.</summary>
    public static bool HasQuit { get; private set; }

    /// <summary>Asks for the end, as closing the window does.</summary>
    public static void Quit() => IsQuitting = true;

    /// <summary>While the end is asked for, <paramref name="isBusy"/> is asked once a frame and holds it back for a few seconds at most.</summary>
    public static void HoldCloseWhile(Func<bool> isBusy) => CloseHolders.Add(isBusy);

    /// <summary>The host calls it after each frame.</summary>
    public static void EndIfDue()
    {
        if (!IsQuitting || HasQuit)
            return;
        held += Clock.UnscaledDelta;
        if (held < LongestHold && IsHeld())
            return;
        HasQuit = true;
        FrameTasks.Quit();
        // One by one: what fails must not keep the others from saving.
        foreach (var listener in Delegate.EnumerateInvocationList(Quitting))
        {
            try
            {
                listener();
            }
            catch (Exception exception)
            {
                Log.Exception("Application.Quitting", exception);
            }
        }
    }

    private static bool IsHeld()
    {
        for (var i = CloseHolders.Count - 1; i >= 0; i--)
        {
            try
            {
                if (CloseHolders[i]())
                    return true;
            }
            catch (Exception exception)
            {
                // It won't do better in the next frame.
                Log.Exception("Application.HoldCloseWhile", exception);
                CloseHolders.RemoveAt(i);
            }
        }
        return false;
    }
}
