/*
 * Drives the charm terminal of a headless game through keyboard, mouse, gamepad and touch, and
 * checks what its screen then shows. A test gets a started game, mostly from LoggedIn, sends input
 * and reads the answer from the static TerminalScript.instance, so the game must run before
 * Terminal, Title or Shown is touched. Time passes only when the game is stepped or run, which is
 * why waits stand between an action and its check. Positions go through Sight.Of, which turns a
 * place in the world into one in the picture. Texts such as 1/17 rest on 12 charms to a page.
 */
using static Quarnvale.Controls;
using static Quarnvale.PowerupScript;

namespace Quarnvale.Tests;

public sealed class TerminalTests
{
    private static TerminalScript Terminal => TerminalScript.instance!;

    private static string Title => Terminal.inspector_TitleText!.Text;

    /// <summary>
    /// Goes through the places of the current page in order; OfType also drops the nulls of empty
    /// places, so on a last page that is not full the count is that of the charms alone.
    /// </summary>
    private static IEnumerable<PowerupScript> Shown =>
        Terminal.navigationButtons_PowerupNodes.Select(static node => node.PowerupAssigned_Get()).OfType<PowerupScript>();

    [Fact]
    public void A_new_player_leafs_through_all_charms_by_keyboard()
    {
        using var game = LoggedIn();
        // Rounds up to whole pages of 12 and finds the place of the last charm on the last page.
        // With 200 charms that is 211 / 12 = 17 pages and 199 % 12 = 7, the eighth place.
        var (pages, lastPlace) = ((all.Count + 11) / 12, (all.Count - 1) % 12);
        Assert.EndsWith($"({all.Count(static charm => IsUnlocked(charm.identifier))}/{all.Count})", Terminal.collectionTitleText!.Text, StringComparison.Ordinal);
        Assert.Equal($"1/{pages}", Terminal.pageText!.Text);
        Assert.Equal([Identifier.OneTrickPony, Identifier.Ankh], Shown.Take(2).Select(static charm => charm.identifier));

        // Down from the first page wraps round to the last one, where the place chosen is the last
        // that holds a charm.
        game.Press(KeyboardElement.S);
        Assert.Equal(($"{pages}/{pages}", lastPlace + 1, lastPlace), (Terminal.pageText.Text, Shown.Count(), Terminal.nodeIndex));
        Assert.Equal("???", Title);
        // One step past the last charm comes out at the first, and the step back with A must lead
        // to the same last place again.
        game.Press(KeyboardElement.D);
        Assert.Equal(($"1/{pages}", 0), (Terminal.pageText.Text, Terminal.nodeIndex));
        game.Press(KeyboardElement.A);
        Assert.Equal(($"{pages}/{pages}", lastPlace), (Terminal.pageText.Text, Terminal.nodeIndex));
        game.Press(KeyboardElement.W);
        game.Press(KeyboardElement.Esc);
        Assert.True(IsBackInRoom());
        Assert.Empty(game.Errors);
    }

    /// <summary>Nothing is cut or shrunk, and no tag and no key is left.</summary>
    [Fact]
    public void Every_charm_can_be_read()
    {
        using var game = LoggedIn();
        // Comes after the login, since it reads the list of the running terminal. A locked charm
        // would show ??? as its title, and its real texts would go unchecked.
        UnlockEverything();
        var charms = new HashSet<Identifier>();
        for (var i = 0; i < Terminal.allPowerups.Count; i++)
        {
            (Terminal.pageIndex, Terminal.nodeIndex) = (i / 12, i % 12);
            // The indices are set by hand, so a frame must pass before the inspector shows the
            // charm they point to.
            game.Step();
            charms.Add(Terminal.hoveredPowerup!.identifier);
            foreach (var label in (Label[])[Terminal.inspector_TitleText!, Terminal.inspector_DescriptionText!, Terminal.inspector_UnlockInfosText!])
            {
                // Catches an opening bracket left from a tag, three capitals with an underscore as
                // in a raw text key, and the words No string.
                Assert.DoesNotMatch(@"\[|[A-Z]{3}_|No string", label.Text);
                // Text may shrink to fit its box, but must stay above 70 percent of the largest
                // size its label allows.
                Assert.True(label.RenderedFontSize > 0.7f * label.MaxFontSize, $"{Terminal.hoveredPowerup.identifier}: {label.Text}");
            }
        }
        // The set ignores repeats, so a charm listed twice in place of another would leave it
        // smaller than the full list.
        Assert.Equal(all.Count, charms.Count);
        Assert.Empty(game.Errors);
    }

