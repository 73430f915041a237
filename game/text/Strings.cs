using System.Text;

namespace Quarnvale;

/// <summary>Turns translated texts with their tags and shorthands into what a label can show.</summary>
public static partial class Strings
{
    public const int PLAYER_INDEX = 0;

    private static PowerupScript? temporaryInspectedPowerup;

    static Strings() => StaticState.OnReset(() =>
    {
        (temporaryInspectedPowerup, sanitize666999_Counter) = (null, 0);
        _patterns.Clear();
    });

    /// <summary>So many of the next texts get their "666" and "999" coloured.</summary>
    public static int sanitize666999_Counter { get; set; }

    /// <remarks>Tags are replaced one after another, so what a tag becomes may hold a tag that comes later.</remarks>
    public static string Sanitize(SantizationKind santizationKind, string input, SanitizationSubKind subKind = SanitizationSubKind.none)
    {
        var text = new StringBuilder(input, 2 * input.Length);
        if (santizationKind is SantizationKind.all or SantizationKind.ui or SantizationKind.uiAndMenus)
            ExpandGeneral(text);
        if (santizationKind is SantizationKind.all or SantizationKind.powerupKeywords)
            ExpandCharm(text, subKind);
        if (santizationKind is SantizationKind.all or SantizationKind.menus or SantizationKind.uiAndMenus)
            Expand(text, subKind == SanitizationSubKind.menu_ReducedSanitization ? ReducedMenuTags : MenuTags);
        if (santizationKind is SantizationKind.all or SantizationKind.endStats)
            Expand(text, CoinTags);
        ExpandFinal(text);
        return text.ToString();
    }

    /// <summary>The text of a key in the player's language.</summary>
    public static string Translated(SantizationKind santizationKind, string key) => Sanitize(santizationKind, Translation.Get(key));

    /// <summary>The charm whose values the next charm text shows.</summary>
    public static void SetTemporaryInspectedPowerup(PowerupScript? p) => temporaryInspectedPowerup = p;
    public static void SetTemporaryFlag_Sanitize666And999(int occurrencies) => sanitize666999_Counter = occurrencies;

    private static void ExpandGeneral(StringBuilder text)
    {
        Expand(text, StartTags);
        // A finger has no prompt: the room around it goes too.
        if (MobileMaster.IsFingerUsed)
        {
            var trimmed = text.ToString().Trim();
            text.Clear().Append(trimmed);
        }
        Expand(text, GeneralTags);
    }

    private static void ExpandFinal(StringBuilder text)
    {
        if (sanitize666999_Counter >= 1)
        {
            ReplaceOutsideTags(text, "666", "<color=red>666</color>");
            ReplaceOutsideTags(text, "999", "<color=yellow>999</color>");
            sanitize666999_Counter--;
        }
        Expand(text, FinalTags);
    }

    /// <summary>What a tag becomes is worked out only where the tag stands.</summary>
    private static void Expand(StringBuilder text, (string Tag, Func<string?> Text)[] tags)
    {
        foreach (var (tag, becomes) in tags)
        {
            if (!Holds(text, tag))
                continue;
            if (tag.StartsWith('['))
                text.Replace(tag, becomes());
            else
                ReplaceOutsideTags(text, tag, becomes());
        }
    }

    private static bool Holds(StringBuilder text, string tag)
    {
        foreach (var chunk in text.GetChunks())
        {
            if (chunk.Length == text.Length)
                return chunk.Span.IndexOf(tag, StringComparison.Ordinal) >= 0;
            break;
        }
        return text.ToString().Contains(tag, StringComparison.Ordinal);
    }

    /// <summary>Leaves alone what the label reads as a tag: a colour may well hold "666" or "#".</summary>
    private static void ReplaceOutsideTags(StringBuilder text, string old, string? replacement)
    {
        if (!Holds(text, old))
            return;
        var source = text.ToString();
        text.Clear();
        for (var i = 0; i < source.Length;)
        {
            if (source[i] == '<' && source.IndexOf('>', i) is > 0 and var end)
            {
                text.Append(source, i, end + 1 - i);
                i = end + 1;
            }
            else if (string.CompareOrdinal(source, i, old, 0, old.Length) == 0)
            {
                text.Append(replacement);
                i += old.Length;
            }
            else
            {
                text.Append(source[i++]);
            }
        }
    }
}
