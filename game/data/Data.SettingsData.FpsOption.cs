/*
 * Lists the phone frame rates; Loading_Prepare swaps _count or any undefined number for
 * FPS_OPTION_DEFAULT.
 */
namespace Quarnvale;

public static partial class Data
{
    public sealed partial class SettingsData
    {
        /// <summary>Frames a second on phones.</summary>
        public enum FpsOption
        {
            _30 = 0,
            _60 = 1,
            _Max = 2,
            _count = 3,
        }
    }
}
