namespace Quarnvale.Engine;

/// <summary>
/// The devices of a phone, played with a mouse: the pressed left button is a finger on the glass, and a mouse that hovers is
/// not there. The first finger also moves the pointer and holds its left button, as phones do for programs made for a mouse.
/// With <see cref="SecondFinger"/> or <see cref="FourFingers"/> held others rest beside it; the game doesn't hear of those keys.
/// </summary>
public sealed class FingerDevices(IInputDevices inner) : IInputDevices
{
    public const Key SecondFinger = Key.RightControl;
    public const Key FourFingers = Key.RightShift;

    private const int MouseFinger = 0;

    /// <summary>Pixels between fingers that rest.</summary>
    private const float FingerWidth = 80;

    private readonly List<Touch> touches = [];
    private Vector2 mousePosition;
    private Vector2 restingPlace;
    private int restingFingers;

    public int GamepadCount => inner.GamepadCount;

    /// <summary>Stays where the last finger left it.</summary>
    public Vector2 PointerPosition { get; private set; }

    public Vector2 PointerMovement { get; private set; }

    public Vector2 LastPointerMovement { get; private set; }

    public Vector2 Scroll => default;

    public Vector2 LastScroll => default;

    public string TypedText => inner.TypedText;

    public IReadOnlyList<Touch> Touches => touches;

    private bool IsTouched { get; set; }

    private bool WasTouched { get; set; }

    public void Refresh()
    {
        inner.Refresh();
        touches.Clear();
        for (var i = 0; i < inner.Touches.Count; i++)
            touches.Add(inner.Touches[i]);
        AddMouse();
        AddRestingFingers();
        (WasTouched, IsTouched) = (IsTouched, touches.Count > 0 && touches[0].Phase < TouchPhase.Ended);
        (LastPointerMovement, PointerMovement) = (PointerMovement, default);
        if (touches.Count == 0)
            return;
        PointerPosition = touches[0].Position;
        PointerMovement = touches[0].Movement * BufferedDevices.PointerUnitsPerPixel;
    }

    public bool IsDown(Key key) => key is not (SecondFinger or FourFingers) && inner.IsDown(key);

    public bool WasDown(Key key) => key is not (SecondFinger or FourFingers) && inner.WasDown(key);

    public bool IsDown(MouseButton button) => button == MouseButton.Left && IsTouched;

    public bool WasDown(MouseButton button) => button == MouseButton.Left && WasTouched;

    public bool IsDown(int gamepad, GamepadButton button) => inner.IsDown(gamepad, button);

    public bool WasDown(int gamepad, GamepadButton button) => inner.WasDown(gamepad, button);

    public float Axis(int gamepad, GamepadAxis axis) => inner.Axis(gamepad, axis);

    public float LastAxis(int gamepad, GamepadAxis axis) => inner.LastAxis(gamepad, axis);

    public GamepadInfo Gamepad(int gamepad) => inner.Gamepad(gamepad);

    public void Rumble(int gamepad, float slow, float fast) => inner.Rumble(gamepad, slow, fast);

    private void AddMouse()
    {
        var (isDown, wasDown) = (inner.IsDown(MouseButton.Left), inner.WasDown(MouseButton.Left));
        var moved = inner.PointerPosition - mousePosition;
        mousePosition = inner.PointerPosition;
        if (isDown && !wasDown)
            touches.Add(new(MouseFinger, TouchPhase.Began, mousePosition, default));
        else if (isDown)
            touches.Add(new(MouseFinger, moved == default ? TouchPhase.Stationary : TouchPhase.Moved, mousePosition, moved));
        else if (wasDown)
            touches.Add(new(MouseFinger, TouchPhase.Ended, mousePosition, moved));
    }

    /// <summary>They come down across the middle of the window from the first one, so that this one can pinch.</summary>
    private void AddRestingFingers()
    {
        var wanted = !inner.IsDown(MouseButton.Left) ? 0 : inner.IsDown(FourFingers) ? 3 : inner.IsDown(SecondFinger) ? 1 : 0;
        if (restingFingers == 0)
            restingPlace = Application.WindowSize - mousePosition;
        for (var i = 0; i < Math.Max(wanted, restingFingers); i++)
        {
            var phase = i >= restingFingers ? TouchPhase.Began : i >= wanted ? TouchPhase.Ended : TouchPhase.Stationary;
            touches.Add(new(MouseFinger + 1 + i, phase, restingPlace + i * FingerWidth * Vector2.UnitX, default));
        }
        restingFingers = wanted;
    }
}
