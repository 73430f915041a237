namespace Quarnvale;

/// <remarks>Charms that the red button fires.</remarks>
public sealed partial class PowerupScript
{
    public static bool IsRedButtonCharm(Identifier identifier) =>
        GetPowerup_Quick(identifier) is { } powerup && powerup.IsRedButtonCharm();

    public static bool RedButtonUsesFinished(Identifier identifier) => false;

    /// <summary>True when a callback got a charm that isn't its own; it must do nothing then.</summary>
    public static bool RedButtonCallback_IdentityCheck(PowerupScript powerup, Identifier desiredIdentifier, bool log) => false;

    public static void RedButtonTextRefresh_All() { }

    public bool IsRedButtonCharm() => false;

    public void RedButtonText_PositionInit() { }

    public void _RedButtonTextRefresh() { }
}
