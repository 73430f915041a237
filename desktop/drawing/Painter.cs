using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>Draws one frame: what each camera sees into its target, then what lies on the window.</summary>
internal sealed partial class Painter
{
    private const int FrameRows = 9;
    private const int RowsOfLight = 3;

    private readonly DrawList list = new();
    private readonly Vector4[] frame = new Vector4[FrameRows + RowsOfLight * DrawList.MostLights];
    private readonly Vector4[] item = new Vector4[9];
    private int frameLength;
    private long frameNumber;
    private float pictureStep;
    private bool hasDrawn;

    /// <summary>Stands in for the window when cameras draw straight on it.</summary>
    private GpuTarget? windowPicture;

    public void DrawFrame(int width, int height)
    {
        Unused.Free();
        Rlgl.DrawRenderBatchActive();
        var drewOnWindow = false;
        // By index: drawing asks the game's objects, and one of them may switch a camera.
        for (var i = 0; i < Camera.All.Count; i++)
        {
            var camera = Camera.All[i];
            if (camera.Target is { IsReleased: true })
                continue;
            drewOnWindow |= camera.Target is null;
            if (camera.Target?.Backdrop is { IsReleased: false } backdrop && !HasBegun(camera.Target, i))
                Begin(GpuTarget.Of(camera.Target), GpuTarget.Of(backdrop));
            DrawCamera(camera, camera.Target is { } target ? GpuTarget.Of(target) : WindowPicture(width, height));
        }
        DrawWindow(width, height, drewOnWindow);
        LeaveAsFound();
        hasDrawn = true;
    }

    /// <summary>Only this camera, into its own target, between two frames.</summary>
    public void DrawAtOnce(Camera camera)
    {
        if (camera.Target is not { IsReleased: false } target)
            return;
        Rlgl.DrawRenderBatchActive();
        DrawCamera(camera, GpuTarget.Of(target));
        Rlgl.DisableFramebuffer();
        LeaveAsFound();
    }

    private static bool HasBegun(RenderTarget target, int camera)
    {
        for (var i = 0; i < camera; i++)
            if (Camera.All[i].Target == target)
                return true;
        return false;
    }

    private void Begin(GpuTarget target, GpuTarget backdrop)
    {
        target.Bind();
        target.IsSolid = backdrop.IsSolid;
        Copy(backdrop);
    }

    private void DrawCamera(Camera camera, GpuTarget target)
    {
        target.Bind();
        Clear(camera);
        if (camera.ClearsColor)
            target.IsSolid = camera.Background.A >= 1;
        list.Fill(camera);
        SetFrame(camera);
        DrawMeshes(camera);
        DrawSeeThrough();
        // The game's first picture comes without effects: their programs would hold it up.
        if (hasDrawn)
            Finish(target, Working(camera.GameObject.Get<PostProcessing>()), Working(camera.GameObject.Get<RetroEffect>()));
        if (camera.PictureHook is { } hook)
            Pass(target, hook);
    }

