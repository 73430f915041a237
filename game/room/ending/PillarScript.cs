namespace Quarnvale;

/// <summary>One of the four numbered pillars behind the exit door.</summary>
public sealed class PillarScript : Component
{
    public Label? numberText;

    /// <summary>0 to 3.</summary>
    public int index;
}
