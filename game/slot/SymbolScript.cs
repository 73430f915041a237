/*
 * Runs one reel symbol from being enabled to being disabled: its look, its cell in the grid, its
 * scoring animation and its stretching on the way. Awake finds the body and builds the outline
 * copy, OnEnable resets modifier and scale, and OnDisable takes the symbol out of both static
 * lists. In between, callers set the modifier, register the cell with MarkAsScoringSymbol and
 * start PlayAnimation, while Update drives the outline, the golden blinking and the stretch. The
 * static lookups by kind read the Facts table once IsSymbol has let the kind through.
 */
namespace Quarnvale;

/// <summary>One symbol on a reel, and what is true of every kind of symbol. Comes from the pool and goes back to it.</summary>
public sealed partial class SymbolScript : Component
{
    /// <summary>Length of the scoring animation in seconds.</summary>
    public const float SCORE_ANIMATION_TIME = 0.833f;

    private const float GoldenFlashes = Tick.HZ_2;
    /// <summary>
    /// Added to the outline's local Z; the reels' camera looks from negative Z, so a larger value
    /// lies farther behind the body.
    /// </summary>
    private const float OutlineDepth = 2.5f;
    private const float OutlineWobble = 0.025f;

    public static readonly List<SymbolScript> allEnabled = [];

    /// <summary>The symbols that stand visible in the grid's cells, in order of registration.</summary>
    public static readonly List<SymbolScript> scoringSymbols = [];

    /// <summary>In the order of <see cref="Kind"/>. A lower weight scores earlier within a pattern.</summary>
    private static readonly (string Template, int Coins, float Chance, bool Yellow, ulong OrderWeight, bool CanRepeat)[] Facts =
    [
        // template          coins chance yellow weight repeats
        ("Symbol Lemon",        2, 1.3f,  true,    2, true),
        ("Symbol Ciliegia",     2, 1.3f,  false,   4, true),
        ("Symbol Thrisk",       3, 1.0f,  false,   8, true),
        ("Symbol Bell",         3, 1.0f,  true,   16, true),
        ("Symbol Diamond",      5, 0.8f,  false,  32, true),
        ("Symbol Coin Pile",    5, 0.8f,  true,   64, true),
        ("Symbol 7",            7, 0.5f,  true,  128, true),
        ("Symbol 6",            0, 0.0f,  false,   0, false),
        ("Symbol 9",            0, 0.0f,  false,   0, false),
    ];

    // Set by the template.
    public Kind kind = Kind.undefined;

    /// <summary>The body, a little fatter: whatever both do, the colour behind it stays a rim.</summary>
    public Mesh? outlineMesh;

    /// <summary>For a six that takes all coins.</summary>
    public Material? matAlternative;
    public GameObject? modifierHolder_InstantReward;
    public GameObject? modifierHolder_Ticket;
    public GameObject? modifierHolder_Golden;
    public GameObject? modifierHolder_Repetition;
    public GameObject? modifierHolder_Battery;
    public GameObject? modifierHolder_Chain;
    public GameObject? modifierHolder_Revenge;
    public GameObject? modifierHolder_SMult;
    public GameObject? modifierHolder_Interest;
    public GameObject? modifierHolder_Copy;
    public int layer = Layers.CAMERA_UI_2;

    private MeshRenderer? mainSkinnedMeshRenderer;
    private MeshRenderer? outlineSkinnedMeshrenderer;
    private Material? matDefault;
    private Animator? animator;
    private Animator? outlineAnimator;
    private Modifier modifier = Modifier.none;
    private bool _isScoringSymbol;
    private int scoringSymbol_X = -1;
    private int scoringSymbol_Y = -1;
    /// <summary>
    /// Seconds left of the scoring animation. It goes on sinking below zero, so test for greater
    /// than zero, not for equality.
    /// </summary>
    private float animationTimer;
    private bool spinScaling;
    private float spinScalingOldY;

    static SymbolScript() => StaticState.OnReset(() =>
    {
        allEnabled.Clear();
        scoringSymbols.Clear();
    });

    /// <summary>Column and line of the cell that it shows; (-1, -1) on the way.</summary>
    public (int x, int y) ScoringPosition => (scoringSymbol_X, scoringSymbol_Y);

