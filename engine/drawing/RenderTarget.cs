namespace Quarnvale.Engine;

/// <summary>A picture that cameras draw into, with depth and, unless said otherwise, hard pixels.</summary>
public sealed class RenderTarget(string name, int width, int height)
{
    public string Name { get; } = name;

    public int Width { get; } = width;

    public int Height { get; } = height;

    /// <summary>Its pixels run into each other where it is drawn larger or smaller than it is.</summary>
    public bool IsSmooth { get; init; }

    /// <summary>In each frame the first camera begins with this picture, as large as the whole, instead of an empty one.</summary>
    public RenderTarget? Backdrop { get; set; }

    /// <summary>Nobody may draw it any more.</summary>
    public bool IsReleased { get; private set; }

    /// <summary>What the host made of it, for the host alone.</summary>
    public object? Uploaded { get; set; }

    /// <summary>Frees at once what the host holds for it.</summary>
    public void Release()
    {
        IsReleased = true;
        (Uploaded as IDisposable)?.Dispose();
        Uploaded = null;
    }
}
