/*
 * Builds the strings that players read about a charm: name, description, modifier, unlock mission
 * and charge bar. The usual path is a key looked up by Translation.Get, then Sanitize, which also
 * gets a sub-kind chosen from the charm's family or identifier; icons, gaps, rarity and cost are
 * added around the result. A missing key is logged and gives null, so callers must expect that,
 * while a modifier without traits is logged and gives an empty text. Tags and goals are read from
 * the charm's row in RowOf.
 */
using System.Globalization;
using static Quarnvale.Strings;

namespace Quarnvale;

/// <remarks>What is written of a charm.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>
    /// Looked up before the identifier: a family listed here decides the sub-kind for all its
    /// charms, and the switch in _GetPowerupStringSanitizationSubKind counts only for the other
    /// families.
    /// </summary>
    private static readonly Dictionary<Archetype, SanitizationSubKind> TagsOfFamilies = new()
    {
        [Archetype.spicyPeppers] = SanitizationSubKind.powerup_SpicyPeppers,
        [Archetype.generalModifierCharm] = SanitizationSubKind.powerup_SymbolModifier,
        [Archetype.commonModPuppets] = SanitizationSubKind.powerup_SymbolModifier,
        [Archetype.goldenSymbols] = SanitizationSubKind.powerup_SymbolModifier,
        [Archetype.boardgameC] = SanitizationSubKind.powerup_SymbolModifier,
        [Archetype.boardgameM] = SanitizationSubKind.powerup_SymbolModifier,
        [Archetype.evil666] = SanitizationSubKind.powerup_SymbolModifier,
        [Archetype.skeleton] = SanitizationSubKind.powerup_Skeleton,
    };

    /// <summary>
    /// The text sits behind a function, so it is read when that is called and not when the pair is
    /// made.
    /// </summary>
    private static (string, Func<string?>) JackpotTag => ("[PT_J]", static () => TEXT_SPRITE_SLOT_PATTERN_JACKPOT);

    private static (string, Func<string?>) EyeTag => ("[PT_Eye]", static () => TEXT_SPRITE_SLOT_PATTERN_EYE);

    /// <summary>
    /// A charm without a row gives an empty array, so the result can be looped over without a null
    /// check.
    /// </summary>
    public static (string Tag, Func<string?> Text)[] TagsOf(Identifier charm) => RowOf.GetValueOrDefault(charm)?.Tags ?? [];

    /// <summary>
    /// Null for a charm without a row. The number comes from a function, so each call works it out
    /// anew.
    /// </summary>
    public static (string Tag, Func<int> Missing)? GoalOf(Identifier charm) => RowOf.GetValueOrDefault(charm)?.Goal;

    /// <summary>Tags of the charm's own symbol become those that all texts know.</summary>
    private static (string, Func<string?>)[] OwnSymbol(string tag) =>
        [("[S_CURRENT]", () => $"[{tag}]"), ("[S_CURRENT_BASE_VAL]", () => $"[{tag}_BASE_VALUE]")];

    private static string OfEachSymbol(BigInteger times) =>
        $"<color=yellow>{times}</color>X {SymbolsWithBaseValue_GetString(includeCoinsIcon: false)}";

    public static string ModifierDescriptionGet(Modifier modifier)
    {
        // Having no modifier is a normal case and must not reach the error log below.
        if (modifier == Modifier.none)
            return "";
        if (TraitsOf(modifier) is { } traits)
            return Translation.Get(traits.DescriptionKey);
        Log.Error($"PowerupScript: ModifierDescriptionGet: Modifier not handled! Modifier: {modifier}");
        return "";
    }

    /// <summary>
    /// The modifier is read from the run's data by identifier, not from a field of this component.
    /// </summary>
    public string ModifierDescriptionGet() => ModifierDescriptionGet(GameplayData.Powerup_Modifier_Get(identifier));

    /// <param name="includeModTag">With the modifier's name in brackets.</param>
    public string? NameGet(bool includeModTag, bool includeGraftIcon, bool sanitize)
    {
        if (string.IsNullOrEmpty(nameKey))
        {
            Log.Error($"PowerupScript: NameGet: nameKey is null or empty! GameObject: {GameObject.Name}");
            return null;
        }
        var name = Translation.Get(nameKey);
        if (sanitize)
            name = Sanitize(SantizationKind.powerupKeywords, name, _GetPowerupStringSanitizationSubKind());
        // The icon goes on after Sanitize, so that pass never sees it.
        if (includeGraftIcon && isGraftCharm)
            name = TEXT_SYMBOL_GRAFT + name;
        // The modifier's tag is sanitized even when the caller asked for a raw name, and without
        // the charm's sub-kind.
        return includeModTag && TraitsOf(GameplayData.Powerup_Modifier_Get(identifier)) is { } modifier
            ? $"{name} ({Sanitize(SantizationKind.powerupKeywords, modifier.NameTag)})"
            : name;
    }

    /// <param name="extrasNewLineSize">Height of the gaps between the paragraphs; the modifier's letters are three times as high.</param>
    public string? DescriptionGet(bool includeRarity, bool includeBaseCost, bool includeModifier, float extrasNewLineSize)
    {
        if (string.IsNullOrEmpty(descriptionKey))
        {
            Log.Error($"PowerupScript: DescriptionGet: descriptionKey is null or empty! GameObject: {GameObject.Name}");
            return null;
        }
        var gap = $"<size={Number(extrasNewLineSize)}>\n\n</size>";
        // Set to 1 before each of the two passes, so the modifier's text below starts from the
        // same count, whatever this pass leaves behind.
        sanitize666999_Counter = 1;
        var text = Sanitize(SantizationKind.powerupKeywords, Translation.Get(descriptionKey), _GetPowerupStringSanitizationSubKind());
        // An empty modifier text is skipped here, or the description would start with a blank
        // paragraph.
        if (includeModifier && ModifierDescriptionGet() is { Length: > 0 } modifier)
        {
            sanitize666999_Counter = 1;
            modifier = Sanitize(SantizationKind.ui, $"<wave a=4><size={Number(3 * extrasNewLineSize)}>{modifier}</size></wave>");
            text = $"<i>{modifier}</i>{gap}{text}";
        }
        if (includeRarity)
            text += gap + GetPowerupRarity_SpriteString(this);
        // Follows on the same line, after the rarity if that is shown. A price below zero is shown
        // as 0.
        if (includeBaseCost)
            text += $"  {Math.Max(0, StartingPriceGet(false, false))}{TEXT_SPRITE_THRISK_TICKET}";
        return text;

        // Sizes need a decimal point in every locale: a gap of 0.5 makes the modifier's size 1.5,
        // which some cultures would write as 1,5.
        static string Number(float value) => value.ToString(CultureInfo.InvariantCulture);
    }

    public string? UnlockMissionGet()
    {
        if (!string.IsNullOrEmpty(unlockMissionKey))
            return Sanitize(SantizationKind.powerupKeywords, Translation.Get(unlockMissionKey), _GetPowerupStringSanitizationSubKind());
        Log.Error($"PowerupScript: UnlockTextGet: unlockTextKey is null or empty! GameObject: {GameObject.Name}");
        return null;
    }

    /// <summary>The red-button charges as a bar of signs.</summary>
    public string GetBatteryString()
    {
        // Must come before Sanitize: the tag itself doesn't say which charm's charges are meant.
        SetTemporaryInspectedPowerup(this);
        return Sanitize(SantizationKind.powerupKeywords, "[CHARGE_BAR]");
    }

    /// <summary>Which tags its texts may hold.</summary>
    public SanitizationSubKind _GetPowerupStringSanitizationSubKind() => TagsOfFamilies.GetValueOrDefault(archetype, identifier switch
    {
        Identifier.GrandmasPurse => SanitizationSubKind.powerup_GrandmasPurse,
        Identifier.GoldenHand_MidasTouch or Identifier.Rorschach or Identifier._Graft_GarbageS or Identifier._Graft_FirstPlaceTrophy
            or Identifier._Graft_PockerDeck => SanitizationSubKind.powerup_ShowAllSymbolsAndPatternsValues,
        Identifier.Wallet or Identifier.MoneyBriefCase => SanitizationSubKind.powerup_DebtPercentages,
        Identifier.YellowStar or Identifier._999_AngelHand or Identifier._999_EyeOfGod or Identifier._Graft_PlatinumDisc
            => SanitizationSubKind.powerup_ShowPatternsValues,
        Identifier.Hole_Circle or Identifier.Hole_Romboid or Identifier.Hole_Cross => SanitizationSubKind.powerup_Hole,
        Identifier.Hourglass => SanitizationSubKind.powerup_Hourglass,
        Identifier.Baphomet => SanitizationSubKind.powerup_Baphomet,
        Identifier.SevenSinsStone or Identifier.ThriskBell or Identifier.Jimbo or Identifier._999_TheBlood or Identifier._999_TheBody
            or Identifier._Graft_Amalgama or Identifier._Graft_CosmicCat or Identifier._Graft_Lust or Identifier._Graft_OldOnesSigil
            => SanitizationSubKind.powerup_SymbolModifier,
        _ => SanitizationSubKind.none,
    });
}