    /// <summary>
    /// SymbolTemplates names its templates through this method and GetPrefab looks them up through
    /// it, so both follow a changed name in Facts. An invalid kind logs an error and gives null.
    /// </summary>
    public static string? GetPrefabName(Kind kind)
    {
        if (IsSymbol(kind))
            return Facts[(int)kind].Template;
        Log.Error($"Cannot get Symbol's prefab. Symbol kind is {kind}.");
        return null;
    }

    /// <summary>What it is worth before the run changes anything.</summary>
    public static int GetBasicCoins(Kind kind)
    {
        if (IsSymbol(kind))
            return Facts[(int)kind].Coins;
        Log.Error("Cannot get pattern value. Symbol kind is not recognized.");
        return 0;
    }

    /// <summary>Its weight in the draw before the run changes anything.</summary>
    public static float GetBasicChance(Kind kind)
    {
        if (IsSymbol(kind))
            return Facts[(int)kind].Chance;
        Log.Error($"Cannot get pattern Chance value. Symbol kind is not handled: {kind}");
        return 0;
    }

    public static ObjectTemplate? GetPrefab(Kind kind) => GetPrefabName(kind) is { } name ? AssetMaster.GetPrefab(name) : null;

    /// <summary>What a symbol with that modifier pays: half of the interest that the ATM would give now.</summary>
    public static BigInteger ModifierInstantReward_GetAmmount() =>
        GameplayData.Instance is null ? 1 : BigInteger.Max(GameplayData.InterestEarnedHypotetically() / 2, 1);

    /// <summary>Where the modifier stands in arrays with one entry for each; -1 for none.</summary>
    public static int ModifierGetArrayIndex(Modifier modifier)
    {
        // instantReward gives 0 and Copy gives 9, so such an array needs Count - 1 = 10 entries.
        // An invalid value gives -1 like none, but logs an error.
        if (modifier is >= Modifier.none and < Modifier.Count)
            return (int)modifier - 1;
        Log.Error($"SymbolScript.ModifierGetArrayIndex(): index not handled for modifier: {modifier}");
        return -1;
    }

    public static Modifier ModifierFromArrayIndex(int index)
    {
        if (index is >= -1 and < (int)Modifier.Count - 1)
            return (Modifier)(index + 1);
        Log.Error($"SymbolScript.ModifierFromArrayIndex(): modifier not handled for index: {index}");
        return Modifier.none;
    }

    public static SymbolScript? GetSymbolScript_ByScoringPosition((int x, int y) columnXLineY)
    {
        foreach (var symbol in scoringSymbols)
            if (symbol.scoringSymbol_X == columnXLineY.x && symbol.scoringSymbol_Y == columnXLineY.y)
                return symbol;
        return null;
    }

    /// <summary>
    /// The kinds from lemon to seven have one bit each, 2 to 128, so their weights can be combined
    /// in a mask and still be told apart. Six and nine have no bit and give 0.
    /// </summary>
    public static ulong SymbolsOrderWeightMask(Kind kind)
    {
        if (IsSymbol(kind))
            return Facts[(int)kind].OrderWeight;
        Log.Error($"SymbolScript.SymbolsOrderWeightMask(): kind not handled: {kind}");
        return 0;
    }

    public static bool IsYellow(Kind kind)
    {
        if (IsSymbol(kind))
            return Facts[(int)kind].Yellow;
        Log.Error($"IsYellow() error. Kind not handled: {kind}");
        return false;
    }

    /// <summary>Whether charms can make its patterns score more than once.</summary>
    public static bool SymbolCanRepeatTrigger(Kind kind)
    {
        if (IsSymbol(kind))
            return Facts[(int)kind].CanRepeat;
        Log.Error($"SymbolScript.SymbolCanRepeatTrigger(): symbol not handled: {kind}");
        return false;
    }

    /// <summary>From now on this is what the cell shows. A symbol that already stands in one stays there.</summary>
    public void MarkAsScoringSymbol(int columnX, int lineY)
    {
        if (_isScoringSymbol)
            return;
        (_isScoringSymbol, scoringSymbol_X, scoringSymbol_Y) = (true, columnX, lineY);
        scoringSymbols.Add(this);
    }

