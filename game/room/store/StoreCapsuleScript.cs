namespace Quarnvale;

/// <summary>One of the five doors of the store: four sell charms for thrisk tickets, the last restocks them for coins.</summary>
public sealed partial class StoreCapsuleScript : Component
{
    public const int BOXES_COUNT = 5;
    public const int BUYABLE_BOXES_COUNT = 4;
    public const int REFRESH_STORE_ID = 4;
    public const float BOUNCE_SCALE = 0.1f;

    public static readonly List<StoreCapsuleScript> list = [];

    /// <summary>On sale, by door; an empty place holds nothing.</summary>
    public static readonly PowerupScript?[] storePowerups = new PowerupScript?[BUYABLE_BOXES_COUNT];

    public int id;
    public bool isRefreshButton;
    public Label? costText;
    public GameObject? woodenPlanksHolder;
    public BounceScript? bounceScript;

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

    public static StoreCapsuleScript? GetStoreCapsuleById(int id) => null;

    public static void RemovePowerupAt(int index, bool refreshStuff) { }

    public static void RemovePowerup(PowerupScript.Identifier identifier, bool refreshStuff) { }

    public static void RemoveAllPowerups() { }

    /// <summary>The card of the run may nail the fourth door shut.</summary>
    public bool IsEnabled() => true;

    protected override void Awake() => list.Add(this);

    protected override void OnDestroy() => list.Remove(this);
}
