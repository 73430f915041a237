/*
 * Keeps the sprite markup that texts embed and finds the right markup for a rarity, symbol or
 * pattern. Rarities is indexed directly by the number of the enum value, while Patterns is
 * searched by kind and also supplies the tags that the list builders replace. FindSymbol and
 * FindPattern answer null for a miss and log nothing; the public methods around them log it and
 * choose the fallback. A new pattern needs a row in Patterns, a new symbol an arm in FindSymbol,
 * and a new rarity a row at the position of its number.
 */
namespace Quarnvale;

/// <remarks>Pictures inside texts.</remarks>
public static partial class Strings
{
    /// <summary>
    /// Follows amounts of coins in symbol values, debts and bets. Like the other constants here it
    /// is copied by the compiler into the code that uses it, so a change reaches another assembly
    /// only when that is rebuilt.
    /// </summary>
    public const string TEXT_SPRITE_COIN_SYMBOL_ORANGE_32 = "<sprite name=\"CoinSymbolOrange32\">";
    /// <summary>
    /// Replaces the € sign in texts and ends the debt reward.
    /// </summary>
    public const string TEXT_SPRITE_COIN_SYMBOL_ORANGE_64 = "<sprite name=\"CoinSymbolOrange64\">";
    public const string TEXT_SPRITE_COIN_SYMBOL_WHITE_32 = "<sprite name=\"CoinSymbolWhite32\">";
    /// <summary>
    /// Replaces the $ sign in texts.
    /// </summary>
    public const string TEXT_SPRITE_COIN_SYMBOL_WHITE_64 = "<sprite name=\"CoinSymbolWhite64\">";

    public const string TEXT_SPRITE_COIN_32 = "<sprite name=\"Coin32\">";
    public const string TEXT_SPRITE_COIN_WHITE_32 = "<sprite name=\"CoinWhite32\">";
    public const string TEXT_SPRITE_COIN_64 = "<sprite name=\"Coin64\">";

    /// <summary>
    /// Stands for [C_TICKET] and follows ticket amounts, both in the phone's reroll price and in
    /// the bonuses for bets.
    /// </summary>
    public const string TEXT_SPRITE_THRISK_TICKET = "<sprite name=\"ThriskTicket\">";
    public const string TEXT_SPRITE_THRISK_TICKET_SATURATED = "<sprite name=\"ThriskTicketSaturated\">";

    public const string TEXT_SPRITE_SKULL_ORANGE_32 = "<sprite name=\"SkullSymbolOrange32\">";
    /// <summary>
    /// Stands for [SKULL] in the general table and in both menu tables, so a change here shows in
    /// all three.
    /// </summary>
    public const string TEXT_SPRITE_SKULL_ORANGE_64 = "<sprite name=\"SkullSymbolOrange64\">";
    public const string TEXT_SPRITE_SKULL_WHITE_32 = "<sprite name=\"SkullSymbolWhite32\">";
    public const string TEXT_SPRITE_SKULL_WHITE_64 = "<sprite name=\"SkullSymbolWhite64\">";

    /// <summary>
    /// The sprite's own name carries no size, unlike the name of the constant.
    /// </summary>
    public const string TEXT_SPRITE_FINGER_POINTER_ORANGE_32 = "<sprite name=\"FingerPointerOrange\">";

    /// <summary>
    /// Reached through two tags, @ and [SPINS_SYMBOL_32].
    /// </summary>
    public const string TEXT_SPRITE_SPIN_SYMBOL_32 = "<sprite name=\"SpinSymbol32\">";

    public const string TEXT_SPRITE_PEPPER_VERTICAL = "<sprite name=\"PepperVertical\">";
    /// <summary>
    /// This sprite name contains a space, so the quotes around it have to stay.
    /// </summary>
    public const string TEXT_SPRITE_HORSE_SHOE = "<sprite name=\"Horse Shoe\">";

    public const string TEXT_SPRITE_RED_BUTTON = "<sprite name=\"RedButton\">";
    public const string TEXT_SPRITE_CHARGE = "<sprite name=\"Charge\">";
    public const string TEXT_SPRITE_INFINITE = "<sprite name=\"Infinite\">";
    public const string TEXT_SPRITE_BATTERY_RECHARING = "<sprite name=\"BatteryRecharging\">";

