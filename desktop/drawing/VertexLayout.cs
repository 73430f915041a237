using System.Runtime.InteropServices;
using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>Tells the graphics card where in a vertex its parts lie.</summary>
internal static unsafe class VertexLayout
{
    /// <summary>For the buffer that was loaded last. Bytes arrive as 0 to 1.</summary>
    public static void Attribute<T>(uint place, int parts, int type, string field) where T : unmanaged
    {
        Rlgl.SetVertexAttribute(place, parts, type, type == Rlgl.UNSIGNED_BYTE, sizeof(T), (int)Marshal.OffsetOf<T>(field));
        Rlgl.EnableVertexAttribute(place);
    }
}
