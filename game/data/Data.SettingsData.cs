/*
 * Holds the player's choices in one shared object, reached through inst, and passes them on to the
 * engine. After a load, Loading_Prepare repairs the values, and Apply pushes them to the host,
 * cameras, rendering, controls and translation. Before the object is written, _PrepareForSaving
 * collects the control maps, which live elsewhere. Apply also corrects choices that cannot be
 * carried out, so it can change the fields.
 */
using System.Text.Json.Serialization;

namespace Quarnvale;

public static partial class Data
{
    /// <summary>What the player chose. Its fields stand in the file in this order; everybody reads them directly.</summary>
    public sealed partial class SettingsData
    {
        /// <summary>
        /// A field that the stored text lacks keeps the value given here, because the serializer
        /// fills an object built by the normal constructor; a flag without an initial value is then
        /// off.
        /// </summary>
        public bool dyslexicFontEnabled;
        public bool colorblindModeEnabled;
        public bool flashingLightsReducedEnabled;
        public bool wobblyPolygons = true;
        public bool fullscreenEnabled = FullscreenDefault;
        public VerticalResolution verticalResolution = VERTICAL_RESOLUTION_DEFAULT;
        public WidthAspectRatio widthAspectRatio = WIDTH_ASPECT_RATIO_DEFAULT;
        public FpsOption fpsOption = FPS_OPTION_DEFAULT;
        public CrtFilter crtFilter = CRT_FILTER_DEFAULT;
        public bool chromaticAberrationEnabled = CHROMATIC_ABERRATION_DEFAULT;
        public bool bloomEnabled = BLOOM_DEFAULT;
        public bool motionBlurEnabled = MOTION_BLUR_DEFAULT;
        public bool vsyncEnabled = VSYNC_DEFAULT;
        public bool screenshakeEnabled = SCREENSHAKE_DEFAULT;
        public int qualityLevel = -1;
        public TateMode tateMode = TATE_MODE_DEFAULT;
        /// <summary>
        /// System.Text.Json passes over private fields unless JsonInclude marks them. The type
        /// allows null since a file may hold null here; read it through Fov, which repairs that.
        /// </summary>
        [JsonInclude] private float[]? _fieldOfViews = [FOV_DEFAULT];
        public SplitScreenKind cameraSplitScreenKind = CAMERA_SPLIT_SCREEN_KIND_DEFAULT;
        public float volumeMaster = AUDIO_MASTER_VOLUME_DEFAULT;
        public float volumeMusic = AUDIO_MUSIC_VOLUME_DEFAULT;
        public float volumeSound = AUDIO_SFX_VOLUME_DEFAULT;
        public float fanVolume = AUDIO_FAN_VOLUME_DEFAULT;
        public Translation.Language language = LANGUAGE_DEFAULT;
        public bool initialLanguageSelectionPerfromed;
        [JsonInclude] private KeyboardLayout keyboardLayout;
        [JsonInclude] private bool[]? joystickVibrationEnabledPerPlayer = [JOYSTICK_VIBRATION_DEFAULT];
        [JsonInclude] private Vector2[]? cameraSensitivity = [CameraSensitivityDefault];
        [JsonInclude] private bool[]? controlsInvertMovementX = [CONTROLS_INVERT_MOVEMENT_X_DEFAULT];
        [JsonInclude] private bool[]? controlsInvertMovementY = [CONTROLS_INVERT_MOVEMENT_Y_DEFAULT];
        [JsonInclude] private bool[]? controlsInvertCameraX = [CONTROLS_INVERT_CAMERA_X_DEFAULT];
        [JsonInclude] private bool[]? controlsInvertCameraY = [CONTROLS_INVERT_CAMERA_Y_DEFAULT];
        [JsonInclude] private bool[]? controlsInvertScrollingX = [CONTROLS_INVERT_SCROLLING_X_DEFAULT];
        [JsonInclude] private bool[]? controlsInvertScrollingY = [CONTROLS_INVERT_SCROLLING_Y_DEFAULT];
        [JsonInclude] private bool[]? slotMachineZoomEnabledPerPlayer = [SLOTMACHINE_ZOOM_DEFAULT];
        [JsonInclude] private float[]? _virtualCursorSensitivity = [VIRTUAL_CURSOR_SENSITIVITY_DEFAULT];
        public string? controlMapsJson;
        /// <summary>
        /// Loading_Prepare holds this to 1 to 4, so a stored 0 becomes 1 and a 9 becomes 4.
        /// </summary>
        public int transitionSpeed = 1;

        private static SettingsData? current;

        /// <summary>
        /// Clears the instance and the two lists of supported choices on a reset; the next read of
        /// inst then builds defaults.
        /// </summary>
        static SettingsData() => StaticState.OnReset(() =>
            (current, supportedVerticalResolutions, supportedWidthAspectRatios) = (null, null, null));

        /// <summary>Never nothing: default values until the stored ones are loaded.</summary>
        public static SettingsData inst { get => current ??= new(); set => current = value; }

        /// <summary>Makes the record whole before it becomes text.</summary>
        public void _PrepareForSaving()
        {
            EnsurePlayerLists();
            // The live maps are held by Controls, so their text is refreshed here; otherwise the
            // file would get the text of an earlier save.
            controlMapsJson = Controls.SaveMapsToJson();
        }

        /// <summary>Hands the values to the engine and to all that don't read them by themselves.</summary>
        public void Apply(bool applyResolution, bool pushControlsJsonToMap)
        {
            if (colorblindModeEnabled)
                Log.Warning("Colorblind mode setting is not implemented");
            CameraGame.UpdateRetroEffectToSettings_All();

            var host = Application.Host;
            // Compared before the next block can overwrite fullscreenEnabled: with the host in a
            // window and the setting on, the two differ, whereas after that overwrite both sides
            // would match.
            var switchesScreen = PlatformMaster.PlatformResolutionCanChange() && host.IsFullScreen != fullscreenEnabled;
            if (!PlatformMaster.PlatformSupports_FullscreenSwitching())
            {
                Log.Warning("Settings: Fullscreen switching is not supported by the platform. Resetting settings var to current fullscreen state.");
                fullscreenEnabled = host.IsFullScreen;
            }
            // Phones pace frames by TargetFrameRate instead, so vertical sync stays off there
            // whatever the player chose.
            host.VSync = vsyncEnabled && !PlatformMaster.PlatformIsMobile();
            if (PlatformMaster.PlatformIsMobile())
                host.TargetFrameRate = FpsOptionIntGet();
            // With none the test ends early and Master.instance is not touched; with another mode
            // it must already exist.
            if (tateMode != TateMode.none && !Master.instance!.RENDER_TO_TEXTURE)
            {
                Log.Warning("Settings: The picture can only be turned when it is rendered to a texture.");
                tateMode = TateMode.none;
            }

            foreach (var camera in CameraGame.list)
                camera.FieldOfViewDefaultUpdate();
            // Comes after the corrections above, so the refresh runs when fullscreenEnabled and
            // tateMode are settled.
            if (applyResolution)
                RenderingMaster.RenderingRefresh(switchesScreen);
            // In this class only _PrepareForSaving renews this text, so it can lag behind the live
            // maps.
            if (pushControlsJsonToMap)
                Controls.LoadMapsFromJson(controlMapsJson);
            Translation.LanguageSet(language);
        }

        /// <summary>A straight line from one range to the other.</summary>
        public static float TransitionSpeedMapped_Get(float from, float fromMin, float fromMax, float toMin, float toMax) =>
            (from - fromMin) / (fromMax - fromMin) * (toMax - toMin) + toMin;
    }
}