    /// <summary>
    /// Parts of a battery bar. Red exists for the begin and end parts only, green for the charge
    /// part only, and the big size for the green charge and the empty part, so not every
    /// combination has a sprite.
    /// </summary>
    public const string TEXT_SPRITE_BATTERY_BAR_BEGIN = "<sprite name=\"BS_Init\">";
    public const string TEXT_SPRITE_BATTERY_BAR_BEGIN_RED = "<sprite name=\"BS_InitRed\">";
    public const string TEXT_SPRITE_BATTERY_BAR_BAR = "<sprite name=\"BS_Charge\">";
    public const string TEXT_SPRITE_BATTERY_BAR_BAR_GREEN = "<sprite name=\"BS_ChargeGreen\">";
    public const string TEXT_SPRITE_BATTERY_BAR_BAR_GREEN_BIG = "<sprite name=\"BS_ChargeBigGreen\">";
    public const string TEXT_SPRITE_BATTERY_BAR_EMPTY = "<sprite name=\"BS_Empty\">";
    public const string TEXT_SPRITE_BATTERY_BAR_EMPTY_BIG = "<sprite name=\"BS_EmptyBig\">";
    public const string TEXT_SPRITE_BATTERY_BAR_END = "<sprite name=\"BS_End\">";
    public const string TEXT_SPRITE_BATTERY_BAR_END_RED = "<sprite name=\"BS_EndRed\">";

    public const string TEXT_SPRITE_BIG_EYE = "<sprite name=\"BigEye\">";

    /// <summary>
    /// These four fill Rarities from index 0 to 3. Mild is also the fallback for an unknown rarity.
    /// </summary>
    public const string TEXT_RARITY_MILD = "<sprite name=\"Rarity_Mild\">";
    public const string TEXT_RARITY_SPICY = "<sprite name=\"Rarity_Spicy\">";
    public const string TEXT_RARITY_HOT = "<sprite name=\"Rarity_Hot\">";
    public const string TEXT_RARITY_HELL = "<sprite name=\"Rarity_Hell\">";

    /// <summary>
    /// Some sprite names in this group are shorter than the constants' names: SMULT uses ModMult
    /// and INTERESTS uses ModInt. Search for both forms when tracing a sprite.
    /// </summary>
    public const string TEXT_SYMBOL_MODIFIER_INSTANT_REWARD = "<sprite name=\"ModInstantReward\">";
    public const string TEXT_SYMBOL_MODIFIER_TICKET = "<sprite name=\"ModTicket\">";
    public const string TEXT_SYMBOL_MODIFIER_GOLDEN = "<sprite name=\"ModGold\">";
    public const string TEXT_SYMBOL_MODIFIER_REPETITION = "<sprite name=\"ModRepetition\">";
    public const string TEXT_SYMBOL_MODIFIER_BATTERY = "<sprite name=\"ModBattery\">";
    public const string TEXT_SYMBOL_MODIFIER_CHAIN = "<sprite name=\"ModChain\">";
    public const string TEXT_SYMBOL_MODIFIER_REVENGE = "<sprite name=\"ModRevenge\">";
    public const string TEXT_SYMBOL_MODIFIER_SMULT = "<sprite name=\"ModMult\">";
    public const string TEXT_SYMBOL_MODIFIER_INTERESTS = "<sprite name=\"ModInt\">";
    public const string TEXT_SYMBOL_MODIFIER_COPY = "<sprite name=\"ModCopy\">";

    public const string TEXT_SYMBOL_CARD_VICTORY = "<sprite name=\"CardSymb_Victory\">";
    public const string TEXT_SYMBOL_CARD_COPIES = "<sprite name=\"CardSymb_Copies\">";

    public const string TEXT_SYMBOL_LANGUAGES_ICON = "<sprite name=\"LanguagesIcon\">";
    public const string TEXT_SYMBOL_RED_LOCK = "<sprite name=\"RedLock\">";
    public const string TEXT_SYMBOL_TWITCH_POLL = "<sprite name=\"TwitchPoll\">";

    public const string TEXT_SYMBOL_BONE_FULL = "<sprite name=\"BoneFull\">";
    public const string TEXT_SYMBOL_BONE_EMPTY = "<sprite name=\"BoneEmpty\">";
    public const string TEXT_SYMBOL_TAP = "<sprite name=\"Tap\">";
    public const string TEXT_SYMBOL_SLOT_WARNING = "<sprite name=\"SlotWarning\">";
    public const string TEXT_SYMBOL_MEMORY_CARD = "<sprite name=\"MemoryCard\">";
    public const string TEXT_SYMBOL_GRAFT = "<sprite name=\"GraftSymb\">";

