/*
 * Keeps the phone's part of the run: how many abilities it offers, the reroll price, how often a
 * pick applies, and the counts of calls and picks. Special and evil calls are counted apart;
 * together they decide NineNineNine_IsTime and the level of ignored calls, which
 * Phone_Ignored666CallsLevel_DefineAndReturn brings up to date before reading it. Picks by
 * category are counted anew from the history. Without a run, reads give defaults and writes do
 * nothing.
 */
namespace Quarnvale;

/// <remarks>What the phone remembers: its offers and prices, what was picked, and who was left ringing.</remarks>
public sealed partial class GameplayData
{
    private const int SpecialCallsForGoodEnding = 4;
    private const int HighestIgnoredCallsLevel = 3;

    /// <summary>Times that every scored pattern repeats, from a holy ability.</summary>
    public static int AbilityHoly_PatternsRepetitions
    {
        get => Instance?._abilityHoly_PatternsRepetitions ?? 0;
        set => Instance?._abilityHoly_PatternsRepetitions = Math.Max(value, 0);
    }

    public static long PhoneRerollPerformed_PerDeadline
    {
        get => Instance?._phoneRerollsPerformed_PerDeadline ?? 0;
        set => Instance?._phoneRerollsPerformed_PerDeadline = value;
    }

    public static void Phone_SpeciallCallBooking_Reset() => Instance?._phone_bookSpecialCall = false;

    /// <summary>Enough special calls came, and no evil one was ever taken.</summary>
    public static bool NineNineNine_IsTime() =>
        Instance is { _phone_SpecialCalls_Counter: >= SpecialCallsForGoodEnding, _phone_EvilCallsPicked_Counter: <= 0 };

    /// <summary>Special calls withstood, up to 3; for good 0 once an evil ability was taken.</summary>
    public static int Phone_Ignored666CallsLevel_DefineAndReturn()
    {
        if (Instance is not { } run)
            return 0;
        // Max lets the counter only rise here: 5 special calls without an evil pick make it 5, and
        // the level returned is 3. After an evil pick this is skipped, and the read below gives 0.
        if (run._phone_EvilCallsPicked_Counter <= 0)
            run._phone_EvilCallsIgnored_Counter = Math.Max(run._phone_EvilCallsIgnored_Counter, run._phone_SpecialCalls_Counter);
        return Math.Clamp(Phone_Ignored666CallsLevel_JustGet(), 0, HighestIgnoredCallsLevel);
    }

    /// <summary>As last defined, and without the limit.</summary>
    public static int Phone_Ignored666CallsLevel_JustGet()
    {
        if (Instance is not { } run)
            return 0;
        // This getter writes: the reset is stored, so calls withstood before the evil pick are
        // gone, not just hidden.
        if (run._phone_EvilCallsPicked_Counter > 0)
            run._phone_EvilCallsIgnored_Counter = 0;
        return run._phone_EvilCallsIgnored_Counter;
    }

    public static int PhoneAbilitiesNumber_Get() => Instance?._phoneAbilitiesNumber ?? PHONE_ABILITIES_NUM_DEFAULT;

    public static void PhoneAbilitiesNumber_SetToMAX() => Instance?._phoneAbilitiesNumber = PHONE_ABILITIES_NUM_MAX;

    public static void PhoneAbilitiesNumber_SetToDefault() => Instance?._phoneAbilitiesNumber = PHONE_ABILITIES_NUM_DEFAULT;

    public static long PhoneRerollCostGet() => Instance?._phoneRerollCost ?? PHONE_REROLL_COST_DEFAULT;

    /// <summary>
    /// With considerDeadline the price starts at the debt index, but not below 1: index 0 gives 1,
    /// index 5 gives 5. Otherwise it is the fixed default.
    /// </summary>
    public static void PhoneRerollCostReset(bool considerDeadline) =>
        Instance?._phoneRerollCost = considerDeadline ? Math.Max(DebtIndexGet().CastToLong(), 1) : PHONE_REROLL_COST_DEFAULT;

