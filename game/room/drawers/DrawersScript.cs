namespace Quarnvale;

/// <summary>The four drawers that keep charms for later. Each is opened for good with a key won in a run.</summary>
public sealed partial class DrawersScript : Singleton<DrawersScript>
{
    public const int PLAYER_INDEX = 0;
    public const int MAX_DRAWERS = 4;
    public const float KEY_INSERTED_Z_POS = 0.7f;
    public const float KEY_OUT_Z_POS = 1.75f;
    public const float KEY_ANIM_LERP_SPEED = 10;
    public const string DISABLE_CAMERA_REASON_DRAWER_UNLOCK = "drwrUn";
    public const string FOV_EXTRA_TAG_SKELETON_HORROR = "SKH";

    public static int lastOpenedIndex = -1;
    public static bool hasSeenEasterEgg;
    public static bool skeletonHorrorSoundPlayed;

    public Transform[] drawerTransforms = [];
    public Transform[] keyTransforms = [];
    public MeshRenderer[] keyMeshRenderers = [];
    public GameObject[] normalDrawerHolders = [];
    public GameObject[] fliesDrawerHolders = [];
    public GameObject[] fliesObjects = [];
    public bool[] drawerIsUnlocked = new bool[MAX_DRAWERS];
    public bool[] drawerIsOpen = new bool[MAX_DRAWERS];
    public Vector3 cameraRotOld;
    public Routine?[] keyAnimationRoutine = new Routine?[MAX_DRAWERS];
    public Routine? keyAnimationAnswerRoutine;
    public float fliesVolume = 1;
    public Sound.SoundCapsule? myFliesSound;
    public bool[] hasFlies = new bool[MAX_DRAWERS];
    public EasterEgg[] easterEggs = [EasterEgg.Undefined, EasterEgg.Undefined, EasterEgg.Undefined, EasterEgg.Undefined];

    // The things that may lie in each drawer, in the order of EasterEgg.
    public GameObject[] easterEggs_Drawer0 = [];
    public GameObject[] easterEggs_Drawer1 = [];
    public GameObject[] easterEggs_Drawer2 = [];
    public GameObject[] easterEggs_Drawer3 = [];

    public float shakeTimer;
    public int shakeSoundCounter;
    public bool[] skeletonUnclockCalled_PerDrawer = new bool[MAX_DRAWERS];

    static DrawersScript() => StaticState.OnReset(() =>
    {
        lastOpenedIndex = -1;
        hasSeenEasterEgg = false;
        skeletonHorrorSoundPlayed = false;
    });

    public static void Initialize() { }

    /// <summary>Over all runs.</summary>
    public static int GetDrawersUnlockedNum() => 0;

    /// <summary>In this scene, before it is saved.</summary>
    public static int GetDrawersUnlockedNum_Local() => 0;

    public static bool IsDrawerUnlocked(int index) => instance.Exists() && instance.drawerIsUnlocked[index];

    /// <summary>The player took a drawer key out of the reward box and didn't use it yet.</summary>
    public static bool IsInConditionToUnlock() => false;

    public static void Unlock(int index) { }

    public static void LockAll() { }

    public static bool OpenTry(int index)
    {
        CameraGame.Shake(1);
        Sound.Play("SoundDoorLocked");
        return false;
    }

    public static void Close(int index) { }

    public static void CloseAll() { }

    public static bool IsDrawerOpen(int index) => instance.Exists() && instance.drawerIsOpen[index];

    public static bool IsAnyDrawerOpened() => instance.Exists() && instance.drawerIsOpen.Contains(true);

    public static int GetLastOpenedDrawer() => lastOpenedIndex;

    public static int GetOpenedDrawer() => -1;
}
