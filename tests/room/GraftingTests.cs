/*
 * Tests the machine that turns charms lying in drawers into a graft: price, refusals, controls,
 * saving and death in the middle of it. Most tests go the same way: Prepared starts a game with
 * all drawers unlocked and a given number of coins, Fill lays out the ingredients, Open enters the
 * machine, and GraftNow or a single key press starts the graft. Ingredients must lie in the
 * drawers before Open, because the machine then shows the graft they are meant for. The tests
 * share no state but the static one of the running game.
 */
using static Quarnvale.Controls;
using static Quarnvale.PowerupScript;
using Pose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale.Tests;

public sealed class GraftingTests
{
    /// <summary>A charm that stays, made of two.</summary>
    private const Identifier Graft = Identifier._Graft_CatToy;

    /// <summary>
    /// Read anew at each use, as every test starts a game of its own.
    /// </summary>
    private static SurgeryMachine Machine => SurgeryMachine.instance!;

    [Fact]
    public void Each_graft_is_dearer_and_finds_a_place()
    {
        using var game = Prepared(coins: 10_000);
        PutInDrawer(Identifier.Mushrooms, isInitializationCall: true, 3);
        PutInDrawer(Identifier.LuckyCat, isInitializationCall: true, 1);
        Open(game);
        Assert.Equal(Identifier._Graft_GarbageS, SurgeryMachine.GetCurrentlyInspectedPowerup()!.identifier);
        Assert.Equal(200, GraftNow(game));
        // The ingredients are remembered in this order, although the mushrooms were laid out
        // first.
        Assert.Equal([Identifier.LuckyCat, Identifier.Mushrooms], GameplayData.LastSurgeryCharmsMaterials_Get());
        Assert.All(array_InDrawer, Assert.Null);
        Leave(game);

        // The price grows by a rising factor: 200, then times 2 is 400, times 3 is 1200 and times
        // 4 is 4800. Together that is 6600, which the 10,000 coins cover.
        foreach (var (graft, price, tableIsFull) in ((Identifier, int, bool)[])
            [(Graft, 400, false), (Identifier._Graft_MagicPotion, 1200, false), (Identifier._Graft_PlatinumDisc, 4800, true)])
        {
            // The limit is lowered to the number of charms already equipped, so the last graft
            // finds no place on the table and has to go into a drawer.
            if (tableIsFull)
                GameplayData.MaxEquippablePowerupsSet(list_EquippedNormal.Count);
            Fill(graft);
            Open(game);
            Assert.Equal(graft, SurgeryMachine.GetCurrentlyInspectedPowerup()!.identifier);
            Assert.Equal(price, GraftNow(game));
            Assert.Equal((!tableIsFull, tableIsFull, true), (IsEquipped_Quick(graft), IsInDrawer_Quick(graft), IsUnlocked(graft)));
            Assert.Equal(tableIsFull ? 1 : 0, CountInDrawers());
            Leave(game);
        }
        Assert.Empty(game.Errors);
    }

    /// <summary>Whatever happens to the program, a graft has happened altogether or not at all.</summary>
    [Theory]
    [InlineData(0.02, true)]
    [InlineData(0.3, true)]
    [InlineData(1.7, true)]
    [InlineData(4, true)]
    [InlineData(5.65, true)]
    [InlineData(7, true)]
    [InlineData(1.7, false)]
    [InlineData(5.4, false)]
    public void Half_a_graft_is_never_saved(double seconds, bool closesWindow)
    {
        using var folder = new TemporaryFolder();
        using (var game = Prepared(coins: 1000, folder))
        {
            Fill(Graft);
            // This is the state to fall back on: 1000 coins, two ingredients in the drawers and a
            // price of 200.
            Data.SaveGame(Data.GameSavingReason.rewardBox_Opened);
            game.Run(seconds: 0.5);
            Open(game);
            game.Input.Press(KeyboardElement.Space);
            game.Run(seconds);
            // Without a quit the game is simply disposed in the middle of the graft. Then the next
            // start must find the earlier save, even 5.4 seconds after the key press.
            if (closesWindow)
            {
                Application.Quit();
                // Quitting has to complete the graft and save it, even if only 0.02 seconds have
                // passed since the key press.
                game.RunUntil(static () => Application.HasQuit, atMostSeconds: 2);
            }
            Assert.Empty(game.Errors);
        }
        using var next = HeadlessGame.Start(new() { DataFolder = folder }).InRoom();
        var isDone = IsEquipped_Quick(Graft);
        Assert.Equal(closesWindow, isDone);
        // Done means 200 coins paid, both ingredients gone and the price doubled; otherwise all
        // three values are the old ones. A mixture of the two fails.
        Assert.Equal(isDone ? (800, 0, 400) : (1000, 2, 200),
            ((int)GameplayData.CoinsGet(), CountInDrawers(), (int)GameplayData.GraftCost));
    }

