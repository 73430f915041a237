namespace Quarnvale;

public sealed partial class PowerupScript
{
    public static string ModifierDescriptionGet(Modifier modifier) => "";

    public string ModifierDescriptionGet() => "";

    public string? NameGet(bool includeModTag, bool includeGraftIcon, bool sanitize) => null;

    public string? DescriptionGet(bool includeRarity, bool includeBaseCost, bool includeModifier, float extrasNewLineSize) => null;

    public string? UnlockMissionGet() => null;

    /// <summary>The red-button charges as a bar of signs.</summary>
    public string GetBatteryString() => "";

    public Strings.SanitizationSubKind _GetPowerupStringSanitizationSubKind() => Strings.SanitizationSubKind.none;
}
