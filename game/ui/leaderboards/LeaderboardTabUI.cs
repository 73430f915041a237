namespace Quarnvale;

/// <summary>A tab of the leaderboards, and its sizes before any layout.</summary>
public sealed class LeaderboardTabUI
{
    public RectTransform? TextTransform, BackgroundTransform, BackgroundHoveredTransform;
    public float OriginalOffset, OriginalTextWidth, OriginalBackgroundWidth, BackgroundToHoverWidthDelta;
}
