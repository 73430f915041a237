namespace Quarnvale;

/// <summary>
/// A charm. Every charm of the catalogue exists once in a game scene and lies in exactly one place: not bought (the store
/// shows some of these), on the table, on the doll, or in a drawer. The static lists are those places.
/// </summary>
/// <remarks>Each family of charms has a file of its own for what its charms do.</remarks>
public sealed partial class PowerupScript : Component
{
    /// <summary>Every living charm.</summary>
    public static readonly List<PowerupScript> all = [];

    /// <summary>Neither equipped nor in a drawer. Charms that act once when bought stay here.</summary>
    public static readonly List<PowerupScript> list_NotBought = [];

    /// <summary>In the order of equipping, which is the order on the doll.</summary>
    public static readonly List<PowerupScript> list_EquippedSkeleton = [];

    /// <summary>In the order of equipping: on the table, in saved runs, and in which their effects react.</summary>
    public static readonly List<PowerupScript> list_EquippedNormal = [];

    public static readonly List<PowerupScript> list_GraftCharms_All = [];

    /// <summary>Every charm that a graft needs, once for each graft.</summary>
    public static readonly List<Identifier> graftMaterials = [];

    public static readonly PowerupScript?[] array_InDrawer = new PowerupScript?[4];
    public static readonly Dictionary<Identifier, bool> dict_IsLocked = [];
    public static readonly Dictionary<Identifier, PowerupScript> dict_IdentifierToInstance = [];

    // Each softens the next move of a charm only.
    public static bool equipFlag_DontCheckForSpace;
    public static bool _suppressThrowAwaySound;
    public static bool _suppressThrowAwayAnimation;
    public static bool _suppressThrowAwayStaticLogic;

    /// <summary>How a locked charm is tinted.</summary>
    public static readonly Color colorGrayedOut = new(0.75f, 0.75f, 0.75f);

    public static int modifiedPowerups_EquippedCounter_SymbolMult;
    public static int modifiedPowerups_EquippedCounter_PatternMult;
    public static int modifiedPowerups_EquippedCounter_ThriskTicket;
    public static int modifiedPowerups_EquippedCounter_Obsessive;
    public static int modifiedPowerups_EquippedCounter_Gambler;
    public static int modifiedPowerups_EquippedCounter_Speculative;
    public static int modifiedPowerups_EquippedCounter_Devious;

    public static PowerupScript? inspectedPowerup;
    public static bool _cameraInspectionRunning;
    public static bool _forceClosingInspection_Death;

    public static readonly List<Identifier> _skeletonPiecesSpawnable = [];
    public static readonly List<PowerupScript> sacredCharms = [];
    public static readonly List<PowerupScript> luckBasedCharms = [];
    public static readonly List<PowerupScript> picturesOfSymbols = [];
    public static readonly List<PowerupScript> evilCharms = [];

    // Any charm did this, right after its own callback.
    public static PowerupEvent? onEquipStatic;
    public static PowerupEvent? onUnequipStatic;
    public static PowerupEvent? onPutInDrawerStatic;
    public static PowerupEvent? onThrowAwayStatic;

    /// <summary>Off while the room discards charms by itself: no effect reacts to it.</summary>
    public static bool throwAwayCanTriggerEffects = true;

    /// <summary>Created and not yet placed, while the scene starts.</summary>
    public static readonly List<PowerupScript> _initializationTempList = [];

    public static bool mobileHovering;

    public SoundClip? triggerSpecificSound;
    public DiegeticMenuElement? diegeticMenuElement;

    /// <summary>Must lie at zero: the animations of triggers move it.</summary>
    public GameObject? meshHolder;

    public MeshRenderer? meshRenderer;

    /// <summary>The model of a charm that bends; such a one has no plain mesh.</summary>
    public Renderer? skinnedMeshRenderer;

