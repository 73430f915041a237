/*
 * Names the two split-screen directions stored in cameraSplitScreenKind, with horizontal as zero.
 */
namespace Quarnvale;

public static partial class Data
{
    public sealed partial class SettingsData
    {
        public enum SplitScreenKind
        {
            horizontal = 0,
            vertical = 1,
        }
    }
}
