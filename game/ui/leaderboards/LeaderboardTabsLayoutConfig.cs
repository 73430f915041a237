namespace Quarnvale;

/// <summary>How the tabs of the leaderboards spread on a phone.</summary>
public readonly record struct LeaderboardTabsLayoutConfig(float SpacingFactor, float WidthFactor, float HorizontalOffset)
{
    public static LeaderboardTabsLayoutConfig Default => new(1, 1, 0);
}
