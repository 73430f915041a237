/*
 * Lets the game call libX11 directly and live on after refused requests. GoOnAfterErrors hands
 * Xlib a pointer to Hear, one handler for the whole process; Hear logs the refusal and returns.
 * Displays are bare handles, so whoever opens one must close it.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Quarnvale.Desktop;

/// <summary>What the game asks Linux's X11 for by itself, beside the library that opens its window.</summary>
internal static unsafe partial class X11
{
    public const string Library = "libX11.so.6";
    public const string InputLibrary = "libXi.so.6";

    /// <summary>X11 would end the program at the first request that it refuses.</summary>
    public static void GoOnAfterErrors() => XSetErrorHandler(&Hear);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Hear(nint display, Error* error)
    {
        Log.Warning($"X11 refused request {error->Request} with error {error->Code}.");
        // Xlib ignores the value; returning is what lets the program go on.
        return 0;
    }

    [LibraryImport(Library)]
    public static partial nint XOpenDisplay(nint name);

    [LibraryImport(Library)]
    public static partial int XCloseDisplay(nint display);

    [LibraryImport(Library)]
    public static partial nint XDefaultRootWindow(nint display);

    [LibraryImport(Library)]
    public static partial int XFlush(nint display);

    /// <summary>
    /// Waits until the server has handled earlier requests, so their errors have reached Hear by
    /// then.
    /// </summary>
    [LibraryImport(Library)]
    public static partial int XSync(nint display, int discardsEvents);

    [LibraryImport(Library)]
    public static partial int XFree(void* memory);

    [LibraryImport(Library)]
    private static partial nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, Error*, int> handler);

    [StructLayout(LayoutKind.Explicit)]
    private struct Error
    {
        /// <summary>
        /// With 64-bit pointers, four 8-byte slots come first: type with padding, display,
        /// resource, serial.
        /// </summary>
        [FieldOffset(32)] public byte Code;
        [FieldOffset(33)] public byte Request;
    }
}
