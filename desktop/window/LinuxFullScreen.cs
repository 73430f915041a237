using System.Runtime.InteropServices;
using static Quarnvale.Desktop.X11;

namespace Quarnvale.Desktop;

/// <summary>
/// Tells Linux's desktops that the window is full screen, or their bars stay in front of it. The library does so only together with
/// another display mode: a screen that can do 120 pictures a second would switch to them, whatever the player chose.
/// </summary>
internal sealed unsafe partial class LinuxFullScreen : IDisposable
{
    private const int ClientMessage = 33;

    /// <summary>SubstructureNotify and SubstructureRedirect.</summary>
    private const int ToWindowManager = (1 << 19) | (1 << 20);

    private readonly nint display = XOpenDisplay(0);
    private readonly nint window;

    /// <summary>Made before the window is seen for the first time: later it lies in a frame of the desktop's.</summary>
    public LinuxFullScreen()
    {
        if (display == 0 || XQueryTree(display, XDefaultRootWindow(display), out _, out _, out var windows, out var count) == 0)
            return;
        for (var i = 0; i < count && window == 0; i++)
            if (IsOurs(windows[i]))
                window = windows[i];
        XFree(windows);
    }

    /// <param name="isSeen">A hidden window only notes it: the desktop will read that when the window appears.</param>
    public void Tell(bool isFullScreen, bool isSeen)
    {
        if (window == 0)
            return;
        var state = Named("_NET_WM_STATE");
        var fullScreen = Named("_NET_WM_STATE_FULLSCREEN");
        if (isSeen)
        {
            var message = new Message { Type = ClientMessage, Window = window, Subject = state, Format = 32, IsAdded = isFullScreen ? 1 : 0, State = fullScreen, Sender = 1 };
            XSendEvent(display, XDefaultRootWindow(display), 0, ToWindowManager, &message);
        }
        else
        {
            XChangeProperty(display, window, state, Named("ATOM"), 32, 0, &fullScreen, isFullScreen ? 1 : 0);
        }
        XSync(display, 0);
    }

    public void Dispose()
    {
        if (display != 0)
            XCloseDisplay(display);
    }

    private bool IsOurs(nint candidate)
    {
        // Another program may have closed it just now.
        if (XGetWindowProperty(display, candidate, Named("_NET_WM_PID"), 0, 1, 0, 0, out _, out _, out var count, out _, out var process) != 0)
            return false;
        var isOurs = count > 0 && *process == Environment.ProcessId;
        XFree(process);
        return isOurs;
    }

    private nint Named(string name) => XInternAtom(display, name, 0);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfExists);

    [LibraryImport(Library)]
    private static partial int XQueryTree(nint display, nint window, out nint root, out nint parent, out nint* children, out uint count);

    [LibraryImport(Library)]
    private static partial int XGetWindowProperty(
        nint display, nint window, nint property, nint offset, nint length, int delete, nint type, out nint actualType, out int format, out nint count, out nint left, out nint* value);

    [LibraryImport(Library)]
    private static partial int XChangeProperty(nint display, nint window, nint property, nint type, int format, int mode, nint* value, int count);

    [LibraryImport(Library)]
    private static partial int XSendEvent(nint display, nint window, int propagate, nint mask, Message* message);

    /// <summary>As X11 lays it out on 64-bit systems. It reads 192 bytes, whatever they hold.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct Message
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(32)] public nint Window;
        [FieldOffset(40)] public nint Subject;
        [FieldOffset(48)] public int Format;
        [FieldOffset(56)] public nint IsAdded;
        [FieldOffset(64)] public nint State;
        [FieldOffset(80)] public nint Sender;
    }
}
