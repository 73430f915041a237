/*
 * Builds interface trees and checks the quads that Canvas makes of them, and what a pointer finds
 * in them. Tests hang their parts below root first and put it into the world with World.Add
 * afterwards. Part gives each image a number as its colour, and Shades draws the window and reads
 * the numbers back in drawing order. Canvas units start in the middle of the canvas, with y
 * upwards, and its height is 540 whatever the window.
 */
namespace Quarnvale.Tests;

public sealed class CanvasTests : EngineTest
{
    /// <summary>
    /// The opacity is the top byte of a packed colour and red the lowest, so taking these bits away
    /// leaves the number given to Part.
    /// </summary>
    private const uint Opaque = 0xFF000000;

    private readonly GameObject root = GameObject.NewRect("canvas");
    private readonly DrawList window = new();

    public CanvasTests()
    {
        Font.Default = Fonts.Text;
        root.Add(new Canvas());
    }

    [Fact]
    public void What_stands_later_in_the_tree_lies_over_what_stands_earlier()
    {
        var a = Part("a", new(0, 0), new(100), 0x01);
        var b = Part("b", new(0, 0), new(100), 0x02);
        Part("in a", new(0, 0), new(10), 0x03, under: a);
        var hidden = Part("hidden", new(0, 0), new(10), 0x04);
        hidden.SetActive(false);
        World.Add(root);
        // A child comes right after its parent and before the parent's next sibling: 1, its child
        // 3, then 2.
        Assert.Equal([1, 3, 2], Shades());

        a.Transform.MoveToIndex(2);
        hidden.SetActive(true);
        b.Get<Image>()!.Enabled = false;
        // The order is now b, hidden, a. Since b's image is off, 4 comes first, followed by a with
        // its child.
        Assert.Equal([4, 1, 3], Shades());
    }

    [Fact]
    public void A_steady_frame_keeps_its_quads_and_takes_no_memory()
    {
        var label = Part("text", new(0, 0), new(100), 0x01).Add(new Label { Text = "owed: <color=red>1 250</color>" });
        World.Add(root);
        Step();
        var batch = Draw();
        var version = batch.Version;
        // Lets buffers and caches settle, so that the measured rounds below count the steady state
        // alone.
        for (var i = 0; i < 100; i++)
            Draw();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            Draw();
        Assert.Equal((0, version), (GC.GetAllocatedBytesForCurrentThread() - before, batch.Version));

        label.Text = "owed: 1 251";
        Assert.Equal(version + 1, Draw().Version);
        Font.Default = Fonts.TextSpaced;
        // Nobody touched the label this time: a new default font has to rebuild the quads by
        // itself.
        Assert.Equal(version + 2, Draw().Version);
    }

    [Fact]
    public void The_picture_gives_the_canvas_its_size_and_everything_lies_on_whole_pixels()
    {
        Part("third", new(0.3f, 0), new(33.3f, 0.1f), 0x01);
        World.Add(root);
        Assert.Equal(new Vector2(960, 540), root.Rect.Size);
        Application.Host.SetWindow(1001, 333, fullScreen: false);
        Step();
        Assert.Equal(540, root.Rect.Size.Y, 3);

        // Goes from canvas units to window pixels: a unit is 333 / 540, about 0.62 pixels, and the
        // origin lies in the middle. With 1001 pixels that middle is at 500.5, so rounding in
        // canvas units would miss the pixel grid.
        var (batch, place) = (Draw(), Matrix4x4.CreateScale(333 / 540f) * Matrix4x4.CreateTranslation(1001 / 2f, 333 / 2f, 0));
        var low = Vector3.Transform(batch.Vertices[0].Position, place);
        var high = Vector3.Transform(batch.Vertices[2].Position, place);
        foreach (var pixel in new[] { low.X, low.Y, high.X, high.Y })
            Assert.Equal(MathF.Round(pixel), pixel, 2);
        // The part is 0.1 units high, about 0.06 pixels, and would vanish if it were not widened
        // to a whole pixel.
        Assert.Equal(1, high.Y - low.Y, 2);
    }