    /// <summary>The pedestal's glow would cover what lies behind it.</summary>
    [Fact]
    public void Every_charm_stands_before_its_pedestal_however_far_it_turns()
    {
        using var game = LoggedIn();
        // Waits until the sway has come far out, because a charm measured in mid-swing could pass
        // and still reach into its pedestal later.
        game.RunUntil(static () => Sway.Now(1).Y > 0.9f);
        // The terminal's own page index is the loop variable, so each pass turns the page, and the
        // step after it fills the places.
        for (Terminal.pageIndex = 0; Terminal.pageIndex < Terminal.pagesCount; Terminal.pageIndex++)
        {
            game.Step();
            foreach (var node in Terminal.navigationButtons_PowerupNodes.Where(static node => node.PowerupAssigned_Get() is not null))
            {
                // Takes each point of the mesh into the world and from there into the space of its
                // node, then keeps the greatest depth. Below zero means that even the rearmost
                // point stands before the pedestal.
                var farthest = node.model!.Mesh!.Positions.Max(point => node.Transform.InversePoint(node.model.Transform.Point(point)).Z);
                Assert.True(farthest < 0, $"{node.PowerupAssigned_Get()!.identifier}: {farthest}");
            }
        }
    }

    [Fact]
    public void No_charm_covers_its_name_while_it_turns()
    {
        using var game = LoggedIn();
        var name = Terminal.inspector_TitleText!.GameObject.Rect;
        // One corner of the title's box as seen in the picture. A point of the model covers the
        // name only if it lies beyond this corner in both directions, so passing beside or below
        // it is allowed.
        var corner = Sight.Of(name.Point(new(name.Corner, 0)));
        for (var i = 0; i < Terminal.allPowerups.Count; i++)
        {
            (Terminal.pageIndex, Terminal.nodeIndex) = (i / 12, i % 12);
            game.Step();
            var model = Terminal.hoveredPowerup!.meshRenderer!;
            // Tries eleven angles from -50 to 50 degrees. No frame passes between turning the
            // holder and measuring, so the terminal's own animation cannot change the angle.
            for (var turn = -50; turn <= 50; turn += 10)
            {
                Terminal.navigationInspectorMeshHolder!.LocalEulerAngles = new(0, turn, 0);
                var places = model.Mesh!.Positions.Select(point => Sight.Of(model.Transform.Point(point)));
                Assert.False(places.Any(place => place.X > corner.X && place.Y > corner.Y), $"{Terminal.hoveredPowerup.identifier}, turned by {turn}");
            }
        }
    }

    [Fact]
    public void Every_charm_is_seen_in_the_middle_of_its_pedestal()
    {
        using var game = LoggedIn();
        game.Run(seconds: 2);
        // Only the sideways position is compared, within 0.002 in picture coordinates; how high a
        // charm floats is left open.
        Assert.All(Terminal.navigationButtons_PowerupNodes, static node =>
            Assert.Equal(Sight.Of(node.Transform.Position).X, Sight.Of(node.MeshHolder!.Position).X, 0.002f));
    }

    [Fact]
    public void Mail_waits_for_the_next_visit_even_beyond_the_end_of_the_program()
    {
        // Both games use this folder, so it is declared outside their blocks and outlives them.
        // The first leaves its save there and the second finds it.
        using var folder = new TemporaryFolder();
        using (var game = HeadlessGame.Start(new() { Seed = 12345, DataFolder = folder }).InRoom())
        {
            Unlock(Identifier.RedCrystal);
            Unlock(Identifier.Ankh);
            game.RunUntil(static () => Sound.IsPlaying("SoundTerminalYouGotMail"));
            Assert.True(Terminal.mailHolder!.ActiveInHierarchy);
            Data.SaveGame(Data.GameSavingReason.powerupUnlock);
            // Gives the save time to be written before the game is disposed of.
            game.Run(seconds: 1);
        }
        using (var game = HeadlessGame.Start(new() { Seed = 12345, DataFolder = folder }).InRoom())
        {
            // Nothing is unlocked in this second game, so the sound can come only from mail that
            // was kept in the save.
            game.RunUntil(static () => Sound.IsPlaying("SoundTerminalYouGotMail"));
            LogIn(game);
            // Mail is read in the order of unlocking, Red crystal before Second chance, which is
            // the name shown for Ankh. Each press of Space puts one message away.
            Assert.Contains("Red crystal", Terminal.notificationBody!.Text, StringComparison.Ordinal);
            game.Press(KeyboardElement.Space);
            game.Run(seconds: 0.5);
            Assert.Contains("Second chance", Terminal.notificationBody.Text, StringComparison.Ordinal);
            game.Press(KeyboardElement.Space);
            game.Run(seconds: 0.2);
            // After the last message the collection opens with the two new charms in front, ahead
            // of One Trick Pony, which leads for a new player.
            Assert.Equal([Identifier.Ankh, Identifier.RedCrystal], Shown.Take(2).Select(static charm => charm.identifier));
            Assert.Equal(TerminalScript.TerminalPowerupState.justUnlocked, Terminal.PowerupState_Get(Terminal.hoveredPowerup));
            game.Press(KeyboardElement.Esc);
            game.Run(seconds: 1);
            Assert.False(Terminal.mailHolder!.ActiveInHierarchy);
            Assert.Empty(game.Errors);
        }
    }

