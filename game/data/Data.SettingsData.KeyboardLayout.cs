/*
 * Lists the keyboard layouts; count ends the list, and Loading_Prepare turns it into
 * keyboard_QWERTY when loaded.
 */
namespace Quarnvale;

public static partial class Data
{
    public sealed partial class SettingsData
    {
        public enum KeyboardLayout
        {
            keyboard_QWERTY = 0,
            keyboard_AZERTY = 1,
            keyboard_DVORAK = 2,
            keyboard_COLEMAK = 3,
            count = 4,
        }
    }
}
