/*
 * Pairs the tags of charm texts with functions that give their replacements, and holds the helpers
 * that format those values. The functions read game state and translations when they run, not when
 * the tables are built, so a text follows the current run and language. ExpandCharm applies the
 * table of the sub kind first, then CharmTags, and CharmIconTags last; a replacement may therefore
 * hold a tag of a later table. The closing bracket keeps [S_CHERRY] from matching inside
 * [S_CHERRY_BASE_VALUE]. The signs $ and € are entries as well, so those already in the text when
 * CharmTags is applied become coin sprites too.
 */
namespace Quarnvale;

/// <remarks>Tags that charm texts share, whichever charm they speak of.</remarks>
public static partial class Strings
{
    /// <summary>What every charm text may hold.</summary>
    private static readonly (string, Func<string?>)[] CharmTags =
    [
        ("[S_CHERRY]",               () => TEXT_SPRITE_SLOT_SYMBOL_CHERRY),
        ("[S_LEMON]",                () => TEXT_SPRITE_SLOT_SYMBOL_LEMON),
        ("[S_THRISK]",               () => TEXT_SPRITE_SLOT_SYMBOL_THRISK),
        ("[S_BELL]",                 () => TEXT_SPRITE_SLOT_SYMBOL_BELL),
        ("[S_DIAMOND]",              () => TEXT_SPRITE_SLOT_SYMBOL_DIAMOND),
        ("[S_COINS]",                () => TEXT_SPRITE_SLOT_SYMBOL_COINS),
        ("[S_SEVEN]",                () => TEXT_SPRITE_SLOT_SYMBOL_SEVEN),
        ("[S_CHERRY_BASE_VALUE]",    () => BaseValue(SymbolScript.Kind.cherry)),
        ("[S_LEMON_BASE_VALUE]",     () => BaseValue(SymbolScript.Kind.lemon)),
        ("[S_THRISK_BASE_VALUE]",    () => BaseValue(SymbolScript.Kind.thrisk)),
        ("[S_BELL_BASE_VALUE]",      () => BaseValue(SymbolScript.Kind.bell)),
        ("[S_DIAMOND_BASE_VALUE]",   () => BaseValue(SymbolScript.Kind.diamond)),
        ("[S_COINS_BASE_VALUE]",     () => BaseValue(SymbolScript.Kind.coins)),
        ("[S_SEVEN_BASE_VALUE]",     () => BaseValue(SymbolScript.Kind.seven)),
        ("[PMOD_SMULT_EXPLANATION]",       () => Translation.Get("POWERUP_CHARM_MODIFIER_SYMBOLS_MULT")),
        ("[PMOD_PMULT_EXPLANATION]",       () => Translation.Get("POWERUP_CHARM_MODIFIER_PATTERN_MULT")),
        ("[PMOD_TICKET_EXPLANATION]",      () => Translation.Get("POWERUP_CHARM_MODIFIER_THRISK_TICKET")),
        ("[PMOD_OBSESSIVE_EXPLANATION]",   () => Translation.Get("POWERUP_CHARM_MODIFIER_OBSESSIVE")),
        ("[PMOD_GAMBLER_EXPLANATION]",     () => Translation.Get("POWERUP_CHARM_MODIFIER_GAMBLER")),
        ("[PMOD_SPECULATIVE_EXPLANATION]", () => Translation.Get("POWERUP_CHARM_MODIFIER_SPECULATIVE")),
        ("[PMOD_DEVIOUS_EXPLANATION]",     () => Translation.Get("POWERUP_CHARM_MODIFIER_DEVIOUS")),
        ("[CMOD_NAME_TICKET]",       () => ModifierName("olive", "POWERUP_CHARM_MODIFIER_NAME_TICKET")),
        ("[CMOD_NAME_SMULT]",        () => Colored("yellow", "POWERUP_CHARM_MODIFIER_NAME_SYMB_MULT")),
        ("[CMOD_NAME_PMULT]",        () => Colored("orange", "POWERUP_CHARM_MODIFIER_NAME_PATTERN_MULT")),
        ("[CMOD_NAME_OBSESSIVE]",    () => ModifierName("obsessive", "POWERUP_CHARM_MODIFIER_NAME_OBSESSIVE")),
        ("[CMOD_NAME_GAMBLER]",      () => ModifierName("gambler", "POWERUP_CHARM_MODIFIER_NAME_GAMBLER")),
        ("[CMOD_NAME_SPECULATIVE]",  () => ModifierName("speculative", "POWERUP_CHARM_MODIFIER_NAME_SPECULTIVE")),
        ("[CMOD_NAME_DEVIOUS]",      () => ModifierName("devious", "POWERUP_CHARM_MODIFIER_NAME_DEVIOUS")),
        ("[K_USABLE]",               () => $"{TEXT_SPRITE_RED_BUTTON} {Colored("yellow", "POWERUP_KEYWORD_BUTTON_TRIGGERED")}"),
        ("[K_SINGLE_USE]",           () => Colored("yellow", "POWERUP_KEYWORD_SINGLE_USE")),
        ("[K_CONSUMABLE]",           () => Colored("yellow", "POWERUP_KEYWORD_CONSUMABLE")),
        ("[K_TRIGGERS_AT_PURCHASE]", () => Colored("yellow", "POWERUP_KEYWORD_TRIGGERS_AT_PURCHASE")),
        ("[K_INTEREST_REVENUE]",     () => Interest(1)),
        ("[K_RANDOM_ACTIVATION]",    () => Colored("yellow", "POWERUP_KEYWORD_RANDOM_ACTIVATION")),
        ("[K_LUCK]",                 () => Colored("green", "POWERUP_KEYWORD_LUCK")),
        ("[K_S_MULT]",               () => Colored("yellow", "POWERUP_KEYWORD_SYMBOLS_MULTIPLIER")),
        ("[K_P_MULT]",               () => Colored("orange", "POWERUP_KEYWORD_PATTERN_MULTIPLIER")),
        ("$",                        () => TEXT_SPRITE_COIN_SYMBOL_WHITE_64),
        ("€",                        () => TEXT_SPRITE_COIN_SYMBOL_ORANGE_64),
        ("[C_TICKET]",               () => TEXT_SPRITE_THRISK_TICKET),
        ("[C_TICKETS_X_ROUND]",      () => GameplayData.ThriskTickets_BonusRoundsLeft_Get().ToString()),
        ("[INTEREST_REV]",           () => Interest(1)),
        ("[2X_INTEREST_REV]",        () => Interest(2)),
        ("[3X_INTEREST_REV]",        () => Interest(3)),
        ("[K_TAROT_REWARD]",         () => PowerupScript.TarotDeckRewardGet(false).ToStringSmart()),
        ("[PENTACLE_BONUS]",         () => PowerupScript.PentacleBonusGet(false).ToString()),
    ];

