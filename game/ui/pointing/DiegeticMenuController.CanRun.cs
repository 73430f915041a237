/*
 * The question behind OnCanRun: an answer of false blocks the menu.
 */
namespace Quarnvale;

public sealed partial class DiegeticMenuController
{
    public delegate bool CanRun();
}
