namespace Quarnvale.Engine;

/// <summary>A kept letter: its part of the picture and, in its own pixels, its place about the pen.</summary>
internal sealed class AtlasLetter
{
    internal required Picture Picture { get; init; }
    internal required Vector2 UvMin { get; init; }
    internal required Vector2 UvMax { get; init; }
    internal required int Left { get; init; }
    internal required int Bottom { get; init; }
    internal required int Width { get; init; }
    internal required int Height { get; init; }
    internal required int LineHeight { get; init; }
}
