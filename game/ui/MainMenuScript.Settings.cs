/*
 * Changes settings when the player steps or flips a line of the menu. A handler that changes a
 * setting calls BeginChange first, which plays the sound and notes in saveSettingsOnClose whether
 * closing should save. Then it flips the value, asks for its neighbour, or counts with Step and
 * Wrap, and some handlers end with Apply. The debug and tutorial lines go past BeginChange and
 * leave that note alone.
 */
namespace Quarnvale;

/// <remarks>
/// The rules by which settings step. What nobody reads by itself is applied at once; all of them are written when the menu closes.
/// </remarks>
public sealed partial class MainMenuScript
{
    private const int SlowestTransitions = 1;
    private const int FastestTransitions = 4;

    public void MFunc_Language(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        // Only exactly 1 goes forward; 0 or 2 would go back, unlike in the resolution and frame
        // rate handlers, where any positive number is forward.
        if (selectionDirection == 1)
            Translation.LanguageSetNext();
        else
            Translation.LanguageSetPrevious();
    }

    public void MFunc_TextEffects(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        // Flipped before the callback, which carries no value: handlers such as
        // TextAccessibilityController.Refresh look up the preference themselves and would
        // otherwise see the old one.
        Settings.dyslexicFontEnabled ^= true;
        onDyslexiaSettingChange?.Invoke();
    }

    public void MFunc_ScreenShake(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        Settings.screenshakeEnabled ^= true;
    }

    public void MFunc_WobblyPolygons(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        Settings.wobblyPolygons ^= true;
        Apply(withResolution: false);
    }

    public void MFunc_ReducedFlashing(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        Settings.flashingLightsReducedEnabled ^= true;
        Apply(withResolution: false);
    }

    public void MFunc_FullscreenToggle(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        Settings.fullscreenEnabled ^= true;
        Apply(withResolution: true);
    }

    public void MFunc_ResolutionSwitch(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        if (selectionDirection > 0)
            Settings.VerticalResolutionSetNext();
        else
            Settings.VerticalResolutionSetPrevious();
        Apply(withResolution: true);
    }

    public void MFunc_Vsync(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        Settings.vsyncEnabled ^= true;
        Apply(withResolution: true);
    }

    public void MFunc_FpsSetting(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        if (selectionDirection > 0)
            Settings.FpsOptionSetNext();
        else
            Settings.FpsOptionSetPrevious();
        Apply(withResolution: true);
    }

    /// <summary>Music follows.</summary>
    public void MFunc_SfxVolume(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        // Only the sound volume is read, so a music volume that differed is overwritten. With
        // sound at 0.7, music at 0.3 and direction 1, both become 0.8; from 1.0 the count is 11,
        // beyond 10, and both drop to 0.
        Settings.volumeMusic = Settings.volumeSound = Step(Settings.volumeSound, selectionDirection, 0, 10);
    }

    public void MFunc_FanVolume(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        // Step rounds to whole tenths before it counts, so float errors don't pile up over many
        // presses. From 0 a step down counts -1 and wraps to 1.0.
        Settings.fanVolume = Step(Settings.fanVolume, selectionDirection, 0, 10);
    }

    public void MFunc_TransitionSpeed(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        // Whole numbers, both ends included: 4 + 1 wraps to 1, and 1 - 1 wraps to 4.
        Settings.transitionSpeed = Wrap(Settings.transitionSpeed + selectionDirection, SlowestTransitions, FastestTransitions);
    }

    /// <summary>Who switches it on feels it at once.</summary>
    public void MFunc_GamepadVibration(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        Settings.JoystickVibrationEnabledToggle(PLAYER_INDEX);
        // Read after the toggle, so the pulse comes only when vibration has just been switched on.
        if (Settings.JoystickVibrationEnabledGet(PLAYER_INDEX))
            Controls.VibrationSet_PreferMax(player, 1);
    }

    public void MFunc_SlotMachineZoom(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        Settings.ControlsSlotMachineZoomToggle(PLAYER_INDEX);
    }

    public void MFunc_CameraSensitivity(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        // Only X is read and the new value is built from that one number, so a Y that differed is
        // lost. The range is 0.1 to 2.0: a step up from 2.0 counts 21 and wraps to 0.1, never to
        // 0.
        Settings.CameraSensitivitySet(PLAYER_INDEX, new(Step(Settings.CameraSensitivityGet(PLAYER_INDEX).X, selectionDirection, 1, 20)));
    }

    public void MFunc_CursorSensitivity(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        Settings.VirtualCursorSensitivitySet(PLAYER_INDEX, Step(Settings.VirtualCursorSensitivityGet(PLAYER_INDEX), selectionDirection, 1, 30));
    }

    public void MFunc_InvertCameraY(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        Settings.ControlsInvertCameraYSet(PLAYER_INDEX, !Settings.ControlsInvertCameraYGet(PLAYER_INDEX));
    }

    public void MFunc_InvertCameraX(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        Settings.ControlsInvertCameraXSet(PLAYER_INDEX, !Settings.ControlsInvertCameraXGet(PLAYER_INDEX));
    }

    public void MFunc_KeyboardLayout(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        if (selectionDirection == 1)
            Controls.KeyboardLayoutNext();
        else
            Controls.KeyboardLayoutPrevious();
    }

    public void MFunc_DebugMenu(int selectionDirection, bool saveSettingsWhenClosing)
    {
        if (Master.IsDebugBuild && MobileDebugMenu.Instance.Exists())
            MobileDebugMenu.Instance.Open();
    }

    /// <summary>The guided tour is offered again.</summary>
    public void MFunc_ResetTutorial()
    {
        Sound.Play("SoundMenuSelect");
        // This goes into the game data, which must be loaded by now, and not into the settings; so
        // the note about saving stays as it was.
        Data.GameData.inst!.tutorialQuestionEnabled = true;
        DialogueScript.NextIsLegalDuringDeathCooldown();
        DialogueScript.SetDialogue(false, "DIALOGUE_MAIN_MENU_TUTORIAL_RESET");
    }

    private void BeginChange(bool savesSettings)
    {
        Sound.Play("SoundMenuSelect");
        // The latest change decides: a false after an earlier true takes the note back.
        saveSettingsOnClose = savesSettings;
    }

    /// <summary>
    /// The resolution goes along for fullscreen, resolution, vsync and frame rate, but not for
    /// wobbly polygons and reduced flashing. No control setting passes through here, so the
    /// controls map is left alone.
    /// </summary>
    private static void Apply(bool withResolution) => Settings.Apply(withResolution, pushControlsJsonToMap: false);

    /// <summary>By a tenth; first and last are tenths too.</summary>
    private static float Step(float value, int direction, int first, int last) =>
        Wrap((int)MathF.Round(value * 10) + direction, first, last) / 10f;

    /// <summary>Beyond either end it goes on at the other.</summary>
    private static int Wrap(int value, int first, int last) => value < first ? last : value > last ? first : value;
}
