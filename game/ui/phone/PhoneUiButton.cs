namespace Quarnvale;

/// <summary>A button of the call: 0 is back, 1 another offer, from 2 on they are the abilities.</summary>
public sealed class PhoneUiButton : HighlightedButton
{
    public const int ABILITY_INDEX_OFFSET = 2;

    /// <summary>Every button, by its number once the game scene has started.</summary>
    public static readonly List<PhoneUiButton> allButtons = [];

    // Set by the scene.
    public Image? vibrateImage;
    public PhoneUiButton? leftButton, rightButton, upButton, downButton;

    static PhoneUiButton() => StaticState.OnReset(allButtons.Clear);

    public static void InitializeAll() => allButtons.Sort((a, b) => a.buttonIndex.CompareTo(b.buttonIndex));

    protected override void Awake()
    {
        allButtons.Add(this);
        base.Awake();
    }

    protected override void Update()
    {
        vibrateImage!.GameObject.Rect.AnchoredPosition = Jitter.Next();
        mouseOver = MouseIsOver();
    }

    protected override void OnDestroy() => allButtons.Remove(this);
}
