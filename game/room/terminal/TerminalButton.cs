namespace Quarnvale;

/// <summary>A button on the terminal's screen.</summary>
public class TerminalButton : Component
{
    public bool IsMouseOver() => false;
    public bool IsMouseOnMe() => false;
    public void HoveredState_Set(bool state) { }
    public bool HoveredState_Get() => false;
    public void HoverColor() { }
    public bool FlashState_Get() => false;
    public void FlashState_Set(bool state) { }
}
