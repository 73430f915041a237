/*
 * Repairs freshly loaded settings in place. Loading_Prepare pulls numbers into their ranges,
 * mostly through BringIntoLimits, and puts a default where an enum value is not one to choose. The
 * per-player values come by reference from Fov, CameraSpeed and CursorSpeed, which first rebuild a
 * missing list, so the correction lands in the stored list itself.
 */
namespace Quarnvale;

public static partial class Data
{
    /// <remarks>After a load: values that no menu offers would stop the game's clocks or leave it without a picture.</remarks>
    public sealed partial class SettingsData
    {
        public void Loading_Prepare()
        {
            transitionSpeed = Math.Clamp(transitionSpeed, 1, 4);
            BringIntoLimits(ref volumeMaster, 0, 1, AUDIO_MASTER_VOLUME_DEFAULT);
            BringIntoLimits(ref volumeMusic, 0, 1, AUDIO_MUSIC_VOLUME_DEFAULT);
            BringIntoLimits(ref volumeSound, 0, 1, AUDIO_SFX_VOLUME_DEFAULT);
            BringIntoLimits(ref fanVolume, 0, 1, AUDIO_FAN_VOLUME_DEFAULT);
            BringIntoLimits(ref Fov(0), FOV_MIN, FOV_MAX, FOV_DEFAULT);
            BringIntoLimits(ref CameraSpeed(0).X, CAMERA_SENSITIVITY_LIMIT_MIN, CAMERA_SENSITIVITY_LIMIT_MAX, CAMERA_SENSITIVITY_X_DEFAULT);
            BringIntoLimits(ref CameraSpeed(0).Y, CAMERA_SENSITIVITY_LIMIT_MIN, CAMERA_SENSITIVITY_LIMIT_MAX, CAMERA_SENSITIVITY_Y_DEFAULT);
            BringIntoLimits(ref CursorSpeed(0), VIRTUAL_CURSOR_SENSITIVITY_LIMIT_MIN, VIRTUAL_CURSOR_SENSITIVITY_LIMIT_MAX, VIRTUAL_CURSOR_SENSITIVITY_DEFAULT);
            if (!IsOffered(fpsOption, FpsOption._count))
                fpsOption = FPS_OPTION_DEFAULT;
            if (!IsOffered(crtFilter, CrtFilter._count))
                crtFilter = CRT_FILTER_DEFAULT;
            if (!IsOffered(tateMode, TateMode._count))
                tateMode = TATE_MODE_DEFAULT;
            if (!IsOffered(keyboardLayout, KeyboardLayout.count))
                keyboardLayout = KeyboardLayout.keyboard_QWERTY;
            // This enum has no count member, so being defined is enough.
            if (!Enum.IsDefined(verticalResolution))
                verticalResolution = VERTICAL_RESOLUTION_DEFAULT;
            if (!Enum.IsDefined(language))
                language = LANGUAGE_DEFAULT;
        }

        /// <summary>
        /// NaN needs its own branch because Math.Clamp would hand it back unchanged. With limits 0
        /// and 1, a stored 1.7 becomes 1 and NaN becomes the standard.
        /// </summary>
        private static void BringIntoLimits(ref float value, float least, float most, float standard) =>
            value = float.IsNaN(value) ? standard : Math.Clamp(value, least, most);

        /// <summary>
        /// Enum.IsDefined alone would accept the count entry, since it is a named member too: a
        /// stored FpsOption of 3 is caught only by the comparison.
        /// </summary>
        private static bool IsOffered<T>(T value, T count) where T : struct, Enum => Enum.IsDefined(value) && !value.Equals(count);
    }
}
