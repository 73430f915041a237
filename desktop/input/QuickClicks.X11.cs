/*
 * Counts mouse presses on Linux from raw press events, over a connection of its own to the X
 * server. The constructor calls OpenQueue once; Refresh then has ReadQueue empty the queue into
 * presses, and WasMissed compares those counts with what the window told. While display is 0 there
 * is no queue, and Refresh and Dispose pass it by.
 */
using System.Runtime.InteropServices;
using static Quarnvale.Desktop.X11;

namespace Quarnvale.Desktop;

/// <remarks>X11 keeps every press in a queue.</remarks>
internal sealed unsafe partial class QuickClicks
{
    private const int ForExtensions = 35;
    private const int RawPress = 15;
    private const int AllMice = 1;

    private nint display;
    private int extension;

    private void OpenQueue()
    {
        if (!NativeLibrary.TryLoad(InputLibrary, out _))
            return;
        display = XOpenDisplay(0);
        if (display == 0 || XQueryExtension(display, "XInputExtension", out extension, out _, out _) == 0)
            return;
        // From 2.1 on presses are told whoever holds the mouse.
        var (major, minor) = (2, 1);
        XIQueryVersion(display, ref major, ref minor);
        // A bit for each kind of event: 15 is bit 7 of byte 1, so the two bytes are 0 and 128.
        // Length counts bytes, not bits.
        var wanted = stackalloc byte[] { 0, 1 << (RawPress - 8) };
        var mask = new EventMask { Device = AllMice, Length = 2, Bits = wanted };
        XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
        // Xlib may keep requests in a buffer; this sends the selection now, not at the first
        // XPending.
        XFlush(display);
    }

    private void ReadQueue()
    {
        Event happened;
        // XNextEvent waits when the queue is empty and would halt the frame, so XPending is asked
        // before it.
        while (XPending(display) > 0)
        {
            XNextEvent(display, &happened);
            // XGetEventData stands last: what it fetches has to be freed below, and an event
            // skipped here has nothing to free.
            if (happened.Type != ForExtensions || happened.Extension != extension || XGetEventData(display, &happened) == 0)
                continue;
            // The button's number is the index, as in Buttons. Button 12 lies beyond the 10 places
            // and isn't counted.
            if (happened.Kind == RawPress && happened.Data->Button < presses.Length)
                presses[happened.Data->Button]++;
            XFreeEventData(display, &happened);
        }
    }

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);

    [LibraryImport(Library)]
    private static partial int XPending(nint display);

    [LibraryImport(Library)]
    private static partial int XNextEvent(nint display, Event* happened);

    [LibraryImport(Library)]
    private static partial int XGetEventData(nint display, Event* happened);

    [LibraryImport(Library)]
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
        /// <summary>
        /// These offsets hold where longs and pointers take 8 bytes, as do those of Press.
        /// </summary>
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
