namespace Quarnvale.Engine;

/// <summary>Remembers this frame and the last one; a kind of devices only has to say in <see cref="Read"/> how things are now.</summary>
public abstract class BufferedDevices : IInputDevices
{
    /// <summary>With it, sensitivity 1 moves the cursor one to one on a display of 1920 by 1080.</summary>
    public const float PointerUnitsPerPixel = 0.5f;

    private readonly List<Touch> touches = [];

    public int GamepadCount => Gamepads.Count;

    public Vector2 PointerPosition { get; protected set; }

    public Vector2 PointerMovement { get; protected set; }

    public Vector2 LastPointerMovement { get; private set; }

    public Vector2? RemotePointerPosition { get; protected set; }

    public bool RemotePointerTaps { get; protected set; }

    public Vector2 Scroll { get; protected set; }

    public Vector2 LastScroll { get; private set; }

    public string TypedText { get; protected set; } = "";

    public IReadOnlyList<Touch> Touches => touches;

    protected ButtonStates Keys { get; } = new(Enum.GetValues<Key>().Length);

    protected ButtonStates MouseButtons { get; } = new(Enum.GetValues<MouseButton>().Length);

    /// <summary>In the order in which they were plugged in.</summary>
    protected List<GamepadState> Gamepads { get; } = [];

    public void Refresh()
    {
        Keys.BeginFrame();
        MouseButtons.BeginFrame();
        for (var i = 0; i < Gamepads.Count; i++)
            Gamepads[i].BeginFrame();
        (LastPointerMovement, PointerMovement) = (PointerMovement, default);
        (RemotePointerPosition, RemotePointerTaps) = (null, false);
        (LastScroll, Scroll) = (Scroll, default);
        TypedText = "";
        touches.Clear();
        Read(touches);
    }

    public bool IsDown(Key key) => Keys.IsDown((int)key);

    public bool WasDown(Key key) => Keys.WasDown((int)key);

    public bool IsDown(MouseButton button) => MouseButtons.IsDown((int)button);

    public bool WasDown(MouseButton button) => MouseButtons.WasDown((int)button);

    public bool IsDown(int gamepad, GamepadButton button) => Has(gamepad) && Gamepads[gamepad].Buttons.IsDown((int)button);

    public bool WasDown(int gamepad, GamepadButton button) => Has(gamepad) && Gamepads[gamepad].Buttons.WasDown((int)button);

    public float Axis(int gamepad, GamepadAxis axis) => Has(gamepad) ? Gamepads[gamepad].Axis(axis) : 0;

    public float LastAxis(int gamepad, GamepadAxis axis) => Has(gamepad) ? Gamepads[gamepad].LastAxis(axis) : 0;

    public GamepadInfo Gamepad(int gamepad) => Has(gamepad) ? Gamepads[gamepad].Info : default;

    public abstract void Rumble(int gamepad, float slow, float fast);

    /// <summary>Runs once a frame. Movement, scroll, typed text and touches start empty; keys, buttons and axes stand as they were.</summary>
    protected abstract void Read(List<Touch> touches);

    protected bool Has(int gamepad) => gamepad >= 0 && gamepad < Gamepads.Count;
}
