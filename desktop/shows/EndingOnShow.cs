/*
 * Steps the game in a tight loop, within a single call of Step, until the asked ending is reached.
 * Step walks through the phases in order, and PlayUntil runs the game between them.
 */
namespace Quarnvale.Desktop;

/// <summary>An ending: plays up to it at once.</summary>
internal sealed class EndingOnShow(string ending) : RoomOnShow("ending area")
{
    /// <summary>What can be asked for.</summary>
    public static readonly string[] All = ["bad", "good", "bad-credits", "good-credits", "graft"];

    private const double Frame = 1 / 30d;

    private bool isReached;

    public override void Step()
    {
        if (isReached || Level.CurrentSceneIndex != Level.SceneIndex.Game || !GameplayMaster.instance.Exists())
            return;
        // Set before playing, so later calls leave the reached ending alone.
        isReached = true;
        PlayUntil(static () => GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.preparation);
        if (ending == "graft")
        {
            GraftEndingScript.Open();
            return;
        }
        // Must precede the change of phase; both "good" and "good-credits" match.
        if (ending.StartsWith("good", StringComparison.Ordinal))
            GameplayData.Instance!._phone_SpecialCalls_Counter = int.MaxValue;
        GameplayMaster.SetGamePhase(GameplayMaster.GamePhase.endingWithoutDeath);
        PlayUntil(static () => GameplayMaster.EndingFreeRoaming);
        if (!ending.EndsWith("credits", StringComparison.Ordinal))
            return;
        GameplayMaster.EndingGotoCredits_FlagSet();
        PlayUntil(EndingCreditsScript.IsEnabled);
    }

    private static void PlayUntil(Func<bool> isReached)
    {
        // Also stops when the application quits, so callers can't take the condition as met
        // afterwards. Open dialogues and statistics are closed before each step, as nobody is
        // there to do it.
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
