/*
 * Keeps the state of the reward box: which prize it holds, whether it is opened, and what its
 * monitor shows. Initialize reads this from GameplayData; Open and Pick change it, record it there
 * and save, and Pick needs an opened box with its prize still in place. Update chooses the prize's
 * material, counts the bones and rewrites the price when the debt changes. The static methods work
 * on the one instance: without it the queries answer quietly, while Open and Pick log an error.
 */
using System.Text;

namespace Quarnvale;

/// <summary>Opens after the last debt of a run and holds its prize: the key to a drawer, or to the door.</summary>
public sealed partial class RewardBoxScript : Singleton<RewardBoxScript>
{
    private const int SkeletonPieces = 5;

    public static readonly Vector3 doorClosedEulers = default;
    /// <summary>
    /// Has to be negative: Opening lets the angle fall from 0 until it passes this.
    /// </summary>
    public static readonly Vector3 doorOpenedEulers = new(0, -180, 0);

    public Transform? doorTr;

    /// <summary>Unused, drawer key, door key.</summary>
    public GameObject[] prizes = [];

    public DiegeticMenuElement? myMenuElement;
    public Label? monitorText;
    public MeshRenderer? prizeMeshRenderer;
    public Material? prizeDefaultMaterial;
    public Material? prizeFlashMaterial;
    public Material? demoPrizeUsedMaterial;
    public MeshRenderer? doorKeyMeshRenderer;
    public Material? doorKeyMaterial_Default;
    public Material? doorKeyMaterial_Evil;
    public Material? doorKeyMaterial_Good;
    public GameObject? doorKeyHolyEffect;
    public Label? doorKeyBonesText;
    public GameObject? prizeOfGame;
    public bool _opened;
    public bool _isOpening;
    public ParticleEffect? effectScript;
    public RewardKind rewardKind = RewardKind.Undefined;
    /// <summary>
    /// No count can be -1, so the first one is written even if it is 0.
    /// </summary>
    public int bonesOld = -1;

    private readonly StringBuilder bonesSB = new();

    /// <summary>Nothing until the monitor has named one.</summary>
    private BigInteger? priceShown;

    public static void Initialize(bool isNewGame)
    {
        if (!instance.Exists())
            return;
        // A new game settles its kind first, because new and loaded games alike read it back
        // below.
        if (isNewGame)
            GameplayData.RewardKind = GameplayData.DefaultRewardKind();
        instance.rewardKind = GameplayData.RewardKind;
        instance.ShowPrize();
        instance._opened = GameplayData.RewardBoxIsOpened();
        if (instance._opened)
            instance.SetModelAsOpened();
        // Comes last, since the price is struck through depending on _opened and on the prize that
        // ShowPrize has set.
        RefreshText_ToDeadlineDebtToReach();
    }

    public static bool IsOpened() => instance.Exists() && instance._opened;

    public static bool IsOpening() => instance.Exists() && instance._isOpening;

    /// <summary>Nobody took it out yet.</summary>
    public static bool HasPrize() => instance.Exists() && instance.prizeOfGame.Exists() && instance.prizeOfGame.ActiveSelf;

    public static RewardKind GetRewardKind() => instance.Exists() ? instance.rewardKind : RewardKind.Undefined;

    public static void Open()
    {
        if (!IsThere() || instance!._opened)
            return;
        // State and save come before the animation, so a game left while the door still swings
        // loads as opened. A second call returns above.
        instance._opened = true;
        GameplayData.RewardBoxSetOpened();
        Data.SaveGame(Data.GameSavingReason.rewardBox_Opened);
        instance.StartRoutine(instance.Opening());
    }

    public static void Pick()
    {
        if (!IsThere() || !instance!._opened || !HasPrize())
            return;
        // Hidden first, so that HasPrize is false when the price is refreshed below and struck
        // through. The pickup is recorded before the save, or the save would miss it.
        instance.prizeOfGame!.SetActive(false);
        Sound.Play("SoundRewardBoxPickup");
        GameplayData.RewardBoxPickupPrize();
        Data.SaveGame(Data.GameSavingReason.rewardBox_PickedUpReward);
        RefreshText_ToDeadlineDebtToReach();
        // The player still points at the box, which has nothing more to offer.
        instance.myMenuElement!.SetPromptGuide();
    }

    /// <summary>The box names its price one deadline before it opens.</summary>
    public static void RefreshText_ToDeadlineDebtToReach()
    {
        if (!instance.Exists() || !instance.monitorText.Exists())
            return;
        if (!GameplayData.RewardTimeToShowAmmount())
        {
            // With no price remembered HasPriceChanged stays false, and Update leaves the question
            // marks alone.
            instance.priceShown = null;
            instance.monitorText.Text = "???";
            return;
        }
        var debt = GameplayData.GetRewardDeadlineDebt();
        // Kept as a number, since HasPriceChanged compares it with the debt of the moment.
        instance.priceShown = debt;
        var price = $"> {debt.ToStringSmart()}{Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_64}";
        instance.monitorText.Text = instance._opened || !HasPrize() ? $"<s>{price}</s>" : price;
        // In the intro phase the text is set without a sound.
        if (GameplayMaster.GetGamePhase() != GameplayMaster.GamePhase.intro)
            instance.PlayHere("SoundRewardBoxTextUpdate", Sound.DIST_HIGH);
    }

