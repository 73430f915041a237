namespace Quarnvale.Engine;

/// <param name="Id">Stays the same as long as the gamepad is plugged in.</param>
public readonly record struct GamepadInfo(int Id, string Name, GamepadFamily Family, bool CanRumble);