    /// <summary>
    /// One sprite for each symbol that FindSymbol knows. Six and nine have none, so code that
    /// builds lists has to pass over them or accept a logged error.
    /// </summary>
    public const string TEXT_SPRITE_SLOT_SYMBOL_CHERRY = "<sprite name=\"S_Cherry\">";
    public const string TEXT_SPRITE_SLOT_SYMBOL_LEMON = "<sprite name=\"S_Lemon\">";
    public const string TEXT_SPRITE_SLOT_SYMBOL_THRISK = "<sprite name=\"S_Thrisk\">";
    public const string TEXT_SPRITE_SLOT_SYMBOL_BELL = "<sprite name=\"S_Bell\">";
    public const string TEXT_SPRITE_SLOT_SYMBOL_DIAMOND = "<sprite name=\"S_Diamond\">";
    public const string TEXT_SPRITE_SLOT_SYMBOL_COINS = "<sprite name=\"S_Coins\">";
    public const string TEXT_SPRITE_SLOT_SYMBOL_SEVEN = "<sprite name=\"S_Seven\">";

    /// <summary>
    /// Has no row in Patterns, so neither a pattern tag nor a lookup by kind leads to it.
    /// </summary>
    public const string TEXT_SPRITE_SLOT_PATTERN_1 = "<sprite name=\"Pt1\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_2_HOR = "<sprite name=\"Pt2H\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_3_HOR = "<sprite name=\"Pt3H\">";
    /// <summary>
    /// Reached by kind and through the lists, but not by a sprite tag, since its row in Patterns
    /// has null there.
    /// </summary>
    public const string TEXT_SPRITE_SLOT_PATTERN_4_HOR = "<sprite name=\"Pt4H\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_5_HOR = "<sprite name=\"Pt5H\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_2_VER = "<sprite name=\"Pt2V\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_3_VER = "<sprite name=\"Pt3V\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_2_DIAG = "<sprite name=\"Pt2D\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_3_DIAG = "<sprite name=\"Pt3D\">";

    public const string TEXT_SPRITE_SLOT_PATTERN_PYRAMID = "<sprite name=\"PtP\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_PYRAMID_UPSIDEDOWN = "<sprite name=\"PtPU\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_TRIANGLE = "<sprite name=\"PtT\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_TRIANGLE_UPSIDEDOWN = "<sprite name=\"PtTU\">";
    /// <summary>
    /// The snakes and the eye have sprite tags in mixed case, such as [PT_SnkUpDown], but value
    /// tags in capitals, such as [PT_SNKUPDOWN_BASE_VALUE]. StringBuilder.Replace is case
    /// sensitive, so texts must spell each one exactly.
    /// </summary>
    public const string TEXT_SPRITE_SLOT_PATTERN_SNAKE_UP_DOWN = "<sprite name=\"PtSnkUpDown\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_SNAKE_DOWN_UP = "<sprite name=\"PtSnkDownUp\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_EYE = "<sprite name=\"PtEye\">";
    public const string TEXT_SPRITE_SLOT_PATTERN_JACKPOT = "<sprite name=\"PtJ\">";

    /// <summary>
    /// Replaces the # sign in texts.
    /// </summary>
    public const string TEXT_SPRITE_DICE = "<sprite name=\"Dice\">";

    /// <summary>In the order of <see cref="PowerupScript.PublicRarity"/>.</summary>
    private static readonly (string Sprite, string NameKey)[] Rarities =
    [
        (TEXT_RARITY_MILD,  "RARITY_POSTER_LEVEL_0"),
        (TEXT_RARITY_SPICY, "RARITY_POSTER_LEVEL_1"),
        (TEXT_RARITY_HOT,   "RARITY_POSTER_LEVEL_2"),
        (TEXT_RARITY_HELL,  "RARITY_POSTER_LEVEL_3"),
    ];

