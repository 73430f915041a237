namespace Quarnvale.Engine;

/// <summary>One plugged-in gamepad, as it is in this frame and as it was in the last.</summary>
public sealed class GamepadState(GamepadInfo info)
{
    private readonly float[] axes = new float[Enum.GetValues<GamepadAxis>().Length];
    private readonly float[] lastAxes = new float[Enum.GetValues<GamepadAxis>().Length];

    public GamepadInfo Info { get; } = info;

    public ButtonStates Buttons { get; } = new(Enum.GetValues<GamepadButton>().Length);

    public float Axis(GamepadAxis axis) => axes[(int)axis];

    public float LastAxis(GamepadAxis axis) => lastAxes[(int)axis];

    public void Set(GamepadAxis axis, float value) => axes[(int)axis] = value;

    /// <summary>As if nobody touched it.</summary>
    public void Rest()
    {
        Array.Clear(axes);
        Buttons.ReleaseAll();
    }

    public void BeginFrame()
    {
        axes.CopyTo(lastAxes, 0);
        Buttons.BeginFrame();
    }
}