    /// <summary>With the whole skeleton on the doll the key tells what waits outside.</summary>
    public static Material? DoorKeyDesiredMaterial_Get() =>
        !instance.Exists() ? null
        : !GameplayData.CanGetSkeletonKey() ? instance.doorKeyMaterial_Default
        : GameplayData.NineNineNine_IsTime() ? instance.doorKeyMaterial_Good
        : instance.doorKeyMaterial_Evil;

    public static void DilogueDeathCallback() => GameplayMaster.DieTry(GameplayMaster.DeathStep.lookAtTrapdoor, callLastChanceCallback: false);

    public void SetModelAsOpened() => doorTr!.LocalEulerAngles = doorOpenedEulers;

    public void SkeletonKeyMaterialUpdate()
    {
        var look = DoorKeyDesiredMaterial_Get();
        // After a flash the renderer holds prizeFlashMaterial, so the comparison fails and the
        // proper look comes back.
        if (doorKeyMeshRenderer!.Material == look)
            return;
        doorKeyMeshRenderer.Material = look;
        doorKeyHolyEffect!.SetActive(look == doorKeyMaterial_Good);
    }

    protected override void Awake()
    {
        base.Awake();
        // Pick uses this to clear the prompt once the prize is gone.
        myMenuElement = GameObject.GetInChildren<DiegeticMenuElement>();
    }

    protected override void Start()
    {
        if (doorKeyHolyEffect.Exists())
            doorKeyHolyEffect.SetActive(false);
    }

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized() || !prizeMeshRenderer.Exists())
            return;
        // An opened box flashes until its prize is taken. Between flashes the door's key asks for
        // its look anew, since that can change during the run, while other prizes get back the
        // material noted in ShowPrize.
        if (_opened && HasPrize() && IsFlashLit())
            prizeMeshRenderer.Material = prizeFlashMaterial;
        else if (rewardKind == RewardKind.DoorKey)
            SkeletonKeyMaterialUpdate();
        else
            prizeMeshRenderer.Material = prizeDefaultMaterial;
        CountBones();
        if (HasPriceChanged())
            RefreshText_ToDeadlineDebtToReach();
    }

    /// <summary>
    /// Charms can multiply the debt until it is paid. Whoever falls needn't know: at the end the record is the next run's already, and
    /// asked for the price it would count the bones that still lie here.
    /// </summary>
    private bool HasPriceChanged() =>
        !_opened && priceShown is { } price && !ATMScript.DebtClearCutsceneIsPlaying()
        && GameplayMaster.GetGamePhase() != GameplayMaster.GamePhase.death && price != GameplayData.GetRewardDeadlineDebt();

    private static bool IsThere()
    {
        if (instance.Exists())
            return true;
        Log.Error("RewardBoxScript instance is null");
        return false;
    }

    /// <summary>
    /// A sine is above 0.5 from 30 to 150 degrees, so the prize is lit for a third of each cycle.
    /// The setting for reduced flashing changes the rate, not that share.
    /// </summary>
    private static bool IsFlashLit() =>
        Util.AngleSin(Tick.PassedTime * (Data.settings.flashingLightsReducedEnabled ? Tick.HZ_1 / 3 : Tick.HZ_4)) > 0.5f;

    private void ShowPrize()
    {
        foreach (var prize in prizes)
            prize.SetActive(false);
        // The four drawer kinds share one object. Count and Undefined have none and end in the
        // error below.
        prizeOfGame = rewardKind switch
        {
            RewardKind.DemoPrize => prizes[0],
            RewardKind.DrawerKey0 or RewardKind.DrawerKey1 or RewardKind.DrawerKey2 or RewardKind.DrawerKey3 => prizes[1],
            RewardKind.DoorKey => prizes[2],
            _ => null,
        };
        if (!prizeOfGame.Exists())
        {
            Log.Error("RewardBoxScript: Undefined reward kind");
            return;
        }
        // The prizes were just switched off, so the search has to include inactive objects.
        prizeMeshRenderer = prizeOfGame.GetInChildren<MeshRenderer>(includeInactive: true);
        prizeDefaultMaterial = prizeMeshRenderer.Exists() ? prizeMeshRenderer.Material : null;
        // A prize already taken stays hidden when a saved game is loaded.
        prizeOfGame.SetActive(GameplayData.RewardBoxHasPrize());
    }

    /// <summary>Five marks on the door's key: a bone for each piece on the doll.</summary>
    private void CountBones()
    {
        var isShown = rewardKind == RewardKind.DoorKey && GameplayData.RewardBoxHasPrize();
        doorKeyBonesText!.GameObject.SetActive(isShown);
        var bones = PowerupScript.list_EquippedSkeleton.Count;
        // The text is rebuilt only when the count changes, though this runs every frame; the
        // switch above comes first, so the marks vanish as soon as the key is taken.
        if (!isShown || bones == bonesOld)
            return;
        bonesOld = bones;
        bonesSB.Clear();
        // Two bones give two full marks and three empty ones; more than five would still give five
        // full ones.
        for (var i = 0; i < SkeletonPieces; i++)
            bonesSB.Append(i < bones ? Strings.TEXT_SYMBOL_BONE_FULL : Strings.TEXT_SYMBOL_BONE_EMPTY);
        doorKeyBonesText.Text = bonesSB.ToString();
    }

    private void PlayHere(string sound, float distance, float volume = 1) => Sound.Play3D(sound, doorTr!.Position, distance, volume);
}