    private void DrawWindow(int width, int height, bool drewOnWindow)
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, width, height);
        list.FillWindow(width, height);
        // Without a graphics card, clearing what is painted over anyway takes time.
        if (!IsWindowCovered())
        {
            Rlgl.ClearColor(0, 0, 0, 255);
            Rlgl.ClearScreenBuffers();
            if (drewOnWindow && windowPicture is not null)
                Copy(windowPicture);
        }
        SetFrame(null);
        DrawSeeThrough(new Vector2(width, height));
    }

    private static void Clear(Camera camera)
    {
        var color = (camera.Background * camera.Background.A).WithAlpha(camera.Background.A).Packed;
        Rlgl.ClearColor((byte)color, (byte)(color >> 8), (byte)(color >> 16), (byte)(color >> 24));
        if (!camera.ClearsColor)
            Rlgl.ColorMask(false, false, false, false);
        // Only what may be written is cleared, whatever was drawn before.
        Rlgl.EnableDepthMask();
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }

    /// <summary>What holds for all that this camera draws; its rows are named in shaders/mesh.glsl.</summary>
    private void SetFrame(Camera? camera)
    {
        frameNumber++;
        // The engine's depth runs from 0 to 1, the card's from -1 to 1.
        var seen = list.ViewProjection * new Matrix4x4(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 2, 0, 0, 0, -1, 1);
        SetRows(frame, 0, seen);
        var isRoom = camera is { ClearsColor: true };
        frame[4] = new(list.Eye, 0);
        frame[5] = new(Fog.Color.R, Fog.Color.G, Fog.Color.B, (float)(Clock.Time % 3600));
        var retro = camera is null ? null : Working(camera.GameObject.Get<RetroEffect>());
        var step = 2 * (retro is null ? 0 : retro.CornerStep);
        var aspect = camera is null ? 1 : camera.PixelWidth / (float)Math.Max(1, camera.PixelHeight);
        frame[6] = new(Fog.Start, isRoom ? 1 / Math.Max(0.01f, Fog.End - Fog.Start) : 0, step / aspect, step);
        pictureStep = 2f / 720;
        frameLength = FrameRows + RowsOfLight * list.LightCount;
        if (camera is { ClearsColor: false })
        {
            SetInterfaceLight(camera);
            return;
        }
        (frame[7], frame[8]) = (Row(Light.Ambient), Row(Light.AmbientBelow ?? Light.Ambient));
        for (var i = 0; i < list.LightCount; i++)
            SetLight(FrameRows + RowsOfLight * i, list.Lights[i]);
    }

    /// <summary>Things on canvases stand in no room: one lamp over the player's left shoulder shows their shape.</summary>
    private void SetInterfaceLight(Camera camera)
    {
        (frame[7], frame[8]) = (new(0.75f, 0.73f, 0.7f, 0), new(0.38f, 0.41f, 0.48f, 0));
        frame[FrameRows] = new(list.Eye + camera.Transform.Direction(new(-300, 400, -300)), 0);
        frame[FrameRows + 1] = new(0.95f, 0.93f, 0.88f, 1);
        frame[FrameRows + 2] = Vector4.Zero;
        frameLength = FrameRows + RowsOfLight;
    }

    /// <summary>Place and 1 / range²; colour; and for a cone its axis, with what turns an angle into a strength.</summary>
    private void SetLight(int row, Light light)
    {
        frame[row] = new(light.Transform.Position, 1 / (light.Range * light.Range));
        var color = light.Color * light.Intensity;
        frame[row + 1] = new(color.R, color.G, color.B, 1);
        frame[row + 2] = Vector4.Zero;
        if (light.SpotDegrees <= 0)
            return;
        var rim = MathF.Cos(Math.Min(light.SpotDegrees, 360) * MathF.PI / 360);
        var steepness = 1 / Math.Max(0.02f, (1 - rim) * 0.5f);
        frame[row + 1].W = -rim * steepness;
        frame[row + 2] = new(-light.Transform.Forward, steepness);
    }

    /// <summary>The flags' names, as the drawing programs spell them.</summary>
    private static string[] Switches(Enum flags) => flags.ToString().ToUpperInvariant().Split(", ");

    private static T? Working<T>(T? component) where T : Component => component is { Enabled: true } ? component : null;

    private static Vector4 Row(Color color) => new(color.R, color.G, color.B, color.A);

    private static void SetRows(Span<Vector4> rows, int first, in Matrix4x4 matrix)
    {
        rows[first] = new(matrix.M11, matrix.M12, matrix.M13, matrix.M14);
        rows[first + 1] = new(matrix.M21, matrix.M22, matrix.M23, matrix.M24);
        rows[first + 2] = new(matrix.M31, matrix.M32, matrix.M33, matrix.M34);
        rows[first + 3] = new(matrix.M41, matrix.M42, matrix.M43, matrix.M44);
    }

    private GpuTarget WindowPicture(int width, int height)
    {
        if (windowPicture is { } known && (known.Width, known.Height) == (width, height))
            return known;
        windowPicture?.Dispose();
        return windowPicture = new(width, height);
    }

    /// <summary>raylib's own drawing goes on from here.</summary>
    private static void LeaveAsFound()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.SetCullFace(BackFaces);
        Rlgl.EnableBackfaceCulling();
        Rlgl.DisableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableColorBlend();
    }
}
