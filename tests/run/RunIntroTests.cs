/*
 * Drives a headless game through title, intro and the fall from one run into the next, then checks
 * what the saved state says at the far end. Each test starts its own HeadlessGame and moves it on
 * with waits that return once a condition holds, while the results are read from static state such
 * as Data.game and GameplayData. Order matters throughout: a value has to be set before the phase
 * that reads it, so most writes stand right before a fall or a walk into the room.
 */
using static Quarnvale.GameplayMaster;
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale.Tests;

public sealed class RunIntroTests
{
    [Fact]
    public void The_tutorial_is_offered_once_and_the_intro_is_saved_as_seen()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        game.RunUntil(DialogueScript.IsEnabled);
        Assert.Equal(GamePhase.cutscene, GetGamePhase());
        game.RunUntilRead(DialogueScript.IsAskingQuestion);
        game.InRoom();
        Assert.Equal((true, false), (GameplayData.NewGameIntroFinished_Get(), Data.game!.tutorialQuestionEnabled));

        Level.Restart();
        game.FallIntoNextRun();
        // RunUntilRead asks the condition before it presses a key, so a question is noticed here
        // before Esc can answer it. Without that the test could miss a question that was put away
        // at once.
        var heard = false;
        game.RunUntilRead(() =>
        {
            heard |= DialogueScript.IsAskingQuestion();
            return GetGamePhase() == GamePhase.preparation;
        });
        Assert.False(heard);
        Assert.Equal(1, Data.game.runsDone);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Very_long_frames_do_not_end_the_intro_too_soon()
    {
        // At 3 frames a second each step covers a third of a second, so a wait in the intro can be
        // overshot by a single frame.
        using var game = HeadlessGame.Start(new() { FrameRate = 3 });
        Data.game!.tutorialQuestionEnabled = false;
        game.InRoom();
        Assert.True(GameplayData.NewGameIntroFinished_Get());
    }

    [Fact]
    public void A_typed_seed_decides_the_run_and_leaves_nothing_behind()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        // The request has to be in place before the death, because the next run takes its seed
        // from it.
        specificSeedRequest_ForNewGame = 777;
        DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        game.FallIntoNextRun();
        Assert.Equal((true, 777), (IsCustomSeed(), GameplayData.SeedGet()));
        // The charm is promised during the seeded run. It must not be handed out there, and it has
        // to wait for the next ordinary run, where the last line finds it equipped.
        Data.game!.graftApoc_Charms.Add(PowerupScript.Identifier.HorseShoe);
        game.InRoom();
        Assert.False(PowerupScript.IsEquipped(PowerupScript.Identifier.HorseShoe));
        DrawersScript.Unlock(1);
        PowerupScript.PutInDrawer(PowerupScript.Identifier.LuckyCat, isInitializationCall: false, 1);
        var stored = File.GetLastWriteTimeUtc(PlatformDataMaster.PathGet_GameDataFile(0));
        DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        game.FallIntoNextRun();
        // Two runs have ended by now, yet deathsDone is 1, so a run with a typed seed leaves the
        // count alone.
        Assert.Equal((false, 1), (IsCustomSeed(), Data.game!.deathsDone));
        Assert.NotEqual(777, GameplayData.SeedGet());
        Assert.NotEqual(default, stored);
        Assert.Equal((false, false), (DrawersScript.IsDrawerUnlocked(1), PowerupScript.GetDrawerPowerup(1).Exists()));
        game.InRoom();
        Assert.True(PowerupScript.IsEquipped(PowerupScript.Identifier.HorseShoe));
    }

    /// <summary>
    /// That card saves when it is set, in the middle of the intro. Whoever has opened the door before finds a menu at the next
    /// start, and a new run wouldn't have the card.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_card_left_by_the_end_of_the_world_is_used_up_once(int doorsOpened)
    {
        using var folder = new TemporaryFolder();
        // The inner block ends the first game before the second one starts on the same folder. The
        // folder is declared outside, so it outlives both.
        using (var game = CardRun.Start(drawers: 4, () =>
        {
            CardRun.Own(Card.Graft_StuckInARoutine, copies: 3, won: 1);
            Data.GameData.RunModifier_HardcoreMode_Set(Card.Graft_StuckInARoutine, true);
            (Data.game!.graftApoc_MemCard, Data.game.graftMachineUsedEver) = (Card.Graft_StuckInARoutine, true);
            Data.game.doorOpenedCounter = doorsOpened;
        }, folder))
        {
            // Stops as soon as the card is picked, which is still in the intro, and quits there.
            // The second start then has to go on from a half-finished beginning.
            game.RunUntil(GameplayData.RunModifier_AlreadyPicked);
            Assert.True(DeckBoxScript.instance!.candlesHolder_Skull!.ActiveSelf);
            Application.Quit();
            game.RunUntil(static () => Application.HasQuit);
        }
        using (var game = HeadlessGame.Start(new() { DataFolder = folder, ShowsTitle = true }).InRoom())
        {
            // Three copies less one make 2. A result of 1 would mean that the restart had paid for
            // the card again.
            Assert.Equal((Card.Graft_StuckInARoutine, 2), (GameplayData.RunModifier_GetCurrent(), Data.GameData.RunModifier_OwnedCount_Get(Card.Graft_StuckInARoutine)));
            Assert.Empty(game.Errors);
        }
    }
}
