/*
 * Builds the options that the menu's pages are made of, and the texts they show. InitializeOptions
 * fills the fields, mostly through small makers: Way for lines that lead to a page, Setting for
 * lines that step, and Switch and Percent, which wrap Setting for on/off values and for fractions.
 * Texts are worked out when a line is written, not when its option is made, so they follow the
 * settings without being built again. InitializeMenuConfigs must call InitializeOptions before it
 * puts the fields into pages. The steps themselves are the MFunc_ methods, which get a direction
 * and whether to save on closing.
 */
using System.Globalization;
using static Quarnvale.Data;
using Layout = Quarnvale.Data.SettingsData.KeyboardLayout;
using Resolution = Quarnvale.Data.SettingsData.VerticalResolution;

namespace Quarnvale;

/// <remarks>What the lines say. What they do to the settings stands beside the settings' rules.</remarks>
public sealed partial class MainMenuScript
{
    /// <summary>
    /// Null until InitializeOptions has run. Always and When take them with a null-forgiving
    /// operator, so the compiler won't tell of one that was left unset.
    /// </summary>
    private IMenuOption?
        _resumeOption, _restartOption, _achievementsOption, _settingsOption, _resetTutorialOption, _quitGameOption,
        _accessibilityAndRegionSettingsOption, _videoAndAudioSettingsOption, _gameSettingsOption, _inputSettingsOption,
        _deleteDataOption, _twitchOption, _backOption,
        _languageOption, _textEffectsOption, _screenShakeOption, _polygonWobbleOption, _reducedFlashingOption,
        _fullscreenOption, _resolutionOption, _vSyncOption, _frameRateOption, _sfxVolumeOption, _fanVolumeOption,
        _transitionSpeedOption, _vibrationOption, _slotMachineSpinZoomOption, _debugMenuOption,
        _cameraSensitivityOption, _cursorSensitivityOption, _invertCameraYOption, _invertCameraXOption, _keyboardLayoutOption;

