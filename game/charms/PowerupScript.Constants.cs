/*
 * Holds the fixed numbers and strings by which charms are priced, offered, unlocked and balanced.
 * Catalogue rows pick a reroll chance and a price from here, Make hands them on, and Initialize
 * checks chances and unlock data against the same constants. Since they are const, the compiler
 * copies each value into the code that uses it, so another assembly keeps the old one until it is
 * rebuilt.
 */
namespace Quarnvale;

public sealed partial class PowerupScript
{
    public const int PLAYER_INDEX = 0;

    /// <summary>Charms that lie nowhere stand in a row behind this, out of sight.</summary>
    public const float FAR_AWAY_Z = 25;

    public const bool ALLOW_SKELETON_PIECES_INSPECTION = true;

    /// <summary>
    /// Initialize accepts a chance from 0 up to but not including 1, and replaces anything from 1
    /// upwards by the 0.65 of STORE_REROLL_CHANCE_LEGENDARY, so a new step must stay below 1.
    /// </summary>
    public const float STORE_REROLL_CHANCE_COMMON = 0;
    public const float STORE_REROLL_CHANCE_UNCOMMON = 0.1f;
    public const float STORE_REROLL_CHANCE_MILDLY_RARE = 0.2f;
    public const float STORE_REROLL_CHANCE_RARE = 0.35f;
    public const float STORE_REROLL_CHANCE_VERY_RARE = 0.5f;
    public const float STORE_REROLL_CHANCE_LEGENDARY = 0.65f;
    public const float STORE_REROLL_CHANCE_LEGENDARY_ULTRA = 0.8f;

    /// <summary>
    /// Prices climb by one from 0 to 10, then jump to 15, 25, 50, 100, 500 and 1000, so one name
    /// further up can cost far more than one more.
    /// </summary>
    public const int PRICE_FREE = 0;
    public const int PRICE_CHEAPEST = 1;
    public const int PRICE_CHEAP = 2;
    public const int PRICE_NORMAL = 3;
    public const int PRICE_NORMAL_HIGH = 4;
    public const int PRICE_HIGH = 5;
    public const int PRICE_HIGH_HIGH = 6;
    public const int PRICE_REALLY_HIGH = 7;
    public const int PRICE_REALLY_HIGH_HIGH = 8;
    public const int PRICE_INCREDIBLY_HIGH = 9;
    public const int PRICE_INCREDIBLY_HIGH_HIGH = 10;
    public const int PRICE_OVERLY_HIGH = 15;
    public const int PRICE_OVERLY_HIGH_HIGH = 25;
    public const int PRICE_UNREACHABLE = 50;
    public const int PRICE_UNREACHABLE_HIGH = 100;
    public const int PRICE_UNREACHABLE_HIGH_HIGH = 500;
    public const int PRICE_IMPOSSIBLE = 1000;

    /// <summary>
    /// Initialize takes any price of 0 or less as no price; Make passes this one for the charms of
    /// the catalogue.
    /// </summary>
    public const long UNLOCK_PRICE_NONE = -1;
    /// <summary>
    /// Together with a price of 0 or less, this key puts a charm into the base set.
    /// </summary>
    public const string UNLOCK_MISSION_NONE = "POWERUP_UNLOCK_MISSION_NONE";
    /// <summary>
    /// The one key with which Initialize accepts an unlock price above 0; with another it logs an
    /// error and sets the price to 0.
    /// </summary>
    public const string UNLOCK_MISSION_BUY_TERMINAL = "POWERUP_UNLOCK_MISSION_BUY_FROM_THE_TERMINAL";

    public const int MAX_BUY_TIMES_ENDLESS = -1;
    public const int MAX_BUY_TIMES_NEVER = 0;
    public const int MAX_BUY_TIMES_ONCE = 1;

    // The names under which charms add luck to the run. They are saved.
    public const string TEMP_LUCK_TAG_FORTUNE_CHANNELER = "tl_frtnChnlr";
    /// <summary>
    /// Each tag has its own string, which keeps the luck of two charms apart. A constant may be
    /// renamed freely, but a changed string no longer matches what older saves hold.
    /// </summary>
    public const string TEMP_LUCK_TAG_SPICY_PEPPER_RED = "tl_spPeppR";
    public const string TEMP_LUCK_TAG_SPICY_PEPPER_GREEN = "tl_spPeppG";
    public const string TEMP_LUCK_TAG_GOLDEN_PEPPER = "tl_spGdPpr";
    public const string TEMP_LUCK_TAG_ROTTEN_PEPPER = "tl_spRtnPpr";
    public const string TEMP_LUCK_TAG_BELL_PEPPER = "tl_spBllPpr";
    public const string TEMP_LUCK_TAG_BLACK_PEPPER = "tl_spBlckp";
    public const string TEMP_LUCK_TAG_HAMSA = "tl_hamsa";
    public const string TEMP_LUCK_TAG_LUCKY_COIN = "tl_LckCn";
    public const string TEMP_LUCK_TAG_ANCIENT_COIN = "tl_AncntCn";
    public const string TEMP_LUCK_TAG_TOY_TRAIN = "tl_TTrain";
    public const string TEMP_LUCK_STEPS_COUNTER = "tl_StpsCntr";
    public const string TEMP_LUCK_DISC_B = "tl_DskB";
    public const string TEMP_LUCK_DISC_PLATINUM = "tl_DskPlt";
    public const string TEMP_LUCK_JIMBO = "tl_jmb";
    public const string TEMP_LUCK_DEVIL_HORN = "tl_dvlhrn";

