namespace Quarnvale;

/// <summary>The spin, up to its final set of patterns.</summary>
public sealed partial class SlotMachineScript
{
    public void Spin() { }

    public void StopSpin() { }

    public void SpinFailsafeRestartTimer() { }

    /// <summary>Ends when no charm animation is queued; takes at least one frame.</summary>
    public IEnumerator<Wait> WaitForTriggerAnimation()
    {
        yield break;
    }
}
