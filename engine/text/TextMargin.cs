namespace Quarnvale.Engine;

/// <summary>Free room at the four sides.</summary>
public readonly record struct TextMargin(float Left, float Top, float Right, float Bottom)
{
    public TextMargin(float all) : this(all, all, all, all) { }
}
