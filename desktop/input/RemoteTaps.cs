namespace Quarnvale.Desktop;

/// <summary>
/// A finger on a tablet doesn't slide a remote pointer, nor do programs: it leaps, and clicks at once. Such a click means what lies under
/// the pointer, in the room too, and the way there turns no view.
/// </summary>
public sealed class RemoteTaps
{
    /// <summary>In pixels: a hand begins slower.</summary>
    private const float LeastLeap = 40;

    /// <summary>In seconds, before a leap. On a slow line a hand moves the pointer in jumps, too.</summary>
    private const float LeastRest = 0.5f;

    private const float MostSecondsToClick = 0.25f;

    /// <summary>How far the leap would turn the view, until it is known whether a click follows.</summary>
    private Vector2? leap;

    private float secondsSinceLeap;
    private float secondsStill = float.PositiveInfinity;
    private int framesSinceClick;
    private bool taps;

    /// <summary>Until the pointer is moved without a click.</summary>
    public bool IsTapping { get; private set; }

    /// <summary>Of the pointer. It may go on at once, but for the game it stays where it taps until the click has been told.</summary>
    public Vector2 Place { get; private set; }

    /// <summary>To be told once a frame where the pointer is, how far it went, and whether it clicks. Answers how far the view turns.</summary>
    /// <param name="turn">How far it would, if it weren't for taps.</param>
    public Vector2 Follow(Vector2 place, Vector2 way, Vector2 turn, bool clicks, float seconds)
    {
        turn = Weigh(way, turn, clicks, seconds);
        framesSinceClick = clicks ? 0 : framesSinceClick + 1;
        if (!IsTapping || framesSinceClick is 0 or > LateClicks.Frames)
            (Place, IsTapping) = (place, taps);
        return IsTapping ? default : turn;
    }

    private Vector2 Weigh(Vector2 way, Vector2 turn, bool clicks, float seconds)
    {
        var isStill = way == default;
        var hasRested = secondsStill > (taps ? 0 : LeastRest);
        secondsStill = isStill ? secondsStill + seconds : 0;
        secondsSinceLeap += seconds;
        if (leap is null && hasRested && way.Length() > (taps ? 0 : LeastLeap))
            (leap, secondsSinceLeap) = (turn, 0);
        else if (leap is { } held && (!isStill || secondsSinceLeap > MostSecondsToClick))
            (turn, leap, taps) = (turn + held, null, false);
        else
            taps &= isStill;
        if (leap is not null && clicks)
            (leap, taps) = (null, true);
        return leap is null ? turn : default;
    }
}
