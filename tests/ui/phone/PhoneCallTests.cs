/*
 * Tests the telephone: when a caller is there, what he offers, what another offer costs, and what
 * is kept when the program ends. Lift, Choose and HangUp act as the player, and Run reads the
 * stored state of the call. In allButtons, number 1 asks for another offer and the cards begin at
 * number 2. The games of a test share one folder, so Reopen can show what survives a restart, and
 * the offers depend on the seed given in Start.
 */
using static Quarnvale.Controls;
using Ability = Quarnvale.AbilityScript.Identifier;
using Category = Quarnvale.AbilityScript.Category;

namespace Quarnvale.Tests;

public sealed class PhoneCallTests : IDisposable
{
    /// <summary>
    /// The first two offers under the seed in Start. They change with the seed and with any draw
    /// that is added to the telephone's own random numbers.
    /// </summary>
    private static readonly Ability[] FirstOffer = [Ability.symbolChances_Cherry, Ability.symbolChances_Bell, Ability.patternsValue_4MoreElements];
    private static readonly Ability[] SecondOffer = [Ability.symbolsValue_LemonAndCherry, Ability.symbolsValue_DiamondAndCoins, Ability.symbolsValue_Seven];

    private readonly TemporaryFolder folder = new();
    private HeadlessGame game;

    public PhoneCallTests() => game = Start();

    /// <summary>
    /// Read anew at each use, because another game brings another instance.
    /// </summary>
    private static GameplayData Run => GameplayData.Instance!;

    /// <summary>
    /// Each test ends with a check for errors in its last game. The folder goes last, after the
    /// game that stores its data there.
    /// </summary>
    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void The_first_call_comes_with_the_first_payment_and_stays_the_same()
    {
        // No debt is paid yet, so the line is dead: the call ends by itself and leaves no offer
        // behind.
        Lift();
        Assert.True(Sound.IsPlaying("SoundPhoneNoLine"));
        Assert.Equal(Translation.Get("PHONE_NO_LINE"), PhoneUiScript.instance!.dialogueText!.GameObject.Get<Label>()!.Text);
        game.RunUntil(static () => !PhoneUiScript.IsEnabled(), atMostSeconds: 4);
        Assert.Empty(Run._phone_AbilitiesToPick);

        GameplayData.DepositSet(GameplayData.DebtGet());
        game.RunUntil(ATMScript.DebtClearCutsceneIsPlaying);
        game.RunUntilRead(static () => !ATMScript.DebtClearCutsceneIsPlaying() && !PhoneScript.IsPhoneRinging());
        var tickets = GameplayData.ThriskTicketsGet();
        Lift();
        Assert.Equal(FirstOffer, Offer());
        Choose(button: 1);
        Assert.Equal(SecondOffer, Offer());
        // The new offer has cost one ticket, and the index shows how far the telephone's random
        // numbers have advanced.
        Assert.Equal((tickets - 1, 22u), (GameplayData.ThriskTicketsGet(), Run.rngPhone.stateIndex));
        HangUp();

        Reopen();
        Lift();
        Assert.Equal(SecondOffer, Offer());
        // Neither the restart nor the second call has drawn or charged again. Only the price of
        // the next offer has gone up, to 2.
        Assert.Equal((tickets - 1, 22u, 2L), (GameplayData.ThriskTicketsGet(), Run.rngPhone.stateIndex, GameplayData.PhoneRerollCostGet()));
    }

    [Fact]
    public void Other_offers_become_dearer_until_the_tickets_run_out()
    {
        GameplayData.DebtIndexSet(5);
        PhoneScript.ResetForDeadline();
        // At this debt the first two offers cost 5 and 6: 17 - 5 = 12, and 12 - 6 = 6. The third
        // costs more than the 6 that are left, so it is refused and takes nothing.
        GameplayData.ThriskTicketsSet(17);
        Lift();
        foreach (var (left, isRefused) in ((long, bool)[])[(12, false), (6, false), (6, true)])
            Assert.Equal((isRefused, left), (Choose(button: 1), GameplayData.ThriskTicketsGet()));
    }

