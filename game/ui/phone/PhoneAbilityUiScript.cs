namespace Quarnvale;

/// <summary>An offered ability on the screen of a call.</summary>
public sealed class PhoneAbilityUiScript : Component
{
    /// <summary>Every slot, by its number once the game scene has started.</summary>
    public static readonly List<PhoneAbilityUiScript> allAbilities = [];

    public int abilityIndex = -1;

    static PhoneAbilityUiScript() => StaticState.OnReset(allAbilities.Clear);

    public static void InitializeAll() => allAbilities.Sort((a, b) => a.abilityIndex.CompareTo(b.abilityIndex));
    public static void SetAbility(int abilityIndex, AbilityScript? ability) { }

    protected override void Awake() => allAbilities.Add(this);

    protected override void OnDestroy() => allAbilities.Remove(this);
}
