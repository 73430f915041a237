/*
 * Plays run after run for half an hour of game time and stops at the first error or opened
 * console. Each pass pays a deposit, shops and calls while in preparation, then plays a round or
 * waits for the deadline to be settled. Both random seeds are fixed, so a failure can be repeated.
 */
using static Quarnvale.GameplayMaster;
using Key = Quarnvale.Controls.KeyboardElement;

namespace Quarnvale.Tests;

public sealed class OrdinaryPlayTests
{
    private const double HalfAnHour = 1800;

    /// <summary>Runs one after the other with bets, purchases and calls, as players have them.</summary>
    [Fact]
    public void Half_an_hour_of_play_never_opens_the_console()
    {
        using var game = HeadlessGame.Start(new() { Seed = 2, FrameRate = 30 }).InRoom();
        var hands = new Random(2);
        while (Clock.Time < HalfAnHour)
        {
            if (GetGamePhase() == GamePhase.death)
            {
                game.FallIntoNextRun();
                game.InRoom();
            }
            game.Deposit();
            if (GetGamePhase() == GamePhase.preparation)
                Shop(game, hands);
            // Asked again, since shopping takes time in which the phase may change.
            if (GetGamePhase() == GamePhase.preparation)
                Call(game, hands);
            if (GameplayData.RoundsLeftToDeadline() > 0)
                game.PlayRound();
            else
                game.RunUntilRead(static () => GetGamePhase() == GamePhase.death || GameplayData.RoundsLeftToDeadline() > 0);
            Assert.Empty(game.Errors);
            Assert.False(ConsolePrompt.ConsoleIsEnabled(), ConsolePrompt.instance!.outputText.Text);
        }
    }

    private static void Shop(HeadlessGame game, Random hands)
    {
        for (var id = 0; id < StoreCapsuleScript.BUYABLE_BOXES_COUNT; id++)
        {
            // Passes over about one box in three, so that purchases vary.
            if (hands.Next(3) == 0)
                continue;
            FCall_BuyTry(id);
            game.Run(seconds: 0.5);
            game.RunUntilRead(IsFree);
        }
    }

    /// <summary>Takes one of the offers, whichever the keys lead to.</summary>
    private static void Call(HeadlessGame game, Random hands)
    {
        if (GameplayData.Instance!._phone_abilityAlreadyPickedUp)
            return;
        FCall_Phone_Pickup();
        game.Run(seconds: 3);
        // Random keys may not lead to the end of the call, so after 20 tries Esc closes it.
        for (var tries = 0; PhoneUiScript.IsEnabled() && tries < 20; tries++)
        {
            game.Input.Press(hands.Next(2) == 0 ? Key.RightArrow : Key.DownArrow);
            game.Run(seconds: 0.2);
            game.Input.Press(Key.Space);
            game.Run(seconds: 1);
        }
        if (PhoneUiScript.IsEnabled())
            game.Input.Press(Key.Esc);
        game.RunUntilRead(IsFree);
    }

    private static bool IsFree() => !PowerupTriggerAnimController.HasAnimations() && !DialogueScript.IsEnabled() && !PhoneUiScript.IsEnabled()
        && !PhoneScript.IsOn() && !ScreenMenuScript.IsEnabled() && GetGamePhase() != GamePhase.cutscene;
}