    /// <summary>
    /// Multiples of the 0.8 in CHANCE_INCREASE_UNIT, written out by hand: 0.4 is half, 2.4 three
    /// times. Changing the unit doesn't move the others.
    /// </summary>
    public const float CHANCE_INCREASE_UNIT_HALF = 0.4f;
    public const float CHANCE_INCREASE_UNIT = 0.8f;
    public const float CHANCE_INCREASE_UNIT_AND_A_HALF = 1.2f;
    public const float CHANCE_INCREASE_UNIT_DOUBLE = 1.6f;
    public const float CHANCE_INCREASE_UNIT_TRIPLE = 2.4f;
    public const float CHANCE_INCREASE_UNIT_QUADRUPLE = 3.2f;

    /// <summary>
    /// Not strict multiples: LUCK_UNIT_TWO is 9, one short of twice LUCK_UNIT_ONE, while
    /// LUCK_UNIT_TWO_TRUE makes the full 10.
    /// </summary>
    public const float LUCK_UNIT_REALLY_SMALL = 2;
    public const float LUCK_UNIT_SMALL = 4;
    public const float LUCK_UNIT_ONE = 5;
    public const float LUCK_UNIT_ONE_AND_HALF = 7;
    public const float LUCK_UNIT_TWO = 9;
    public const float LUCK_UNIT_TWO_TRUE = 10;

    public const string POWERUP_ZOOM_CAMERA_TAG = "pzct";

    public const int POTATO_POWERUP_THRESHOLD = 2;
    public const int DISC_C_SPINS_THRESHOLD = 7;
    public const int DISC_B_SPINS_THRESHOLD = 7;
    public const int DISC_A_SPINS_THRESHOLD = 7;
    public const int STEAM_LOCOMOTIVE_THRESHOLD = 3;
    public const int DIESEL_LOCOMOTIVE_THRESHOLD = 3;
    public const int STEPS_COUNTER_TRIGGERS_NEEDED = 3;
    public const int YELLOW_STAR_SPINS_THRESHOLD = 1;
    public const int TOY_TRAIN_SPINS_THRESHOLD = 2;
    public const float HORSESHOE_LUCK_SMALL = 1;
    public const int RED_PEPPER_MAX_ACTIVATIONS = 12;
    public const int GREEN_PEPPER_MAX_ACTIVATIONS = 9;
    public const int CAT_TOY_THRESHOLD = 3;

    public const string _CROSS_ANIM_TURN_DOWN = "TurnDown";
    public const string _CROSS_ANIM_TURN_UP = "TurnUp";

    public const RedButtonScript.RegistrationCapsule.Timing SYMBOL_INSTANTS_TIMING = RedButtonScript.RegistrationCapsule.Timing.perDeadline;
    public const float SYMBOLS_INSTANT_CHANCE_BONUS = CHANCE_INCREASE_UNIT_DOUBLE;

    /// <summary>
    /// Fractions of 1: 0.03 is three in a hundred.
    /// </summary>
    public const float GOLDEN_KING_MIDA_BASE_MOD_CHANCE = 0.03f;
    public const float DEALER_BASE_MOD_CHANCE = 0.05f;
    public const float CAPITALIST_BASE_MOD_CHANCE = 0.03f;
    public const float GOLDEN_SYMBOL_MOD_CHANCE_FRUITS = 0.2f;
    public const float GOLDEN_SYMBOL_MOD_CHANCE_THRISKBELLS = 0.2f;
    public const float GOLDEN_SYMBOL_MOD_CHANCE_DIAMONDCOINS = 0.25f;
    public const float GOLDEN_SYMBOL_MOD_CHANCE_SEVEN = 0.3f;
    public const float BOARDGAME_C_MOD_CHANCE_FRUITS = 0.25f;
    public const float BOARDGAME_C_MOD_CHANCE_THRISKBELLS = 0.15f;
    public const float BOARDGAME_C_MOD_CHANCE_DIAMONDCOINS = 0.1f;
    public const float BOARDGAME_C_MOD_CHANCE_SEVEN = 0.1f;
    public const float BOARDGAME_M_FRUITS_MOD_CHANCE = 0.2f;
    public const float BOARDGAME_M_THRISKBELL_MOD_CHANCE = 0.2f;
    public const float BOARDGAME_M_DIAMOND_COINS_SEVEN_MOD_CHANCE = 0.2f;
}
