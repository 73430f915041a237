using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>
/// Where there is no screen or no OpenGL 3.3, raylib says so in its log and then breaks down, as it goes on without a window. So the
/// log is the last chance to end in an orderly way.
/// </summary>
internal static unsafe class OpeningErrors
{
    /// <summary>No screen that answers; and GLFW's numbers for: no OpenGL, an older one, none for this screen.</summary>
    private static readonly string[] LastWords = ["Failed to initialize GLFW", "Error: 65542", "Error: 65543", "Error: 65545"];

    private static Action? end;

    /// <param name="endProgram">Doesn't return.</param>
    public static void Watch(Action endProgram)
    {
        end = endProgram;
        Raylib.SetTraceLogCallback(&Hear);
    }

    public static void Ignore() => Raylib.SetTraceLogCallback(null);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* format, sbyte* values)
    {
        var message = Logging.GetLogMessage((nint)format, (nint)values);
        Console.Error.WriteLine(message);
        if (LastWords.Any(message.Contains))
            end!();
    }
}
