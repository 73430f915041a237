/*
 * Keeps a menu page's title, parent and entries, and picks out the options that show now. A line's
 * number counts in Options, not in OptionEntries, so UpdateActiveOptions has to run before the
 * page is used.
 */
namespace Quarnvale;

public sealed partial class MainMenuScript
{
    /// <summary>One page.</summary>
    public sealed class MenuConfig(string titleLocaKey, MenuIndex parentMenu, IMenuConfigOptionEntry[] optionEntries)
    {
        public string TitleLocaKey { get; } = titleLocaKey;

        /// <summary>All that the page can show, in its order.</summary>
        public IMenuConfigOptionEntry[] OptionEntries { get; } = optionEntries;

        /// <summary>Those that show now.</summary>
        public List<IMenuOption> Options { get; } = [];

        public MenuIndex ParentMenu { get; } = parentMenu;

        /// <summary>
        /// Select stores the chosen line here, and GoBack returns to it.
        /// </summary>
        public int LastActiveIndex { get; set; }

        public void UpdateActiveOptions()
        {
            // Later options move up over hidden ones: if the second of three is inactive, the
            // third gets index 1.
            Options.Clear();
            foreach (var entry in OptionEntries)
            {
                if (entry.IsActive)
                    Options.Add(entry.Option);
            }
        }
    }
}
