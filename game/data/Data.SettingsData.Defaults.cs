/*
 * Gives the settings their default values and limits. Fixed values are constants; what the
 * platform decides, and the Vector2, are properties worked out at each read. Nothing is clamped
 * here: a MIN and MAX pair only takes effect where other code compares with it.
 */
namespace Quarnvale;

public static partial class Data
{
    public sealed partial class SettingsData
    {
        /// <summary>
        /// With _auto, ResolutionDesiredHeightGet takes the display's height but at most 720: a
        /// display of 1080 lines gives 720, one of 600 lines gives 600.
        /// </summary>
        public const VerticalResolution VERTICAL_RESOLUTION_DEFAULT = VerticalResolution._auto;
        /// <summary>
        /// Together with a height of 720 this makes a picture 1280 wide.
        /// </summary>
        public const WidthAspectRatio WIDTH_ASPECT_RATIO_DEFAULT = WidthAspectRatio._16_9;
        public const FpsOption FPS_OPTION_DEFAULT = FpsOption._30;
        public const CrtFilter CRT_FILTER_DEFAULT = CrtFilter.none;
        public const bool CHROMATIC_ABERRATION_DEFAULT = true;
        public const bool BLOOM_DEFAULT = true;
        public const bool MOTION_BLUR_DEFAULT = false;
        public const bool VSYNC_DEFAULT = true;
        public const bool SCREENSHAKE_DEFAULT = true;
        public const TateMode TATE_MODE_DEFAULT = TateMode.none;
        public const float FOV_DEFAULT = 60;
        public const float FOV_MIN = 30;
        public const float FOV_MAX = 180;
        public const SplitScreenKind CAMERA_SPLIT_SCREEN_KIND_DEFAULT = SplitScreenKind.horizontal;
        public const float AUDIO_MASTER_VOLUME_DEFAULT = 1;
        public const float AUDIO_MUSIC_VOLUME_DEFAULT = 0.5f;
        public const float AUDIO_SFX_VOLUME_DEFAULT = 0.5f;
        public const float AUDIO_FAN_VOLUME_DEFAULT = 1;
        public const Translation.Language LANGUAGE_DEFAULT = Translation.Language.English;
        public const bool JOYSTICK_VIBRATION_DEFAULT = true;
        public const float CAMERA_SENSITIVITY_X_DEFAULT = 1;
        public const float CAMERA_SENSITIVITY_Y_DEFAULT = 1;
        public const float CAMERA_SENSITIVITY_LIMIT_MIN = 0.1f;
        public const float CAMERA_SENSITIVITY_LIMIT_MAX = 10;
        public const bool CONTROLS_INVERT_MOVEMENT_X_DEFAULT = false;
        public const bool CONTROLS_INVERT_MOVEMENT_Y_DEFAULT = false;
        public const bool CONTROLS_INVERT_CAMERA_X_DEFAULT = false;
        public const bool CONTROLS_INVERT_CAMERA_Y_DEFAULT = false;
        public const bool CONTROLS_INVERT_SCROLLING_X_DEFAULT = false;
        public const bool CONTROLS_INVERT_SCROLLING_Y_DEFAULT = false;
        public const bool SLOTMACHINE_ZOOM_DEFAULT = false;
        public const float VIRTUAL_CURSOR_SENSITIVITY_DEFAULT = 1;
        public const float VIRTUAL_CURSOR_SENSITIVITY_LIMIT_MIN = 0.1f;
        public const float VIRTUAL_CURSOR_SENSITIVITY_LIMIT_MAX = 10;

        public static bool FullscreenDefault => PlatformMaster.PlatformSupports_FullscreenSwitching();

        /// <summary>
        /// Written like a constant, yet each read asks the platform, so it can't stand where the
        /// language demands a constant.
        /// </summary>
        public static int QUALITY_DEFAULT => PlatformMaster.QualityDefaultGet();

        /// <summary>
        /// A Vector2 can't be const, so each read builds the pair from the two constants above.
        /// </summary>
        private static Vector2 CameraSensitivityDefault => new(CAMERA_SENSITIVITY_X_DEFAULT, CAMERA_SENSITIVITY_Y_DEFAULT);
    }
}
