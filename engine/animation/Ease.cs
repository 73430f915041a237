namespace Quarnvale.Engine;

public enum Ease
{
    /// <summary>The default: starts fast, ends slowly.</summary>
    OutQuad,
    InOutQuad,
    Linear,
}
