/*
 * Checks that the default font follows the dyslexia setting and the language, each after the next
 * step, and that FontsMaster finds the partner of a font. Partners stand at the same index of the
 * two arrays.
 */
namespace Quarnvale.Tests;

public sealed class FontsMasterTests : GameClockTest
{
    [Fact]
    public void Labels_follow_the_players_settings()
    {
        World.Add(FontPairs.Build());
        Step();
        Assert.Same(Fonts.Text, Font.Default);
        Data.SettingsData.inst.dyslexicFontEnabled = true;
        Step();
        Assert.Same(Fonts.TextSpaced, Font.Default);
        Translation.LanguageSet(Translation.Language.Japanese);
        Step();
        Assert.Same(Fonts.TextJapaneseSpaced, Font.Default);
    }

    [Fact]
    public void A_font_without_a_partner_is_an_error()
    {
        // Heading stands at index 1, where the dyslexic array has nothing, which logs the error
        // about bounds. Text is not in the dyslexic array at all, which logs the other one.
        var fonts = Stand(new FontsMaster { fontsNormal = [Fonts.Text, Fonts.Heading], fontsDyslexic = [Fonts.TextSpaced] });
        Assert.Same(Fonts.Text, fonts.GetFontNormalFromDyslexic(Fonts.TextSpaced));
        Assert.Null(fonts.GetFontNormalFromDyslexic(Fonts.Text));
        Assert.Null(fonts.GetFontDyslexicFromNormal(Fonts.Heading));
        Assert.Equal(
            ["FontsMaster: dyslexicFont not found in fontsDyslexic array", "FontsMaster: normalFont index is out of bounds in fontsNormal array"],
            Errors);
        Errors.Clear();
    }
}
