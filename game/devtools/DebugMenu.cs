namespace Quarnvale;

/// <summary>The panel that four fingers open.</summary>
public sealed class DebugMenu : Component
{
    public void DetectDebugMenuRequest(bool forceToggle) { }
    public void ToggleFPSCounter(bool on) { }
    public void CloseMenu() { }
    public void SetSmoothSlotSideTransition(bool on) { }
    public void ToggleConsole(bool on) { }
    public void ActivatePhone() { }
    public void TestPowerups() { }
    public void ShowCards() { }
    public void MaxTickets() { }
    public void AddDeposit() { }
    public void GiveCash() { }
    public void PayDeadline() { }
    public void ProposeDeal() { }
    public void ShowCrane() { }
    public void ShowEnding(int endingIndex) { }
    public void SetInspectTime(float duration) { }
    public void SetTooltipDelay(float delay) { }
    public void UpdateInspectTime() { }
}
