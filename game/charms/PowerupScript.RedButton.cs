namespace Quarnvale;

/// <remarks>Charms that the red button fires, and the label on their stands that shows their charges.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>The front rim of the stand under the charm: on a full table nothing else can only belong to this one.</summary>
    private static readonly Vector3 LabelPlace = new(0, 0.02f, -0.225f);

    /// <summary>Towards whoever looks down on the table.</summary>
    private static readonly Vector3 LabelAngles = new(42, 0, 0);

    /// <summary>What the charm has in a new run; 0 when the red button doesn't fire it.</summary>
    public static int ChargesOf(Identifier charm) => RowOf.GetValueOrDefault(charm)?.Hears.Sum(static hook => hook.Charges) ?? 0;

    public static bool IsRedButtonCharm(Identifier identifier) =>
        GetPowerup_Quick(identifier) is { } powerup && powerup.IsRedButtonCharm();

    public static bool RedButtonUsesFinished(Identifier identifier) =>
        GameplayData.Powerup_ButtonChargesUsed_Get(identifier) >= GameplayData.Powerup_ButtonChargesMax_Get(identifier);

    /// <summary>True when a callback got a charm that isn't its own; it must do nothing then.</summary>
    public static bool RedButtonCallback_IdentityCheck(PowerupScript powerup, Identifier desiredIdentifier, bool log)
    {
        if (powerup.identifier == desiredIdentifier)
            return false;
        if (log)
        {
            var message = $"RedButton Callback Check failed on powerup! Desired identifier: {desiredIdentifier} - while Powerup identifier is: {powerup.identifier}";
            Log.Error(message);
            ConsolePrompt.LogError(message);
        }
        return true;
    }

    public static void RedButtonTextRefresh_All()
    {
        foreach (var powerup in list_EquippedNormal)
            powerup._RedButtonTextRefresh();
        foreach (var powerup in list_EquippedSkeleton)
            powerup._RedButtonTextRefresh();
    }

    /// <summary>Answers for the rest of the scene as it did first.</summary>
    public bool IsRedButtonCharm() => _isRedButtonCharm ??= GameplayData.Powerup_ButtonChargesMax_Get(identifier) >= 0;

    public void RedButtonText_PositionInit()
    {
        if (redButtonUiCanvas.Exists())
            (redButtonUiCanvas.Transform.LocalPosition, redButtonUiCanvas.Transform.LocalEulerAngles) = (LabelPlace, LabelAngles);
    }

    /// <summary>The label shows it when the charm is next drawn anew.</summary>
    public void _RedButtonTextRefresh()
    {
        if (!IsRedButtonCharm())
            return;
        _redButton_TextUpdateRequest = true;
        _redButton_TextString = GetBatteryString();
    }
}
