namespace Quarnvale;

/// <summary>The toy phone that remembers which abilities were taken.</summary>
public sealed partial class ToyPhoneScript : Component
{
    public DiegeticMenuElement? myDiegeticMenuElement;

    public static ToyPhoneScript? instance;

    static ToyPhoneScript() => StaticState.OnReset(() => instance = null);

    /// <summary>Moves the phone into the menu that is in use.</summary>
    public void MenuConnectionUpdate(MenuConnectionKind kind) { }
    public void UpdateLabelText() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
