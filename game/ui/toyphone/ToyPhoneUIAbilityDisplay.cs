namespace Quarnvale;

/// <summary>One ability on a page of the toy phone.</summary>
public sealed class ToyPhoneUIAbilityDisplay : Component
{
    /// <param name="abilityPickIndex">Which pick of the run it was.</param>
    public void AbilitySet(AbilityScript? ability, int abilityPickIndex) { }
}
