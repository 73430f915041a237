namespace Quarnvale;

/// <summary>A named row of pictures, at least one.</summary>
public sealed record FrameAnimation(string Name, Sprite[] frames);
