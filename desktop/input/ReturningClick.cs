namespace Quarnvale.Desktop;

/// <summary>The click that brings the window back to the front is meant for the window: it buys nothing that the player last looked at.</summary>
public sealed class ReturningClick
{
    /// <summary>The system may tell the click a little after the window is in front.</summary>
    private const int FramesToArrive = 4;

    private int framesInFront;
    private bool isOver = true;

    /// <summary>To be asked once a frame: do mouse buttons mean the game?</summary>
    public bool IsOver(bool isInFront, bool isAnyButtonDown)
    {
        framesInFront = isInFront ? framesInFront + 1 : 0;
        isOver = isInFront && (isOver || (framesInFront > FramesToArrive && !isAnyButtonDown));
        return isOver;
    }
}
