namespace Quarnvale;

/// <summary>
/// A memory card that can be turned over. Taken from a pool and given back to it; the screens place it and tell which card is
/// inspected, all else it does by itself.
/// </summary>
public sealed partial class CardScript : Component
{
    public const int PLAYER_INDEX = 0;
    public const string ANIM_IDLE = "CardIdleAnim";
    public const string ANIM_FOILING = "CardFoilingAnim";

    private const int FaceUp = 0;
    private const int FaceDown = -180;
    private const float TurningSpeed = 10;

    /// <summary>Sine of the angle up to which a card counts as lying flat.</summary>
    private const float Flat = 0.05f;

    private const float BounceForce = 0.05f;

    public static readonly Color C_ORANGE = Palette.Orange;

    /// <summary>Every card that is switched on, in that order.</summary>
    public static readonly List<CardScript> cardsEnabled = [];

    private static readonly Color Yellow = Palette.Yellow;

    // Set by the template.
    public RunModifierScript.Identifier identifier = RunModifierScript.Identifier.undefined;

    /// <summary>The part that turns.</summary>
    public Transform? meshHolder;

    public MeshRenderer? cardMeshRenderer;
    public Label? textVictories, textCopies, textActive;
    public GameObject? particlesCommon, particlesUncommon, particlesRare, particlesEpic;
    public GameObject? canFlipGlow;
    public GameObject? foilingParticles0, foilingParticles1;

    // Found on waking.
    public RectTransform? rectTransform;
    public Outline? myOutline;
    public BounceScript? bounceScript;
    public Animator? animator;
    public Transform[] transforms = [];

    /// <summary>Turns the card over in the next frame, if it can be turned.</summary>
    public bool flipRequest;

    public bool forceHideOutline;
    public bool forceHideText;

    private Material? materialCopy;
    private bool faceDown;

    static CardScript() => StaticState.OnReset(cardsEnabled.Clear);

    /// <summary>A card as it lies when it is new to its place: unturned in the middle of its parent, texts and outline allowed.</summary>
    public static CardScript? PoolSpawn(RunModifierScript.Identifier identifier, float scale, Transform? parent)
    {
        if (RunModifierScript.GetCardPrefabName(identifier) is not { } template
            || Spawn.FromPool(template, Vector3.Zero, parent)?.Get<CardScript>() is not { } card)
            return null;
        var place = card.rectTransform!;
        (place.AnchoredPosition, place.LocalPosition, place.LocalEulerAngles) = (Vector2.Zero, Vector3.Zero, Vector3.Zero);
        place.LocalScale = new(scale);
        card.SetRenderingLayer(Layers.CAMERA_UI_GLOBAL);
        card.myOutline!.Width = Math.Max(10, scale * 10 / 8);
        card.Lay();
        return card;
    }

    /// <summary>One that is back in its pool stays there.</summary>
    public static void PoolDestroy(CardScript? card)
    {
        if (!card.Exists() || (!card.GameObject.ActiveSelf && card.Transform.Parent is null))
            return;
        card.Transform.SetParent(null);
        // The pool takes only what is on.
        card.GameObject.SetActive(true);
        Pool.Destroy(card.GameObject);
    }

    public void PoolDestroy() => PoolDestroy(this);

    public void SetRenderingLayer(int layer)
    {
        foreach (var part in transforms)
            if (part.GameObject.Exists())
                part.GameObject.Layer = layer;
    }

    public void CardColorSet(Color c) => materialCopy!.Color = c;

    /// <summary>The inspector shows this card.</summary>
    public bool IsHovered() => CardsInspectorScript.InspectedCard_Get() == this;

    public bool IsFaceDown() => faceDown;

    public void FlipRequest() => flipRequest = true;

    public void ForceUnflipped()
    {
        faceDown = false;
        Turn(FaceUp);
    }

    public void OutlineForceHidden(bool hide) => forceHideOutline = hide;

