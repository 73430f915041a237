namespace Quarnvale;

public sealed partial class GameplayMaster
{
    /// <summary>The steps after the last spin of a round.</summary>
    public enum InterestsAndTicketsPhase
    {
        beforeInterestsAndThrisks = 0,
        interestsAtAtm = 1,
        thriskTickets = 2,
        thriskTicketsWait = 3,
        shakeTrapdoor_Optional = 4,
        done = 5,
    }
}
