namespace Quarnvale;

/// <summary>A button for testers; never shown in the finished game.</summary>
public sealed class PlaytestSurveyScript : Component
{
    public void UpdateButtonText() { }
}
