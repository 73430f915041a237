namespace Quarnvale;

/// <summary>Draws how evenly the game's random numbers fall.</summary>
public sealed class TestScript : Component
{
    public void GraphShow() { }
    public int GetRndVal() => 0;
    public void TextReset() { }
}