    public static void PhoneRerollCostIncrease()
    {
        // Grows by a stored step, not by a factor: a cost of 3 with an increase of 2 goes to 5,
        // then 7. PhoneRerollCostReset leaves the step alone.
        if (Instance is { } run)
            run._phoneRerollCost += run._phoneRerollCostIncrease;
    }

    /// <summary>How many times a picked ability applies.</summary>
    public static int PhonePickMultiplierGet(bool considerPowerups)
    {
        if (Instance is not { } run)
            return PHONE_PICK_MULTIPLIER_DEFAULT;
        var times = run._phonePickMultiplier;
        if (considerPowerups)
            times += PowerupScript.Megaphone_PickMultiplierBonusGet(true);
        // Counts even when considerPowerups is false: it belongs to the run, not to a charm. A
        // stored 1, a Megaphone bonus of 1 and phoneEnhancer make 3.
        if (RunModifier_GetCurrent() == RunModifierScript.Identifier.phoneEnhancer)
            times++;
        return times;
    }

    public static void PhonePickMultiplierSet(int value) => Instance?._phonePickMultiplier = Math.Max(value, 1);

    public static void PhonePickMultiplierAdd(int value)
    {
        // Starts from the stored number, since PhonePickMultiplierGet would write the Megaphone
        // and phoneEnhancer bonuses into it.
        if (Instance is { } run)
            PhonePickMultiplierSet(run._phonePickMultiplier + value);
    }

    public static BigInteger NineNineNne_TotalRewardEarned_Get() => Instance?.nineNineNine_TotalRewardEarned ?? 0;

    public static void NineNineNne_TotalRewardEarned_Set(BigInteger n) => Instance?.nineNineNine_TotalRewardEarned = n;

    /// <summary>Abilities picked in the run, by who called.</summary>
    public static void PhoneAbilities_GetCount(out int normalCount, out int evilCount, out int goodCount)
    {
        normalCount = evilCount = goodCount = 0;
        if (Instance is not { } run)
            return;
        foreach (var identifier in run.phoneAbilitiesPickHistory)
        {
            if (identifier is AbilityScript.Identifier.undefined or AbilityScript.Identifier.count)
                continue;
            // An identifier without an ability gives null here, matches no case and isn't counted.
            switch (AbilityScript.AbilityGet(identifier)?.category)
            {
                case AbilityScript.Category.normal: normalCount++; break;
                case AbilityScript.Category.evil: evilCount++; break;
                case AbilityScript.Category.good: goodCount++; break;
            }
        }
    }

    public static int PhoneAbilities_GetCount_Normal()
    {
        // Walks the whole history at each call; for more than one count, call
        // PhoneAbilities_GetCount once.
        PhoneAbilities_GetCount(out var count, out _, out _);
        return count;
    }

    public static int PhoneAbilities_GetCount_Evil()
    {
        PhoneAbilities_GetCount(out _, out var count, out _);
        return count;
    }

    public static int PhoneAbilities_GetCount_Good()
    {
        PhoneAbilities_GetCount(out _, out _, out var count);
        return count;
    }

    /// <summary>
    /// A counter of its own, not the sum of the three below: it agrees with them only if a skipped
    /// call raises both.
    /// </summary>
    public static int PhoneAbilities_GetSkippedCount_Total() => Instance?.phoneEasyCounter_SkippedCalls_Total ?? 0;

    public static int PhoneAbilities_GetSkippedCount_Normal() => Instance?.phoneEasyCounter_SkippedCalls_Normal ?? 0;

    public static int PhoneAbilities_GetSkippedCount_Evil() => Instance?.phoneEasyCounter_SkippedCalls_Evil ?? 0;

    public static int PhoneAbilities_GetSkippedCount_Good() => Instance?.phoneEasyCounter_SkippedCalls_Good ?? 0;

    public static long PhoneRerollPerformed_Get() => Instance?._phoneRerollsPerformed ?? 0;

    public static void PhoneRerollPerformed_Set(long n) => Instance?._phoneRerollsPerformed = Math.Max(n, 0);
}
