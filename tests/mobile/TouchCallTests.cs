namespace Quarnvale.Tests;

/// <summary>Both telephones, with one finger.</summary>
public sealed class TouchCallTests
{
    private static readonly Vector2 Screen = new(1280, 720);

    [Fact]
    public void A_finger_takes_a_favour_and_turns_the_pages_of_the_toy()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345, Platform = PlatformMaster.PlatformKind.Android }).InRoom();
        game.Run(seconds: 1);
        PhoneScript.ResetForDeadline();
        GameplayMaster.FCall_Phone_Pickup();
        game.Run(seconds: 1.5);
        Tap(PlaceOf(PhoneUiButton.allButtons[1]));
        game.Run(seconds: 1);
        Assert.Equal(1, GameplayData.PhoneRerollPerformed_Get());
        Tap(PlaceOf(PhoneUiButton.allButtons[3]));
        Assert.Equal([GameplayData.Instance!._phone_AbilitiesToPick[1]], GameplayData.Instance.phoneAbilitiesPickHistory);
        game.Run(seconds: 1);
        Tap(Screen / 2);
        game.RunUntil(static () => !PhoneUiScript.IsEnabled(), atMostSeconds: 1);
        game.RunUntilRead(static () => !DialogueScript.IsEnabled());

        GameplayData.Instance.phoneAbilitiesPickHistory.AddRange([AbilityScript.Identifier.ticketsPlus5, AbilityScript.Identifier.ticketsPlus5, AbilityScript.Identifier.ticketsPlus5]);
        GameplayMaster.FCall_ToyPhone_Pickup();
        game.Run(seconds: 2);
        Tap(PlaceOf(ToyPhoneUIScript.instance!.nextButton!));
        Assert.Equal(1, ToyPhoneUIScript.Pages_GetIndex());
        Tap(PlaceOf(ToyPhoneUIScript.instance.backButton!));
        Assert.False(ToyPhoneUIScript.IsEnabled());
        Assert.Empty(game.Errors);

        void Tap(Vector2 place)
        {
            var finger = game.Input.TouchDown(place);
            game.Run(seconds: 0.1);
            game.Input.TouchUp(finger);
            game.Run(seconds: 0.1);
        }
    }

    private static Vector2 PlaceOf(Component button)
    {
        var rect = button.GameObject.Rect;
        var place = CameraUiGlobal.instance!.myCamera!.WorldToViewport(rect.Point(new(rect.Corner + rect.Size / 2, 0)));
        return new Vector2(place.X, place.Y) * Screen;
    }
}
