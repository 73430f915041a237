namespace Quarnvale.Engine;

/// <summary>Irregularity that is the same every time.</summary>
public static class Noise
{
    /// <summary>0 to 1, unrelated from one whole number to the next.</summary>
    public static float White(int x, int y = 0, int seed = 0)
    {
        var bits = unchecked((uint)(x * 374761393 + y * 668265263 + seed * 974634217));
        bits = (bits ^ (bits >> 13)) * 1274126177u;
        bits ^= bits >> 16;
        bits *= 2246822519u;
        return ((bits ^ (bits >> 13)) & 0xffffff) / 16777216f;
    }

    /// <summary>0 to 1, soft hills one unit wide, without a seam after <paramref name="period"/> units.</summary>
    public static float Hills(float x, float y, int period, int seed = 0)
    {
        var (left, top) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (right, down) = (Ease(x - left), Ease(y - top));
        var upper = Mix(Corner(left, top), Corner(left + 1, top), right);
        var lower = Mix(Corner(left, top + 1), Corner(left + 1, top + 1), right);
        return Mix(upper, lower, down);

        float Corner(int cornerX, int cornerY) => White(Wrap(cornerX, period), Wrap(cornerY, period), seed);
    }

    private static float Ease(float part) => part * part * (3 - 2 * part);

    private static float Mix(float from, float to, float part) => from + (to - from) * part;

    internal static int Wrap(int value, int period) => (value % period + period) % period;
}