    [Theory]
    [InlineData("nothing", false)]
    [InlineData("a coin is missing", true)]
    [InlineData("a drawer is empty", true)]
    [InlineData("it exists already", true)]
    [InlineData("it is banned", true)]
    public void What_is_refused_has_a_red_button_and_costs_nothing(string problem, bool isRefused)
    {
        // The first graft costs 200, so 200 coins are just enough and 199 are one too few.
        using var game = Prepared(coins: problem == "a coin is missing" ? 199 : 200);
        Fill(Graft);
        if (problem == "a drawer is empty")
            ThrowAway(array_InDrawer[1]!.identifier, isInitializationCall: true);
        if (problem == "it exists already")
            Equip(Graft, isInitializationCall: true, putInNotBoughtListIfFull: false);
        if (problem == "it is banned")
            GetPowerup_Quick(Graft)!.Ban_AddReason("test");
        Open(game);
        // The graft is selected by hand, because with an ingredient missing the machine need not
        // open on it. The update afterwards is needed to colour the button for the new selection.
        Machine.charmsNavigationIndex = list_GraftCharms_All.FindIndex(static charm => charm.identifier == Graft);
        Machine.TextAndMatsUpdate();
        var color = isRefused ? Color.Red : SurgeryMachine.ORANGE;
        Assert.Equal(color, Machine.buttonImage!.Color);
        var coins = GameplayData.CoinsGet();
        game.Press(KeyboardElement.Space);
        // An accepted graft is paid with the key press itself, so the coins differ at once; a
        // refused one leaves them as they were.
        Assert.Equal((!isRefused, isRefused), (Machine.surgeryIsInProgress, GameplayData.CoinsGet() == coins));
        Assert.Equal(isRefused, Sound.IsPlaying("SoundMenuError"));
    }