    /// <summary>Called once, before the pages are put together.</summary>
    public void InitializeOptions()
    {
        const Strings.SantizationKind Ui = Strings.SantizationKind.ui;
        const string Icon = Strings.TEXT_SYMBOL_LANGUAGES_ICON;

        _resumeOption = new MenuOptionSimpleText("MENU_OPTION_RESUME", static (_, _) => BackInput());
        _restartOption = new MenuOptionSimpleText("MENU_OPTION_RESTART", Ui, (_, _) => AskToRestart());
        _achievementsOption = new MenuOptionActionText(AchievementsText, static (_, _) => OpenAchievements());
        _settingsOption = Way("MENU_OPTION_SETTINGS", MenuIndex.settings, Icon);
        _resetTutorialOption = new MenuOptionSimpleText("MENU_OPTION_RESET_TUTORIAL", (_, _) => MFunc_ResetTutorial());
        _quitGameOption = new MenuOptionSimpleText("MENU_OPTION_QUIT", (_, _) => AskToQuit());

        _accessibilityAndRegionSettingsOption = Way("MENU_OPTION_SETTINGS_ACCESSIBILITY_AND_REGION", MenuIndex.settingsAccessiblity, Icon);
        _videoAndAudioSettingsOption = Way("MENU_OPTION_SETTINGS_VIDEO_AND_AUDIO", MenuIndex.settingsVideoAndAudio);
        _gameSettingsOption = Way("MENU_OPTION_SETTINGS_GAME", MenuIndex.settingsGame);
        _inputSettingsOption = Way("MENU_OPTION_SETTINGS_INPUT", MenuIndex.settingsInput);
        _deleteDataOption = new MenuOptionSimpleText("MENU_OPTION_SETTINGS_OTHERS_DELETE_DATA", (_, _) => AskToErase());
        // Label and press both ask IsLoggedInAndEnabled, so the label tells which way
        // SwitchStreamMode will go.
        _twitchOption = new MenuOptionActionText(
            static () => OnOff("MENU_OPTION_SETTINGS_TWITCH_MODE", TwitchMaster.IsLoggedInAndEnabled()), static (_, _) => SwitchStreamMode());
        _backOption = new MenuOptionSimpleText("MENU_OPTION_BACK", (_, _) => GoBack());

        _languageOption = Setting(MFunc_Language, static () => Sanitized("MENU_OPTION_SETTINGS_REGION_LANGUAGE") + Icon);
        // Turned round on purpose: the setting stores the dyslexic font, the line speaks of text
        // effects. With dyslexicFontEnabled true the line reads the _OFF entry, and
        // MFunc_TextEffects flips the stored font flag.
        _textEffectsOption = Switch(
            MFunc_TextEffects, "MENU_OPTION_SETTINGS_ACCESSIBILITY_TEXT_EFFECTS", static () => !settings.dyslexicFontEnabled);
        _screenShakeOption = Switch(
            MFunc_ScreenShake, "MENU_OPTION_SETTINGS_VIDEO_SCREENSHAKE", static () => settings.screenshakeEnabled);
        _polygonWobbleOption = Switch(
            MFunc_WobblyPolygons, "MENU_OPTION_SETTINGS_ACCESSIBILITY_WOBBLY_POLYGONS", static () => settings.wobblyPolygons);
        _reducedFlashingOption = Switch(
            MFunc_ReducedFlashing, "MENU_OPTION_SETTINGS_ACCESSIBILITY_REDUCE_FLASHES", static () => settings.flashingLightsReducedEnabled);

        _fullscreenOption = Switch(
            MFunc_FullscreenToggle, "MENU_OPTION_SETTINGS_VIDEO_FULLSCREEN", static () => settings.fullscreenEnabled);
        _resolutionOption = Setting(MFunc_ResolutionSwitch, ResolutionText);
        _vSyncOption = Switch(
            MFunc_Vsync, "MENU_OPTION_SETTINGS_VIDEO_VSYNC", static () => settings.vsyncEnabled);
        // The value is a translated entry of its own, joined to the label; Write later parts the
        // two again at the colon.
        _frameRateOption = Setting(
            MFunc_FpsSetting,
            static () => Translation.Get("MENU_OPTION_SETTINGS_VIDEO_FPS_OPTION") + settings.FpsOptionTranslationEntryGet());
        // Only the sound volume is read; MFunc_SfxVolume sets the music to the same value, so one
        // line can speak for both.
        _sfxVolumeOption = Percent(
            MFunc_SfxVolume, "MENU_OPTION_SETTINGS_SOUND_VOLUME", static () => settings.volumeSound);
        _fanVolumeOption = Percent(
            MFunc_FanVolume, "MENU_OPTION_SETTINGS_FAN_SOUND_VOLUME", static () => settings.fanVolume);

        // The number follows the X directly: a speed of 3 ends the line with X3.
        _transitionSpeedOption = Setting(
            MFunc_TransitionSpeed,
            static () => $"{Translation.Get("MENU_OPTION_SETTINGS_OTHERS_TRANSITION_SPEED")}X{settings.transitionSpeed}");
        _vibrationOption = Switch(
            MFunc_GamepadVibration, "MENU_OPTION_SETTINGS_CONTROLS_CONTROLLER_VIBRATION",
            static () => settings.JoystickVibrationEnabledGet(PLAYER_INDEX));
        _slotMachineSpinZoomOption = Switch(
            MFunc_SlotMachineZoom, "MENU_OPTION_SETTINGS_SLOTMACHINE_ZOOM", static () => settings.ControlsSlotMachineZoomGet(PLAYER_INDEX));
        // A fixed word without a translation key. It is made without Setting, so it isn't marked
        // as taking steps to the sides.
        _debugMenuOption = new MenuOptionActionText(static () => "DEBUG", MFunc_DebugMenu);

        // The sensitivity has more than one part; X stands for the whole, both here and as the
        // base of the step in MFunc_CameraSensitivity.
        _cameraSensitivityOption = Percent(
            MFunc_CameraSensitivity, "MENU_OPTION_SETTINGS_CONTROLS_CAMERA_SENSITIVITY_ANY",
            static () => settings.CameraSensitivityGet(PLAYER_INDEX).X);
        _cursorSensitivityOption = Percent(
            MFunc_CursorSensitivity, "MENU_OPTION_SETTINGS_CONTROLS_CURSOR_SENSITIVITY_ANY",
            static () => settings.VirtualCursorSensitivityGet(PLAYER_INDEX));
        _invertCameraYOption = Switch(
            MFunc_InvertCameraY, "MENU_OPTION_SETTINGS_CONTROLS_CAMERA_INVERT_Y",
            static () => settings.ControlsInvertCameraYGet(PLAYER_INDEX));
        _invertCameraXOption = Switch(
            MFunc_InvertCameraX, "MENU_OPTION_SETTINGS_CONTROLS_CAMERA_INVERT_X",
            static () => settings.ControlsInvertCameraXGet(PLAYER_INDEX));
        _keyboardLayoutOption = Setting(MFunc_KeyboardLayout, KeyboardLayoutText);
    }

    /// <summary>Leads to another page.</summary>
    private MenuOptionActionText Way(string key, MenuIndex page, string icon = "") =>
        new(() => Translation.Get(key) + icon, (_, _) => GoToMenu(page, 0));

    /// <summary>Steps to both sides change it.</summary>
    private static MenuOptionActionText Setting(MenuOption.ActivationDelegate step, MenuOptionActionText.GetTextDelegate text) =>
        new(text, step) { AcceptsDirectionalInput = true };

    /// <summary>
    /// Drops the direction: with two states, a step to either side does the same flip. The saving
    /// flag is handed on, and isOn is asked anew for each text.
    /// </summary>
    private static MenuOptionActionText Switch(Action<bool> flip, string key, Func<bool> isOn) =>
        Setting((_, savesSettings) => flip(savesSettings), () => OnOff(key, isOn()));

