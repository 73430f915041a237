using System.Runtime.InteropServices;

namespace Quarnvale.Desktop;

/// <remarks>Windows tells of each button whether it is down, and whether it went down since the last question.</remarks>
internal sealed unsafe partial class QuickClicks
{
    private const int AreButtonsSwapped = 23;

    /// <summary>The same buttons as Windows numbers them, among its keys.</summary>
    private static readonly int[] Keys = [0, 1, 4, 2, 0, 0, 0, 0, 5, 6];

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
