namespace Quarnvale;

/// <summary>The nine symbols of the reels, each with its dance and with the marks of what it can carry.</summary>
public static class SymbolTemplates
{
    private const float MarkSize = 0.25f;

    /// <summary>The reels' camera sees no distances, but what is nearer hides what is farther.</summary>
    private static readonly Vector3 BeforeTheFire = new(0, 0, -9);

    private static readonly Dictionary<string, Material> MarkSurfaces = [];

    static SymbolTemplates() => StaticState.OnReset(MarkSurfaces.Clear);

    public static IReadOnlyList<ObjectTemplate> All { get; } =
    [
        Symbol(SymbolScript.Kind.lemon,   SymbolModels.Lemon,   Squash),
        Symbol(SymbolScript.Kind.cherry,  SymbolModels.Cherry,  Swing),
        Symbol(SymbolScript.Kind.thrisk,  SymbolModels.Thrisk,  Sway),
        Symbol(SymbolScript.Kind.bell,    SymbolModels.Bell,    Ring),
        Symbol(SymbolScript.Kind.diamond, SymbolModels.Diamond, Turn),
        Symbol(SymbolScript.Kind.coins,   SymbolModels.Coins,   Squash),
        Symbol(SymbolScript.Kind.seven,   SymbolModels.Seven,   Swing),
        Symbol(SymbolScript.Kind.six,     SymbolModels.Six,     Shiver),
        Symbol(SymbolScript.Kind.nine,    SymbolModels.Nine,    Rise),
    ];

    private static ObjectTemplate Symbol(SymbolScript.Kind kind, Action<MeshBuilder> shape, Action<Transform, float> dance) =>
        new(SymbolScript.GetPrefabName(kind)!, () => Build(kind, shape, dance));

    private static GameObject Build(SymbolScript.Kind kind, Action<MeshBuilder> shape, Action<Transform, float> dance)
    {
        var symbol = new GameObject(kind.ToString());
        // The clip moves the body within its holder, which belongs to the script.
        var holder = symbol.Anchor("Dancer", kind is SymbolScript.Kind.six or SymbolScript.Kind.nine ? BeforeTheFire : Vector3.Zero);
        holder.Part("Body", Surfaces.Symbol, shape);
        holder.Add(new Animator())
            .Add(new("rest", 0, static (thing, _) => Pose(thing.Transform.Child(0), Vector3.Zero, default, Vector3.One)))
            .Add(new("dance", SymbolScript.SCORE_ANIMATION_TIME, (thing, time) =>
                dance(thing.Transform.Child(0), time / SymbolScript.SCORE_ANIMATION_TIME)))
            .OnTrigger("playAnim", "dance");
        symbol.Add(new SymbolScript
        {
            kind = kind,
            matAlternative = Surfaces.SymbolOfTheNight,
            modifierHolder_InstantReward = Mark(symbol, "ModInstantReward", Palette.Brass[4]),
            modifierHolder_Ticket = Mark(symbol, "ThriskTicketSaturated", Palette.Water[3]),
            modifierHolder_Golden = Mark(symbol, "ModGold", Palette.Brass[5]),
            modifierHolder_Repetition = Mark(symbol, "ModRepetition", Palette.Enamel[4]),
            modifierHolder_Battery = Mark(symbol, "ModBattery", Palette.Enamel[3]),
            modifierHolder_Chain = Mark(symbol, "ModChain", Palette.Iron[6]),
            modifierHolder_Revenge = Mark(symbol, "ModRevenge", Palette.Blood[3]),
            modifierHolder_SMult = Mark(symbol, "ModMult", Palette.Holy[3]),
            modifierHolder_Interest = Mark(symbol, "ModInt", Palette.Water[2]),
            modifierHolder_Copy = Mark(symbol, "ModCopy", Palette.Bone[2]),
        });
        return symbol;
    }

    /// <summary>In the lower right corner, before the body, large enough to be known while the reels turn.</summary>
    private static GameObject Mark(GameObject symbol, string icon, Color rim)
    {
        if (!MarkSurfaces.TryGetValue(icon, out var surface))
            MarkSurfaces[icon] = surface = new(icon, Material.Unlit) { Texture = Textures.SlotToken(icon, rim), IsTransparent = true };
        var mark = symbol.Part(icon, surface, static mesh => mesh.Panel(Vector3.Zero, MarkSize, MarkSize), new(0.105f, 0.125f, -0.4f));
        mark.SetActive(false);
        return mark;
    }

    // The dances: each takes the body and the part of its time that has passed.

    private static void Squash(Transform body, float part)
    {
        var jump = MathF.Abs(MathF.Sin(part * MathF.PI * 3)) * (1 - part);
        var flat = MathF.Cos(part * MathF.PI * 6) * 0.22f * (1 - part);
        Pose(body, new(0, jump * 0.09f, 0), default, new(1 + flat, 1 - flat, 1));
    }

    private static void Swing(Transform body, float part) =>
        Pose(body, Vector3.Zero, new(0, 0, 12 * Fading(part, 3)), new(1 + 0.26f * Arc(part)));

    private static void Sway(Transform body, float part) =>
        Pose(body, Vector3.Zero, new(0, 360 * Eased(part), 12 * Fading(part, 2)), new(1 + 0.2f * Arc(part)));

    private static void Ring(Transform body, float part) =>
        Pose(body, new(0, 0.03f * Arc(part), 0), new(0, 0, 14 * Fading(part, 4)), new(1 + 0.24f * Arc(part)));

    private static void Turn(Transform body, float part) =>
        Pose(body, new(0, 0.05f * Arc(part), 0), new(0, 360 * Eased(part), 0), new(1 + 0.25f * Arc(part)));

    /// <summary>No joy in this one: it comes nearer, and trembles.</summary>
    private static void Shiver(Transform body, float part)
    {
        var shake = MathF.Sin(part * 110) * 0.014f;
        Pose(body, new(shake, -0.05f * Arc(part), 0), new(0, 0, shake * 200), new(1 + 0.3f * Arc(part)));
    }

    private static void Rise(Transform body, float part) =>
        Pose(body, new(0, 0.07f * Arc(part), 0), new(0, 180 * Arc(part), 0), new(1 + 0.15f * Arc(part)));

    private static float Arc(float part) => MathF.Sin(part * MathF.PI);

    private static float Fading(float part, int swings) => MathF.Sin(part * MathF.Tau * swings) * (1 - part);

    private static float Eased(float part) => part * part * (3 - 2 * part);

    private static void Pose(Transform body, Vector3 position, Vector3 eulerAngles, Vector3 scale) =>
        (body.LocalPosition, body.LocalEulerAngles, body.LocalScale) = (position, eulerAngles, scale);
}
