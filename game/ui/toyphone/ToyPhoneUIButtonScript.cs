namespace Quarnvale;

/// <summary>A button under the pages of the toy phone.</summary>
public sealed class ToyPhoneUIButtonScript : Component
{
    public const int PLAYER_INDEX = 0;

    public static readonly List<ToyPhoneUIButtonScript> allButtons = [];

    private static readonly Color C_DISABLED = new(0.25f, 0.25f, 0.25f);

    // Set by the scene.
    public int buttonIndex = -1;
    public Image? highlightImage;
    public SoundClip? highlightSound;
    public ToyPhoneUIButtonScript? leftButton, rightButton;
    public Action? onSelect;

    private Controls.PlayerExt? player;
    private RectTransform? myRectTransform;
    private Label? myText;
    private Canvas? canvas;
    private bool highlighted;
    private bool mouseOver;
    private bool isEnabled = true;

    static ToyPhoneUIButtonScript() => StaticState.OnReset(allButtons.Clear);

    public void Highlight(bool useSoundAndVibration)
    {
        if (useSoundAndVibration && !highlighted && GameObject.ActiveInHierarchy)
            Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_MENU_HOVER);
        highlighted = highlightImage!.Enabled = true;
        if (useSoundAndVibration && highlightSound is not null)
            Sound.Play_Unpausable(highlightSound.Name);
    }

    public void HighlightOff() => highlighted = highlightImage!.Enabled = false;

    public bool IsHighlighted() => highlighted;

    /// <summary>Since the updates of this frame.</summary>
    public bool IsHovered() => mouseOver;

    public bool MouseIsOver() => myRectTransform!.IsSeenAt(canvas!.Camera!, VirtualCursors.CursorPositionNormalizedGet(PLAYER_INDEX));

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
        HighlightOff();
        mouseOver = false;
    }

    public bool IsEnabled() => isEnabled;

    protected override void Awake()
    {
        allButtons.Add(this);
        myRectTransform = GameObject.Rect;
        myText = GameObject.GetInChildren<Label>();
        canvas = GameObject.GetInParents<Canvas>();
    }

    protected override void Start()
    {
        if (buttonIndex < 0)
            Log.Error($"Button index not set! Button game object: {GameObject.Name}");
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        HighlightOff();
    }

    protected override void Update() => mouseOver = isEnabled && MouseIsOver();

    protected override void OnDisable() => mouseOver = false;

    protected override void OnDestroy() => allButtons.Remove(this);

    /// <summary>The links may run in a circle.</summary>
    private ToyPhoneUIButtonScript? Next(Func<ToyPhoneUIButtonScript, ToyPhoneUIButtonScript?> link)
    {
        var next = link(this);
        for (var links = allButtons.Count; links > 0 && next.Exists(); links--)
        {
            if (next.isEnabled && next.GameObject.ActiveInHierarchy)
                return next;
            next = link(next);
        }
        return null;
    }
}
