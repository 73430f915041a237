using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale.Tests;

/// <summary>Games of players who have unlocked enough drawers for memory cards.</summary>
internal static class CardRun
{
    /// <summary>Up to the first frame of the room.</summary>
    /// <param name="prepare">What the player owns already.</param>
    public static HeadlessGame Start(int drawers, Action? prepare = null, string? folder = null)
    {
        var game = HeadlessGame.Start(new() { Seed = 12345, Scene = Level.SceneIndex.Intro, DataFolder = folder });
        Data.game!.tutorialQuestionEnabled = false;
        for (var i = 0; i < drawers; i++)
            Data.game.drawersUnlocked[i] = true;
        prepare?.Invoke();
        Game.SkipIntro(Level.SceneIndex.Game, showsTitle: false);
        game.RunUntil(static () => Level.CurrentSceneIndex == Level.SceneIndex.Game);
        return game;
    }

    public static void Own(Card card, int copies = 1, int won = 0, int wonInHardcore = 0)
    {
        Data.GameData.RunModifier_UnlockedTimes_Set(card, 1);
        Data.GameData.RunModifier_OwnedCount_Set(card, copies);
        Data.GameData.RunModifier_WonTimes_Set(card, won);
        Data.GameData.RunModifier_WonTimesHARDCORE_Set(card, wonInHardcore);
    }

    /// <summary>Pays the first debt, with that many coins left over for the next one.</summary>
    public static void PayFirstDebt(this HeadlessGame game, int coins)
    {
        GameplayData.CoinsSet(coins);
        GameplayData.DepositSet(GameplayData.DebtGet());
        game.RunUntil(ATMScript.DebtClearCutsceneIsPlaying);
        game.RunUntilRead(static () => !ATMScript.DebtClearCutsceneIsPlaying() && !DialogueScript.IsEnabled());
        game.Run(seconds: 1.1);
    }

    public static CardScript[] Shown() => [.. CardScript.cardsEnabled
        .Where(static card => card.GameObject.GetInParents<Canvas>() is not null)
        .OrderBy(static card => card.rectTransform!.AnchoredPosition.X)];
}
