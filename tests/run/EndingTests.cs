/*
 * Plays the endings that are not deaths, from the door to the credits and the report on the
 * occupant, and checks what past endings leave in the room. TakeDoorKey puts the record in the
 * state the door needs; Turn, Use and UsingUntil then act as the player on the chosen device. Turn
 * and UsingUntil feed their input from inside the condition they hand to the game, so input and
 * check happen at the same pace. Times are measured in Tick.PassedTime, so game time counts and
 * not the speed of the machine.
 */
using static Quarnvale.GameplayMaster;
using Joystick = Quarnvale.Controls.JoystickElement;
using Keyboard = Quarnvale.Controls.KeyboardElement;
using Mouse = Quarnvale.Controls.MouseElement;

namespace Quarnvale.Tests;

public sealed class EndingTests
{
    /// <summary>
    /// MouseAlone differs from KeyboardAndMouse only in walking: it holds the left button instead
    /// of W.
    /// </summary>
    public enum Device { KeyboardAndMouse, Gamepad, MouseAlone }

    private static EndingAreaScript Outside => EndingAreaScript.instance!;

    /// <summary>Door, statistics, walk, credits, title.</summary>
    [Theory]
    [InlineData(Device.KeyboardAndMouse, false)]
    [InlineData(Device.Gamepad, true)]
    [InlineData(Device.MouseAlone, false)]
    public void Whoever_carries_the_last_key_gets_out_with_any_device(Device device, bool isGood)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        // Kept to prove at the end that the next run has a new controller and that the fog, pushed
        // back outside, has returned to its old distance.
        var (run, fog) = (SimplePlayer.Controller, Fog.End);
        TakeDoorKey();
        // Decides the ending: with 4 special calls the door leads to the good one, with 0 to the
        // bad one.
        GameplayData.Instance!._phone_SpecialCalls_Counter = isGood ? 4 : 0;

        Turn(game, device, static () => DiegeticMenuController.ActiveMenu!.HoveredElement is { promptGuideType: PromptGuideScript.GuideType.door_Lock });
        Use(game, device);
        Assert.Equal(GamePhase.endingWithoutDeath, GetGamePhase());
        // The phase changes at once, but the ending is counted only later, on the way out.
        Assert.Equal(0, Data.game!.doorOpenedCounter);
        UsingUntil(game, device, static () => EndingFreeRoaming);
        Assert.True(Fog.End > fog);
        Assert.Equal((1, isGood ? 0 : 1, isGood ? 1 : 0, !isGood),
            (Data.game.doorOpenedCounter, Data.game.badEndingCounter, Data.game.goodEndingCounter, Data.game.bookedBadEndingDialogue));
        // Even a save made now must not bring the finished run back.
        Data.SaveGame(Data.GameSavingReason.powerupUnlock);
        Assert.True(Data.game.GameplayDataIsEmpty());
        Assert.Equal((!isGood, isGood), (Outside.slotObj!.ActiveSelf, Outside.planciaObj!.ActiveSelf));

        // Whoever only goes on clicking misses nothing of it, though the view points at the lift.
        var begin = Tick.PassedTime;
        UsingUntil(game, device, () => Tick.PassedTime > begin + 15);
        // The left button is also how MouseAlone walks, so clicking may move the player a little.
        // 15 is small beside the 110 or more that 11 seconds of holding add up to.
        Assert.InRange(Walked(), 0, 15);
        Assert.False(run._endingGotoCreditsFlag);
        if (device == Device.KeyboardAndMouse)
            game.Input.Hold(Keyboard.W);
        else if (device == Device.Gamepad)
            game.Input.Move(Joystick.LeftStickY, 1);
        else
            game.Input.Hold(Mouse.LeftButton);
        game.Run(seconds: 11);
        // Releases the inputs of all three devices; for the two that were not used this changes
        // nothing.
        game.Input.Release(Keyboard.W);
        game.Input.Move(Joystick.LeftStickY, 0);
        game.Input.Release(Mouse.LeftButton);
        Assert.InRange(Walked(), 110, 125);
        Assert.False(run._endingGotoCreditsFlag);
        // Gives the game time to see the release, so that the following press counts as a new one.
        // The flag checked just before shows that walking alone does not start the credits.
        game.Run(seconds: 0.1);
        Use(game, device);
        game.RunUntil(EndingCreditsScript.IsEnabled);

        begin = Tick.PassedTime;
        // The credits last about 95 seconds in spite of constant pressing, so the limit must
        // exceed the default of 60.
        UsingUntil(game, device, static () => !EndingCreditsScript.IsEnabled(), atMostSeconds: 100);
        Assert.Equal(95, Tick.PassedTime - begin, 1.5);
        game.FallIntoNextRun();
        Assert.NotSame(run, SimplePlayer.Controller);
        Assert.Equal(fog, Fog.End);
        Assert.Equal((0, 2), (Data.game.deathsDone, Data.game.runsDone));
        Assert.Empty(game.Errors);

