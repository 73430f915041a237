/*
 * Names the menu's pages, which are the keys of _menuConfigs; mainMenu is the top one, where
 * GoBack resumes instead of going up.
 */
namespace Quarnvale;

public sealed partial class MainMenuScript
{
    public enum MenuIndex
    {
        undefined = -1,
        mainMenu = 0,
        settings = 1,
        settingsAccessiblity = 2,
        settingsVideoAndAudio = 3,
        settingsOthers = 4,
        settingsGame = 5,
        settingsInput = 6,
    }
}
