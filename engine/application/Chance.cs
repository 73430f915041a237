#pragma warning disable RS0030 // The only place that may.
namespace Quarnvale.Engine;

/// <summary>The one generator without a seed of the game's own: for looks, and for whatever must be fresh at each start.</summary>
public static class Chance
{
    private static Random random = new();

    static Chance() => StaticState.OnReset(() => random = new());

    /// <summary>Makes what follows repeatable.</summary>
    public static void Seed(int seed) => random = new(seed);

    /// <summary>0 to just below 1.</summary>
    public static float Value => random.NextSingle();

    public static float Range(float from, float to) => from + (to - from) * random.NextSingle();

    /// <summary>A whole number from <paramref name="from"/> to just below <paramref name="below"/>.</summary>
    public static int Range(int from, int below) => random.Next(from, below);
}
