/*
 * Tests the deck box, from its appearance in the room to the choice of a card that begins a run.
 * CardRun.Start prepares what the player owns before the room loads, since the box decides by the
 * drawers and the cards whether it appears. The box is then opened with FCall_DeckBoxOpen, or
 * opens by itself when the player has a card to pick. Places on the screen are fractions of a
 * picture of 960 by 540 units, and CardRun.Shown lists the visible cards from left to right.
 */
using static Quarnvale.Controls;
using static Quarnvale.GameplayMaster;
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale.Tests;

public sealed class DeckBoxTests
{
    [Fact]
    public void The_box_waits_for_two_drawers_and_a_card()
    {
        // With one drawer neither the box nor the crane's pack is there. With two, the pack is
        // there as long as no card is unlocked, and the box takes its place once one is.
        foreach (var (drawers, card, box, crane) in ((int, bool, bool, bool)[])[(1, true, false, false), (2, false, false, true), (2, true, true, false)])
        {
            using var game = CardRun.Start(drawers, () => Data.GameData.RunModifier_UnlockedTimes_Set(Card.headStart, card ? 1 : 0));
            game.Run(seconds: 0.1);
            Assert.Equal((box, crane), (DeckBoxScript.IsEnabled(), CranePackScript.IsEnabled()));
            var element = DeckBoxScript.instance!.myDiegeticMenuElement!;
            Assert.Equal(box, DiegeticMenuController.MainMenu!.elements.Contains(element));
            // The element may hang in one menu at a time: the update takes it out of the main
            // menu, and the slot menu gets it only if the box is enabled.
            DeckBoxScript.MenuConnectionUpdate(DeckBoxScript.MenuConnectionKind.slotMenu);
            Assert.Equal((false, box), (DiegeticMenuController.MainMenu.elements.Contains(element), DiegeticMenuController.SlotMenu!.elements.Contains(element)));
            Assert.Empty(game.Errors);
        }
    }

    [Fact]
    public void The_row_begins_with_the_plain_card_and_ends_with_the_rarest_unknown_one()
    {
        using var game = CardRun.Start(drawers: 2).InRoom();
        FCall_DeckBoxOpen();
        game.Run(seconds: 2);
        var row = CardRun.Shown();
        Assert.Equal(
            [Card.defaultModifier, Card.smallerStore, Card.smallRoundsMoreRounds, Card.oneRoundPerDeadline, Card.headStart, Card.extraPacks],
            row[..6].Select(static card => card.identifier));
        Assert.Equal((27, Card.drawerTableModifications, Card.allCharmsStoreModded), (row.Length, row[10].identifier, row[^1].identifier));
        // The row has 27 cards and a single press reaches the last, so the selection wraps round.
        game.Press(KeyboardElement.A);
        game.Run(seconds: 0.5);
        Assert.Equal(Card.allCharmsStoreModded, CardsInspectorScript.InspectedCard_Get()!.identifier);
        game.Press(KeyboardElement.Esc);
        game.Run(seconds: 0.2);
        Assert.Equal((false, false, 0), (DeckBoxUI.IsEnabled(), CardsInspectorScript.IsEnabled(), CardRun.Shown().Length));
    }

    /// <summary>By a mouse alone and by a gamepad alone.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_run_begins_with_the_card_that_the_player_picks(bool byGamepad)
    {
        using var game = CardRun.Start(drawers: 4, static () =>
        {
            // Two copies and a win in hardcore make this card playable and due for foil level 2.
            // The other one is known, but has no copies left.
            CardRun.Own(Card.headStart, copies: 2, won: 1, wonInHardcore: 1);
            CardRun.Own(Card.extraPacks, copies: 0);
        });
        game.RunUntil(DeckBoxUI.IsEnabled);
        game.Run(seconds: 1);
        Assert.True(DeckBoxUI.IsPickingCard());

        // The last copy of that card is gone.
        Choose(2, Card.extraPacks);
        // The action button lies 119 units below the middle, at 0.5 - 119 / 540, or about 0.28 of
        // the height. For a card without copies it leaves the box open and picks nothing.
        Press(new(0.5f, 0.5f - 119 / 540f));
        Assert.Equal((true, false), (DeckBoxUI.IsEnabled(), GameplayData.RunModifier_AlreadyPicked()));

        Choose(1, Card.headStart);
        // The foil is applied while the card is being inspected, so it gets its time before the
        // card is taken.
        game.Run(seconds: 1.2);
        Assert.Equal(2, Data.GameData.RunModifier_FoilLevel_Get(Card.headStart));
        Press(new(0.5f, 0.5f - 119 / 540f));
        Assert.True(ScreenMenuScript.IsEnabled());
        game.Run(seconds: 1);
        // The step down to option 1 already lights it, so a single press is enough below, where
        // the other buttons take two. The mouse goes straight to the option's place.
        if (byGamepad)
            game.Press(JoystickElement.DPadDown);
        Press(PlaceOfOption(1), presses: 1);
        game.Run(seconds: 0.2);
        Assert.Equal((false, Card.headStart, true), (DeckBoxUI.IsEnabled(), GameplayData.RunModifier_GetCurrent(), Data.GameData.RunModifier_HardcoreMode_Get(Card.headStart)));
        Assert.True(DeckBoxScript.instance!.candlesHolder_Skull!.ActiveSelf);
        game.InRoom();
        // The number of copies is still the 2 that Own has set: beginning the run has not used one
        // up.
        Assert.Equal((Card.headStart, 2), (DeckBoxScript.instance.summonedCard!.identifier, Data.GameData.RunModifier_OwnedCount_Get(Card.headStart)));
        Assert.Empty(game.Errors);

        void Choose(int index, Card card)
        {
            // Gives up after five moves, and the assertion below then names the card that was
            // reached instead. Index 2 moves one way and index 1 the other. For the mouse these
            // are the arrows 138 units beside the middle, at about 0.64 and 0.36 of the width.
            for (var i = 0; i < 5 && CardsInspectorScript.InspectedCard_Get()!.identifier != card; i++)
            {
                if (byGamepad)
                    game.Press(JoystickElement.LeftShoulder + (index == 2 ? 1 : 0));
                else
                    Press(new(0.5f + (index == 2 ? 138 : -138) / 960f, 0.5f - 119 / 540f));
                game.Run(seconds: 0.3);
            }
            Assert.Equal(card, CardsInspectorScript.InspectedCard_Get()!.identifier);
        }

        // The first press of a gamepad only lights the button.
        void Press(Vector2 place, int presses = 2)
        {
            // A mouse needs one click whatever the number of presses, because pointing at the
            // button has lit it already.
            if (!byGamepad)
            {
                game.PointAt(place);
                game.Press(MouseElement.LeftButton);
                return;
            }
            for (; presses > 0; presses--)
                game.Press(JoystickElement.ButtonDown);
        }
    }

