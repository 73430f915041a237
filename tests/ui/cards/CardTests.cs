/*
 * Checks single memory cards outside the deck box: their words, how they turn, how the pool reuses
 * them and how they get their foil. Spawn takes a card from the pool and LookAt makes it the
 * inspected one, which is what starts the foiling. Unlocks, wins and foil levels are set and read
 * through Data.GameData, so a test has to set them before the step that is meant to notice them.
 */
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale.Tests;

public sealed class CardTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test case, so each case gets a fresh game and Dispose
    /// ends it.
    /// </summary>
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Game });

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_card_has_its_words_and_its_object()
    {
        // Starting the room has looked at all of them.
        Assert.Empty(game.Errors);
        var texts = new HashSet<string>();
        foreach (var card in RunModifierScript.AllCards)
        {
            string?[] words =
            [
                RunModifierScript.TitleGet(card), RunModifierScript.DescriptionGet(card),
                RunModifierScript.AlternativeIntroDialogueGetKey(card) is { } key ? Translation.Get(key) : $"{card}",
            ];
            // HashSet.Add returns false for a text that is there already, so two cards that share
            // a title, a description or a dialogue fail here too. A card without a dialogue key
            // contributes its own name instead, which passes as long as no other text equals it.
            Assert.All(words, text => Assert.True(text is { Length: > 0 } && !text.Contains('[') && !text.Contains("Key:") && texts.Add(text), $"{card}: {text}"));
            Assert.Equal(card, Spawn(card).identifier);
        }
        game.Step();
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void An_unknown_card_stays_on_its_face()
    {
        // The plain card lies face up without being asked. The other ignores FlipRequest until its
        // unlocked count is set to 1 below.
        var (plain, unknown) = (Spawn(Card.defaultModifier), Spawn(Card.bigDebt));
        unknown.FlipRequest();
        game.Step();
        Assert.Equal((false, true), (plain.IsFaceDown(), unknown.IsFaceDown()));
        Assert.False(unknown.canFlipGlow!.ActiveSelf);

        Data.GameData.RunModifier_UnlockedTimes_Set(Card.bigDebt, 1);
        game.Step();
        Assert.True(unknown.canFlipGlow.ActiveSelf);
        unknown.FlipRequest();
        game.Step();
        Assert.False(unknown.IsFaceDown());
        // Right after the turn the number of copies is still transparent and the particles are on.
        // After 1.2 seconds both have changed over, and the card has come to rest at an angle near
        // zero.
        Assert.Equal(0, unknown.textCopies!.Color.A);
        Assert.True(unknown.particlesCommon!.ActiveSelf);
        game.Run(1.2);
        Assert.Equal((1f, false), (unknown.textCopies.Color.A, unknown.particlesCommon.ActiveSelf));
        Assert.InRange(unknown.meshHolder!.LocalEulerAngles.Y, -1, 0);
    }

    [Fact]
    public void Hidden_and_shown_again_a_card_looks_the_same_but_from_the_pool_it_is_new()
    {
        var card = Spawn(Card.bigDebt);
        card.ForceUnflipped();
        card.TextForceHidden(true);
        card.GameObject.SetActive(false);
        card.GameObject.SetActive(true);
        Assert.Equal((false, true), (card.IsFaceDown(), card.forceHideText));

        // Giving the card back twice must leave the pool usable: the card is out of cardsEnabled,
        // and the next spawn returns it.
        card.PoolDestroy();
        card.PoolDestroy();
        Assert.DoesNotContain(card, CardScript.cardsEnabled);
        // It is the same object, so the face-down state and the visible text checked next come
        // from a reset and not from a new card.
        Assert.Same(card, Spawn(Card.bigDebt));
        Assert.Equal((true, false), (card.IsFaceDown(), card.forceHideText));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void A_card_that_won_gets_its_foil_when_it_is_looked_at(bool inHardcore, int level)
    {
        Data.GameData.RunModifier_UnlockedTimes_Set(Card.headStart, 1);
        Data.GameData.RunModifier_WonTimes_Set(Card.headStart, 1);
        // A plain win alone leads to foil level 1, a win in hardcore to level 2.
        Data.GameData.RunModifier_WonTimesHARDCORE_Set(Card.headStart, inHardcore ? 1 : 0);
        var card = Spawn(Card.headStart);
        LookAt(card);
        game.Step();
        Assert.True(card.IsFoiling() && CardScript.IsAnyCardFoiling());
        game.Step();
        Assert.False(card.myOutline!.Enabled);
        game.Run(1.2);
        Assert.Equal((false, level, true), (CardScript.IsAnyCardFoiling(), Data.GameData.RunModifier_FoilLevel_Get(Card.headStart), card.myOutline.Enabled));
        // The shader's properties count from zero, so level 2 is read from _FoilLevel1.
        Assert.Equal(1, card.cardMeshRenderer!.Material!.GetFloat($"_FoilLevel{level - 1}"));
        Assert.Equal(inHardcore, PlatformAPI.AchievementIsUnlocked_FullGame(PlatformAPI.AchievementFullGame.MyPrecious));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_run_from_a_typed_seed_leaves_the_foil_and_its_achievement_to_the_next()
    {
        Data.GameData.RunModifier_WonTimesHARDCORE_Set(Card.defaultModifier, 1);
        LookAt(Spawn(Card.defaultModifier));
        // The typed seed has to come first. The card stays inspected throughout, so the second
        // pass shows that the foil was only put off and needs no new look.
        foreach (var isTyped in (ReadOnlySpan<bool>)[true, false])
        {
            GameplayMaster.instance!._isCustomSeedRun = isTyped;
            game.Run(1.5);
            Assert.Equal(!isTyped, PlatformAPI.AchievementIsUnlocked_FullGame(PlatformAPI.AchievementFullGame.MyPrecious));
        }
    }

    [Fact]
    public void A_card_that_is_put_away_in_the_middle_of_its_foiling_forgets_it()
    {
        Data.GameData.RunModifier_WonTimes_Set(Card.defaultModifier, 1);
        var card = Spawn(Card.defaultModifier);
        LookAt(card);
        // Half a second is in the middle of the foiling, which the test of the won card finds
        // finished after 1.2 seconds. The level is still 0 if the card leaves now.
        game.Run(0.5);
        Assert.True(CardScript.IsAnyCardFoiling());
        card.PoolDestroy();
        // Without an inspected card nothing can start the foiling again while the time runs on.
        LookAt(null);
        game.Run(1.5);
        Assert.Same(card, Spawn(Card.defaultModifier));
        Assert.Equal((false, 0), (CardScript.IsAnyCardFoiling(), Data.GameData.RunModifier_FoilLevel_Get(Card.defaultModifier)));
    }

    private static void LookAt(CardScript? card)
    {
        // The inspector is created on the first call only, and later calls share it.
        if (!CardsInspectorScript.instance.Exists())
            World.Add(new("Inspector", new CardsInspectorScript()));
        CardsInspectorScript.InspectCard_Set(card, cardIsHidden: false);
    }

    private static CardScript Spawn(Card card) => CardScript.PoolSpawn(card, 300, CameraUiGlobal.instance!.myCanvas!.Transform)!;
}
