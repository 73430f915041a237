namespace Quarnvale;

public sealed class ToyPhoneUIButtonScript : Component
{
    public static readonly List<ToyPhoneUIButtonScript> allButtons = [];

    public int buttonIndex = -1;
    public ToyPhoneUIButtonScript? leftButton, rightButton;
    public Action? onSelect;

    static ToyPhoneUIButtonScript() => StaticState.OnReset(allButtons.Clear);

    public void Highlight(bool useSoundAndVibration) { }
    public void HighlightOff() { }
    public bool IsHighlighted() => false;
    public bool IsHovered() => false;
    public bool MouseIsOver() => false;
    public void SetText(string text) { }
    public ToyPhoneUIButtonScript? GetButtonLeft() => leftButton;
    public ToyPhoneUIButtonScript? GetButtonRight() => rightButton;
    public void SetEnabled(bool enabled) { }
    public bool IsEnabled() => true;

    protected override void Awake() => allButtons.Add(this);

    protected override void OnDestroy() => allButtons.Remove(this);
}
