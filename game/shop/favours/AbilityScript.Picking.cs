namespace Quarnvale;

public sealed partial class AbilityScript
{
    public static bool CanBePicked(Identifier identifier) => false;

    public static void Pick(Identifier identifier) { }

    /// <summary>Whether a caller may offer it now.</summary>
    public bool CanBePicked() => false;

    /// <summary>The phone must draw another one. Each question draws from the run's stream of the phone.</summary>
    public bool RarityRerollEvaluate() => false;

    public bool IsLastPickAvailable() => maxPickupTimes - pickedTimes == 1;

    public void Pick() { }
}