        static float Walked() => PlayerScript.instanceP1!.Transform.Position.Z - Outside.spawnPoint!.Position.Z;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Credits_end_early_only_for_those_who_know_them(bool isKnown)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        EndingCreditsScript.Open(goodEnding: true, isKnown);
        game.Run(seconds: 3);
        game.Press(Keyboard.Esc);
        // 6 seconds in all, far less than the credits last, so only Esc can have closed them.
        game.Run(seconds: 3);
        Assert.Equal(!isKnown, EndingCreditsScript.IsEnabled());
    }

    [Fact]
    public void The_report_on_the_occupant_can_be_skipped_from_the_second_time_on()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        // The first showing must come first: it sets canSkipGraftEnding, and only then do the same
        // presses bring the report down to 9 to 13 seconds.
        Assert.InRange(Report(game), 25, 60);
        Assert.True(Data.game!.canSkipGraftEnding);
        Assert.InRange(Report(game), 9, 13);
        Assert.Empty(game.Errors);
    }

    /// <summary>What stands out of a canvas shines through all that lies on it.</summary>
    [Theory]
    [InlineData(PlatformMaster.PlatformKind.PC)]
    [InlineData(PlatformMaster.PlatformKind.Android)]
    public void The_whole_office_comes_out_of_the_dark(PlatformMaster.PlatformKind platform)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345, Platform = platform }).InRoom();
        GraftEndingScript.Open();
        game.Step();
        var report = GraftEndingScript.instance!;
        var ashtray = CameraUiGlobal.instance!.myCamera!.WorldToViewport(report.holder!.FindChild("Mesh_decor_Ashtray")!.Transform.Position);
        Assert.True(ashtray is { X: > 0 and < 1, Y: > 0 and < 1 }, $"{ashtray}");
        // Takes every corner of every mesh into the local space of the fade image. Z above 0 is
        // behind the image, where it can cover the thing; a single point in front would shine
        // through the dark.
        foreach (var thing in report.holder.GetAllInChildren<MeshRenderer>())
            Assert.All(thing.Mesh!.Positions, point => Assert.True(report.fadeImg!.Transform.InversePoint(thing.Transform.Point(point)).Z > 0, thing.Transform.Parent!.GameObject.Name));
    }

    [Fact]
    public void Numbers_and_furniture_tell_how_often_somebody_got_away()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        Data.game!.goodEndingCounter = 5;
        // The counter is set before the restart because the new room takes its numbers and
        // furniture from it. With 5 the wall shows 05 and the pillars, by index, 05, 06, 07 and
        // 04.
        Level.Restart();
        game.FallIntoNextRun();
        game.Step();
        Assert.Equal("05", Find<GiantNumberOnTheWall>().Single().text!.Text);
        Assert.Equal(["05", "06", "07", "04"], Find<PillarScript>().OrderBy(static pillar => pillar.index).Select(static pillar => pillar.numberText!.Text));
        Assert.Equal([false, false, true], Find<RoomScript>().Single().movableDecroationsHolders.Select(static left => left.ActiveSelf));
    }

    private static IEnumerable<T> Find<T>() where T : Component => World.TopLevel.SelectMany(static thing => thing.GetAllInChildren<T>());

    /// <summary>As if it had just been lifted out of the reward box.</summary>
    internal static void TakeDoorKey()
    {
        // The prize is picked up but not marked as used, since using it is left to the door.
        // Initialize comes last and with isNewGame false, so that the box follows the record just
        // written.
        GameplayData.RewardKind = RewardBoxScript.RewardKind.DoorKey;
        GameplayData.RewardBoxSetOpened();
        GameplayData.RewardBoxPickupPrize();
        RewardBoxScript.Initialize(isNewGame: false);
    }

    /// <returns>How long it took, with somebody who always wants to go on.</returns>
    private static float Report(HeadlessGame game)
    {
        var begin = Tick.PassedTime;
        GraftEndingScript.Open();
        var routine = GraftEndingScript.instance!.mainRoutine;
        // Opening it again while it is open must not start a second routine.
        GraftEndingScript.Open();
        Assert.Same(routine, GraftEndingScript.instance.mainRoutine);
        UsingUntil(game, Device.KeyboardAndMouse, static () => !GraftEndingScript.IsEnabled());
        return Tick.PassedTime - begin;
    }

    private static void Turn(HeadlessGame game, Device device, Func<bool> isThere)
    {
        if (device == Device.Gamepad)
            game.Input.Move(Joystick.RightStickX, 0.3f);
        game.RunUntilRead(() =>
        {
            if (device != Device.Gamepad)
                game.Input.MoveBy(new(8, 0));
            return isThere();
        });
        // A stick keeps its position, so the view would go on turning; the mouse is moved anew at
        // each check and needs no stop.
        if (device == Device.Gamepad)
            game.Input.Move(Joystick.RightStickX, 0);
    }

    private static void Use(HeadlessGame game, Device device)
    {
        if (device == Device.Gamepad)
            game.Press(Joystick.ButtonDown);
        else
            game.Press(Mouse.LeftButton);
    }

    private static void UsingUntil(HeadlessGame game, Device device, Func<bool> condition, double atMostSeconds = 60)
    {
        var frames = 0;
        game.RunUntil(() =>
        {
            // Presses on the first check and every eighth after it, which leaves time for
            // releases. The increment runs on any device, so the mouse branch compares with 1: on
            // the first check frames is already 1. A gamepad can't get there, as its own branch
            // has taken that check.
            if (frames++ % 8 == 0 && device == Device.Gamepad)
                game.Input.Press(Joystick.ButtonDown);
            else if (frames % 8 == 1)
                game.Input.Press(Mouse.LeftButton);
            return condition();
        }, atMostSeconds);
    }
}
