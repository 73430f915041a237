/*
 * Tests the fixtures of the room: ticket machine, toilet, trapdoor, bin, exit lamp and fan. Each
 * test starts a headless game in the room, triggers one fixture through its static methods or
 * through game data, and advances time to look at animation, sound, camera or scale. The times
 * between the steps matter, since most checks ask whether an effect is still going on or already
 * over.
 */
using Kind = Quarnvale.CameraController.PositionKind;

namespace Quarnvale.Tests;

public sealed class FixtureTests
{
    /// <summary>
    /// The animation is chosen by the gain but has an upper end: 25 tickets play the strip for ten,
    /// and losing one starts nothing and leaves the name empty.
    /// </summary>
    [Theory]
    [InlineData(1, TicketMachineScript.ANIM_TICKET_1)]
    [InlineData(25, TicketMachineScript.ANIM_TICKET_10)]
    [InlineData(-1, "")]
    public void New_tickets_are_printed_as_many_as_fit_on_a_strip(int gained, string animation)
    {
        using var game = HeadlessGame.Start().InRoom();
        var machine = TicketMachineScript.instance!;
        Assert.False(TicketMachineScript.IsTicketMachineRunning());
        GameplayData.ThriskTicketsAdd(gained, false);
        game.Step();
        Assert.Equal((animation, gained > 0), (machine.currentAnim, TicketMachineScript.IsTicketMachineRunning()));
        Assert.Equal(gained > 0, Sound.IsPlaying("SoundTicketMachineRunning"));

        // What comes meanwhile is counted, not shown.
        game.Run(seconds: 0.5);
        var shown = machine.currentAnim;
        if (gained > 0)
            GameplayData.ThriskTicketsAdd(3, false);
        game.Step();
        Assert.Equal(shown, machine.currentAnim);
        game.Run(seconds: 1.5);
        Assert.False(TicketMachineScript.IsTicketMachineRunning());
        Assert.False(machine._running);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_toilet_lets_go_in_the_end_and_at_once_when_death_calls()
    {
        using var game = HeadlessGame.Start().InRoom();
        // A death that was averted long ago.
        WCScript.ForceClose_Death();
        // A forced closing that found nothing to close must not linger and end this action, which
        // is still going on after a second.
        WCScript.StartAction(WCScript.ActionType.poop);
        game.Run(seconds: 1);
        Assert.True(WCScript.IsPerformingAction());
        WCScript.StartAction(WCScript.ActionType.piss);
        // Counted from the second StartAction, which replaces the first: the action still runs
        // after 4.9 seconds and is over by 5.1, with the camera free again.
        game.Run(seconds: 4.9);
        Assert.Equal((true, Kind.WcPiss), (WCScript.instance!.actualPiss!.ActiveSelf, CameraController.GetPositionKind()));
        game.Run(seconds: 0.2);
        Assert.Equal((false, Kind.Free), (WCScript.IsPerformingAction(), CameraController.GetPositionKind()));
        Assert.False(WCScript.instance.actualPiss.ActiveSelf);
        Assert.True(Sound.IsPlaying("SoundWcZipUp"));
        Assert.False(Sound.IsPlaying("SoundWcPoop"));
        Assert.False(PlatformAPI.AchievementIsUnlocked_FullGame(PlatformAPI.AchievementFullGame.CorporeSano));

        WCScript.StartAction(WCScript.ActionType.poop);
        game.Run(seconds: 1);
        WCScript.ForceClose_Death();
        // The forced closing is done within one frame. It also resets its own flag and plays no
        // zip sound.
        game.Step();
        Assert.False(WCScript.IsPerformingAction());
        Assert.False(WCScript.IsForceClosing());
        Assert.False(Sound.IsPlaying("SoundWcZipUpFromPoop"));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_trapdoor_opens_and_scares_only_once()
    {
        using var game = HeadlessGame.Start().InRoom();
        // A heartbeat that is sounding already has to end first, or the next check would not prove
        // that the shaking started it.
        game.RunUntil(() => !Sound.IsPlaying("SoundHeartBeat1"));
        TrapdoorScript.SetAnimation(TrapdoorScript.AnimationKind.Shake);
        Assert.True(Sound.IsPlaying("SoundHeartBeat1"));
        // Long enough for the first heartbeat to end, so any sound after the second shaking would
        // be a new one.
        game.Run(seconds: 8);
        TrapdoorScript.SetAnimation(TrapdoorScript.AnimationKind.Shake);
        Assert.False(Sound.IsPlaying("SoundHeartBeat1"));

        var leaf = TrapdoorScript.instance!.GameObject.FindChild("Left Leaf")!.Transform;
        game.Run(seconds: 1);
        Assert.Equal(0, leaf.LocalEulerAngles.Z, 0.01);
        TrapdoorScript.SetAnimation(TrapdoorScript.AnimationKind.Open);
        game.Run(seconds: 0.4);
        // A point two units along the leaf has to hang below -1.5 only 0.4 seconds after the
        // opening begins.
        Assert.True(leaf.Point(new(2, 0, 0)).Y < -1.5f, "Whoever falls would hit the leaf.");
    }

    [Fact]
    public void The_bin_chews_and_swallows()
    {
        using var game = HeadlessGame.Start().InRoom();
        var tin = TrashBinScript.instance!.bounceScript!.Transform;
        TrashBinScript.TrashAnimation(playSound: true);
        game.Run(seconds: 0.1);
        Assert.True(Sound.IsPlaying("SoundTrashHorror"));
        // The tin is caught in mid-bounce: visibly out of shape, but by no more than 0.25. A
        // second later it must be back at exactly its normal scale.
        Assert.InRange(Vector3.Distance(tin.LocalScale, Vector3.One), 0.05f, 0.25f);
        game.Run(seconds: 1);
        Assert.Equal(Vector3.One, tin.LocalScale);
    }

    /// <summary>Paused, the lamp and the fan stay as they are.</summary>
    [Fact]
    public void The_exit_lamp_fails_now_and_then_and_the_fan_never()
    {
        using var game = HeadlessGame.Start().InRoom();
        var lamp = LightFlickerScript.instance!;
        var (dark, failures, wasDark) = (0, 0, false);
        // One minute at 60 frames a second.
        for (var frame = 0; frame < 60 * 60; frame++)
        {
            game.Step();
            var isDark = lamp.lampMeshRenderer!.Material == lamp.lampMaterial_Off;
            dark += isDark ? 1 : 0;
            // A failure is counted only in the frame where the lamp turns dark, while the line
            // above counts every dark frame.
            failures += isDark && !wasDark ? 1 : 0;
            wasDark = isDark;
            // The first two frames are excused. Later the extra step in FrameAfterFan is taken
            // only when the fan is silent, because the conditions are tried from left to right.
            Assert.True(frame < 2 || Sound.IsPlaying("SoundFan") || FrameAfterFan(game));
        }
        Assert.InRange(failures, 12, 60);
        // The average length of a failure in seconds: 216 dark frames in 30 failures give 216 / 60
        // / 30 = 0.12.
        Assert.InRange(dark / 60f / failures, 0.1f, 0.14f);

        Tick.Paused = true;
        var light = lamp.myLight!.Intensity;
        // Unpaused, the lamp fails at least 12 times a minute, so 12 seconds leave room for a
        // change if the pause were ignored.
        game.Run(seconds: 12);
        Assert.Equal(light, lamp.myLight.Intensity);
    }

    /// <summary>It begins anew in the frame after its end.</summary>
    private static bool FrameAfterFan(HeadlessGame game)
    {
        game.Step();
        return Sound.IsPlaying("SoundFan");
    }
}
