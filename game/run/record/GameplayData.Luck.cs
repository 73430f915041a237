namespace Quarnvale;

/// <remarks>How strongly the machine favours one symbol, and how readily charms fire.</remarks>
public sealed partial class GameplayData
{
    private const float LuckOfACatToySpin = 8;

    public static int SlotInitialLuckRndOffset
    {
        get => Instance?._slotInitialLuckRndOffset ?? 0;
        set => Instance?._slotInitialLuckRndOffset = value;
    }

    public static int SlotOccasionalLuckSpinN
    {
        get => Instance?._slotOccasionalLuckSpinN ?? 0;
        set => Instance?._slotOccasionalLuckSpinN = value;
    }

    public static int Powerup_CatToy_LuckySpins
    {
        get => Instance?._powerupCatToy_LuckySpins ?? 0;
        set => Instance?._powerupCatToy_LuckySpins = value;
    }

    /// <summary>The luck of the coming spin, not rounded. Uses up a charm's charge: only the spin may ask.</summary>
    public static float LuckGet()
    {
        if (Instance is not { } run)
            return 0;
        var luck = ExtraLuck_GetTotal();
        luck += PowerupScript.CrystalLuckIncreaseGet(true);
        luck += run._powerupBlackPepper_Luck;
        if (run._powerupCatToy_LuckySpins > 0)
        {
            run._powerupCatToy_LuckySpins--;
            luck += LuckOfACatToySpin;
        }
        luck += PowerupScript.TenFingersHamsa_Luck();
        return luck;
    }

    public static float ExtraLuck_GetTotal()
    {
        if (Instance is not { } run)
            return 0;
        var total = 0f;
        foreach (var entry in _ExtraLuckEnsureArray(run))
        {
            if (!string.IsNullOrEmpty(entry.tag) && entry.spinsLeft > 0)
                total += entry.luck;
        }
        return total;
    }

    public static ExtraLuckEntry? _ExtraLuckEntryFind(string tag) =>
        Instance is { } run ? Array.Find(_ExtraLuckEnsureArray(run), entry => entry.tag == tag) : null;

    public static ExtraLuckEntry? _ExtraLuckEntryFindEmpty() =>
        Instance is { } run ? Array.Find(_ExtraLuckEnsureArray(run), entry => string.IsNullOrEmpty(entry.tag)) : null;

    /// <summary>
    /// Luck for the next spins, falling in equal steps. The tag says who gives it: it replaces what the same giver gave
    /// before. With all places taken nothing happens.
    /// </summary>
    public static void ExtraLuck_SetEntry(string tag, float luckValue, int desiredSpinsNumber, bool applyPowerupLuck)
    {
        if ((_ExtraLuckEntryFind(tag) ?? _ExtraLuckEntryFindEmpty()) is not { } entry)
            return;
        if (applyPowerupLuck)
            luckValue *= PowerupLuckGet();
        entry.tag = tag;
        entry.luck = luckValue;
        entry.luckMax = luckValue;
        entry.spinsLeft = desiredSpinsNumber;
        entry.spinsLeftMax = desiredSpinsNumber;
    }

    /// <summary>Once for each spin, after its luck was read.</summary>
    public static void ExtraLuck_TickDownAll()
    {
        if (Instance is not { } run)
            return;
        foreach (var entry in _ExtraLuckEnsureArray(run))
        {
            entry.spinsLeft--;
            if (entry.spinsLeft <= 0)
                entry.Clear();
            else
                entry.luck = entry.luckMax * entry.spinsLeft / entry.spinsLeftMax;
        }
    }

    public static void ExtraLuck_ResetAll()
    {
        if (Instance is not { } run)
            return;
        foreach (var entry in _ExtraLuckEnsureArray(run))
            entry.Clear();
    }

    /// <summary>Scales the luck that charms give.</summary>
    public static float PowerupLuckGet() => Instance?.powerupLuck ?? POWERUP_LUCK_DEFAULT;

    public static void PowerupLuckSet(float value) => Instance?.powerupLuck = Math.Max(value, POWERUP_LUCK_MIN);

    public static void PowerupLuckAdd(float value) => PowerupLuckSet(PowerupLuckGet() + value);

    public static void PowerupLuckReset() => PowerupLuckSet(POWERUP_LUCK_DEFAULT);

    /// <summary>Scales the chances of charms that fire at random, horseshoes included.</summary>
    public static float ActivationLuckGet() => Instance is { } run
        ? run.activationLuck + PowerupScript.horseShoesLuck + PowerupScript.GoldenHorseShoe_RandomActivationChanceBonusGet(true)
        : ACTIVATION_LUCK_DEFAULT;

    public static void ActivationLuckSet(float value) => Instance?.activationLuck = Math.Max(value, ACTIVATION_LUCK_MIN);

    public static void ActivationLuckAdd(float value)
    {
        if (Instance is { } run)
            ActivationLuckSet(run.activationLuck + value);
    }

    public static void ActivationLuckReset() => ActivationLuckSet(ACTIVATION_LUCK_DEFAULT);

    /// <summary>Scales the store's wish to draw a charm again.</summary>
    public static float StoreLuckGet() => Instance?.storeLuck ?? STORE_LUCK_DEFAULT;

    public static void StoreLuckSet(float value) => Instance?.storeLuck = Math.Max(value, STORE_LUCK_MIN);

    public static void StoreLuckAdd(float value) => StoreLuckSet(StoreLuckGet() + value);

    public static void StoreLuckReset() => StoreLuckSet(STORE_LUCK_DEFAULT);
}
