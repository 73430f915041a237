namespace Quarnvale;

public sealed partial class GameplayData
{
    /// <summary>What the run has made of one kind of pattern. Found again by name after loading.</summary>
    public sealed class PatternData
    {
        public string? patternKindAsString = "";
        public double extraValue;

        public void Initialize(string? patternKindAsString)
        {
            if (string.IsNullOrEmpty(patternKindAsString))
            {
                Log.Error("Trying to initialize a pattern with an empty or null string. This is not allowed.");
                return;
            }

            this.patternKindAsString = patternKindAsString;
            extraValue = 0;
        }
    }
}
