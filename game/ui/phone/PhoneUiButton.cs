namespace Quarnvale;

/// <summary>A button of the call: back, another offer, or an ability.</summary>
public sealed class PhoneUiButton : Component
{
    public const int ABILITY_INDEX_OFFSET = 2;

    /// <summary>Every button, by its number once the game scene has started.</summary>
    public static readonly List<PhoneUiButton> allButtons = [];

    /// <summary>0 back, 1 another offer, from 2 the abilities.</summary>
    public int buttonIndex = -1;

    public PhoneUiButton? leftButton, rightButton, upButton, downButton;

    static PhoneUiButton() => StaticState.OnReset(allButtons.Clear);

    public static void InitializeAll() => allButtons.Sort((a, b) => a.buttonIndex.CompareTo(b.buttonIndex));

    protected override void Awake() => allButtons.Add(this);

    protected override void OnDestroy() => allButtons.Remove(this);
}
