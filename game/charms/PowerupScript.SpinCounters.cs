namespace Quarnvale;

/// <remarks>Charms that count spins, and those that wait for luck to fail.</remarks>
public sealed partial class PowerupScript
{
    // DiscA

    public static bool DiscA_IsTriggeringTime() => false;

    public static int DiscA_MissingSpinsGet() => 0;

    private static void PFunc_OnEquip_DiscA(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_DiscA(PowerupScript powerup) { }

    private static void DiscA_TriggerTry() { }

    private static void DiscA_FinalizeSpin() { }

    // DiscB

    public static int DiscB_MissingSpinsGet() => 0;

    private static void PFunc_OnEquip_DiscB(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_DiscB(PowerupScript powerup) { }

    private static void DiscB_TriggerTry() { }

    private static void DiscB_FinalizeSpin() { }

    // DiscC

    public static bool DiscC_IsTriggeringTime() => false;

    public static int DiscC_MissingSpinsGet() => 0;

    private static void PFunc_OnEquip_DiscC(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_DiscC(PowerupScript powerup) { }

    private static void DiscC_TriggerTry() { }

    private static void DiscC_FinalizeSpin() { }

    // Nose

    public static bool Nose_IsTriggerTime() => false;

    // EyeJar

    public static bool EyeJar_IsTriggerTime() => false;

    // FortuneChanneler

    private static void PFunc_OnEquip_ChannelerOfFortune(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_ChannelerOfFortune(PowerupScript powerup) { }

    private static void ChannelerOfFortune_GrowActivationsCounter(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static void ChannelerOfFortune_ReleaseTry() { }

    // Jimbo

    private static void PFunc_OnEquip_Jimbo(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Jimbo(PowerupScript powerup) { }

    private static void PFunc_OnThrowAway_Jimbo(PowerupScript powerup) { }

    private static void Jimbo_OnRoundEnd() { }

    private static void Jimbo_OnPreLuckApplication() { }

    // Depression

    private static void PFunc_OnEquip_Depression(PowerupScript powerup) { }

    // StepsCounter

    public static int StepsCounter_TriggersNeededGet() => 0;
}
