namespace Quarnvale.Engine;

/// <summary>Fades everything below it together.</summary>
public sealed class OpacityGroup : Component
{
    public float Opacity { get; set; } = 1;
}
