using System.Text;

namespace Quarnvale;

/// <summary>Tags of charm, card and ability texts. Charm values are those of one chosen charm.</summary>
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
    ];

    private static readonly (string, Func<string?>)[] CharmIconTags =
    [
        ("[RED_BUTTON_ICO]",         () => TEXT_SPRITE_RED_BUTTON),
        ("[INFINITE_ICO]",           () => TEXT_SPRITE_INFINITE),
        ("[CHARGE_ICO]",             () => TEXT_SPRITE_CHARGE),
    ];

    private static void ExpandCharm(StringBuilder text, SanitizationSubKind subKind)
    {
        temporaryInspectedPowerup = null;
        switch (subKind)
        {
            case SanitizationSubKind.powerup_ShowAllSymbolsAndPatternsValues:
            case SanitizationSubKind.powerup_SymbolModifier:
                SymbolsAndPatternsReplaceAll(text);
                break;
            case SanitizationSubKind.powerup_ShowPatternsValues:
                PatternReplaceTagAll(text);
                PatternReplaceBaseValueAll(text);
                break;
            case SanitizationSubKind.powerup_Baphomet:
                PatternReplaceTag(text, PatternScript.Kind.triangle);
                PatternReplaceTag(text, PatternScript.Kind.triangleInverted);
                break;
        }
        Expand(text, CharmTags);
        Expand(text, CharmIconTags);
    }

    private static string BaseValue(SymbolScript.Kind kind) =>
        GameplayData.Symbol_CoinsValue_GetBasic(kind) + TEXT_SPRITE_COIN_SYMBOL_ORANGE_32;

    private static string ModifierName(string namedColor, string key) =>
        $"{Colors.GetColorRichTextString(namedColor)}{Translation.Get(key)}</color>";

    private static string Interest(int times) =>
        (GameplayData.InterestEarnedHypotetically() * times).ToStringSmart() + TEXT_SPRITE_COIN_SYMBOL_ORANGE_32;
}
