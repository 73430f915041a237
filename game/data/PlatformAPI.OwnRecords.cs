namespace Quarnvale;

/// <remarks>The player's own rows. A game service keeps them; where nobody is signed in, a file on this machine does.</remarks>
public abstract partial class PlatformAPI
{
    private LeaderboardData[] OwnRows =>
        [leaderboard_PlayerData, leaderboard_PlayerDataHARD, leaderboard_PlayerData_DLC1, leaderboard_PlayerDataHARD_DLC1];

    private void ReadOwnRecords()
    {
        var path = PlatformDataMaster.PathGet_RecordsFile();
        try
        {
            if (!File.Exists(path))
                return;
            var stored = PlatformDataMaster.FromJsonMended(File.ReadAllText(path), () => OwnRows, out _) ?? [];
            foreach (var (row, old) in OwnRows.Zip(stored))
                if (old is not null)
                    (row.deadlineHighscore, row.memoryCardUsed, row.seed, row.verifiableSeed) =
                        (old.deadlineHighscore, old.memoryCardUsed, old.seed, old.verifiableSeed);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Exception("PlatformAPI.ReadOwnRecords", exception);
        }
    }

    private void KeepOwnRecords()
    {
        if (IsAuthenticated())
            return;
        try
        {
            PlatformDataMaster.WriteWhole(PlatformDataMaster.PathGet_RecordsFile(), PlatformDataMaster.ToJson(OwnRows));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Exception("PlatformAPI.KeepOwnRecords", exception);
        }
    }
}
