/*
 * Defines the reel symbols as templates, each a kind paired with a small shape. Symbol wraps the
 * pair so that Build runs when the template makes an object; Build draws the body, gives it its
 * animations and attaches a SymbolScript with ten hidden modifier marks. The animations move only
 * the body, while the marks hang on the symbol's root and keep still.
 */
namespace Quarnvale;

/// <summary>The nine symbols of the reels, about half a unit large.</summary>
public static class SymbolTemplates
{
    public static IReadOnlyList<ObjectTemplate> All { get; } =
    [
        Symbol(SymbolScript.Kind.lemon, static mesh => mesh.Paint(Palette.Brass[5]).Ball(Vector3.Zero, new Vector3(0.2f, 0.15f, 0.1f))),
        Symbol(SymbolScript.Kind.cherry, static mesh => mesh.Paint(Palette.Blood[3]).Ball(new(-0.08f, -0.06f, 0), 0.1f).Ball(new(0.09f, -0.08f, 0), 0.1f)),
        Symbol(SymbolScript.Kind.thrisk, static mesh => mesh.Paint(Palette.Water[3]).Box(Vector3.Zero, new(0.12f, 0.36f, 0.1f))),
        Symbol(SymbolScript.Kind.bell, static mesh => mesh.Paint(Palette.Brass[4]).Cylinder(new(0, -0.15f, 0), 0.17f, 0.3f, 8, 0, 0.08f)),
        Symbol(SymbolScript.Kind.diamond, static mesh => mesh.Paint(Palette.Holy[3]).At(Vector3.Zero, new(0, 0, 45)).Box(Vector3.Zero, new(0.24f, 0.24f, 0.1f))),
        Symbol(SymbolScript.Kind.coins, static mesh => mesh.Paint(Palette.Brass[3]).Cylinder(new(0, -0.12f, 0), 0.17f, 0.2f)),
        Symbol(SymbolScript.Kind.seven, static mesh => mesh.Paint(Palette.Blood[2]).Box(new(0, 0.13f, 0), new(0.28f, 0.08f, 0.1f)).Box(new(0.05f, -0.04f, 0), new(0.08f, 0.3f, 0.1f))),
        Symbol(SymbolScript.Kind.six, static mesh => mesh.Paint(Palette.Blood[1]).Box(Vector3.Zero, new(0.2f, 0.36f, 0.1f))),
        Symbol(SymbolScript.Kind.nine, static mesh => mesh.Paint(Palette.Bone[2]).Box(Vector3.Zero, new(0.2f, 0.36f, 0.1f))),
    ];

    /// <summary>
    /// The template goes by the prefab name of its kind, so a new kind needs one in GetPrefabName;
    /// the exclamation mark only quiets the compiler.
    /// </summary>
    private static ObjectTemplate Symbol(SymbolScript.Kind kind, Action<MeshBuilder> shape) =>
        new(SymbolScript.GetPrefabName(kind)!, () => Build(kind, shape));

    private static GameObject Build(SymbolScript.Kind kind, Action<MeshBuilder> shape)
    {
        var symbol = new GameObject(kind.ToString());
        // The rest clip has no length and just sets the scale back to 1. The trigger playAnim
        // starts the dance, whose length is the same constant that Dance divides by.
        symbol.Part("Body", Surfaces.Glowing, shape).Add(new Animator())
            .Add(new("rest", 0, static (body, _) => body.Transform.LocalScale = Vector3.One))
            .Add(new("dance", SymbolScript.SCORE_ANIMATION_TIME, Dance))
            .OnTrigger("playAnim", "dance");
        // The marks share one name and one place and differ only in colour, so these fields are
        // the way to tell them apart; a search by name could not.
        symbol.Add(new SymbolScript
        {
            kind = kind,
            matAlternative = Surfaces.Worn,
            modifierHolder_InstantReward = Mark(symbol, Palette.Brass[4]),
            modifierHolder_Ticket = Mark(symbol, Palette.Water[3]),
            modifierHolder_Golden = Mark(symbol, Palette.Brass[5]),
            modifierHolder_Repetition = Mark(symbol, Palette.Enamel[4]),
            modifierHolder_Battery = Mark(symbol, Palette.Enamel[3]),
            modifierHolder_Chain = Mark(symbol, Palette.Iron[6]),
            modifierHolder_Revenge = Mark(symbol, Palette.Blood[3]),
            modifierHolder_SMult = Mark(symbol, Palette.Holy[3]),
            modifierHolder_Interest = Mark(symbol, Palette.Water[2]),
            modifierHolder_Copy = Mark(symbol, Palette.Iron[7]),
        });
        return symbol;
    }

    /// <summary>One swell and one sway.</summary>
    private static void Dance(GameObject body, float time)
    {
        // Runs from 0 to 1 over the clip. At a quarter the scale is about 1.21 and the lean 15
        // degrees, at half 1.3 and 0, at three quarters the lean is -15. It ends upright at scale
        // 1, which matters because the rest clip does not reset the angle.
        var part = time / SymbolScript.SCORE_ANIMATION_TIME;
        body.Transform.LocalScale = new(1 + 0.3f * MathF.Sin(part * MathF.PI));
        body.Transform.LocalEulerAngles = new(0, 0, 15 * MathF.Sin(part * MathF.Tau));
    }

    private static GameObject Mark(GameObject symbol, Color color)
    {
        // Low on the right, and at z -0.2 in front of the deepest bodies, the bell and the coins,
        // which reach -0.17.
        var mark = symbol.Anchor("Modifier", new(0.14f, -0.14f, -0.2f));
        mark.Add(new SpriteRenderer { Color = color, UnitsPer32Pixels = 0.12f });
        mark.SetActive(false);
        return mark;
    }
}