    /// <summary>From the middle of the room and back to it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_favour_is_taken_with_a_mouse_alone_and_with_a_gamepad_alone(bool usesMouse)
    {
        PhoneScript.ResetForDeadline();
        var select = JoystickSelectionButton_GetByPlatform();
        // One press makes the gamepad the current device before anything is selected.
        if (!usesMouse)
            game.Press(JoystickElement.DPadUp);
        CameraController.SetFreeCameraRotation(new(4, 204.5f, 0));
        game.Run(seconds: 0.7);
        Assert.Equal(PromptGuideScript.GuideType.pickupPhone, DiegeticMenuController.MainMenu!.HoveredElement!.promptGuideType);
        Press();
        game.Run(seconds: 1.5);
        Assert.True(PhoneUiScript.IsEnabled());

        // The second card.
        if (usesMouse)
        {
            game.PointAt(Sight.Of(PhoneUiButton.allButtons[3]));
        }
        else
        {
            // The first press only lights a card and takes nothing, as the history below proves.
            // The step to the right then leads to the second.
            game.Press(select);
            game.Press(JoystickElement.DPadRight);
        }
        Press();
        Assert.Equal([FirstOffer[1]], Run.phoneAbilitiesPickHistory);
        game.Run(seconds: 1);
        // The chosen card stays as the only button and shows the caller's reply, so the next press
        // on it ends the call.
        Assert.Equal([PhoneUiButton.allButtons[3]], PhoneUiButton.allButtons.Where(static button => button.GameObject.ActiveSelf));
        Assert.Equal(AbilityScript.AbilityGet(FirstOffer[1])!.ReplyGet(0), PhoneUiScript.instance!.dialogueText!.GameObject.Get<Label>()!.Text);
        Press();
        game.RunUntil(static () => !PhoneUiScript.IsEnabled(), atMostSeconds: 1);
        Assert.True(DialogueScript.IsEnabled());
        game.RunUntilRead(static () => !DialogueScript.IsEnabled());
        Assert.Equal((false, CameraController.PositionKind.Free), (PhoneScript.IsOn(), CameraController.GetPositionKind()));
        Assert.True(PhoneScript.HasNoDialogue());

        void Press()
        {
            if (usesMouse)
                game.Press(MouseElement.LeftButton);
            else
                game.Press(select);
        }
    }

    /// <summary>His pointer lies where he looked at the telephone, and he doesn't read.</summary>
    [Theory]
    [InlineData(0.3)]
    [InlineData(1.5)]
    [InlineData(3)]
    public void Who_only_clicks_on_takes_no_favour(double pause)
    {
        PhoneScript.ResetForDeadline();
        CameraController.SetFreeCameraRotation(new(4, 204.5f, 0));
        game.Run(seconds: 0.7);
        // Eight clicks pick up the receiver and then go on where the pointer lies, at three
        // different paces. None may count as a choice.
        for (var i = 0; i < 8; i++)
        {
            game.Press(MouseElement.LeftButton);
            game.Run(pause);
        }
        Assert.True(PhoneUiScript.IsEnabled());
        Assert.Empty(Run.phoneAbilitiesPickHistory);
        // A click on a card still works after all that, so the call was only waiting for a real
        // choice.
        Choose(button: 3);
        Assert.Equal([FirstOffer[1]], Run.phoneAbilitiesPickHistory);
    }

    [Theory]
    [InlineData(1280, 800)]
    [InlineData(3440, 1440)]
    [InlineData(1600, 1200)]
    public void Every_button_answers_where_it_is_seen_and_nowhere_else(int width, int height)
    {
        // The constructor has already started a game with the usual display. It has to end before
        // another one takes its place, which Dispose will then end.
        game.Dispose();
        game = HeadlessGame.Start(new() { Seed = 12345, Display = (width, height) }).InRoom();
        PhoneScript.ResetForDeadline();
        Lift();
        foreach (var button in PhoneUiButton.allButtons.Where(static button => button.GameObject.ActiveInHierarchy))
        {
            // Each corner lies 3 percent inside the button. Exactly one button may light up there,
            // so neighbours must not overlap even at their edges.
            foreach (var corner in (Vector2[])[new(0.03f, 0.03f), new(0.97f, 0.03f), new(0.03f, 0.97f), new(0.97f, 0.97f)])
            {
                game.PointAt(Sight.Of(button, corner));
                Assert.Equal([button], PhoneUiButton.allButtons.Where(static other => other.IsHighlighted()));
            }
        }
    }

