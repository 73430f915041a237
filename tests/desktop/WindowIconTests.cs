/*
 * Draws the icon afresh and compares it, byte for byte, with the file kept for Windows.
 */
using System.Runtime.CompilerServices;
using Quarnvale.Desktop;

namespace Quarnvale.Tests;

public sealed class WindowIconTests
{
    /// <summary>If this fails, the drawing has changed: ./play --icon desktop/Quarnvale.ico</summary>
    [Fact]
    public void The_file_for_Windows_shows_what_the_window_shows()
    {
        using var folder = new TemporaryFolder();
        var drawn = Path.Combine(folder, "icon.ico");
        WindowIcon.Save(drawn);
        Assert.Equal(File.ReadAllBytes(drawn), File.ReadAllBytes(Path.Combine(Path.GetDirectoryName(ThisFile())!, "../../desktop/Quarnvale.ico")));
    }

    /// <summary>
    /// The compiler fills in this source file's path when the argument is left out, so the test
    /// needs the source folder.
    /// </summary>
    private static string ThisFile([CallerFilePath] string path = "") => path;
}
