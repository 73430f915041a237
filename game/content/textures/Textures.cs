namespace Quarnvale;

/// <summary>Surfaces of the room.</summary>
public static class Textures
{
    public static readonly Recipe<Picture>[] All =
    [
    ];
}
