namespace Quarnvale;

/// <summary>What became of the run.</summary>
public sealed partial class StatsScript : Singleton<StatsScript>
{
    public static bool IsEnabled() => false;
    public static void Open(ShowKind showKind) { }
    public static void Close() { }
    public void UpdateTextString() { }
}
