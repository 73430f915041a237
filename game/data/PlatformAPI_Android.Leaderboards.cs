/*
 * Carries out the leaderboard transfers that the shared Sync routine asks for. Each of the three
 * routines goes through WhenSignedIn, which starts an async method and lets the routine wait until
 * it has ended. That method handles the four boards side by side, and each request turns the
 * service's callback into something to await by polling a local variable with a time limit.
 * Downloaded scores end in ApplyScoreToData, which fills the existing row objects in place, so the
 * getters see them without any further step.
 */
namespace Quarnvale;

/// <remarks>Sends the player's scores and fetches everybody's. What fails or stays silent leaves the rows as they are.</remarks>
public sealed partial class PlatformAPI_Android
{
    /// <summary>
    /// In seconds, and for each single request. As the boards are asked side by side, four silent
    /// ones cost about 10 seconds together, not 40.
    /// </summary>
    private const double LEADERBOARDS_TIMEOUT = 10;

    /// <summary>
    /// Each id has to stay with the same row in the upload and in both downloads; a swapped pair
    /// would show the scores of one mode under another.
    /// </summary>
    private const string Board = "quarnvale.leaderboard.normal";
    private const string BoardHard = "quarnvale.leaderboard.hard";
    private const string Board_DLC1 = "quarnvale.leaderboard.dlc1.normal";
    private const string BoardHard_DLC1 = "quarnvale.leaderboard.dlc1.hard";

    public override IEnumerator<Wait> Leaderboards_UploadPlayerScore() =>
        WhenSignedIn("upload player leaderboard score", "Uploading player leaderboard scores to", Leaderboards_UploadPlayerScoreAsync);

    public override IEnumerator<Wait> Leaderboards_DownloadPlayerScore() =>
        WhenSignedIn("download player leaderboard score", "Downloading player leaderboard scores from", Leaderboards_DownloadPlayerScoreAsync);

    public override IEnumerator<Wait> Leaderboards_DownloadTopScores() =>
        WhenSignedIn("download top leaderboard scores", "Downloading top leaderboard scores from", Leaderboards_DownloadTopScoresAsync);

    public Task Leaderboards_UploadPlayerScoreAsync(CancellationToken cancellationToken) => Task.WhenAll(
        UploadLeaderboardScore(leaderboard_PlayerData_DLC1, Board_DLC1, cancellationToken),
        UploadLeaderboardScore(leaderboard_PlayerDataHARD_DLC1, BoardHard_DLC1, cancellationToken),
        UploadLeaderboardScore(leaderboard_PlayerData, Board, cancellationToken),
        UploadLeaderboardScore(leaderboard_PlayerDataHARD, BoardHard, cancellationToken));

    public async Task Leaderboards_DownloadPlayerScoreAsync(CancellationToken cancellationToken)
    {
        await Task.WhenAll(
            DownloadPlayerLeaderboardScore(Board, leaderboard_PlayerData, cancellationToken),
            DownloadPlayerLeaderboardScore(BoardHard, leaderboard_PlayerDataHARD, cancellationToken),
            DownloadPlayerLeaderboardScore(Board_DLC1, leaderboard_PlayerData_DLC1, cancellationToken),
            DownloadPlayerLeaderboardScore(BoardHard_DLC1, leaderboard_PlayerDataHARD_DLC1, cancellationToken));
        // Runs once, after all four downloads have passed their user ids to ApplyUserName.
        await LoadUserNames(cancellationToken);
    }

    public async Task Leaderboards_DownloadTopScoresAsync(CancellationToken cancellationToken)
    {
        await Task.WhenAll(
            DownloadTopLeaderboardScores(Board, leaderboard_TopData, cancellationToken),
            DownloadTopLeaderboardScores(BoardHard, leaderboard_TopDataHARD, cancellationToken),
            DownloadTopLeaderboardScores(Board_DLC1, leaderboard_TopData_DLC1, cancellationToken),
            DownloadTopLeaderboardScores(BoardHard_DLC1, leaderboard_TopDataHARD_DLC1, cancellationToken));
        await LoadUserNames(cancellationToken);
    }

    /// <summary>
    /// The two texts serve the log: the first completes the warning, the second the message and the
    /// name given to Forget. Being an iterator, it checks the sign-in and starts the work only when
    /// the routine is run, not when the method is called.
    /// </summary>
    private IEnumerator<Wait> WhenSignedIn(string what, string doing, Func<CancellationToken, Task> work)
    {
        if (!IsAuthenticated())
        {
            Log.Warning($"[PlatformAPI_Android] Can't {what} because Google Play Games service is not authenticated.");
            yield break;
        }
        Log.Message($"[PlatformAPI_Android] {doing} Google Play Games.");
        var task = work(FrameTasks.Quitting);
        task.Forget(doing);
        // Work that ended at once, for example because no row had a score to send, needs no wait.
        if (!task.IsCompleted)
            yield return UntilEnded(task);
    }

    private async Task UploadLeaderboardScore(LeaderboardData leaderboardPlayerData, string leaderboardId, CancellationToken cancellationToken)
    {
        var highscore = leaderboardPlayerData.deadlineHighscore;
        // A fresh row holds 0, so a board that the player has no result on is left out.
        if (highscore <= 0)
        {
            Log.Message($"[PlatformAPI_Android] Not uploading score {highscore} to leaderboard '{leaderboardId}'");
            return;
        }
        Log.Message($"[PlatformAPI_Android] Uploading '{leaderboardId}' leaderboard highscore: {highscore}");
        var hasMetadata = TryCreateLeaderboardScoreMetadataString(leaderboardPlayerData, out var metadata);
        // A score matters more than its details: if the metadata can't be made, it is still sent,
        // with an empty text.
        await ReportLeaderboardScore(highscore, leaderboardId, hasMetadata ? metadata : "", cancellationToken);
    }

