/*
 * ShowsOutline chooses by these, but an outline forced on mobile overrides them.
 */
namespace Quarnvale;

public sealed partial class DiegeticMenuElement
{
    /// <summary>When the outline shows.</summary>
    public enum HoverVisualBehaviour
    {
        alwaysOff = 0,
        onHover = 1,
        onSelectOrMouseHover = 2,
    }
}
