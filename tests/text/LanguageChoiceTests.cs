/*
 * Checks that a chosen language is stored, reaches the labels in view and leaves the game's
 * chances alone. The tests switch languages through Translation and then read the labels or the
 * store's offers. InJapanese searches the world anew each time it is enumerated, so it can be
 * asked before and after a change.
 */
using static Quarnvale.Translation;

namespace Quarnvale.Tests;

public sealed class LanguageChoiceTests
{
    [Fact]
    public void The_next_start_speaks_the_chosen_language_from_its_first_line()
    {
        using var folder = new TemporaryFolder();
        using (var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Intro, DataFolder = folder }))
        {
            LanguageSet(Language.Japanese);
            // The task isn't awaited, and it goes on only while the game steps, hence the second
            // that follows. The first game then ends before the next one reads the folder.
            Data.SaveSettings().Forget("test");
            game.Run(seconds: 1);
        }
        using var next = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading, DataFolder = folder });
        next.Step();
        var line = InitializationScreenScript.instance!.statusText!.GameObject.Get<Label>()!;
        Assert.Equal(Get("INITIALIZATION_LINE_0", Language.Japanese), line.Text);
        // Were both texts equal, the line above would prove nothing.
        Assert.NotEqual(Get("INITIALIZATION_LINE_0", Language.English), line.Text);
    }

    /// <summary>Seven steps in the pause menu lead from Japanese round to English.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_change_leaves_no_word_behind(bool isInRound)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        LanguageSet(Language.Japanese);
        game.InRoom();
        if (isInRound)
        {
            SimplePlayer.Controller._GotoGambling_Max();
            game.RunUntilRead(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle && !DialogueScript.IsEnabled());
        }
        // Makes sure that there is something to leave behind, or the empty result at the end would
        // mean nothing.
        Assert.NotEmpty(InJapanese());
        for (var step = 0; step < 7; step++)
            LanguageSetNext();
        Assert.Equal(Language.English, LanguageGet());
        game.Run(seconds: 1);
        Assert.Empty(InJapanese());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_seed_sells_the_same_in_every_language()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345, Scene = Level.SceneIndex.Game });
        var offers = LanguagesInOrder.Select(static language =>
        {
            LanguageSet(language);
            // Seed and store are set up afresh for each language, so that every one starts from
            // the same state.
            GameplayData.SeedInitSpecific(12345);
            StoreCapsuleScript.InitializeAll(isNewGame: true, refreshPlacement: false);
            var first = OnSale();
            PowerupScript.Equip(PowerupScript.Identifier.FortuneCookie, isInitializationCall: false, putInNotBoughtListIfFull: false);
            return (first, OnSale());
        }).ToArray();
        // The charm has to change the offers, or the second half of each pair would test nothing
        // more than the first.
        Assert.NotEqual(offers[0].first, offers[0].Item2);
        Assert.Single(offers.Distinct());
    }

    private static string OnSale() => string.Join(' ', StoreCapsuleScript.storePowerups.Select(static charm => charm?.identifier));

    /// <summary>
    /// Looks at active labels only. The range covers kana and the common Chinese characters, so it
    /// tells Japanese from English but not from Chinese.
    /// </summary>
    private static IEnumerable<string> InJapanese() =>
        from root in World.TopLevel
        from label in root.GetAllInChildren<Label>(includeInactive: false)
        where label.Text.Any(letter => letter is >= '\u3040' and <= '\u9FFF')
        select $"{label.GameObject.Path}: {label.Text}";
}
