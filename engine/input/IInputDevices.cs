namespace Quarnvale.Engine;

/// <summary>
/// Keyboard, mouse, gamepads and touches. Sticks, pointer and cursor have y up; sticks and triggers rest at exactly 0.
/// Everything holds for one frame, from one <see cref="Refresh"/> to the next.
/// </summary>
public interface IInputDevices
{
    int GamepadCount { get; }

    /// <summary>Pointer on the window in pixels, from the lower left corner.</summary>
    Vector2 PointerPosition { get; }

    /// <summary>Half a unit for each pixel that the mouse moved.</summary>
    Vector2 PointerMovement { get; }

    Vector2 LastPointerMovement { get; }

    /// <summary>Where on the window a remote desktop holds the pointer, in pixels from the lower left corner. Null when a mouse leads it.</summary>
    Vector2? RemotePointerPosition => null;

    /// <summary>It goes from click to click there, as a finger does, and means what lies under it.</summary>
    bool RemotePointerTaps => false;

    /// <summary>Notches of the wheel: y away from the hand, x to the right.</summary>
    Vector2 Scroll { get; }

    Vector2 LastScroll { get; }

    /// <summary>Characters typed since the last frame, with Backspace (\b), Return (\r) and Delete (\x7F) as characters.</summary>
    string TypedText { get; }

    IReadOnlyList<Touch> Touches { get; }

    void Refresh();

    /// <summary>Keys as they stand on a US board.</summary>
    bool IsDown(Key key);

    bool WasDown(Key key);

    bool IsDown(MouseButton button);

    bool WasDown(MouseButton button);

    bool IsDown(int gamepad, GamepadButton button);

    bool WasDown(int gamepad, GamepadButton button);

    float Axis(int gamepad, GamepadAxis axis);

    float LastAxis(int gamepad, GamepadAxis axis);

    /// <summary>What the gamepad calls itself, and its family.</summary>
    GamepadInfo Gamepad(int gamepad);

    /// <summary>Strengths of the slow and the fast motor, 0 to 1, until set anew.</summary>
    void Rumble(int gamepad, float slow, float fast);
}
