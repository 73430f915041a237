/*
 * Keeps a button's lit state in step with its highlight image, and leaves it to derived classes or
 * callers when to light it. Awake finds the rectangle and canvas for the pointer test and starts
 * the button dark, and Start fetches the player whose controls vibrate.
 */
namespace Quarnvale;

/// <summary>A button that lights up while it is chosen, by pointer or step by step.</summary>
public abstract class HighlightedButton : Component
{
    public const int PLAYER_INDEX = 0;

    // Set by the scene.
    public int buttonIndex = -1;
    public Image? highlightImage;
    public SoundClip? highlightSound;

    protected Controls.PlayerExt? player;
    protected bool mouseOver;

    private RectTransform? myRectTransform;
    private Canvas? canvas;
    private bool highlighted;

    public void Highlight(bool useSoundAndVibration)
    {
        // Must run before the state changes below: a button that is already lit doesn't vibrate
        // again, though its sound plays at each call that asks for it.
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

    /// <summary>
    /// Needs what Awake looked up, and a canvas that has its camera already.
    /// </summary>
    public bool MouseIsOver() => myRectTransform!.IsSeenAt(canvas!.Camera!, VirtualCursors.CursorPositionPictureGet(PLAYER_INDEX));

    protected override void Awake()
    {
        myRectTransform = GameObject.Rect;
        canvas = GameObject.GetInParents<Canvas>();
        // Writes to the highlight image, so the scene must have set it before Awake.
        HighlightOff();
        // The default of -1 shows that no index was set; 0 passes.
        if (buttonIndex < 0)
            Log.Error($"Button index not set! Button game object: {GameObject.Name}");
    }

    protected override void Start() => player = Controls.GetPlayerByIndex(PLAYER_INDEX);

    protected override void OnDisable() => mouseOver = false;
}
