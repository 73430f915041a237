/*
 * Keeps a register of the menu drawers that exist in the scene, along with the state of each. A
 * drawer enters the static list in Awake and leaves it in OnDestroy, so code that walks the list
 * meets only living drawers.
 */
namespace Quarnvale;

/// <summary>A drawer of the room that holds a menu.</summary>
public sealed class MenuDrawerScript : Component
{
    public const int PLAYER_INDEX = 0;
    public const float LERP_SPD = 10;

    public static readonly List<MenuDrawerScript> list = [];

    public Controls.PlayerExt? player;
    public DiegeticMenuElement? myDiegeticMenuElement;
    /// <summary>
    /// Must be given a real kind in the scene, since the default matches no menu.
    /// </summary>
    public Kind myKind = Kind._UNDEFINED;
    public Vector3 openTargetLocalPosition;
    public Transform? soundTransform;
    public bool opened;
    public bool _openedOld;

    static MenuDrawerScript() => StaticState.OnReset(list.Clear);

    public enum Kind
    {
        _UNDEFINED = -1,
        mainMenu = 0,
        powerupsInfos = 1,
        /// <summary>
        /// The number of real kinds, not a kind itself; it has to grow when one is added.
        /// </summary>
        _COUNT = 2,
    }

    public static void Open(Kind kind) { }

    public static void Close(Kind kind) { }

    public static bool IsOpened(Kind kind) => false;

    public static bool IsAnyOpened() => false;

    public static void CloseAll() { }

    /// <summary>Takes the keyboard shortcut from all menu drawers.</summary>
    public static void RemoveDirectAction() { }

    public void Open() { }

    public void Close() { }

    public bool IsOpened() => opened;

    protected override void Awake() => list.Add(this);

    protected override void OnDestroy() => list.Remove(this);
}
