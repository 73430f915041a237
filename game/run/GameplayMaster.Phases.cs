namespace Quarnvale;

public sealed partial class GameplayMaster
{
    public static GamePhase GetGamePhase() => instance.Exists() ? instance.gamePhase : GamePhase.Undefined;

    /// <summary>Leaves the old phase and enters the new one. The same phase again changes nothing unless forced.</summary>
    public static void SetGamePhase(GamePhase phase, bool forceSame = false, string? extraInfos = null) { }

    public void TimePlayedCount() { }
}
