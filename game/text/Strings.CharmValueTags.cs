using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <remarks>Values of single charms, as they would be if the charm were in play.</remarks>
public static partial class Strings
{
    private static readonly Dictionary<Identifier, (string, Func<string?>)[]> CharmValueTags = new()
    {
        [LuckyCat] = LuckyCatValues,
        [_Graft_CosmicCat] = LuckyCatValues,
        [LuckyCatFat] = [("[K_LUCKY_CAT_FAT_REVENUE]", () => Coins(_LuckyCatFatBonusCoinsGet()))],
        [LuckyCatSwole] = [("[K_LUCKY_CAT_GYM_REVENUE]", () => Coins(_LuckyCatSwoleBonusCoinsGet()))],
        [PoopBeetle] = [("[POOP_BEETLE_BONUS]", () => OfEachSymbol(GameplayData.Powerup_PoopBeetle_SymbolsIncreaseN_Get()))],
        [Mushrooms] = [("[SHROOMS_BONUS]", () => OfEachSymbol(ShroomsRawBonusGet()))],
        [PissJar] = JarValues,
        [PoopJar] = JarValues,
        [Wallet] = [("[WALLET_BONUS]", () => Wallet_PatternsMultiplierBonus(false).ToString())],
        [MoneyBriefCase] = [("[DEBT_30%]", () => (GameplayData.DebtGet() * 30 / 100).ToStringSmart())],
        [Calendar] = [("[CALENDAR_BONUS]", () => "+" + GameplayData.Powerup_Calendar_SymbolsIncreaseN_Get().ToStringSmart())],
        [YellowStar] = [JackpotTag],
        [RottenPepper] = [JackpotTag],
        [BellPepper] = [JackpotTag],
        [GoldenPepper] = [JackpotTag],
        [FortuneChanneler] =
            [("[CHNLR_FRTN_N]", () => (5 - Math.Min(GameplayData.Powerup_ChannelerOfFortune_ActivationsCounterGet(), 5)).ToString())],
        [Nose] = [("[PT_T]", () => TEXT_SPRITE_SLOT_PATTERN_TRIANGLE), ("[PT_TU]", () => TEXT_SPRITE_SLOT_PATTERN_TRIANGLE_UPSIDEDOWN)],
        [EyeJar] = [EyeTag],
        [Pareidolia] = [EyeTag],
        [VoiceMailTape] = [("[VOICEM_N]", () => VoiceMail_MultiplierBonusGet(false).ToString())],
        [Garbage] = [("[GARBAGE_N]", () => Garbage_MultiplierBonusGet(false).ToString())],
        [AllIn] = [("[ALL_IN_N]", () => AllIn_MultiplierBonusGet(false).ToString()), JackpotTag],
        [DarkLotus] = [("[DRK_LTS_VAL]", () => DarkLotus_MultiplierBonus_Get(false).ToString())],
        [StepsCounter] = [("[STP_CNTR_T]", () => StepsCounter_TriggersNeededGet().ToString())],
        [ShoppingCart] = [("[SHPCRT_N]", () => ShoppingCart_MultiplierBonusGet(false).ToString())],
        [DiscA] = [("[DISC_A_SP]", () => DiscA_MissingSpinsGet().ToString())],
        [DiscB] = [("[DISC_B_SP]", () => DiscB_MissingSpinsGet().ToString())],
        [DiscC] =
        [
            ("[DISC_C_SP]", () => DiscC_MissingSpinsGet().ToString()),
            ("[PT_P]", () => TEXT_SPRITE_SLOT_PATTERN_PYRAMID), ("[PT_PU]", () => TEXT_SPRITE_SLOT_PATTERN_PYRAMID_UPSIDEDOWN),
        ],
        [ThriskPot] = [("[THRISKPOT_BNS]", () => ThriskPotTicketsBonus(false, rewardTime: false).ToString())],
        [ThriskPet] = [("[THRISKPET_BONUS]", () => ThriskPetSymbolsMultiplierBonus(false).ToString())],
        [FruitBasket] = [("[FR_BSKT_ROUNDS_LEFT]", () => GameplayData.Powerup_FruitsBasket_RoundsLeftGet().ToString())],
        [SevenSinsStone] = Symbol("S_SEVEN"),
        [GoldenSymbol_Seven] = Symbol("S_SEVEN"),
        [GoldenSymbol_Lemon] = Symbol("S_LEMON"),
        [GoldenSymbol_Cherry] = Symbol("S_CHERRY"),
        [GoldenSymbol_Thrisk] = Symbol("S_THRISK"),
        [GoldenSymbol_Bell] = Symbol("S_BELL"),
        [GoldenSymbol_Diamond] = Symbol("S_DIAMOND"),
        [GoldenSymbol_Treasure] = Symbol("S_COINS"),
        [Cross] = [("[CROSS_MULT]", () => Cross_PatternsMultiplierBonus_Get(false).ToString())],
        [ChastityBelt] = [("[CAST_B_N]", () => ChastityBelt_MultiplierBonusGet(false).ToString())],
        [PlayingCard_ClubsAce] = [("[ACE_CLUBS_TICKETS]", () => (3 - GameplayData.Powerup_AceOfClubs_TicketsSpentGet()).ToString())],
        [PlayingCard_SpadesAce] =
            [("[ACE_SPADES_C_ACTIVATIONS]", () => (7 - GameplayData.Powerup_AceOfSpades_ActivationsCounterGet()).ToString())],
        [_999_OphanimWheels] = [JackpotTag, ("[OPH_WHEEL_N]", () => OphanimWheels_JackpotsBookedGet(decreaseCounter: false).ToString())],
        [_666_Gluttony] = [("[GLUTT]", () => Coins(GameplayData.SixSixSix_CoinsLostTotal))],
        [Jimbo] =
        [
            // The effects may name the rounds themselves.
            ("[JIMBO_EFFECTS]", GameplayData.JimboDescriptionStringsGet),
            ("[JIMBO_ROUNDS_LEFT]", () => GameplayData.Powerup_Jimbo_RoundsLeft.ToString()),
        ],
        [_Graft_Amalgama] = [("[AMLGM%]", () => AmalgamaPercentageLeft(false).ToString())],
        [_Graft_BlackHole] = [("[BLHOLECHARM]", SwallowedCharms)],
        [_Graft_MadEmperor] = [("[MDEMP_BNS]", () => Percentage(MadEmperorBonus(false, adjustValue: false)))],
        [_Graft_OldOnesSigil] = [("[SIGILBNS]", () => Percentage(OldOnesSigils_RisingModifierBonus(false)))],
        [_Graft_BookOfRa] = [("[BKRAUSES]", () => BookOfRa_RescuesLeft().ToString())],
        [_Graft_MagicPotion] = [("[MGPTNSYMB]", () => Symbol_GetString(GameplayData.Powerup_MagicPotion_Symbol))],
        [_Graft_Sacrifice] =
        [
            ("[SACR_MULT]", () => Signed(Sacrifice_GetPatternMultBonus(false))),
            ("[SCR_MULT_NEXT]", () => Signed(Sacrifice_NextValue())),
        ],
    };