    public Animator? animator_IfAny;
    public Material? materialDefault;
    public Material? materialMod_SymbolMult;
    public Material? materialMod_PatternMult;
    public Material? materialMod_ThriskTicket;
    public Material? materialMod_Obsessive;
    public Material? materialMod_Gambler;
    public Material? materialMod_Speculative;
    public Material? materialMod_Devious;
    public Transform? modEffetctsHolder;
    public Transform? modHolder_OutlineSwitcher;
    public GameObject? modEffect_SymbolMult;
    public GameObject? modEffect_PatternMult;
    public GameObject? modEffect_ThriskTicket;
    public GameObject? modEffect_Obsessive;
    public GameObject? modEffect_Gambler;
    public GameObject? modEffect_Speculative;
    public GameObject? modEffect_Devious;
    public Outline? myOutline;
    public GameObject? glowHolder;
    public Transform? glowTransform;
    public SpriteRenderer[] glowSprites = [];
    public GameObject? sacredGlowHolder;
    public Transform? sacredGlowTransform;
    public SpriteRenderer[] sacredGlowSprites = [];
    public GameObject? redButtonUiHolder;
    public Canvas? redButtonUiCanvas;
    public Label? redButtonUiText;
    public Image? redButtonUiBackgruondImage;

    public Identifier identifier = Identifier.undefined;
    public Category category = Category.undefined;
    public Archetype archetype = Archetype.undefined;

    /// <summary>In thrisk tickets.</summary>
    public long startingPrice = -1;

    /// <summary>Acts once when bought and never lies on the table.</summary>
    public bool isInstantPowerup;

    public int maxBuyTimes = MAX_BUY_TIMES_ENDLESS;
    public bool isGraftCharm;

    /// <summary>What the graft needs; <see cref="Identifier.undefined"/> stands for any charm, and these come last.</summary>
    public List<Identifier> receiptCharms = [];

    public bool isGraftMaterial;
    public List<int> _graftDrawerIndexesConfirmed = [];
    public float storeRerollChance;
    public string? nameKey;
    public string? descriptionKey;
    public string? unlockMissionKey;
    public bool _isBaseSet;
    public BigInteger unlockPrice = UNLOCK_PRICE_NONE;

    public bool equippedChached;
    public bool inDrawerChached;
    public Vector3? _boundsSize;
    public bool meshIsStolen;
    public bool sacredPropertyApplied;
    public Modifier _modifierEffects_LastModifier = Modifier.count;
    public Routine? inspectionZoomRoutine;
    public bool? _isRedButtonCharm;
    public bool _redButton_TextUpdateRequest;
    public string? _redButton_TextString;

    /// <summary>While there is one, the charm isn't offered. The same reason may stand here more than once.</summary>
    public List<string> bannedReasons = [];

    public float updateTimer;
    public float justEquippedGlowTimer;

    public PowerupEvent? onEquip;
    public PowerupEvent? onUnequip;
    public PowerupEvent? onPutInDrawer;
    public PowerupEvent? onThrowAway;

    static PowerupScript() => StaticState.OnReset(() =>
    {
        all.Clear();
        list_NotBought.Clear();
        list_EquippedSkeleton.Clear();
        list_EquippedNormal.Clear();
        list_GraftCharms_All.Clear();
        graftMaterials.Clear();
        Array.Clear(array_InDrawer);
        dict_IsLocked.Clear();
        dict_IdentifierToInstance.Clear();
        equipFlag_DontCheckForSpace = false;
        _suppressThrowAwaySound = false;
        _suppressThrowAwayAnimation = false;
        _suppressThrowAwayStaticLogic = false;
        ModifiedPowerups_EquippedCounter_Refresh();
        inspectedPowerup = null;
        _cameraInspectionRunning = false;
        _forceClosingInspection_Death = false;
        _skeletonPiecesSpawnable.Clear();
        sacredCharms.Clear();
        luckBasedCharms.Clear();
        picturesOfSymbols.Clear();
        evilCharms.Clear();
        onEquipStatic = null;
        onUnequipStatic = null;
        onPutInDrawerStatic = null;
        onThrowAwayStatic = null;
        throwAwayCanTriggerEffects = true;
        _initializationTempList.Clear();
        mobileHovering = false;
        ResetEffectState();
    });

    public delegate void PowerupEvent(PowerupScript powerup);

    public bool IsInstantPowerup() => isInstantPowerup;

    public int MaxBuyTimesGet() => maxBuyTimes;

    public string? NameKeyGet() => nameKey;

    public BigInteger UnlockPriceGet() => unlockPrice;

    /// <summary>Owned from the start.</summary>
    public bool IsBaseSet() => _isBaseSet;

