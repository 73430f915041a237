namespace Quarnvale.Engine;

/// <summary>The window and the machine around the game.</summary>
public interface IHost
{
    int WindowWidth { get; }

    int WindowHeight { get; }

    /// <summary>The main display's own size, whatever the window's.</summary>
    int DisplayWidth { get; }

    int DisplayHeight { get; }

    bool IsFullScreen { get; }

    /// <summary>Frames a second the display shows.</summary>
    int DisplayRefreshRate { get; }

    /// <summary>0: the screen doesn't tell.</summary>
    float PixelsPerInch { get; }

    /// <summary>It can shake in the hand.</summary>
    bool HasVibrator { get; }

    bool CursorVisible { get; set; }

    /// <summary>The pointer stays in the window and only its movement counts.</summary>
    bool CursorLocked { get; set; }

    /// <summary>0: as many as possible.</summary>
    int TargetFrameRate { get; set; }

    bool VSync { get; set; }

    void SetWindow(int width, int height, bool fullScreen);

    void OpenLink(string address);

    /// <summary>Shakes the device itself.</summary>
    /// <param name="milliseconds">By turns at rest and shaking: it begins with a rest, which may be 0.</param>
    void Vibrate(params ReadOnlySpan<int> milliseconds);

    /// <summary>Asks the store for its question for a rating, without showing it yet.</summary>
    /// <returns>The name of an error, or nothing.</returns>
    Task<string?> PrepareReview();

    /// <summary>Lets the store put its question; it decides itself whether the player sees it.</summary>
    /// <inheritdoc cref="PrepareReview"/>
    Task<string?> ShowReview();

    /// <summary>Draws this camera into its target at once, beside the frame's own order.</summary>
    void Draw(Camera camera);

    /// <summary>What the target shows now; nothing is in the picture where nothing is ever drawn.</summary>
    Picture Read(RenderTarget target);
}
