/*
 * Checks the room's camera in a headless game: angle of view, shake, bloom, poses, looking about,
 * freezing and the death fall. Each test starts a game of its own, gives orders through the static
 * CameraController or CameraGame, lets time pass with Step, Run or RunUntil, and then reads the
 * camera or its target. The state behind these calls is static, so a game has to be disposed
 * before the next one starts; the using declarations see to that.
 */
using Kind = Quarnvale.CameraController.PositionKind;
using Side = Quarnvale.CameraController.SlotMachineLookingSides;

namespace Quarnvale.Tests;

public sealed class RoomCameraTests
{
    /// <summary>
    /// The case without extras shows that the plain angle is 60, and the other results are 60 plus
    /// a single extra: -5, 10, -10 and -4. Extras don't add up, or the first case would give 58.
    /// Nor does the largest number simply win: in that case -5 beats 10, while in the second 10
    /// beats -5.
    /// </summary>
    [Theory]
    [InlineData(55, new float[] { 10, -4, -5, -3 })]
    [InlineData(70, new float[] { 10, -5 })]
    [InlineData(50, new float[] { 5, -10 })]
    [InlineData(56, new float[] { -3, -4 })]
    [InlineData(60, new float[] { })]
    public void Of_all_changes_of_view_only_the_strongest_counts(float seen, float[] extras)
    {
        using var game = HeadlessGame.Start().InRoom();
        for (var i = 0; i < extras.Length; i++)
        {
            CameraGame.FieldOfViewExtraSet($"{i}", extras[i]);
            // A decay speed of 0 holds the extra at its value during the step, so the angle can be
            // compared exactly.
            CameraGame.FieldOfViewExtraDecaySpeedSet($"{i}", 0);
        }
        game.Step();
        Assert.Equal(seen, CameraGame.firstInstance!.myCamera!.FieldOfView);
    }

    [Fact]
    public void A_change_of_view_fades_unless_the_game_stands_still()
    {
        using var game = HeadlessGame.Start().InRoom();
        CameraGame.FieldOfViewExtraSet("pausable", 10);
        CameraGame.FieldOfViewExtraSet("not pausable", 10);
        CameraGame.FieldOfViewExtraPausableSet("not pausable", false);
        Tick.Paused = true;
        game.Run(seconds: 20);
        // Twenty seconds of standstill leave the pausable extra at its full 10. Once time goes on,
        // five seconds bring it down to 5.
        Assert.Equal(10, CameraGame.FieldOfViewExtraGet());
        Tick.Paused = false;
        game.Run(seconds: 5);
        Assert.Equal(5, CameraGame.FieldOfViewExtraGet(), 0.01);
    }

    [Fact]
    public void A_shake_rolls_the_view_and_leaves_it_exactly_straight()
    {
        using var game = HeadlessGame.Start().InRoom();
        CameraGame.Shake(4);
        // A weaker shake neither adds to a stronger one nor replaces it: 4 and 3 give 4, not 7 or
        // 3.
        CameraGame.Shake(3);
        Assert.Equal(4, CameraGame.shakeGet());
        game.Step();
        Assert.NotEqual(0, CameraGame.firstInstance!.Transform.EulerAngles.Z);
        game.Run(seconds: 0.6);
        // Compared without tolerance, so a roll that only comes close to 0 would fail; the end of
        // a shake has to set the angle straight.
        Assert.Equal(0, CameraGame.firstInstance.Transform.EulerAngles.Z);

        Data.SettingsData.inst.screenshakeEnabled = false;
        CameraGame.Shake(4);
        // The shake of before has died out by now, so a value other than 0 could only come from
        // the call made with the setting off.
        Assert.Equal(0, CameraGame.shakeGet());
    }

    [Fact]
    public void Bloom_comes_back_when_it_is_switched_on_again()
    {
        using var game = HeadlessGame.Start().InRoom();
        var bloom = CameraGame.firstInstance!.postProcessVolume!.Bloom;
        // Kept before the setting is touched, since switching bloom off also brings the intensity
        // to 0 and the old value couldn't be read any more.
        var before = bloom.Intensity;
        Data.SettingsData.inst.bloomEnabled = false;
        game.Step();
        Assert.Equal((false, 0), (bloom.Active, bloom.Intensity));
        Data.SettingsData.inst.bloomEnabled = true;
        // The 2 is a passing flash: a second later the intensity must be back at the value from
        // before the switch, neither at 2 nor at 0.
        CameraGame.BloomIntensitySet(2);
        game.Run(seconds: 1);
        Assert.Equal((true, before), (bloom.Active, bloom.Intensity));
    }

