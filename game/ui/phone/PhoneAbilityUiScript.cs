namespace Quarnvale;

/// <summary>An offered ability on the screen of a call.</summary>
public sealed class PhoneAbilityUiScript : Component
{
    /// <summary>Every slot, by its number once the game scene has started.</summary>
    public static readonly List<PhoneAbilityUiScript> allAbilities = [];

    public int abilityIndex = -1;

    // Set by the scene.
    public Label? titleText;
    public Label? descriptionText;
    public Image? iconRenderer;

    /// <summary>Nobody will offer it again.</summary>
    public Image? lastAbilityImage;

    static PhoneAbilityUiScript() => StaticState.OnReset(allAbilities.Clear);

    public static void InitializeAll() => allAbilities.Sort((a, b) => a.abilityIndex.CompareTo(b.abilityIndex));

    /// <param name="abilityIndex">Of the slot, counted from 0.</param>
    /// <param name="ability">Nothing: the slot shows that it has none.</param>
    public static void SetAbility(int abilityIndex, AbilityScript? ability)
    {
        var card = allAbilities[abilityIndex];
        card.GameObject.SetActive(true);
        card.titleText!.Text = ability?.NameGetTranslated() ?? "! NULL ABILITY !";
        card.titleText.Color = ability?.ColorGet() ?? Color.Red;
        card.descriptionText!.Text = ability?.DescriptionGetTranslated() ?? "...";
        card.iconRenderer!.Sprite = ability?.SpriteGet();
        card.iconRenderer.GameObject.SetActive(ability is not null);
        card.lastAbilityImage!.GameObject.SetActive(ability is not null && ability.IsLastPickAvailable());
    }

    protected override void Awake() => allAbilities.Add(this);

    protected override void OnDestroy() => allAbilities.Remove(this);
}
