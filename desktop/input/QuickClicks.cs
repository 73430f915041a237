using System.Runtime.InteropServices;

namespace Quarnvale.Desktop;

/// <summary>
/// Notices mouse clicks that begin and end between two frames, as taps on a touchpad do: the window doesn't tell them, but Windows
/// and X11 do. On other systems it notices nothing.
/// </summary>
internal sealed unsafe partial class QuickClicks : IDisposable
{
    /// <summary>So many frames without a button down, and the window and the system are taken to have told the same.</summary>
    private const int FramesUntilEven = 10;

    private const int AreButtonsSwapped = 23;

    /// <summary>By the number that X11 gives a button; the wheel has those between.</summary>
    private static readonly MouseButton?[] Buttons =
        [null, MouseButton.Left, MouseButton.Middle, MouseButton.Right, null, null, null, null, MouseButton.Back, MouseButton.Forward];

    /// <summary>The same buttons as Windows numbers them, among its keys.</summary>
    private static readonly int[] Keys = [0, 1, 4, 2, 0, 0, 0, 0, 5, 6];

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
            XCloseDisplay(display);
    }

    /// <summary>It tells of each button whether it is down, and whether it went down since the last question.</summary>
    private void AskWindows()
    {
        var areSwapped = GetSystemMetrics(AreButtonsSwapped) != 0;
        for (var i = 0; i < Keys.Length; i++)
        {
            if (Keys[i] == 0)
                continue;
            // The question is for the button of the device, not for what the player made of it.
            var state = GetAsyncKeyState(areSwapped && Keys[i] <= 2 ? 3 - Keys[i] : Keys[i]);
            isHeld[i] = state < 0;
            presses[i] += state & 1;
        }
    }

    [LibraryImport("user32.dll")]
    private static partial short GetAsyncKeyState(int key);

    [LibraryImport("user32.dll")]
    private static partial int GetSystemMetrics(int index);
}
