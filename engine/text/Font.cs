namespace Quarnvale.Engine;

/// <summary>A pixel font: letters as they are drawn at its own size, and sharp at its whole multiples.</summary>
public sealed class Font(string name, int lineHeight)
{
    public string Name { get; } = name;

    /// <summary>Pixels from one line to the next at the font's own size.</summary>
    public int LineHeight { get; } = lineHeight;
}
