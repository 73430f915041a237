/*
 * Keeps the choices for picture size, frame rate and keyboard layout, and turns the first two into
 * numbers. Resolution and aspect ratio go through setters that check the platform's list, and
 * their next and previous steps walk that list; frame rate and layout step through their enum
 * values by modulo. The picture's height is found first and its width follows from it through
 * WidthFor, which NativeHeight also uses to see whether the picture fits. The setters change only
 * the fields: SaveSettingsAndApply stores them and calls Apply.
 */
namespace Quarnvale;

public static partial class Data
{
    public sealed partial class SettingsData
    {
        /// <summary>What the platform offers; asked for once.</summary>
        private static VerticalResolution[]? supportedVerticalResolutions;

        /// <summary>
        /// Static, so the list outlives the record when a load or reset puts a new one into
        /// SettingsData.inst.
        /// </summary>
        private static WidthAspectRatio[]? supportedWidthAspectRatios;

        public VerticalResolution VerticalResolutionGet() => verticalResolution;

        /// <summary>Refuses what the platform doesn't support.</summary>
        public void VerticalResolutionSet(VerticalResolution vRes)
        {
            // A refused value leaves the old one in place, and the log is the only sign of it, as
            // nothing is returned to the caller.
            if (SupportedVerticalResolutions().Contains(vRes))
                verticalResolution = vRes;
            else
                Log.Error("Settings: Vertical Resolution not supported by platform.");
        }

        /// <summary>
        /// Follows the order of the platform's list, not of the enum. After the last entry comes
        /// the first: with three entries, index 2 gives (2 + 1) % 3 = 0.
        /// </summary>
        public void VerticalResolutionSetNext() => VerticalResolutionSet(Next(SupportedVerticalResolutions(), verticalResolution));

        /// <summary>
        /// Only an index above 0 has an entry before it, so the first entry wraps to the last.
        /// </summary>
        public void VerticalResolutionSetPrevious() => VerticalResolutionSet(Previous(SupportedVerticalResolutions(), verticalResolution));

        public string VerticalResolutionGetDebugName() => verticalResolution switch
        {
            VerticalResolution._native => "Vertical Resolution: Native",
            VerticalResolution._360p => "Vertical Resolution: 360p",
            VerticalResolution._480p => "Vertical Resolution: 480p",
            VerticalResolution._720p => "Vertical Resolution: 720p",
            VerticalResolution._1080p => "Vertical Resolution: 1080p",
            VerticalResolution._1440p => "Vertical Resolution: 1440p",
            VerticalResolution._4k => "Vertical Resolution: 4k",
            VerticalResolution._auto => "Vertical Resolution: Auto",
            _ => "Undefined",
        };

        public WidthAspectRatio WidthAspectRatioGet() => widthAspectRatio;

        /// <inheritdoc cref="VerticalResolutionSet"/>
        public void WidthAspectRatioSet(WidthAspectRatio aspectRatio)
        {
            if (SupportedWidthAspectRatios().Contains(aspectRatio))
                widthAspectRatio = aspectRatio;
            else
                Log.Error("Settings: Aspect ratio not supported by platform.");
        }

        public void WidthAspectRatioSetNext() => WidthAspectRatioSet(Next(SupportedWidthAspectRatios(), widthAspectRatio));

        public void WidthAspectRatioSetPrevious() => WidthAspectRatioSet(Previous(SupportedWidthAspectRatios(), widthAspectRatio));

        public string WidthAspectRatioGetDebugName() => widthAspectRatio switch
        {
            WidthAspectRatio._extend => "Width Aspect Ratio: Extend",
            WidthAspectRatio._4_3 => "Width Aspect Ratio: 4:3",
            WidthAspectRatio._3_4 => "Width Aspect Ratio: 3:4",
            WidthAspectRatio._16_9 => "Width Aspect Ratio: 16:9",
            WidthAspectRatio._9_16 => "Width Aspect Ratio: 9:16",
            WidthAspectRatio._3_2 => "Width Aspect Ratio: 3:2",
            WidthAspectRatio._2_3 => "Width Aspect Ratio: 2:3",
            _ => "Undefined",
        };

        /// <summary>The size of the rendered picture, in pixels.</summary>
        public int ResolutionDesiredHeightGet() => verticalResolution switch
        {
            VerticalResolution._360p => 360,
            VerticalResolution._480p => 480,
            VerticalResolution._720p => 720,
            VerticalResolution._1080p => 1080,
            VerticalResolution._1440p => 1440,
            VerticalResolution._4k => 2160,
            VerticalResolution._auto => Math.Min(Application.Host.DisplayHeight, 720),
            _ => NativeHeight(),
        };

