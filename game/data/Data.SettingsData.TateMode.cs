/*
 * Lists the turns of the picture; Apply falls back to none without rendering to a texture, and
 * Loading_Prepare rejects _count.
 */
namespace Quarnvale;

public static partial class Data
{
    public sealed partial class SettingsData
    {
        /// <summary>How the rendered picture is turned.</summary>
        public enum TateMode
        {
            none = 0,
            horizontalLeft = 1,
            horizontalRight = 2,
            upsideDown = 3,
            _count = 4,
        }
    }
}
