/*
 * Gives an option a fixed place on its page, whatever the state of the game.
 */
namespace Quarnvale;

public sealed partial class MainMenuScript
{
    public sealed class MenuConfigOptionEntry(IMenuOption option) : IMenuConfigOptionEntry
    {
        public IMenuOption Option { get; } = option;

        public bool IsActive => true;
    }
}
