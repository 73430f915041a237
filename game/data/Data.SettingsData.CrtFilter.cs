/*
 * Numbers the CRT filter choices from 0 without gaps, so _count equals their number.
 */
namespace Quarnvale;

public static partial class Data
{
    public sealed partial class SettingsData
    {
        public enum CrtFilter
        {
            none = 0,
            border = 1,
            scanlines = 2,
            full = 3,
            _count = 4,
        }
    }
}
