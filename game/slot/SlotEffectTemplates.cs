/*
 * Lists the templates of the short particle effects, each under the name by which it is spawned.
 * OnTheReels makes four of a kind, one for each strength, and Template wraps a recipe that builds
 * the object only when it is asked for.
 */
namespace Quarnvale;

/// <summary>What bursts from behind symbols that score: coins, stars, or a whole shower, in four strengths each.</summary>
public static class SlotEffectTemplates
{
    /// <summary>
    /// Must stay above All: static fields are filled from top to bottom, and All reads this at
    /// once.
    /// </summary>
    private static readonly string[] Strengths = ["1", "2", "3", "Jackpot"];

    public static IReadOnlyList<ObjectTemplate> All { get; } =
    [
        .. OnTheReels("Effect Small Coin", strength => Coins(2 + 2 * strength, 0.09f, 1.5f)),
        .. OnTheReels("Effect Slot Stars", strength => Stars(4 + 3 * strength, 0.07f, 0.16f, 1.5f)),
        .. OnTheReels("Effect Coins", strength => Coins(5 + 4 * strength, 0.13f, 2.2f)),
        Template("Effect Star Screen", 0, StarsOffTheGlass),
    ];

    /// <summary>
    /// The index, 0 to 3, sets the amount: "Effect Coins 1" throws 5 coins, "Effect Coins Jackpot"
    /// 5 + 4 * 3 = 17.
    /// </summary>
    private static IEnumerable<ObjectTemplate> OnTheReels(string name, Func<int, ParticleEffect> particles) =>
        Strengths.Select((strength, i) => Template($"{name} {strength}", Layers.CAMERA_UI_2, () => particles(i)));

    /// <summary>
    /// The particles come from a function, so each object gets a ParticleEffect of its own.
    /// </summary>
    private static ObjectTemplate Template(string name, int layer, Func<ParticleEffect> particles) => new(name, () =>
    {
        var effect = new GameObject(name) { Layer = layer };
        effect.Add(particles());
        effect.Add(new EffectScript());
        return effect;
    });

    /// <summary>Thrown up, and fall.</summary>
    private static ParticleEffect Coins(int count, float size, float speed) => new()
    {
        Sprite = new(Textures.CoinBit),
        AllAtOnce = count,
        Lifetime = (0.5f, 0.9f),
        StartSpeed = (speed * 0.6f, speed),
        Size = (size * 0.8f, size * 1.1f),
        Direction = Vector3.UnitY,
        Stray = 0.55f,
        Pull = new(0, -5, 0),
        StartColor = Color.White,
        EndColor = Color.White,
    };

    /// <summary>Towards whoever clicks there.</summary>
    private static ParticleEffect StarsOffTheGlass()
    {
        // Starts from the common stars and changes only direction and stray, so a change to Stars
        // is seen here too.
        var stars = Stars(12, 0.16f, 0.42f, 3);
        (stars.Direction, stars.Stray) = (-Vector3.UnitZ, 0.65f);
        return stars;
    }

    private static ParticleEffect Stars(int count, float least, float most, float speed) => new()
    {
        Sprite = new(Textures.Spark),
        AllAtOnce = count,
        Lifetime = (0.35f, 0.75f),
        StartSpeed = (speed * 0.3f, speed),
        Size = (least, most),
        EndSize = 0.1f,
        Stray = 1,
        StartColor = Palette.Brass[5],
        EndColor = Palette.Brass[3],
    };
}
