/*
 * Holds the numbers that the rest of the run's record builds on: fallbacks for getters when no run
 * exists, limits, lengths of saved arrays and the table of first debts. Several depend on each
 * other through the code that reads them, so changing one can move deadlines, the reward box or
 * the deposit check.
 */
namespace Quarnvale;

public sealed partial class GameplayData
{
    public const int COINS_INITIAL = 13;
    /// <summary>
    /// Also the mark that HasDepositedSomething compares with, so only a deposit above 30 counts.
    /// Against the first debt of 75 it leaves 45 missing.
    /// </summary>
    public const int COINS_DEPOSITED_INITIAL = 30;
    public const int COINS_INTEREST_EARNED_INITIAL = 0;
    public const float COINS_INTEREST_RATE = 7f;
    public const long THRISK_TICKETS_INITIAL = 2;
    public const long THRISK_TICKETS_BONUS_FOR_LITTLE_BET = 2;
    public const long THRISK_TICKETS_BONUS_FOR_BIG_BET = 1;
    public const long THRISK_TICKETS_BONUS_FOR_ROUNDS_LEFT = 4;

    public const int ROUNDS_PER_DEADLINE_DEFAULT = 3;
    public const int ROUNDS_PER_DEADLINE_RUN_MOD_MORE_ROUNDS_SMALL_ROUNDS = 7;
    public const int ROUNDS_PER_DEADLINE_RUN_MOD_ONE_ROUND_PER_DEADLINE = 1;
    public const int DEBT_INDEX_DEFAULT = 0;
    /// <summary>
    /// Multiplies the last debt of the table once the deadline lies beyond it: with 6, index 9
    /// starts from 1000000 * 6 = 6000000 before cards and charms.
    /// </summary>
    public const int DEBT_OUT_OF_RANGE_MULTIPLIER_DEFAULT = 6;
    public const int MAX_BUYABLE_SPINS_PER_ROUND = 7;

    public const float BASE_LUCK_MIN = 0.25f;
    public const float BASE_LUCK_DECREASE_PER_SPIN = 0.001f;
    public const int EXTRA_LUCK_MAX_ENTRIES = 20;
    public const float POWERUP_LUCK_DEFAULT = 1f;
    public const float POWERUP_LUCK_MIN = 0.5f;
    public const float ACTIVATION_LUCK_DEFAULT = 1f;
    public const float ACTIVATION_LUCK_MIN = 0.5f;
    public const float STORE_LUCK_DEFAULT = 1f;
    public const float STORE_LUCK_MIN = 0.5f;

    public const int SYMBOL_COINS_EXTRA_VALUE_DEFAULT = 0;
    public const int SYMBOL_CHANCE_MIN_VALUE = 0;
    public const int ALL_SYMBOLS_MULTIPLIER_DEFAULT = 1;
    public const int ALL_PATTERNS_MULTIPLIER_DEFAULT = 1;

    /// <summary>One entry for each symbol modifier.</summary>
    public const int modChancesN = 10;

    public const int _666_MINIMUM_DEBT_INDEX = 2;
    public const int _SUPER_666_MINIMUM_DEBT_INDEX = 6;
    public const float _666_CHANCE_DEFAULT = 0.015f;
    public const float _666_CHANCE_DEFAULT_MAX_ABSOLUTE = 0.3f;
    public const float SIX_SIX_SIX_GRADUAL_INCREASE_AMMOUNT = 0.0015f;

    public const int POWERUP_FRUIT_BASKET_DEFAULT_ROUNDS = 10;
    public const int _POWERUP_GRANDMAS_PURSE_INTEREST_DEFAULT = 15;
    public const float POWERUP_PERSONAL_TRAINER_BONUS_DEFAULT = 0.25f;
    public const float POWERUP_ELECTRICIAN_BONUS_DEFAULT = 0.05f;
    public const float POWERUP_FORTUNE_TELLER_BONUS_DEFAULT = 0.25f;

    public const int POWERUPS_MAX_EQUIPPABLE_DEFAULT = 7;
    public const float POWERUP_GRANTED_COINS_MULTIPLIER = 1f;
    public const int GRAFT_COST_DEFAULT = 200;

    public const int PHONE_ABILITIES_NUM_DEFAULT = 3;
    public const int PHONE_ABILITIES_NUM_MAX = 4;
    public const long PHONE_REROLL_COST_DEFAULT = 1;
    public const int PHONE_PICK_MULTIPLIER_DEFAULT = 1;
    /// <summary>
    /// GetRewardBoxDebtIndex counts back from this by the drawers still closed: none open gives 7 -
    /// 3 + 0 = 4, three open gives 7. With all four open it is the lowest deadline the moving box
    /// can have.
    /// </summary>
    public const int REWARD_BOX_DEBT_INDEX_DEFAULT = 7;
    public const bool RUN_MODIFIERS_LOG = false;

    // Lengths of the saved arrays.
    private const int EquippedSlots = 50;
    /// <summary>
    /// The ending checks keep their own counts of skeleton pieces and room drawers, so a change to
    /// these lengths doesn't reach them.
    /// </summary>
    private const int SkeletonSlots = 5;
    private const int DrawerSlots = 4;
    private const int StoreSlots = 4;
    public const int GraftMaterialSlots = 4;

    /// <summary>The debts of the first deadlines, before cards and charms change them.</summary>
    public static readonly int[] debtsInRange = [75, 200, 666, 2222, 12500, 33333, 66666, 200000, 1000000];
}
