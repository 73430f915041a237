namespace Quarnvale;

public static partial class Data
{
    public sealed partial class SettingsData
    {
        /// <summary>Height of the rendered picture; <c>_auto</c> is the display's, at most 720.</summary>
        public enum VerticalResolution
        {
            _native = 0,
            _360p = 1,
            _480p = 2,
            _720p = 3,
            _1080p = 4,
            _1440p = 5,
            _4k = 6,
            _auto = 7,
        }
    }
}
