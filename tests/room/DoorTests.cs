/*
 * Checks two things at the door: the knock that answers a bone, and the slot whose look follows
 * the debt and the ignored calls. The knock tests take bones or call DoorKnockPlay_Try, then watch
 * the sound and the position of the door over time. The slot test writes to the run's data and
 * steps the game or asks for the texture before it looks.
 */
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class DoorTests
{
    private static FloppySlotScript Slot => FloppySlotScript.instance!;

    [Fact]
    public void The_first_bone_is_answered_from_outside_but_never_while_the_player_gambles()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        var begin = Tick.PassedTime;
        CharmTable.Take(Charm.Skeleton_Arm1);
        CharmTable.Take(Charm.Skeleton_Arm2);
        var phase = GameplayMaster.GetGamePhase();
        GameplayMaster.SetGamePhase(GameplayMaster.GamePhase.gambling);
        // Both bones are already taken, but during these 240 steps of gambling the knock has to
        // wait.
        for (var i = 0; i < 240; i++)
        {
            game.Step();
            Assert.False(Sound.IsPlaying("SoundDoorKnock"));
        }
        GameplayMaster.SetGamePhase(phase);
        // Measured from the moment the old phase is back. The knock must come 1.7 to 6 seconds
        // later, moving the door off its place, and a second after that the door must be back.
        begin = Tick.PassedTime;
        game.RunUntilRead(static () => Sound.IsPlaying("SoundDoorKnock"));
        Assert.InRange(Tick.PassedTime - begin, 1.7f, 6);
        Assert.NotEqual(DoorScript.instance!.startPos, DoorScript.instance.Transform.Position);
        game.Run(seconds: 1);
        Assert.Equal(DoorScript.instance.startPos, DoorScript.instance.Transform.Position);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Later_first_bones_are_answered_in_three_of_ten_cases()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        // Marks the first knock as done, so that chance decides from here on.
        Data.game!.jumperinoScarinoDoorino_DoneOnce = true;
        var knocks = 0;
        for (var bone = 0; bone < 40; bone++)
        {
            DoorScript.DoorKnockPlay_Try();
            game.Run(seconds: 3.1);
            // The sound or a door out of place counts as a knock, and both together still count
            // once.
            knocks += Sound.IsPlaying("SoundDoorKnock") || DoorScript.instance!.Transform.Position != DoorScript.instance.startPos ? 1 : 0;
            game.Run(seconds: 2);
        }
        // Three in ten of 40 tries would be 12, and the range leaves room for chance around it.
        Assert.InRange(knocks, 5, 20);
    }

    [Fact]
    public void The_slot_wakes_with_the_third_debt_and_shows_how_many_calls_were_ignored()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        var run = GameplayData.Instance!;
        run.debtIndex = 1;
        game.Step();
        Assert.False(Slot.meshRenderer!.GameObject.ActiveSelf);
        // The index starts at 0, so 2 is the third debt.
        run.debtIndex = 2;
        game.Step();
        Assert.True(Slot.meshRenderer.GameObject.ActiveSelf);

        // The place in the list is the number of calls, from 0 to 3. A fourth call, below, changes
        // to the 999 material and its effects.
        Material?[] moods = [Slot.material_666, Slot.material_666_Ignored1, Slot.material_666_Ignored2, Slot.material_666_Ignored3];
        for (var calls = 0; calls < moods.Length; calls++)
        {
            run._phone_SpecialCalls_Counter = calls;
            FloppySlotScript.SixSixSixTextureUpdateToIgnoredCallsLevel(computeCallsNum: true);
            Assert.Same(moods[calls], Slot.meshRenderer.Material);
        }
        Assert.False(Slot.effectsHolderSuper666!.ActiveSelf);

        run._phone_SpecialCalls_Counter = 4;
        game.Step();
        FloppySlotScript.SixSixSixTextureUpdateToIgnoredCallsLevel(computeCallsNum: true);
        Assert.Same(Slot.material_999, Slot.meshRenderer.Material);
        Assert.True(Slot.effectsHolder999!.ActiveSelf);
    }
}
