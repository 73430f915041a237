namespace Quarnvale;

/// <summary>How charms show themselves on screens: to either side, so that flat ones never turn their blank backs.</summary>
public static class Sway
{
    /// <summary>A swing there and back takes four seconds.</summary>
    private const float DegreesPerSecond = 90;

    /// <summary>The angles that a charm has now, when it turns so many degrees at most.</summary>
    public static Vector3 Now(float widest) => new(0, widest * Util.AngleSin(DegreesPerSecond * Tick.PassedTime), 0);
}
