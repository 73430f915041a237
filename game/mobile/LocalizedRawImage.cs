namespace Quarnvale;

/// <summary>Keeps the picture of an image in the player's language.</summary>
public sealed class LocalizedRawImage : Component
{
    public RawImage? _image;
    public LocalizedTexture _texture;
}
