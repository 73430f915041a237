/*
 * Checks what settings do in a running game: their limits, their stepping through choices, the
 * mending of broken lists, and their effect on camera, jackpot, sound and picture. Each test gets
 * a game in the loading scene from the field initialiser. Tests that need a room dispose that game
 * first and start their own, since settings and scene objects are reached through static members.
 */
using System.Reflection;

namespace Quarnvale.Tests;

public sealed class SettingsTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading, Display = (1920, 1080) });

    /// <summary>
    /// Runs after tests that have already disposed the game themselves, so a second call has to do
    /// no harm.
    /// </summary>
    public void Dispose() => game.Dispose();

    [Fact]
    public void Values_stay_within_their_limits()
    {
        var settings = Data.settings;
        settings.FovSet(0, 200);
        Assert.Equal(180, settings.FovGet(0));
        // 180 - 500 would be -320, which is raised to the lower limit of 30.
        settings.FovAdd(0, -500);
        Assert.Equal(30, settings.FovGet(0));
        // Each axis is limited on its own: 0.05 rises to 0.1 and 12 falls to 10.
        settings.CameraSensitivitySet(0, new(0.05f, 12));
        Assert.Equal(new(0.1f, 10), settings.CameraSensitivityGet(0));
        settings.VirtualCursorSensitivityAdd(0, 20);
        Assert.Equal(10, settings.VirtualCursorSensitivityGet(0));
        // One step back from the value of a new game lands on _Max; the layouts below likewise go
        // round from COLEMAK to QWERTY.
        settings.FpsOptionSetPrevious();
        Assert.Equal(Data.SettingsData.FpsOption._Max, settings.FpsOptionGet());
        settings.KeyboardLayourPrevious();
        Assert.Equal(Data.SettingsData.KeyboardLayout.keyboard_COLEMAK, settings.KeyboardLayoutGet());
        settings.KeyboardLayourNext();
        Assert.Equal(Data.SettingsData.KeyboardLayout.keyboard_QWERTY, settings.KeyboardLayoutGet());
    }

    /// <summary>By how much the same push of the mouse turns the view.</summary>
    [Theory]
    [InlineData(false, false, 1, 1, 1)]
    [InlineData(true, false, 1, -1, 1)]
    [InlineData(false, true, 1, 1, -1)]
    [InlineData(true, true, 2, -2, -2)]
    public void The_camera_turns_as_the_player_wants(bool invertX, bool invertY, float sensitivity, float right, float up)
    {
        game.Dispose();
        using var room = HeadlessGame.Start().InRoom();
        room.Run(seconds: 1);
        // Measured before any setting is changed, as the yardstick for the second turn.
        var plain = Turn();
        Data.settings.ControlsInvertCameraXSet(0, invertX);
        Data.settings.ControlsInvertCameraYSet(0, invertY);
        Data.settings.CameraSensitivitySet(0, new(sensitivity));
        var turn = Turn();
        // Both parts are divisors below, so neither may be zero.
        Assert.NotEqual(0, plain.X * plain.Y);
        // Turning right is a rotation about Y and looking up one about X, hence the crossed axes.
        // With both inverted and a sensitivity of 2, each ratio is -2.
        Assert.Equal((right, up), (MathF.Round(turn.Y / plain.Y, 2), MathF.Round(turn.X / plain.X, 2)));

        // Starts from zero rotation each time, so both calls measure the same push and not the sum
        // of two.
        Vector3 Turn()
        {
            CameraController.SetFreeCameraRotation(Vector3.Zero);
            room.Input.MoveBy(new(20, 10));
            room.Step();
            return CameraController.GetFreeCameraRotation();
        }
    }

    [Fact]
    public void With_fewer_flashes_a_jackpot_neither_glows_nor_burns()
    {
        game.Dispose();
        using var room = HeadlessGame.Start().InRoom();
        Assert.Equal((true, false), (Glows(reduced: false), Glows(reduced: true)));

        static bool Glows(bool reduced)
        {
            var machine = SlotMachineScript.instance!;
            // Clears the rings of the previous call, which would otherwise count for this one. The
            // setting is in place before the level rises.
            machine.JackpotGalaxyReset();
            Data.settings.flashingLightsReducedEnabled = reduced;
            machine.JackpotGalaxySetLevel(3);
            return machine.jackpotGalaxyParticles.Any(static ring => ring.ActiveSelf);
        }
    }

    [Fact]
    public void Volumes_and_shapes_follow_their_settings_at_once()
    {
        game.Dispose();
        using var room = HeadlessGame.Start().InRoom();
        room.Run(seconds: 3);
        var fan = Sound.Find("SoundFan")!.myAudioSource!;
        var (loud, picture) = (fan.Volume, CameraGame.firstInstance!.retroEffect!);
        // Halving instead of setting a fixed number keeps the test independent of the defaults.
        // The second halving, of another setting, gives a quarter, so the two volumes multiply.
        Data.settings.fanVolume /= 2;
        room.Run(seconds: 0.1);
        Assert.Equal(loud / 2, fan.Volume, 0.001);
        Data.settings.volumeSound /= 2;
        room.Run(seconds: 0.1);
        Assert.Equal(loud / 4, fan.Volume, 0.001);

        var wasWobbly = picture.VertexInaccuracy > 0;
        MainMenuScript.instance!.MFunc_WobblyPolygons(saveSettingsWhenClosing: false);
        Assert.NotEqual(wasWobbly, picture.VertexInaccuracy > 0);
    }

    /// <summary>A stored file may lack lists or hold empty ones.</summary>
    [Fact]
    public void Broken_lists_are_made_whole_before_use()
    {
        var settings = Data.settings;
        settings.ControlsInvertCameraXSet(0, true);
        // The empty Y list costs X its value too: the true set above reads as false afterwards.
        Break("controlsInvertCameraY", Array.Empty<bool>());
        Assert.False(settings.ControlsInvertCameraYGet(0));
        Assert.False(settings.ControlsInvertCameraXGet(0));
        Break("_fieldOfViews", null);
        Assert.Equal(60, settings.FovGet(0));
        // Three entries of false read as true, so a list of this length is replaced by defaults
        // and not merely filled up.
        Break("joystickVibrationEnabledPerPlayer", new bool[3]);
        Assert.True(settings.JoystickVibrationEnabledGet(0));

        // The lists are private and found by name, so renaming one makes GetField return null and
        // the test throw.
        void Break(string list, Array? stored) =>
            typeof(Data.SettingsData).GetField(list, BindingFlags.Instance | BindingFlags.NonPublic)!.SetValue(settings, stored);
    }

    [Fact]
    public void Every_resolution_can_be_chosen_and_the_first_one_again()
    {
        var settings = Data.settings;
        var sizes = new List<(int, int)>();
        // Reads before it steps, so the first size is that of Auto. Five choices make the round
        // and the sixth reading is Auto again; the last step leaves 360p, from which one step back
        // returns to Auto.
        for (var i = 0; i < 6; i++)
        {
            sizes.Add((settings.ResolutionDesiredWidthGet(), settings.ResolutionDesiredHeightGet()));
            settings.VerticalResolutionSetNext();
        }
        Assert.Equal([(1280, 720), (640, 360), (853, 480), (1280, 720), (1920, 1080), (1280, 720)], sizes);
        settings.VerticalResolutionSetPrevious();
        Assert.Equal("Vertical Resolution: Auto", settings.VerticalResolutionGetDebugName());
        // Must be empty here, so that the message below can only come from asking for 4k.
        Assert.Empty(game.Errors);
        settings.VerticalResolutionSet(Data.SettingsData.VerticalResolution._4k);
        Assert.Equal(["Settings: Vertical Resolution not supported by platform."], game.Errors);
    }
}
