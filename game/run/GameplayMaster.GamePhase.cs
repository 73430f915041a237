namespace Quarnvale;

public sealed partial class GameplayMaster
{
    /// <summary>What the run is doing. Each phase has its own behaviour in every frame.</summary>
    public enum GamePhase
    {
        intro = 0,
        cutscene = 1,
        tutorialObsolete = 2,
        preparation = 3,
        equipping = 4,
        gambling = 5,
        death = 6,
        endingWithoutDeath = 7,
        closingGame = 8,
        terminal = 9,
        phone = 10,
        Count = 11,
        Undefined = 12,
    }
}
