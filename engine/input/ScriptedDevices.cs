namespace Quarnvale.Engine;

/// <summary>
/// Devices that a program plays by hand: tests and demonstrations. What is done between two frames is what the next frame
/// sees.
/// </summary>
public sealed class ScriptedDevices : BufferedDevices
{
    private readonly Presses keys = new();
    private readonly Presses mouse = new();
    private readonly List<ScriptedGamepad> pads = [];
    private readonly List<Touch> fingers = [];
    private Vector2 pointer;
    private Vector2 movement;
    private Vector2? held;
    private bool taps;
    private Vector2 scroll;
    private string typed = "";
    private int lastFinger;

    /// <summary>Down for one frame. A press always counts as a new one, even right after another.</summary>
    public void Press(Key key) => keys.Press((int)key);

    /// <summary>Down until released, and for one frame at least.</summary>
    public void Hold(Key key) => keys.Hold((int)key);

    public void Release(Key key) => keys.Release((int)key);

    /// <inheritdoc cref="Press(Key)"/>
    public void Press(MouseButton button) => mouse.Press((int)button);

    /// <inheritdoc cref="Hold(Key)"/>
    public void Hold(MouseButton button) => mouse.Hold((int)button);

    public void Release(MouseButton button) => mouse.Release((int)button);

    /// <summary>Moves the mouse to a place on the window, in pixels from the lower left corner.</summary>
    public void PointAt(Vector2 position)
    {
        movement += (position - pointer) * PointerUnitsPerPixel;
        pointer = position;
    }

    /// <summary>Moves the mouse by so many pixels; with the pointer locked only this counts.</summary>
    public void MoveBy(Vector2 pixels) => PointAt(pointer + pixels);

    /// <summary>Holds the pointer there, as a remote desktop does, until told otherwise. Null gives it back to the mouse.</summary>
    /// <param name="taps">It got there to click.</param>
    public void HoldPointer(Vector2? position, bool taps = false) => (held, this.taps) = (position, taps);

    /// <summary>Points there and presses the left button for one frame.</summary>
    public void Click(Vector2 position)
    {
        PointAt(position);
        Press(MouseButton.Left);
    }

    /// <summary>Turns the wheel: y up, x to the right.</summary>
    public void Turn(Vector2 wheel) => scroll += wheel;

    /// <summary>Typed characters: \b is Backspace, \r Return and \x7F Delete.</summary>
    public void Type(string text) => typed += text;

    /// <summary>Plugs a gamepad in and gives its index.</summary>
    public int PlugIn(GamepadFamily family = GamepadFamily.Xbox)
    {
        var info = new GamepadInfo(pads.Count == 0 ? 1 : pads.Max(pad => pad.State.Info.Id) + 1, "Scripted gamepad", family, CanRumble: true);
        pads.Add(new(new(info)));
        Gamepads.Add(pads[^1].State);
        return pads.Count - 1;
    }

    public void Unplug(int gamepad)
    {
        pads.RemoveAt(gamepad);
        Gamepads.RemoveAt(gamepad);
    }

    /// <inheritdoc cref="Press(Key)"/>
    public void Press(int gamepad, GamepadButton button) => pads[gamepad].Buttons.Press((int)button);

    /// <inheritdoc cref="Hold(Key)"/>
    public void Hold(int gamepad, GamepadButton button) => pads[gamepad].Buttons.Hold((int)button);

    public void Release(int gamepad, GamepadButton button) => pads[gamepad].Buttons.Release((int)button);

    /// <summary>Sticks from -1 to 1 with y up, triggers from 0 to 1; stays until moved again.</summary>
    public void Move(int gamepad, GamepadAxis axis, float value) => pads[gamepad].Axes[(int)axis] = value;

    /// <summary>Strengths of the slow and the fast motor, as last set by the game.</summary>
    public (float Slow, float Fast) RumbleOf(int gamepad) => pads[gamepad].Rumble;

    /// <summary>Puts a finger on the window and gives its id.</summary>
    public int TouchDown(Vector2 position)
    {
        fingers.Add(new(++lastFinger, TouchPhase.Began, position, default));
        return lastFinger;
    }

    public void TouchMove(int finger, Vector2 position)
    {
        var i = IndexOf(finger);
        var phase = fingers[i].Phase == TouchPhase.Began ? TouchPhase.Began : TouchPhase.Moved;
        fingers[i] = new(finger, phase, position, fingers[i].Movement + position - fingers[i].Position);
    }

    /// <summary>The next frame still sees the finger, as it ends; one that has just come down is first seen coming down.</summary>
    public void TouchUp(int finger)
    {
        var i = IndexOf(finger);
        fingers[i] = fingers[i] with { Phase = fingers[i].Phase == TouchPhase.Began ? TouchPhase.Canceled : TouchPhase.Ended };
    }

    public override void Rumble(int gamepad, float slow, float fast)
    {
        if (Has(gamepad))
            pads[gamepad].Rumble = (slow, fast);
    }

    protected override void Read(List<Touch> touches)
    {
        keys.PlayOn(Keys);
        mouse.PlayOn(MouseButtons);
        foreach (var pad in pads)
            pad.Play();
        (PointerPosition, PointerMovement, Scroll, TypedText) = (pointer, movement, scroll, typed);
        (RemotePointerPosition, RemotePointerTaps) = (held, taps);
        (movement, scroll, typed) = (default, default, "");
        ReadFingers(touches);
    }

    /// <summary>A finger that came and went between two frames begins in this frame and ends in the next.</summary>
    private void ReadFingers(List<Touch> touches)
    {
        for (var i = fingers.Count - 1; i >= 0; i--)
        {
            var finger = fingers[i];
            var isTap = finger.Phase == TouchPhase.Canceled;
            touches.Insert(0, isTap ? finger with { Phase = TouchPhase.Began } : finger);
            if (finger.Phase == TouchPhase.Ended)
                fingers.RemoveAt(i);
            else
                fingers[i] = finger with { Phase = isTap ? TouchPhase.Ended : TouchPhase.Stationary, Movement = default };
        }
    }

    private int IndexOf(int finger)
    {
        var i = fingers.FindIndex(touch => touch.Id == finger);
        return i >= 0 ? i : throw new ArgumentException($"Finger {finger} isn't on the window.");
    }

    private sealed class ScriptedGamepad(GamepadState state)
    {
        internal GamepadState State { get; } = state;
        internal Presses Buttons { get; } = new();
        internal float[] Axes { get; } = new float[Enum.GetValues<GamepadAxis>().Length];
        internal (float Slow, float Fast) Rumble { get; set; }

        internal void Play()
        {
            Buttons.PlayOn(State.Buttons);
            for (var i = 0; i < Axes.Length; i++)
                State.Set((GamepadAxis)i, Axes[i]);
        }
    }

    /// <summary>What is held, and what was pressed since the last frame.</summary>
    private sealed class Presses
    {
        private readonly HashSet<int> held = [];
        private readonly HashSet<int> struck = [];

        internal void Press(int button) => struck.Add(button);

        internal void Hold(int button)
        {
            if (held.Add(button))
                struck.Add(button);
        }

        internal void Release(int button) => held.Remove(button);

        internal void PlayOn(ButtonStates states)
        {
            states.ReleaseAll();
            foreach (var button in held)
                states.Set(button, true);
            foreach (var button in struck)
                states.Strike(button);
            struck.Clear();
        }
    }
}
