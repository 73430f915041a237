/*
 * Changes the settings, one method for each line that steps or switches. Nearly all start with
 * BeginChange, which plays the sound and notes whether closing must save, then change the value,
 * and some then call Apply to make it take effect. Step and Wrap do the arithmetic for values that
 * run in a circle. MFunc_DebugMenu and MFunc_ResetTutorial go without BeginChange, as they change
 * no setting.
 */
using static Quarnvale.Data;

namespace Quarnvale;

/// <remarks>
/// The rules by which settings step. What nobody reads by itself is applied at once; all of them are written when the menu closes.
/// </remarks>
public sealed partial class MainMenuScript
{
    /// <summary>
    /// Both ends can be reached; MFunc_TransitionSpeed hands them to Wrap.
    /// </summary>
    private const int SlowestTransitions = 1;
    private const int FastestTransitions = 4;

    /// <summary>
    /// Exactly 1 leads to the next language; whatever else arrives leads to the previous one.
    /// </summary>
    public void MFunc_Language(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        if (selectionDirection == 1)
            Translation.LanguageSetNext();
        else
            Translation.LanguageSetPrevious();
    }

    public void MFunc_TextEffects(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        settings.dyslexicFontEnabled ^= true;
        // Raised after the flip, so that a listener reading the setting finds the new value. With
        // no listener nothing happens.
        onDyslexiaSettingChange?.Invoke();
    }

    public void MFunc_ScreenShake(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        settings.screenshakeEnabled ^= true;
    }

    public void MFunc_WobblyPolygons(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        settings.wobblyPolygons ^= true;
        // The wobble has no bearing on the size of the picture, so the resolution is left alone.
        Apply(withResolution: false);
    }

    public void MFunc_ReducedFlashing(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        settings.flashingLightsReducedEnabled ^= true;
        Apply(withResolution: false);
    }

    public void MFunc_FullscreenToggle(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        settings.fullscreenEnabled ^= true;
        // Display settings are applied together with the resolution, as are those for resolution,
        // vertical sync and frame rate below.
        Apply(withResolution: true);
    }

    public void MFunc_ResolutionSwitch(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        if (selectionDirection > 0)
            settings.VerticalResolutionSetNext();
        else
            settings.VerticalResolutionSetPrevious();
        Apply(withResolution: true);
    }

    public void MFunc_Vsync(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        settings.vsyncEnabled ^= true;
        Apply(withResolution: true);
    }

    public void MFunc_FpsSetting(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        if (selectionDirection > 0)
            settings.FpsOptionSetNext();
        else
            settings.FpsOptionSetPrevious();
        Apply(withResolution: true);
    }

    /// <summary>Music follows.</summary>
    public void MFunc_SfxVolume(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        // Runs from 0 to 1 in tenths: 0.7 and a step up make 8, so 0.8; from 1 a step up makes 11,
        // beyond the end, so 0. The music takes the result and loses any value of its own.
        settings.volumeMusic = settings.volumeSound = Step(settings.volumeSound, selectionDirection, 0, 10);
    }

    public void MFunc_FanVolume(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        // The same circle as the sound volume, but kept apart from it: from 0 a step down makes
        // -1, which wraps to 10, so 1.
        settings.fanVolume = Step(settings.fanVolume, selectionDirection, 0, 10);
    }

    public void MFunc_TransitionSpeed(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        // Whole numbers, so Wrap is used without Step: 4 and a step up make 5, which becomes 1; 1
        // and a step down make 0, which becomes 4.
        settings.transitionSpeed = Wrap(settings.transitionSpeed + selectionDirection, SlowestTransitions, FastestTransitions);
    }

    /// <summary>Who switches it on feels it at once.</summary>
    public void MFunc_GamepadVibration(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        settings.JoystickVibrationEnabledToggle(PLAYER_INDEX);
        // Asked after the toggle, so the rumble comes only when vibration has just been switched
        // on.
        if (settings.JoystickVibrationEnabledGet(PLAYER_INDEX))
            Controls.VibrationSet_PreferMax(player, 1);
    }

