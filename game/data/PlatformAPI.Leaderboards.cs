/*
 * Keeps the player's own rows and the top rows in memory, hands them to the game, and starts the
 * routine that exchanges them with the service. The static getters go through Player and Top,
 * which pick a row by mode and expansion, and they fall back to neutral values while there is no
 * instance. Leaderboards_PlayerHighcoreSet_Try records the result of a run and sets
 * hasNewHighscore, which Sync later reads to decide whether to upload. The transfer itself is left
 * to the abstract routines.
 */
namespace Quarnvale;

/// <remarks>Four boards: normal and hard, each for the base game and for the expansion.</remarks>
public abstract partial class PlatformAPI
{
    /// <summary>
    /// Also the number of scores that a download asks for, since that takes the length of the row
    /// arrays.
    /// </summary>
    public const int LEADERBOARDS_TOP_PLAYERS_N = 10;

    /// <summary>While it runs, the boards are being brought up to date.</summary>
    private static Routine? leaderboardsSync;

    /// <summary>A new best waits to be sent.</summary>
    public bool hasNewHighscore;

    public LeaderboardData leaderboard_PlayerData = new();
    public LeaderboardData leaderboard_PlayerDataHARD = new();
    public LeaderboardData leaderboard_PlayerData_DLC1 = new();
    public LeaderboardData leaderboard_PlayerDataHARD_DLC1 = new();
    public LeaderboardData[] leaderboard_TopData = NewRows();
    public LeaderboardData[] leaderboard_TopDataHARD = NewRows();
    public LeaderboardData[] leaderboard_TopData_DLC1 = NewRows();
    public LeaderboardData[] leaderboard_TopDataHARD_DLC1 = NewRows();

    public static int Leaderboards_PlayerScore_Get(bool hardMode, bool dlc1) => Player(hardMode, dlc1)?.deadlineHighscore ?? 0;
    public static int Leaderboards_PlayerPosition_Get(bool hardMode, bool dlc1) => Player(hardMode, dlc1)?.position ?? 0;

    public static RunModifierScript.Identifier Leaderboards_PlayerMemoryCard_Get(bool hardMode, bool dlc1) =>
        Player(hardMode, dlc1)?.memoryCardUsed ?? 0;

    public static int Leaderboards_PlayerSeed_Get(bool hardMode, bool dlc1) => Player(hardMode, dlc1)?.seed ?? 0;

    public static bool Leaderboards_PlayerSeedVerifiable_Get(bool hardMode, bool dlc1) =>
        Player(hardMode, dlc1) is { verifiableSeed: true };

    /// <summary>
    /// The index must be from 0 to 9; outside that range the array access throws. Without an
    /// instance the index isn't looked at, and the fallback is returned.
    /// </summary>
    public static string Leaderboards_TopPlayers_Name_Get(bool hardMode, bool dlc1, int index) =>
        Top(hardMode, dlc1, index)?.playerName ?? "";

    public static int Leaderboards_TopPlayers_Score_Get(bool hardMode, bool dlc1, int index) =>
        Top(hardMode, dlc1, index)?.deadlineHighscore ?? 0;

    public static RunModifierScript.Identifier Leaderboards_TopPlayers_MemoryCard_Get(bool hardMode, bool dlc1, int index) =>
        Top(hardMode, dlc1, index)?.memoryCardUsed ?? 0;

    public static int Leaderboards_TopPlayers_Seed_Get(bool hardMode, bool dlc1, int index) => Top(hardMode, dlc1, index)?.seed ?? 0;

    public static bool Leaderboards_TopPlayers_SeedIsVerifiable_Get(bool hardMode, bool dlc1, int index) =>
        Top(hardMode, dlc1, index) is { verifiableSeed: true };

