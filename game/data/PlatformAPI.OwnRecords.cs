namespace Quarnvale;

/// <remarks>The player's own rows. A game service keeps them; where nobody is signed in, a file on this machine does.</remarks>
public abstract partial class PlatformAPI
{
    /// <summary>Another program may hold the file. Until it opens, nothing replaces it.</summary>
    private bool areOwnRecordsOutOfReach;

    private LeaderboardData[] OwnRows =>
        [leaderboard_PlayerData, leaderboard_PlayerDataHARD, leaderboard_PlayerData_DLC1, leaderboard_PlayerDataHARD_DLC1];

    /// <summary>As if no run had ever been played on this machine.</summary>
    public static void ForgetOwnRecords()
    {
        if (instance is null)
            return;
        instance.TakeOwnRecords([new(), new(), new(), new()]);
        try
        {
            PlatformDataMaster.DeleteWhole(PlatformDataMaster.PathGet_RecordsFile());
            instance.areOwnRecordsOutOfReach = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Exception("PlatformAPI.ForgetOwnRecords", exception);
        }
    }

    private void ReadOwnRecords()
    {
        var path = PlatformDataMaster.PathGet_RecordsFile();
        try
        {
            var text = File.Exists(path) ? File.ReadAllText(path) : "";
            var stored = PlatformDataMaster.ReadOrSetAside(path, text, text => PlatformDataMaster.FromJsonMended(text, () => OwnRows, out _)) ?? [];
            // What was played before the file opened counts, too.
            TakeOwnRecords([.. stored.Zip(OwnRows, static (old, row) => old?.deadlineHighscore < row.deadlineHighscore ? null : old)]);
            areOwnRecordsOutOfReach = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            areOwnRecordsOutOfReach = true;
            Log.Exception("PlatformAPI.ReadOwnRecords", exception);
        }
    }

    private void TakeOwnRecords(LeaderboardData?[] stored)
    {
        foreach (var (row, old) in OwnRows.Zip(stored))
            if (old is not null)
                (row.deadlineHighscore, row.memoryCardUsed, row.seed, row.verifiableSeed) =
                    (old.deadlineHighscore, old.memoryCardUsed, old.seed, old.verifiableSeed);
    }

    private void KeepOwnRecords()
    {
        if (IsAuthenticated())
            return;
        if (areOwnRecordsOutOfReach)
            ReadOwnRecords();
        if (areOwnRecordsOutOfReach)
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