    /// <summary>
    /// Tags that ExpandCharm replaces for one sub kind only. A kind without an entry counts as an
    /// empty list there, and an entry for a kind that has its own case in that switch would not be
    /// read. The skeleton entry shows just the part above 100: a percentage of 125 is written as
    /// 25. The hole entries go through Kept, so an empty hole gets a grey note instead of a name.
    /// The hourglass entry names the multiplier with the smaller bonus, and symbols on a tie, as a
    /// tag that CharmTags resolves afterwards.
    /// </summary>
    private static readonly Dictionary<SanitizationSubKind, (string, Func<string?>)[]> SubKindTags = new()
    {
        [SanitizationSubKind.powerup_Skeleton] =
        [
            ("[K_SK_DEBT_INCREASE]",   () => (PowerupScript.SkeletonPiecesDebtIncreasePercentage() - 100).ToString()),
            ("[K_ONTO_SLOT]",          () => Colored("yellow", "POWERUP_KEYWORD_GO_ONTO_SLOT")),
            ("[K_CANNOT_DISCARD]",     () => Colored("yellow", "POWERUP_KEYWORD_CANNOT_DISCARD")),
        ],
        [SanitizationSubKind.powerup_GrandmasPurse] =
        [
            ("[GR_PURSE_INT]",         () => PowerupScript.GrandmasPurse_ExtraInterestGet(false).ToString()),
        ],
        [SanitizationSubKind.powerup_Hole] =
        [
            ("[K_HOLE_CIRCLE_CHARM]",  () => Kept(PlainName(GameplayData.PowerupHoleCircle_CharmGet()))),
            ("[K_HOLE_ROMBOID_CHARM]", () => Kept(PlainName(GameplayData.PowerupHoleRomboid_CharmGet()))),
            ("[K_HOLE_CROSS_CHARM]",   () => Kept(AbilityName(GameplayData.PowerupHoleCross_AbilityGet()))),
        ],
        [SanitizationSubKind.powerup_Hourglass] =
        [
            ("[K_HOURGLASS_S]",        () => PowerupScript.Hourglass_SymbolsMultiplierBonusGet(false).ToString()),
            ("[K_HOURGLASS_P]",        () => PowerupScript.Hourglass_PatternsMultiplierBonusGet(false).ToString()),
            ("[K_HOURGLASS_WHICH]",    HourglassMultiplier),
        ],
        [SanitizationSubKind.powerup_SpicyPeppers] =
        [
            ("[RP_ACTIVATIONS]",       () => PowerupScript.RedPepper_ActivationsLeft().ToString()),
            ("[GP_ACTIVATIONS]",       () => PowerupScript.GreenPepper_ActivationsLeft().ToString()),
            ("[GOLDE_P_LUCK]",         () => GameplayData.Powerup_GoldenPepper_LuckBonusGet().ToString()),
            ("[ROTT_P_LUCK]",          () => GameplayData.Powerup_RottenPepper_LuckBonusGet().ToString()),
            ("[BELL_P_LUCK]",          () => GameplayData.Powerup_BellPepper_LuckBonusGet().ToString()),
        ],
        [SanitizationSubKind.powerup_Baphomet] =
        [
            ("[PT_T]",                 () => TEXT_SPRITE_SLOT_PATTERN_TRIANGLE),
            ("[PT_TU]",                () => TEXT_SPRITE_SLOT_PATTERN_TRIANGLE_UPSIDEDOWN),
        ],
    };

