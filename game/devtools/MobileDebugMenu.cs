/*
 * Gives developers a panel of buttons that hands out coins, tickets, cards, charms and drawers,
 * moves the deadline or tries to kill the player. Awake keeps one instance and removes the object
 * outside debug builds; Start hides the panel until Open shows it. Close, reached by the Back
 * shortcut, a menuBack press or a death that succeeds, hides it again. Open and Close share IsOpen
 * and the remembered cursor wish, and each ignores a call that would change nothing. The other
 * shortcuts write to the game's data and leave the panel open.
 */
using Card = Quarnvale.RunModifierScript.Identifier;
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>Shortcuts for developers, behind a line of the pause menu; only in development builds.</summary>
public sealed class MobileDebugMenu : Component, IDeveloperPanel
{
    /// <summary>
    /// A floor rather than a fixed count: 3 owned become 10, while 14 stay 14.
    /// </summary>
    private const int EnoughCards = 10;

    private static readonly Charm[] GraftEnding = [Charm._Graft_Sacrifice, Charm._Graft_Resurrection, Charm._Graft_EternalRest, Charm._Graft_Sin];

    private static readonly Charm[] DefaultEnding =
        [Charm.Skeleton_Arm1, Charm.Skeleton_Arm2, Charm.Skeleton_Leg1, Charm.Skeleton_Leg2, Charm.Skeleton_Head];

    private static MobileDebugMenu? _instance;

    public required GameObject _root;

    private long closedInFrame;
    private bool wasCursorWanted;

    static MobileDebugMenu() => StaticState.OnReset(() => _instance = null);

    /// <summary>
    /// Searches the world only while no living instance is cached, then keeps what it finds.
    /// IsOpenInstance reads the cache alone and does not search.
    /// </summary>
    public static MobileDebugMenu? Instance => _instance.Exists() ? _instance : _instance = World.Find<MobileDebugMenu>();

    /// <summary>Also for the rest of the frame in which it closes: the press that closed it is nobody else's.</summary>
    public static bool IsOpenInstance => _instance.Exists() && (_instance.IsOpen || _instance.closedInFrame == Clock.Frame);

    public bool IsOpen { get; private set; }

    /// <summary>
    /// Builds a new array at each read, with the handlers bound to this instance.
    /// </summary>
    public (string Word, Action Action)[] Shortcuts =>
    [
        ("Unlock all drawers", HandleUnlockAllDrawersButtonClicked),
        ("Unlock all cards",   HandleUnlockAllMemoryCardsButtonClicked),
        ("Unlock all charms",  HandleUnlockAllCharmsButtonClicked),
        ("Next deadline",      HandleDeadlineIncreaseButtonClicked),
        ("Rich",               HandleRichButtonClicked),
        ("Poor",               HandlePoorButtonClicked),
        ("Grafted ending",     HandleSpawnGraftEndingCharmsButtonClicked),
        ("Ending of bones",    HandleDefaultEndingButtonClicked),
        ("Die",                HandleDieButtonClicked),
        ("Back",               HandleBackButtonClicked),
    ];

    public void Open()
    {
        // A second call must not reach the cursor lines: it would read back the true that the
        // first one set, and Close would then leave the cursor wanted.
        if (IsOpen)
            return;
        IsOpen = true;
        _root.SetActive(true);
        PushButton.Select(_root.GetInChildren<PushButton>());
        wasCursorWanted = VirtualCursors.CursorDesiredVisibilityGet(0);
        VirtualCursors.CursorDesiredVisibilitySet(0, true);
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        (IsOpen, closedInFrame) = (false, Clock.Frame);
        _root.SetActive(false);
        VirtualCursors.CursorDesiredVisibilitySet(0, wasCursorWanted);
    }

    public void HandleBackButtonClicked() => Close();

    public void HandleUnlockAllDrawersButtonClicked()
    {
        for (var drawer = 0; drawer < 4; drawer++)
            DrawersScript.Unlock(drawer);
    }

    public void HandleUnlockAllMemoryCardsButtonClicked()
    {
        // Walks the enum by number, from 0 to AllCardsCount - 1, so it counts on cards being
        // numbered from 0 without gaps.
        for (Card card = 0; (int)card < RunModifierScript.AllCardsCount; card++)
        {
            Data.GameData.RunModifier_OwnedCount_Set(card, Math.Max(Data.GameData.RunModifier_OwnedCount_Get(card), EnoughCards));
            Data.GameData.RunModifier_UnlockedTimes_Set(card, Math.Max(Data.GameData.RunModifier_UnlockedTimes_Get(card), EnoughCards));
        }
    }

    public void HandleUnlockAllCharmsButtonClicked() => Data.GameData.inst!._LockedPowerups_UnlockAll();

    /// <summary>Stays open when a charm saves the player.</summary>
    public void HandleDieButtonClicked()
    {
        if (GameplayMaster.DieTry(GameplayMaster.DeathStep.lookAtAtm, callLastChanceCallback: true))
            Close();
    }

    /// <summary>
    /// Moves on from the present index, whereas the ending of bones sets the index outright.
    /// </summary>
    public void HandleDeadlineIncreaseButtonClicked() => GameplayData.DebtIndexAdd(1);

    public void HandleRichButtonClicked()
    {
        GameplayData.CoinsAdd(1_000_000_000, true);
        GameplayData.ThriskTicketsAdd(1000, true);
    }

    public void HandlePoorButtonClicked()
    {
        GameplayData.ThriskTicketsSet(0);
        GameplayData.CoinsSet(0);
    }

    public void HandleSpawnGraftEndingCharmsButtonClicked() => Equip(GraftEnding);

    public void HandleDefaultEndingButtonClicked()
    {
        // The number is beyond long.MaxValue, about 9.2 quintillion, so the literal is a ulong.
        GameplayData.CoinsAdd(10_000_000_000_000_000_000, true);
        Equip(DefaultEnding);
        GameplayData.DebtIndexSet(GameplayData.GetRewardBoxDebtIndex());
    }

    protected override void Awake()
    {
        // Returns before _instance is set, so the cache is not pointed at an object that is on its
        // way out.
        if (!Master.IsDebugBuild)
        {
            GameObject.Destroy();
            return;
        }
        // The first to wake keeps the place. _instance can already be this very one, if Instance
        // found it before Awake ran, and that is no duplicate.
        if (_instance.Exists() && _instance != this)
        {
            Log.Error("Duplicate instance of MobileDebugMenu! Destorying this instance!");
            Destroy();
            return;
        }
        _instance = this;
    }

    protected override void Start()
    {
        // IsOpen is false here unless Open ran before Start; then the panel stays shown.
        _root.SetActive(IsOpen);
        // On phones it is there already.
        var interfaces = CameraUiGlobal.instance!.GameObject;
        if (interfaces.Get<QuarnvaleInputModule>() is null)
            interfaces.Add<QuarnvaleInputModule>();
    }

    protected override void Update()
    {
        if (IsOpen && Controls.IsPressed(Controls.InputAction.menuBack))
            Close();
    }

    /// <summary>
    /// Asks about each charm by itself, so a second press of the shortcut tries only those that are
    /// not equipped.
    /// </summary>
    private static void Equip(Charm[] charms)
    {
        foreach (var charm in charms)
            if (!PowerupScript.IsEquipped(charm))
                PowerupScript.Equip(charm, isInitializationCall: false, putInNotBoughtListIfFull: false);
    }
}
