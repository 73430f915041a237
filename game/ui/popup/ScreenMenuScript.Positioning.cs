/*
 * Chooses in SetPositioning how the box is shifted and where the cursor starts.
 */
namespace Quarnvale;

public sealed partial class ScreenMenuScript
{
    public enum Positioning
    {
        center = 0,
        centerDownLittle = 1,
        centerTopALittlle = 2,
        down = 3,
        downDown = 4,
        slotMachineFixedMobile = 5,
    }
}
