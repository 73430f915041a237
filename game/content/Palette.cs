namespace Quarnvale;

/// <summary>Every colour that things in the room are painted with, each row from dark to light.</summary>
public static class Palette
{
    public static readonly Color[] Iron = Row("0b0d0e", "16191c", "24292d", "3a4146", "5a636a", "8a949a", "c3c9c6", "eef0e6");
    public static readonly Color[] Enamel = Row("0f1f1a", "1d3b30", "2f5f49", "4f8a62", "8fbf7a");
    public static readonly Color[] Brass = Row("2c1608", "5a2c10", "96501a", "d07d26", "f2b64a", "ffe39a");
    public static readonly Color[] Blood = Row("2a0709", "5e0f14", "a51d1f", "e2493a");
    public static readonly Color[] Holy = Row("1b1230", "3a2560", "6d4aa3", "b79be0");
    public static readonly Color[] Water = Row("0c2733", "14506a", "2c8aa0", "7fd0cf");
    public static readonly Color[] Bone = Row("6b4a3a", "b48a6a", "ead2ac");

    /// <summary>The yellow of lemons and the pink of noses: for small things only.</summary>
    public static readonly Color[] Sweets = Row("ea9488", "ffd94d");

    /// <summary>All but the sweets, for pictures that are brought down to the palette.</summary>
    public static readonly Color[] All = [.. Iron, .. Enamel, .. Brass, .. Blood, .. Holy, .. Water, .. Bone];

    /// <summary>What a mesh may be painted with that takes its colours from a texture.</summary>
    public static readonly Color[] Swatches = [.. All, .. Sweets];

    /// <summary>What glowing letters and signs of the interface are lit in, and what they flash in.</summary>
    public static readonly Color Orange = new(1, 0.5f, 0), Yellow = new(1, 235 / 255f, 4 / 255f);

    private static Color[] Row(params string[] colors) => Array.ConvertAll(colors, Color.Hex);
}
