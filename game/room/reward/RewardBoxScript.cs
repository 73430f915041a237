namespace Quarnvale;

/// <summary>Opens after the last debt of a run and holds its prize: the key to a drawer, or to the door.</summary>
public sealed partial class RewardBoxScript : Singleton<RewardBoxScript>
{
    public static readonly Vector3 doorClosedEulers = default;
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
    public int bonesOld = -1;

    public static void Initialize(bool isNewGame) { }

    public static bool IsOpened() => instance.Exists() && instance._opened;

    public static bool IsOpening() => instance.Exists() && instance._isOpening;

    /// <summary>Nobody took it out yet.</summary>
    public static bool HasPrize() => instance.Exists() && instance.prizeOfGame.Exists() && instance.prizeOfGame.ActiveSelf;

    public static RewardKind GetRewardKind() => instance.Exists() ? instance.rewardKind : RewardKind.Undefined;

    public static void Open() { }

    public static void Pick() { }

    public static void RefreshText_ToDeadlineDebtToReach() { }

    public static Material? DoorKeyDesiredMaterial_Get() => null;

    public static void DilogueDeathCallback() { }

    public void SetModelAsOpened() { }

    public void SkeletonKeyMaterialUpdate() { }
}
