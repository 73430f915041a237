namespace Quarnvale.Engine;

/// <summary>Buttons by their place, not by their letter.</summary>
public enum GamepadButton
{
    South,
    East,
    West,
    North,
    LeftShoulder,
    RightShoulder,
    LeftStick,
    RightStick,
    Back,
    Start,
    Guide,
    Up,
    Down,
    Left,
    Right,
    Touchpad,
    Misc,
}