    [Theory]
    [InlineData(-0.48f)]
    [InlineData(0.48f)]
    public void A_finger_may_tap_either_end_of_the_wide_button(float fromMiddle)
    {
        using var game = HeadlessGame.Start(new() { Platform = PlatformMaster.PlatformKind.Android }).InRoom();
        game.Tap(new(0.99f));
        FCall_DeckBoxOpen();
        game.Run(seconds: 1);
        // The middle plus or minus 0.48 gives 0.02 and 0.98 of the button's width, just inside
        // either end.
        game.Tap(Sight.Of(DeckBoxUI.instance!.buttonActionCursor!, new(0.5f + fromMiddle, 0.5f)));
        Assert.False(DeckBoxUI.IsEnabled());
    }

    [Fact]
    public void A_finger_that_pushes_the_cards_may_leave_the_glass_anywhere()
    {
        using var game = HeadlessGame.Start(new() { Platform = PlatformMaster.PlatformKind.Android }).InRoom();
        game.Tap(new(0.99f));
        FCall_DeckBoxOpen();
        game.Run(seconds: 1);
        // The finger lands beside the button, slides onto it and is lifted there. A tap on that
        // spot would close the box, as the test above shows, but the end of a slide must not.
        var finger = game.Input.TouchDown(ScreenCoordinatesUtility.PictureToScreen(new(0.65f, 0.6f)));
        game.Run(seconds: 0.1);
        game.Input.TouchMove(finger, ScreenCoordinatesUtility.PictureToScreen(Sight.Of(DeckBoxUI.instance!.buttonActionCursor!)));
        game.Run(seconds: 0.1);
        game.Input.TouchUp(finger);
        game.Run(seconds: 0.1);
        Assert.True(DeckBoxUI.IsEnabled());
    }

    [Fact]
    public void Only_cards_that_cant_be_played_any_more_are_grey()
    {
        using var game = CardRun.Start(drawers: 2, static () =>
        {
            // Neither card has a copy left. The one with a win in hardcore keeps its white colour,
            // and the one without turns dark grey.
            CardRun.Own(Card.headStart, copies: 0, wonInHardcore: 1);
            CardRun.Own(Card.extraPacks, copies: 0);
        });
        game.RunUntil(DeckBoxUI.IsEnabled);
        game.Step();
        var row = CardRun.Shown();
        Assert.Equal((Color.White, DeckBoxUI.C_DARK_GRAY), (ColorOf(Card.headStart), ColorOf(Card.extraPacks)));

        Color ColorOf(Card card) => Array.Find(row, view => view.identifier == card)!.cardMeshRenderer!.Material!.Color;
    }

    [Fact]
    public void Whoever_takes_a_gamepad_reads_which_button_shows_the_best_runs()
    {
        using var game = CardRun.Start(drawers: 2).InRoom();
        FCall_DeckBoxOpen();
        // Any button of the gamepad would make it the current device. This one is not the button
        // that the prompt names, so the text must follow the device and not the press.
        game.Press(JoystickElement.RightStickButton);
        Assert.Contains(PromptsMaster.GetSpriteString_Joystick(JoystickElement.Select), DeckBoxUI.instance!.textLeaderboardsPrompt!.Text);
    }

    [Fact]
    public void A_death_closes_the_box()
    {
        using var game = CardRun.Start(drawers: 2).InRoom();
        FCall_DeckBoxOpen();
        game.Run(seconds: 0.1);
        // Death begins while the box is open. The box has to close by itself within a second, and
        // the fall into the next run must then pass without errors.
        DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        game.RunUntil(static () => !DeckBoxUI.IsEnabled(), atMostSeconds: 1);
        game.FallIntoNextRun();
        Assert.Empty(game.Errors);
    }

    private static Vector2 PlaceOfOption(int option)
    {
        var menu = ScreenMenuScript.instance!;
        var rect = menu.optionsTextArray[option].GameObject.Rect;
        // Positions count from the middle of the picture, in units. The menu's shift and the
        // option's own position are added, half the option's height leads to its middle, and the
        // division turns units into fractions. A sum of (0, -108) gives (0.5, 0.3).
        return new Vector2(0.5f) + (menu.positionShifter!.AnchoredPosition + rect.AnchoredPosition - new Vector2(0, rect.Size.Y / 2)) / new Vector2(960, 540);
    }
}
