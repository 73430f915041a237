using static Quarnvale.PlatformAPI.AchievementFullGame;
using CameraPose = Quarnvale.CameraController.PositionKind;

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

    // Set by the scene. Shut, a drawer stands at the origin of its rails; local +z is the way out.
    public Transform[] drawerTransforms = [];

    /// <summary>They slide into the lock along z and turn by their x angle.</summary>
    public Transform[] keyTransforms = [];

    public MeshRenderer[] keyMeshRenderers = [];

    /// <summary>The fronts: as they should be, and of a drawer with a bone in it.</summary>
    public GameObject[] normalDrawerHolders = [], fliesDrawerHolders = [];

    public GameObject[] fliesObjects = [];

    /// <summary>Each shines on what lies in an open drawer.</summary>
    public GameObject[] drawerLamps = [];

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

    /// <summary>Before the charms are created: those that were put away need their drawers.</summary>
    public static void Initialize()
    {
        if (!instance.Exists())
        {
            Log.Error("DrawersScript: Initialize: instance is null");
            return;
        }
        lastOpenedIndex = -1;
        instance.ReadLocks();
        AwardDrawers(GetDrawersUnlockedNum());
        hasSeenEasterEgg = false;
        for (var drawer = 0; drawer < MAX_DRAWERS; drawer++)
            SetEasterEgg(disableOthers: true, EasterEgg.Undefined, drawer);
    }

    /// <summary>Over all runs, as last saved.</summary>
    public static int GetDrawersUnlockedNum() => HasRecord() ? Count(Data.GameData.inst!.drawersUnlocked) : 0;

    /// <summary>In this scene, before it is saved.</summary>
    public static int GetDrawersUnlockedNum_Local() => HasRecord() && instance.Exists() ? Count(instance.drawerIsUnlocked) : 0;

    public static bool IsDrawerUnlocked(int index) => IsThere(nameof(IsDrawerUnlocked)) && instance!.drawerIsUnlocked[index];

    /// <summary>The player took a drawer key out of the reward box and didn't use it yet. It fits every drawer.</summary>
    public static bool IsInConditionToUnlock() =>
        RewardBoxScript.GetRewardKind() is >= RewardBoxScript.RewardKind.DrawerKey0 and <= RewardBoxScript.RewardKind.DrawerKey3
        && RewardBoxScript.IsOpened() && !RewardBoxScript.HasPrize() && !GameplayData.PrizeWasUsedGet();

    /// <summary>The next save keeps it.</summary>
    public static void Unlock(int index)
    {
        if (!IsThere(nameof(Unlock)))
            return;
        instance!.drawerIsUnlocked[index] = true;
        if (GetDrawersUnlockedNum_Local() is > 0 and var unlocked)
            PlatformAPI.AchievementUnlock_FullGame(Drawer0 + unlocked - 1);
    }

    public static void LockAll()
    {
        if (!IsThere(nameof(LockAll)))
            return;
        for (var drawer = 0; drawer < MAX_DRAWERS; drawer++)
        {
            if (PowerupScript.GetDrawerPowerup(drawer) is { } charm && charm.Exists())
                Discard(charm);
            instance!.drawerIsUnlocked[drawer] = false;
        }
        Data.SaveGame(Data.GameSavingReason.debug);
    }

    /// <summary>Opens the drawer, or uses the player's key on its lock.</summary>
    /// <returns>Whether it opened.</returns>
    public static bool OpenTry(int index)
    {
        if (!IsThere(nameof(OpenTry)))
            return false;
        if (instance!.drawerIsUnlocked[index])
            return !instance.drawerIsOpen[index] && instance.Open(index);
        if (IsInConditionToUnlock())
        {
            Unlock(index);
            GameplayData.PrizeWasUsedSet();
            return false;
        }
        CameraGame.Shake(1);
        Sound.Play("SoundDoorLocked");
        return false;
    }

    public static void Close(int index)
    {
        if (!IsThere(nameof(Close)) || !instance!.drawerIsOpen[index])
            return;
        instance.drawerIsOpen[index] = false;
        Sound.Play("SoundDrawerClose");
        // Where phones don't have it, the way back switches it off again.
        CameraController.DollyZoomEnable(true);
        instance.CameraFree_Reset();
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
    }

    public static void CloseAll()
    {
        for (var drawer = 0; drawer < MAX_DRAWERS; drawer++)
            Close(drawer);
    }

    public static bool IsDrawerOpen(int index) => instance.Exists() && instance.drawerIsOpen[index];

    public static bool IsAnyDrawerOpened() => instance.Exists() && instance.drawerIsOpen.Contains(true);

    public static int GetLastOpenedDrawer() => lastOpenedIndex;

    /// <returns>-1 when all are shut.</returns>
    public static int GetOpenedDrawer()
    {
        if (lastOpenedIndex >= 0 && IsDrawerOpen(lastOpenedIndex))
            return lastOpenedIndex;
        var open = instance.Exists() ? Array.IndexOf(instance.drawerIsOpen, true) : -1;
        if (open >= 0)
            Log.Warning("DrawersScript: GetOpenedDrawer: Found an open drawer which is not the last opened one! This is weird!");
        return open;
    }

    /// <summary>Every save copies the locks from here, so they are right from the first moment on.</summary>
    protected override void Awake()
    {
        base.Awake();
        ReadLocks();
        foreach (var flies in fliesObjects)
            flies.GetInChildren<Animator>()!.Speed = Chance.Range(0.8f, 1.2f);
    }

    private static bool IsThere(string caller)
    {
        if (instance.Exists())
            return true;
        ConsolePrompt.LogError($"DrawersScript: {caller}: instance is null");
        return false;
    }

    private static bool HasRecord()
    {
        if (!PlatformAPI.IsInitialized())
            return false;
        if (Data.GameData.inst is not null)
            return true;
        Log.Error("DrawersScript: GetDrawersUnlockedNum: Data.game is null");
        return false;
    }

    private static int Count(bool[] unlocked)
    {
        var count = 0;
        foreach (var isUnlocked in unlocked)
            count += isUnlocked ? 1 : 0;
        return count;
    }

    private static void AwardDrawers(int unlocked)
    {
        for (var drawer = 0; drawer < unlocked; drawer++)
            PlatformAPI.AchievementUnlock_FullGame(Drawer0 + drawer);
    }

    private void ReadLocks()
    {
        if (Data.GameData.inst is not { } progress)
            return;
        for (var drawer = 0; drawer < MAX_DRAWERS; drawer++)
            drawerIsUnlocked[drawer] = progress.drawersUnlocked[drawer];
        PlaceKeys();
    }

    private bool Open(int index)
    {
        lastOpenedIndex = index;
        CameraFree_Chache();
        drawerIsOpen[index] = true;
        Sound.Play("SoundDrawerOpen");
        CameraController.SetPosition(CameraPose.Drawer0 + index, instant: false, 1);
        // What lies there is beside the picture's middle: a push forward would go past it when a bone widens the view.
        CameraController.DollyZoomEnable(false);

        var charm = PowerupScript.GetDrawerPowerup(index);
        if (MobileMaster.instance.Exists())
            MobileMaster.instance.SetDrawerPosition(index, charm.Exists());
        if (charm.Exists())
        {
            charm.Inspect();
            // Only the end of an inspection shuts a full drawer.
            if (!PowerupScript.inspectedPowerup.Exists())
                Close(index);
        }
        else
        {
            AskWhatToDo();
        }
        return true;
    }

    private static void AskWhatToDo() => ScreenMenuScript.Open(
        PlatformMaster.PlatformIsMobile() ? ScreenMenuScript.Positioning.downDown : ScreenMenuScript.Positioning.down,
        Translation.Get("SCREEN_MENU_TITLE_DRAWER"),
        cancelOptionIndex: 1,
        (Translation.Get("SCREEN_MENU_OPTION_DRAWER_INFO"), _SpawnInfoDialogue),
        (Translation.Get("SCREEN_MENU_OPTION_DRAWER_CLOSE"), _CloseDrawer));

    private static void _SpawnInfoDialogue()
    {
        DialogueScript.SetDialogue(false, "DIALOGUE_DRAWER_INFO");
        // Nobody talks to the dying.
        if (DialogueScript.IsEnabled())
            DialogueScript.instance!.onDialogueClose = _CloseDrawer;
        else
            _CloseDrawer();
    }

    private static void _CloseDrawer() => Close(lastOpenedIndex);

    private void CameraFree_Chache() => cameraRotOld = CameraController.instance!.freeCamTransform!.EulerAngles;

    private void CameraFree_Reset()
    {
        CameraController.SetPosition(CameraPose.Free, instant: false, 0);
        CameraController.SetFreeCameraRotation(cameraRotOld);
    }
}
