using System.Collections.Concurrent;
using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>
/// Things on the graphics card whose owner the garbage collector took. Only the window's thread may free them, so they wait
/// here for the next frame.
/// </summary>
internal static class Unused
{
    private static readonly ConcurrentQueue<(Kind Kind, uint Id)> Waiting = new();

    internal enum Kind
    {
        VertexArray,
        Buffer,
        Texture,
        Framebuffer,
    }

    internal static void Add(Kind kind, uint id)
    {
        if (id != 0)
            Waiting.Enqueue((kind, id));
    }

    internal static void Free()
    {
        while (Waiting.TryDequeue(out var thing))
        {
            switch (thing.Kind)
            {
                case Kind.VertexArray: Rlgl.UnloadVertexArray(thing.Id); break;
                case Kind.Buffer: Rlgl.UnloadVertexBuffer(thing.Id); break;
                case Kind.Texture: Rlgl.UnloadTexture(thing.Id); break;
                default: Rlgl.UnloadFramebuffer(thing.Id); break;
            }
        }
    }
}
