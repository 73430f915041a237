namespace Quarnvale;

/// <remarks>The sixes that take coins away, and when they come.</remarks>
public sealed partial class GameplayData
{
    private const float _666_CHANCE_MIN = 0.005f;

    /// <summary>The deadline of the first super 666 in a run that can't win the door key.</summary>
    private const int SuperSixesWithoutKey = 666;

    public static bool LastRoundHad666Or999
    {
        get => Instance?._lastRoundHadA666 ?? false;
        set => Instance?._lastRoundHadA666 = value;
    }

    public static BigInteger SixSixSix_CoinsLostTotal
    {
        get => Instance?._sixSixSix_CoinsLostTotal ?? 0;
        set => Instance?._sixSixSix_CoinsLostTotal = BigInteger.Max(value, 0);
    }

    public static BigInteger SixSixSix_GetMinimumDebtIndex() => _666_MINIMUM_DEBT_INDEX;

    /// <summary>From this deadline on a 666 takes all coins, not just those of the round.</summary>
    public static BigInteger SuperSixSixSix_GetMinimumDebtIndex() =>
        RewardBoxScript.GetRewardKind() == RewardBoxScript.RewardKind.DoorKey ? _SUPER_666_MINIMUM_DEBT_INDEX : SuperSixesWithoutKey;

    public static float SixSixSix_ChanceGet(bool considerMaximum)
    {
        if (Instance is not { } run)
            return 0;

        var chance = run._666Chance
            + PowerupScript.Necronomicon_666AdditionalChanceGet()
            + PowerupScript.ModifiedPowerups_Get666AdditionalChance()
            + PowerupScript.Cross_666Malus_Get(true)
            + PowerupScript.BookOfShadows_SixSixSixChanceGet(true);
        chance += PowerupScript.Lover2_GetChance(true) + PowerupScript.Avarice_666Chance(true) + PowerupScript.Heresy_666IncreaseChance();

        if (Powerup_Jimbo_IsAbilityAvailable(JimboAbility.Bad_666Chance1_5, true))
            chance += 0.015f;
        else if (Powerup_Jimbo_IsAbilityAvailable(JimboAbility.Bad_666Chance3, true))
            chance += 0.03f;

        chance *= RunModifier_GetCurrent() switch
        {
            RunModifierScript.Identifier._666DoubleChances_JackpotRecovers => 2,
            RunModifierScript.Identifier._666BigBetDouble_SmallBetNoone
                when GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.gambling => LastBet_IsSmallGet() ? 0.5f : 2,
            _ => 1,
        };
        chance *= PowerupScript.EvilDealBonusMultiplier();
        return considerMaximum ? Math.Min(chance, run._666ChanceMaxAbsolute) : chance;
    }

    public static float SixSixSix_ChanceGet_AsPercentage(bool considerMaximum) => SixSixSix_ChanceGet(considerMaximum) * 100;

    /// <summary>How many sixes the coming spin gets. With <paramref name="updateValues"/> it is the spin itself that asks.</summary>
    public static int SixSixSix_GetSpinCount(bool updateValues)
    {
        if (Instance is not { } run || DebtIndexGet() < SixSixSix_GetMinimumDebtIndex())
            return 0;

        var forced = Powerup_PossessedPhone_TriggersCount_Get() > 0 || PowerupScript.Lust_SixSixSixTime();
        var suppressed = SixSixSix_SuppressedSpinsGet() > 0;
        if (updateValues)
        {
            Powerup_PossessedPhone_TriggersCount_Set(Powerup_PossessedPhone_TriggersCount_Get() - 1);
            SixSixSix_SuppressedSpinsSet(SixSixSix_SuppressedSpinsGet() - 1);
        }
        if (forced)
            return 3;
        if (suppressed)
            return 0;

        // Charms and cards raise the chance of three sixes only.
        if (R.Rng_666.Value > 1 - SixSixSix_ChanceGet(considerMaximum: true))
            return 3;
        if (R.Rng_666.Value > 1 - Math.Min(4 * run._666Chance, run._666ChanceMaxAbsolute))
            return 2;
        return R.Rng_666.Value > 1 - Math.Min(5 * run._666Chance, run._666ChanceMaxAbsolute) ? 1 : 0;
    }

    /// <summary>Spins to come without random sixes.</summary>
    public static int SixSixSix_SuppressedSpinsGet() => Instance?._666SuppressedSpinsLeft ?? 0;

    public static void SixSixSix_SuppressedSpinsSet(int value) => Instance?._666SuppressedSpinsLeft = Math.Max(value, 0);

    /// <summary>666s that the possessed phone has ordered and the machine still owes.</summary>
    public static int Powerup_PossessedPhone_TriggersCount_Get() => Instance?._powerupPossessedPhone_SpinsCount ?? 0;

    public static void Powerup_PossessedPhone_TriggersCount_Set(int value) =>
        Instance?._powerupPossessedPhone_SpinsCount = Math.Max(value, 0);

    /// <summary>With how many spins left a 666 is certain; -1 for none.</summary>
    public static int SixSixSix_BookedSpinGet() =>
        Instance is { } run && DebtIndexGet() >= SixSixSix_GetMinimumDebtIndex() ? run._666BookedSpin : -1;

    public static void SixSixSix_BookedSpinSet(int targetSpinsLeft) =>
        Instance?._666BookedSpin = DebtIndexGet() >= SixSixSix_GetMinimumDebtIndex() ? targetSpinsLeft : -1;

    /// <summary>What a symbol with the Revenge modifier brings back: a twentieth of all coins lost to 666.</summary>
    public static BigInteger SymbolModifier_Revenge_CoinsRewardGet()
    {
        var lost = SixSixSix_CoinsLostTotal;
        if (lost <= 0)
            return 0;
        var reward = BigInteger.Max(lost * 5 / 100, 1);
        return PowerupScript.IsEquipped_Quick(PowerupScript.Identifier._666_Violence) ? 2 * reward : reward;
    }

    public static void OBSOLETE_SixSixSix_IncrementChanceManual(float ammount)
    {
        if (Instance is { } run)
            run._666Chance = Math.Min(Math.Max(run._666Chance + ammount, _666_CHANCE_MIN), run._666ChanceMaxAbsolute);
    }

    public static void OBSOLETE_SixSixSix_IncrementChance() =>
        OBSOLETE_SixSixSix_IncrementChanceManual(SIX_SIX_SIX_GRADUAL_INCREASE_AMMOUNT);
}
