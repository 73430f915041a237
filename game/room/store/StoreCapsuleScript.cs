namespace Quarnvale;

/// <summary>One of the five doors of the store: four sell charms for thrisk tickets, the last restocks them for coins.</summary>
public sealed partial class StoreCapsuleScript : Component
{
    public const int BOXES_COUNT = 5;
    public const int BUYABLE_BOXES_COUNT = 4;
    public const int REFRESH_STORE_ID = 4;
    public const float BOUNCE_SCALE = 0.1f;

    /// <summary>The door that a card may nail shut.</summary>
    private const int NailedDoor = 3;

    /// <summary>By <see cref="id"/>, from the moment when the store is first filled.</summary>
    public static readonly List<StoreCapsuleScript> list = [];

    /// <summary>On sale, by door; an empty place holds nothing.</summary>
    public static readonly PowerupScript?[] storePowerups = new PowerupScript?[BUYABLE_BOXES_COUNT];

    public int id;
    public bool isRefreshButton;
    public Label? costText;
    public GameObject? woodenPlanksHolder;
    public BounceScript? bounceScript;

    private BigInteger debtOld;

    static StoreCapsuleScript() => StaticState.OnReset(() =>
    {
        list.Clear();
        Array.Clear(storePowerups);
        _lastRandomIndex = 0;
        initialCharmsSelection.Clear();
        _powerupChains = [];
        chainIndex_Array = -1;
        chainIndex_PowerupIdentifier = -1;
    });

    public static StoreCapsuleScript? GetStoreCapsuleById(int id)
    {
        foreach (var capsule in list)
            if (capsule.id == id)
                return capsule;
        Log.Error($"StoreCapsuleScript: No StoreCapsule found with id: {id}");
        return null;
    }

    public static void RemovePowerupAt(int index, bool refreshStuff)
    {
        storePowerups[index] = null;
        if (refreshStuff)
            RefreshAll();
    }

    public static void RemovePowerup(PowerupScript.Identifier identifier, bool refreshStuff)
    {
        if (Array.FindIndex(storePowerups, charm => charm.Exists() && charm.identifier == identifier) is >= 0 and var door)
            RemovePowerupAt(door, refreshStuff);
    }

    public static void RemoveAllPowerups()
    {
        Array.Clear(storePowerups);
        RefreshAll();
    }

    /// <summary>The card of the run may nail the fourth door shut.</summary>
    public bool IsEnabled() => IsDoorOpen(id);

    protected override void Awake()
    {
        list.Add(this);
        bounceScript = GameObject.GetInChildren<BounceScript>();
        if (id < 0)
            Log.Error($"StoreCapsuleScript: id is less than 0. Please define an id for {GameObject.Name}");
        if (!isRefreshButton)
            woodenPlanksHolder!.SetActive(false);
        Translation.OnLanguageChanged += RefreshCostText;
    }

    protected override void Update()
    {
        if (isRefreshButton)
        {
            FollowDebt();
            return;
        }
        if (woodenPlanksHolder!.ActiveSelf != IsEnabled())
            return;
        woodenPlanksHolder.SetActive(!IsEnabled());
        if (IsEnabled())
            return;
        storePowerups[id] = null;
        RefreshCostText();
        PowerupScript.RefreshPlacementAll();
    }

    protected override void OnDestroy()
    {
        list.Remove(this);
        Translation.OnLanguageChanged -= RefreshCostText;
    }

    /// <summary>Late restocks cost a part of it, and charms and bones change it at any time.</summary>
    private void FollowDebt()
    {
        var debt = GameplayData.DebtGet();
        if (debt == debtOld)
            return;
        debtOld = debt;
        RefreshCostText();
    }

    private static bool IsDoorOpen(int door) =>
        door != NailedDoor || GameplayData.RunModifier_GetCurrent() != RunModifierScript.Identifier.smallerStore;

    private static void RefreshAll()
    {
        RefreshCostTextAll();
        PowerupScript.RefreshPlacementAll();
    }
}
