/*
 * Slides a drawer in and out along with the menu it stands for. Each drawer enters a shared list
 * in Awake and leaves it in OnDestroy, and the static methods find drawers there by kind. Open and
 * Close merely change a flag and rumble; Update follows that flag with the movement and the sound.
 */
namespace Quarnvale;

/// <summary>A drawer of the room that holds a menu.</summary>
public sealed class MenuDrawerScript : Component
{
    public const int PLAYER_INDEX = 0;
    public const float LERP_SPD = 10;

    private const float Rumble = 0.25f;

    /// <summary>
    /// The static methods walk this list directly, so no drawer may be created or destroyed while
    /// one of them runs: changing a list inside foreach throws.
    /// </summary>
    public static readonly List<MenuDrawerScript> list = [];

    public Controls.PlayerExt? player;
    public DiegeticMenuElement? myDiegeticMenuElement;
    public Kind myKind = Kind._UNDEFINED;

    /// <summary>Shut, the drawer stands at the origin of its rails.</summary>
    public Vector3 openTargetLocalPosition;

    public Transform? soundTransform;
    public bool opened;
    /// <summary>
    /// The flag as Update last saw it. A difference plays the sound once per change, and none at
    /// the start for a drawer that is shut.
    /// </summary>
    public bool _openedOld;

    static MenuDrawerScript() => StaticState.OnReset(list.Clear);

    public enum Kind
    {
        _UNDEFINED = -1,
        mainMenu = 0,
        powerupsInfos = 1,
        _COUNT = 2,
    }

    public static void Open(Kind kind)
    {
        foreach (var drawer in list)
            if (drawer.myKind == kind)
                drawer.Open();
    }

    public static void Close(Kind kind)
    {
        foreach (var drawer in list)
            if (drawer.myKind == kind)
                drawer.Close();
    }

    /// <summary>
    /// The first drawer of the kind decides, while Open and Close reach all of that kind. Without
    /// any, the answer is false.
    /// </summary>
    public static bool IsOpened(Kind kind)
    {
        foreach (var drawer in list)
            if (drawer.myKind == kind)
                return drawer.opened;
        return false;
    }

    public static bool IsAnyOpened()
    {
        foreach (var drawer in list)
            if (drawer.opened)
                return true;
        return false;
    }

    public static void CloseAll()
    {
        foreach (var drawer in list)
            drawer.Close();
    }

    /// <summary>Takes the keyboard shortcut from all menu drawers.</summary>
    public static void RemoveDirectAction()
    {
        foreach (var drawer in list)
            if (drawer.myDiegeticMenuElement.Exists())
                drawer.myDiegeticMenuElement.directAction = Controls.InputAction._UNDEFINED;
    }

    /// <summary>Stays shut when the menu can't open now.</summary>
    public void Open()
    {
        if (opened)
            return;
        // Set before the menu is asked and taken back if it stays disabled. Both happen within one
        // call, so Update sees no change and a refusal makes neither sound nor movement.
        opened = true;
        MainMenuScript.Open();
        if (MainMenuScript.IsEnabled())
            Controls.VibrationSet_PreferMax(player, Rumble);
        else
            opened = false;
    }

    public void Close()
    {
        if (!opened)
            return;
        opened = false;
        Controls.VibrationSet_PreferMax(player, Rumble);
    }

    public bool IsOpened() => opened;

    protected override void Awake()
    {
        list.Add(this);
        // A wrong kind is logged, but the drawer stays in the list.
        if (myKind == Kind._UNDEFINED)
            Log.Error("MenuDrawerScript: Kind is undefined.");
        else if (myKind == Kind._COUNT)
            Log.Error("MenuDrawerScript: Kind is _COUNT.");
    }

    protected override void Start()
    {
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        myDiegeticMenuElement = GameObject.Get<DiegeticMenuElement>();
        if (myDiegeticMenuElement.Exists())
            myDiegeticMenuElement.directAction = Controls.InputAction.menuPause;
    }

    protected override void Update()
    {
        var target = opened ? openTargetLocalPosition : Vector3.Zero;
        // Covers a share of the remaining way each frame, quick at first and then slower. It has
        // to stay above the return below, or the drawer would move only in the frame of the
        // change.
        Transform.LocalPosition = Vector3.Lerp(Transform.LocalPosition, target, Util.PartThisFrame(LERP_SPD));
        if (opened == _openedOld)
            return;
        _openedOld = opened;
        Sound.Play3D(
            opened ? "SoundDrawerOpenMetal" : "SoundDrawerCloseMetal", soundTransform!.Position, Sound.DIST_SMALL, 1, Chance.Range(0.9f, 1.1f));
    }

    protected override void OnDestroy() => list.Remove(this);
}
