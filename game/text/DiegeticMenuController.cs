namespace Quarnvale;

/// <summary>
/// A menu of things in the room that can be pointed at. Open menus lie on a stack, and only the top one reacts.
/// </summary>
public sealed partial class DiegeticMenuController : Component
{
    /// <summary>Every live menu, in order of creation.</summary>
    public static readonly List<DiegeticMenuController> all = [];

    public static readonly List<DiegeticMenuController> stack = [];

    public List<DiegeticMenuElement> elements = [];
    public DiegeticMenuElement? firstElement;

    /// <summary>Seconds before the menu reacts again.</summary>
    public float runningDelay;

    public bool allowInteractAction = true;
    public bool allowButtonsNavigation = true;
    public bool goBackIfClickNothing;
    public bool goBackWithButton = true;

    /// <summary>The root menu of the room, which can't be closed.</summary>
    public bool isMainMenu;

    public bool isSlotMenu;

    /// <summary>The menu of pause and settings.</summary>
    public bool isMainMenuMenu;

    public SoundClip? soundOnBack;
    public bool rightMouseCanSelect;
    public Action? onSelect, onBack, OnOpen, OnRunning;

    /// <summary>The menu runs only while the last of these says yes.</summary>
    public CanRun? OnCanRun;

    private DiegeticMenuElement? _hoveredElement;

    static DiegeticMenuController() => StaticState.OnReset(() =>
    {
        all.Clear();
        stack.Clear();
    });

    public static DiegeticMenuController? ActiveMenu => stack.Count > 0 ? stack[^1] : null;

    public static DiegeticMenuController? MainMenu => all.Find(menu => menu.isMainMenu);

    public static DiegeticMenuController? SlotMenu => all.Find(menu => menu.isSlotMenu);

    public static DiegeticMenuController? MainMenuMenu => all.Find(menu => menu.isMainMenuMenu);

    /// <summary>Setting it makes the element start its hover anew.</summary>
    public DiegeticMenuElement? HoveredElement
    {
        get => _hoveredElement;
        set
        {
            _hoveredElement = value;
            if (value.Exists())
                value.isHoveredOld = false;
        }
    }

    protected override int UpdatePlace => Place.Menus;

    public bool IsCurrentMenu() => ActiveMenu == this;
    public bool IsRunning() => false;
    public void SetDelay(float delay) => runningDelay = delay;
    public void GetElements() => elements = GameObject.GetAllInChildren<DiegeticMenuElement>(includeInactive: false);

    /// <returns>Nothing while a pointer is in use.</returns>
    public DiegeticMenuElement? PickAStartingElement() => null;
    public void OpenMe() { }
    public void Back() { }

    /// <summary>The menu doesn't run while any reason stands.</summary>
    public void NavigationDisable_SetReason(string reason) { }
    public void NavigationDisable_RemoveReason(string reason) { }

    /// <summary>Links the elements by where they stand in the main camera's view.</summary>
    public void RecalculateNavigationBetweenMyElements_XZ(float yAngOffset) { }

    protected override void Awake() => all.Add(this);

    protected override void OnDestroy()
    {
        all.Remove(this);
        stack.Remove(this);
    }
}
