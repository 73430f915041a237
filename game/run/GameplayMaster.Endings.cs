namespace Quarnvale;

/// <content>Leaving through the exit door, and leaving the game.</content>
public sealed partial class GameplayMaster
{
    public void EndingWithoutDeathPhaseBehaviour() { }

    public IEnumerator<Wait> EndingRoutine_Main()
    {
        yield break;
    }

    public IEnumerator<Wait> EndingRoutine_Good()
    {
        yield break;
    }

    public IEnumerator<Wait> EndingRoutine_Bad()
    {
        yield break;
    }

    public IEnumerator<Wait> EndingWithoutDeath_CommonEarlyRoutine()
    {
        yield break;
    }

    public IEnumerator<Wait> EndingWithoutDeath_Saving()
    {
        yield break;
    }

    public static void EndingWithoutDeath_CommonEnding() { }

    public void ClosingGamePhaseBehaviour() { }
}
