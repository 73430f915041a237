/*
 * Checks achievements and leaderboards against a running headless game, with or without an online
 * service. Start brings the game through loading into an empty scene; StartWithService then
 * replaces the platform's API by one that talks to the FakeGameService. From there a test signs
 * in, changes something on either side and runs the game for some seconds, since writing, retrying
 * and syncing happen over time. The API and its scores are static and belong to the game that was
 * started last.
 */
using static Quarnvale.PlatformAPI;
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale.Tests;

public sealed class GameServiceTests : IDisposable
{
    private readonly FakeGameService service = new();
    /// <summary>
    /// Set by Start, which each test has to call, since Dispose relies on it.
    /// </summary>
    private HeadlessGame game = null!;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(PlatformMaster.PlatformKind.Linux, ApiKind.Noone)]
    [InlineData(PlatformMaster.PlatformKind.Android, ApiKind.GooglePlay)]
    public void The_game_starts_signed_out(PlatformMaster.PlatformKind platform, ApiKind kind)
    {
        Start(platform);
        Assert.Equal((kind, true, false, "undefined"), (ApiKindGet(), IsInitialized(), instance!.IsAuthenticated(), instance.GetUserID_String()));
        instance.SignInOrShowAchievements();
        // Signed out, a sync has to end by itself without an error instead of waiting for an
        // answer.
        LeaderboardsSync(uploadPlayerScore: false, downloadTopScores: true);
        game.Run(1);
        Assert.False(Leaderboards_SyncingInProgress());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Achievements_are_written_soon_and_then_at_most_every_ten_seconds()
    {
        Start();
        var file = PlatformDataMaster.PathGet_AchievementsFile();
        Assert.True(AchievementUnlock_FullGame(AchievementFullGame.Drawer0));
        // Only the first unlock reports true; a repeated one changes nothing.
        Assert.False(AchievementUnlock_FullGame(AchievementFullGame.Drawer0));
        game.Run(0.5);
        var first = File.ReadAllText(file);

        AchievementUnlock_FullGame(AchievementFullGame.AwDangit);
        // Now 9.5 seconds have passed since the start of the test, less than ten since the first
        // write, so the file must still be the same.
        game.Run(9);
        AchievementUnlock_FullGame(AchievementFullGame.LuckyDay);
        Assert.Equal(first, File.ReadAllText(file));
        // This brings the time to 12 seconds, past the limit, and one write carries both later
        // achievements.
        game.Run(2.5);
        var second = PlatformDataMaster.DecryptCustom(File.ReadAllText(file), Data.PAchievementsDataGet());
        Assert.Contains("\"Drawer0,AwDangit,LuckyDay\"", second);
    }

    [Fact]
    public void Game_and_service_learn_each_others_achievements_whatever_fails_in_between()
    {
        StartWithService();
        Assert.True(PlatformAPI_Android.TryGetAchievementUid(AchievementFullGame.Scrooge, out var scrooge));
        Assert.True(PlatformAPI_Android.TryGetAchievementUid(AchievementFullGame.Ascension, out var ascension));
        // Each side starts with one achievement that the other lacks: the service with this one,
        // the game with Ascension.
        service.Completed.Add(scrooge);
        service.IsBroken = true;
        instance!.SignInOrShowAchievements();
        // Unlocked while the service throws, so it can't be delivered now and must not be lost.
        AchievementUnlock_FullGame(AchievementFullGame.Ascension);
        game.Run(2);
        Assert.Contains(game.Errors, error => error.Contains("broken"));

        service.IsBroken = false;
        // In a run with a typed seed the game still sends what it has but takes nothing over. So
        // the service gets Ascension, and Scrooge waits until the flag is gone.
        var run = GameplayMaster.instance = new GameplayMaster { _isCustomSeedRun = true };
        game.Run(8);
        // Being exactly these two also shows that nothing was sent twice in spite of the retries.
        Assert.Equal([scrooge, ascension], service.Completed);
        Assert.False(AchievementIsUnlocked_FullGame(AchievementFullGame.Scrooge));
        run._isCustomSeedRun = false;
        game.Run(8);
        Assert.True(AchievementIsUnlocked_FullGame(AchievementFullGame.Scrooge));
    }

    [Fact]
    public void A_reset_clears_the_players_achievements_only_where_that_is_allowed()
    {
        Start();
        AchievementUnlock_FullGame(AchievementFullGame.Scrooge);
        // Without force nothing is reset and the achievement stays. With force the local part
        // succeeds, while the online part is false both times.
        Assert.Equal((false, false), Reset(forceInRelease: false));
        Assert.True(AchievementIsUnlocked_FullGame(AchievementFullGame.Scrooge));
        Assert.Equal((true, false), Reset(forceInRelease: true));
        Assert.False(AchievementIsUnlocked_FullGame(AchievementFullGame.Scrooge));
    }

    [Fact]
    public void A_new_best_is_sent_with_its_card_and_seed()
    {
        StartWithService();
        instance!.SignInOrShowAchievements();
        Assert.True(Leaderboards_PlayerHighcoreSet_Try(false, dlc1: true, 7, Card.bigDebt, 123456, seedIsVerifiable: true));
        // 6 is below the 7 just set and is refused.
        Assert.False(Leaderboards_PlayerHighcoreSet_Try(false, dlc1: true, 6, Card.headStart, 1, seedIsVerifiable: true));
        LeaderboardsSync(uploadPlayerScore: true, downloadTopScores: false);
        Assert.False(Leaderboards_SyncingInProgress());
        // This first sync sends nothing, although a best score has been set.
        Assert.Empty(service.Reported);

        Assert.True(Leaderboards_PlayerHighcoreSet_Try(false, dlc1: true, 7, Card.bigDebt, 123456, seedIsVerifiable: true));
        // Card.count is no card and is sent as -1.
        Assert.True(Leaderboards_PlayerHighcoreSet_Try(true, dlc1: true, 2, Card.count, -5, seedIsVerifiable: false));
        LeaderboardsSync(uploadPlayerScore: true, downloadTopScores: false);
        game.Run(0.2);
        // The text holds a leading 0, the number of the card, the seed and 1 or 0 for a verifiable
        // seed, with ~ between them. The negative seed goes through unchanged.
        Assert.Equal([(7L, "0~19~123456~1"), (2L, "0~-1~-5~0")], service.Reported.Select(report => (report.Score, report.Metadata)));

        // 9 would beat the 7, but a run played with this card is refused.
        Data.game!.gameplayData.runModifierPicked = Card.extraPacks;
        Assert.False(Leaderboards_PlayerHighcoreSet_Try(false, dlc1: true, 9, Card.extraPacks, 1, seedIsVerifiable: true));
    }

    [Fact]
    public void The_boards_show_names_cards_and_seeds_and_survive_a_silent_service()
    {
        StartWithService();
        // Entry i has 20 - i points, rank i + 1, card i and seed 100 + i. The last one has no
        // metadata, so its name and score must do without card and seed.
        for (var i = 0; i < 7; i++)
            service.Scores.Add(new(20 - i, i + 1, $"id-{i}", "board", i == 6 ? null : $"0~{i}~{100 + i}~1"));
        instance!.SignInOrShowAchievements();
        game.Run(1);
        Assert.Equal(("Player 3", 17, (Card)3, 103, true), Row(3));
        Assert.Equal(("Player 6", 14, Card.undefined, 0, false), Row(6));
        // Only seven scores exist, so row 7 is empty and shows the placeholder values.
        Assert.Equal(("Null", 0, Card.defaultModifier, 0, false), Row(7));
        // The player stands in the list too, and both rows get the name.
        Assert.Equal(("Player 0", "Player 0", 20), (
            instance.leaderboard_PlayerData.playerName, Row(0).Name, Leaderboards_PlayerScore_Get(hardMode: false, dlc1: false)));

        service.IsSilent = true;
        LeaderboardsSync(uploadPlayerScore: false, downloadTopScores: true);
        // After 15 seconds the sync still waits for the silent service, and after 21 it has given
        // up. The rows from the earlier download stay.
        game.Run(15);
        Assert.True(Leaderboards_SyncingInProgress());
        game.Run(6);
        Assert.False(Leaderboards_SyncingInProgress());
        Assert.Equal("Player 3", Row(3).Name);

        static (string Name, int Score, Card Card, int Seed, bool) Row(int i) => (
            Leaderboards_TopPlayers_Name_Get(false, true, i), Leaderboards_TopPlayers_Score_Get(false, true, i),
            Leaderboards_TopPlayers_MemoryCard_Get(false, true, i), Leaderboards_TopPlayers_Seed_Get(false, true, i),
            Leaderboards_TopPlayers_SeedIsVerifiable_Get(false, true, i));
    }

    /// <summary>
    /// A text is whole with at least four fields, a leading 0 and readable values; further fields
    /// are ignored. Otherwise the result is false, but what could be read is still handed out: a
    /// missing flag leaves card 5 and seed 77. Card 99 is out of range and becomes undefined. With
    /// another leading number nothing is read.
    /// </summary>
    [Theory]
    [InlineData("0~5~77~1", true, (Card)5, 77, true)]
    [InlineData("0~-1~77~1~more", true, Card.undefined, 77, true)]
    [InlineData("0~5~77", false, (Card)5, 77, false)]
    [InlineData("0~99~77~0", false, Card.undefined, 77, false)]
    [InlineData("0~5~x~1", false, (Card)5, 0, true)]
    [InlineData("1~5~77~1", false, Card.undefined, 0, false)]
    [InlineData("", false, Card.undefined, 0, false)]
    public void What_can_be_read_of_a_score_is_read(string text, bool isWhole, Card card, int seed, bool isVerifiable)
    {
        Start();
        Assert.Equal(isWhole, PlatformAPI_Android.TryGetLeaderboardScoreMetadataFromString(text, out var readCard, out var readSeed, out var flag));
        Assert.Equal((card, seed, isVerifiable), (readCard, readSeed, flag));
    }

    /// <summary>
    /// Result blocks, and nobody steps the game meanwhile, so the reset has to finish without
    /// needing a frame.
    /// </summary>
    private static (bool Local, bool Online) Reset(bool forceInRelease) => AchievementsReset("test", forceInRelease).Result;

    private void Start(PlatformMaster.PlatformKind platform = PlatformMaster.PlatformKind.Linux)
    {
        game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading, Platform = platform });
        // Registered before loading ends, so that the intro the game moves on to is an empty
        // scene.
        Scenes.Register(new((int)Level.SceneIndex.Intro, "Nowhere", () => []));
        game.RunUntil(() => Level.CurrentSceneIndex == Level.SceneIndex.Intro);
    }

    private void StartWithService()
    {
        Start(PlatformMaster.PlatformKind.Android);
        // Replaces the instance made during the start, so this must come after Start. The update
        // below is called by hand for the new one.
        instance = new PlatformAPI_Android(service);
        instance._AchievementsUpdate();
    }
}
