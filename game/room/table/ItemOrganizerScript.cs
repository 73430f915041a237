namespace Quarnvale;

/// <summary>The places at which charms stand: on the table, on the doll, in the drawers and in the store.</summary>
public sealed class ItemOrganizerScript : Singleton<ItemOrganizerScript>
{
    public const int MAX_CHARMS_EQUIPPED = 50;
    public const int MAX_SKELETONS_EQUIPPED = 5;
    public const int MAX_DRAWERS = 4;
    public const int MAX_STORE_SLOTS = 4;

    private const float ClosingUp = 7;
    private const float There = 0.002f;

    public Transform[] organizerTransforms = [];
    public Transform[] dollTransforms = [];
    public Transform[] drawerTransforms = [];
    public Transform[] storeTransforms = [];

    /// <summary>How many charms are on the table, and how many may be.</summary>
    public Label? alarmText;

    /// <summary>Below it, what is counted.</summary>
    public Label? titleText;

    public int powerupsEquippedNumOld = -1;
    public float alarmTextUpdateTimer;

    private int mostOld = -1;

    /// <summary>Where each charm on the table is seen: on its stand, or on the way there.</summary>
    private readonly Dictionary<PowerupScript, Vector3> seen = [];

    /// <summary>Each tier is filled from left to right, about its middle. Where a charm leaves, its neighbours close up.</summary>
    public static Transform GetOrganizerTransform(int index)
    {
        const int places = CharmTableBuilder.PlacesPerTier;
        var onTier = Math.Clamp(PowerupScript.list_EquippedNormal.Count - index / places * places, 1, places);
        return instance!.organizerTransforms[index + (places - onTier) / 2];
    }

    public static Transform GetDollTransform(int index) => instance!.dollTransforms[index];

    public static Transform GetDrawerTransform(int index) => instance!.drawerTransforms[index];

    public static Transform GetStoreTransform(int index) => instance!.storeTransforms[index];

    public static int CharmsSlotN() => MAX_CHARMS_EQUIPPED;

    public static int SkeletonSlotsN() => MAX_SKELETONS_EQUIPPED;

    public static int DrawerSlotsN() => MAX_DRAWERS;

    public static int StoreSlotsN() => MAX_STORE_SLOTS;

    protected override void Awake()
    {
        base.Awake();
        if (organizerTransforms.Length < MAX_CHARMS_EQUIPPED)
            Log.Error("ItemOrganizerScript.Awake() - organizerTransforms.Length < MAX_CHARMS_EQUIPPED");
        if (dollTransforms.Length < MAX_SKELETONS_EQUIPPED)
            Log.Error("ItemOrganizerScript.Awake() - dollTransforms.Length < MAX_SKELETONS_EQUIPPED");
        if (drawerTransforms.Length < MAX_DRAWERS)
            Log.Error("ItemOrganizerScript.Awake() - drawerTransforms.Length < MAX_DRAWERS");
        if (storeTransforms.Length < MAX_STORE_SLOTS)
            Log.Error("ItemOrganizerScript.Awake() - storeTransforms.Length < MAX_STORE_SLOTS");
    }

    /// <summary>A new charm counts at once; a new limit or language is there within a second.</summary>
    protected override void Update()
    {
        alarmTextUpdateTimer -= Tick.Time;
        var equipped = PowerupScript.list_EquippedNormal.Count;
        if (equipped == powerupsEquippedNumOld && alarmTextUpdateTimer > 0)
            return;
        alarmTextUpdateTimer += 1;
        var most = GameplayData.MaxEquippablePowerupsGet(considerPowerups: true);
        if ((equipped, most) != (powerupsEquippedNumOld, mostOld))
            alarmText!.Text = $"{Strings.TEXT_SPRITE_HORSE_SHOE}: {equipped} / {most}";
        (powerupsEquippedNumOld, mostOld) = (equipped, most);
        titleText!.Text = Translation.Get("CHARM_TABLE_TITLE");
    }

    /// <summary>Neighbours close up without haste, and only when the room is no longer dark for the one that has left.</summary>
    protected override void LateUpdate()
    {
        var part = PowerupTriggerAnimController.HasAnimations() ? 0 : Util.PartThisFrame(ClosingUp);
        foreach (var charm in PowerupScript.list_EquippedNormal)
            if (seen.TryGetValue(charm, out var place) && charm.Transform.Parent is { } stand && Vector3.Distance(place, stand.Position) > There)
                charm.Transform.Position = Vector3.Lerp(place, stand.Position, part);
        seen.Clear();
        foreach (var charm in PowerupScript.list_EquippedNormal)
            seen.Add(charm, charm.Transform.Position);
    }
}
