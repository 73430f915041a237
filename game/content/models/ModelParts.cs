namespace Quarnvale;

/// <summary>What builders of things put them together from.</summary>
public static class ModelParts
{
    /// <summary>Lamps count at the corners of a mesh; longer faces would stay dark in the middle. What no lamp lights isn't cut.</summary>
    private const float LongestSide = 2.2f;

    // Made once for all games of a process: a shape is the same every time.
    private static readonly Dictionary<(Delegate Shape, int Piece), Mesh> Made = [];

    private static List<Action>? waiting;

    /// <summary>Hangs a child under a thing that shows a mesh. The shape may use nothing but its builder: it runs once only.</summary>
    public static GameObject Part(this GameObject thing, string name, Material material, Action<MeshBuilder> shape, Vector3 position = default)
    {
        var part = thing.Anchor(name, position);
        part.Add(new MeshRenderer { Mesh = MeshOf(name, material, shape, 0, shape), Material = material });
        return part;
    }

    /// <summary>The same for one of several pieces that one shape describes.</summary>
    public static GameObject Part(this GameObject thing, string name, Material material, Action<MeshBuilder, int> shape, int piece)
    {
        var part = thing.Anchor($"{name} {piece}", Vector3.Zero);
        part.Add(new MeshRenderer { Mesh = MeshOf(part.Name, material, shape, piece, mesh => shape(mesh, piece)), Material = material });
        return part;
    }

    /// <summary>An empty child: a place for something, or a joint.</summary>
    public static GameObject Anchor(this GameObject thing, string name, Vector3 position, Vector3 eulerAngles = default)
    {
        var anchor = new GameObject(name);
        (anchor.Transform.LocalPosition, anchor.Transform.LocalEulerAngles) = (position, eulerAngles);
        thing.Transform.Hang(anchor);
        return anchor;
    }

    /// <summary>A line of letters in the room, round the thing's own place.</summary>
    public static Label Letters(this GameObject thing, float size, Color color) => thing.Add(new Label
    {
        FontSize = size,
        Wraps = false,
        Alignment = TextAlignment.Center,
        Anchor = TextAnchor.Middle,
        Color = color,
    });

    public static Light Lamp(this GameObject thing, Color color, float intensity, float range, Vector3 position) =>
        thing.Anchor("Light", position).Add(new Light { Color = color, Intensity = intensity, Range = range });

    /// <summary>A soft glow in the air, turned to the front.</summary>
    public static GameObject Halo(this GameObject thing, Color color, Vector3 position, float width, float height)
    {
        var halo = thing.Part("Halo", Surfaces.Halo(color), static mesh => mesh.Panel(Vector3.Zero, 1, 1), position);
        halo.Transform.LocalScale = new(width, height, 1);
        return halo;
    }

    /// <summary>Nobody walks through this block, and the crosshair doesn't see it. Its foot is the thing's own place.</summary>
    public static GameObject Solid(this GameObject thing, Vector3 size)
    {
        var wall = thing.Anchor("Wall", new(0, size.Y / 2, 0));
        wall.Layer = Layers.COLLISION;
        wall.Add(new BoxCollider { Size = size });
        return thing;
    }

    /// <summary>Builds a thing of many parts; their meshes are made side by side.</summary>
    public static GameObject Together(Func<GameObject> build)
    {
        var thing = Described(build, out var meshes);
        Parallel.ForEach(meshes, static make => make());
        return thing;
    }

    /// <summary>The same, but its meshes are made beside the frame loop. Until then they are empty.</summary>
    public static async Task<GameObject> TogetherInBackground(Func<GameObject> build)
    {
        var thing = Described(build, out var meshes);
        await FrameTasks.Work(() => Parallel.ForEach(meshes, static make => make()));
        return thing;
    }

    /// <summary>The mesh alone, for what changes its shape.</summary>
    public static Mesh MeshOf(string name, Material material, Action<MeshBuilder> shape) => MeshOf(name, material, shape, 0, shape);

    private static GameObject Described(Func<GameObject> build, out List<Action> meshes)
    {
        waiting = meshes = [];
        try
        {
            return build();
        }
        finally
        {
            waiting = null;
        }
    }

    private static Mesh MeshOf(string name, Material material, Delegate key, int piece, Action<MeshBuilder> shape)
    {
        var longestSide = material.Shader == Material.Lit ? LongestSide : float.PositiveInfinity;
        if (Made.TryGetValue((key, piece), out var mesh))
            return mesh;
        Made[(key, piece)] = mesh = new(name);
        if (waiting is null)
            Make(mesh, shape, longestSide);
        else
            waiting.Add(() => Make(mesh, shape, longestSide));
        return mesh;
    }

    private static void Make(Mesh mesh, Action<MeshBuilder> shape, float longestSide)
    {
        var builder = new MeshBuilder();
        shape(builder);
        builder.Cut(longestSide).Fill(mesh);
    }
}
