/*
 * Gives static access to the per-charm counts of failed random tries, which live as plain int
 * fields of the current run, so that callers needn't fetch Instance or test it for null. Each
 * property forwards to one backing field: a read without a run gives 0, and a write without a run
 * does nothing. No limit is tested and no value is clamped here, so the code that rolls for a
 * charm must itself raise the count on a miss, compare it with the limit and set it back to 0 when
 * the charm fires.
 */
namespace Quarnvale;

/// <remarks>Failed tries of charms that fire at random. After enough of them a charm is sure to fire, and counts from 0.</remarks>
public sealed partial class GameplayData
{
    /// <summary>
    /// Raising a count of 2 with ++ reads 2 through the getter and stores 3 through the setter.
    /// Without a run it reads 0 and stores nothing, so the next read gives 0 again.
    /// </summary>
    public static int RndActivationFailsafe_ConsolationPrize
    {
        get => Instance?._rndActivationFailsafe_ConsolationPrize ?? 0;
        set => Instance?._rndActivationFailsafe_ConsolationPrize = value;
    }

    public static int RndActivationFailsafe_BrokenCalculator
    {
        get => Instance?._rndActivationFailsafe_BrokenCalculator ?? 0;
        set => Instance?._rndActivationFailsafe_BrokenCalculator = value;
    }

    public static int RndActivationFailsafe_CrankGenerator
    {
        get => Instance?._rndActivationFailsafe_CrankGenerator ?? 0;
        set => Instance?._rndActivationFailsafe_CrankGenerator = value;
    }

    public static int RndActivationFailsafe_FakeCoin
    {
        get => Instance?._rndActivationFailsafe_FakeCoin ?? 0;
        set => Instance?._rndActivationFailsafe_FakeCoin = value;
    }

    public static int RndActivationFailsafe_RedPepper
    {
        get => Instance?._rndActivationFailsafe_RedPepper ?? 0;
        set => Instance?._rndActivationFailsafe_RedPepper = value;
    }

    public static int RndActivationFailsafe_GreenPepper
    {
        get => Instance?._rndActivationFailsafe_GreenPepper ?? 0;
        set => Instance?._rndActivationFailsafe_GreenPepper = value;
    }

    public static int RndActivationFailsafe_GoldenPepper
    {
        get => Instance?._rndActivationFailsafe_GoldenPepper ?? 0;
        set => Instance?._rndActivationFailsafe_GoldenPepper = value;
    }

    public static int RndActivationFailsafe_RottenPepper
    {
        get => Instance?._rndActivationFailsafe_RottenPepper ?? 0;
        set => Instance?._rndActivationFailsafe_RottenPepper = value;
    }

    public static int RndActivationFailsafe_BellPepper
    {
        get => Instance?._rndActivationFailsafe_BellPepper ?? 0;
        set => Instance?._rndActivationFailsafe_BellPepper = value;
    }

    public static int RndActivationFailsafe_Rosary
    {
        get => Instance?._rndActivationFailsafe_Rosary ?? 0;
        set => Instance?._rndActivationFailsafe_Rosary = value;
    }

    public static int RndActivationFailsafe_Dice4
    {
        get => Instance?._rndActivationFailsafe_Dice4 ?? 0;
        set => Instance?._rndActivationFailsafe_Dice4 = value;
    }

    public static int RndActivationFailsafe_SacredHeart
    {
        get => Instance?._rndActivationFailsafe_SacredHeart ?? 0;
        set => Instance?._rndActivationFailsafe_SacredHeart = value;
    }

    public static int RndActivationFailsafe_Treachery
    {
        get => Instance?._rndActivationFailsafe_Treachery ?? 0;
        set => Instance?._rndActivationFailsafe_Treachery = value;
    }

    /// <summary>
    /// From here on the backing fields have names that begin with _powerup instead of
    /// _rndActivationFailsafe_. They are saved by name, so renaming one to match the others would
    /// lose its count in runs that are already saved.
    /// </summary>
    public static int Powerup_BookOfRa_Failsafe
    {
        get => Instance?._powerupBookOfRa_Failsafe ?? 0;
        set => Instance?._powerupBookOfRa_Failsafe = value;
    }

    public static int Powerup_FirstPlaceTrophy_Failsafe
    {
        get => Instance?._powerupFirstPlaceTrophy_Failsafe ?? 0;
        set => Instance?._powerupFirstPlaceTrophy_Failsafe = value;
    }

    public static int Powerup_VipCard_Failsafe
    {
        get => Instance?._powerupVipCard_Failsafe ?? 0;
        set => Instance?._powerupVipCard_Failsafe = value;
    }

    public static int Powerup_GloriousTrumpet_Failsafe
    {
        get => Instance?._powerupGloriousTrumpet_Failsafe ?? 0;
        set => Instance?._powerupGloriousTrumpet_Failsafe = value;
    }

    /// <summary>
    /// Kept apart from _powerupBlackPepper_Luck: setting this count back to 0 leaves the charm's
    /// luck as it is.
    /// </summary>
    public static int Powerup_BlackPepper_FailsafeCounter
    {
        get => Instance?._powerupBlackPepperFailsafeCounter ?? 0;
        set => Instance?._powerupBlackPepperFailsafeCounter = value;
    }
}