    /// <summary>In the order in which texts are searched for them. Four in a row has a tag for its value only.</summary>
    private static readonly PatternText[] Patterns =
    [
        new(PatternScript.Kind.horizontal2,      TEXT_SPRITE_SLOT_PATTERN_2_HOR,               "[PT_2H]",        "[PT_2H_BASE_VALUE]"),
        new(PatternScript.Kind.horizontal3,      TEXT_SPRITE_SLOT_PATTERN_3_HOR,               "[PT_3H]",        "[PT_3H_BASE_VALUE]"),
        new(PatternScript.Kind.horizontal4,      TEXT_SPRITE_SLOT_PATTERN_4_HOR,               null,             "[PT_4H_BASE_VALUE]"),
        new(PatternScript.Kind.horizontal5,      TEXT_SPRITE_SLOT_PATTERN_5_HOR,               "[PT_5H]",        "[PT_5H_BASE_VALUE]"),
        new(PatternScript.Kind.vertical2,        TEXT_SPRITE_SLOT_PATTERN_2_VER,               "[PT_2V]",        "[PT_2V_BASE_VALUE]"),
        new(PatternScript.Kind.vertical3,        TEXT_SPRITE_SLOT_PATTERN_3_VER,               "[PT_3V]",        "[PT_3V_BASE_VALUE]"),
        new(PatternScript.Kind.diagonal2,        TEXT_SPRITE_SLOT_PATTERN_2_DIAG,              "[PT_2D]",        "[PT_2D_BASE_VALUE]"),
        new(PatternScript.Kind.diagonal3,        TEXT_SPRITE_SLOT_PATTERN_3_DIAG,              "[PT_3D]",        "[PT_3D_BASE_VALUE]"),
        new(PatternScript.Kind.pyramid,          TEXT_SPRITE_SLOT_PATTERN_PYRAMID,             "[PT_P]",         "[PT_P_BASE_VALUE]"),
        new(PatternScript.Kind.pyramidInverted,  TEXT_SPRITE_SLOT_PATTERN_PYRAMID_UPSIDEDOWN,  "[PT_PU]",        "[PT_PU_BASE_VALUE]"),
        new(PatternScript.Kind.triangle,         TEXT_SPRITE_SLOT_PATTERN_TRIANGLE,            "[PT_T]",         "[PT_T_BASE_VALUE]"),
        new(PatternScript.Kind.triangleInverted, TEXT_SPRITE_SLOT_PATTERN_TRIANGLE_UPSIDEDOWN, "[PT_TU]",        "[PT_TU_BASE_VALUE]"),
        new(PatternScript.Kind.snakeUpDown,      TEXT_SPRITE_SLOT_PATTERN_SNAKE_UP_DOWN,       "[PT_SnkUpDown]", "[PT_SNKUPDOWN_BASE_VALUE]"),
        new(PatternScript.Kind.snakeDownUp,      TEXT_SPRITE_SLOT_PATTERN_SNAKE_DOWN_UP,       "[PT_SnkDownUp]", "[PT_SNKDOWNUP_BASE_VALUE]"),
        new(PatternScript.Kind.eye,              TEXT_SPRITE_SLOT_PATTERN_EYE,                 "[PT_Eye]",       "[PT_EYE_BASE_VALUE]"),
        new(PatternScript.Kind.jackpot,          TEXT_SPRITE_SLOT_PATTERN_JACKPOT,             "[PT_J]",         "[PT_J_BASE_VALUE]"),
    ];

    /// <summary>The sign of the game service; empty without one.</summary>
    public static string TEXT_SYMBOL_SOCIAL_SERVICE => PlatformAPI.ApiKindGet() switch
    {
        PlatformAPI.ApiKind.GooglePlay => "<sprite name=\"PlayServices\">",
        PlatformAPI.ApiKind.AppleStore => "<sprite name=\"GameCenter\">",
        _ => "",
    };

    /// <summary>
    /// Reads the row whose index equals the number of the rarity, so a reordered enum or table
    /// would silently give the wrong sprite.
    /// </summary>
    public static string GetPowerupRarity_SpriteString(PowerupScript.PublicRarity pubRarity)
    {
        // The cast lets one comparison guard both ends: -1 becomes 4294967295 and fails just as 4
        // does, while 0 to 3 pass.
        if ((uint)pubRarity < Rarities.Length)
            return Rarities[(int)pubRarity].Sprite;
        Log.Error($"GetPowerupRarityString() - Unknown rarity for rarity: {pubRarity}");
        // Callers still get a sprite to draw, rather than null or an exception.
        return TEXT_RARITY_MILD;
    }

    /// <summary>
    /// Leaves the range check and the fallback to the overload that takes the rarity itself.
    /// </summary>
    public static string GetPowerupRarity_SpriteString(PowerupScript powerup) => GetPowerupRarity_SpriteString(powerup.RarityPublicGet());

