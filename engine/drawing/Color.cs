namespace Quarnvale.Engine;

/// <summary>Red, green, blue and opacity, 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);
    public static readonly Color Red = new(1, 0, 0);
    public static readonly Color Green = new(0, 1, 0);
    public static readonly Color Yellow = new(1, 0.92f, 0.016f);
    public static readonly Color Cyan = new(0, 1, 1);
    public static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>"rrggbb" or "rrggbbaa", with or without "#".</summary>
    public static Color Hex(string digits)
    {
        var text = digits.AsSpan().TrimStart('#');
        return new(Part(text, 0), Part(text, 2), Part(text, 4), text.Length >= 8 ? Part(text, 6) : 1);

        static float Part(ReadOnlySpan<char> text, int at) =>
            byte.Parse(text.Slice(at, 2), System.Globalization.NumberStyles.HexNumber) / 255f;
    }

    /// <summary>The full colour at a place of the rainbow: 0 and 1 are red, a third is green, two thirds are blue.</summary>
    public static Color FromHue(float hue)
    {
        return new(Part(hue, 0), Part(hue, 2 / 3f), Part(hue, 1 / 3f));

        static float Part(float hue, float shift) => Math.Clamp(MathF.Abs((hue + shift) % 1 * 6 - 3) - 1, 0, 1);
    }

    public static Color Lerp(Color from, Color to, float part)
    {
        part = Math.Clamp(part, 0, 1);
        return new(
            from.R + (to.R - from.R) * part,
            from.G + (to.G - from.G) * part,
            from.B + (to.B - from.B) * part,
            from.A + (to.A - from.A) * part);
    }

    /// <summary>Light that falls on a colour; it covers as much as before.</summary>
    public static Color operator +(Color color, Color light) => new(color.R + light.R, color.G + light.G, color.B + light.B, color.A);

    public static Color operator *(Color color, float by) => new(color.R * by, color.G * by, color.B * by, color.A);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>Bytes in the order red, green, blue, opacity, lowest first.</summary>
    public uint Packed => Byte(R) | (Byte(G) << 8) | (Byte(B) << 16) | (Byte(A) << 24);

    private static uint Byte(float part) => (uint)MathF.Round(Math.Clamp(part, 0, 1) * 255);
}
