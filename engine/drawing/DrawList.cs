namespace Quarnvale.Engine;

/// <summary>
/// What one camera sees in this frame, in the order of drawing: solid meshes, then outlined ones, then everything one can see
/// through, farthest first. Kept and refilled by the host; filling allocates nothing once the lists are long enough.
/// </summary>
public sealed class DrawList
{
    /// <summary>Lamps that one camera can show.</summary>
    public const int MostLights = 24;

    /// <summary>What falls on a thing more weakly than this isn't seen.</summary>
    private const float LeastLight = 0.01f;

    private static long builds;

    private readonly QuadList quads = new();
    private readonly List<MeshRenderer> edged = [];
    private readonly Light[] lights = new Light[MostLights];
    private readonly float[] lightWeights = new float[MostLights];
    private readonly Vector4[] planes = new Vector4[6];
    private long number;
    private bool isInterface;

    public SortedItems Solid { get; } = new();

    /// <summary>What shares an outline stands together, the farthest first.</summary>
    public SortedItems Outlined { get; } = new();

    public SortedItems SeeThrough { get; } = new();

    /// <summary>Strongest first; the bits of <see cref="DrawItem.Lights"/> stand for them.</summary>
    public ReadOnlySpan<Light> Lights => lights.AsSpan(0, LightCount);

    public int LightCount { get; private set; }

    public Matrix4x4 ViewProjection { get; private set; }

    public Vector3 Eye { get; private set; }

    /// <summary>Everything that this camera sees now.</summary>
    public void Fill(Camera camera)
    {
        Clear();
        number = ++builds;
        Eye = camera.Eye;
        var view = Matrix4x4.CreateTranslation(camera.Transform.Position - Eye) * camera.View;
        ViewProjection = view * camera.Projection;
        SetPlanes();
        isInterface = !camera.ClearsColor;
        if (!isInterface)
            ChooseLights();
        MarkOutlined();

        var depth = new Vector4(view.M13, view.M23, view.M33, view.M43);
        foreach (var renderer in Drawing.Meshes)
            if ((camera.CullingMask & (1u << renderer.GameObject.Layer)) != 0)
                Add(renderer, depth);

        AskForQuads(camera, camera.CullingMask);
        AddQuads(depth);
        Solid.Sort();
        Outlined.Sort();
        SeeThrough.Sort();
    }

    /// <summary>What lies on the window itself, over all cameras: units are pixels from the lower left corner.</summary>
    public void FillWindow(int width, int height)
    {
        Clear();
        ViewProjection = Matrix4x4.CreateOrthographicOffCenterLeftHanded(0, width, 0, height, -10000, 10000);
        AskForQuads(null, uint.MaxValue);
        AddQuads(Vector4.Zero);
        SeeThrough.Sort();
    }

    private void Clear()
    {
        quads.Clear();
        Solid.Clear();
        Outlined.Clear();
        SeeThrough.Clear();
        LightCount = 0;
    }

    private void Add(MeshRenderer renderer, Vector4 depth)
    {
        if (renderer.Mesh is null || renderer.Material is not { } material)
            return;
        var (min, max) = renderer.WorldBounds;
        if (!IsInView(min, max))
            return;
        ref readonly var place = ref renderer.Transform.WorldMatrix;
        var distance = Vector4.Dot(depth, new((min + max) / 2, 1));
        // Light in the air has no edge.
        var outline = renderer.Edge.List == number && !material.IsAdditive ? renderer.Edge.Outline : null;
        var (items, key) = outline is not null ? (Outlined, BackToFront(0, Vector4.Dot(depth, new(outline.Transform.Position, 1))))
            : material.IsSeeThrough ? (SeeThrough, BackToFront(0, distance))
            : (Solid, FrontToBack(distance + Vector4.Dot(Vector4.Abs(depth), new((max - min) / 2, 0)), material));
        items.Add(key, new()
        {
            Mesh = renderer.Mesh,
            Material = material,
            Place = place,
            Lights = LightsOn(min, max),
            Outline = outline,
        });
    }

