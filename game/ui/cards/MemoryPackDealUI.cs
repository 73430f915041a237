namespace Quarnvale;

/// <summary>Packs of memory cards, offered for a deadline paid early.</summary>
public sealed class MemoryPackDealUI : Singleton<MemoryPackDealUI>
{
    public static void DealPropose() { }
    public static bool IsDealRunnning() => false;
    public void Pack_Hide() { }
    public void Pack_ShowCards() { }
}
