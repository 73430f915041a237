using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>
/// A picture that is drawn into, with depth. It has two faces: a pass over the whole picture reads the one and draws the
/// other, which is the picture from then on.
/// </summary>
internal sealed unsafe class GpuTarget : IDisposable
{
    private readonly uint depth;
    private readonly int filter;
    private readonly Face[] faces = new Face[2];
    private int front;

    public GpuTarget(int width, int height, bool hasDepth = true, bool isSmooth = false)
    {
        (Width, Height) = (Math.Max(1, width), Math.Max(1, height));
        filter = isSmooth ? Rlgl.TEXTURE_FILTER_LINEAR : Rlgl.TEXTURE_FILTER_NEAREST;
        if (hasDepth)
            depth = Rlgl.LoadTextureDepth(Width, Height, true);
        faces[0] = NewFace();
    }

    ~GpuTarget() => Dispose();

    public int Width { get; }

    public int Height { get; }

    /// <summary>Nothing of it can be seen through.</summary>
    public bool IsSolid { get; set; }

    /// <summary>The picture as it is now.</summary>
    public uint Texture => faces[front].Texture;

    public static GpuTarget Of(RenderTarget target)
    {
        if (target.Uploaded is not GpuTarget known)
            target.Uploaded = known = new(target.Width, target.Height, isSmooth: target.IsSmooth);
        return known;
    }

    /// <summary>From now on everything is drawn into this picture.</summary>
    public void Bind()
    {
        Rlgl.EnableFramebuffer(faces[front].Buffer);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>From now on the other face is drawn; gives the texture of the picture as it was.</summary>
    public uint Turn()
    {
        var before = Texture;
        front = 1 - front;
        if (faces[front].Texture == 0)
            faces[front] = NewFace();
        Bind();
        return before;
    }

    /// <summary>A copy of the picture as it is now.</summary>
    public Picture Read(string name)
    {
        var picture = new Picture(name, Width, Height);
        var pixels = (byte*)Rlgl.ReadTexturePixels(Texture, Width, Height, PixelFormat.UncompressedR8G8B8A8);
        // The card's first row is the lowest one.
        for (var row = 0; row < Height; row++)
            new ReadOnlySpan<byte>(pixels + (Height - 1 - row) * Width * 4, Width * 4).CopyTo(picture.Pixels.AsSpan(row * Width * 4));
        Raylib.MemFree(pixels);
        return picture;
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        foreach (var face in faces)
        {
            // Freeing a framebuffer also frees its depth, which both faces share: it goes with the first one.
            Unused.Add(Unused.Kind.Framebuffer, face.Buffer);
            Unused.Add(Unused.Kind.Texture, face.Texture);
        }
    }

    private Face NewFace()
    {
        var face = new Face(
            Rlgl.LoadFramebuffer(),
            Rlgl.LoadTexture(null, Width, Height, PixelFormat.UncompressedR8G8B8A8, 1));
        Rlgl.TextureParameters(face.Texture, Rlgl.TEXTURE_MAG_FILTER, filter);
        Rlgl.TextureParameters(face.Texture, Rlgl.TEXTURE_MIN_FILTER, filter);
        Rlgl.TextureParameters(face.Texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(face.Texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.FramebufferAttach(face.Buffer, face.Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (depth != 0)
            Rlgl.FramebufferAttach(face.Buffer, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        return face;
    }

    private readonly record struct Face(uint Buffer, uint Texture);
}
