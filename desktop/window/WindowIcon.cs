using Raylib_cs;
using Image = Raylib_cs.Image;

namespace Quarnvale.Desktop;

/// <summary>The program's icon, in all its sizes.</summary>
public static unsafe class WindowIcon
{
    /// <summary>On the open window; its system takes the sizes that it needs.</summary>
    public static void Show(Image[] images)
    {
        fixed (Image* first = images)
            Raylib.SetWindowIcons(first, images.Length);
        Array.ForEach(images, Raylib.UnloadImage);
    }

    /// <summary>As a file of the kind .ico: a list of sizes and places, then the pictures as PNG.</summary>
    public static void Save(string file)
    {
        var images = Paint();
        var pictures = Array.ConvertAll(images, Pack);
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write([0, 0, 1, 0, (byte)images.Length, 0]);
        var place = 6 + 16 * images.Length;
        for (var i = 0; i < images.Length; i++)
        {
            // 256 is written as 0. One colour plane, 32 bits a pixel.
            writer.Write([(byte)images[i].Width, (byte)images[i].Height, 0, 0, 1, 0, 32, 0]);
            writer.Write(pictures[i].Length);
            writer.Write(place);
            place += pictures[i].Length;
        }
        foreach (var picture in pictures)
            writer.Write(picture);
        Array.ForEach(images, Raylib.UnloadImage);
    }

    /// <summary>Uses nothing that the game would change meanwhile.</summary>
    public static Image[] Paint() => Array.ConvertAll([.. ProgramIcon.All], static recipe =>
    {
        var picture = recipe.Build();
        var pixels = Raylib.MemAlloc((uint)picture.Pixels.Length);
        picture.Pixels.CopyTo(new Span<byte>(pixels, picture.Pixels.Length));
        return new Image { Data = pixels, Width = picture.Width, Height = picture.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
    });

    private static byte[] Pack(Image image)
    {
        int length;
        fixed (byte* kind = ".png\0"u8)
        {
            var packed = Raylib.ExportImageToMemory(image, (sbyte*)kind, &length);
            var bytes = new Span<byte>(packed, length).ToArray();
            Raylib.MemFree(packed);
            return bytes;
        }
    }
}