    /// <summary>This favour unlocks a charm, and that saves in the middle of it.</summary>
    [Fact]
    public void A_program_that_dies_while_the_caller_answers_has_given_all_or_nothing()
    {
        PhoneScript.ResetForDeadline();
        // Marks the call as already begun, so that Lift shows the one favour set here and draws no
        // others.
        Run._phone_pickedUpOnceLastDeadline = true;
        Run._phone_lastAbilityCategory = Category.good;
        Run._phone_AbilitiesToPick = [Ability.holyGeneric_SpawnSacredCharm];
        GameplayData.CoinsSet(100);
        Lift();
        Choose(button: 2);
        game.Run(seconds: 0.3);
        Assert.True(PhoneUiScript.IsEnabled());

        // The copy is made while the game still runs and holds just what is on the disk at this
        // moment. Quitting first would give the game a chance to store the rest.
        using var killed = new TemporaryFolder();
        foreach (var file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(killed, Path.GetRelativePath(folder, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        game.Dispose();
        game = Start(killed);
        var hasCharm = PowerupScript.sacredCharms.Exists(static charm => PowerupScript.IsEquipped(charm.identifier));
        // All means one favour in the history, 50 of the 100 coins left and the charm equipped.
        // Nothing means no favour and all 100 coins. A mixture of the two fails.
        Assert.Equal(
            hasCharm ? (1, 50, true) : (0, 100, false),
            (Run.phoneAbilitiesPickHistory.Count, (int)GameplayData.CoinsGet(), Run._phone_abilityAlreadyPickedUp));
        Assert.True(hasCharm);
    }

    [Theory]
    [InlineData(0, 0, Category.normal)]
    [InlineData(2, 0, Category.evil)]
    [InlineData(2, 3, Category.good)]
    public void Who_calls_depends_on_the_debt_and_on_what_was_withstood(int debtIndex, int specialCalls, Category caller)
    {
        // The debt and the counter have to be set before the reset, which prepares the next call.
        // Debt 0 brings the normal caller and debt 2 the evil one, unless three special calls are
        // counted, which brings the good one.
        GameplayData.DebtIndexSet(debtIndex);
        Run._phone_SpecialCalls_Counter = specialCalls;
        PhoneScript.ResetForDeadline();
        Lift();
        Assert.Equal(caller, Run._phone_lastAbilityCategory);
        Assert.All(Run._phone_AbilitiesToPick, ability => Assert.Equal(caller, AbilityScript.AbilityGet(ability)!.category));
        Assert.Equal((4, caller == Category.good), (Run._phone_AbilitiesToPick.Count, Run._phoneAlreadyTransformed));
    }

    [Fact]
    public void Death_ends_a_call_at_once()
    {
        PhoneScript.ResetForDeadline();
        Lift();
        PhoneUiScript.ForceClose_Death();
        game.Run(seconds: 0.1);
        // The mark of the forced closing has to be gone too, not only the call.
        Assert.Equal((false, false, false), (PhoneUiScript.IsEnabled(), PhoneScript.IsOn(), PhoneUiScript.IsForceClosing()));
    }

    /// <summary>Nobody is asked for more than there is.</summary>
    [Fact]
    public void A_caller_with_little_to_offer_shows_empty_cards()
    {
        // Two favours are left, and the offer then has three entries. Once the list is empty, a
        // new offer consists of a single undefined one.
        AbilityScript.dict_ListsByCategory[Category.normal].RemoveRange(2, AbilityScript.dict_ListsByCategory[Category.normal].Count - 2);
        PhoneScript.ResetForDeadline();
        Lift();
        Assert.Equal(3, Run._phone_AbilitiesToPick.Count);
        AbilityScript.dict_ListsByCategory[Category.normal].Clear();
        Choose(button: 1);
        Assert.Equal([Ability.undefined], Run._phone_AbilitiesToPick);
        // A card without a favour refuses the click and leaves the history empty.
        Assert.True(Choose(button: 2));
        Assert.Empty(Run.phoneAbilitiesPickHistory);
    }

    /// <summary>
    /// The stored list may be longer than what the cards show, so only its first three entries are
    /// compared.
    /// </summary>
    private static Ability[] Offer() => [.. Run._phone_AbilitiesToPick.Take(3)];

    private void Lift()
    {
        // The pause lets the call open far enough for its buttons to answer.
        GameplayMaster.FCall_Phone_Pickup();
        game.Run(seconds: 1.5);
    }

    /// <returns>Whether it was refused.</returns>
    private bool Choose(int button)
    {
        game.PointAt(Sight.Of(PhoneUiButton.allButtons[button]));
        game.Press(MouseElement.LeftButton);
        // Asked right after the press, since the sound may be over once the next second has
        // passed.
        var isRefused = Sound.IsPlaying("SoundMenuError");
        game.Run(seconds: 1);
        return isRefused;
    }

    private void HangUp()
    {
        game.Press(KeyboardElement.Esc);
        game.RunUntil(static () => !PhoneUiScript.IsEnabled(), atMostSeconds: 1);
    }

    /// <summary>
    /// Leaves in the regular way and waits until that is done, so the next game finds everything in
    /// the same folder.
    /// </summary>
    private void Reopen()
    {
        Application.Quit();
        game.RunUntil(static () => Application.HasQuit);
        Assert.Empty(game.Errors);
        game.Dispose();
        game = Start();
    }

    /// <summary>
    /// Without an argument the game uses the folder of the test, which exists by then because
    /// fields are initialized before the constructor's body runs.
    /// </summary>
    private HeadlessGame Start(string? from = null)
    {
        var started = HeadlessGame.Start(new() { Seed = 12345, DataFolder = from ?? folder }).InRoom();
        started.Run(seconds: 0.6);
        return started;
    }
}
