namespace Quarnvale.Engine;

/// <summary>Fades its own object and everything below it together.</summary>
public sealed class OpacityGroup : Component
{
    public float Opacity { get; set; } = 1;
}
