namespace Quarnvale;

/// <summary>How the grafting machine works, on a phone.</summary>
public sealed class SurgeryMachineTutorialScreen : Component
{
    public bool IsOpen { get; private set; }

    public void Open() { }
    public void Close() { }
}
