/*
 * Holds the pack, the backdrop and the one deal that may run at a time. DealPropose switches the
 * holder on and starts the deal as a routine. While the holder is active, Update moves pack,
 * backdrop and cards each frame towards targets that the routines set. Pack_ShowCards releases the
 * cards, and Pack_Hide shrinks the pack in a routine of its own.
 */
namespace Quarnvale;

/// <summary>The ATM's offer to pay a debt at once, and the packs of memory cards that it brings.</summary>
public sealed partial class MemoryPackDealUI : Singleton<MemoryPackDealUI>
{
    public const int PLAYER_INDEX = 0;
    public const float PACK_SCALE_MULT = 500;
    public const float CARD_X_DIST = 212;
    public const float CARD_SIZE_MULT = 500;

    /// <summary>The pack stands deeper than the cards that come out of it.</summary>
    private const float PackDepth = 75;

    public static readonly Color C_INVISIBLE = Color.Clear;
    public static readonly Color C_BLACK_TRASPARENT = new(0, 0, 0, 0.5f);
    public static readonly Color C_ORANGE = Palette.Orange;

    // Set by the scene.
    public GameObject? holder;
    public Image? backImage;
    public GameObject? packHolder;
    public Transform? packCenterer;
    public BounceScript? packBounceScr;
    public Animator? packAnimator;
    public GameObject? packParticles;
    public Transform? cardsHolder;

    private Canvas? canvasScaler;
    private Routine? dealRoutine;
    private Routine? shrinkRoutine;
    /// <summary>
    /// Routines set only this target; Update fades the image towards it.
    /// </summary>
    private Color backTargetColor = C_INVISIBLE;

    /// <summary>Nothing happens while a deal runs.</summary>
    public static void DealPropose()
    {
        if (!instance.Exists() || IsDealRunnning())
            return;
        instance.holder!.SetActive(true);
        instance.dealRoutine = instance.StartRoutine(instance.Deal());
    }

    public static bool IsDealRunnning() => instance.Exists() && instance.dealRoutine is { IsRunning: true };

    /// <summary>
    /// A call during the shrinking does nothing, so two routines never shrink the pack at once.
    /// OpenPack waits for this routine before it ends.
    /// </summary>
    public void Pack_Hide()
    {
        if (shrinkRoutine is not { IsRunning: true })
            shrinkRoutine = StartRoutine(ShrinkPack());
    }

    /// <summary>
    /// Ends BurstPack's wait before its time limit.
    /// </summary>
    public void Pack_ShowCards() => showCards = true;

    protected override void Awake()
    {
        base.Awake();
        canvasScaler = GameObject.GetInParents<Canvas>();
    }

    protected override void Start()
    {
        holder!.SetActive(false);
        packHolder!.SetActive(false);
        packParticles!.SetActive(false);
        backImage!.Color = backTargetColor;
    }

    protected override void Update()
    {
        if (!holder!.ActiveSelf)
            return;
        var time = Tick.PassedTime;
        // An open dialogue lifts the pack by 48, so its height sways between 36 and 60 instead of
        // -12 and 12.
        var place = new Vector3(16 * Util.AngleSin(65 * time), 12 * Util.AngleSin(135 * time) + (DialogueScript.IsEnabled() ? 48 : 0), PackDepth);
        packHolder!.Transform.LocalPosition = Vector3.Lerp(packHolder.Transform.LocalPosition, place, Util.PartThisFrame(20));
        packCenterer!.LocalEulerAngles = new(30 * Util.AngleSin(45 * time), 15 * Util.AngleSin(90 * time), 0);
        backImage!.Color = Color.Lerp(backImage.Color, backTargetColor, Util.PartThisFrame(10));
        MoveCards();
    }

    private void ScalePack(float part) => packCenterer!.LocalScale = new(PACK_SCALE_MULT * part);

    private IEnumerator<Wait> ShrinkPack()
    {
        packParticles!.SetActive(false);
        // Takes a quarter of a second at any frame rate: with frames of 0.1 seconds part is 0.6,
        // then 0.2, then below zero. The loop ends without drawing that last step, hence the zero
        // set after it.
        for (var part = 1 - 4 * Tick.Time; part > 0; part -= 4 * Tick.Time)
        {
            ScalePack(part);
            yield return Wait.NextFrame;
        }
        ScalePack(0);
    }
}
