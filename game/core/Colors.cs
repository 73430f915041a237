namespace Quarnvale;

/// <summary>The game's colours by name, and the shared materials that change their colour all the time.</summary>
public sealed partial class Colors : Component
{
    public static Colors? instance;

    public Color[] colors = [];
    public string[] colorNames = [];
    public Picture? defaultSpritePalette;
    public Material? rainbowMaterial_Pausable, rainbowMaterial_Unpausable, goldenSymbolMaterial_Unpausable;

    static Colors() => StaticState.OnReset(() => instance = null);

    /// <summary>White for a name that isn't there; case doesn't matter.</summary>
    public static Color GetColor(string colorName) => Color.White;

    public static string GetColorHTML(string colorName) => "#ffffffff";

    public static string GetColorRichTextString(string colorName) => "<color=#ffffffff>";

    public static Color GetRainbowColor_Pausable() => Color.Red;

    public static Color GetRainbowColor_Unpausable() => Color.Red;

    public static Color GetGoldenSymbolColor_Unpausable() => Color.White;

    public static Material? GetMaterial_RainbowPausable() => null;

    public static Material? GetMaterial_RainbowUnpausable() => null;

    public static Material? GetMaterial_GoldenSymbolUnpausable() => null;
}
