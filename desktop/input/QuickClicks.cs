namespace Quarnvale.Desktop;

/// <summary>
/// Notices mouse clicks that begin and end between two frames, as taps on a touchpad do: the window doesn't tell them, but Windows
/// and X11 do. On other systems it notices nothing.
/// </summary>
internal sealed unsafe partial class QuickClicks : IDisposable
{
    /// <summary>So many frames without a button down, and the window and the system are taken to have told the same.</summary>
    private const int FramesUntilEven = 10;

    /// <summary>By the number that X11 gives a button; the wheel has those between.</summary>
    private static readonly MouseButton?[] Buttons =
        [null, MouseButton.Left, MouseButton.Middle, MouseButton.Right, null, null, null, null, MouseButton.Back, MouseButton.Forward];

    private readonly int[] presses = new int[Buttons.Length];
    private readonly int[] told = new int[Buttons.Length];
    private readonly int[] framesUp = new int[Buttons.Length];

    /// <summary>Still down, so that the window will tell it.</summary>
    private readonly bool[] isHeld = new bool[Buttons.Length];

    public QuickClicks()
    {
        if (OperatingSystem.IsLinux())
            OpenQueue();
    }

    /// <summary>Takes in the presses since the last frame.</summary>
    public void Refresh()
    {
        if (display != 0)
            ReadQueue();
        else if (OperatingSystem.IsWindows())
            AskWindows();
    }

    /// <summary>To be asked once a frame with what the window says of a button: was there a whole click that it missed?</summary>
    public bool WasMissed(MouseButton button, bool isDown, bool wasDown, bool isOurs)
    {
        var i = Array.IndexOf(Buttons, button);
        if (isDown && !wasDown)
            told[i]++;
        framesUp[i] = isDown ? 0 : framesUp[i] + 1;
        if (!isOurs || (told[i] > presses[i] && framesUp[i] > FramesUntilEven))
            told[i] = presses[i];
        if (isDown || wasDown || isHeld[i] || told[i] >= presses[i])
            return false;
        told[i] = presses[i];
        return true;
    }

    public void Dispose()
    {
        if (display != 0)
            X11.XCloseDisplay(display);
    }
}
