/*
 * Plays through the four drawers of the room: winning a key, unlocking, opening, what lies inside
 * and what is kept for later runs. Each test starts its own headless game, mostly brought into the
 * room, and advances it by steps or seconds before it looks at the static state of DrawersScript.
 * Tests that need certain locks write them to Data.game and then call DrawersScript.Initialize, so
 * that the drawers in the room take them up. Tests about a won key go through TakeKey first,
 * because FCall_DrawerOpenTry unlocks a drawer only with a key in hand.
 */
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
        // The first call has used up the key, so a second try at another drawer must neither
        // unlock nor open it.
        FCall_DrawerOpenTry(0);
        Assert.Equal((false, false), (DrawersScript.IsDrawerUnlocked(0), DrawersScript.IsAnyDrawerOpened()));

        // The question must not come at once: between 1 and 1.9 seconds of game time pass after
        // the unlocking.
        var begin = Tick.PassedTime;
        game.RunUntil(DialogueScript.IsAskingQuestion);
        Assert.InRange(Tick.PassedTime - begin, 1, 1.9f);
        // The camera is held while the question stands. The same check after the answer makes sure
        // that both "yes" and "no" release it.
        Assert.True(CameraController.HasDisabledReasons());
        game.Run(seconds: 3);
        // Escape by itself leaves the question open, so in the losing case it is the Space after
        // it that confirms "No" and leads to the death phase.
        game.Press(playsOn ? KeyboardElement.Space : KeyboardElement.Esc);
        game.Run(seconds: 0.2);
        game.Press(KeyboardElement.Space);
        if (playsOn)
            game.RunUntilRead(() => !DrawersScript.IsKeyAnimationPlaying());
        else
            game.RunUntil(() => !DrawersScript.IsKeyAnimationPlaying());
        Assert.Equal(playsOn ? GamePhase.preparation : GamePhase.death, GetGamePhase());
        Assert.False(CameraController.HasDisabledReasons());

        // Whoever plays on is still alive here and has to die first; after a "No" the game is in
        // the death phase already.
        if (playsOn)
            DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        game.FallIntoNextRun();
        game.InRoom();
        // Collecting every unlocked index from 0 to 3 also catches a drawer too many: for drawer 3
        // the list must be exactly 3, not 0 and 3.
        Assert.Equal([drawer], Enumerable.Range(0, 4).Where(DrawersScript.IsDrawerUnlocked));
        // The next run counts one unlocked drawer and therefore offers DrawerKey1 as its reward.
        Assert.Equal((1, RewardBoxScript.RewardKind.DrawerKey1), (DrawersScript.GetDrawersUnlockedNum(), RewardBoxScript.GetRewardKind()));
        Assert.False(DrawersScript.IsKeyAnimationPlaying());
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// The fourth unlocking takes effect within the same run: the phase is still preparation, and
    /// the machine opens without a death in between.
    /// </summary>
    [Fact]
    public void The_last_drawer_opens_the_grafting_machine_at_once()
    {
        using var game = HeadlessGame.Start().InRoom();
        // Start 0 and length 3 fill the indexes 0, 1 and 2, so drawer 3 is the only one left for
        // the key.
        Array.Fill(Data.game!.drawersUnlocked, true, 0, 3);
        DrawersScript.Initialize();
        TakeKey();
        FCall_DrawerOpenTry(3);
        game.RunUntil(DialogueScript.IsAskingQuestion);
        game.Run(seconds: 3);
        game.Press(KeyboardElement.Space);
        game.Run(seconds: 1);
        game.RunUntilRead(static () => !DrawersScript.IsKeyAnimationPlaying());
        Assert.Equal(GamePhase.preparation, GetGamePhase());
        FCall_SurgeryMachine_Open();
        Assert.True(SurgeryMachine.IsEnabled());
    }

    /// <summary>There "No" ends the run, and whoever presses Escape wants nothing to happen.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Escape_alone_never_ends_the_run_after_a_won_drawer(bool isPointing)
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(seconds: 0.6);
        TakeKey();
        FCall_DrawerOpenTry(1);
        game.RunUntil(DialogueScript.IsAskingQuestion);
        game.Run(seconds: 3);
        // Three presses show that Escape does not confirm on a repeated press either. The pointer
        // is put back to the middle of the screen each time, so that pointing and keys are tried
        // together.
        for (var i = 0; i < 3; i++)
        {
            if (isPointing)
                game.PointAt(new(0.5f));
            game.Press(KeyboardElement.Esc);
            game.Run(seconds: 0.3);
        }
        Assert.True(DialogueScript.IsAskingQuestion());
    }

    /// <summary>Every save copies the locks from the room, however early it comes.</summary>
    [Fact]
    public void Won_drawers_survive_a_save_before_the_run_is_brought_up()
    {
        // Without InRoom the run is not brought up yet; the drawers are built by hand further
        // down, after the locks have been written.
        using var game = HeadlessGame.Start();
        Data.game!.drawersUnlocked = [true, false, true, true];
        World.Add(DrawersBuilder.Build());
        // If the new drawers had not taken up the locks by now, this save would write their own
        // state over the data and the won drawers would be lost.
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
        // A fully open drawer stands at a local Z of 1, and one second is enough to get there.
        Assert.Equal(1, DrawersScript.instance!.drawerTransforms[2].GetLocalZ(), 0.01);
        // Set only after the drawer is open, so that both cases differ in nothing but what the key
        // press does.
        SimplePlayer.Controller.deathCountDownStarted = isDying;
        game.Press(KeyboardElement.Space);
        Assert.Equal(!isDying, DialogueScript.IsEnabled());
        // For the dying no dialogue was enabled, so this condition holds from the start; the
        // living first read theirs to the end.
        game.RunUntilRead(() => !DialogueScript.IsEnabled());
        Assert.False(DrawersScript.IsAnyDrawerOpened());
        Assert.Equal(CameraController.PositionKind.Free, CameraController.GetPositionKind());
    }

    /// <summary>Else the first charm that has something to show would hold up the spin.</summary>
    [Fact]
    public void No_drawer_stays_open_at_the_machine()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        // Unlocked before the charm is laid in, so that the charm has a drawer to go to and the
        // drawer is not empty when it opens.
        DrawersScript.Unlock(0);
        PowerupScript.PutInDrawer_Quick(PowerupScript.Identifier.LuckyCat);
        Assert.True(DrawersScript.OpenTry(0));
        SimplePlayer.Controller._GotoGambling_Max();
        // The walk to the machine has to shut the drawer by itself, as no key is pressed here.
        game.RunUntil(static () => GetGamePhase() == GamePhase.gambling);
        Assert.False(DrawersScript.IsAnyDrawerOpened());
    }

    /// <summary>The first look at a bone is a fright; the flies stay.</summary>
    [Fact]
    public void A_bone_spoils_its_drawer()
    {
        using var game = HeadlessGame.Start().InRoom();
        Data.game!.drawersUnlocked = [true, true, true, false];
        DrawersScript.Initialize();
        game.Run(seconds: 0.6);
        var drawers = DrawersScript.instance!;
        PowerupScript.PutInDrawer(PowerupScript.Identifier.Skeleton_Leg2, false, 1);
        game.Step();
        // Each drawer has two fronts, of which one is active. Only index 1 shows the flies; the
        // locked drawer 3 keeps its normal front like the empty ones.
        Assert.Equal([false, true, false, false], drawers.fliesDrawerHolders.Select(front => front.ActiveSelf));
        Assert.Equal([true, false, true, true], drawers.normalDrawerHolders.Select(front => front.ActiveSelf));
        Assert.True(Sound.IsPlaying("SoundDrawerFlies"));

        // The same drawer is opened twice. On the first pass Skeleton_Head is still locked before
        // the opening; by the second it is unlocked, and neither violin nor widened view may come
        // again.
        foreach (var isFirstLook in (bool[])[true, false])
        {
            game.Run(seconds: 6);
            Assert.Equal(isFirstLook, !PowerupScript.IsUnlocked(PowerupScript.Identifier.Skeleton_Head));
            Assert.True(DrawersScript.OpenTry(1));
            game.Run(seconds: 2);
            Assert.Equal(isFirstLook, Sound.IsPlaying("SoundTensionViolinDown"));
            Assert.Equal(isFirstLook, CameraGame.FieldOfViewExtraGet() > 5);
            // Escape shuts the drawer with this one press, which the second pass relies on to open
            // it anew.
            game.Press(KeyboardElement.Esc);
            Assert.False(DrawersScript.IsAnyDrawerOpened());
        }
        PowerupScript.ThrowAway(PowerupScript.Identifier.Skeleton_Leg2, false);
        // The buzzing is tied to the bone lying there and has two frames to stop after it is gone.
        game.Step();
        game.Step();
        Assert.False(Sound.IsPlaying("SoundDrawerFlies"));
    }

    /// <summary>Also under the highest panel, and beside the larger menu of a phone.</summary>
    [Theory]
    [InlineData(PlatformMaster.PlatformKind.PC)]
    [InlineData(PlatformMaster.PlatformKind.Android)]
    public void Nothing_covers_a_charm_in_its_drawer(PlatformMaster.PlatformKind platform)
    {
        using var game = HeadlessGame.Start(new() { Platform = platform }).InRoom();
        Data.game!.drawersUnlocked = [true, true, true, true];
        DrawersScript.Initialize();
        Assert.True(PowerupScript.PutInDrawer_Quick(PowerupScript.Identifier.AncientCoin));
        Assert.True(DrawersScript.OpenTry(0));
        game.Run(seconds: 3);

        var model = PowerupScript.GetPowerup_Quick(PowerupScript.Identifier.AncientCoin)!.meshRenderer!;
        var eyes = CameraUiGlobal.instance!.myCamera!;
        // Each corner of the mesh is taken to world space and then to its place on the screen,
        // where 0 to 1 is the visible range. The panel and the menu are asked about that same
        // place, so one covered corner fails the test.
        foreach (var corner in model.Mesh!.Positions)
        {
            var place = Sight.Of(model.Transform.Point(corner));
            Assert.InRange(place.X, 0, 1);
            Assert.InRange(place.Y, 0, 1);
            Assert.False(InspectorScript.instance!.textBackImage!.GameObject.Rect.IsSeenAt(eyes, place), $"The panel covers {place}.");
            Assert.False(ScreenMenuScript.instance!.backImage!.GameObject.Rect.IsSeenAt(eyes, place), $"The menu covers {place}.");
        }
        Assert.Empty(game.Errors);
    }

    /// <summary>As many lie there as before; the old ones went back to those that can be sold.</summary>
    [Fact]
    public void Charms_in_drawers_can_be_exchanged()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        Data.game!.drawersUnlocked = [true, false, true, true];
        DrawersScript.Initialize();
        DrawersScript.instance!.PutRandomCharmIntoDrawer(3);
        // With -1 the method looks for a drawer itself. Drawer 1 is locked and 3 is full, which
        // leaves 0 and 2; with this seed it is 0.
        DrawersScript.instance.PutRandomCharmIntoDrawer(-1);
        Assert.Equal([true, false, false, true], Full());
        var pool = PowerupScript.list_NotBought.Count;

        Assert.Equal(2, DrawersScript.RerollCharmsIntoDrawers());
        // The number of charms is kept, not their places: drawers 0 and 3 were full before, now 0
        // and 2 are.
        Assert.Equal([true, false, true, false], Full());
        var before = PowerupScript.array_InDrawer.ToArray();
        var drawer = DrawersScript.RerollARandomCharmInDrawer();
        // The returned index must be the one place where the array differs from its copy, so a
        // charm never comes back as its own replacement.
        Assert.Equal([drawer], Enumerable.Range(0, 4).Where(i => before[i] != PowerupScript.array_InDrawer[i]));
        // Each new charm leaves the list and the old one returns to it, so its length is the same
        // after both kinds of exchange.
        Assert.Equal(pool, PowerupScript.list_NotBought.Count);
        Assert.True(PowerupScript.ThrowAwayCanTriggerEffects_Get());
        Assert.Empty(game.Errors);

        // Tells for each drawer, in order of index, whether a charm lies in it.
        static IEnumerable<bool> Full() => PowerupScript.array_InDrawer.Select(static charm => charm.Exists());
    }

    [Fact]
    public void One_thing_at_a_time_is_left_in_an_empty_drawer()
    {
        using var game = HeadlessGame.Start(new() { Seed = 5 }).InRoom();
        // Drawer 1 stays locked and 3 gets a charm, so that only 0 and 2 are both unlocked and
        // empty.
        Data.game!.drawersUnlocked = [true, false, true, true];
        DrawersScript.Initialize();
        PowerupScript.PutInDrawer(PowerupScript.Identifier.HorseShoe, false, 3);
        var drawers = DrawersScript.instance!;
        GameObject[][] finds = [drawers.easterEggs_Drawer0, drawers.easterEggs_Drawer1, drawers.easterEggs_Drawer2, drawers.easterEggs_Drawer3];
        var seen = new HashSet<(int Drawer, string Thing)>();
        for (var i = 0; i < 100; i++)
        {
            DrawersScript.TryPuttingEasterEgg();
            // The active things of all drawers are flattened into pairs of drawer and name. Single
            // fails both when nothing was laid out and when the thing from the round before was
            // not put away.
            var (drawer, thing) = Assert.Single(finds.SelectMany(static (things, drawer) => things.Where(static thing => thing.ActiveSelf).Select(thing => (drawer, thing.Name))));
            Assert.Equal(thing, DrawersScript.EasterEggGet(drawer).ToString());
            seen.Add((drawer, thing));
        }
        // Over 100 rounds with this seed ten different pairs turn up, all of them in drawers 0 and
        // 2.
        Assert.Equal(10, seen.Count);
        Assert.Equal([0, 2], seen.Select(static find => find.Drawer).Distinct().Order());
    }

    /// <summary>
    /// Marks the reward box as opened instead of playing its opening, then picks the prize. The
    /// check at its end stops a test early if no usable key came of it.
    /// </summary>
    private static void TakeKey()
    {
        RewardBoxScript.instance!._opened = true;
        RewardBoxScript.Pick();
        Assert.True(DrawersScript.IsInConditionToUnlock());
    }
}