    /// <returns>Whether it is the player's new best; the same once more also counts.</returns>
    public static bool Leaderboards_PlayerHighcoreSet_Try(
        bool isHardMode, bool dlc1, int deadlineHighscore, RunModifierScript.Identifier memoryCard, int seed, bool seedIsVerifiable)
    {
        if (instance is null || Player(isHardMode, dlc1) is not { } row)
            return false;
        // With a row at 7, a run that reaches 7 counts and replaces card and seed, while 6 changes
        // nothing. Runs with a custom seed or extraPacks don't count, whatever they reach.
        instance.hasNewHighscore = !IsRunOutsideTheBoards() && deadlineHighscore >= row.deadlineHighscore;
        if (!instance.hasNewHighscore)
            return false;
        (row.deadlineHighscore, row.memoryCardUsed, row.seed, row.verifiableSeed) = (deadlineHighscore, memoryCard, seed, seedIsVerifiable);
        // The row has to be filled before this, because KeepOwnRecords stores the rows as they
        // stand.
        instance.KeepOwnRecords();
        return true;
    }

    /// <summary>Takes the place of one that still runs.</summary>
    public static void LeaderboardsSync(bool uploadPlayerScore, bool downloadTopScores)
    {
        if (instance is not { } service || !service.LeaderboardsAreSupported())
            return;
        // Only the newest routine is kept here, and Leaderboards_SyncingInProgress looks at that
        // one alone.
        leaderboardsSync?.Stop();
        leaderboardsSync = Master.instance!.StartRoutine(service.Sync(uploadPlayerScore, downloadTopScores));
    }

    public static bool Leaderboards_SyncingInProgress() => leaderboardsSync is { IsRunning: true };

    public abstract bool LeaderboardsAreSupported();
    public abstract IEnumerator<Wait> Leaderboards_UploadPlayerScore();
    public abstract IEnumerator<Wait> Leaderboards_DownloadPlayerScore();
    public abstract IEnumerator<Wait> Leaderboards_DownloadTopScores();

    /// <summary>
    /// An upload happens only if it was asked for, the current run counts and a new best waits. If
    /// just the new best is missing, the player's rows are neither sent nor fetched; in the other
    /// cases they are fetched. The top scores come last, so they are asked for after an upload has
    /// ended.
    /// </summary>
    private IEnumerator<Wait> Sync(bool uploadPlayerScore, bool downloadTopScores)
    {
        if (!uploadPlayerScore || IsRunOutsideTheBoards())
            yield return Wait.For(Leaderboards_DownloadPlayerScore());
        else if (hasNewHighscore)
            yield return Wait.For(Leaderboards_UploadPlayerScore());
        if (downloadTopScores)
            yield return Wait.For(Leaderboards_DownloadTopScores());
    }

    private static bool IsRunOutsideTheBoards() =>
        GameplayMaster.IsCustomSeed() || GameplayData.RunModifier_GetCurrent() == RunModifierScript.Identifier.extraPacks;

    private static LeaderboardData? Player(bool hardMode, bool dlc1) => (hardMode, dlc1) switch
    {
        (false, false) => instance?.leaderboard_PlayerData,
        (true, false) => instance?.leaderboard_PlayerDataHARD,
        (false, true) => instance?.leaderboard_PlayerData_DLC1,
        (true, true) => instance?.leaderboard_PlayerDataHARD_DLC1,
    };

    private static LeaderboardData? Top(bool hardMode, bool dlc1, int index) => (hardMode, dlc1) switch
    {
        (false, false) => instance?.leaderboard_TopData[index],
        (true, false) => instance?.leaderboard_TopDataHARD[index],
        (false, true) => instance?.leaderboard_TopData_DLC1[index],
        (true, true) => instance?.leaderboard_TopDataHARD_DLC1[index],
    };

    /// <summary>
    /// A new array of a class type holds nulls, so each place gets its own row for the downloads to
    /// write into.
    /// </summary>
    private static LeaderboardData[] NewRows()
    {
        var rows = new LeaderboardData[LEADERBOARDS_TOP_PLAYERS_N];
        for (var i = 0; i < rows.Length; i++)
            rows[i] = new();
        return rows;
    }
}
