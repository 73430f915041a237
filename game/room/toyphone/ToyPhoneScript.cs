namespace Quarnvale;

/// <summary>The toy phone that remembers which abilities were taken.</summary>
public sealed partial class ToyPhoneScript : Singleton<ToyPhoneScript>
{
    public DiegeticMenuElement? myDiegeticMenuElement;

    /// <summary>Moves the phone into the menu that is in use.</summary>
    public void MenuConnectionUpdate(MenuConnectionKind kind) { }
    public void UpdateLabelText() { }
}