    [Fact]
    public void A_clip_rectangle_cuts_what_lies_below_it_with_its_texture()
    {
        var strip = Part("window", new(0, 0), new(60), 0x01);
        strip.Add(new ClipRect());
        var symbol = Part("symbol", new(0, 45), new(60), 0x02, under: strip);
        Part("gone", new(0, 90), new(60), 0x03, under: strip);
        symbol.Get<Image>()!.Sprite = new("symbol", new("symbol", 8, 8));
        World.Add(root);
        var batch = Draw();
        Assert.Equal([1, 2], Shades());
        // The strip reaches from -30 to 30 and the symbol from 15 to 75, so 15 to 30 remains. The
        // third part starts at 60 and yields no quad. Vertex 4 is the first of the second quad.
        Assert.Equal((15f, 30f), (batch.Vertices[4].Position.Y, batch.Vertices[5].Position.Y));
        // Texture v runs downwards from 1 at the lower edge: the cut lies 15 of 60 units up, and 1
        // - 0.25 is 0.75.
        Assert.Equal(0.75f, batch.Vertices[5].Uv.Y, 4);
        Assert.Equal(1, batch.Vertices[4].Uv.Y, 4);
    }

    [Fact]
    public void Groups_fade_together_and_borders_keep_their_corners()
    {
        var group = Part("group", new(0, 0), new(90, 30), 0x01);
        group.Add(new OpacityGroup { Opacity = 0.5f });
        var image = group.Get<Image>()!;
        (image.Sprite, image.Border) = (new("panel", new("panel", 12, 12)), 3);
        World.Add(root);
        var batch = Draw();
        // A border divides the image into three by three cells with a quad each.
        Assert.Equal(9 * 4, batch.VertexCount);
        // Half opacity is 127.5 of 255, rounded up to 0x80; the colour below it stays as it was.
        Assert.Equal(0x80000001u, batch.Vertices[0].Color);
        image.Fill = 0.5f;
        // Half the fill ends within the middle cells, so the three cells beyond it drop out.
        Assert.Equal(6 * 4, Draw().VertexCount);
        group.Get<OpacityGroup>()!.Opacity = 0;
        Assert.Empty(Shades());
    }

    [Fact]
    public void A_canvas_at_a_camera_fills_its_picture_and_carries_meshes_in_its_units()
    {
        var camera = Stand(new Camera { FieldOfView = 70 }, at: new(3, 4, 5));
        camera.Transform.EulerAngles = new(20, 130, 0);
        var canvas = root.Get<Canvas>()!;
        (canvas.Where, canvas.Camera, canvas.PlaneDistance) = (Canvas.Standing.AtCamera, camera, 2);
        var charm = new GameObject("charm");
        // Half of 960 by 540, the upper right corner of the canvas. In the picture that is (1, 1),
        // at the plane's distance of 2.
        charm.Transform.LocalPosition = new(480, 270, 0);
        root.Transform.Hang(charm);
        World.Add(root);
        Assert.Equal(0, Vector3.Distance(new(1, 1, 2), camera.WorldToViewport(charm.Transform.Position)), 3);

        camera.Transform.Position += Vector3.UnitX;
        camera.FieldOfView = 40;
        // The canvas follows its camera during the step, so the new place and angle show after it.
        Step();
        Assert.Equal(0, Vector3.Distance(new(1, 1, 2), camera.WorldToViewport(charm.Transform.Position)), 3);
    }

    [Fact]
    public void A_canvas_at_a_camera_that_moves_in_steps_stands_still_in_its_picture()
    {
        var camera = Stand(new Camera(), at: new(0.3f, 0.31f, 0.32f));
        var retro = camera.GameObject.Add(new RetroEffect { VertexInaccuracy = 8192, SnapsCamera = true });
        retro.Refresh();
        var canvas = root.Get<Canvas>()!;
        (canvas.Where, canvas.Camera) = (Canvas.Standing.AtCamera, camera);
        Part("part", new(0, 0), new(100), 0x01);
        World.Add(root);
        var list = new DrawList();
        list.Fill(camera);
        // The snapped eye is at the origin although the camera is not. The canvas has to be placed
        // by the eye that draws, or it would shake against the picture as the camera moves.
        Assert.Equal(Vector3.Zero, list.Eye);
        var middle = Vector4.Transform(Vector4.Transform(Vector4.UnitW, list.SeeThrough[0].Place), list.ViewProjection);
        // The canvas origin in clip space: x and y of 0 are the middle of the picture, and w is
        // the distance 1.
        Assert.Equal(0, Vector3.Distance(new(0, 0, 1), new(middle.X, middle.Y, middle.W)), 4);
    }

