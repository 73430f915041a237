namespace Quarnvale.Engine;

/// <summary>A texture made by code: bytes in the order red, green, blue, opacity; the first row is the top one.</summary>
public sealed class Picture(string name, int width, int height)
{
    public string Name { get; } = name;

    public int Width { get; } = width;

    public int Height { get; } = height;

    public byte[] Pixels { get; } = new byte[width * height * 4];

    /// <summary>Repeats beyond its edges instead of holding the last pixel.</summary>
    public bool Repeats { get; set; } = true;

    /// <summary>Shown smaller than it is, it blends its pixels instead of leaving some out: for fine strokes, like letters.</summary>
    public bool IsSmooth { get; init; }

    /// <summary>Grows when the pixels changed, so that the host uploads them anew.</summary>
    public int Version { get; private set; } = 1;

    /// <summary>What the host made of it, for the host alone.</summary>
    public object? Uploaded { get; set; }

    public void MarkChanged() => Version++;
}