    [Fact]
    public void A_mouse_alone_turns_grafts_and_leaves()
    {
        using var game = Prepared(coins: 1000);
        Fill(Graft);
        Open(game);
        var first = Machine.charmsNavigationIndex;
        Click(game, Machine.uiButton_Left!);
        Assert.Equal(first - 1, Machine.charmsNavigationIndex);
        Click(game, Machine.uiButton_Right!);
        Assert.Equal(first, Machine.charmsNavigationIndex);
        // The pointer still rests on the right arrow, so the graft button is allowed but shown
        // faint.
        Assert.Equal(SurgeryMachine.ORANGE_LOW_ALPHA, Machine.buttonImage!.Color);
        Click(game, Machine.uiButton_Select!);
        Assert.True(Machine.surgeryIsInProgress);
        game.RunUntil(static () => !Machine.surgeryIsInProgress);

        // With a mouse, a click beside the machine near the left edge leaves it.
        game.PointAt(new(0.1f, 0.5f));
        game.Press(MouseElement.LeftButton);
        game.Run(seconds: 0.1);
        Assert.Equal((false, Pose.Free), (SurgeryMachine.IsEnabled(), CameraController.GetPositionKind()));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_gamepad_alone_turns_grafts_and_leaves()
    {
        using var game = Prepared(coins: 1000);
        Fill(Graft);
        Open(game);
        // Once round.
        for (var i = 0; i < list_GraftCharms_All.Count - 1; i++)
            game.Press(JoystickElement.DPadRight);
        // One press short of a full round, the selection stands just before the start. With five
        // grafts and a start at 1, four presses lead over 2, 3 and 4 to 0, and the next one is 1
        // again.
        Assert.Equal(Graft, list_GraftCharms_All[Machine.charmsNavigationIndex + 1].identifier);
        game.Run(seconds: 0.5);
        // Once the turning has come to rest, only three of the icons are still active.
        Assert.Equal(3, Machine.graftCharmsRenderers.Count(static icon => icon.GameObject.ActiveSelf));
        // This press closes the round and returns to the graft whose ingredients are there,
        // without which the next button would start nothing.
        game.Press(JoystickElement.DPadRight);
        game.Press(JoystickElement.ButtonDown);
        Assert.True(Machine.surgeryIsInProgress);
        game.RunUntil(static () => !Machine.surgeryIsInProgress);
        game.Press(JoystickElement.ButtonRight);
        game.Run(seconds: 0.1);
        Assert.False(SurgeryMachine.IsEnabled());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Whoever_takes_a_gamepad_reads_which_button_grafts()
    {
        using var game = Prepared(coins: 1000);
        Fill(Graft);
        Open(game);
        // The stick button is pressed only to make the gamepad the device in use; the prompt must
        // then name the button that grafts.
        game.Press(JoystickElement.RightStickButton);
        Assert.StartsWith(PromptsMaster.GetSpriteString_Joystick(JoystickElement.ButtonDown), Machine.text_ButtonText!.Text);
    }

    /// <summary>A finger near the edge only holds the phone.</summary>
    [Fact]
    public void On_a_phone_one_button_puts_the_help_away_and_another_leaves()
    {
        using var game = Prepared(coins: 1000, platform: PlatformMaster.PlatformKind.Android);
        Open(game);
        var help = Machine._tutorialScreen!;
        // Here the help is open as soon as the machine is, and its own button closes it without
        // leaving the machine.
        Assert.True(help.IsOpen);
        game.Tap(Sight.Of(help._backButton!.Transform.Position));
        Assert.Equal((false, true), (help.IsOpen, Sound.IsPlaying("SoundMenuSelect")));
        game.Run(seconds: 0.5);
        // Unlike a mouse click beside the machine, this tap at the left edge must not leave it.
        game.Tap(new(0.05f, 0.5f));
        Assert.True(SurgeryMachine.IsEnabled());

        game.Tap(Sight.Of(Machine._backButton!.Transform.Position));
        game.Run(seconds: 0.2);
        Assert.False(SurgeryMachine.IsEnabled());
        Assert.Empty(game.Errors);
    }

    /// <summary>What was paid for is handed over, and the machine lets go of the dying.</summary>
    [Fact]
    public void Death_cuts_a_graft_short()
    {
        using var game = Prepared(coins: 1000);
        Fill(Graft);
        Open(game);
        game.Press(KeyboardElement.Space);
        game.Run(seconds: 1);
        // One second into the graft, which is well before its end.
        GameplayMaster.DieTry(GameplayMaster.DeathStep.lookAtAtm, callLastChanceCallback: false);
        game.Run(seconds: 0.1);
        // The hold on saving has to be released on this way out too, not only when a graft runs to
        // its end.
        Assert.Equal((false, true, false), (SurgeryMachine.IsEnabled(), IsEquipped_Quick(Graft), Data.AreSavesHeld()));
        // The camera must follow the death to the ATM and not be set free by the closing machine.
        Assert.Equal(Pose.ATMStraight, CameraController.GetPositionKind());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Dangerous_experiments_are_paid_back()
    {
        using var game = Prepared(coins: 1000);
        GameplayData.RunModifier_SetCurrent(RunModifierScript.Identifier.Graft_DangerousExperiments, true);
        Fill(Graft);
        Open(game);
        // The coins come back before the graft is over, so the difference is 0, yet the next price
        // still rises from 200 to 400.
        Assert.Equal((0, 400), (GraftNow(game), (int)GameplayData.GraftCost));
    }

    [Fact]
    public void What_was_grafted_is_known_and_its_ingredients_come_back_as_good_as_new()
    {
        using var game = Prepared(coins: 1000);
        // In a run with a custom seed the graft is not unlocked for good, but its name must still
        // be shown instead of question marks.
        GameplayMaster.instance!._isCustomSeedRun = true;
        GameplayData.Powerup_PersonalTrainer_BonusSet(0.05f);
        GameplayData.PowerupHoleCircle_CharmSet(Identifier.FortuneCookie);
        PutInDrawer_Quick(Identifier.PuppetPersonalTrainer);
        PutInDrawer_Quick(Identifier.Hole_Circle);
        // A copy of the shelves from before, to show that the returning ingredients do not change
        // what is on sale.
        var onSale = StoreCapsuleScript.storePowerups.ToArray();
        Open(game);
        GraftNow(game);
        Assert.Equal((Identifier._Graft_GarbageS, false), (GameplayData.GraftLastCharm, IsUnlocked(Identifier._Graft_GarbageS)));
        Assert.NotEqual("???", Machine.text_CharmName!.Text);
        // The bonus of the used-up trainer was lowered to 0.05 above and is back at 0.25 once the
        // charm has been an ingredient.
        Assert.Equal(0.25f, GameplayData.Powerup_PersonalTrainer_BonusGet());
        Assert.Equal(onSale, StoreCapsuleScript.storePowerups);
    }

    [Theory]
    [InlineData(PlatformMaster.PlatformKind.PC)]
    [InlineData(PlatformMaster.PlatformKind.Android)]
    public void Every_ingredient_is_seen_in_the_middle_of_its_glow(PlatformMaster.PlatformKind platform)
    {
        using var game = Prepared(coins: 1000, platform: platform);
        Open(game);
        game.Run(seconds: 2);
        // Each glow is paired with the spawn point of the same index. Only the horizontal place is
        // compared, and it may differ by 0.2 percent of the screen width.
        Assert.All(Machine.ingredientGlows.Zip(Machine.charmsMaterialsSpawnPoints), static pair =>
            Assert.Equal(Sight.Of(pair.First.Transform.Position).X, Sight.Of(pair.Second.Position).X, 0.002f));
    }

    /// <summary>
    /// The locks are written before Initialize, which brings them into the room; without it Fill
    /// would find no drawers to use. The fixed seed makes every start alike.
    /// </summary>
    private static HeadlessGame Prepared(int coins, string? folder = null, PlatformMaster.PlatformKind? platform = null)
    {
        var game = HeadlessGame.Start(new() { Seed = 12345, DataFolder = folder, Platform = platform }).InRoom();
        game.Run(seconds: 0.6);
        Array.Fill(Data.game!.drawersUnlocked, true);
        DrawersScript.Initialize();
        GameplayData.CoinsSet(coins);
        return game;
    }

    /// <summary>Lays all that a graft needs into the drawers.</summary>
    private static void Fill(Identifier graft)
    {
        // With -1 each ingredient goes to a drawer that is still free, so there must be as many
        // free ones as ingredients. The graft must have a recipe.
        foreach (var ingredient in GetRecepyCharms(graft)!)
            PutInDrawer(ingredient, isInitializationCall: true, -1);
    }

    private static int CountInDrawers() => array_InDrawer.Count(static charm => charm is not null);

    /// <summary>
    /// Fails right here if the machine did not open, before a later key press could go elsewhere.
    /// </summary>
    private static void Open(HeadlessGame game)
    {
        GameplayMaster.FCall_SurgeryMachine_Open();
        game.Run(seconds: 1);
        Assert.True(SurgeryMachine.IsEnabled());
    }

    /// <returns>What it cost.</returns>
    private static int GraftNow(HeadlessGame game)
    {
        // The cost is measured by the coins and not read from the price, so a repayment shows as
        // 0. The machine must be open on a graft that can be made.
        var before = GameplayData.CoinsGet();
        game.Press(KeyboardElement.Space);
        game.RunUntilRead(static () => !Machine.surgeryIsInProgress);
        return (int)(before - GameplayData.CoinsGet());
    }

    private static void Leave(HeadlessGame game)
    {
        game.Press(KeyboardElement.Esc);
        // Waits for the closing, at most a second, so that the next Fill and Open start with the
        // machine shut.
        game.RunUntil(static () => !SurgeryMachine.IsEnabled(), atMostSeconds: 1);
    }

    private static void Click(HeadlessGame game, GameObject button)
    {
        // The pointer is moved first, to where the button appears on the screen, because the press
        // counts for whatever lies under it.
        game.PointAt(Sight.Of(button.Transform.Position));
        game.Press(MouseElement.LeftButton);
    }
}