    /// <summary>
    /// Can be called for a symbol that is not registered: the list is then left alone.
    /// MarkAsScoringSymbol accepts a new cell only after this call.
    /// </summary>
    public void RemoveFromScoringSymbols()
    {
        if (_isScoringSymbol)
            scoringSymbols.Remove(this);
        (_isScoringSymbol, scoringSymbol_X, scoringSymbol_Y) = (false, -1, -1);
    }

    /// <summary>
    /// Replaces the body's material too, so a matAlternative set by MaterialUpdate is lost here;
    /// MaterialUpdate has to come afterwards if it is to show.
    /// </summary>
    public void ModifierSet(Modifier _modifier)
    {
        modifier = _modifier;
        BodyMaterialSet(modifier == Modifier.golden ? Colors.GetMaterial_GoldenSymbolUnpausable() : matDefault);
        Show(modifierHolder_InstantReward, Modifier.instantReward);
        Show(modifierHolder_Ticket, Modifier.thriskTicket);
        Show(modifierHolder_Golden, Modifier.golden);
        Show(modifierHolder_Repetition, Modifier.repetition);
        Show(modifierHolder_Battery, Modifier.battery);
        Show(modifierHolder_Chain, Modifier.chain);
        Show(modifierHolder_Revenge, Modifier.Revenge);
        Show(modifierHolder_SMult, Modifier.SMult);
        Show(modifierHolder_Interest, Modifier.Interest);
        Show(modifierHolder_Copy, Modifier.Copy);
    }

    public Modifier ModifierGet() => modifier;

    /// <summary>Sixes look worse once they take all coins.</summary>
    public void MaterialUpdate() => BodyMaterialSet(
        kind == Kind.six && GameplayData.DebtIndexGet() >= GameplayData.SuperSixSixSix_GetMinimumDebtIndex() ? matAlternative : matDefault);

    /// <summary>
    /// The speed goes to the body alone; the outline keeps its own pace, and animationTimer counts
    /// the full SCORE_ANIMATION_TIME. At speed 1.75 the body's 0.833 seconds are over after about
    /// 0.48, while the outline stays visible to the end.
    /// </summary>
    public void PlayAnimation(float speed)
    {
        // Set before the check, so that IsAnimationPlaying also answers for a symbol without
        // animators.
        animationTimer = SCORE_ANIMATION_TIME;
        if (!animator.Exists() || !outlineAnimator.Exists())
            return;
        animator.SetTrigger("playAnim");
        animator.Speed = speed;
        outlineAnimator.SetTrigger("playAnim");
    }

    public bool IsAnimationPlaying() => animationTimer > 0;

    /// <summary>Symbols stretch while they fall.</summary>
    public void SpinScalingSet(bool state)
    {
        // A repeated call with true must not move spinScalingOldY, or the movement since the last
        // Update would be missing from the stretch.
        if (spinScaling == state)
            return;
        spinScaling = state;
        if (state)
            spinScalingOldY = Transform.Position.Y;
        else
            Transform.LocalScale = Vector3.One;
    }

    /// <summary>
    /// The order matters: animator and renderer are looked up before OutlineCreate hangs a second
    /// pair into the tree, matDefault is read before anything replaces it, and the layer comes last
    /// so that the outline gets it too.
    /// </summary>
    protected override void Awake()
    {
        animator = GameObject.GetInChildren<Animator>();
        mainSkinnedMeshRenderer = GameObject.GetInChildren<MeshRenderer>();
        if (mainSkinnedMeshRenderer.Exists())
            matDefault = mainSkinnedMeshRenderer.Material;
        if (animator.Exists())
            OutlineCreate(animator.Transform);
        if (kind == Kind.undefined)
            Log.Error($"Symbol kind is undefined. Object: {GameObject.Name}");
        GameObject.SetLayerOfTree(layer);
    }

    /// <summary>
    /// A symbol from the pool may still carry the modifier, material and scale of its last use.
    /// </summary>
    protected override void OnEnable()
    {
        allEnabled.Add(this);
        ModifierSet(Modifier.none);
        Transform.LocalScale = Vector3.One;
    }

