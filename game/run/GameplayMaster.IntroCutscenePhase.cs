namespace Quarnvale;

public sealed partial class GameplayMaster
{
    public enum IntroCutscenePhase
    {
        introDialogueOrDeckBox = 0,
        tutorial = 1,
        finalization = 2,
        done = 3,
    }
}
