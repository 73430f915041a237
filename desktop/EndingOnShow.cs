namespace Quarnvale.Desktop;

/// <summary>For a picture of an ending, or to measure it: plays up to it at once. The run is thrown away.</summary>
internal sealed class EndingOnShow : IDisposable
{
    /// <summary>What can be asked for.</summary>
    public static readonly string[] All = ["bad", "good", "bad-credits", "good-credits", "graft"];

    private const double Frame = 1 / 30d;

    private readonly string ending;
    private readonly string folder = Directory.CreateTempSubdirectory("quarnvale-").FullName;
    private bool isReached;

    /// <summary>Before the game is opened.</summary>
    public EndingOnShow(string ending)
    {
        this.ending = ending;
        Application.DataFolder = folder;
    }

    /// <summary>After each step and before it is drawn.</summary>
    public void Step()
    {
        if (isReached || Level.CurrentSceneIndex != Level.SceneIndex.Game || !GameplayMaster.instance.Exists())
            return;
        isReached = true;
        PlayUntil(static () => GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.preparation);
        if (ending == "graft")
        {
            GraftEndingScript.Open();
            return;
        }
        if (ending.StartsWith("good", StringComparison.Ordinal))
            GameplayData.Instance!._phone_SpecialCalls_Counter = int.MaxValue;
        GameplayMaster.SetGamePhase(GameplayMaster.GamePhase.endingWithoutDeath);
        PlayUntil(static () => GameplayMaster.EndingFreeRoaming);
        if (!ending.EndsWith("credits", StringComparison.Ordinal))
            return;
        GameplayMaster.EndingGotoCredits_FlagSet();
        PlayUntil(EndingCreditsScript.IsEnabled);
    }

    public void Dispose()
    {
        PlatformDataMaster.FinishAtOnce();
        Directory.Delete(folder, recursive: true);
    }

    private static void PlayUntil(Func<bool> isReached)
    {
        while (!isReached() && !Application.HasQuit)
        {
            if (DialogueScript.IsEnabled())
                DialogueScript.Close();
            if (StatsScript.IsEnabled())
                StatsScript.Close();
            Game.Step(Frame);
        }
    }
}
