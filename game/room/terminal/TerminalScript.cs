namespace Quarnvale;

/// <summary>The terminal: news of unlocked charms, the whole collection, and one offer a run.</summary>
public sealed partial class TerminalScript : Singleton<TerminalScript>
{
    public DiegeticMenuController? myMenuController;

    public static void SetState(State state) { }
    public static void Initialize() { }
    public static bool IsLoggedIn() => false;

    /// <summary>A mail that waits until it is read, even beyond this run.</summary>
    public static void NotificationSet(PowerupScript.Identifier powerupIdentifier) => Data.game?.TerminalNotification_Set(
        new(powerupIdentifier, "TERMINAL_NOTIFICATION_TITLE_CONGRATULATIONS", "TERMINAL_NOTIFICATION_BODY_YOU_UNLOCKED"));

    public static PowerupScript? HoveredPowerupGet() => null;
    public TerminalPowerupState PowerupState_Get(PowerupScript? powerup) => default;
    public bool IsPowerupBuyable(PowerupScript.Identifier powerupIdentifier) => false;

    /// <summary>Lends a charm's own model to the screen.</summary>
    public void PowerupMesh_Steal(PowerupScript powerupScript, Transform targetParent, bool normalizeScale, float scaleMult) { }
    public void PowerupMesh_Restore(PowerupScript powerupScript) { }
    public void PowerupMeshes_RestoreAll() { }
}
