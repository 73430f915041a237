namespace Quarnvale;

/// <summary>The nine symbols of the reels, each with its dance and with the marks of what it can carry.</summary>
public static class SymbolTemplates
{
    private const float MarkSize = 0.25f;
    private const float RimWidth = 0.035f;

    /// <summary>Of a symbol, above its foot.</summary>
    private static readonly Vector3 Middle = new(0, 0.24f, 0);

    /// <summary>The reels' camera sees no distances, but what is nearer hides what is farther.</summary>
    private static readonly Vector3 BeforeTheFire = new(0, 0, -9);

    private static readonly Dictionary<string, Material> MarkSurfaces = [];

    static SymbolTemplates() => StaticState.OnReset(MarkSurfaces.Clear);

    public static IReadOnlyList<ObjectTemplate> All { get; } =
    [
        //                                                         pulse  tilt swings
        Symbol(SymbolScript.Kind.lemon,   SymbolModels.Lemon,   new(0.2f,  5, 2)),
        Symbol(SymbolScript.Kind.cherry,  SymbolModels.Cherry,  new(0.17f, 6, 3)),
        Symbol(SymbolScript.Kind.thrisk,  SymbolModels.Thrisk,  new(0.16f, 5, 1)),
        Symbol(SymbolScript.Kind.bell,    SymbolModels.Bell,    new(0.15f, 8, 4)),
        Symbol(SymbolScript.Kind.diamond, SymbolModels.Diamond, new(0.22f, 3, 2)),
        Symbol(SymbolScript.Kind.coins,   SymbolModels.Coins,   new(0.2f,  4, 3)),
        Symbol(SymbolScript.Kind.seven,   SymbolModels.Seven,   new(0.2f,  6, 2)),
        // No joy in this one: it comes nearer, and trembles.
        Symbol(SymbolScript.Kind.six,     SymbolModels.Six,     new(0.3f,  2, 14)),
        Symbol(SymbolScript.Kind.nine,    SymbolModels.Nine,    new(0.24f, 0, 0)),
    ];

    private static ObjectTemplate Symbol(SymbolScript.Kind kind, Action<MeshBuilder> shape, Dance dance)
    {
        Action<MeshBuilder> rim = mesh =>
        {
            shape(mesh);
            mesh.Swell(RimWidth);
        };
        return new(SymbolScript.GetPrefabName(kind)!, () => Build(kind, shape, rim, dance));
    }

    private static GameObject Build(SymbolScript.Kind kind, Action<MeshBuilder> shape, Action<MeshBuilder> rim, Dance dance)
    {
        var symbol = new GameObject(kind.ToString());
        // The clip moves the body within its holder, which belongs to the script.
        var holder = symbol.Anchor("Dancer", kind is SymbolScript.Kind.six or SymbolScript.Kind.nine ? BeforeTheFire : Vector3.Zero);
        holder.Part("Body", Surfaces.Symbol, shape);
        holder.Add(new Animator())
            .Add(new("rest", 0, static (thing, _) => Pose(thing.Transform.Child(0), 0, 1)))
            .Add(new("dance", SymbolScript.SCORE_ANIMATION_TIME, (thing, time) =>
                dance.Play(thing.Transform.Child(0), time / SymbolScript.SCORE_ANIMATION_TIME)))
            .OnTrigger("playAnim", "dance");
        symbol.Add(new SymbolScript
        {
            kind = kind,
            outlineMesh = ModelParts.MeshOf("Rim", Surfaces.Symbol, rim),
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

    private static void Pose(Transform body, float tilt, float scale)
    {
        var turn = new Vector3(0, 0, tilt);
        (body.LocalEulerAngles, body.LocalScale) = (turn, new(scale));
        body.LocalPosition = Middle - scale * Vector3.Transform(Middle, Angles.ToRotation(turn));
    }

    /// <summary>
    /// Largest at once, then calmer and calmer, and always in its place: the coloured copy behind the symbol dances slower and is
    /// thus never the smaller one.
    /// </summary>
    private readonly record struct Dance(float Pulse, float Tilt, int Swings)
    {
        public void Play(Transform body, float part)
        {
            var rest = (1 - part) * (1 - part);
            Pose(body, Tilt * rest * MathF.Sin(part * MathF.Tau * Swings), 1 + Pulse * rest);
        }
    }
}