    [Fact]
    public void A_mouse_alone_chooses_leafs_and_leaves()
    {
        using var game = LoggedIn();
        game.PointAt(Sight.Of(Terminal.navigationButtons_PowerupNodes[6].Transform.Position));
        Assert.Equal(6, Terminal.nodeIndex);
        game.PointAt(Sight.Of(Terminal.navigationButton_PageUp!.Transform.Position));
        game.Press(MouseElement.LeftButton);
        // Two clicks without moving the pointer turn two pages, from 1 to 3.
        game.Press(MouseElement.LeftButton);
        Assert.Equal("3/17", Terminal.pageText!.Text);
        game.PointAt(Sight.Of(Terminal.navigationButton_PageDown!.Transform.Position));
        game.Press(MouseElement.LeftButton);
        Assert.Equal("2/17", Terminal.pageText.Text);
        // A click here, beside the middle, must not leave the terminal, while one further out at
        // 0.1 does so below. The edge of the area that leaves lies between the two.
        game.PointAt(new(0.2f, 0.5f));
        game.Press(MouseElement.LeftButton);
        Assert.False(IsBackInRoom());
        game.PointAt(Sight.Of(Terminal.navigationButton_Logout!.Transform.Position));
        game.Press(MouseElement.LeftButton);
        Assert.True(IsBackInRoom());

        game.Run(seconds: 1);
        LogIn(game);
        game.PointAt(new(0.1f, 0.5f));
        game.Press(MouseElement.LeftButton);
        Assert.True(IsBackInRoom());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_gamepad_alone_buys_the_cheapest_offer_of_a_run()
    {
        using var game = LoggedIn();
        game.Press(JoystickElement.ButtonRight);
        Assert.True(IsBackInRoom());
        GetPowerup_Quick(Identifier.RedCrystal)!.unlockPrice = 50;
        GetPowerup_Quick(Identifier.Ankh)!.unlockPrice = 20;
        // Must follow the new prices, so that the terminal chooses its offer by them: Ankh at 20
        // rather than Red crystal at 50.
        TerminalScript.Initialize();
        GameplayData.CoinsSet(10);
        game.Run(seconds: 1);
        Assert.True(Terminal.offerPreviewHolder!.ActiveInHierarchy);
        LogIn(game);
        Assert.Contains("Second chance", Terminal.offerNotification_PriceText!.Text, StringComparison.Ordinal);
        game.Press(JoystickElement.ButtonDown);
        game.Run(seconds: 0.2);
        // The second press is the one that tries to buy. With 10 coins against a price of 20 it
        // must fail with the error sound and unlock nothing.
        game.Press(JoystickElement.ButtonDown);
        Assert.False(IsUnlocked(Identifier.Ankh));
        Assert.True(Sound.IsPlaying("SoundMenuError"));

        GameplayData.CoinsSet(25);
        game.Press(JoystickElement.ButtonDown);
        // 25 coins less the price of 20 leave 5, so the price is taken exactly once.
        Assert.Equal((true, 5), (IsUnlocked(Identifier.Ankh), (int)GameplayData.CoinsGet()));
        game.Run(seconds: 0.2);
        Assert.True(Terminal.notificationsHolder!.ActiveInHierarchy);
        game.Press(JoystickElement.ButtonDown);
        game.Run(seconds: 0.2);
        // One purchase uses up the offer: the other charm counts as out of stock, though it was
        // never bought.
        Assert.Equal(TerminalScript.TerminalPowerupState.outOfStock, Terminal.PowerupState_Get(GetPowerup_Quick(Identifier.RedCrystal)));
        game.Press(JoystickElement.ButtonRight);
        Assert.True(IsBackInRoom());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Whoever_still_pushes_the_stick_that_led_there_finds_the_first_page()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        // The stick is not let go before the login, so the terminal finds it already pushed. Taken
        // for a fresh push, it would leaf away from page 1.
        game.Input.Move(JoystickElement.LeftStickY, 1);
        game.Run(seconds: 0.1);
        LogIn(game);
        Assert.Equal("1/17", Terminal.pageText!.Text);
    }

    [Fact]
    public void Whoever_puts_the_gamepad_down_finds_the_buttons_of_the_mouse()
    {
        using var game = LoggedIn();
        // The gamepad comes first, so that the buttons are seen to vanish before a small movement
        // of the mouse has to bring them back.
        foreach (var usesMouse in (bool[])[false, true])
        {
            if (usesMouse)
                game.Input.MoveBy(new(3, 0));
            else
                game.Press(JoystickElement.RightStickButton);
            game.Run(seconds: 0.1);
            Assert.Equal(usesMouse, Terminal.navigationButton_Logout!.GameObject.ActiveSelf);
        }
    }

    [Fact]
    public void A_finger_alone_chooses_leafs_and_leaves()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345, Platform = PlatformMaster.PlatformKind.Android }).InRoom();
        game.Tap(new(0.99f, 0.99f));
        game.Run(seconds: 1);
        LogIn(game);
        game.Tap(Sight.Of(Terminal.navigationButtons_PowerupNodes[6].Transform.Position));
        Assert.Equal(6, Terminal.nodeIndex);
        game.Tap(Sight.Of(Terminal.navigationButton_PageUp!.Transform.Position));
        Assert.Equal("2/17", Terminal.pageText!.Text);
        game.Tap(Sight.Of(Terminal.navigationButton_Logout!.Transform.Position));
        Assert.True(IsBackInRoom());
        Assert.Empty(game.Errors);
    }

    /// <summary>Over a remote desktop the pointer arrives and clicks at once; a key that selects hides it.</summary>
    [Fact]
    public void A_button_answers_to_a_pointer_that_comes_or_goes_with_the_press()
    {
        using var game = LoggedIn();
        var button = Sight.Of(Terminal.navigationButton_PageUp!.Transform.Position);
        // Sets the pointer without letting a frame pass, so that its arrival and the click fall
        // together. The device counts in screen coordinates, hence the conversion from the
        // picture.
        game.Input.Devices.HoldPointer(ScreenCoordinatesUtility.PictureToScreen(button), taps: true);
        game.Press(MouseElement.LeftButton);
        Assert.Equal("2/17", Terminal.pageText!.Text);
        game.PointAt(button);
        // The key hides the pointer in the very press that selects, and the button under it must
        // still answer.
        game.Press(KeyboardElement.Return);
        Assert.Equal("3/17", Terminal.pageText.Text);
    }

    [Fact]
    public void A_click_that_only_brings_the_pointer_back_presses_no_button()
    {
        using var game = LoggedIn();
        game.PointAt(Sight.Of(Terminal.navigationButton_Logout!.Transform.Position));
        // The arrow key hides the pointer while it rests on the logout button. The first click
        // then only shows it again, and the second one logs out.
        game.Press(KeyboardElement.RightArrow);
        game.Press(MouseElement.LeftButton);
        Assert.True(TerminalScript.IsLoggedIn());
        game.Press(MouseElement.LeftButton);
        Assert.False(TerminalScript.IsLoggedIn());
    }

    [Fact]
    public void A_finger_buys_the_offer_with_one_tap()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345, Platform = PlatformMaster.PlatformKind.Android }).InRoom();
        game.Tap(new(0.99f, 0.99f));
        GetPowerup_Quick(Identifier.Ankh)!.unlockPrice = 5;
        TerminalScript.Initialize();
        game.Run(seconds: 1);
        LogIn(game);
        // A tap in the middle of the screen must not spend coins; only the buy button does.
        game.Tap(new(0.5f));
        game.Run(seconds: 0.2);
        Assert.False(IsUnlocked(Identifier.Ankh));
        game.Tap(Sight.Of(Terminal.navigationButton_Buy!.Transform.Position));
        Assert.True(IsUnlocked(Identifier.Ankh));
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Needs both: the terminal has let go of the player, and the game is back in the phase in
    /// which one walks about.
    /// </summary>
    private static bool IsBackInRoom() => !TerminalScript.IsLoggedIn() && GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.preparation;

    /// <summary>
    /// Hands over a running game that the caller must dispose of. The fixed seed makes each start
    /// alike.
    /// </summary>
    private static HeadlessGame LoggedIn()
    {
        var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        game.Run(seconds: 0.6);
        LogIn(game);
        return game;
    }

    /// <summary>
    /// Calls the login directly instead of walking to the terminal, then lets two seconds pass so
    /// that the screen has opened before a test reads it.
    /// </summary>
    private static void LogIn(HeadlessGame game)
    {
        GameplayMaster.FCall_Terminal_Login();
        game.Run(seconds: 2);
    }

    private static void UnlockEverything()
    {
        foreach (var charm in Terminal.allPowerups)
            Unlock(charm.identifier);
        // Unlocking queues a message for each new charm. The condition itself takes them out one
        // by one until none is left, so that no mail stands between a test and the collection.
        while (Data.GameData.inst!.TerminaNotification_GetFirst(remove: true) is not null) { }
    }
}
