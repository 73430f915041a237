namespace Quarnvale;

/// <summary>Turns translated texts with their tags and shorthands into what a label can show.</summary>
public static partial class Strings
{
    public const int PLAYER_INDEX = 0;

    private static PowerupScript? temporaryInspectedPowerup;

    static Strings() => StaticState.OnReset(() => (temporaryInspectedPowerup, sanitize666999_Counter) = (null, 0));

    /// <summary>So many of the next texts get their "666" and "999" coloured.</summary>
    public static int sanitize666999_Counter { get; set; }

    public static string Sanitize(SantizationKind santizationKind, string input, SanitizationSubKind subKind = SanitizationSubKind.none) =>
        input;

    /// <summary>The charm whose values the next charm text shows.</summary>
    public static void SetTemporaryInspectedPowerup(PowerupScript? p) => temporaryInspectedPowerup = p;
    public static void SetTemporaryFlag_Sanitize666And999(int occurrencies) => sanitize666999_Counter = occurrencies;
}
