using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>The real window, as the game sees it.</summary>
internal sealed class GameWindow : IHost, IDisposable
{
    /// <summary>How much the drawing library tells.</summary>
    internal const TraceLogLevel LogLevel = TraceLogLevel.Warning;

    private const int FirstWidth = 1280;
    private const int FirstHeight = 720;

    /// <summary>Of the screen's width and height: the rest is for the window's frame and the bars of a desktop.</summary>
    private const float PartForWindow = 7 / 8f;

    /// <summary>Diagonal of a phone's screen, which the window then plays.</summary>
    private const float PhoneInches = 6.1f;

    private readonly FramePace pace = new();
    private readonly bool isPhone;
    private readonly LinuxFullScreen? linuxFullScreen;
    private bool cursorVisible = true;
    private bool cursorLocked;
    private bool vSync;
    private (int Width, int Height) display;
    private long displayAsked;

    /// <param name="isFullScreen">It is that from the first moment.</param>
    public GameWindow(string title, bool isPhone = false, bool isFullScreen = false)
    {
        this.isPhone = isPhone;
        if (OperatingSystem.IsLinux())
        {
            // raylib comes with X11 alone, and doesn't survive a missing screen.
            if (Environment.GetEnvironmentVariable("DISPLAY") is null or "")
                throw new NoWindowException();
            DrawOnOwnThread();
            KeepMemory();
        }
        // Opening the window takes longer.
        var icon = Task.Run(WindowIcon.Paint);
        Raylib.SetTraceLogLevel(LogLevel);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.HiddenWindow);
        Raylib.InitWindow(FirstWidth, FirstHeight, title);
        if (!Raylib.IsWindowReady())
            throw new NoWindowException();
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(320, 180);
        if (OperatingSystem.IsLinux())
        {
            X11.GoOnAfterErrors();
            linuxFullScreen = new();
        }
        if (isFullScreen)
            SetWindow(DisplayWidth, DisplayHeight, fullScreen: true);
        // Else the first picture would still be as small as the window was: the driver notices its new size here, the library below.
        Raylib.SwapScreenBuffer();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        Raylib.PollInputEvents();
        WindowIcon.Show(icon.Result);
        Painter = new();
    }

    public Painter Painter { get; }

    public int WindowWidth => Raylib.GetRenderWidth();

    public int WindowHeight => Raylib.GetRenderHeight();

    public int DisplayWidth => Display.Width;

    public int DisplayHeight => Display.Height;

    public bool IsFullScreen { get; private set; }

    /// <summary>A virtual display doesn't know its own.</summary>
    public int DisplayRefreshRate => Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()) is > 0 and var rate ? rate : 60;

    /// <summary>Rounded up, so that a phone is never a hair too large.</summary>
    public float PixelsPerInch => isPhone ? MathF.Ceiling(new Vector2(WindowWidth, WindowHeight).Length() / PhoneInches) : 0;

    public bool HasVibrator => isPhone;

    /// <summary>The game wants to know it in every frame, and the system takes a millisecond to answer: so it is asked once a second.</summary>
    private (int Width, int Height) Display
    {
        get
        {
            if (displayAsked != 0 && Stopwatch.GetElapsedTime(displayAsked).TotalSeconds < 1)
                return display;
            displayAsked = Stopwatch.GetTimestamp();
            var monitor = Raylib.GetCurrentMonitor();
            return display = (Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        }
    }

    public bool CloseAsked => Raylib.WindowShouldClose();

    public bool CursorVisible
    {
        get => cursorVisible;
        set
        {
            if (cursorVisible == value)
                return;
            cursorVisible = value;
            ShowCursor();
        }
    }

    public bool CursorLocked
    {
        get => cursorLocked;
        set
        {
            if (cursorLocked == value)
                return;
            cursorLocked = value;
            if (!value)
                Raylib.EnableCursor();
            ShowCursor();
        }
    }

    public int TargetFrameRate { get; set; }

    public bool VSync
    {
        get => vSync;
        set
        {
            if (vSync == value)
                return;
            vSync = value;
            if (value)
                Raylib.SetWindowState(ConfigFlags.VSyncHint);
            else
                Raylib.ClearWindowState(ConfigFlags.VSyncHint);
        }
    }

    /// <summary>
    /// Full screen is a window without a frame, as large as the display: that needs no other display mode, and other windows can
    /// come in front. A window that doesn't fit between the screen's edges becomes smaller, and keeps its shape.
    /// </summary>
    public void SetWindow(int width, int height, bool fullScreen)
    {
        if (fullScreen != IsFullScreen)
            SwitchFrame(fullScreen);
        if (!fullScreen)
        {
            var fitting = Math.Min(1, PartForWindow * Math.Min(DisplayWidth / (float)width, DisplayHeight / (float)height));
            (width, height) = ((int)(fitting * width), (int)(fitting * height));
        }
        Raylib.SetWindowSize(width, height);
        var corner = Raylib.GetMonitorPosition(Raylib.GetCurrentMonitor());
        Raylib.SetWindowPosition((int)corner.X + (DisplayWidth - width) / 2, (int)corner.Y + (DisplayHeight - height) / 2);
    }

    public void OpenLink(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var link) || (link.Scheme != Uri.UriSchemeHttps && link.Scheme != Uri.UriSchemeHttp))
        {
            Log.Warning($"GameWindow.OpenLink: \"{address}\" is no address of a page.");
            return;
        }
        try
        {
            Process.Start(new ProcessStartInfo(link.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception exception) when (exception is System.ComponentModel.Win32Exception or FileNotFoundException)
        {
            Log.Warning($"GameWindow.OpenLink: nothing here opens {address}.");
        }
    }

    public void Vibrate(params ReadOnlySpan<int> milliseconds) => Log.Message($"The phone shakes: {string.Join(", ", milliseconds.ToArray())} ms");

    public Task<string?> PrepareReview() => Task.FromResult<string?>(null);

    public Task<string?> ShowReview()
    {
        Log.Message("The store asks for a rating.");
        return Task.FromResult<string?>(null);
    }

    public void Draw(Camera camera) => Painter.DrawAtOnce(camera);

    public Picture Read(RenderTarget target) => GpuTarget.Of(target).Read(target.Name);

    /// <summary>Shows the finished frame, waits for the next one's time and takes in what happened to window, keys and mouse.</summary>
    public void Show()
    {
        Raylib.SwapScreenBuffer();
        pace.Wait(TargetFrameRate);
        Raylib.PollInputEvents();
    }

    /// <summary>Saves what was drawn but not yet shown.</summary>
    public unsafe void SavePicture(string file)
    {
        var (width, height) = (WindowWidth, WindowHeight);
        var pixels = Rlgl.ReadScreenPixels(width, height);
        var image = new Raylib_cs.Image { Data = pixels, Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
        var isSaved = Raylib.ExportImage(image, file);
        Raylib.MemFree(pixels);
        if (!isSaved)
            throw new IOException($"Can't save a picture as {file}.");
    }

    public void Dispose()
    {
        linuxFullScreen?.Dispose();
        Raylib.CloseWindow();
    }

    /// <summary>
    /// Lets Mesa's drivers work beside the game instead of within its drawing calls. They read it when the window opens, from
    /// the process's own environment, which .NET's copy doesn't reach; what the player set holds.
    /// </summary>
    private static void DrawOnOwnThread()
    {
        SetVariable("mesa_glthread", "true", 0);
        SetVariable("MESA_DEBUG", "silent", 0);
    }

    /// <summary>
    /// Mesa's drivers take and return megabytes in every frame. Given back to the system, they would have to be cleared by it
    /// each time, which takes as long as the drawing itself where the processor draws.
    /// </summary>
    private static void KeepMemory()
    {
        const int TrimThreshold = -1;
        const int MapThreshold = -3;
        SetMemoryOption(TrimThreshold, 256 << 20);
        SetMemoryOption(MapThreshold, 32 << 20);
    }

    [DllImport("libc", EntryPoint = "setenv")]
    private static extern int SetVariable(string name, string value, int replaces);

    [DllImport("libc", EntryPoint = "mallopt")]
    private static extern int SetMemoryOption(int option, int value);

    /// <summary>A desktop may have made a window as large as the screen a maximised one, which keeps that size until it is restored.</summary>
    private void SwitchFrame(bool fullScreen)
    {
        IsFullScreen = fullScreen;
        linuxFullScreen?.Tell(fullScreen, isSeen: !Raylib.IsWindowHidden());
        if (fullScreen)
        {
            Raylib.SetWindowState(ConfigFlags.UndecoratedWindow);
        }
        else
        {
            Raylib.ClearWindowState(ConfigFlags.UndecoratedWindow);
            Raylib.RestoreWindow();
        }
    }

    /// <summary>A locked cursor is hidden anyway; hiding it as well would let it go, and it would stop at the window's edge.</summary>
    private void ShowCursor()
    {
        if (cursorLocked)
            Raylib.DisableCursor();
        else if (cursorVisible)
            Raylib.ShowCursor();
        else
            Raylib.HideCursor();
    }
}
