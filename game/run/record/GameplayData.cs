namespace Quarnvale;

/// <summary>
/// The current run: everything that a run changes and a save must keep. Read and changed through static accessors, which
/// answer with a neutral value, or do nothing, while there is no run. <see cref="Data.GameData"/> owns the record.
/// </summary>
public sealed partial class GameplayData
{
    /// <summary>The current run, if a cross-run record is loaded.</summary>
    public static GameplayData? Instance => Data.GameData.inst?.gameplayData;
}
