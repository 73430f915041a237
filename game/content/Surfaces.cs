namespace Quarnvale;

/// <summary>The few materials that everything in the room shares; colours come from the meshes.</summary>
public static class Surfaces
{
    private static readonly Dictionary<Color, Material> Halos = [];
    private static readonly Dictionary<Picture, Material> Signs = [];

    static Surfaces()
    {
        Make();
        StaticState.OnReset(Make);
    }

    /// <summary>Painted metal and wood, worn by many hands.</summary>
    public static Material Worn { get; private set; } = null!;

    /// <summary>Light in the air that fades out within its own mesh.</summary>
    public static Material Beam { get; private set; } = null!;

    /// <summary>Bulbs, tubes and everything else that shines by itself.</summary>
    public static Material Glowing { get; private set; } = null!;

    /// <summary>A tube screen that is on but shows nothing yet.</summary>
    public static Material Screen { get; private set; } = null!;

    public static Material Velvet { get; private set; } = null!;

    public static Material Boards { get; private set; } = null!;

    public static Material Walls { get; private set; } = null!;

    public static Material Floor { get; private set; } = null!;

    public static Material Shaft { get; private set; } = null!;

    /// <summary>Riveted iron in the open, where no lamp reaches: its light is painted on.</summary>
    public static Material Weathered { get; private set; } = null!;

    /// <summary>What the water left on the floor of the valley, with its light painted on.</summary>
    public static Material Silt { get; private set; } = null!;

    /// <summary>The reels' symbols, which have their light painted on.</summary>
    public static Material Symbol { get; private set; } = null!;

    /// <summary>The same in the colours of a six that takes everything.</summary>
    public static Material SymbolOfTheNight { get; private set; } = null!;

    /// <summary>Light in the air round a lamp.</summary>
    public static Material Halo(Color color)
    {
        if (!Halos.TryGetValue(color, out var halo))
            Halos[color] = halo = new("Halo", Material.Unlit) { Color = color, Texture = Textures.Halo, IsAdditive = true, IsTransparent = true };
        return halo;
    }

    /// <summary>A lit plate that shows a picture.</summary>
    public static Material Sign(Picture picture)
    {
        if (!Signs.TryGetValue(picture, out var sign))
            Signs[picture] = sign = new(picture.Name, Material.Unlit) { Texture = picture };
        return sign;
    }

    private static void Make()
    {
        Halos.Clear();
        Signs.Clear();
        Worn = new("Worn") { Texture = Textures.Worn };
        Glowing = new("Glowing", Material.Unlit);
        Beam = new("Beam", Material.Unlit) { IsAdditive = true, IsTransparent = true, IsTwoSided = true };
        Screen = new("Screen", Material.Unlit) { Texture = Textures.Tube };
        Velvet = new("Velvet") { Texture = Textures.Velvet };
        Boards = new("Boards") { Texture = Textures.Boards };
        Walls = new("Walls") { Texture = Textures.Plates };
        Floor = new("Floor") { Texture = Textures.Floor };
        Symbol = new("Symbol", Material.Unlit) { Texture = Textures.Swatches };
        SymbolOfTheNight = new("Symbol of the night", Material.Unlit) { Texture = Textures.SwatchesOfTheNight };
        Weathered = new("Weathered", Material.Unlit) { Texture = Textures.Plates };
        Silt = new("Silt", Material.Unlit) { Texture = Textures.Silt };
        Shaft = new("Shaft") { Texture = Textures.Shaft, Emission = Palette.Water[2] * 0.4f };
    }
}
