/*
 * Lists the picture shapes, width before height, so _4_3 is wide and _3_4 is tall;
 * widthAspectRatio stores the choice.
 */
namespace Quarnvale;

public static partial class Data
{
    public sealed partial class SettingsData
    {
        /// <summary><c>_extend</c> is the display's own shape.</summary>
        public enum WidthAspectRatio
        {
            _extend = 0,
            _4_3 = 1,
            _3_4 = 2,
            _16_9 = 3,
            _9_16 = 4,
            _3_2 = 5,
            _2_3 = 6,
        }
    }
}
