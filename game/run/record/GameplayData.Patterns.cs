/*
 * Tells which patterns can score, what one is worth, and what multiplies them all. A value starts
 * from the basic pay, takes on the extra kept in the run's PatternData, then the charm bonuses,
 * and is held above a minimum last. The ranking lists are shared static state, only as fresh as
 * the last PatternsValueList_Order. Without a run, reads of its data fall back to a default or
 * null and writes do nothing.
 */
namespace Quarnvale;

/// <remarks>Which patterns pay, and what they are worth: multiples of the symbol's coins, never rounded here.</remarks>
public sealed partial class GameplayData
{
    private const double PATTERN_VALUE_MIN = 0.5;

    /// <summary>The run's own list, in the order of detection.</summary>
    public static List<PatternScript.Kind> PatternsAvailable_GetAll() => Instance?.patternsAvailable ?? [];

    public static void PatternsAvailable_Add(PatternScript.Kind kind)
    {
        // Skips duplicates: PatternsAvailable_Remove takes out a single entry, so a second one
        // would leave the pattern available.
        if (Instance is { } run && !run.patternsAvailable.Contains(kind))
            run.patternsAvailable.Add(kind);
    }

    public static void PatternsAvailable_Remove(PatternScript.Kind kind) => Instance?.patternsAvailable.Remove(kind);

    /// <summary>Changes the order of detection: lowest value first.</summary>
    public static void PatternsAvailable_OrderByValue(bool keepJackpotAsLast)
    {
        if (Instance is not { } run)
            return;
        // The key is negated, so sorting highest first puts the lowest in front: values 1, 3, 2
        // come out as 1, 2, 3. Extras and charms don't count here.
        SortHighestFirst(run.patternsAvailable, kind => -Pattern_Value_GetBasic(kind), ref _patternsValueCache);
        if (keepJackpotAsLast && run.patternsAvailable.Remove(PatternScript.Kind.jackpot))
            run.patternsAvailable.Add(PatternScript.Kind.jackpot);
    }

    public static double Pattern_Value_GetBasic(PatternScript.Kind kind)
    {
        var pay = PatternScript.GetBasicPay(kind);
        // A jackpot that scores alone pays for the patterns inside it, too.
        var scoresAlone = Master.instance.Exists() && !Master.instance.SCORE_PATTERNS_INSIDE_JACKPOT;
        return kind == PatternScript.Kind.jackpot && scoresAlone ? 2 * pay : pay;
    }

    public static PatternData? _PatternDataFind(PatternScript.Kind kind)
    {
        if (Instance is not { } run)
            return null;
        // The kind's number is the index, so the array must be ensured first. A kind outside it
        // gives null instead of an exception.
        var patterns = _EnsurePatternsArray(run);
        return kind >= 0 && (int)kind < patterns.Length ? patterns[(int)kind] : null;
    }

    public static double Pattern_ValueExtra_Get(PatternScript.Kind kind) => _PatternDataFind(kind)?.extraValue ?? 0;

    /// <summary>A pattern loses at most half of its basic value.</summary>
    public static void Pattern_ValueExtra_Set(PatternScript.Kind kind, double value) =>
        _PatternDataFind(kind)?.extraValue = Math.Max(value, -0.5 * Pattern_Value_GetBasic(kind));

    /// <summary>
    /// Goes through the setter, so the limit applies to the sum: with a basic value of 3 and an
    /// extra of -1, adding -2 stores -1.5, not -3.
    /// </summary>
    public static void Pattern_ValueExtra_Add(PatternScript.Kind kind, double value) =>
        Pattern_ValueExtra_Set(kind, Pattern_ValueExtra_Get(kind) + value);

    public static void Pattern_ValueExtra_Reset(PatternScript.Kind kind) => Pattern_ValueExtra_Set(kind, 0);

