namespace Quarnvale;

public sealed partial class GameplayData
{
    /// <summary>Luck that fades spin by spin. Free while it has no tag.</summary>
    public sealed class ExtraLuckEntry
    {
        public string? tag;
        public float luck;
        public float luckMax;
        public int spinsLeft;
        public int spinsLeftMax;

        public void Clear()
        {
            tag = null;
            luck = 0;
            luckMax = 0;
            spinsLeft = 0;
            spinsLeftMax = 0;
        }
    }
}
