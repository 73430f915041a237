/*
 * Builds the canvas for the game's pointer and hands VirtualCursors the Cursor method itself, not
 * a finished cursor, so that the component makes one by calling it.
 */
namespace Quarnvale;

/// <summary>The game's own pointer, over everything else on the window.</summary>
public static class VirtualCursorsBuilder
{
    private const int OverEverything = 1000;

    public static GameObject Build()
    {
        var cursors = GameObject.NewRect("VirtualCursors");
        cursors.Add(new Canvas { Where = Canvas.Standing.Window, PixelsPerUnit = 1, Order = OverEverything });
        cursors.Add(new VirtualCursors { cursorImageTemplate = Cursor });
        return cursors;
    }

    private static GameObject Cursor()
    {
        var cursor = GameObject.NewRect("Cursor");
        cursor.Rect.SizeDelta = CursorPictures.Size;
        // Tip counts from the picture's top left with y down, the pivot from the bottom left with
        // y up. A tip at (8, 4) in a picture of 32 by 32 gives (0.25, 0.875).
        cursor.Rect.Pivot = new Vector2(0, 1) + new Vector2(1, -1) * CursorPictures.Tip / CursorPictures.Size;
        cursor.Add(new Image { IgnoresPointer = true, Enabled = false });
        cursor.Add(new FrameAnimator
        {
            animations = [CursorPictures.Arrow, CursorPictures.Hand, CursorPictures.Glass],
            autoPause = false,
        });
        return cursor;
    }
}