    /// <summary>The translated name, not the key.</summary>
    public static string GetPowerupRarity_StringKey(PowerupScript.PublicRarity pubRarity)
    {
        // The table holds keys and not names, so the name is translated anew on each call and a
        // static table does not tie it to one language.
        if ((uint)pubRarity < Rarities.Length)
            return Translation.Get(Rarities[(int)pubRarity].NameKey);
        Log.Error($"GetPowerupRarityString() - Unknown rarity: {pubRarity}");
        // Row 0 is mild, the same fallback as for the sprite, so picture and name agree for an
        // unknown rarity.
        return Translation.Get(Rarities[0].NameKey);
    }

    public static string GetPowerupRarity_StringKey(PowerupScript powerup) => GetPowerupRarity_StringKey(powerup.RarityPublicGet());

    /// <returns>"!" for what has no picture.</returns>
    public static string GetSpriteString_SlotMachineSymbol(SymbolScript.Kind kind)
    {
        // Matches anything but null, so only kinds without an arm in FindSymbol go on to the log.
        if (FindSymbol(kind) is { } sprite)
            return sprite;
        Log.Error($"GetSpriteString_SlotMachineSymbol() - Unknown symbol kind: {kind}");
        // Leaves a visible mark in the text, where Symbol_GetString would leave nothing.
        return "!";
    }

    /// <inheritdoc cref="GetSpriteString_SlotMachineSymbol"/>
    public static string GetSpriteString_SlotMachinePattern(PatternScript.Kind kind)
    {
        // Finds horizontal4 as well: its null Tag does not matter here, because Sprite is set in
        // each row.
        if (FindPattern(kind) is { } pattern)
            return pattern.Sprite;
        Log.Error($"GetSpriteString_SlotMachinePattern() - Unknown pattern kind: {kind}");
        return "!";
    }

    /// <returns>Nothing for six, nine and what is no symbol.</returns>
    public static string? Symbol_GetString(SymbolScript.Kind symbolKind)
    {
        // The same lookup as in GetSpriteString_SlotMachineSymbol; the two differ in what a miss
        // logs and returns.
        if (FindSymbol(symbolKind) is { } sprite)
            return sprite;
        Log.Error($"sprite string for symbol{symbolKind}is not defined");
        // Appending or interpolating null adds no characters, so the list builders need no check
        // of their own.
        return null;
    }

    /// <summary>
    /// Stays silent on a miss so that each caller can choose its own message and fallback. The last
    /// arm takes in six, nine, undefined, count and any number outside the enum.
    /// </summary>
    private static string? FindSymbol(SymbolScript.Kind kind) => kind switch
    {
        SymbolScript.Kind.lemon => TEXT_SPRITE_SLOT_SYMBOL_LEMON,
        SymbolScript.Kind.cherry => TEXT_SPRITE_SLOT_SYMBOL_CHERRY,
        SymbolScript.Kind.thrisk => TEXT_SPRITE_SLOT_SYMBOL_THRISK,
        SymbolScript.Kind.bell => TEXT_SPRITE_SLOT_SYMBOL_BELL,
        SymbolScript.Kind.diamond => TEXT_SPRITE_SLOT_SYMBOL_DIAMOND,
        SymbolScript.Kind.coins => TEXT_SPRITE_SLOT_SYMBOL_COINS,
        SymbolScript.Kind.seven => TEXT_SPRITE_SLOT_SYMBOL_SEVEN,
        _ => null,
    };

    /// <summary>
    /// Goes through the rows from the top and returns the first match. Kind therefore has to be
    /// unique in Patterns, since a second row of the same kind would never be returned.
    /// </summary>
    private static PatternText? FindPattern(PatternScript.Kind kind)
    {
        foreach (var pattern in Patterns)
            if (pattern.Kind == kind)
                return pattern;
        // Callers test for this null before they touch the row, and log the unknown kind
        // themselves.
        return null;
    }

    /// <summary>
    /// As a class it can be null, which is how FindPattern reports a miss. Tag may be null for a
    /// pattern without a sprite tag, but Sprite and ValueTag must be filled, because callers use
    /// them without a check.
    /// </summary>
    private sealed record PatternText(PatternScript.Kind Kind, string Sprite, string? Tag, string ValueTag);
}
