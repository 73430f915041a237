namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>Touch counts as the mouse.</summary>
    public enum InputKind
    {
        Noone = 0,
        Keyboard = 1,
        Mouse = 2,
        Joystick = 3,
    }
}
