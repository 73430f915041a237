/*
 * Slides two key prompts in for a limited time while the player is at the slot machine, and out
 * again when the time or the occasion ends. Callers ask for time through ShowTry or SetEnableTime;
 * Update alone decides whether it may be used, counts it down and moves the holders. Awake must
 * read the built positions before Start moves the holders to their hiding places.
 */
using Side = Quarnvale.CameraController.SlotMachineLookingSides;

namespace Quarnvale;

/// <summary>How to look to either side of the slot machine.</summary>
public sealed class SlotSideUIScript : Singleton<SlotSideUIScript>
{
    public const float ENABLE_TIME_DEFAULT = 3;

    private const int PLAYER_INDEX = 0;
    private const float EasingPerSecond = 20;

    /// <summary>How far each prompt slides out.</summary>
    private static readonly Vector2 HiddenBy = new(100, 0);

    // Set by the scene.
    public RectTransform? leftPromptHolder, rightPromptHolder;
    public Image? leftPromptBackImage, rightPromptBackImage;
    public Label? leftPromptText, rightPromptText;

    /// <summary>
    /// Time left to show the prompts; Update sets it to 0 as soon as they may not show.
    /// </summary>
    private float enableTimer;
    private Vector2 leftPromptStartPosition, rightPromptStartPosition;
    private Vector2 leftPromptHidePosition, rightPromptHidePosition;

    public static void ShowTry() => SetEnableTime(ENABLE_TIME_DEFAULT);

    /// <summary>Never shortens a longer time.</summary>
    public static void SetEnableTime(float time)
    {
        // With 2 left, asking for 3 gives 3 and not 5; asking for 1 leaves the 2.
        if (instance.Exists())
            instance.enableTimer = Math.Max(instance.enableTimer, time);
    }

    /// <summary>The prompts never hold anything up.</summary>
    public static bool IsEnabled() => false;

    protected override void Awake()
    {
        base.Awake();
        (leftPromptStartPosition, rightPromptStartPosition) = (leftPromptHolder!.AnchoredPosition, rightPromptHolder!.AnchoredPosition);
        (leftPromptHidePosition, rightPromptHidePosition) = (leftPromptStartPosition - HiddenBy, rightPromptStartPosition + HiddenBy);
    }

    protected override void Start() =>
        (leftPromptHolder!.AnchoredPosition, rightPromptHolder!.AnchoredPosition) = (leftPromptHidePosition, rightPromptHidePosition);

    protected override void Update()
    {
        // Until then the time doesn't run down either, so an early request keeps its full length.
        if (!PlatformMaster.IsInitialized())
            return;
        var isActive = enableTimer > 0 && GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.gambling
            && SlotMachineScript.IsTurnedOn() && !SlotMachineScript.IsSpinning() && !RedButtonScript.UiIsShowing();
        // Time isn't saved up: a spin that starts with 2 left ends the request, and the prompts
        // stay away afterwards until somebody asks again.
        enableTimer = isActive ? enableTimer - Tick.Time : 0;

        var look = CameraController.SlotMachineLook_Get();
        // A side that the camera already looks at needs no prompt, so at most one of them is
        // missing while active.
        var (showsLeft, showsRight) = (isActive && look != Side.left, isActive && look != Side.right);
        Slide(leftPromptHolder!, showsLeft ? leftPromptStartPosition : leftPromptHidePosition);
        Slide(rightPromptHolder!, showsRight ? rightPromptStartPosition : rightPromptHidePosition);
        if (!isActive)
            return;
        // Both plates get the same offset, so they shake together.
        leftPromptBackImage!.GameObject.Rect.AnchoredPosition = rightPromptBackImage!.GameObject.Rect.AnchoredPosition = Jitter.Next();
        // Asked for in each frame, so that the prompt can change while it is on show.
        if (showsLeft)
            leftPromptText!.Text = PromptOf(Controls.InputAction.menuTabLeft);
        if (showsRight)
            rightPromptText!.Text = PromptOf(Controls.InputAction.menuTabRight);
    }

    private static string PromptOf(Controls.InputAction action) =>
        Controls.MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(PLAYER_INDEX, action) ?? "";

    /// <summary>
    /// Each frame covers a part of the way that is left, so the prompt starts fast and slows down
    /// near its target.
    /// </summary>
    private static void Slide(RectTransform holder, Vector2 target) =>
        holder.AnchoredPosition = Vector2.Lerp(holder.AnchoredPosition, target, Util.PartThisFrame(EasingPerSecond));
}
