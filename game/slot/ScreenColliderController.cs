namespace Quarnvale;

/// <summary>Turns clicks on the machine's screen into stars, and every 666th into luck.</summary>
public sealed class ScreenColliderController : Component
{
    public void RefreshClickCounts() { }

    public bool IsMouseOver() => false;
}
