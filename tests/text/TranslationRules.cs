/*
 * Compares a translation with the English texts and returns each difference as a sentence, without
 * throwing. The outer Faults takes a whole folder: what went wrong in reading, then each text,
 * then the keys that are missing. The inner Faults takes one text and joins the results of the
 * checks for tags, numbers, blanks, letters and signs. Tags and numbers both end in Differences,
 * which compares them as bags, so a translator may change their order but not how often they
 * occur. TranslationRulesTests expects the faults in the order in which the checks stand here.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Quarnvale.Tests;

/// <summary>What a translated text must share with the English one. Where the two may differ is said here and nowhere else.</summary>
internal static partial class TranslationRules
{
    /// <summary>Names of keys and buttons may stay English.</summary>
    private const string MayStayEnglish = "input.json";

    /// <summary>These write without blanks, so the one between a text and its value may be missing.</summary>
    private static readonly string[] WithoutBlanks = ["Chinese (Simplified)", "Japanese"];

    /// <summary>Where two words for one spin and many aren't enough, the picture of a spin stands for both.</summary>
    private static readonly (string Keys, string Tag) PictureForWord = ("DIALOGUE_SLOT_BET_WORD_", "[SPINS_SYMBOL_32]");

    /// <summary>Texts that tell rules, and so keep their numbers.</summary>
    private static readonly string[] Rules =
    [
        "POWERUP_DESCR_", "POWERUP_GRAFT_DESCR_", "POWERUP_UNLOCK_", "POWERUP_CHARM_MODIFIER_", "POWERUP_EXPLANATION_",
        "POWERUP_JIMBO_EFFECT_", "ABILITY_DESCR_", "CARD_DESCRIPTION_", "MENU_OPTION_SETTINGS_",
    ];

    /// <summary>A rule may write as a number what the English says in words, never the other way round.</summary>
    private static readonly (string Words, string[] Numbers)[] NumbersInWords =
    [
        ("no|nothing|none|never|free|empty", ["0"]),
        ("an?|one|once|single|first|every|each|another|all|any", ["1", "100"]),
        ("two|twice|second|both|doubles?|doubled|half|halved|halves|other", ["2", "50", "100"]),
        ("three|third", ["3"]),
        ("four|fourth", ["4"]),
        ("five", ["5"]),
        ("seven|seventh", ["7"]),
        ("ten", ["10"]),
    ];

    internal static IEnumerable<string> Faults(LanguageFolder language)
    {
        foreach (var fault in language.Faults)
            yield return fault;
        // A text with an unknown key or in the wrong file gets only that one fault; its words
        // aren't compared until it lies where the English one does.
        foreach (var (key, (file, text)) in language.Texts)
        {
            if (!LanguageFolder.English.Texts.TryGetValue(key, out var english))
                yield return $"{file}: {key}: no English text has this key";
            else if (file != english.File)
                yield return $"{file}: {key}: belongs into {english.File}, as in English";
            else
                foreach (var fault in Faults(language.Name, key, english.Text, text))
                    yield return $"{file}: {key}: {fault}";
        }
        // Grouped by the English file, so that a file with no translated key at all gives one
        // short line instead of a long list of keys.
        foreach (var file in LanguageFolder.English.Texts.GroupBy(entry => entry.Value.File))
        {
            // Only missing keys are forgiven here. What is translated in this file has been
            // checked above like the rest.
            if (file.Key == MayStayEnglish)
                continue;
            // Looks for the key in the whole folder, so a text in the wrong file isn't reported as
            // missing as well.
            var missing = file.Select(entry => entry.Key).Where(key => !language.Texts.ContainsKey(key)).ToArray();
            if (missing.Length > 0)
                yield return missing.Length == file.Count() ? $"{file.Key}: is missing" : $"{file.Key}: lacks {string.Join(", ", missing)}";
        }
    }

    internal static IEnumerable<string> Faults(string language, string key, string english, string text)
    {
        // Stops here, or an empty text would also be blamed for every tag and number it lacks.
        if (text.Length == 0)
            return ["is empty"];
        return
        [
            .. Differences("tag", Tags(key, english), Tags(key, text)),
            .. Rules.Any(key.StartsWith) ? Numbers(english, text) : [],
            .. Blanks(language, english, text),
            .. Letters(text),
            .. Signs(key, english, text),
        ];
    }

    /// <summary>
    /// For the keys named in PictureForWord the picture is dropped from both sides, so "spins" and
    /// "[SPINS_SYMBOL_32]" count as equal. Elsewhere it is a tag like the others.
    /// </summary>
    private static IEnumerable<string> Tags(string key, string text) => Tag().Matches(text).Select(match => match.Value)
        .Where(tag => tag != PictureForWord.Tag || !key.StartsWith(PictureForWord.Keys, StringComparison.Ordinal));

    private static IEnumerable<string> Numbers(string english, string text)
    {
        // Tags give way to a blank, so that neither words nor digits inside them count as part of
        // the sentence.
        var words = Tag().Replace(english, " ");
        // In "Every second spin", "every" allows 1 and 100 and "second" allows 2, 50 and 100, so
        // "Alle 2 Drehungen" passes. These numbers are allowed, not demanded.
        var inWords = NumbersInWords.Where(entry => Regex.IsMatch(words, $@"\b({entry.Words})\b", RegexOptions.IgnoreCase))
            .SelectMany(entry => entry.Numbers);
        return Differences("number", NumbersIn(english), NumbersIn(text), mayBeMore: [.. inWords]);

        // Chinese, Japanese and Korean count 100 million as one.
        static IEnumerable<string> NumbersIn(string text) =>
            Number().Matches(HundredMillion().Replace(Tag().Replace(text, " "), "100")).Select(match => match.Value.Replace(',', '.'));
    }

    /// <param name="mayBeMore">What the translation may hold though the English doesn't.</param>
    private static IEnumerable<string> Differences(
        string what, IEnumerable<string> english, IEnumerable<string> translated, params string[] mayBeMore)
    {
        // A copy, because each match is struck from it. English 4 against a translated 4 and 4:
        // the first strikes the entry, the second finds none and is one too many.
        var missing = english.ToList();
        // ToArray must run before the next line, since it is this pass that strikes the matches
        // from missing. A number from mayBeMore may come any number of times.
        var more = translated.Where(one => !missing.Remove(one) && !mayBeMore.Contains(one)).ToArray();
        return [.. missing.Select(one => $"lacks the {what} {one}"), .. more.Select(one => $"has the {what} {one}, which the English hasn't")];
    }

    /// <summary>
    /// The blanks and line breaks at both ends must be the same, since the game may join a value or
    /// another text there. The one exception is a single blank left out by a language in
    /// WithoutBlanks.
    /// </summary>
    private static IEnumerable<string> Blanks(string language, string english, string text)
    {
        foreach (var (place, wanted, found) in new[] { ("begins", Start(english), Start(text)), ("ends", End(english), End(text)) })
            if (found != wanted && !(found == "" && wanted == " " && WithoutBlanks.Contains(language)))
                yield return $"{place} with \"{found}\" where the English {place} with \"{wanted}\"".Replace("\n", "\\n");

        // Cuts off as many characters as remain after trimming: "  ab" leaves 2, so the first 2
        // are the blanks. A text of nothing but blanks is returned whole, here and in End.
        static string Start(string text) => text[..^text.TrimStart().Length];
        static string End(string text) => text[text.TrimEnd().Length..];
    }

    private static IEnumerable<string> Letters(string text)
    {
        // An e followed by U+0301 fails, the single letter é passes.
        if (!text.IsNormalized(NormalizationForm.FormC))
            yield return "has a letter and its accent as two characters";
        // Looks at the raw text, tags included, and names each unknown character once. Line breaks
        // are left out because they need no picture in a font.
        var unknown = string.Concat(text.Where(letter => letter != '\n' && !Fonts.Text.Has(letter)).Distinct());
        if (unknown.Length > 0)
            yield return $"has letters that no font has: {unknown} ({string.Join(' ', unknown.Select(letter => $"U+{(int)letter:X4}"))})";
        if (WideDigit().IsMatch(text))
            yield return "has digits of full width: 666 and 999 stay uncoloured";
    }

    private static IEnumerable<string> Signs(string key, string english, string text)
    {
        // A no-break space passes, as the pattern holds an ordinary blank.
        if (LooseSign().IsMatch(text))
            yield return "has a blank before a sign, which may begin a line: put a no-break space (\\u00A0) there";
        // Menus put arrows between a setting's name and its value.
        var isSetting = key.StartsWith("MENU_OPTION_", StringComparison.Ordinal) && english.Contains(": ");
        // The colon needs a blank after it unless it is the wide one, which brings its own space.
        // Settings whose English has no ": " are exempt.
        if (isSetting && !text.Contains(": ") && !text.Contains('：'))
            yield return "needs a colon between name and value";
        // Up to two words may be the same in both languages, as "Jackpot" is. "Pay or fall." has
        // three and is reported.
        if (text == english && Word().Count(Tag().Replace(text, " ")) > 2)
            yield return "is still English";
    }

    /// <summary>
    /// Brackets of both sorts are taken whole, so the # in &lt;color=#b6c828&gt; isn't counted as a
    /// sign of its own.
    /// </summary>
    [GeneratedRegex(@"\[[^\]]*\]|<[^>]*>|[$€@#]")]
    private static partial Regex Tag();

    /// <summary>
    /// Takes one separator at most, so 1,234,567 is read as 1,234 and 567. The German 1.234.567
    /// splits in the same way, and the two still agree once commas have become points.
    /// </summary>
    [GeneratedRegex(@"[0-9]+([.,][0-9]+)?")]
    private static partial Regex Number();

    /// <summary>
    /// "1億" becomes 100, to match the English "100 million". The look back keeps the 1 in "21億"
    /// from being taken alone.
    /// </summary>
    [GeneratedRegex("(?<![0-9])1 ?[亿億억]")]
    private static partial Regex HundredMillion();

    [GeneratedRegex("[０-９]")]
    private static partial Regex WideDigit();

    [GeneratedRegex("[^ ] [:;?!»]")]
    private static partial Regex LooseSign();

    /// <summary>
    /// Single letters don't count as words.
    /// </summary>
    [GeneratedRegex(@"\p{L}{2,}")]
    private static partial Regex Word();
}
