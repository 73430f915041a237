namespace Quarnvale.Engine;

/// <summary>How a surface looks. Shared by all that point to it until somebody takes a <see cref="Copy"/>.</summary>
public sealed class Material(string name, string shader = Material.Lit)
{
    public const string Lit = "lit";
    public const string Unlit = "unlit";

    /// <summary>For <see cref="Camera.PictureHook"/>: an old screen. "_TVEffects" 1 draws its lines and glow, "_TVBorder" 1 its curved edge.</summary>
    public const string TubeScreen = "tube screen";

    /// <summary>
    /// For <see cref="Camera.PictureHook"/>: what moves too fast for the eye leaves streaks. The picture has five equal columns;
    /// "_Column0" to "_Column4" say how far each moved up or down since the last picture, in heights of it.
    /// </summary>
    public const string Streaks = "streaks";

    private static int made;

    private readonly Dictionary<string, float> numbers = [];
    private readonly Dictionary<string, Color> colors = [];

    public string Name { get; set; } = name;

    /// <summary>Name of the host's drawing program.</summary>
    public string Shader { get; } = shader;

    public Color Color { get; set; } = Color.White;

    public Picture? Texture { get; set; }

    /// <summary>Draws a camera's target instead of <see cref="Texture"/>.</summary>
    public RenderTarget? TargetTexture { get; set; }

    public Vector2 TextureOffset { get; set; }

    public Vector2 TextureScale { get; set; } = Vector2.One;

    /// <summary>Light of its own, added whatever the lamps do.</summary>
    public Color Emission { get; set; } = Color.Black;

    public bool IsTransparent { get; set; }

    /// <summary>Added to what is behind it, like a glow.</summary>
    public bool IsAdditive { get; set; }

    /// <summary>Both sides of each triangle show.</summary>
    public bool IsTwoSided { get; set; }

    /// <summary>No two materials share it.</summary>
    public int Number { get; } = Interlocked.Increment(ref made);

    /// <summary>Drawn after all that is solid, farthest first.</summary>
    public bool IsSeeThrough => IsTransparent || IsAdditive;

    /// <summary>"_Color" and "_Emission" are <see cref="Color"/> and <see cref="Emission"/>; what was never set is 0 or black.</summary>
    public float GetFloat(string property) => numbers.GetValueOrDefault(property);

    public void SetFloat(string property, float value) => numbers[property] = value;

    public Color GetColor(string property) => property switch
    {
        "_Color" => Color,
        "_Emission" => Emission,
        _ => colors.GetValueOrDefault(property),
    };

    public void SetColor(string property, Color value)
    {
        if (property == "_Color")
            Color = value;
        else if (property == "_Emission")
            Emission = value;
        else
            colors[property] = value;
    }

    public Material Copy()
    {
        var copy = new Material(Name, Shader)
        {
            Color = Color,
            Texture = Texture,
            TargetTexture = TargetTexture,
            TextureOffset = TextureOffset,
            TextureScale = TextureScale,
            Emission = Emission,
            IsTransparent = IsTransparent,
            IsAdditive = IsAdditive,
            IsTwoSided = IsTwoSided,
        };
        foreach (var (property, value) in numbers)
            copy.numbers[property] = value;
        foreach (var (property, value) in colors)
            copy.colors[property] = value;
        return copy;
    }
}