    /// <summary>What the pattern is worth when it scores.</summary>
    public static double Pattern_ValueOverall_Get(PatternScript.Kind kind, bool includePowerups)
    {
        // Kept apart because the Rorschach bonus scales it alone: basic 3, extra 1 and a bonus of
        // 0.5 make 3 + 1 + 1.5 = 5.5, not 6.
        var basic = Pattern_Value_GetBasic(kind);
        var value = basic + Pattern_ValueExtra_Get(kind);
        if (!includePowerups)
            return Math.Max(value, PATTERN_VALUE_MIN);

        value += basic * PowerupScript.RorschachBonusMultiplierGet();
        value += PowerupScript.DieselLocomotive_PatternsBonus_Get(kind);
        value += PowerupScript.AbstractPaintingBonusMultiplierGet(kind);
        value += PowerupScript.PareidoliaBonusMultiplierGet(kind);
        // The upper bound turns an infinite sum into the largest finite double.
        return Math.Clamp(value, PATTERN_VALUE_MIN, double.MaxValue);
    }

    /// <summary>Refreshes the ranking by value. Every frame.</summary>
    public static void PatternsValueList_Order() => Rank(
        PatternsAvailable_GetAll(), kind => Pattern_ValueOverall_Get(kind, includePowerups: true), ref _patternsValueCache,
        _patternsOrderedByHighestValueToLowest, _mostValuablePatterns, _leastValuablePatterns);

    /// <summary>
    /// The shared list itself, which the next PatternsValueList_Order changes; copy it to keep a
    /// ranking.
    /// </summary>
    public static List<PatternScript.Kind> PatternsValueList_Get() => _patternsOrderedByHighestValueToLowest;

    public static List<PatternScript.Kind> MostValuablePatterns_GetList() => _mostValuablePatterns;

    public static List<PatternScript.Kind> LeastValuablePatterns_GetList() => _leastValuablePatterns;

    /// <summary>What every pattern's coins are multiplied with on the patterns' side; at least 1.</summary>
    public static BigInteger AllPatternsMultiplierGet(bool considerPowerups)
    {
        if (Instance is not { } run)
            return ALL_PATTERNS_MULTIPLIER_DEFAULT;
        var sum = run.allPatternsMultiplier;
        var factor = BigInteger.One;
        if (considerPowerups)
        {
            var modifiedCharms = PowerupScript.ModifiedPowerups_GetCount(PowerupScript.Modifier.patternMultiplier);
            // With the graded card each modified charm doubles instead of adding 1: from a stored
            // 1, three charms give 1 * 2^3 = 8 rather than 1 + 3 = 4.
            if (PowerupScript.IsEquipped_Quick(PowerupScript.Identifier._Graft_GradedCard))
                factor <<= modifiedCharms;
            else
                sum += modifiedCharms;
            sum += PowerupScript.Necronomicon_AdditionalPatternsMultiplierGet();
            sum += PowerupScript.Cross_PatternsMultiplierBonus_Get(true);
            sum += PowerupScript.TheCollector_MultiplierGet(true);
            sum += PowerupScript.ChastityBelt_MultiplierBonusGet(true);
            sum += PowerupScript.Wallet_PatternsMultiplierBonus(true);
            sum += Powerup_Jimbo_IsAbilityAvailable(JimboAbility.Good_PatternsMult, true) ? 2 : 0;
            sum += PowerupScript.Hourglass_PatternsMultiplierBonusGet(true);
            factor *= PowerupScript.AdamsRibCage_PatternsMultiplierBonusGet(true);
            factor *= PowerupScript.EvilDealBonusMultiplier();
            factor *= PowerupScript.ManglevMultiplier();
        }
        // These two count even when considerPowerups is false.
        sum += PowerupScript.GraftGarbagL_GetBonus();
        sum += PowerupScript.Sacrifice_GetPatternMultBonus(true);
        // Each part is raised to 1 on its own: a factor of 0 can't wipe out the coins, and a sum
        // of -2 with a factor of 6 gives 6.
        return BigInteger.Max(sum, 1) * BigInteger.Max(factor, 1);
    }

    public static void AllPatternsMultiplierSet(BigInteger value) => Instance?.allPatternsMultiplier = BigInteger.Max(value, 1);

    public static void AllPatternsMultiplierAdd(BigInteger value)
    {
        // Adds to the stored number, because AllPatternsMultiplierGet would bring charm bonuses
        // into it, to be counted again at the next read.
        if (Instance is { } run)
            AllPatternsMultiplierSet(run.allPatternsMultiplier + value);
    }

    public static void AllPatternsMultiplierReset() => AllPatternsMultiplierSet(ALL_PATTERNS_MULTIPLIER_DEFAULT);
}
