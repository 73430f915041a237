/*
 * Keeps the current pack deal in a static field from Awake to OnDestroy or a state reset; its row
 * in Screens has no action for a death.
 */
namespace Quarnvale;

/// <summary>Packs of memory cards, offered for a deadline paid early.</summary>
public sealed class MemoryPackDealUI : Component
{
    public static MemoryPackDealUI? instance;

    static MemoryPackDealUI() => StaticState.OnReset(() => instance = null);

    public static void DealPropose() { }
    public static bool IsDealRunnning() => false;
    public void Pack_Hide() { }
    public void Pack_ShowCards() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
