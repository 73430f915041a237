namespace Quarnvale.Engine;

/// <summary>
/// The top of a piece of interface. Its object is a <see cref="RectTransform"/>, and everything below it is drawn in the
/// order of the tree, later over earlier.
/// </summary>
public sealed class Canvas : Component
{
    public enum Standing
    {
        /// <summary>Over everything, on the window itself.</summary>
        Window,

        /// <summary>Before a camera, filling its picture.</summary>
        AtCamera,

        /// <summary>A thing in the room: one unit of the canvas is one unit of its object's space.</summary>
        InRoom,
    }

    public Standing Where { get; set; }

    /// <summary>The camera of <see cref="Standing.AtCamera"/>.</summary>
    public Camera? Camera { get; set; }

    public float PlaneDistance { get; set; } = 1;

    /// <summary>Of two canvases at the same place the higher one lies over the other.</summary>
    public int Order { get; set; }

    /// <summary>The size for which it was laid out; it is scaled to fit the picture's height, the width follows. Not in the room.</summary>
    public Vector2 ReferenceSize { get; set; } = new(960, 540);

    /// <summary>Instead of scaling to the reference size: pixels of the picture for one unit. 0: not used.</summary>
    public float PixelsPerUnit { get; set; }
}
