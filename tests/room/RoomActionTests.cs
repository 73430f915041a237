/*
 * Triggers the things in the room by the same static calls that a selection makes, and checks that
 * each one answers and gives the player back control. The table of names and calls feeds both
 * theories through Things, so a new entry is covered by both without further code. The last test
 * goes the other way: it turns the player's eye to points in the room and reads the prompt that
 * appears.
 */
using static Quarnvale.Controls;
using static Quarnvale.GameplayMaster;

namespace Quarnvale.Tests;

public sealed class RoomActionTests
{
    /// <summary>
    /// Theory cases carry the name and look up the call here, which keeps them readable in test
    /// results.
    /// </summary>
    private static readonly Dictionary<string, Action> Actions = new()
    {
        ["deposit"] = FCall_DepositTry,
        ["interest"] = FCall_InterestsGetTry,
        ["charm"] = () => FCall_BuyTry(0),
        ["restock"] = () => FCall_BuyTry(StoreCapsuleScript.REFRESH_STORE_ID),
        ["drawer"] = () => FCall_DrawerOpenTry(1),
        ["reward box"] = FCall_RewardBoxPickTry,
        ["terminal"] = FCall_Terminal_Login,
        ["phone"] = FCall_Phone_Pickup,
        ["toy phone"] = FCall_ToyPhone_Pickup,
        ["magazine"] = FCall_MagazineRead,
        ["toilet"] = FCall_WcMenuOpen,
        ["deck box"] = FCall_DeckBoxOpen,
        ["grafting machine"] = FCall_SurgeryMachine_Open,
        ["menu drawer"] = FCall_MenuDrawer_MainMenu_OpenTry,
        ["exit"] = FCall_DoorOpenTry,
    };

    public static TheoryData<string> Things => [.. Actions.Keys];

    /// <summary>Whatever a thing opens or says, Escape and a little reading lead back into the room.</summary>
    [Theory]
    [MemberData(nameof(Things))]
    public void Everything_lets_the_player_go_again(string thing)
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(seconds: 0.6);
        Actions[thing]();
        game.Run(seconds: 1);
        // Twelve presses, 0.7 seconds apart, are the limit. Space moves a dialogue on, Escape
        // closes anything else, and a thing that holds on longer fails below with phase, camera
        // and menu named.
        for (var i = 0; i < 12 && !IsFree(); i++)
        {
            game.Input.Press(DialogueScript.IsEnabled() ? KeyboardElement.Space : KeyboardElement.Esc);
            game.Run(seconds: 0.7);
        }
        Assert.True(IsFree(), $"{GetGamePhase()}, {CameraController.GetPositionKind()}, {DiegeticMenuController.ActiveMenu!.GameObject.Path}");
        Assert.Empty(game.Errors);

        // One condition is not enough: the phase may be back to preparation while the camera is
        // still away or locked, or while another menu has the input.
        static bool IsFree() =>
            GetGamePhase() == GamePhase.preparation && DiegeticMenuController.MainMenu!.IsRunning()
            && CameraController.GetPositionKind() == CameraController.PositionKind.Free && !CameraController.HasDisabledReasons();
    }

    /// <summary>Also a thing that can't be used says no.</summary>
    [Theory]
    [MemberData(nameof(Things))]
    public void Everything_answers_a_selection(string thing)
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(seconds: 0.6);
        Actions[thing]();
        game.Step();
        // Just one step has passed, so the answer must be immediate: either the main menu has
        // given way or one of these four sounds has begun.
        var isBusy = !DiegeticMenuController.MainMenu!.IsRunning();
        Assert.True(isBusy || Array.Exists(["SoundCoinDeposit", "SoundStoreBuy", "SoundMenuError", "SoundDoorLocked"], Sound.IsPlaying));
    }

    /// <summary>From where a run begins: who plays with a mouse alone can't walk.</summary>
    [Fact]
    public void Things_say_what_they_are_for()
    {
        using var game = HeadlessGame.Start().InRoom();
        RewardBoxScript.instance!.rewardKind = RewardBoxScript.RewardKind.DrawerKey2;
        Data.GameData.RunModifier_UnlockedTimes_Set(RunModifierScript.Identifier.headStart, 1);
        game.Run(seconds: 0.6);
        // Points are given in each thing's own coordinates. Two heights on the ATM lead to the
        // deposit, the lower one to the interest.
        foreach (var (place, prompt) in ((Vector3, string)[])
        [
            (RoomPlan.Atm.Point(0, 4.6f, -0.7f), "Deposit"),
            (RoomPlan.Atm.Point(0, RoomPlan.EyeHeight, -0.7f), "Deposit"),
            (RoomPlan.Atm.Point(0, 2.2f, -1.1f), "No interest"),
            (RoomPlan.DeckBox.Point(0, 3.3f, 0), "Look at your cards"),
        ])
        {
            SimplePlayer.LookAt(place);
            game.Run(seconds: 0.5);
            Assert.True(PromptGuideScript.IsEnabled(), prompt);
            // Compares the beginning only, since more text may follow the words.
            Assert.StartsWith(prompt, PromptGuideScript.instance!.text!.Text);
        }
    }
}
