/*
 * Gives an option a place that depends on a condition. The condition runs at each read of
 * IsActive, but a change shows only once MenuConfig.UpdateActiveOptions has run again.
 */
namespace Quarnvale;

public sealed partial class MainMenuScript
{
    /// <summary>Asked anew whenever the page is built.</summary>
    public sealed class MenuConfigOptionEntryDynamic(
        IMenuOption option, MenuConfigOptionEntryDynamic.ActiveConditionDelegate activeConditionAction)
        : IMenuConfigOptionEntry
    {
        public delegate bool ActiveConditionDelegate();

        public IMenuOption Option { get; } = option;

        public bool IsActive => activeConditionAction();
    }
}
