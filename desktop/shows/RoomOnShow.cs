namespace Quarnvale.Desktop;

/// <summary>For a picture, or to measure: brings the game to something that was asked for. The run is thrown away.</summary>
internal abstract class RoomOnShow : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("quarnvale-").FullName;

    /// <summary>Before the game is opened.</summary>
    /// <param name="name">Follows the names of figures.</param>
    protected RoomOnShow(string name)
    {
        Name = name;
        Application.DataFolder = folder;
    }

    public string Name { get; }

    /// <summary>Nothing: the game is played or seen as it is.</summary>
    public static RoomOnShow? For(Options options) =>
        options.Charms.Count > 0 || options.HasFullTable ? new CharmsOnShow(options.Charms)
        : options.HasDeckBox ? ScreenOnShow.DeckBox()
        : options.HasTerminal ? ScreenOnShow.Terminal()
        : options.Ending is { } ending ? new EndingOnShow(ending)
        : null;

    /// <summary>After each step and before it is drawn.</summary>
    public abstract void Step();

    public void Dispose()
    {
        PlatformDataMaster.FinishAtOnce();
        Directory.Delete(folder, recursive: true);
    }
}
