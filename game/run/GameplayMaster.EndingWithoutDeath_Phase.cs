namespace Quarnvale;

public sealed partial class GameplayMaster
{
    public enum EndingWithoutDeath_Phase
    {
        begin = 0,
        waitingRoutine = 1,
        done = 2,
    }
}