    [Fact]
    public void A_pointer_finds_the_uppermost_part_that_holds_it()
    {
        Part("under", new(0, 0), new(200), 0x01);
        Part("over", new(50, 0), new(100), 0x02);
        var ghost = Part("ghost", new(0, 0), new(960, 540), 0x03);
        ghost.Get<Image>()!.IgnoresPointer = true;
        World.Add(root);
        // At 200 only the ghost lies there, and it lets the pointer through.
        Assert.Equal(["under", "over", null], [At(-60), At(20), At(200)]);

        // Another canvas over the first one, and one in the room behind both.
        var upper = GameObject.NewRect("upper canvas");
        upper.Add(new Canvas { Order = 1 });
        Part("cursor", new(-60, 0), new(20), 0x01, under: upper);
        World.Add(upper);
        Stand(new Camera());
        var board = GameObject.NewRect("board");
        board.Add(new Canvas { Where = Canvas.Standing.InRoom });
        board.Add(new Image());
        board.Rect.SizeDelta = new(100);
        board.Rect.LocalPosition = new(0, 0, 10);
        World.Add(board);
        // The board fills the view from 10 units away, but both window canvases are asked before
        // it, the one with the higher order first.
        Assert.Equal(["cursor", "over", "board"], [At(-60), At(20), At(200)]);

        static string? At(float x) => Canvas.GraphicAt(new(0.5f + x / 960, 0.5f))?.GameObject.Name;
    }

    [Fact]
    public void A_rectangle_is_found_in_the_picture_even_when_it_is_flat_in_depth()
    {
        var camera = Stand(new Camera());
        var button = GameObject.NewRect("button");
        button.Rect.SizeDelta = new(2, 1);
        button.Rect.LocalPosition = new(0, 0, 5);
        // A depth of 0 leaves the button's matrix without an inverse, so a search in the button's
        // own space could not work.
        button.Rect.LocalScale = new(1, 1, 0);
        button.Rect.LocalEulerAngles = new(0, 30, 0);
        World.Add(button);
        Assert.True(button.Rect.IsSeenAt(camera, new(0.5f, 0.5f)));
        // The button is 2 by 1 and ends at x = 1: 0.95 is just inside, 1.05 just outside.
        var edge = camera.WorldToViewport(button.Rect.Point(new(0.95f, 0.45f, 0)));
        Assert.True(button.Rect.IsSeenAt(camera, new(edge.X, edge.Y)));
        edge = camera.WorldToViewport(button.Rect.Point(new(1.05f, 0.45f, 0)));
        Assert.False(button.Rect.IsSeenAt(camera, new(edge.X, edge.Y)));
    }

    /// <summary>A part whose colour is a number, by which it is known among the quads.</summary>
    private GameObject Part(string name, Vector2 at, Vector2 size, int shade, GameObject? under = null)
    {
        var part = GameObject.NewRect(name);
        (part.Rect.AnchoredPosition, part.Rect.SizeDelta) = (at, size);
        // Red alone carries the number: shade / 255 becomes the same byte again in the vertex
        // colour.
        part.Add(new Image { Color = new(shade / 255f, 0, 0) });
        (under ?? root).Transform.Hang(part);
        return part;
    }

    private QuadBatch Draw()
    {
        window.FillWindow(Application.Host.WindowWidth, Application.Host.WindowHeight);
        // Reads the first batch alone; with nothing to draw, an empty one spares the callers a
        // check.
        return window.SeeThrough.Count == 0 ? new() : window.SeeThrough[0].Quads!;
    }

    private int[] Shades()
    {
        var batch = Draw();
        return [.. Enumerable.Range(0, batch.VertexCount / 4).Select(i => (int)(batch.Vertices[i * 4].Color & ~Opaque))];
    }
}
