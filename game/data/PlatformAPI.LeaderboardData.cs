namespace Quarnvale;

public abstract partial class PlatformAPI
{
    /// <summary>One row of a board. The score is the number of the deadline that the run reached.</summary>
    public sealed class LeaderboardData
    {
        public string playerName = "Null";
        public int position;
        public int deadlineHighscore;
        public RunModifierScript.Identifier memoryCardUsed = RunModifierScript.Identifier.defaultModifier;
        public int seed;
        public bool verifiableSeed;
    }
}
