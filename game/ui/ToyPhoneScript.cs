namespace Quarnvale;

/// <summary>The toy phone that remembers which abilities were taken.</summary>
public sealed partial class ToyPhoneScript : Component
{
    public DiegeticMenuElement? myDiegeticMenuElement;

    static ToyPhoneScript() => StaticState.OnReset(() => instance = null);

    public static ToyPhoneScript? instance;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }

    /// <summary>Moves the phone into the menu that is in use.</summary>
    public void MenuConnectionUpdate(MenuConnectionKind kind) { }
    public void UpdateLabelText() { }
}
