using System.Runtime.InteropServices;

namespace Quarnvale.Desktop;

/// <summary>
/// Notices mouse clicks that begin and end between two frames, which the window doesn't tell: X11 keeps every press in a
/// queue. On other systems it notices nothing.
/// </summary>
internal sealed unsafe partial class QuickClicks : IDisposable
{
    private const string WindowLibrary = "libX11.so.6";
    private const string InputLibrary = "libXi.so.6";
    private const int ForExtensions = 35;
    private const int RawPress = 15;
    private const int AllMice = 1;

    /// <summary>So many frames without a button down, and the window and the queue are taken to have told the same.</summary>
    private const int FramesUntilEven = 10;

    /// <summary>By the number that X11 gives a button; the wheel has those between.</summary>
    private static readonly MouseButton?[] Buttons =
        [null, MouseButton.Left, MouseButton.Middle, MouseButton.Right, null, null, null, null, MouseButton.Back, MouseButton.Forward];

    private readonly int[] presses = new int[Buttons.Length];
    private readonly int[] told = new int[Buttons.Length];
    private readonly int[] framesUp = new int[Buttons.Length];
    private readonly nint display;
    private readonly int extension;

    public QuickClicks()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(WindowLibrary, out _) || !NativeLibrary.TryLoad(InputLibrary, out _))
            return;
        display = XOpenDisplay(0);
        if (display == 0 || XQueryExtension(display, "XInputExtension", out extension, out _, out _) == 0)
            return;
        // From 2.1 on presses are told whoever holds the mouse.
        var (major, minor) = (2, 1);
        XIQueryVersion(display, ref major, ref minor);
        var wanted = stackalloc byte[] { 0, 1 << (RawPress - 8) };
        var mask = new EventMask { Device = AllMice, Length = 2, Bits = wanted };
        XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
        XFlush(display);
    }

    /// <summary>Takes in the presses since the last frame.</summary>
    public void Refresh()
    {
        if (display == 0)
            return;
        Event happened;
        while (XPending(display) > 0)
        {
            XNextEvent(display, &happened);
            if (happened.Type != ForExtensions || happened.Extension != extension || XGetEventData(display, &happened) == 0)
                continue;
            if (happened.Kind == RawPress && happened.Data->Button < presses.Length)
                presses[happened.Data->Button]++;
            XFreeEventData(display, &happened);
        }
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
        if (isDown || wasDown || told[i] >= presses[i])
            return false;
        told[i] = presses[i];
        return true;
    }

    public void Dispose()
    {
        if (display != 0)
            XCloseDisplay(display);
    }

    [LibraryImport(WindowLibrary)]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport(WindowLibrary)]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport(WindowLibrary)]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport(WindowLibrary, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);

    [LibraryImport(WindowLibrary)]
    private static partial int XFlush(nint display);

    [LibraryImport(WindowLibrary)]
    private static partial int XPending(nint display);

    [LibraryImport(WindowLibrary)]
    private static partial int XNextEvent(nint display, Event* happened);

    [LibraryImport(WindowLibrary)]
    private static partial int XGetEventData(nint display, Event* happened);

    [LibraryImport(WindowLibrary)]
    private static partial void XFreeEventData(nint display, Event* happened);

    [LibraryImport(InputLibrary)]
    private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport(InputLibrary)]
    private static partial int XISelectEvents(nint display, nint window, EventMask* masks, int count);

    [StructLayout(LayoutKind.Sequential)]
    private struct EventMask
    {
        public int Device;
        public int Length;
        public byte* Bits;
    }

    /// <summary>X11 writes up to 192 bytes.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(32)] public int Extension;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public Press* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    private struct Press
    {
        [FieldOffset(56)] public uint Button;
    }
}
