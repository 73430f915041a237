/*
 * Keeps one texture per picture, in a holder stored in the picture's Uploaded field. Of compares
 * versions, uploads when they differ, then adds smaller sizes if the caller needs them, and gives
 * back the texture's number. When a holder is collected, its number goes to Unused.
 */
using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>A picture on the graphics card, with hard pixels.</summary>
internal sealed unsafe class GpuPicture
{
    private uint texture;
    private int version;
    private bool hasSmallOnes;

    /// <summary>
    /// Finalizers run on a thread of their own, where the drawing context isn't current, so the
    /// number is only handed on here.
    /// </summary>
    ~GpuPicture() => Unused.Add(Unused.Kind.Texture, texture);

    /// <summary>The texture's number, uploaded if it isn't there yet.</summary>
    /// <param name="onMesh">Surfaces lean and lie far away: they also need the picture in smaller sizes.</param>
    public static uint Of(Picture picture, bool onMesh)
    {
        if (picture.Uploaded is not GpuPicture known)
            picture.Uploaded = known = new();
        if (known.version != picture.Version)
            known.Upload(picture);
        if ((onMesh || picture.IsSmooth) && !known.hasSmallOnes)
            known.MakeSmallOnes(picture);
        return known.texture;
    }

    private void Upload(Picture picture)
    {
        version = picture.Version;
        fixed (byte* first = picture.Pixels)
        {
            if (texture != 0)
            {
                Rlgl.UpdateTexture(texture, 0, 0, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, first);
                // Only the full size was replaced: any smaller ones still show the old pixels.
                hasSmallOnes = false;
                return;
            }
            texture = Rlgl.LoadTexture(first, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        }
        var wrap = picture.Repeats ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, wrap);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_NEAREST);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_NEAREST);
    }

    private void MakeSmallOnes(Picture picture)
    {
        // Set before the size check, so that a picture that fails it, such as 64 by 48, isn't
        // tried again until its next upload. It keeps the plain filter, as one that expects
        // smaller sizes can't work without them.
        hasSmallOnes = true;
        if (picture.Width < 16 || picture.Height < 16 || !BitOperations.IsPow2(picture.Width) || !BitOperations.IsPow2(picture.Height))
            return;
        int count;
        Rlgl.GenTextureMipmaps(texture, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, &count);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, picture.IsSmooth ? Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST : Rlgl.TEXTURE_FILTER_MIP_NEAREST);
    }
}
