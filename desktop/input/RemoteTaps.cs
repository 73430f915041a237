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

    /// <summary>The pointer got where it is by a tap.</summary>
    private bool hasTapped;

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
            (Place, IsTapping) = (place, hasTapped);
        return IsTapping ? default : turn;
    }

    /// <summary>Holds a leap's turn back until a click makes it a tap, or none comes.</summary>
    private Vector2 Weigh(Vector2 way, Vector2 turn, bool clicks, float seconds)
    {
        // After a tap, any movement may lead to the next one.
        var (leastRest, leastLeap) = hasTapped ? (0, 0) : (LeastRest, LeastLeap);
        var mayLeadToTap = secondsStill > leastRest && way.Length() > leastLeap;
        var isStill = way == default;
        secondsStill = isStill ? secondsStill + seconds : 0;
        secondsSinceLeap += seconds;
        if (leap is null && mayLeadToTap)
            (leap, secondsSinceLeap) = (turn, 0);
        else if (leap is { } held && (!isStill || secondsSinceLeap > MostSecondsToClick))
            (turn, leap, hasTapped) = (turn + held, null, false);
        else
            hasTapped &= isStill;
        if (leap is not null && clicks)
            (leap, hasTapped) = (null, true);
        return leap is null ? turn : default;
    }
}