    /// <summary>
    /// Used for the symbol modifier sub kind, ahead of the symbol and pattern lists, so symbol tags
    /// inside an inserted explanation are still reached by the later steps. Explanation looks at
    /// the open screen when its entry runs, so the same tag can come out in different sizes. The
    /// instant reward goes by two names here: [SMOD_IREWARD_EXPLANATION] for its explanation,
    /// [SMOD_REVENUE] for its sprite. The rewards for revenue and revenge are amounts of coins and
    /// get the coin sprite from Coins; the quantities for multiplier and interest are bare numbers.
    /// </summary>
    private static readonly (string, Func<string?>)[] SymbolModifierTags =
    [
        ("[SMOD_IREWARD_EXPLANATION]",    () => Explanation("POWERUP_EXPLANATION_SYMBOL_MODIFIER_INSTANT_REWARD")),
        ("[SMOD_TICKET_EXPLANATION]",     () => Explanation("POWERUP_EXPLANATION_SYMBOL_MODIFIER_TICKET")),
        ("[SMOD_GOLD_EXPLANATION]",       () => Explanation("POWERUP_EXPLANATION_SYMBOL_MODIFIER_GOLDEN")),
        ("[SMOD_GOLD_EXPLANATION_ALL]",   () => Explanation("POWERUP_EXPLANATION_SYMBOL_MODIFIER_GOLDEN_ALL")),
        ("[SMOD_REPETITION_EXPLANATION]", () => Explanation("POWERUP_EXPLANATION_SYMBOL_MODIFIER_REPETITION")),
        ("[SMOD_BATTERY_EXPLANATION]",    () => Explanation("POWERUP_EXPLANATION_SYMBOL_MODIFIER_BATTERY")),
        ("[SMOD_CHAIN_EXPLANATION]",      () => Explanation("POWERUP_EXPLANATION_SYMBOL_MODIFIER_CHAIN")),
        ("[SMOD_REVENGE_EXPLANATION]",    () => Explanation("POWERUP_EXPLANATION_SYMBOL_MODIFIER_REVENGE")),
        ("[SMOD_SMULT_EXPLANATION]",      () => Explanation("POWERUP_EXPLANATION_SYMBOL_MODIFIER_SMULT")),
        ("[SMOD_INTEREST_EXPLANATION]",   () => Explanation("POWERUP_EXPLANATION_SYMBOL_MODIFIER_INTEREST")),
        ("[SMOD_COPY_EXPLANATION]",       () => Explanation("POWERUP_EXPLANATION_SYMBOL_MODIFIER_COPY")),
        ("[SMOD_REVENUE]",         () => TEXT_SYMBOL_MODIFIER_INSTANT_REWARD),
        ("[SMOD_REVENUE_REWARD]",  () => Coins(SymbolScript.ModifierInstantReward_GetAmmount())),
        ("[SMOD_TICKET]",          () => TEXT_SYMBOL_MODIFIER_TICKET),
        ("[SMOD_GOLD]",            () => TEXT_SYMBOL_MODIFIER_GOLDEN),
        ("[SMOD_REPETITION]",      () => TEXT_SYMBOL_MODIFIER_REPETITION),
        ("[SMOD_BATTERY]",         () => TEXT_SYMBOL_MODIFIER_BATTERY),
        ("[SMOD_CHAIN]",           () => TEXT_SYMBOL_MODIFIER_CHAIN),
        ("[SMOD_REVENGE]",         () => TEXT_SYMBOL_MODIFIER_REVENGE),
        ("[SMOD_REVENGE_REWARD]",  () => Coins(GameplayData.SymbolModifier_Revenge_CoinsRewardGet())),
        ("[SMOD_SMULT]",           () => TEXT_SYMBOL_MODIFIER_SMULT),
        ("[SMOD_SMULT_REWARD]",    () => GameplayData.SymbolModifier_SMult_Quantity.ToString()),
        ("[SMOD_INTEREST]",        () => TEXT_SYMBOL_MODIFIER_INTERESTS),
        ("[SMOD_INTEREST_REWARD]", () => GameplayData.SymbolModifier_Interest_Quantity.ToString()),
        ("[SMOD_COPY]",            () => TEXT_SYMBOL_MODIFIER_COPY),
    ];

