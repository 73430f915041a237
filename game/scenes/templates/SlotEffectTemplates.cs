/*
 * Holds the templates for the particle bursts of scoring symbols. The list is filled once, when
 * the class is first used, but a template carries only a name and a function, so the game object
 * is built when that function runs.
 */
namespace Quarnvale;

/// <summary>What bursts from symbols that score.</summary>
public static class SlotEffectTemplates
{
    /// <summary>
    /// The particle count rises with the number in the name and is highest for the jackpot; the
    /// colour stays the same within a family.
    /// </summary>
    public static IReadOnlyList<ObjectTemplate> All { get; } =
    [
        Burst("Effect Small Coin 1", Palette.Brass[3], 2),
        Burst("Effect Small Coin 2", Palette.Brass[3], 4),
        Burst("Effect Small Coin 3", Palette.Brass[3], 6),
        Burst("Effect Small Coin Jackpot", Palette.Brass[3], 10),
        Burst("Effect Slot Stars 1", Palette.Bone[2], 2),
        Burst("Effect Slot Stars 2", Palette.Bone[2], 4),
        Burst("Effect Slot Stars 3", Palette.Bone[2], 6),
        Burst("Effect Slot Stars Jackpot", Palette.Bone[2], 10),
        Burst("Effect Coins 1", Palette.Brass[4], 3),
        Burst("Effect Coins 2", Palette.Brass[4], 6),
        Burst("Effect Coins 3", Palette.Brass[4], 9),
        Burst("Effect Coins Jackpot", Palette.Brass[4], 14),
        Burst("Effect Star Screen", Palette.Brass[5], 5),
    ];

    private static ObjectTemplate Burst(string name, Color color, int count) => new(name, () =>
    {
        var effect = new GameObject(name) { Layer = Layers.CAMERA_UI_2 };
        // With no rate and no duration, the whole count leaves at once, and Most equals it so that
        // the cap cuts nothing off. The pull then draws the particles down.
        effect.Add(new ParticleEffect
        {
            Burst = count,
            PerSecond = 0,
            Duration = 0,
            Most = count,
            Lifetime = (0.4f, 0.8f),
            StartSpeed = (0.8f, 1.6f),
            Size = (0.04f, 0.08f),
            Pull = new(0, -3, 0),
            StartColor = color,
        });
        effect.Add(new EffectScript());
        return effect;
    });
}
