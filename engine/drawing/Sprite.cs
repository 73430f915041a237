namespace Quarnvale.Engine;

/// <summary>A named part of a picture, in pixels from its upper left corner.</summary>
public sealed record Sprite(string Name, Picture Picture, int X, int Y, int Width, int Height)
{
    public Sprite(string name, Picture picture) : this(name, picture, 0, 0, picture.Width, picture.Height) { }

    /// <summary>The whole picture, under its own name.</summary>
    public Sprite(Picture picture) : this(picture.Name, picture) { }
}
