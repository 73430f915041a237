/*
 * Checks that changing the language swaps the texture on the sign's shared material, and that a
 * language without a texture is reported as an error.
 */
using Language = Quarnvale.Translation.Language;

namespace Quarnvale.Tests;

public sealed class EnamelSignTests
{
    [Fact]
    public void The_sign_speaks_the_players_language_and_keeps_its_words_when_it_has_no_others()
    {
        using var game = HeadlessGame.Start();
        var sign = GameObject.Find("Enamel Sign")!.Get<MatTextureSwitcher_Localizer>()!;
        Assert.Same(sign.textureEnglish, sign.sharedMat!.Texture);
        Translation.LanguageSet(Language.Korean);
        Assert.Same(sign.textureKorean, sign.sharedMat.Texture);
        Translation.LanguageSet(Language.Ukraine);
        // Ukraine has no texture here, so the Korean one set before it must remain.
        Assert.Same(sign.textureKorean, sign.sharedMat.Texture);
        Assert.EndsWith("language not handled: Ukraine", Assert.Single(game.Errors));
    }
}