    private static (string, Func<string?>) JackpotTag => ("[PT_J]", () => TEXT_SPRITE_SLOT_PATTERN_JACKPOT);

    private static (string, Func<string?>) EyeTag => ("[PT_Eye]", () => TEXT_SPRITE_SLOT_PATTERN_EYE);

    private static (string, Func<string?>)[] LuckyCatValues =>
    [
        ("[K_LUCKY_CAT_REVENUE]", () => Coins(_LuckyCatBonusCoinsGet())),
        ("[COSMCAT_BNS]", () => Rounded(CosmicCat_PercentageBonus(false))),
    ];

    private static (string, Func<string?>)[] JarValues =>
        [("[YELLOW_SYMBOLS]", Symbols_GetString_YellowOnes), ("[NON_YELLOW_SYMBOLS]", Symbols_GetString_NonYellowOnes)];

    private static bool ListsSymbolsAndPatterns(Identifier charm) =>
        charm is RingBell or ConsolationPrize or LocomotiveSteam or LocomotiveDiesel or AbstractPainting or Pareidolia;

    /// <summary>Tags of the charm's own symbol become those that all texts know.</summary>
    private static (string, Func<string?>)[] Symbol(string tag) =>
        [("[S_CURRENT]", () => $"[{tag}]"), ("[S_CURRENT_BASE_VAL]", () => $"[{tag}_BASE_VALUE]")];

    private static string OfEachSymbol(BigInteger times) =>
        $"<color=yellow>{times}</color>X {SymbolsWithBaseValue_GetString(includeCoinsIcon: false)}";

    private static string Signed(long value) => value >= 1 ? $"+{value}" : value.ToString();

    private static string SwallowedCharms()
    {
        if (GameplayData.GraftLastCharm is undefined or count)
            return "Null";
        return string.Join(" - ", (GameplayData.LastSurgeryCharmsMaterials_Get() ?? []).Select(PlainName));
    }
}
