namespace Quarnvale;

/// <summary>How the tabs of the leaderboards spread on a phone.</summary>
public sealed class LeaderboardTabsLayoutConfig;
