namespace Quarnvale;

/// <summary>Behind everything that shows before the room: the iron of the shaft that leads down to it, and the water that was in there.</summary>
public static class Backdrop
{
    /// <summary>More than the widest window needs.</summary>
    private static readonly Vector2 Size = new(1920, 576);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Backdrop");
        thing.Rect.Stretch();
        Tiled(thing, Textures.Plates, Size, InterfaceParts.PixelSize * 2).Color = Palette.Iron[5];
        Tiled(thing, Textures.Pipe, Size with { X = Textures.Pipe.Width * InterfaceParts.PixelSize }, InterfaceParts.PixelSize);
        thing.Filling("Gloom", -10).Picture(Textures.Gloom);
        thing.Add(new FloodWater { waves = [Wave(thing, Textures.FarWave), Wave(thing, Textures.NearWave)] });
        return thing;
    }

    private static RawImage Tiled(GameObject thing, Picture picture, Vector2 size, float pixelSize) =>
        thing.Hang(picture.Name, new(0.5f), Vector2.Zero, size).Add(new RawImage
        {
            Picture = picture,
            UvRect = (0, 0, size.X / (picture.Width * pixelSize), size.Y / (picture.Height * pixelSize)),
            IgnoresPointer = true,
        });

    private static RawImage Wave(GameObject thing, Picture picture)
    {
        var wave = Tiled(thing, picture, Size with { Y = picture.Height * InterfaceParts.PixelSize }, InterfaceParts.PixelSize);
        (wave.GameObject.Rect.AnchorMin, wave.GameObject.Rect.AnchorMax, wave.GameObject.Rect.Pivot) = (new(0.5f, 0), new(0.5f, 0), new(0.5f, 1));
        return wave;
    }
}
