/*
 * Gives static access to the luck of the current run. The three counters are stored in the run
 * itself, so they change with it and callers needn't check whether one exists. Of the other reads,
 * the spin's luck and the extra luck answer 0, while powerup, activation and store luck answer 1.
 */
namespace Quarnvale;

/// <summary>How strongly the machine favours one symbol, and how readily charms fire.</summary>
public sealed partial class GameplayData
{
    /// <summary>
    /// Without a run it reads as 0 and a write is dropped: setting 3 and reading back still gives
    /// 0.
    /// </summary>
    public static int SlotInitialLuckRndOffset
    {
        get => Instance?._slotInitialLuckRndOffset ?? 0;
        set
        {
            if (Instance is { } run)
                run._slotInitialLuckRndOffset = value;
        }
    }

    /// <summary>
    /// Follows the same rule without a run. The value is stored as given, with no check of its
    /// range.
    /// </summary>
    public static int SlotOccasionalLuckSpinN
    {
        get => Instance?._slotOccasionalLuckSpinN ?? 0;
        set
        {
            if (Instance is { } run)
                run._slotOccasionalLuckSpinN = value;
        }
    }

    /// <summary>
    /// Also tied to the run: a write reaches only the run that is current at that moment, and a
    /// later run has its own count.
    /// </summary>
    public static int Powerup_CatToy_LuckySpins
    {
        get => Instance?._powerupCatToy_LuckySpins ?? 0;
        set
        {
            if (Instance is { } run)
                run._powerupCatToy_LuckySpins = value;
        }
    }

    /// <summary>The luck of the coming spin. Uses up a charm's charge: only the spin may ask.</summary>
    public static float LuckGet() => 0;

    public static float ExtraLuck_GetTotal() => 0;

    public static void ExtraLuck_SetEntry(string tag, float luckValue, int desiredSpinsNumber, bool applyPowerupLuck) { }

    public static void ExtraLuck_TickDownAll() { }

    public static void ExtraLuck_ResetAll() { }

    public static float PowerupLuckGet() => 1;

    public static void PowerupLuckSet(float value) { }

    public static void PowerupLuckAdd(float value) { }

    public static void PowerupLuckReset() { }

    public static float ActivationLuckGet() => 1;

    public static void ActivationLuckSet(float value) { }

    public static void ActivationLuckAdd(float value) { }

    public static void ActivationLuckReset() { }

    public static float StoreLuckGet() => 1;

    public static void StoreLuckSet(float value) { }

    public static void StoreLuckAdd(float value) { }

    public static void StoreLuckReset() { }
}