    public void TextForceHidden(bool hide) => forceHideText = hide;

    public void OutlineSetColor(Color c) => myOutline!.Color = c;

    public void Bounce() => bounceScript!.SetBounceScale(BounceForce);

    protected override void Awake()
    {
        rectTransform = GameObject.Rect;
        myOutline = GameObject.Get<Outline>();
        bounceScript = GameObject.GetInChildren<BounceScript>();
        animator = GameObject.Get<Animator>();
        var parts = new List<Transform>();
        AddTree(Transform, parts);
        transforms = [.. parts];
        materialCopy = cardMeshRenderer!.Material = cardMeshRenderer.Material!.Copy();
        if (identifier is RunModifierScript.Identifier.undefined or RunModifierScript.Identifier.count)
            Log.Error("CardScript instance has identifier set to either UNDEFINED or COUNT");
        else
            materialCopy.Texture = CardPictures.Of(identifier);
    }

    protected override void OnEnable()
    {
        cardsEnabled.Add(this);
        if (!PlatformMaster.IsInitialized())
            return;
        flipRequest = false;
        myOutline!.Enabled = false;
        canFlipGlow!.SetActive(false);
        HideAllParticles();
        TextUpdate();
        animator!.Play(ANIM_IDLE);
        ApplyFoilingSilently(Data.GameData.RunModifier_FoilLevel_Get(identifier));
        foilingParticles0!.SetActive(false);
        foilingParticles1!.SetActive(false);
    }

    protected override void Update()
    {
        var hovered = IsHovered();
        var canTurn = faceDown && (IsKnown() || MemoryPackDealUI.IsDealRunnning());
        if (canTurn && (flipRequest || (hovered && !MemoryPackDealUI.IsDealRunnning())))
        {
            faceDown = canTurn = false;
            FlipVfxAndSfx();
            TextUpdate();
        }
        flipRequest = false;
        if (canFlipGlow!.ActiveSelf != canTurn)
            canFlipGlow.SetActive(canTurn);

        var angle = meshHolder!.LocalEulerAngles.Y;
        Turn(faceDown ? FaceDown : angle + (FaceUp - angle) * Util.PartThisFrame(TurningSpeed));
        angle = meshHolder.LocalEulerAngles.Y;
        ColorTexts(isReadable: Math.Abs(angle) < 90 && !forceHideText);

        var isOutlined = false;
        if (hovered && !IsFoiling())
        {
            if (!faceDown && IsFoilDue())
                foilRoutine = StartRoutine(UpgradeFoil());
            isOutlined = Math.Abs(Util.AngleSin(angle)) < Flat && !forceHideOutline && !ScreenMenuScript.IsEnabled();
        }
        if (myOutline!.Enabled != isOutlined)
            myOutline.Enabled = isOutlined;
    }

    /// <summary>A card that is given back in the middle of its foiling forgets it: screens wait for its end.</summary>
    protected override void OnDisable()
    {
        cardsEnabled.Remove(this);
        foilRoutine = null;
    }

    /// <summary>
    /// What belongs to a new place and not to being switched on: the card above the deck box is hidden and shown all the time, and
    /// must come back as it was.
    /// </summary>
    private void Lay()
    {
        faceDown = !IsKnown() || MemoryPackDealUI.IsDealRunnning();
        Turn(faceDown ? FaceDown : FaceUp);
        forceHideOutline = forceHideText = false;
        OutlineSetColor(Yellow);
        CardColorSet(Color.White);
    }

    private bool IsKnown() =>
        identifier == RunModifierScript.Identifier.defaultModifier || Data.GameData.RunModifier_UnlockedTimes_Get(identifier) > 0;

    private void Turn(float angle) => meshHolder!.LocalEulerAngles = new(0, angle, 0);

    private static void AddTree(Transform from, List<Transform> parts)
    {
        parts.Add(from);
        for (var i = 0; i < from.ChildCount; i++)
            AddTree(from.Child(i), parts);
    }
}
