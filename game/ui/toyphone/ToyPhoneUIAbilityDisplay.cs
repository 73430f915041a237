namespace Quarnvale;

/// <summary>One ability on a page of the toy phone.</summary>
public sealed class ToyPhoneUIAbilityDisplay : Component
{
    // Set by the scene.
    public Label? abilityTitleText;
    public Label? abilityDescriptionText;
    public Label? abilityPickNumberText;
    public Image? abilityIconImage;

    /// <param name="abilityPickIndex">Which pick of the run it was.</param>
    public void AbilitySet(AbilityScript? ability, int abilityPickIndex)
    {
        abilityPickNumberText!.Text = $"#{abilityPickIndex + 1}";
        abilityTitleText!.Text = ability?.NameGetTranslated() ?? "";
        abilityTitleText.Color = ability?.ColorGet() ?? Color.White;
        abilityDescriptionText!.Text = ability?.DescriptionGetTranslated() ?? "";
        abilityIconImage!.Sprite = ability?.SpriteGet();
        abilityIconImage.Enabled = ability is not null;
    }
}
