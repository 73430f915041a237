/*
 * Declares a type for calls that take nothing and return nothing.
 */
namespace Quarnvale;

public sealed partial class MainMenuScript
{
    public delegate void Callback();
}
