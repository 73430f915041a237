/*
 * Fills the tags of a charm text in place, with the values of the charm that ChooseCharm picks.
 * ExpandCharm goes from the special to the general: tags of the sub kind, of the charm itself,
 * those shared by charms, red button tags, then icons. The order matters because a replacement may
 * bring in tags that a later step resolves. ChargeBar builds its result in the shared _sb, so the
 * text passed in must be a different builder.
 */
using System.Text;

namespace Quarnvale;

/// <remarks>Charm, card and ability texts. The values in them are those of one chosen charm.</remarks>
public static partial class Strings
{
    private static void ExpandCharm(StringBuilder text, SanitizationSubKind subKind)
    {
        // Done for every sub kind, even one that needs no charm, because choosing also uses up the
        // charm a caller ordered.
        var charm = ChooseCharm();
        switch (subKind)
        {
            case SanitizationSubKind.powerup_ShowAllSymbolsAndPatternsValues:
                SymbolsAndPatternsReplaceAll(text);
                break;
            case SanitizationSubKind.powerup_ShowPatternsValues:
                PatternReplaceTagAll(text);
                PatternReplaceBaseValueAll(text);
                break;
            case SanitizationSubKind.powerup_SymbolModifier:
                Expand(text, SymbolModifierTags);
                SymbolsAndPatternsReplaceAll(text);
                Expand(text, SymbolModifierChanceTags);
                break;
            default:
                Expand(text, SubKindTags.GetValueOrDefault(subKind) ?? []);
                break;
        }
        // Without a charm its own tags are skipped, while the shared tags and icons below are
        // still replaced.
        if (charm.Exists())
        {
            Expand(text, PowerupScript.TagsOf(charm.identifier));
            if (ListsSymbolsAndPatterns(charm.identifier))
                SymbolsAndPatternsReplaceAll(text);
            // The tag is looked for first, so what is missing is counted only for a text that
            // shows it. A charm without a goal gives null and is passed over.
            if (PowerupScript.GoalOf(charm.identifier) is { } steps && Holds(text, steps.Tag))
                text.Replace(steps.Tag, steps.Missing().ToString());
        }
        // Must come after the steps above, which can leave tags behind. With hourglass bonuses of
        // 2 for symbols and 3 for patterns, [K_HOURGLASS_WHICH] has become [K_S_MULT] by now, and
        // this turns it into the yellow keyword.
        Expand(text, CharmTags);
        if (charm.Exists() && charm.IsRedButtonCharm())
            ExpandRedButton(text, charm.identifier);
        Expand(text, CharmIconTags);
    }

    private static bool ListsSymbolsAndPatterns(PowerupScript.Identifier charm) => charm is PowerupScript.Identifier.RingBell
        or PowerupScript.Identifier.ConsolationPrize or PowerupScript.Identifier.LocomotiveSteam or PowerupScript.Identifier.LocomotiveDiesel
        or PowerupScript.Identifier.AbstractPainting or PowerupScript.Identifier.Pareidolia;

    /// <summary>Whatever stands open and shows a charm wins over what a caller ordered.</summary>
    private static PowerupScript? ChooseCharm()
    {
        var charm = temporaryInspectedPowerup ?? InspectorScript.CurrentlyInspectedPowerupGet();
        // The order holds for one text only; left in place, it would decide the values of the next
        // text too.
        temporaryInspectedPowerup = null;
        if (TerminalScript.IsLoggedIn() && TerminalScript.HoveredPowerupGet() is { } hovered)
            charm = hovered;
        // Checked last, so it also wins over the terminal. A screen that is open but shows no
        // charm leaves the earlier choice alone.
        if (SurgeryMachine.IsEnabled() && SurgeryMachine.GetCurrentlyInspectedPowerup() is { } shown)
            charm = shown;
        return charm;
    }

    /// <summary>A small pale line. Each screen has its own size for it; some sizes stay open and end with the next one.</summary>
    private static string Explanation(string key)
    {
        var (opener, closer) = ("<size=18>", "</size>");
        if (TerminalScript.IsLoggedIn())
            opener = closer = "<size=0.015>";
        else if (SurgeryMachine.IsEnabled())
            opener = closer = "<size=100%>";
        // Overrides the sizes for the terminal and the default, but not the one for the surgery
        // machine. Without a MobileMaster the pattern fails and the size stays.
        if (!SurgeryMachine.IsEnabled() && PlatformMaster.PlatformIsMobile() && MobileMaster.instance is { optimizeTerminalUI: true })
            (opener, closer) = ("<size=85%>", "</size>");
        return $"{opener}{Colored("#c3c9c6", key)}{closer}";
    }

    private static void ExpandRedButton(StringBuilder text, PowerupScript.Identifier charm)
    {
        var used = GameplayData.Powerup_ButtonChargesUsed_Get(charm);
        var most = GameplayData.Powerup_ButtonChargesMax_Get(charm);
        // Never below zero: 5 uses of at most 3 leave 0, not -2.
        var left = Math.Max(0, most - used);
        // A charm without charges keeps the tag in its text, and ChargeBar can count on at least
        // one.
        if (most >= 1)
            text.Replace("[CHARGE_BAR]", ChargeBar(left, most));
        if (Holds(text, "[RBC_EXPLAIN]"))
            text.Replace("[RBC_EXPLAIN]", Explanation(
                GameplayData.RunModifier_GetCurrent() == RunModifierScript.Identifier.redButtonOverload
                    ? "POWERUP_EXPLANATION_RED_BUTTON_CHARM_NO_RECHARGE"
                    : "POWERUP_EXPLANATION_RED_BUTTON_CHARM_DEFAULT"));
        // Follows the explanation, so counts named inside that text are filled in too.
        text.Replace("[RB_USES]", used.ToString())
            .Replace("[RB_USES_ABS]", GameplayData.Powerup_ButtonChargesUsed_GetAbsolute(charm).ToString())
            .Replace("[RB_USES_LEFT]", left.ToString())
            .Replace("[RB_USES_MAX]", most.ToString());
    }

    /// <summary>Green while it is full, red while it lacks something.</summary>
    private static string ChargeBar(int left, int most)
    {
        // With 2 of 3 charges left, the bar is a red start, two filled cells, an empty one, a red
        // end and the recharging sprite.
        var isFull = left == most;
        _sb.Clear().Append(isFull ? TEXT_SPRITE_BATTERY_BAR_BEGIN : TEXT_SPRITE_BATTERY_BAR_BEGIN_RED);
        // A single charge gets one big cell, and the check in the loop below keeps a small one
        // from being added to it.
        if (most == 1)
            _sb.Append(isFull ? TEXT_SPRITE_BATTERY_BAR_BAR_GREEN_BIG : TEXT_SPRITE_BATTERY_BAR_EMPTY_BIG);
        for (var i = 0; most > 1 && i < most; i++)
            _sb.Append(isFull ? TEXT_SPRITE_BATTERY_BAR_BAR_GREEN : i < left ? TEXT_SPRITE_BATTERY_BAR_BAR : TEXT_SPRITE_BATTERY_BAR_EMPTY);
        return _sb.Append(isFull ? TEXT_SPRITE_BATTERY_BAR_END : TEXT_SPRITE_BATTERY_BAR_END_RED)
            .Append(isFull ? TEXT_SPRITE_CHARGE : TEXT_SPRITE_BATTERY_RECHARING)
            .ToString();
    }
}
