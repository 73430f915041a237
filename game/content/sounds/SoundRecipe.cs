namespace Quarnvale;

internal static class SoundRecipe
{
    /// <summary>
    /// One line of a table. The name is also the seed, so a sound keeps its samples when others change.
    /// </summary>
    /// <param name="peak">Its loudest moment. Small things stay below 0.5, blows that shake the room go up to 0.9.</param>
    internal static SoundClip Row(string name, double seconds, double peak, Action<SoundBuilder> recipe) =>
        new(name, seconds, channels: 1, () =>
        {
            var sound = new SoundBuilder(seconds, SeedOf(name));
            recipe(sound);
            return sound.Finish(peak);
        });

    private static int SeedOf(string name) => name.Aggregate(17, (seed, letter) => unchecked(seed * 31 + letter));
}
