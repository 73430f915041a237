namespace Quarnvale;

internal static class SoundRecipe
{
    /// <summary>
    /// One line of a table. The name is also the seed, so a sound keeps its samples when others change.
    /// </summary>
    /// <param name="peak">Its loudest moment. Small things stay below 0.5, blows that shake the room go up to 0.9.</param>
    internal static SoundClip Row(string name, double seconds, double peak, Action<SoundBuilder> recipe, int takes = 1) =>
        new(name, seconds, channels: 1, () => Make(seconds, peak, recipe, SeedOf(name)))
        {
            OtherTakes = [.. Enumerable.Range(1, takes - 1).Select(take =>
                new SoundClip(name, seconds, channels: 1, () => Make(seconds, peak, recipe, SeedOf(name) + take)))],
        };

    private static float[] Make(double seconds, double peak, Action<SoundBuilder> recipe, int seed)
    {
        var sound = new SoundBuilder(seconds, seed);
        recipe(sound);
        return sound.Finish(peak);
    }

    private static int SeedOf(string name) => name.Aggregate(17, (seed, letter) => unchecked(seed * 31 + letter));
}
