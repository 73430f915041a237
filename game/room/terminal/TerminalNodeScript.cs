namespace Quarnvale;

/// <summary>A charm in the terminal's browser.</summary>
public sealed class TerminalNodeScript : TerminalButton
{
    public void PowerupAssigned_Set(PowerupScript? powerup, TerminalScript.TerminalPowerupState terminalPowerupState) { }
    public PowerupScript? PowerupAssigned_Get() => null;
}
