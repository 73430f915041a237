/*
 * Builds a lookup from colour names in Awake and animates three shared colours in Update. Each
 * frame the two rainbow timers and the golden one move on, and their colours are kept in fields
 * and painted onto the shared materials, so everything that reads a colour or uses a material
 * changes together. Lookups by name work without an instance, but the getters for animated colours
 * and materials need one.
 */
namespace Quarnvale;

/// <summary>
/// The game's colours by name, and the shared materials that change their colour all the time. The table of colours stands in
/// <see cref="ColorTable"/>.
/// </summary>
public sealed partial class Colors : Survivor<Colors>
{
    private const float ReducedFlashing = 0.25f;
    private const float Glow = 0.3f;

    private static readonly Color C_ORANGE = Palette.Orange;
    private static readonly Color Gold = Palette.Yellow;

    // Set by the scene.
    public Color[] colors = [];
    /// <summary>
    /// Runs parallel to colors: entry i names colour i. It must be at least as long as colors, or
    /// Awake fails with an index out of range.
    /// </summary>
    public string[] colorNames = [];
    public Picture? defaultSpritePalette;
    public Material? rainbowMaterial_Pausable, rainbowMaterial_Unpausable, goldenSymbolMaterial_Unpausable;

    private readonly Dictionary<string, ColorCapsule> colorDictionary = new(StringComparer.OrdinalIgnoreCase);

    private Color rainbowColor_Unpausable = Color.FromHue(0);
    private Color rainbowColor_Pausable = Color.FromHue(0);
    private Color goldenSymbolColor_Unpausable = Color.FromHue(0.1f);
    /// <summary>
    /// The rainbow timers hold a hue from 0 up to but not including 1, as a share of the full
    /// circle.
    /// </summary>
    private float rainbowTimerPausable, rainbowTimerUnpausable;
    private double goldenSymbolTimerUnpausable;

    /// <summary>White for a name that isn't there; case doesn't matter.</summary>
    public static Color GetColor(string colorName) => Find(colorName)?.color ?? Color.White;

    public static string GetColorHTML(string colorName) => Find(colorName)?.colorHTML ?? "#ffffffff";

    public static string GetColorRichTextString(string colorName) => Find(colorName)?.colorRichTextString ?? "<color=#ffffffff>";

    /// <summary>
    /// Needs a living instance, unlike the lookups by name, which fall back to white.
    /// </summary>
    public static Color GetRainbowColor_Pausable() => instance!.rainbowColor_Pausable;

    public static Color GetRainbowColor_Unpausable() => instance!.rainbowColor_Unpausable;

    public static Color GetGoldenSymbolColor_Unpausable() => instance!.goldenSymbolColor_Unpausable;

    /// <summary>For all who want to glitter with the others: don't copy it.</summary>
    public static Material? GetMaterial_RainbowPausable() => instance!.rainbowMaterial_Pausable;

    /// <inheritdoc cref="GetMaterial_RainbowPausable"/>
    public static Material? GetMaterial_RainbowUnpausable() => instance!.rainbowMaterial_Unpausable;

    /// <inheritdoc cref="GetMaterial_RainbowPausable"/>
    public static Material? GetMaterial_GoldenSymbolUnpausable() => instance!.goldenSymbolMaterial_Unpausable;

    protected override void Awake()
    {
        base.Awake();
        // The base class may have destroyed this object, in which case it must not go on to build
        // its table.
        if (IsDestroyed)
            return;
        // The first entry keeps a name that occurs twice, also when the two differ only in case;
        // the later one is logged and left out.
        for (var i = 0; i < colors.Length; i++)
            if (!colorDictionary.TryAdd(colorNames[i], new(colors[i])))
                Log.Error($"Colors: there are two colours called {colorNames[i]}.");
    }

    protected override void Update()
    {
        // One unit of Tick.Time takes the rainbow once round the hue circle; with reduced flashing
        // the same turn takes four.
        var turn = Tick.Time * (Data.SettingsData.inst.flashingLightsReducedEnabled ? ReducedFlashing : 1);
        rainbowColor_Unpausable = Advance(ref rainbowTimerUnpausable, turn, rainbowMaterial_Unpausable);
        // While the game is not running, this timer, its colour and its material stand still, and
        // the unpausable rainbow goes on.
        if (Tick.IsGameRunning)
            rainbowColor_Pausable = Advance(ref rainbowTimerPausable, turn, rainbowMaterial_Pausable);

        goldenSymbolTimerUnpausable += Tick.Time;
        // The remainder is taken as a double before narrowing to float, so the angle stays exact
        // however large the timer grows. Orange shows while the sine is above zero, gold for the
        // rest of the turn.
        goldenSymbolColor_Unpausable = Util.AngleSin((float)(goldenSymbolTimerUnpausable * Tick.HZ_4 % 360)) > 0 ? C_ORANGE : Gold;
        Paint(goldenSymbolMaterial_Unpausable, goldenSymbolColor_Unpausable);
    }

    private static Color Advance(ref float timer, float turn, Material? material)
    {
        // Keeps only the fraction, so the hue runs on without a jump: 0.9 plus 0.25 becomes 0.15.
        timer = (timer + turn) % 1;
        var color = Color.FromHue(timer);
        Paint(material, color);
        return color;
    }

    /// <summary>The glow makes dark parts of a model take the colour too.</summary>
    private static void Paint(Material? material, Color color)
    {
        // A scene may leave a material unset; the colour is still advanced for those who read it.
        if (material is not null)
            (material.Color, material.Emission) = (color, color * Glow);
    }

    /// <summary>
    /// Gives null for an unknown name and also when there is no living instance, which lets callers
    /// use their own fallback.
    /// </summary>
    private static ColorCapsule? Find(string colorName) =>
        instance.Exists() ? instance.colorDictionary.GetValueOrDefault(colorName) : null;
}
