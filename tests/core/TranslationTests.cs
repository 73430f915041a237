/*
 * Checks which language the game takes and shows when one is chosen, stepped to or missing. The
 * tests set the language through Translation or write it straight into the settings, then read it
 * back. Expected problems are counted in Errors, which is emptied afterwards.
 */
using static Quarnvale.Translation;

namespace Quarnvale.Tests;

public sealed class TranslationTests : GameClockTest
{
    [Fact]
    public void What_a_language_lacks_shows_in_English()
    {
        LanguageSet(Language.Portuguese);
        Assert.Equal("English", LanguageNameGetCurrent());
    }

    [Fact]
    public void A_key_without_a_text_says_so()
    {
        LanguageSet(Language.Japanese);
        Assert.Equal("No string found for key: NOBODY in language: Japanese!", Get("NOBODY"));
    }

    /// <summary>
    /// The offer is a ring with English first and Italian last. Portuguese isn't on it, so next
    /// gives the first and previous the last, with two errors in all. An English-only build stays
    /// on English but still announces both steps.
    /// </summary>
    [Theory]
    [InlineData(false, Language.English, Language.ChineseSimplified, Language.Italian, 0)]
    [InlineData(false, Language.Italian, Language.English, Language.Russian, 0)]
    [InlineData(false, Language.Portuguese, Language.English, Language.Italian, 2)]
    [InlineData(true, Language.English, Language.English, Language.English, 0)]
    public void Menus_step_through_the_languages_on_offer(bool isEnglishOnly, Language from, Language next, Language previous, int errors)
    {
        Master.instance!.ENGLISH_ONLY_BUILD = isEnglishOnly;
        var changes = 0;
        OnLanguageChanged += () => changes++;

        // Writing the setting directly raises no event, so only the two steps are counted.
        Data.SettingsData.inst.language = from;
        LanguageSetNext();
        Assert.Equal(next, LanguageGet());
        Data.SettingsData.inst.language = from;
        LanguageSetPrevious();
        Assert.Equal(previous, LanguageGet());
        Assert.Equal((2, errors), (changes, Errors.Count));
        Errors.Clear();
    }

    [Fact]
    public void An_undefined_language_becomes_English()
    {
        LanguageSet(Language.Undefined);
        Assert.Equal(Language.English, LanguageGet());
        Assert.Single(Errors);
        Errors.Clear();
    }
}
