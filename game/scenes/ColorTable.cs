namespace Quarnvale;

/// <summary>The colours that the game asks for by name, and the materials that never keep theirs. A new colour is a line here.</summary>
public static class ColorTable
{
    private static readonly (string Name, Color Color)[] Named =
    [
        ("blood red",   Palette.Blood[2]),
        ("olive",       Color.Hex("8fd45a")),

        // The sky outside, and all that is lost in it.
        ("ending_atmo", EndingAreaBuilder.Haze),

        // What charms are modified with.
        ("obsessive",   Palette.Holy[3]),
        ("gambler",     Palette.Brass[4]),
        ("speculative", Palette.Water[3]),
        ("devious",     Palette.Blood[3]),
    ];

    /// <summary>For what is made before a scene stands; others ask <see cref="Colors"/>.</summary>
    public static Color Get(string name) => Array.Find(Named, row => row.Name == name).Color;

    public static GameObject Build() => new("Colors", new Colors
    {
        colors = Array.ConvertAll(Named, row => row.Color),
        colorNames = Array.ConvertAll(Named, row => row.Name),
        defaultSpritePalette = Textures.Palettes,
        rainbowMaterial_Pausable = new("Rainbow Pausable", Material.Unlit),
        rainbowMaterial_Unpausable = new("Rainbow Unpausable", Material.Unlit),
        goldenSymbolMaterial_Unpausable = new("Golden Symbol", Material.Unlit),
    });
}