        /// <inheritdoc cref="ResolutionDesiredHeightGet"/>
        public int ResolutionDesiredWidthGet()
        {
            // Fixed heights drop the fraction: 480 at 16:9 is 853.33 and becomes 853. Native
            // rounds up: a window of 1366 x 768 at 16:9 needs 1365.33 and gets 1366.
            var width = WidthFor(ResolutionDesiredHeightGet());
            // A part of a pixel would stay black beside it.
            return (int)(verticalResolution == VerticalResolution._native ? MathF.Ceiling(width) : width);
        }

        /// <summary>Of the picture that fills the screen or the window with its own pixels.</summary>
        private int NativeHeight()
        {
            // Also reached by a stored value that has no case of its own in
            // ResolutionDesiredHeightGet; the width of such a value is cut off, not rounded up.
            var host = Application.Host;
            var (width, height) = fullscreenEnabled ? (host.DisplayWidth, host.DisplayHeight) : (host.WindowWidth, host.WindowHeight);
            var wanted = WidthFor(height);
            // Too wide a picture is shrunk until its width fits. A window of 1600 x 1200 at 16:9
            // would want 2133.33, so the height becomes 1200 * 1600 / 2133.33 = 900, and
            // WidthFor(900) is 1600 again. If it fits, the full height stays.
            return wanted > width ? (int)MathF.Round(height * width / wanted) : height;
        }

        /// <summary>
        /// The float parameter keeps the fractions that integer division would lose; the last case
        /// needs its cast for the same reason. That case serves _extend and takes the display's
        /// proportions even in a window: 2560 x 1080 turns a height of 720 into 1706.67.
        /// </summary>
        private float WidthFor(float height) => widthAspectRatio switch
        {
            WidthAspectRatio._4_3 => height * 4 / 3,
            WidthAspectRatio._3_4 => height * 3 / 4,
            WidthAspectRatio._16_9 => height * 16 / 9,
            WidthAspectRatio._9_16 => height * 9 / 16,
            WidthAspectRatio._3_2 => height * 3 / 2,
            WidthAspectRatio._2_3 => height * 2 / 3,
            _ => (float)Application.Host.DisplayWidth / Application.Host.DisplayHeight * height,
        };

        public FpsOption FpsOptionGet() => fpsOption;
        public void FpsOptionSet(FpsOption option) => fpsOption = option;
        public void FpsOptionSetNext() => fpsOption = (FpsOption)(((int)fpsOption + 1) % (int)FpsOption._count);
        /// <summary>
        /// Adding 2 is a step back only while _count is 3: 0 becomes 2, and 1 becomes 3 % 3 = 0.
        /// Another option needs another number here.
        /// </summary>
        public void FpsOptionSetPrevious() => fpsOption = (FpsOption)(((int)fpsOption + 2) % (int)FpsOption._count);

        /// <summary>
        /// Unknown values read as "30" here and as 30 in FpsOptionIntGet; change both together, or
        /// the label and the number drift apart.
        /// </summary>
        public string FpsOptionTranslationEntryGet() => fpsOption switch
        {
            FpsOption._Max => Translation.Get("MENU_OPTION_SETTINGS_VIDEO_FPS_MAX"),
            FpsOption._60 => "60",
            _ => "30",
        };

        public int FpsOptionIntGet() => fpsOption switch
        {
            FpsOption._Max => 666,
            FpsOption._60 => 60,
            _ => 30,
        };

        public KeyboardLayout KeyboardLayoutGet() => keyboardLayout;
        public void KeyboardLayoutSet(KeyboardLayout layout) => keyboardLayout = layout;

        /// <summary>The setting alone; <see cref="Controls.KeyboardLayoutNext"/> also rebinds the keys.</summary>
        public void KeyboardLayourNext() => keyboardLayout = (KeyboardLayout)(((int)keyboardLayout + 1) % (int)KeyboardLayout.count);
        /// <summary>
        /// Adding 3 steps back by one as long as count is 4, so a new layout must raise it. Like
        /// its counterpart, it leaves the keys as they are bound.
        /// </summary>
        public void KeyboardLayourPrevious() => keyboardLayout = (KeyboardLayout)(((int)keyboardLayout + 3) % (int)KeyboardLayout.count);

        /// <summary>
        /// The list needs at least one entry: Next divides by its length and Previous falls back on
        /// its last element.
        /// </summary>
        private static VerticalResolution[] SupportedVerticalResolutions() =>
            supportedVerticalResolutions ??= PlatformMaster.PlatformSupportedVerticalResolutions();

        private static WidthAspectRatio[] SupportedWidthAspectRatios() =>
            supportedWidthAspectRatios ??= PlatformMaster.PlatformSupportedWidthAspectRatios();

        /// <summary>From a value that isn't offered, as the defaults on a computer, to the first one.</summary>
        private static T Next<T>(T[] offered, T now) => offered[(Array.IndexOf(offered, now) + 1) % offered.Length];

        /// <summary>From a value that isn't offered to the last one.</summary>
        private static T Previous<T>(T[] offered, T now) => Array.IndexOf(offered, now) is > 0 and var place ? offered[place - 1] : offered[^1];
    }
}
