/*
 * Fills a DrawList from a small world and checks what is listed, in which of its lists and in what
 * order. The camera stands at the origin and looks along +z, so a thing's z is its distance. Each
 * test puts its things up first and then calls Fill, which starts the lists anew. Pane is a source
 * of quads whose order and failure a test can choose.
 */
namespace Quarnvale.Tests;

public sealed class DrawListTests : EngineTest
{
    /// <summary>
    /// Two opposite corners and a triangle without area are enough, since the tests look at the
    /// lists and not at pixels.
    /// </summary>
    private static readonly Mesh Cube = new Mesh("cube") { Positions = [new(-0.5f), new(0.5f)], Triangles = [0, 1, 0] }.Finish();

    private readonly Material solid = new("solid");
    private readonly Material glass = new("glass") { IsTransparent = true };
    /// <summary>
    /// Mask 1 admits layer 0 alone. C# runs field initializers before the base constructor, so this
    /// camera already stands when EngineTest's constructor begins; clearing the world there would
    /// remove it.
    /// </summary>
    private readonly Camera camera = Stand(new Camera { CullingMask = 1 });
    private readonly DrawList list = new();

    [Fact]
    public void Only_what_is_before_the_camera_and_on_its_layers_is_drawn()
    {
        Stand(new MeshRenderer { Mesh = Cube, Material = solid }, at: new(0, 0, 5));
        Stand(new MeshRenderer { Mesh = Cube, Material = solid }, at: new(0, 0, -5));
        Stand(new MeshRenderer { Mesh = Cube, Material = solid }, at: new(40, 0, 5));
        Stand(new MeshRenderer { Mesh = Cube, Material = solid }, at: new(0, 0, 5)).GameObject.Layer = 14;
        Stand(new MeshRenderer { Mesh = Cube, Material = solid }, at: new(0, 0, 5)).Enabled = false;

        list.Fill(camera);

        Assert.Equal(1, list.Solid.Count);
    }

    [Fact]
    public void What_one_sees_through_comes_last_and_farthest_first()
    {
        var near = Stand(new MeshRenderer { Mesh = Cube, Material = glass }, at: new(0, 0, 3));
        Stand(new MeshRenderer { Mesh = Cube, Material = solid }, at: new(0, 0, 4));
        var pane = Stand(new Pane(order: 0), at: new(0, 0, 5));
        var far = Stand(new MeshRenderer { Mesh = Cube, Material = glass }, at: new(0, 0, 8));
        var above = Stand(new Pane(order: 1), at: new(0, 0, 9));

        list.Fill(camera);

        // Every see-through thing has a z of its own, so the z of a listed place tells which one
        // it is.
        var drawn = Enumerable.Range(0, list.SeeThrough.Count).Select(i => list.SeeThrough[i].Place.Translation.Z);
        // Order goes before distance: above is farthest at 9 yet comes last, and within order 0
        // the distances fall from 8 over 5 to 3.
        Assert.Equal([far, pane, near, above], [.. drawn.Select(z => All(near, pane, far, above).Single(thing => thing.Transform.Position.Z == z))]);
        Assert.Equal(1, list.Solid.Count);

        static Component[] All(params Component[] things) => things;
    }

    [Fact]
    public void An_outline_holds_for_everything_below_it_and_ends_with_it()
    {
        var outline = Stand(new Outline(), at: new(0, 0, 5));
        var part = new GameObject("part");
        part.Add(new MeshRenderer { Mesh = Cube, Material = solid });
        outline.Transform.Hang(part);

        list.Fill(camera);
        // An outlined mesh moves from one list to the other and is not in both.
        Assert.Equal((0, 1), (list.Solid.Count, list.Outlined.Count));

        outline.Enabled = false;
        list.Fill(camera);
        Assert.Equal((1, 0), (list.Solid.Count, list.Outlined.Count));
    }

    [Fact]
    public void Lamps_count_only_where_they_reach()
    {
        Stand(new MeshRenderer { Mesh = Cube, Material = solid }, at: new(0, 0, 5));
        Stand(new Light { Range = 2, Intensity = 3 }, at: new(0, 2, 5));
        Stand(new Light { Range = 2, Intensity = 1 }, at: new(0, 3, 5));
        Stand(new Light { Range = 9, Intensity = 0 }, at: new(0, 1, 5));

        list.Fill(camera);

        // The lamp without intensity is not listed. The mesh ends at y = 0.5: the first lamp
        // reaches down to 0 and touches it, the second reaches down to 1 and does not.
        Assert.Equal(2, list.LightCount);
        Assert.Equal(1u, list.Solid[0].Lights);
    }

    [Fact]
    public void What_fails_to_draw_is_left_out_and_the_rest_is_drawn()
    {
        Stand(new Pane(order: 0) { Fails = true }, at: new(0, 0, 5));
        Stand(new Pane(order: 0), at: new(0, 0, 5));

        // The second Fill shows that the failure is logged once and not in each frame, and that
        // the good pane is not listed twice.
        list.Fill(camera);
        list.Fill(camera);

        Assert.Equal(1, list.SeeThrough.Count);
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Fact]
    public void A_steady_frame_takes_no_memory()
    {
        for (var i = 0; i < 200; i++)
            Stand(new MeshRenderer { Mesh = Cube, Material = i % 2 == 0 ? solid : glass }, at: new(0, 0, 5 + i * 0.1f));
        // The first Fill may grow the buffers; the second has to manage with them. Half the meshes
        // are glass, so the sorting is measured too.
        list.Fill(camera);

        var before = GC.GetAllocatedBytesForCurrentThread();
        list.Fill(camera);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private sealed class Pane(int order) : Component, IQuadSource
    {
        private readonly QuadBatch quads = new();

        public bool Fails { get; init; }

        public int Layer => GameObject.Layer;

        public void AddQuads(QuadList list, Camera? camera)
        {
            if (Fails)
                throw new InvalidOperationException("no picture");
            // The batch is kept from frame to frame, so without this it would grow by a quad at
            // each Fill.
            quads.Clear();
            quads.Use(null);
            quads.Add(default, default, default, default, default, default, 0);
            list.Add(quads, Transform.LocalToWorld, order);
        }

        protected override void OnEnable() => Drawing.Add(this);
    }
}
