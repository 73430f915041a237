namespace Quarnvale.Engine;

/// <summary>The devices as the game sees them in this frame.</summary>
public static class Input
{
    static Input() => StaticState.OnReset(() => Devices = new NoDevices());

    public static IInputDevices Devices { get; set; } = new NoDevices();

    internal static void Refresh() => Devices.Refresh();
}
