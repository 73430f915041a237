namespace Quarnvale.Engine;

/// <summary>A game without a window: every size is plausible, and what is set reads back.</summary>
public sealed class NoHost : IHost
{
    public int WindowWidth { get; private set; } = 1280;

    public int WindowHeight { get; private set; } = 720;

    public int DisplayWidth { get; init; } = 1920;

    public int DisplayHeight { get; init; } = 1080;

    public bool IsFullScreen { get; private set; }

    public int DisplayRefreshRate => 60;

    public bool IsFocused => true;

    public bool CursorVisible { get; set; } = true;

    public bool CursorLocked { get; set; }

    public int TargetFrameRate { get; set; }

    public bool VSync { get; set; }

    /// <summary>What the game wanted to open in a browser.</summary>
    public List<string> OpenedLinks { get; } = [];

    public void SetWindow(int width, int height, bool fullScreen) => (WindowWidth, WindowHeight, IsFullScreen) = (width, height, fullScreen);

    public void OpenLink(string address) => OpenedLinks.Add(address);

    public void Draw(Camera camera)
    {
    }

    public Picture Read(RenderTarget target) => new(target.Name, target.Width, target.Height);
}
