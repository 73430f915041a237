/*
 * Tests that settings survive closing and reopening the game, that a damaged settings file loads
 * with usable values, and that a keyboard layout outlives a reset of the controls. Each test
 * starts a headless game on one temporary folder, which carries the stored files from one start to
 * the next. A game is closed before its files are edited or another is started. The running game
 * is reached through static members such as Data.settings, so those reads belong between a start
 * and its disposal.
 */
using System.Reflection;
using System.Text.Json.Nodes;
using static Quarnvale.Controls;

namespace Quarnvale.Tests;

/// <summary>Settings changed, game closed, game opened.</summary>
public sealed class SettingsKeptTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance for each test, so tests never see each other's files, while
    /// every Start within one test shares this folder.
    /// </summary>
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Every_setting_is_as_it_was_left()
    {
        string fresh, left;
        using (var game = Start())
        {
            fresh = PlatformDataMaster.ToJson(new Data.SettingsData());
            ChangeAll(Data.settings);
            MapFind_InUse(0, InputAction.interact)!.ElementKeyboard_Add(KeyboardElement.F);
            Data.SaveSettingsAndApply(applyResolution: true).Forget("test");
            // The save is not awaited, so the game runs on for two seconds to let it finish before
            // it is closed.
            game.Run(seconds: 2);
            left = PlatformDataMaster.ToJson(Data.settings);
        }

        // Compares field by field with the defaults. A new setting that ChangeAll leaves alone
        // shows up in this list and fails the test, which is the sign to extend ChangeAll.
        var untouched = JsonNode.Parse(fresh)!;
        // Nothing ever changes it.
        Assert.Equal(
            ["qualityLevel"],
            JsonNode.Parse(left)!.AsObject().Where(field => JsonNode.DeepEquals(field.Value, untouched[field.Key])).Select(field => field.Key).Order());

        using (var game = Start())
        {
            Assert.Equal(left, PlatformDataMaster.ToJson(Data.settings));
            Assert.Equal((false, false), (game.Host.IsFullScreen, game.Host.VSync));
            Assert.Equal(768, RenderingMaster.TargetForRoom!.Width);
            Assert.Equal(75, CameraGame.firstInstance!.myCamera!.FieldOfView);
            // F was added to interact by hand, while W has to walk up under the changed layout.
            // Both go down before the one step that reads them.
            game.Input.Press(KeyboardElement.F);
            game.Input.Devices.Press(Key.W);
            game.Step();
            Assert.True(ActionButton_PressedGet(0, InputAction.interact) && ActionButton_PressedGet(0, InputAction.moveUp));
            Assert.Empty(game.Errors);
        }
    }

    /// <summary>With a speed of nothing a fall would never end.</summary>
    [Fact]
    public void What_a_file_lacks_is_as_new_and_no_number_is_beyond_its_limits()
    {
        // Written before the start, because the game reads its settings while starting.
        var file = Path.Combine(folder, "SaveData", "SettingsData", "SettingsDataFull.json");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, """
            {
                "volumeMusic": 7, "volumeSound": 0.25, "fanVolume": "loud", "crtFilter": 9, "_fieldOfViews": [500], "_virtualCursorSensitivity": [-1],
                "cameraSensitivity": [{ "X": 2, "y": 0.5 }], "verticalResolution": 99, "language": 99
            }
            """);
        using var game = Start();
        var settings = Data.settings;
        // transitionSpeed is absent and becomes 1, 7 is cut to 1, 0.25 is kept, and the text
        // "loud" gives way to 1 without spoiling the rest of the file.
        Assert.Equal((1, 1, 0.25f, 1), (settings.transitionSpeed, settings.volumeMusic, settings.volumeSound, settings.fanVolume));
        // A filter numbered 9 falls back to none, 500 is cut to 180 and -1 is raised to 0.1.
        Assert.Equal((Data.SettingsData.CrtFilter.none, 180, 0.1f), (settings.crtFilter, settings.FovGet(0), settings.VirtualCursorSensitivityGet(0)));
        // The file spells one axis "X" and the other "y", and both are read; the last assertion
        // shows that writing uses the small letter.
        Assert.Equal((new(2, 0.5f), true, true), (settings.CameraSensitivityGet(0), settings.vsyncEnabled, settings.fullscreenEnabled));
        Assert.Equal((Data.SettingsData.VerticalResolution._auto, Translation.Language.English), (settings.verticalResolution, settings.language));
        Assert.Contains("\"x\": 2,", PlatformDataMaster.ToJson(settings));
    }

    /// <summary>A new version of the controls brings the defaults back, but not the keyboard of another country.</summary>
    [Fact]
    public void Whoever_plays_on_another_keyboard_can_walk_after_an_update()
    {
        using (var game = Start())
        {
            KeyboardLayoutNext();
            Data.SaveSettings().Forget("test");
            game.Run(seconds: 2);
        }
        var versions = Path.Combine(folder, "SaveData", "_VD", "VersionDataFull.json");
        var stored = JsonNode.Parse(File.ReadAllText(versions))!;
        // A stored version of 0 differs from the current one, which makes the next start restore
        // the default controls.
        stored["controlsVersion"] = 0;
        File.WriteAllText(versions, stored.ToJsonString());
        using (var game = Start())
        {
            game.Input.Devices.Press(Key.W);
            game.Step();
            Assert.True(ActionButton_PressedGet(0, InputAction.moveUp));
        }
    }

    /// <summary>
    /// Moves each setting but qualityLevel off its default. Public bool fields are found by
    /// reflection, so a new one is covered by itself; a setting of another type needs its own line
    /// here.
    /// </summary>
    private static void ChangeAll(Data.SettingsData settings)
    {
        foreach (var field in typeof(Data.SettingsData).GetFields(BindingFlags.Instance | BindingFlags.Public))
            if (field.FieldType == typeof(bool))
                field.SetValue(settings, !(bool)field.GetValue(settings)!);
        settings.VerticalResolutionSet(Data.SettingsData.VerticalResolution._480p);
        settings.WidthAspectRatioSet(Data.SettingsData.WidthAspectRatio._extend);
        settings.FpsOptionSetNext();
        settings.crtFilter = Data.SettingsData.CrtFilter.full;
        settings.tateMode = Data.SettingsData.TateMode.upsideDown;
        settings.cameraSplitScreenKind = Data.SettingsData.SplitScreenKind.vertical;
        (settings.volumeMaster, settings.volumeMusic, settings.volumeSound, settings.fanVolume) = (0.9f, 0.1f, 0.2f, 0.3f);
        settings.transitionSpeed = 3;
        settings.language = Translation.Language.Korean;
        // Numbers here must differ from the default and lie within the limits, or they would be
        // changed on the way: 75 is neither the default 60 nor outside 30 to 180.
        settings.FovSet(0, 75);
        settings.JoystickVibrationEnabledSet(0, false);
        settings.CameraSensitivitySet(0, new(0.7f, 2));
        settings.ControlsInvertMovementXSet(0, true);
        settings.ControlsInvertMovementYSet(0, true);
        settings.ControlsInvertCameraXSet(0, true);
        settings.ControlsInvertCameraYSet(0, true);
        settings.ControlsInvertScrollingXSet(0, true);
        settings.ControlsInvertScrollingYSet(0, true);
        settings.ControlsSlotMachineZoomSet(0, true);
        settings.VirtualCursorSensitivitySet(0, 3);
        // Takes no settings object but acts on the running game, so the argument of ChangeAll has
        // to be Data.settings.
        KeyboardLayoutNext();
    }

    private HeadlessGame Start() => HeadlessGame.Start(new() { DataFolder = folder });
}
