/*
 * Runs when Select chooses its option, before sound and closing.
 */
namespace Quarnvale;

public sealed partial class ScreenMenuScript
{
    public delegate void OptionEvent();
}
