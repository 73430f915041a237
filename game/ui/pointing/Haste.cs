using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <summary>
/// Begins when something new stands under the pointer. Whoever clicked through what was there before may still be clicking; presses
/// are meant for the new thing once the player has moved pointer or highlight, or has paused.
/// </summary>
public sealed class Haste
{
    /// <summary>Seconds. Who clicks on from line to line is faster.</summary>
    public const double Pause = 1.2;

    private const int PLAYER_INDEX = 0;

    private double lastPress = Tick.PassedTime;

    public Haste() => VirtualCursors.CursorAimReset(PLAYER_INDEX);

    public bool IsOver { get; private set; }

    /// <summary>Once a frame, before presses are read. The pointer pops at those that don't count.</summary>
    public void Watch()
    {
        IsOver |= VirtualCursors.CursorIsAimed(PLAYER_INDEX) || Tick.PassedTime - lastPress > Pause
            || Controls.MenuStep(Action.menuMoveUp, Action.menuMoveDown) != 0 || Controls.MenuStep(Action.menuMoveRight, Action.menuMoveLeft) != 0;
        if (IsOver || !(Controls.IsSelecting(PLAYER_INDEX) || Controls.IsPressed(Action.interact)))
            return;
        lastPress = Tick.PassedTime;
        VirtualCursors.CursorScale_Set(PLAYER_INDEX, 0);
    }
}