    /// <summary>
    /// Turns a fraction into whole percent: 0.7 gives 70%. Rounding hides the small error of floats
    /// that hold tenths inexactly. The number is written in the current culture.
    /// </summary>
    private static MenuOptionActionText Percent(MenuOption.ActivationDelegate step, string key, Func<float> value) =>
        Setting(step, () => Translation.Get(key) + MathF.Round(value() * 100).ToString(CultureInfo.CurrentCulture) + "%");

    /// <summary>
    /// The state is part of the key, not of the text: MENU_OPTION_SETTINGS_VIDEO_VSYNC with true
    /// looks up MENU_OPTION_SETTINGS_VIDEO_VSYNC_ON. So a new switch needs two translations, one
    /// for each ending.
    /// </summary>
    private static string OnOff(string key, bool isOn) => Translation.Get(key + (isOn ? "_ON" : "_OFF"));

    private static string Sanitized(string key) => Strings.Translated(Strings.SantizationKind.ui, key);

    /// <summary>
    /// The sign-in is asked about on each writing, so the label can change between two writings of
    /// the page. It needs a PlatformAPI instance as soon as the line is shown.
    /// </summary>
    private static string AchievementsText() =>
        Translation.Get(PlatformAPI.instance!.IsAuthenticated() ? "MENU_OPTION_ACHIEVEMENTS" : "MENU_OPTION_SIGNIN") + Strings.TEXT_SYMBOL_SOCIAL_SERVICE;

    /// <summary>
    /// Maps the stored resolution to a whole translated line, label and value together. A
    /// resolution added to the enum needs a case here and a translation.
    /// </summary>
    private static string ResolutionText()
    {
        var key = settings.VerticalResolutionGet() switch
        {
            Resolution._native => "MENU_OPTION_SETTINGS_VIDEO_RESOLUTION_NATIVE",
            Resolution._360p => "MENU_OPTION_SETTINGS_VIDEO_RESOLUTION_360P",
            Resolution._480p => "MENU_OPTION_SETTINGS_VIDEO_RESOLUTION_480P",
            Resolution._720p => "MENU_OPTION_SETTINGS_VIDEO_RESOLUTION_720P",
            Resolution._auto => "MENU_OPTION_SETTINGS_VIDEO_RESOLUTION_AUTO",
            _ => null,
        };
        if (key is not null)
            return Translation.Get(key);
        // An unlisted value must not break the page: it is logged and the line shows ERROR. As the
        // text is made on each writing, the warning comes again each time.
        Log.Warning(
            $"MainMenuScript.OptionsUpdateText_Desktop(): Vertical resolution not handled! Resolution: {settings.VerticalResolutionGet()}");
        return "ERROR";
    }

    /// <summary>
    /// Works as ResolutionText does, but the translation also goes through the ui sanitizing, and
    /// an unlisted layout is logged as an error instead of a warning.
    /// </summary>
    private static string KeyboardLayoutText()
    {
        var key = settings.KeyboardLayoutGet() switch
        {
            Layout.keyboard_QWERTY => "MENU_OPTION_KEYBOARD_LAYOUT_QWERTY",
            Layout.keyboard_AZERTY => "MENU_OPTION_KEYBOARD_LAYOUT_AZERTY",
            Layout.keyboard_DVORAK => "MENU_OPTION_KEYBOARD_LAYOUT_DVORAK",
            Layout.keyboard_COLEMAK => "MENU_OPTION_KEYBOARD_LAYOUT_COLEMAK",
            _ => null,
        };
        if (key is not null)
            return Sanitized(key);
        Log.Error($"MainMenuScript.OptionsUpdateText_Desktop(): keyboard layout not handled! layout: {settings.KeyboardLayoutGet()}");
        return "ERROR";
    }

    /// <summary>
    /// One call serves both labels of AchievementsText: the platform signs in or shows the
    /// achievements.
    /// </summary>
    private static void OpenAchievements()
    {
        Sound.Play("SoundMenuSelect");
        Log.Message("Achievement Button Pressed");
        PlatformAPI.instance!.SignInOrShowAchievements();
    }

    /// <summary>
    /// Three outcomes: logged in and enabled, it logs out; otherwise, with a TwitchMaster present,
    /// it asks for the authorization; with none present, only the sound is heard. The instance is
    /// tested first because the request is made on it, while the logout is static.
    /// </summary>
    private static void SwitchStreamMode()
    {
        Sound.Play("SoundMenuSelect");
        if (TwitchMaster.IsLoggedInAndEnabled())
            TwitchMaster.LogoutTwitch(menuCall: true);
        else if (TwitchMaster.instance.Exists())
            TwitchMaster.instance.GetAuthInformation();
    }
}
