namespace Quarnvale;

public sealed partial class StoreCapsuleScript
{
    public const int INITIAL_DEADLINE_LOWPRICE_THRESHOLD = 4;
    public const float INITIAL_DEADLINE_LOWPRICE_REROLL_CHANCE = 0.75f;

    public static readonly IReadOnlyList<PowerupScript.Identifier> powerupsToNeverRestock =
    [
        PowerupScript.Identifier.Skeleton_Arm1,
        PowerupScript.Identifier.Skeleton_Arm2,
        PowerupScript.Identifier.Skeleton_Leg1,
        PowerupScript.Identifier.Skeleton_Leg2,
    ];

    public static readonly IReadOnlyList<PowerupScript.Identifier> powerupsToNotRestockInFirstDeadline =
    [
        PowerupScript.Identifier.HolyBible,
        PowerupScript.Identifier.Rosary,
        PowerupScript.Identifier.Baphomet,
        PowerupScript.Identifier.Cross,
        PowerupScript.Identifier.BookOfShadows,
        PowerupScript.Identifier.Gabibbh,
        PowerupScript.Identifier.MysticalTomato,
        PowerupScript.Identifier.RitualBell,
        PowerupScript.Identifier.CrystalSkull,
    ];

    public static readonly IReadOnlyList<PowerupScript.Identifier> powerupsToNotRestockBefore666Deadline =
        [PowerupScript.Identifier.EvilDeal];

    /// <summary>Wanders through the charms from draw to draw. Saved with the run.</summary>
    public static int _lastRandomIndex;

    /// <summary>A new run begins with one of these on sale.</summary>
    public static readonly List<PowerupScript.Identifier> initialCharmsSelection = [];

    public static void InitializeAll(bool isNewGame, bool refreshPlacement)
    {
        if (refreshPlacement)
            PowerupScript.RefreshPlacementAll();
    }

    /// <summary>Fills the store anew, first with what is predetermined.</summary>
    public static void Restock(
        bool isFirstRestockOfDeadline,
        bool refreshPlacement,
        PowerupScript?[]? predeterminedPowerups,
        bool isLoadingFromFile,
        bool saveAfterRestock)
    {
    }

    public static bool PowerupIsForbiddenToRestock(
        PowerupScript.Identifier identifier, bool considerDeadlineNumberCondition, bool considerEquipOrDrawerCondition) => false;
}