    public DiegeticMenuElement? DiegeticMenuElement_Get() => diegeticMenuElement;

    public Material? MaterialDefault_Get() => materialDefault;

    public MeshRenderer? MeshRendererGet() => meshRenderer;

    public Renderer? SkinnedMeshRendererGet() => skinnedMeshRenderer;

    public Mesh? MeshGet() => meshRenderer.Exists() ? meshRenderer.Mesh : null;

    /// <summary>Lets the charm be pointed at in the room or from the slot machine, or not at all.</summary>
    public void DiegeticStateUpdate(bool enable, MenuControllerTarget targetMenu)
    {
        if (!diegeticMenuElement.Exists())
            return;
        diegeticMenuElement.Enabled = enable;
        diegeticMenuElement.MoveTo(
            !enable ? null : targetMenu == MenuControllerTarget.Slot ? DiegeticMenuController.SlotMenu : DiegeticMenuController.MainMenu);
    }

    protected override void Awake()
    {
        all.Add(this);
        myOutline = GameObject.Get<Outline>();
        meshRenderer = meshHolder!.GetInChildren<MeshRenderer>();
        var model = meshRenderer.Exists() ? meshRenderer : skinnedMeshRenderer;
        if (model.Exists())
        {
            materialDefault = model.Material;
            animator_IfAny = (meshRenderer.Exists() ? model.GameObject : model.Transform.Parent!.GameObject).GetInChildren<Animator>();
        }

        diegeticMenuElement ??= GameObject.Get<DiegeticMenuElement>() ?? GameObject.Add(new DiegeticMenuElement { Enabled = false });
        diegeticMenuElement.myController = DiegeticMenuController.MainMenu;
        diegeticMenuElement.myOutline = myOutline;
        diegeticMenuElement.rainbowOutline = true;
        diegeticMenuElement.minimumMouseDistance = Selecting.Reach;
        diegeticMenuElement.soundOnHover = AssetMaster.GetSound("SoundMenuSelectionChange");
        diegeticMenuElement.Enabled = false;
    }

    protected override void Start()
    {
        ComplainIf(category == Category.undefined, "Category is undefined!");
        ComplainIf(category == Category.count, "Category is count!");
        ComplainIf(identifier == Identifier.undefined, "Kind is undefined!");
        ComplainIf(identifier == Identifier.count, "Kind is count!");
        ComplainIf(archetype == Archetype.undefined, "Archetype is undefined!");
        ComplainIf(archetype == Archetype.count, "Archetype is count!");
        ComplainIf(string.IsNullOrEmpty(nameKey), "nameKey is null or empty!");
        ComplainIf(string.IsNullOrEmpty(descriptionKey), "descriptionKey is null or empty!");
        ComplainIf(
            meshHolder!.Transform.LocalPosition.LengthSquared() >= 1e-10f,
            "Mesh holder is not at zero local position! This will cause problems with 'triggered animations'");

        updateTimer = Chance.Range(0f, 1f);
        RedButtonText_PositionInit();
    }

    protected override void Update()
    {
        if (!Tick.IsGameRunning)
            return;
        if (PlatformMaster.PlatformIsMobile())
            InspectUnderFinger();
        if (!equippedChached)
        {
            updateTimer -= Tick.Time;
            if (updateTimer > 0)
                return;
            updateTimer = 1;
        }
        GlowsUpdate();
    }

    protected override void OnDestroy()
    {
        all.Remove(this);
        _Uninitialize();
    }

    private void ComplainIf(bool isFault, string fault)
    {
        if (isFault)
            Log.Error($"PowerupScript: {fault} GameObject: {GameObject.Name}");
    }

    /// <summary>The panel that a long press opened follows the finger, until that is lifted or a second one comes.</summary>
    private void InspectUnderFinger()
    {
        var layer = MobileMaster.instance;
        if (!layer.Exists())
            return;
        if (layer.IsInspecting && diegeticMenuElement!.isHoveredOld)
        {
            InspectorScript.Open_AsPowerup(this);
            InspectorScript.SkipInspectionTime();
            mobileHovering = true;
        }
        if ((mobileHovering && !layer.IsInspecting) || (layer.WasInspecting && layer.LongPressUp()))
        {
            InspectorScript.Close();
            mobileHovering = false;
        }
    }
}