    /// <summary>After the lists of symbols and patterns.</summary>
    private static readonly (string, Func<string?>)[] SymbolModifierChanceTags =
    [
        ("[MIDA_%]",               () => Percentage(PowerupScript.GoldenKingMida_GetModChance(false))),
        ("[DEALER_%]",             () => Percentage(PowerupScript.Dealer_GetModChance(false))),
        ("[CAPIT_%]",              () => Percentage(PowerupScript.Capitalist_GetModChance(false))),
        ("[PTRAINER_LEFT]",        () => Percentage(PowerupScript.PuppetPersonalTrainer_BonusGet(false))),
        ("[ELETRCN_LEFT]",         () => Percentage(PowerupScript.PuppetEletrician_BonusGet(false))),
        ("[FTELLER_LEFT]",         () => Percentage(PowerupScript.PuppetFortuneTeller_BonusGet(false))),
    ];

    /// <summary>
    /// Applied last in ExpandCharm, after the red button texts are in, so that an icon tag inside
    /// one of those explanations is replaced as well.
    /// </summary>
    private static readonly (string, Func<string?>)[] CharmIconTags =
    [
        ("[RED_BUTTON_ICO]",         () => TEXT_SPRITE_RED_BUTTON),
        ("[INFINITE_ICO]",           () => TEXT_SPRITE_INFINITE),
        ("[CHARGE_ICO]",             () => TEXT_SPRITE_CHARGE),
    ];

