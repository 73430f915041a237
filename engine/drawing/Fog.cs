namespace Quarnvale.Engine;

/// <summary>Distance fades to one colour between two distances, which may be negative. Interface has no fog.</summary>
public static class Fog
{
    static Fog() => StaticState.OnReset(Clear);

    public static Color Color { get; set; } = Color.Black;

    public static float Start { get; set; } = 12;

    public static float End { get; set; } = 38;

    private static void Clear() => (Color, Start, End) = (Color.Black, 12, 38);
}