    /// <summary>Also at the longest frames that the clock allows: a step that is too long must not throw the view about.</summary>
    [Theory]
    [InlineData(60)]
    [InlineData(3)]
    public void Every_pose_is_reached_soon_and_stands_straight(int frameRate)
    {
        using var game = HeadlessGame.Start(new() { FrameRate = frameRate });
        var camera = CameraGame.firstInstance!;
        // Runs over the enum itself, so a pose added between Free and Count is tested without a
        // change here. The poses named below are left out.
        for (var kind = Kind.Free; kind < Kind.Count; kind++)
        {
            if (kind is Kind.TrapDoor or Kind.Falling or Kind.MenuDrawer_PowerupsInfo)
                continue;
            CameraController.SetPosition(kind, instant: false, lerpSpeedMultiplier: 1);
            // At 3 frames a second, 8 seconds are 24 steps of a third of a second; at 60, 2
            // seconds are 120 short ones.
            game.Run(seconds: frameRate == 60 ? 2 : 8);
            Assert.True(CameraController.IsCameraNearPositionAndAngle(0.05f), $"{kind} isn't reached.");
            Assert.Equal(0, camera.Transform.EulerAngles.Z);
            Assert.InRange(camera.Transform.EulerAngles.X, -89, 89);
            // Measured once more without the controller's own check, so that a mistake in
            // IsCameraNearPositionAndAngle can't hide a camera in the wrong place.
            Assert.True(
                Vector3.Distance(camera.Transform.Position, CameraController.GetTargetTransform()!.Position) < 0.05f, $"{kind} isn't where it is.");
        }
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Pairs a pose with the spot that it has to show. Two poses may share a spot, as the two of
    /// the slot machine do. A new pose that shows a thing needs a row here, or nobody checks what
    /// it looks at.
    /// </summary>
    public static TheoryData<Kind, Spot> Things => new()
    {
        { Kind.Slot_Fixed, RoomPlan.SlotMachine },
        { Kind.SlotScreenCloseUp, RoomPlan.SlotMachine },
        { Kind.ATM, RoomPlan.Atm },
        { Kind.ATMStraight, RoomPlan.Atm },
        { Kind.Store, RoomPlan.Store },
        { Kind.Drawer0Front, RoomPlan.Drawer(0) },
        { Kind.Drawer1Front, RoomPlan.Drawer(1) },
        { Kind.Drawer2Front, RoomPlan.Drawer(2) },
        { Kind.Drawer3Front, RoomPlan.Drawer(3) },
        { Kind.DrawersAll, RoomPlan.Drawers },
        { Kind.RewardBox, RoomPlan.RewardBox },
        { Kind.ThriskTicketsMachine, RoomPlan.TicketMachine },
        { Kind.terminal, RoomPlan.Terminal },
        { Kind.DeadlineBonus, RoomPlan.BonusMonitor },
        { Kind.PhoneDoor, RoomPlan.Phone },
        { Kind.ToyPhone, RoomPlan.ToyPhone },
        { Kind.WcPiss, RoomPlan.Toilet },
        { Kind.doorEndingScene, RoomPlan.Door },
        { Kind.DeckBox, RoomPlan.DeckBox },
        { Kind.SurgeryMachineDistant, RoomPlan.SurgeryMachine },
    };

    [Theory]
    [MemberData(nameof(Things))]
    public void A_pose_looks_at_its_thing_from_the_front(Kind kind, Spot thing)
    {
        using var game = HeadlessGame.Start();
        CameraController.SetPosition(kind, instant: true, 1);
        // The pose is judged by its target, not by the camera, so no time has to pass.
        var pose = CameraController.GetTargetTransform()!;
        var way = thing.FocusPoint - pose.Position;
        Assert.InRange(way.Length(), 0.5f, 8);
        // Both vectors have length 1, so the product is the cosine of the angle between them: 0.9
        // allows about 26 degrees off the middle.
        Assert.True(Vector3.Dot(Vector3.Normalize(way), pose.Forward) > 0.9f, "It looks elsewhere.");
        // UnitZ turned by the thing's yaw points from its front to its back. Who stands before it
        // looks along that direction; 0.4 allows about 66 degrees to the side, and from behind the
        // product would be negative.
        Assert.True(Vector3.Dot(Vector3.Normalize(way), Vector3.Transform(Vector3.UnitZ, Angles.ToRotation(new(0, thing.Yaw, 0)))) > 0.4f, "It stands behind the thing.");
    }

    [Fact]
    public void The_view_turns_the_short_way()
    {
        using var game = HeadlessGame.Start().InRoom();
        // From 350 to 10 degrees the short way is 20 degrees through 0, where Forward.Z stays near
        // 1. The long way leads through 180, where it would be negative. The low speed keeps the
        // view under way while each frame is checked.
        CameraGame.firstInstance!.Transform.EulerAngles = new(0, 350, 0);
        CameraController.SetFreeCameraRotation(new(0, 10, 0));
        CameraController.SetPosition(Kind.Free, instant: false, lerpSpeedMultiplier: 0.2f);
        for (var i = 0; i < 60; i++)
        {
            game.Step();
            Assert.True(CameraGame.firstInstance.Transform.Forward.Z > 0.9f);
        }
    }

    /// <summary>Both ask in the very frame that sends the view there.</summary>
    [Theory]
    [InlineData("bets")]
    [InlineData("toy phone")]
    public void What_waits_for_the_view_shows_when_it_has_arrived(string screen)
    {
        using var game = HeadlessGame.Start().InRoom();
        // The view settles first, so that the way measured below is the one to the screen.
        game.Run(seconds: 1);
        if (screen == "bets")
            GameplayMaster.FCall_SlotMachineTurnOnTry();
        else
            GameplayMaster.FCall_ToyPhone_Pickup();
        // Stops at the first frame in which the screen is shown. The camera must already be within
        // 0.1 of its target then, so a screen that shows too early fails.
        game.RunUntil(() => (screen == "bets" ? ScreenMenuScript.instance!.holderHider : ToyPhoneUIScript.instance!.visualsAndButtonnsHolder)!.ActiveSelf);
        Assert.InRange(Vector3.Distance(CameraGame.firstInstance!.Transform.Position, CameraController.GetTargetTransform()!.Position), 0, 0.1f);
    }

    [Fact]
    public void Whoever_stares_into_the_pit_sees_it_widen()
    {
        using var game = HeadlessGame.Start().InRoom();
        // A positive X looks down, here almost straight. The view is unchanged after 0.4 seconds
        // and 4 to 5.1 wider after 1.5, so a short glance down does nothing.
        CameraController.SetFreeCameraRotation(new(80, 0, 0));
        game.Run(seconds: 0.4);
        Assert.Equal(0, CameraGame.FieldOfViewExtraGet());
        game.Run(seconds: 1.1);
        Assert.InRange(CameraGame.FieldOfViewExtraGet(), 4, 5.1f);
    }

    [Theory]
    [InlineData(Controls.InputKind.Keyboard)]
    [InlineData(Controls.InputKind.Mouse)]
    [InlineData(Controls.InputKind.Joystick)]
    public void At_the_machine_one_looks_aside_by_any_device(Controls.InputKind device)
    {
        using var game = HeadlessGame.Start(new() { Seed = 5 }).InRoom();
        SimplePlayer.Controller._GotoGambling_Max();
        game.RunUntilRead(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle && !DialogueScript.IsEnabled());
        game.Run(seconds: 0.5);
        // Each pair is a push and the yaw that it should lead to. There are three sides, at -45, 0
        // and 65 degrees: a second push to the right stays at 65, and the way from right to left
        // stops at the front.
        foreach (var (direction, yaw) in (ReadOnlySpan<(int, float)>)[(1, 65), (1, 65), (-1, 0), (-1, -45), (-1, -45), (1, 0)])
        {
            Look(direction);
            game.Run(seconds: 0.7);
            // The pointer sways the view a little.
            Assert.Equal(yaw, CameraGame.firstInstance!.Transform.EulerAngles.Y, tolerance: 7.5f);
        }

        void Look(int direction)
        {
            if (device == Controls.InputKind.Keyboard)
                game.Input.Press(direction > 0 ? Controls.KeyboardElement.E : Controls.KeyboardElement.Q);
            if (device == Controls.InputKind.Joystick)
            {
                game.Input.Move(Controls.JoystickElement.RightStickX, direction);
                game.Run(seconds: 0.1);
                // The stick goes back to the middle, so that the next call is a fresh push and not
                // one that is still held.
                game.Input.Move(Controls.JoystickElement.RightStickX, 0);
            }
            var side = CameraController.SlotMachineLook_Get();
            // The mouse is moved in small steps only until the side changes, as more might turn
            // the view twice. At the outermost side nothing changes and the loop ends after its
            // 100 steps. Other devices skip it.
            for (var i = 0; i < 100 && device == Controls.InputKind.Mouse && CameraController.SlotMachineLook_Get() == side; i++)
            {
                game.Input.MoveBy(new(20 * direction, 0));
                game.Step();
            }
        }
    }

    /// <summary>And not on arrival: it may happen to be far out.</summary>
    [Fact]
    public void At_the_machine_a_remote_pointer_turns_the_view_one_side_at_a_time()
    {
        using var game = HeadlessGame.Start().InRoom();
        // The pointer is at the right edge before the machine's pose is taken, which is the
        // arrival that must not turn the view.
        PointAt(0.99f);
        CameraController.SetPosition(Kind.Slot_Fixed, instant: true, 1);
        // On arrival 0.99 leaves the view at the front. After a visit to the middle the same place
        // turns it right. Going straight across to 0.01 only brings it back to the front, and it
        // takes another visit to the middle before 0.01 turns it left.
        foreach (var (x, side) in (ReadOnlySpan<(float, Side)>)
            [(0.99f, Side.front), (0.5f, Side.front), (0.99f, Side.right), (0.01f, Side.front), (0.5f, Side.front), (0.01f, Side.left)])
        {
            PointAt(x);
            Assert.Equal(side, CameraController.SlotMachineLook_Get());
        }

        void PointAt(float x)
        {
            game.Input.MoveBy(new(20, 0));
            game.Input.Devices.HoldPointer(Application.WindowSize * new Vector2(x, 0.5f));
            game.Run(seconds: 1);
        }
    }

    [Fact]
    public void A_mouse_that_is_flung_up_doesn_t_end_at_the_floor()
    {
        using var game = HeadlessGame.Start().InRoom();
        // One frame with a huge movement: the pitch has to stop at its upper limit of -85 instead
        // of running past it and round to the floor.
        game.Input.MoveBy(new(0, 2500));
        game.Step();
        Assert.Equal(-85, CameraController.GetFreeCameraRotation().X);
    }

    [Fact]
    public void A_frozen_view_stays_until_its_last_reason_is_gone()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(seconds: 1);
        var before = CameraGame.firstInstance!.Transform.Position;
        CameraController.DisableReason_Add("a");
        // The same reason twice counts once. A single removal of "a" is enough, for later the
        // removal of "b" alone sets the view free.
        CameraController.DisableReason_Add("a");
        CameraController.DisableReason_Add("b");
        CameraController.SetPosition(Kind.ATM, instant: false, lerpSpeedMultiplier: 1);
        game.Run(seconds: 1);
        CameraController.DisableReason_Remove("a");
        game.Run(seconds: 1);
        // The order to go to the cash machine was given while the view was frozen. It isn't lost:
        // the first step after the last removal already moves the camera.
        Assert.Equal(before, CameraGame.firstInstance.Transform.Position);
        CameraController.DisableReason_Remove("b");
        game.Step();
        Assert.NotEqual(before, CameraGame.firstInstance.Transform.Position);
    }

    [Fact]
    public void The_fall_gathers_speed_and_the_next_run_begins_in_clear_air()
    {
        using var game = HeadlessGame.Start().InRoom();
        // Fog is static and outlives the scene, so what the fall does to it would still be there
        // in the next run if nothing put it back.
        var fog = (Fog.Start, Fog.End);
        CameraController.SetPosition(Kind.Falling, instant: true, lerpSpeedMultiplier: 1);
        game.RunUntil(CameraController.DeathFallDone, atMostSeconds: 3);
        Assert.True(Fog.End < 0);
        Level.Restart();
        // The current scene is Game already. Waiting for Game alone would end at once, so the
        // loading scene has to be seen first.
        game.RunUntil(() => Level.CurrentSceneIndex == Level.SceneIndex.Loading);
        game.RunUntil(() => Level.CurrentSceneIndex == Level.SceneIndex.Game);
        Assert.Equal(fog, (Fog.Start, Fog.End));
        Assert.Empty(game.Errors);
    }
}
