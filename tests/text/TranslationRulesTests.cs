/*
 * Runs the rules over the translations in the folders, then proves the rules themselves on small
 * made-up texts. The first test depends on what LanguageFolder.ToCheck picks and passes if no
 * language is finished. The second goes straight to the Faults for one text and needs no files of
 * a language.
 */
namespace Quarnvale.Tests;

public sealed class TranslationRulesTests
{
    /// <summary>For a language that isn't finished: <c>TRANSLATION=German ./test --filter-class '*TranslationRules*'</c></summary>
    [Fact]
    public void Every_translated_text_says_what_the_English_one_says()
    {
        // ToCheck leaves out English, which is the measure here. It fails the test by itself if
        // TRANSLATION names no folder.
        var faults = LanguageFolder.ToCheck()
            .SelectMany(language => TranslationRules.Faults(language), (language, fault) => $"{language.Name}/{fault}").ToArray();
        Assert.True(faults.Length == 0, $"{faults.Length} faults\n{string.Join('\n', faults)}");
    }

    /// <summary>
    /// The strings after the translation are the exact faults in their exact order; none means that
    /// the text must pass. The key decides which rules apply: 7 coins may lose their number under
    /// DIALOGUE_ANY, but under POWERUP_DESCR_ANY a 3 that became 2 gives two faults. The text that
    /// begins with 音 is checked as Japanese, where the missing blank at the end and the wide colon
    /// are both allowed; the others count as German.
    /// </summary>
    [Theory]
    [InlineData("POWERUP_DESCR_ANY", "4 [K_LUCK] now", "[K_LUCK]: 4")]
    [InlineData("POWERUP_DESCR_ANY", "4 [K_LUCK] now", "4 [K_LUK]",
        "lacks the tag [K_LUCK]", "has the tag [K_LUK], which the English hasn't")]
    [InlineData("POWERUP_DESCR_ANY", "1.5% for 3 [C_TICKET]", "1,5%: 2 [C_TICKET]",
        "lacks the number 3", "has the number 2, which the English hasn't")]
    [InlineData("POWERUP_DESCR_ANY", "Every second spin", "Alle 2 Drehungen")]
    [InlineData("DIALOGUE_ANY", "7 coins", "ein paar Münzen")]
    [InlineData("DIALOGUE_ANY", "7 coins", "7$", "has the tag $, which the English hasn't")]
    [InlineData("DIALOGUE_SLOT_BET_WORD_SPINS", "spins", "[SPINS_SYMBOL_32]")]
    [InlineData("MENU_OPTION_SETTINGS_SOUND_VOLUME", "Volume: ", "Ton:",
        "ends with \"\" where the English ends with \" \"", "needs a colon between name and value")]
    [InlineData("MENU_OPTION_SETTINGS_SOUND_VOLUME", "Volume: ", "音量：")]
    [InlineData("ANY", "Coffee!", "Cafe\u0301 !", "has a letter and its accent as two characters",
        "has letters that no font has: \u0301 (U+0301)",
        "has a blank before a sign, which may begin a line: put a no-break space (\\u00A0) there")]
    [InlineData("ANY", "Three sixes: 666", "６６６", "has digits of full width: 666 and 999 stay uncoloured")]
    [InlineData("ANY", "Pay or fall.", "Pay or fall.", "is still English")]
    [InlineData("ANY", "Jackpot", "Jackpot")]
    public void Faults_are_found_and_named(string key, string english, string text, params string[] faults) =>
        Assert.Equal(faults, TranslationRules.Faults(text.StartsWith('音') ? "Japanese" : "German", key, english, text));
}
