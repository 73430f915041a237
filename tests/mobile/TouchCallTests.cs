/*
 * Drives the wall phone and the toy phone by taps on Android, and reads the outcome from
 * GameplayData and from the state of the two screens. It is one sequence: the first call is closed
 * and its dialogue read before the toy is picked up.
 */
namespace Quarnvale.Tests;

/// <summary>Both telephones, with one finger.</summary>
public sealed class TouchCallTests
{
    [Fact]
    public void A_finger_takes_a_favour_and_turns_the_pages_of_the_toy()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345, Platform = PlatformMaster.PlatformKind.Android }).InRoom();
        game.Run(seconds: 1);
        PhoneScript.ResetForDeadline();
        GameplayMaster.FCall_Phone_Pickup();
        game.Run(seconds: 1.5);
        game.Tap(Sight.Of(PhoneUiButton.allButtons[1]));
        game.Run(seconds: 1);
        Assert.Equal(1, GameplayData.PhoneRerollPerformed_Get());
        // Button 3 stands for the ability at index 1 of the offered list, so the history must hold
        // that one and nothing else.
        game.Tap(Sight.Of(PhoneUiButton.allButtons[3]));
        Assert.Equal([GameplayData.Instance!._phone_AbilitiesToPick[1]], GameplayData.Instance.phoneAbilitiesPickHistory);
        game.Run(seconds: 1);
        game.Tap(new(0.5f));
        game.RunUntil(static () => !PhoneUiScript.IsEnabled(), atMostSeconds: 1);
        game.RunUntilRead(static () => !DialogueScript.IsEnabled());

        // With the ability picked above, the history now has four entries, and the toy must have a
        // page 1 to turn to.
        GameplayData.Instance.phoneAbilitiesPickHistory.AddRange([AbilityScript.Identifier.ticketsPlus5, AbilityScript.Identifier.ticketsPlus5, AbilityScript.Identifier.ticketsPlus5]);
        GameplayMaster.FCall_ToyPhone_Pickup();
        game.Run(seconds: 2);
        game.Tap(Sight.Of(ToyPhoneUIScript.instance!.nextButton!));
        Assert.Equal(1, ToyPhoneUIScript.Pages_GetIndex());
        game.Tap(Sight.Of(ToyPhoneUIScript.instance.backButton!));
        Assert.False(ToyPhoneUIScript.IsEnabled());
        Assert.Empty(game.Errors);
    }
}
