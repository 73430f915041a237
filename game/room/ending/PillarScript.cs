namespace Quarnvale;

/// <summary>One of the four numbered pillars behind the exit door.</summary>
public sealed class PillarScript : Component
{
    public Label? numberText;

    /// <summary>0 to 3.</summary>
    public int index;

    /// <summary>The four pillars wear the numbers of one group of four, and the first one that of the room which was left.</summary>
    public static int NumberOf(int index, int leftBefore) => leftBefore / 4 * 4 + (leftBefore % 4 + index) % 4;

    protected override void Start()
    {
        if (PlatformMaster.IsInitialized() && numberText.Exists() && numberText.Enabled)
            numberText.Text = $"{NumberOf(index, Data.GameData.inst!.goodEndingCounter):00}";
    }
}
