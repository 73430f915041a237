namespace Quarnvale;

/// <remarks>The Jimbo charm's three abilities.</remarks>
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
        set => Instance?.jimboRoundsLeft = value;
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

    /// <summary>Draws one bad ability and two different good ones: always three draws on the charm's own stream.</summary>
    public static void Powerup_Jimbo_ReshuffleAndReset()
    {
        if (Instance is not { } run)
            return;
        var stream = R.Rng_Powerup(PowerupScript.Identifier.Jimbo)!;
        var selected = run.jimboAbilities_Selected;
        selected.Clear();

        var bad = run.jimboAbilities_BadPool[stream.Range(0, run.jimboAbilities_BadPool.Count)];
        selected.Add(bad);
        run.jimboRoundsLeft = bad switch
        {
            JimboAbility.Bad_Discard3 => 3,
            JimboAbility.Bad_Discard6 => 5, // Whatever its name says.
            _ => -1,
        };

        var good = run.jimboAbilities_GoodPool;
        for (var draw = 0; draw < 2; draw++)
        {
            var i = stream.Range(0, good.Count);
            while (selected.Contains(good[i]))
                i = (i + 1) % good.Count;
            selected.Add(good[i]);
        }
    }

    public static List<JimboAbility>? Powerup_Jimbo_AbilitiesGet() => Instance?.jimboAbilities_Selected;

    /// <summary>The selected abilities, numbered, in one line.</summary>
    public static string JimboDescriptionStringsGet()
    {
        if (Instance is not { } run)
            return "";
        jimboSB.Clear();
        for (var i = 0; i < run.jimboAbilities_Selected.Count; i++)
        {
            // A damaged save may name an ability without a text.
            var key = jimboAbilityKeys.GetValueOrDefault(run.jimboAbilities_Selected[i], "");
            jimboSB.Append('(').Append(i + 1).Append("):").Append(Translation.Get(key)).Append("   ");
        }
        return jimboSB.ToString();
    }

    public static void JimboStringsEnsure()
    {
        foreach (var ability in AllJimboAbilities)
        {
            if (!jimboAbilityKeys.ContainsKey(ability))
                Log.Error($"GameplayData.JimboStringsEnsure(): jimbo has no string def for key: {ability}");
        }
    }
}