    private async Task ReportLeaderboardScore(int highscore, string leaderboardId, string metadata, CancellationToken cancellationToken)
    {
        // Three states: null while the service is silent, then true or false. That is how a
        // time-out is told from a refusal below. None of the outcomes throws, so one failed board
        // doesn't disturb the other three.
        bool? isNoted = null;
        service.ReportScore(highscore, leaderboardId, metadata, answer => isNoted = answer);
        var waited = await WaitUntil(() => isNoted is not null, LEADERBOARDS_TIMEOUT, cancellationToken);
        if (cancellationToken.IsCancellationRequested)
            return;
        if (isNoted is null)
            Log.Error($"[PlatformAPI_Android] Reporting leaderboard score time-out after {waited}s!");
        else if (isNoted.Value)
            Log.Message($"[PlatformAPI_Android] Successfully reported highscore {highscore} to leaderboard {leaderboardId} of Google Play Games!");
        else
            Log.Error("[PlatformAPI_Android] Failed to report leaderboard score to Google Play Games!");
    }

    private async Task DownloadPlayerLeaderboardScore(string leaderboardId, LeaderboardData dataTarget, CancellationToken cancellationToken)
    {
        Log.Message($"[PlatformAPI_Android] Downloading player score for leaderboard {leaderboardId}.");
        // One row centred on the player is requested, but the result is taken from OfPlayer, not
        // from the list of scores. On quitting, a time-out, an invalid answer or a player without
        // a score, the row keeps what it held.
        var data = await LoadLeaderboardScoresAsync(leaderboardId, IGameService.LeaderboardStart.PlayerCentered, 1, cancellationToken);
        if (cancellationToken.IsCancellationRequested || data is not { IsValid: true, OfPlayer: { } score })
            return;
        Log.Message($"[PlatformAPI_Android] Load player score for leaderboard {leaderboardId}: rank={score.Rank}, highscore={score.Value}");
        ApplyScoreToData(score, dataTarget);
    }

    private async Task DownloadTopLeaderboardScores(string leaderboardId, LeaderboardData[] dataTargets, CancellationToken cancellationToken)
    {
        Log.Message($"[PlatformAPI_Android] Downloading {dataTargets.Length} top score(s) for leaderboard {leaderboardId}.");
        var data = await LoadLeaderboardScoresAsync(leaderboardId, IGameService.LeaderboardStart.TopScores, dataTargets.Length, cancellationToken);
        if (cancellationToken.IsCancellationRequested || data is not { IsValid: true })
            return;
        // The service may return fewer scores than there are rows. With 3 scores for 10 rows, rows
        // 0 to 2 are written and the other seven keep what they held.
        for (var i = 0; i < Math.Min(data.Scores.Count, dataTargets.Length); i++)
            ApplyScoreToData(data.Scores[i], dataTargets[i]);
    }

    /// <summary>
    /// Gives null when no answer came in time. An invalid list is logged but still returned, and on
    /// quitting whatever has arrived is returned without a log entry, so callers have to check both
    /// IsValid and the token before they use it.
    /// </summary>
    private async Task<IGameService.ScoreList?> LoadLeaderboardScoresAsync(
        string leaderboardId, IGameService.LeaderboardStart leaderboardStart, int count, CancellationToken cancellationToken)
    {
        IGameService.ScoreList? data = null;
        service.LoadScores(leaderboardId, leaderboardStart, count, answer => data = answer);
        var waited = await WaitUntil(() => data is not null, LEADERBOARDS_TIMEOUT, cancellationToken);
        if (cancellationToken.IsCancellationRequested)
            return data;
        if (data is null)
            Log.Error($"[PlatformAPI_Android] Downloading {count} {leaderboardStart} score(s) for leaderboard {leaderboardId} data time-out after {waited}s!");
        else if (data.IsValid)
            Log.Message($"[PlatformAPI_Android] Downloaded {data.Scores.Count}/{count} {leaderboardStart} leaderboard {data.Title} ({leaderboardId}) data.");
        else
            Log.Warning($"[PlatformAPI_Android] Downloaded {leaderboardStart} leaderboard {data.Title} ({leaderboardId}) data is not valid!");
        return data;
    }

    private void ApplyScoreToData(IGameService.Score score, LeaderboardData leaderboardData)
    {
        leaderboardData.deadlineHighscore = unchecked((int)score.Value);
        leaderboardData.position = score.Rank;
        ApplyUserName(score.UserId, leaderboardData);
        // Score, rank and user name are set before this point, so a row without metadata still
        // shows them. Its card becomes undefined, which sets it apart from a row whose metadata
        // merely names no card.
        if (score.Metadata is null)
        {
            Log.Error($"[PlatformAPI_Android] A score of leaderboard {score.LeaderboardId} carries no readable metadata!");
            (leaderboardData.memoryCardUsed, leaderboardData.seed, leaderboardData.verifiableSeed) = (RunModifierScript.Identifier.undefined, 0, false);
            return;
        }
        // What could be read is shown, even if the rest couldn't.
        TryGetLeaderboardScoreMetadataFromString(score.Metadata, out var card, out leaderboardData.seed, out leaderboardData.verifiableSeed);
        // Metadata without a usable card counts as a run with the default one. For 0~-1~5~1 the
        // row gets defaultModifier, seed 5 and a verifiable seed.
        leaderboardData.memoryCardUsed = card == RunModifierScript.Identifier.undefined ? RunModifierScript.Identifier.defaultModifier : card;
    }
}
