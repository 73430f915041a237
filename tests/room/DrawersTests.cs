using static Quarnvale.Controls;
using static Quarnvale.GameplayMaster;

namespace Quarnvale.Tests;

public sealed class DrawersTests
{
    /// <summary>Whichever drawer the player chooses: it belongs to all later runs, also when this one ends with it.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(3, false)]
    public void A_won_key_opens_one_drawer_for_good(int drawer, bool playsOn)
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(seconds: 0.6);
        TakeKey();
        FCall_DrawerOpenTry(drawer);
        Assert.True(GameplayData.PrizeWasUsedGet());
        FCall_DrawerOpenTry(0);
        Assert.Equal((false, false), (DrawersScript.IsDrawerUnlocked(0), DrawersScript.IsAnyDrawerOpened()));

        var begin = Tick.PassedTime;
        game.RunUntil(DialogueScript.IsAskingQuestion);
        Assert.InRange(Tick.PassedTime - begin, 1, 1.9f);
        Assert.True(CameraController.HasDisabledReasons());
        game.Run(seconds: 3);
        game.Press(playsOn ? KeyboardElement.Space : KeyboardElement.Esc);
        game.Run(seconds: 0.2);
        game.Press(KeyboardElement.Space);
        if (playsOn)
            game.RunUntilRead(() => !DrawersScript.IsKeyAnimationPlaying());
        else
            game.RunUntil(() => !DrawersScript.IsKeyAnimationPlaying());
        Assert.Equal(playsOn ? GamePhase.preparation : GamePhase.death, GetGamePhase());
        Assert.False(CameraController.HasDisabledReasons());

        if (playsOn)
            DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        game.FallIntoNextRun();
        game.InRoom();
        Assert.Equal([drawer], Enumerable.Range(0, 4).Where(DrawersScript.IsDrawerUnlocked));
        Assert.Equal((1, RewardBoxScript.RewardKind.DrawerKey1), (DrawersScript.GetDrawersUnlockedNum(), RewardBoxScript.GetRewardKind()));
        Assert.False(DrawersScript.IsKeyAnimationPlaying());
        Assert.Empty(game.Errors);
    }

    /// <summary>Every save copies the locks from the room, however early it comes.</summary>
    [Fact]
    public void Won_drawers_survive_a_save_before_the_run_is_brought_up()
    {
        using var game = HeadlessGame.Start();
        Data.game!.drawersUnlocked = [true, false, true, true];
        World.Add(DrawersBuilder.Build());
        Data.SaveGame(Data.GameSavingReason.introFinished);
        Assert.Equal([true, false, true, true], Data.game.drawersUnlocked);
    }

    /// <summary>The dying get no explanation, but their drawer shuts all the same.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_empty_drawer_shuts_after_its_explanation(bool isDying)
    {
        using var game = HeadlessGame.Start().InRoom();
        Data.game!.drawersUnlocked[2] = true;
        DrawersScript.Initialize();
        game.Run(seconds: 0.6);
        Assert.True(DrawersScript.OpenTry(2));
        game.Run(seconds: 1);
        Assert.Equal(1, DrawersScript.instance!.drawerTransforms[2].GetLocalZ(), 0.01);
        SimplePlayer.Controller.deathCountDownStarted = isDying;
        game.Press(KeyboardElement.Space);
        Assert.Equal(!isDying, DialogueScript.IsEnabled());
        game.RunUntilRead(() => !DialogueScript.IsEnabled());
        Assert.False(DrawersScript.IsAnyDrawerOpened());
        Assert.Equal(CameraController.PositionKind.Free, CameraController.GetPositionKind());
    }

    private static void TakeKey()
    {
        RewardBoxScript.instance!._opened = true;
        RewardBoxScript.Pick();
        Assert.True(DrawersScript.IsInConditionToUnlock());
    }
}
