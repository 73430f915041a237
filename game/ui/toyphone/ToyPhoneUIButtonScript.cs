/*
 * A button that can be disabled and knows its neighbours. It enters itself in allButtons in Awake
 * and leaves in OnDestroy; ToyPhoneUIScript walks that list for the cursor, and follows
 * GetButtonLeft and GetButtonRight for steps.
 */
namespace Quarnvale;

/// <summary>A button under the pages of the toy phone.</summary>
public sealed class ToyPhoneUIButtonScript : HighlightedButton
{
    public static readonly List<ToyPhoneUIButtonScript> allButtons = [];

    private static readonly Color C_DISABLED = new(0.25f, 0.25f, 0.25f);

    // Set by the scene.
    public ToyPhoneUIButtonScript? leftButton, rightButton;
    public Action? onSelect;

    private Label? myText;
    private bool isEnabled = true;

    static ToyPhoneUIButtonScript() => StaticState.OnReset(allButtons.Clear);

    public void SetText(string text) => myText!.Text = text;

    /// <summary>The next one that can be chosen, or nothing.</summary>
    public ToyPhoneUIButtonScript? GetButtonLeft() => Next(static button => button.leftButton);

    public ToyPhoneUIButtonScript? GetButtonRight() => Next(static button => button.rightButton);

    public void SetEnabled(bool enabled)
    {
        isEnabled = enabled;
        myText!.Color = enabled ? Color.White : C_DISABLED;
        if (enabled)
            return;
        // A disabled button must not stay highlighted, since Step runs the action of whichever
        // button is.
        HighlightOff();
        mouseOver = false;
    }

    public bool IsEnabled() => isEnabled;

    protected override void Awake()
    {
        allButtons.Add(this);
        myText = GameObject.GetInChildren<Label>();
        base.Awake();
    }

    protected override void Update() => mouseOver = isEnabled && MouseIsOver();

    protected override void OnDestroy() => allButtons.Remove(this);

    /// <summary>The links may run in a circle.</summary>
    private ToyPhoneUIButtonScript? Next(Func<ToyPhoneUIButtonScript, ToyPhoneUIButtonScript?> link)
    {
        var next = link(this);
        // Follows at most as many links as there are buttons. In a circle of three where none can
        // be chosen it gives up after three and returns null; where only this button can be, it
        // may return itself.
        for (var links = allButtons.Count; links > 0 && next.Exists(); links--)
        {
            if (next.isEnabled && next.GameObject.ActiveInHierarchy)
                return next;
            next = link(next);
        }
        return null;
    }
}
