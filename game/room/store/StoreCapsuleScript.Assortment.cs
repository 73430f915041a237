/*
 * Sets up the store when the room is entered and decides which charms may go on sale at all.
 * InitializeAll resets the shared static state, puts the chains in place, and hands Restock either
 * one drawn starter or the saved offer. PowerupIsForbiddenToRestock is the common filter: the
 * starter draw, the chains and the filling of the doors ask it with different flags. Restock reads
 * the chain position, so that has to be set before it runs.
 */
namespace Quarnvale;

/// <remarks>Which charms may be on sale, and what is when the room is entered.</remarks>
public sealed partial class StoreCapsuleScript
{
    /// <summary>
    /// Inclusive: on the first shelf a price of 4 passes without a roll, while 5 has to survive the
    /// reroll chance below.
    /// </summary>
    public const int INITIAL_DEADLINE_LOWPRICE_THRESHOLD = 4;
    public const float INITIAL_DEADLINE_LOWPRICE_REROLL_CHANCE = 0.75f;

    /// <summary>
    /// Compared with the debt index, which starts at 0: EvilDeal is held back at 0 and 1 and may
    /// appear from 2 on.
    /// </summary>
    private const int DeadlineOf666 = 2;

    public static readonly IReadOnlyList<PowerupScript.Identifier> powerupsToNeverRestock =
    [
        PowerupScript.Identifier.Skeleton_Arm1,
        PowerupScript.Identifier.Skeleton_Arm2,
        PowerupScript.Identifier.Skeleton_Leg1,
        PowerupScript.Identifier.Skeleton_Leg2,
    ];

    /// <summary>
    /// Counts only for callers that ask for the deadline condition. Chain offers skip it at first,
    /// but DrawPermitted tests them again with it.
    /// </summary>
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

    private static readonly PowerupScript.Identifier[] Starters =
    [
        PowerupScript.Identifier.FakeCoin,
        PowerupScript.Identifier.AncientCoin,
        PowerupScript.Identifier.CatTreats,
        PowerupScript.Identifier.HornChilyRed,
        PowerupScript.Identifier.HornChilyGreen,
        PowerupScript.Identifier.HamsaInverted,
        PowerupScript.Identifier.ToyTrain,
        PowerupScript.Identifier.RedCrystal,
        PowerupScript.Identifier.YellowStar,
        PowerupScript.Identifier.FortuneCookie,
        PowerupScript.Identifier.DiscA,
        PowerupScript.Identifier.DiscB,
        PowerupScript.Identifier.DiscC,
    ];

    /// <summary>Wanders through the charms from draw to draw. Saved with the run.</summary>
    public static int _lastRandomIndex;

    /// <summary>A new run begins with one of these on sale.</summary>
    public static readonly List<PowerupScript.Identifier> initialCharmsSelection = [];

    /// <summary>Whether the player knows the store's first shelf only.</summary>
    private static bool IsFirstDeadline => !GameplayMaster.instance.Exists() || GameplayData.DebtIndexGet() == 0;

    /// <summary>Once a scene, when the charms are made. Only a new run draws; a saved one gets back what was on sale.</summary>
    public static void InitializeAll(bool isNewGame, bool refreshPlacement)
    {
        Array.Clear(storePowerups);
        // Back to the start for a new run; SavedOffer overwrites it for a saved one. The -1 below
        // matches no chain, so a new run's first chain is never ruled out as a repeat.
        _lastRandomIndex = 0;
        (chainIndex_Array, chainIndex_PowerupIdentifier) = (-1, -1);
        list.Sort(static (a, b) => a.id.CompareTo(b.id));
        PowerupsChain_Initilize(isNewGame);
        // A null starter does no harm: Fill then treats the first door as undetermined and draws
        // for it.
        var offer = isNewGame ? [DrawStarter()] : SavedOffer(GameplayData.Instance!);
        Restock(isFirstRestockOfDeadline: isNewGame, refreshPlacement, offer, isLoadingFromFile: !isNewGame, saveAfterRestock: false);
    }

    /// <summary>
    /// The order matters: the charm is looked up before the conditions that read it, and an
    /// identifier without a charm counts as forbidden.
    /// </summary>
    public static bool PowerupIsForbiddenToRestock(
        PowerupScript.Identifier identifier, bool considerDeadlineNumberCondition, bool considerEquipOrDrawerCondition) =>
        powerupsToNeverRestock.Contains(identifier)
        || (considerDeadlineNumberCondition && IsTooEarly(identifier))
        || !PowerupScript.IsUnlocked(identifier)
        || PowerupScript.GetPowerup_Quick(identifier) is not { } charm
        || (considerEquipOrDrawerCondition && IsOwned(charm))
        || charm.archetype == PowerupScript.Archetype.sacred
        || PowerupScript.IsBanned(identifier, charm.archetype)
        || (identifier == PowerupScript.Identifier.WeirdClock && PowerupScript.WeirdClockActivationsLimitReached());

    /// <summary>
    /// With no gameplay master both lists count as too early. At debt index 1 HolyBible is allowed
    /// and EvilDeal isn't.
    /// </summary>
    private static bool IsTooEarly(PowerupScript.Identifier identifier) =>
        (powerupsToNotRestockInFirstDeadline.Contains(identifier) && IsFirstDeadline)
        || (powerupsToNotRestockBefore666Deadline.Contains(identifier)
            && (!GameplayMaster.instance.Exists() || GameplayData.DebtIndexGet() < DeadlineOf666));

    private static bool IsOwned(PowerupScript charm) => charm.equippedChached || charm.inDrawerChached;

    private static PowerupScript? DrawStarter()
    {
        initialCharmsSelection.Clear();
        initialCharmsSelection.AddRange(Starters);
        // Filters the copy, so Starters stays whole for the next new run. The deadline condition
        // can be off, since no starter is on a deadline list.
        initialCharmsSelection.RemoveAll(static charm => PowerupIsForbiddenToRestock(charm, false, true));
        if (initialCharmsSelection.Count == 0)
            return null;
        var index = R.Rng_Store.Range(0, initialCharmsSelection.Count);
        var starter = PowerupScript.GetPowerup_Quick(initialCharmsSelection[index]);
        initialCharmsSelection.RemoveAt(index);
        return starter;
    }

    private static PowerupScript?[] SavedOffer(GameplayData run)
    {
        _lastRandomIndex = run.storeLastRandomIndex;
        // ConvertAll makes a new array, so emptying a door below leaves the saved names as they
        // are.
        var offer = Array.ConvertAll(
            run.storePowerups, static name => PowerupScript.GetPowerup_Quick(PlatformDataMaster.EnumEntryFromString(name, PowerupScript.Identifier.undefined)));
        for (var door = 0; door < offer.Length; door++)
        {
            // IndexOf finds the first door with the charm, so that one keeps it: of A, B, A only
            // the third door is emptied.
            if (offer[door] is not { } charm || (!IsOwned(charm) && Array.IndexOf(offer, charm) == door))
                continue;
            Log.Warning($"StoreCapsuleScript: the saved run sells {charm.identifier} twice, or has it already. The door stays empty.");
            offer[door] = null;
        }
        return offer;
    }
}
