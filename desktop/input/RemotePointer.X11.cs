/*
 * Asks the X server where the pointer is and what kind of device moved it last. Refresh takes the
 * place from AskForPlace every frame, but asks IsLedByMouse only in a frame where a remote pointer
 * begins to seem at work; a yes takes that back. IsLedByMouse finds the sideways axis, IsMouse
 * judges the device it came from, and IsPluggedIn looks for that device's node.
 */
using System.Runtime.InteropServices;
using static Quarnvale.Desktop.X11;

namespace Quarnvale.Desktop;

/// <remarks>X11's pointer has the axes of the device that moved it last.</remarks>
public sealed unsafe partial class RemotePointer
{
    private const int CorePointer = 2;
    private const int AxisKind = 2;

    /// <summary>A wheel has an axis too.</summary>
    private const int Sideways = 0;

    /// <summary>
    /// Stays 0 on other systems, without the input library or without an X server. Refresh then
    /// returns before it asks anything, so the methods below can count on an open display.
    /// </summary>
    private readonly nint display = OperatingSystem.IsLinux() && NativeLibrary.TryLoad(InputLibrary, out _) ? XOpenDisplay(0) : 0;

    private Vector2 AskForPlace()
    {
        XQueryPointer(display, XDefaultRootWindow(display), out _, out _, out var x, out var y, out _, out _, out _);
        return new(x, y);
    }

    /// <summary>Whether a device that is plugged in moved it last, and tells movements. On Wayland whatever moves it counts as a mouse.</summary>
    private bool IsLedByMouse()
    {
        var pointer = XIQueryDevice(display, CorePointer, out _);
        if (pointer is null)
            return false;
        var isMouse = false;
        // Kind has to be checked along with Number: parts of other kinds hold something else at
        // that offset.
        for (var i = 0; i < pointer->PartCount; i++)
            isMouse |= *pointer->Parts[i] is { Kind: AxisKind, Number: Sideways } && IsMouse(pointer->Parts[i]);
        // Not before the loop ends, since IsMouse reads parts that lie in this memory.
        XIFreeDeviceInfo(pointer);
        return isMouse;
    }

    private bool IsMouse(Part* axis)
    {
        var device = XIQueryDevice(display, axis->Device, out _);
        if (device is null)
            return false;
        var isWayland = Marshal.PtrToStringUTF8(device->Name)!.StartsWith("xwayland", StringComparison.Ordinal);
        // The name lies in the freed memory, so it is compared first. The axis belongs to the
        // caller's answer and can still be read.
        XIFreeDeviceInfo(device);
        return isWayland || (axis->TellsPlaces == 0 && IsPluggedIn(axis->Device));
    }

    private bool IsPluggedIn(int device)
    {
        var file = XInternAtom(display, "Device Node", onlyIfKnown: 0);
        // A length of 0 asks for no contents: the type alone tells, being 0 if the device has no
        // such property.
        XIGetProperty(display, device, file, 0, 0, 0, 0, out var type, out _, out _, out _, out var data);
        XFree(data);
        return type != 0;
    }

    [LibraryImport(Library)]
    private static partial int XQueryPointer(
        nint display, nint window, out nint root, out nint child, out int x, out int y, out int xInWindow, out int yInWindow, out uint buttons);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfKnown);

    [LibraryImport(InputLibrary)]
    private static partial Device* XIQueryDevice(nint display, int device, out int count);

    [LibraryImport(InputLibrary)]
    private static partial void XIFreeDeviceInfo(Device* devices);

    [LibraryImport(InputLibrary)]
    private static partial int XIGetProperty(
        nint display, int device, nint property, nint offset, nint length, int deletes, nint wanted,
        out nint type, out int format, out nint count, out nint left, out void* data);

    [StructLayout(LayoutKind.Explicit)]
    private struct Device
    {
        /// <summary>
        /// Offsets for pointers of 8 bytes, as in Part.
        /// </summary>
        [FieldOffset(8)] public nint Name;
        [FieldOffset(28)] public int PartCount;
        [FieldOffset(32)] public Part** Parts;
    }

    [StructLayout(LayoutKind.Explicit)]
    private struct Part
    {
        [FieldOffset(0)] public int Kind;
        [FieldOffset(4)] public int Device;
        [FieldOffset(8)] public int Number;
        [FieldOffset(52)] public int TellsPlaces;
    }
}