    /// <summary>
    /// Joins the number in its default format to the sprite, without the ToStringSmart that Coins
    /// applies, so the two can write the same amount differently.
    /// </summary>
    private static string BaseValue(SymbolScript.Kind kind) =>
        GameplayData.Symbol_CoinsValue_GetBasic(kind) + TEXT_SPRITE_COIN_SYMBOL_ORANGE_32;

    /// <summary>
    /// Takes the opening tag from Colors by name, which allows names such as "obsessive" that
    /// belong to this game. The closing tag is added here, so the looked-up string must only open
    /// the color.
    /// </summary>
    private static string ModifierName(string namedColor, string key) =>
        $"{Colors.GetColorRichTextString(namedColor)}{Translation.Get(key)}</color>";

    /// <summary>
    /// Multiplies before formatting: with a hypothetical interest of 7, [3X_INTEREST_REV] shows 21
    /// and the coin sprite.
    /// </summary>
    private static string Interest(int times) => Coins(GameplayData.InterestEarnedHypotetically() * times);

    /// <summary>
    /// The sprite follows whatever the amount is, zero included, so texts that use such a tag need
    /// no coin sign of their own.
    /// </summary>
    internal static string Coins(BigInteger coins) => coins.ToStringSmart() + TEXT_SPRITE_COIN_SYMBOL_ORANGE_32;

    /// <summary>
    /// Turns a fraction into whole percent without a percent sign, which the text has to supply:
    /// 0.25 gives "25". A value that is already in percent belongs in Rounded instead, or it would
    /// come out a hundred times too large.
    /// </summary>
    internal static string Percentage(float part) => Rounded(part * 100);

    /// <summary>
    /// Halves go to the even neighbor, as MathF.Round does by default: 2.5 gives "2" and 3.5 gives
    /// "4". The cast to long makes large values print as plain digits instead of with an exponent.
    /// </summary>
    internal static string Rounded(float value) => ((long)MathF.Round(value)).ToString();

    /// <summary>What a hole holds.</summary>
    internal static string Kept(string? name) => name is null
        ? $"<color=grey>{Translation.Get("POWERUP_KEYWORD_NOTHING_YET")}</color>"
        : $"<color=yellow>{name}</color>";

    /// <summary>
    /// Null means that no charm is set, and Kept turns it into the note for an empty hole. A charm
    /// that is set but can't be found, or has no name, gives an empty string instead, so that it
    /// isn't reported as nothing. Callers that join names must expect both results.
    /// </summary>
    internal static string? PlainName(PowerupScript.Identifier identifier) => identifier == PowerupScript.Identifier.undefined
        ? null
        : PowerupScript.GetPowerup_Quick(identifier)?.NameGet(includeModTag: false, includeGraftIcon: false, sanitize: false) ?? "";

    /// <summary>
    /// Keeps the same rule as PlainName for abilities: null only for undefined, an empty string
    /// when a set ability has no translated name.
    /// </summary>
    private static string? AbilityName(AbilityScript.Identifier identifier) =>
        identifier == AbilityScript.Identifier.undefined ? null : AbilityScript.NameGetTranslated(identifier) ?? "";

    /// <summary>A tag that is expanded later.</summary>
    private static string HourglassMultiplier() =>
        PowerupScript.Hourglass_SymbolsMultiplierBonusGet(false) > PowerupScript.Hourglass_PatternsMultiplierBonusGet(false)
            ? "[K_P_MULT]"
            : "[K_S_MULT]";
}
