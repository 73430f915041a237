namespace Quarnvale.Tests;

/// <summary>A run as fresh as in a new process, without scenes. Remembers what was logged.</summary>
internal sealed class Run : IDisposable
{
    private readonly List<string> log = [];

    public Run(int seed = 12345)
    {
        StaticState.Reset();
        Log.Written += (level, text) => log.Add(level == LogLevel.Message ? text : $"{level}: {text}");
        Data.GameData.inst = new Data.GameData(0);
        GameplayData.SeedInitSpecific(seed);
    }

    public GameplayData Record => GameplayData.Instance!;

    public IReadOnlyList<string> Logged => log;

    /// <summary>The text that a save would write.</summary>
    public string Save()
    {
        Record.Save_Prepare();
        return PlatformDataMaster.ToJson(Record);
    }

    /// <summary>Goes on with the run in this text.</summary>
    public void Load(string json)
    {
        Data.GameData.inst!.gameplayData = PlatformDataMaster.FromJson<GameplayData>(json, out _)!;
        Record.Load_Format();
    }

    public void Dispose() => StaticState.Reset();
}
