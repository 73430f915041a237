namespace Quarnvale;

/// <summary>A button of the call: back, another offer, or an ability.</summary>
public sealed class PhoneUiButton : Component
{
    public const int PLAYER_INDEX = 0;
    public const int ABILITY_INDEX_OFFSET = 2;

    /// <summary>Every button, by its number once the game scene has started.</summary>
    public static readonly List<PhoneUiButton> allButtons = [];

    /// <summary>0 back, 1 another offer, from 2 the abilities.</summary>
    public int buttonIndex = -1;

    // Set by the scene.
    public Image? highlightImage;
    public Image? vibrateImage;
    public SoundClip? highlightSound;
    public PhoneUiButton? leftButton, rightButton, upButton, downButton;

    private Controls.PlayerExt? player;
    private RectTransform? myRectTransform;
    private Canvas? canvas;
    private bool mouseOver;
    private bool highlighted;

    static PhoneUiButton() => StaticState.OnReset(allButtons.Clear);

    public static void InitializeAll() => allButtons.Sort((a, b) => a.buttonIndex.CompareTo(b.buttonIndex));

    public void Highlight(bool useSoundAndVibration)
    {
        if (useSoundAndVibration && !highlighted && GameObject.ActiveInHierarchy)
            Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_MENU_HOVER);
        highlighted = highlightImage!.Enabled = true;
        if (useSoundAndVibration && highlightSound is not null)
            Sound.Play_Unpausable(highlightSound.Name);
    }

    public void HighlightOff() => highlighted = highlightImage!.Enabled = false;

    /// <summary>Since the updates of this frame.</summary>
    public bool IsHovered() => mouseOver;

    protected override void Awake()
    {
        allButtons.Add(this);
        myRectTransform = GameObject.Rect;
        canvas = GameObject.GetInParents<Canvas>();
        HighlightOff();
        if (buttonIndex < 0)
            Log.Error($"Button index not set! Button game object: {GameObject.Name}");
    }

    protected override void Start() => player = Controls.GetPlayerByIndex(PLAYER_INDEX);

    protected override void Update()
    {
        vibrateImage!.GameObject.Rect.AnchoredPosition = Jitter.Next();
        mouseOver = myRectTransform!.IsSeenAt(canvas!.Camera!, VirtualCursors.CursorPositionNormalizedGet(PLAYER_INDEX));
    }

    protected override void OnDisable() => mouseOver = false;

    protected override void OnDestroy() => allButtons.Remove(this);
}
