namespace Quarnvale;

/// <summary>Behind everything that shows before the room: the iron of the shaft that leads down to it, and the water that was in there.</summary>
public static class Backdrop
{
    private const float SwimmerPixel = InterfaceParts.PixelSize * 2;

    /// <summary>More than the widest window needs.</summary>
    private static readonly Vector2 Size = new(1920, 576);

    /// <summary>Under a bill nothing may look like something on it.</summary>
    private static readonly Color Drowned = Palette.Water[1];

    private static readonly string[] Flotsam = ["S_Lemon", "S_Seven", "S_Bell", "S_Cherry", "S_Coins"];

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

    /// <summary>
    /// Where the trapdoor lets go of everybody: the water stands high again, what fell too swims in it, and the valve turns until
    /// it has run off.
    /// </summary>
    public static GameObject BuildAfterFall() => BuildAfterFall(isStill: false);

    /// <param name="isStill">Nobody has turned the valve yet.</param>
    public static GameObject BuildAfterFall(bool isStill)
    {
        FloodWater.Rise();
        var thing = Build();
        var water = thing.Get<FloodWater>()!;
        water.isStill = isStill;
        water.flotsam = [.. Flotsam.Select(name => Swimmer(thing, name, isStill ? Drowned : Color.White))];
        water.valve = thing.Hang("Valve", new(0.5f), new(0, 128), InterfaceParts.SizeOf(Textures.ValveWheel)).Picture(Textures.ValveWheel).GameObject.Rect;
        // The near wave hides their lower halves, and the valve while the water is high.
        water.waves[^1].Transform.MoveToIndex(int.MaxValue);
        return thing;
    }

    /// <summary>What whoever has left through the door sees of the valley.</summary>
    public static GameObject BuildNight()
    {
        var thing = GameObject.NewRect("Night");
        thing.Rect.Stretch();
        // Stars and moon are no brighter than what is written over them.
        thing.Filling("Sky", -10).Picture(Textures.NightOverValley).Color = Palette.Iron[4];
        return thing;
    }

    /// <summary>By a symbol's name in texts.</summary>
    private static RectTransform Swimmer(GameObject thing, string name, Color light)
    {
        var (x, y) = Textures.PlaceOfSlotIcon(name);
        var swimmer = thing.Hang(name, new(0.5f, 0), Vector2.Zero, new(Textures.IconSize * SwimmerPixel));
        swimmer.Rect.Pivot = new(0.5f);
        swimmer.Add(new Image { Sprite = new(name, Textures.SlotIcons, x, y, Textures.IconSize, Textures.IconSize), Color = light, IgnoresPointer = true });
        return swimmer.Rect;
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