    private void AskForQuads(Camera? camera, uint layers)
    {
        for (var i = 0; i < Drawing.QuadSources.Count; i++)
        {
            var source = Drawing.QuadSources[i];
            if ((layers & (1u << source.Layer)) == 0)
                continue;
            try
            {
                source.AddQuads(quads, camera);
            }
            catch (Exception exception)
            {
                // It would fail in every frame from now on.
                Drawing.QuadSources.RemoveAt(i--);
                Log.Exception($"{source.GetType().Name}.AddQuads on {(source as Component)?.GameObject.Path}", exception);
            }
        }
    }

    private void AddQuads(Vector4 depth)
    {
        foreach (ref readonly var item in quads.Items)
        {
            var distance = Vector4.Dot(depth, new(item.Place.Translation, 1));
            SeeThrough.Add(BackToFront(item.Order, distance), new() { Quads = item.Quads, Place = item.Place });
        }
    }

    /// <summary>
    /// Near things first, as they hide others, and floor and walls after what stands before them; within a unit by material,
    /// as changing it takes time.
    /// </summary>
    /// <param name="farEnd">Distance of the thing's farthest corner.</param>
    private static ulong FrontToBack(float farEnd, Material material) =>
        ((ulong)Math.Clamp(farEnd, 0, 255) << 32) | (uint)material.Number;

    /// <summary>By order, then the farthest first, in steps of 1/256 unit so that one plane stays one plane.</summary>
    private static ulong BackToFront(int order, float distance) =>
        ((ulong)(Math.Clamp(order, -0x8000, 0x7fff) + 0x8000) << 32) | (uint)Math.Clamp((4096 - distance) * 256, 0, 2097152);

    /// <summary>The six sides of what is seen; a point is inside when its product with each is not negative.</summary>
    private void SetPlanes()
    {
        var seen = ViewProjection;
        var (x, y) = (new Vector4(seen.M11, seen.M21, seen.M31, seen.M41), new Vector4(seen.M12, seen.M22, seen.M32, seen.M42));
        var (z, w) = (new Vector4(seen.M13, seen.M23, seen.M33, seen.M43), new Vector4(seen.M14, seen.M24, seen.M34, seen.M44));
        (planes[0], planes[1], planes[2], planes[3], planes[4], planes[5]) = (w + x, w - x, w + y, w - y, z, w - z);
    }

    private bool IsInView(Vector3 min, Vector3 max)
    {
        foreach (var plane in planes)
        {
            var farthest = new Vector4(plane.X > 0 ? max.X : min.X, plane.Y > 0 ? max.Y : min.Y, plane.Z > 0 ? max.Z : min.Z, 1);
            if (Vector4.Dot(plane, farthest) < 0)
                return false;
        }
        return true;
    }

    /// <summary>The lamps that matter most to what is seen, strongest first.</summary>
    private void ChooseLights()
    {
        foreach (var light in Drawing.Lights)
        {
            if (light.Intensity <= 0 || light.Range <= 0)
                continue;
            var reach = new Vector3(light.Range);
            var position = light.Transform.Position;
            if (!IsInView(position - reach, position + reach))
                continue;
            var weight = light.Intensity * light.Range / (light.Range + Vector3.Distance(position, Eye));
            var place = LightCount;
            for (; place > 0 && lightWeights[place - 1] < weight; place--)
            {
                if (place < MostLights)
                    (lights[place], lightWeights[place]) = (lights[place - 1], lightWeights[place - 1]);
            }
            if (place == MostLights)
                continue;
            (lights[place], lightWeights[place]) = (light, weight);
            LightCount = Math.Min(LightCount + 1, MostLights);
        }
    }

    /// <summary>On a camera of the interface it is always the first one: the host has a lamp of its own there.</summary>
    private uint LightsOn(Vector3 min, Vector3 max)
    {
        if (isInterface)
            return 1;
        uint found = 0;
        for (var i = 0; i < LightCount; i++)
        {
            var position = lights[i].Transform.Position;
            var squared = (position - Vector3.Clamp(position, min, max)).LengthSquared();
            var left = Math.Max(0, 1 - squared / (lights[i].Range * lights[i].Range));
            if (left * left * lights[i].Intensity > LeastLight)
                found |= 1u << i;
        }
        return found;
    }

    private void MarkOutlined()
    {
        foreach (var outline in Drawing.Outlines)
        {
            edged.Clear();
            outline.GameObject.GetAllInChildren(edged, includeInactive: false);
            foreach (var renderer in edged)
                renderer.Edge = (outline, number);
        }
    }
}
