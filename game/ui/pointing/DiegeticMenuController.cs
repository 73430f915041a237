namespace Quarnvale;

/// <summary>
/// A menu of things in the room that can be pointed at. Open menus lie on a stack, and only the top one reacts.
/// </summary>
public sealed partial class DiegeticMenuController : Component
{
    private const int PLAYER_INDEX = 0;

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

    private readonly List<string> _navigationDisabledReasons = [];
    private DiegeticMenuElement? _hoveredElement;

    static DiegeticMenuController() => StaticState.OnReset(() =>
    {
        all.Clear();
        stack.Clear();
    });

    public static DiegeticMenuController? ActiveMenu => stack.Count > 0 ? stack[^1] : null;

    public static DiegeticMenuController? MainMenu => all.Find(static menu => menu.isMainMenu);

    public static DiegeticMenuController? SlotMenu => all.Find(static menu => menu.isSlotMenu);

    public static DiegeticMenuController? MainMenuMenu => all.Find(static menu => menu.isMainMenuMenu);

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

    /// <summary>The player points with something: then nothing is hovered that isn't pointed at.</summary>
    private static bool PointerIsUsed => VirtualCursors.IsCursorVisible(PLAYER_INDEX) || AimCrossScript.IsEnabled() || MobileMaster.IsFingerUsed;

    public bool IsCurrentMenu() => ActiveMenu == this;

    public void SetDelay(float delay) => runningDelay = delay;

    public void GetElements() => elements = GameObject.GetAllInChildren<DiegeticMenuElement>(includeInactive: false);

    /// <returns>Nothing while a pointer is in use.</returns>
    public DiegeticMenuElement? PickAStartingElement()
    {
        if (PointerIsUsed)
            return null;
        // The first one may have left for now, as the lever does while the player looks aside.
        return firstElement.Exists() && elements.Contains(firstElement) ? firstElement : elements.Count > 0 ? elements[0] : null;
    }

    /// <summary>Lays this menu on top of the stack.</summary>
    public void OpenMe()
    {
        if (stack.Contains(this))
        {
            Log.Error($"Circular menu selection is not supported yet. Menu is already in the stack: {GameObject.Name}");
            return;
        }
        stack.Add(this);
        _hoveredElement = PickAStartingElement();
        OnOpen?.Invoke();
        if (firstElement.Exists() && !elements.Contains(firstElement))
            Log.Error($"DiegeticMenuController: First element is not in the list of elements. Menu: {GameObject.Name}");
    }

    /// <summary>Closes this menu when it lies on top and another one below.</summary>
    public void Back()
    {
        if (!IsCurrentMenu() || isMainMenu || stack.Count == 1)
            return;
        stack.Remove(this);
        if (soundOnBack is not null && !Sound.IsPlaying(soundOnBack.Name))
            Sound.Play(soundOnBack.Name);
        onBack?.Invoke();
        for (var i = 0; i < elements.Count; i++)
            if (elements[i].Exists())
                elements[i].onBackCallback?.Invoke();
    }

    /// <summary>The menu doesn't run while any reason stands. Each is held once.</summary>
    public void NavigationDisable_SetReason(string reason)
    {
        if (!_navigationDisabledReasons.Contains(reason))
            _navigationDisabledReasons.Add(reason);
    }

    public void NavigationDisable_RemoveReason(string reason) => _navigationDisabledReasons.Remove(reason);

    protected override void Awake()
    {
        all.Add(this);
        foreach (var element in elements)
            element.myController = this;
        if (!isMainMenu)
            return;
        stack.Clear();
        OpenMe();
    }

    protected override void OnDestroy()
    {
        all.Remove(this);
        stack.Remove(this);
    }
}