    public void MFunc_SlotMachineZoom(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        settings.ControlsSlotMachineZoomToggle(PLAYER_INDEX);
    }

    public void MFunc_CameraSensitivity(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        // From 0.1 to 2, shown as 10% to 200%. The lower end is 1 and not 0, so stepping can't
        // bring the camera to a standstill. Up from 2 makes 21, which wraps to 0.1.
        var speed = Step(settings.CameraSensitivityGet(PLAYER_INDEX).X, selectionDirection, 1, 20);
        settings.CameraSensitivitySet(PLAYER_INDEX, new(speed));
    }

    public void MFunc_CursorSensitivity(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        // Reaches further than the camera's: 0.1 to 3, or 10% to 300%. It never steps to 0, which
        // would leave the cursor stuck.
        var speed = Step(settings.VirtualCursorSensitivityGet(PLAYER_INDEX), selectionDirection, 1, 30);
        settings.VirtualCursorSensitivitySet(PLAYER_INDEX, speed);
    }

    public void MFunc_InvertCameraY(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        settings.ControlsInvertCameraYSet(PLAYER_INDEX, !settings.ControlsInvertCameraYGet(PLAYER_INDEX));
    }

    public void MFunc_InvertCameraX(bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        settings.ControlsInvertCameraXSet(PLAYER_INDEX, !settings.ControlsInvertCameraXGet(PLAYER_INDEX));
    }

    public void MFunc_KeyboardLayout(int selectionDirection, bool saveSettingsWhenClosing)
    {
        BeginChange(saveSettingsWhenClosing);
        // As with the languages, only exactly 1 goes forward.
        if (selectionDirection == 1)
            Controls.KeyboardLayoutNext();
        else
            Controls.KeyboardLayoutPrevious();
    }

    /// <summary>
    /// Takes both arguments only to fit the activation delegate. It marks nothing for saving and
    /// does nothing outside a debug build or without the menu's instance.
    /// </summary>
    public void MFunc_DebugMenu(int selectionDirection, bool saveSettingsWhenClosing)
    {
        if (Master.IsDebugBuild && MobileDebugMenu.Instance.Exists())
            MobileDebugMenu.Instance.Open();
    }

    /// <summary>The guided tour is offered again. Who asks between two rounds may leave the game first.</summary>
    public void MFunc_ResetTutorial()
    {
        Sound.Play("SoundMenuSelect");
        // Set before the save below, so that the save contains it. During a round
        // SaveBetweenRounds writes nothing, and the flag then stays in memory until the game data
        // is saved elsewhere.
        Data.GameData.inst!.tutorialQuestionEnabled = true;
        SaveBetweenRounds();
        // Must come before the dialogue it allows, as in Ask.
        DialogueScript.NextIsLegalDuringDeathCooldown();
        DialogueScript.SetDialogue(false, "DIALOGUE_MAIN_MENU_TUTORIAL_RESET");
    }

    /// <summary>
    /// Takes the flag of the latest change. Open clears it again, and SaveChangedSettings reads it
    /// when the menu closes.
    /// </summary>
    private void BeginChange(bool savesSettings)
    {
        Sound.Play("SoundMenuSelect");
        saveSettingsOnClose = savesSettings;
    }

    /// <summary>
    /// The controls' map is never pushed from here, whichever setting has changed.
    /// </summary>
    private static void Apply(bool withResolution) => settings.Apply(withResolution, pushControlsJsonToMap: false);

    /// <summary>By a tenth; first and last are tenths too.</summary>
    private static float Step(float value, int direction, int first, int last) =>
        Wrap((int)MathF.Round(value * 10) + direction, first, last) / 10f;

    /// <summary>Beyond either end it goes on at the other.</summary>
    private static int Wrap(int value, int first, int last) => value < first ? last : value > last ? first : value;
}
