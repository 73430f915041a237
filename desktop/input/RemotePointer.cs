using static Quarnvale.Desktop.X11;

namespace Quarnvale.Desktop;

/// <summary>
/// A mouse tells how far it moved. Remote desktops and the tablets of virtual machines tell the place where the pointer is instead, and the
/// window takes that for a movement. Or they move the pointer without a word. On X11, this finds out whether one is at work.
/// </summary>
public sealed partial class RemotePointer : IDisposable
{
    /// <summary>In pixels a second: the view makes a quarter turn.</summary>
    private const float PaceAtEdge = 720;

    /// <summary>Who leaves a remote desktop may leave the pointer at an edge.</summary>
    private const float MostSecondsAtEdge = 2;

    /// <summary>In pixels. A knock at the window's edge, there and back within a frame, moves the pointer less far untold.</summary>
    private const float LeastWay = 4;

    /// <summary>In pixels: a hand that clicks moves it by less.</summary>
    private const float LeastAim = 8;

    private float secondsAtEdge;

    /// <summary>A movement may be told a frame after the pointer went.</summary>
    private bool wentUntold;

    /// <summary>Where it was when a mouse, or the window, moved it last.</summary>
    private Vector2 start;

    /// <summary>Where it was before the window moved it: the player's hand is still there, and takes it back.</summary>
    private Vector2 hand;

    /// <summary>Until a mouse is moved, or the pointer leaps.</summary>
    public bool IsAtWork { get; private set; }

    /// <summary>Also when the pointer has only just gone without a word.</summary>
    public bool MayBeAtWork => IsAtWork || wentUntold;

    /// <summary>Since then the player has taken it somewhere. Before that it needn't lie where the game shows the cursor.</summary>
    public bool IsAimed { get; private set; }

    /// <summary>In pixels from the upper left corner.</summary>
    public Vector2 PlaceOnScreen { get; private set; }

    /// <summary>How far the pointer went.</summary>
    public Vector2 Way { get; private set; }

    /// <summary>The same, as far as it turns the view: not before a remote pointer is at work.</summary>
    public Vector2 Turn { get; private set; }

    /// <summary>To be told once a frame which movement the window tells, and whether it may be one that nobody made.</summary>
    public void Refresh(Vector2 told, bool leaps)
    {
        if (display == 0)
            return;
        var mayHaveBeenAtWork = MayBeAtWork;
        Refresh(told, leaps, AskForPlace());
        if (MayBeAtWork && !mayHaveBeenAtWork && IsLedByMouse())
            IsAtWork = wentUntold = false;
    }

    /// <summary>The same, with where the pointer is now, and for when no mouse is plugged in.</summary>
    public void Refresh(Vector2 told, bool leaps, Vector2 now)
    {
        (var from, PlaceOnScreen) = (PlaceOnScreen, now);
        Way = leaps ? default : now - from;
        Turn = IsAtWork ? Way : default;
        IsAtWork = !leaps && (told == default ? IsAtWork || wentUntold : IsPlace(told, from));
        wentUntold = !leaps && told == default && Vector2.Distance(now, from) > LeastWay;
        if (leaps && now != from)
            hand = from;
        if (!IsAtWork)
            secondsAtEdge = 0;
        IsAimed = IsAtWork && (IsAimed || Math.Min(Vector2.Distance(now, start), Vector2.Distance(now, hand)) > LeastAim);
        if (!IsAtWork && !wentUntold)
            start = now;
    }

    /// <summary>The window's edge stops the pointer, but a mouse would go on. To be asked once a frame.</summary>
    /// <param name="place">On the window.</param>
    public Vector2 GoOn(Vector2 place, Vector2 window, float seconds)
    {
        var middle = window / 2;
        var edge = Vector2.Truncate((place - middle) / (middle - Vector2.One));
        secondsAtEdge = edge == default ? 0 : secondsAtEdge + seconds;
        return secondsAtEdge > MostSecondsAtEdge ? default : edge * PaceAtEdge * seconds;
    }

    public void Dispose()
    {
        if (display != 0)
            XCloseDisplay(display);
    }

    /// <summary>One or more places, added up.</summary>
    private bool IsPlace(Vector2 told, Vector2 from)
    {
        var least = Vector2.Min(from, PlaceOnScreen) - Vector2.One;
        return told.X >= least.X && told.Y >= least.Y && Vector2.Distance(told, PlaceOnScreen) < Vector2.Distance(told, PlaceOnScreen - from);
    }
}
