/*
 * Drives the toy phone and its paged screen in a headless game, sending input and then reading the
 * state of the live script instances. Each test starts its own game in the room and adds any
 * ability picks it needs to the history. Input and history changes are followed by a run or step
 * of the game before results are read.
 */
using static Quarnvale.Controls;
using Ability = Quarnvale.AbilityScript.Identifier;

namespace Quarnvale.Tests;

public sealed class ToyPhoneTests
{
    /// <summary>From the middle of the room, through all pages and back.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Its_pages_are_turned_with_a_mouse_alone_and_with_a_gamepad_alone(bool usesMouse)
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(seconds: 0.6);
        var toy = ToyPhoneScript.instance!;
        // With no picks in the history, the toy is hidden and absent from the room's menu, so it
        // can't be hovered.
        Assert.Equal((false, false), (toy.meshHolder!.ActiveSelf, DiegeticMenuController.MainMenu!.elements.Contains(toy.myDiegeticMenuElement!)));
        // Seven picks over three cards a page make three pages: 3 + 3 + 1. The different last pick
        // shows up alone on page 3 as "#7".
        GameplayData.Instance!.phoneAbilitiesPickHistory.AddRange(Enumerable.Repeat(Ability.ticketsPlus5, 6).Append(Ability.extraSpace));
        if (!usesMouse)
            game.Press(JoystickElement.DPadUp);
        CameraController.SetFreeCameraRotation(new(17, 23.5f, 0));
        game.Run(seconds: 0.7);
        // Press carries no target, so the toy must already be hovered here.
        Assert.Equal(toy.myDiegeticMenuElement, DiegeticMenuController.MainMenu!.HoveredElement);
        Press();
        game.Run(seconds: 2);
        Assert.Equal("Page\n1/3", toy.labelText!.Text);

        var screen = ToyPhoneUIScript.instance!;
        Assert.Equal((false, true), (screen.previousButton!.IsEnabled(), screen.nextButton!.IsEnabled()));
        Choose(screen.nextButton);
        Choose(screen.nextButton);
        Assert.Equal("Page\n3/3", toy.labelText.Text);
        Assert.Equal([true, false, false], screen.abilityDisplays.Select(static card => card.GameObject.ActiveSelf));
        Assert.Equal(("#7", "One more place"), (screen.abilityDisplays[0].abilityPickNumberText!.Text, screen.abilityDisplays[0].abilityTitleText!.Text));
        Assert.Equal((true, false), (screen.previousButton.IsEnabled(), screen.nextButton.IsEnabled()));
        // Goes from page 3 to page 2, so the back button is tried away from the first page.
        Choose(screen.previousButton);
        Choose(screen.backButton!);
        game.Run(seconds: 1);
        Assert.Equal((false, CameraController.PositionKind.Free), (ToyPhoneUIScript.IsEnabled(), CameraController.GetPositionKind()));
        Assert.Empty(game.Errors);

        void Choose(ToyPhoneUIButtonScript button)
        {
            if (usesMouse)
            {
                // The terms reduce to x = 0.5 + X/960 and y = (Y + 20)/540, so an anchored
                // position of (0, 0) points at about (0.5, 0.037).
                game.PointAt(new Vector2(0.5f) + button.GameObject.Rect.AnchoredPosition / new Vector2(960, 540) - new Vector2(0, 0.5f - 20 / 540f));
            }
            else
            {
                var places = new[] { screen.previousButton!, screen.backButton!, screen.nextButton! };
                // The loop below steers from the highlighted button, so one has to be lit first.
                if (!Array.Exists(places, static place => place.IsHighlighted()))
                    game.Press(JoystickElement.DPadLeft);
                // Moves one press at a time by index: from previous (0) to next (2) it presses
                // right until next lights up. The loop ends only on the target, so the button must
                // be reachable.
                while (!button.IsHighlighted())
                {
                    var isRight = Array.IndexOf(places, button) > Array.FindIndex(places, static place => place.IsHighlighted());
                    game.Press(isRight ? JoystickElement.DPadRight : JoystickElement.DPadLeft);
                }
            }
            Press();
        }

        void Press()
        {
            if (usesMouse)
                game.Press(MouseElement.LeftButton);
            else
                game.Press(JoystickSelectionButton_GetByPlatform());
        }
    }

    [Fact]
    public void It_belongs_to_the_menu_that_is_in_use()
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.Instance!.phoneAbilitiesPickHistory.Add(Ability.ticketsPlus5);
        game.Step();
        var (toy, room, machine) = (ToyPhoneScript.instance!, DiegeticMenuController.MainMenu!, DiegeticMenuController.SlotMenu!);
        // The room comes second, so that pass also proves that the toy leaves the slot menu's
        // elements when it changes menus.
        foreach (var (kind, menu) in ((ToyPhoneScript.MenuConnectionKind, DiegeticMenuController)[])
            [(ToyPhoneScript.MenuConnectionKind.slotMenu, machine), (ToyPhoneScript.MenuConnectionKind.freeRoamMenu, room)])
        {
            toy.MenuConnectionUpdate(kind);
            Assert.Equal(menu, toy.myDiegeticMenuElement!.myController);
            Assert.Equal((menu == machine, menu == room), (machine.elements.Contains(toy.myDiegeticMenuElement), room.elements.Contains(toy.myDiegeticMenuElement)));
        }
    }

    [Fact]
    public void A_circle_of_buttons_that_are_all_off_leads_nowhere()
    {
        using var game = HeadlessGame.Start().InRoom();
        var screen = ToyPhoneUIScript.instance!;
        (screen.nextButton!.rightButton, screen.previousButton!.leftButton) = (screen.previousButton, screen.nextButton);
        // The links just set join next and previous into a ring, so the search must notice it has
        // found no usable button and return null instead of circling forever.
        Assert.Null(screen.backButton!.GetButtonRight());
        Assert.Null(screen.backButton.GetButtonLeft());
    }
}
