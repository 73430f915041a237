namespace Quarnvale;

/// <remarks>The modifier that a charm may carry, and what the equipped ones add up to.</remarks>
public sealed partial class PowerupScript
{
    public static void ModifiedPowerups_EquippedCounter_Refresh() { }

    public static int ModifiedPowerups_GetCount(Modifier modifier) => 0;

    public static int ModifiedPowerups_GetTicketsBonus() => 0;

    public static int ModifiedPowerups_GetInterestBonus() => 0;

    public static float ModifiedPowerups_Get666AdditionalChance() => 0;

    /// <summary>Rolls the charm's modifier.</summary>
    public void ModifierReEvaluate(bool canForceNone, bool forceSomeModifier) { }

    public Material? MaterialModifier_Get(Modifier modifier) => null;

    public void ApplyModifierEffects(Modifier modifier) { }
}