    protected override void Update()
    {
        if (!Tick.IsGameRunning)
            return;
        OutlineUpdate();
        animationTimer -= Tick.Time;
        if (modifier == Modifier.golden)
        {
            var isGolden = Util.AngleSin(Tick.PassedTimePausable * GoldenFlashes) > 0;
            BodyMaterialSet(isGolden ? Colors.GetMaterial_GoldenSymbolUnpausable() : matDefault);
        }
        // SpinScalingUpdate divides by Tick.Time, so a frame in which no time passes has to be
        // skipped.
        if (spinScaling && Tick.Time > 0)
            SpinScalingUpdate();
    }

    protected override void OnDisable()
    {
        allEnabled.Remove(this);
        // Otherwise GetSymbolScript_ByScoringPosition could still return a symbol that has gone
        // back to the pool.
        RemoveFromScoringSymbols();
        SpinScalingSet(false);
    }

    /// <summary>
    /// Guards the index into Facts: 0 to 8 pass, undefined (-1) and count (9) do not. A new kind
    /// needs its row in Facts at the position of its number.
    /// </summary>
    internal static bool IsSymbol(Kind kind) => kind is >= Kind.lemon and < Kind.count;

    /// <summary>A copy of the body behind it, which shines through at the edges while the symbol scores.</summary>
    private void OutlineCreate(Transform body)
    {
        var copy = body.GameObject.CopyLook();
        copy.Name = "Outline";
        copy.Transform.LocalPosition = body.LocalPosition + new Vector3(0, 0, OutlineDepth);
        copy.Transform.LocalRotation = body.Rotation;
        copy.SetActive(false);
        outlineAnimator = copy.Get<Animator>();
        outlineSkinnedMeshrenderer = copy.GetInChildren<MeshRenderer>();
        if (outlineSkinnedMeshrenderer.Exists())
        {
            outlineSkinnedMeshrenderer.Material = Colors.GetMaterial_RainbowPausable();
            outlineSkinnedMeshrenderer.Mesh = outlineMesh ?? outlineSkinnedMeshrenderer.Mesh;
        }
        // Hung beside the body, not under it, so the animator must sit on a child of the symbol
        // and not on its root.
        body.Parent!.Hang(copy);
    }

    private void OutlineUpdate()
    {
        if (!outlineAnimator.Exists())
            return;
        outlineAnimator.GameObject.SetActive(animationTimer > 0);
        if (animationTimer <= 0)
            return;
        // X and Y circle with radius OutlineWobble around the parent's origin, replacing what
        // OutlineCreate set there; Z keeps the depth.
        var place = outlineAnimator.Transform;
        place.LocalPosition = place.LocalPosition with
        {
            X = Util.AngleCos(animationTimer * Tick.HZ_2) * OutlineWobble,
            Y = Util.AngleSin(animationTimer * Tick.HZ_2) * OutlineWobble,
        };
    }

    private void SpinScalingUpdate()
    {
        var height = Transform.Position.Y;
        // Speed in units per second times 0.005. Falling at 20 gives -0.1, so X becomes 0.9 and Y
        // 1.1; X reaches its limit of 0.8 at a fall of 40, Y its 1.4 at 80. Rising does the
        // reverse and squashes the symbol.
        var change = (height - spinScalingOldY) * 0.005f / Tick.Time;
        spinScalingOldY = height;
        Transform.LocalScale = Transform.LocalScale with { X = Math.Clamp(1 + change, 0.8f, 1.2f), Y = Math.Clamp(1 - change, 0.8f, 1.4f) };
    }

    private void BodyMaterialSet(Material? material)
    {
        if (mainSkinnedMeshRenderer.Exists())
            mainSkinnedMeshRenderer.Material = material;
    }

    /// <summary>
    /// Compares with the modifier field, which ModifierSet must therefore assign first. The same
    /// pass hides the old mark and shows the new one; a missing holder is passed over.
    /// </summary>
    private void Show(GameObject? holder, Modifier ofModifier)
    {
        if (holder.Exists())
            holder.SetActive(modifier == ofModifier);
    }
}
