namespace Quarnvale;

/// <summary>The Jimbo charm's three abilities.</summary>
public sealed partial class GameplayData
{
    private const int FirstGoodJimboAbility = (int)JimboAbility.Good_Repetitions;

    private static readonly JimboAbility[] AllJimboAbilities = Enum.GetValues<JimboAbility>()[..(int)JimboAbility.Count];

    /// <summary>Where each ability's description stands in the texts.</summary>
    public static readonly Dictionary<JimboAbility, string> jimboAbilityKeys =
        AllJimboAbilities.ToDictionary(ability => ability, ability => $"POWERUP_JIMBO_EFFECT_{(int)ability + 1}");

    /// <summary>Rounds before the charm throws itself away; -1 for no limit.</summary>
    public static int Powerup_Jimbo_RoundsLeft
    {
        get => Instance?.jimboRoundsLeft ?? -1;
        set
        {
            if (Instance is { } run)
                run.jimboRoundsLeft = value;
        }
    }

    /// <summary>Whether the charm has drawn this ability and, if asked, stands on the table.</summary>
    public static bool Powerup_Jimbo_IsAbilityAvailable(JimboAbility ability, bool considerEquippedState)
    {
        if (Instance is not { } run)
            return false;
        if (considerEquippedState && !PowerupScript.IsEquipped_Quick(PowerupScript.Identifier.Jimbo))
            return false;
        return run.jimboAbilities_Selected.Contains(ability);
    }

    public static void Powerup_Jimbo_ReshuffleAndReset() { }

    public static List<JimboAbility>? Powerup_Jimbo_AbilitiesGet() => Instance?.jimboAbilities_Selected;

    public static string JimboDescriptionStringsGet() => "";

    public static void JimboStringsEnsure() { }
}
