namespace Quarnvale.Engine;

/// <summary>What a timed routine waits for at a <c>yield return</c>.</summary>
public readonly struct Wait
{
    private Wait(Kind what, double length = 0, Func<bool>? condition = null, Routine? other = null, IEnumerator<Wait>? nested = null)
    {
        What = what;
        Length = length;
        Condition = condition;
        Other = other;
        Nested = nested;
    }

    internal enum Kind
    {
        NextFrame,
        Seconds,
        Until,
        Other,
        Nested,
    }

    /// <summary>Go on in the next frame.</summary>
    public static Wait NextFrame => default;

    internal Kind What { get; }
    internal double Length { get; }
    internal Func<bool>? Condition { get; }
    internal Routine? Other { get; }
    internal IEnumerator<Wait>? Nested { get; }

    /// <summary>Game time; 0 means the next frame.</summary>
    public static Wait Seconds(double seconds) => new(Kind.Seconds, length: seconds);

    /// <summary>Asked once a frame, from the next frame on.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Until, condition: condition);

    /// <summary>Until a routine that runs by itself has ended; it goes on when this one is stopped.</summary>
    public static Wait For(Routine other) => new(Kind.Other, other: other);

    /// <summary>Runs another routine as a part of this one: it takes its first step at once, and ends when this one is stopped.</summary>
    public static Wait For(IEnumerator<Wait> nested) => new(Kind.Nested, nested: nested);
}
