/*
 * Maps slot numbers to the transforms where charms are placed, and states how many slots of each
 * sort there are. The static lookups read the arrays of the registered instance, so they need one
 * to have run Awake. The slot counts are constants and work without it.
 */
namespace Quarnvale;

/// <summary>The places at which charms stand: on the table, on the doll, in the drawers and in the store.</summary>
public sealed class ItemOrganizerScript : Component
{
    /// <summary>
    /// Also the upper limit for the table in GameplayData, which reads it through CharmsSlotN.
    /// </summary>
    public const int MAX_CHARMS_EQUIPPED = 50;
    public const int MAX_SKELETONS_EQUIPPED = 5;
    public const int MAX_DRAWERS = 4;
    public const int MAX_STORE_SLOTS = 4;

    public static ItemOrganizerScript? instance;

    /// <summary>
    /// The four arrays are indexed from 0 and must be filled in the scene; the lookups check
    /// neither their length nor the index.
    /// </summary>
    public Transform[] organizerTransforms = [];
    public Transform[] dollTransforms = [];
    public Transform[] drawerTransforms = [];
    public Transform[] storeTransforms = [];
    public Label? alarmText;
    /// <summary>
    /// Starts at -1, which no real number of equipped charms can equal.
    /// </summary>
    public int powerupsEquippedNumOld = -1;
    public float alarmTextUpdateTimer;

    static ItemOrganizerScript() => StaticState.OnReset(() => instance = null);

    public static Transform GetOrganizerTransform(int index) => instance!.organizerTransforms[index];

    public static Transform GetDollTransform(int index) => instance!.dollTransforms[index];

    public static Transform GetDrawerTransform(int index) => instance!.drawerTransforms[index];

    public static Transform GetStoreTransform(int index) => instance!.storeTransforms[index];

    public static int CharmsSlotN() => MAX_CHARMS_EQUIPPED;

    public static int SkeletonSlotsN() => MAX_SKELETONS_EQUIPPED;

    public static int DrawerSlotsN() => MAX_DRAWERS;

    public static int StoreSlotsN() => MAX_STORE_SLOTS;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
