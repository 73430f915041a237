namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>The face buttons are named by their place, not by the letter on them.</summary>
    public enum JoystickElement
    {
        ButtonDown = 0,
        ButtonRight = 1,
        ButtonLeft = 2,
        ButtonUp = 3,
        Start = 4,
        Select = 5,
        Home = 6,
        LeftStickButton = 7,
        RightStickButton = 8,
        LeftShoulder = 9,
        RightShoulder = 10,
        DPadUp = 11,
        DPadDown = 12,
        DPadLeft = 13,
        DPadRight = 14,
        LeftStickX = 15,
        LeftStickY = 16,
        RightStickX = 17,
        RightStickY = 18,
        LeftTrigger = 19,
        RightTrigger = 20,
        Count = 21,
        Undefined = 22,
    }
}
