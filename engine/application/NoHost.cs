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

    public float PixelsPerInch { get; set; }

    public bool HasVibrator { get; set; } = true;

    public bool CursorVisible { get; set; } = true;

    public bool CursorLocked { get; set; }

    public int TargetFrameRate { get; set; }

    public bool VSync { get; set; }

    /// <summary>What the game wanted to open in a browser.</summary>
    public List<string> OpenedLinks { get; } = [];

    /// <summary>Each time the device shook: rests and pulses by turns, in milliseconds.</summary>
    public List<int[]> Vibrations { get; } = [];

    /// <summary>How often the store put its question for a rating.</summary>
    public int ReviewsShown { get; private set; }

    public void SetWindow(int width, int height, bool fullScreen) => (WindowWidth, WindowHeight, IsFullScreen) = (width, height, fullScreen);

    public void OpenLink(string address) => OpenedLinks.Add(address);

    public void Vibrate(params ReadOnlySpan<int> milliseconds) => Vibrations.Add(milliseconds.ToArray());

    public Task<string?> PrepareReview() => Task.FromResult<string?>(null);

    public Task<string?> ShowReview()
    {
        ReviewsShown++;
        return Task.FromResult<string?>(null);
    }

    public void Draw(Camera camera)
    {
    }

    public Picture Read(RenderTarget target) => new(target.Name, target.Width, target.Height);
}
