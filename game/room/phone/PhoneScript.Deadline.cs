using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <remarks>Once a deadline: the last call is forgotten, and the next one rings.</remarks>
public sealed partial class PhoneScript
{
    private const float RingDelay = 0.5f;
    private const float RingSeconds = 2;
    private const float RingDistance = 20;
    private const float LoudestRing = 0.75f;
    private const float SoftestRing = 0.4f;

    public static void ResetForDeadline()
    {
        if (!instance.Exists() || GameplayData.Instance is not { } run)
            return;
        if (!run._phone_abilityAlreadyPickedUp)
            CountSkippedCall(run);
        instance.state = State.offNothing;
        run._phone_pickedUpOnceLastDeadline = run._phone_abilityAlreadyPickedUp = false;
        run._phone_lastAbilityCategory = AbilityScript.Category.normal;
        GameplayData.PhoneRerollCostReset(considerDeadline: true);
        GameplayData.PhoneRerollPerformed_PerDeadline = 0;
        if (GameplayData.DebtIndexGet() == GameplayData.SixSixSix_GetMinimumDebtIndex())
            run._phone_bookSpecialCall = true;
        FloppySlotScript.SixSixSixTextureUpdateToIgnoredCallsLevel(true);
    }

    public static void PhoneRing()
    {
        if (!instance.Exists())
            return;
        instance.phoneRingRoutine?.Stop();
        instance.phoneRingRoutine = instance.StartRoutine(instance.Ring());
    }

    public static bool IsPhoneRinging() => instance.Exists() && instance.phoneRingRoutine is { IsRunning: true };

    /// <summary>Who was on the line is only known once the handset was lifted; nobody lifted counts as an ordinary caller.</summary>
    private static void CountSkippedCall(GameplayData run)
    {
        run.phoneEasyCounter_SkippedCalls_Total++;
        switch (run._phone_lastAbilityCategory)
        {
            case AbilityScript.Category.evil: run.phoneEasyCounter_SkippedCalls_Evil++; break;
            case AbilityScript.Category.good: run.phoneEasyCounter_SkippedCalls_Good++; break;
            default: run.phoneEasyCounter_SkippedCalls_Normal++; break;
        }
        if (run._phone_pickedUpOnceLastDeadline)
            PowerupScript.Unlock(Charm.ChastityBelt);
    }

    private IEnumerator<Wait> Ring()
    {
        while (PowerupTriggerAnimController.HasAnimations())
            yield return Wait.NextFrame;
        while (GameplayMaster.unlockPowerupFirstTimeDialogueBooked)
            yield return Wait.NextFrame;
        while (DialogueScript.IsEnabled())
            yield return Wait.NextFrame;
        yield return Wait.Seconds(RingDelay);

        // The later the deadline, the softer it rings: by then the player knows it.
        var debtIndex = GameplayData.DebtIndexGet().CastToLong();
        var volume = Math.Max(SoftestRing, LoudestRing - Math.Max(debtIndex - 1, 0) / 10f);
        Sound.Play3D("SoundPhoneRing", Transform.Position, RingDistance, volume);
        VibrationUtility.VibratePhone();
        for (var left = RingSeconds; left > 0; left -= Tick.Time)
        {
            if (!ScreenMenuScript.IsEnabled())
            {
                CameraGame.Shake(left);
                Controls.VibrationSet(player, left / 2);
            }
            yield return Wait.NextFrame;
        }
    }
}
