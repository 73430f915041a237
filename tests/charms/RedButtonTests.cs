/*
 * Drives the red button in a headless game and checks which charms fire, what they cost and how
 * long their effects last. Charms are registered either by taking them from CharmTable, which
 * brings their real effects, or through PowerupRegistration_Add with callbacks written here. Most
 * tests press by a direct call and move time by calling ResetTiming and RestoreCharges themselves,
 * so no round has to be played. One test walks to the machine and uses real pointer or gamepad
 * input instead.
 */
using static Quarnvale.RedButtonScript;
using Charm = Quarnvale.PowerupScript.Identifier;
using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale.Tests;

public sealed class RedButtonTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Game });
    /// <summary>
    /// Filled by the callbacks that Register adds, so its order is the order of firing. The test
    /// framework builds a new instance for each test, so it starts empty.
    /// </summary>
    private readonly List<Charm> fired = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_charm_takes_the_place_that_became_free_last()
    {
        CharmTable.Take(Charm.RingBell, Charm.SymbolInstant_Lemon, Charm.SymbolInstant_Cherry);
        PowerupScript.ThrowAway(Charm.RingBell, isInitializationCall: false);
        CharmTable.Take(Charm.SymbolInstant_Seven);
        // RingBell held the first place, so the newcomer stands before the two older charms and
        // not behind them.
        Assert.Equal([Charm.SymbolInstant_Seven, Charm.SymbolInstant_Lemon, Charm.SymbolInstant_Cherry], RegisteredPowerupsGet()!.Select(charm => charm.identifier));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void One_press_rings_the_bell_and_shows_the_lemon_until_their_time_is_over()
    {
        CharmTable.Take(Charm.RingBell, Charm.SymbolInstant_Lemon);
        Assert.Equal((1, 19.4f), (GameplayData.AllSymbolsMultiplierGet(considerPowerups: true), LemonChance()));
        Press();
        Assert.Equal((2, 34.9f), (GameplayData.AllSymbolsMultiplierGet(considerPowerups: true), LemonChance()));
        Assert.Equal([(Charm.SymbolInstant_Lemon, "1")], Stack());
        // The empty bars foretell the loop below: one charge comes back per pass, so three empty
        // bars mean ready after round 3 and four mean ready after round 4.
        Assert.Equal((3, 4), (EmptyCharges(Charm.RingBell), EmptyCharges(Charm.SymbolInstant_Lemon)));

        var readyAfter = new Dictionary<Charm, int>();
        for (var round = 1; round <= 4; round++)
        {
            // Neither of these two timings may end the lemon's effect. It is still on the stack
            // after four passes and goes only with the perDeadline reset.
            ResetTiming(Timing.perSpin);
            ResetTiming(Timing.perRound);
            RestoreCharges(1);
            // TryAdd keeps the first value, so each charm is stored with the earliest round in
            // which it could be triggered again.
            foreach (var charm in RegisteredPowerupsGet_OnlyTriggerables()!)
                readyAfter.TryAdd(charm.identifier, round);
        }
        Assert.Equal((3, 4), (readyAfter[Charm.RingBell], readyAfter[Charm.SymbolInstant_Lemon]));
        Assert.Equal([(Charm.SymbolInstant_Lemon, "1")], Stack());
        ResetTiming(Timing.perDeadline);
        Assert.Empty(Stack());
        // The lemon's chance falls back from 34.9 to 19.4, while the bell's multiplier of 2
        // outlasts the deadline.
        Assert.Equal((2, 19.4f), (GameplayData.AllSymbolsMultiplierGet(considerPowerups: true), LemonChance()));
        Assert.Empty(game.Errors);

        // Splitting gives one piece more than there are separators, so three empty bars yield four
        // pieces and the result is 3.
        static int EmptyCharges(Charm charm) =>
            PowerupScript.GetPowerup_Quick(charm)!.redButtonUiText!.Text.Split(Strings.TEXT_SPRITE_BATTERY_BAR_EMPTY).Length - 1;

        static float LemonChance() => MathF.Round(GameplayData.Symbol_Chance_GetAsPercentage(SymbolScript.Kind.lemon, considerPowerups: true, considerScratchAndWin: true), 1);
    }

    [Fact]
    public void Each_ready_charm_fires_as_often_as_the_run_says_and_uses_its_charges_once()
    {
        Register(Charm.RingBell);
        GameplayData.RedButtonActivationsMultiplierSet(2);
        Press();
        Press();
        // The first press accounts for both firings, because the multiplier is 2. The second press
        // finds the charges spent and adds nothing.
        Assert.Equal([Charm.RingBell, Charm.RingBell], fired);
        // Firing twice still uses the three charges only once, while the other two counters go up
        // with each firing.
        Assert.Equal((2, 3, 2), (GameplayData.Powerup_ButtonBurnedOut_Get(Charm.RingBell),
            GameplayData.Powerup_ButtonChargesUsed_Get(Charm.RingBell), GameplayData.Stats_RedButtonEffectiveActivations_Get()));
        Assert.Equal((false, 0), (IsAnyTriggerAvailable(), TriggersAvailableGetCount()));

        // Three charges were used, so two recharges still leave one missing and only the third
        // makes the charm ready.
        RestoreCharges(1);
        RestoreCharges(1);
        Assert.False(IsCharmTriggerableNow(Charm.RingBell));
        RestoreCharges(1);
        Assert.True(IsAnyTriggerAvailable());
    }

    [Fact]
    public void Charms_that_come_go_or_fail_while_the_button_fires_leave_the_others_their_turn()
    {
        var late = PowerupScript.GetPowerup_Quick(Charm.PissJar)!;
        var leaving = PowerupScript.GetPowerup_Quick(Charm.PoopJar)!;
        // This callback changes the registrations while the button is going through them, and then
        // throws. That covers a removal, an addition and a failure in a single press.
        PowerupRegistration_Add(PowerupScript.GetPowerup_Quick(Charm.RingBell)!, _ =>
        {
            PowerupRegistration_Remove(leaving);
            Register(late.identifier);
            throw new InvalidOperationException("a charm fails");
        }, Timing.perRound, null);
        Register(leaving.identifier);
        Register(Charm.WeirdClock);
        Press();
        // The removed charm loses its turn, the one added during the press has to wait for the
        // next, and WeirdClock still fires after the exception, which is logged as one error.
        Assert.Equal([Charm.WeirdClock], fired);
        Assert.Single(game.Errors);
        Press();
        Assert.Equal([Charm.WeirdClock, Charm.PissJar], fired);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_sits_at_the_machine_sees_what_waits_and_presses_the_button(bool byGamepad)
    {
        game.InRoom();
        CharmTable.Take(Charm.RingBell);
        SimplePlayer.Controller._GotoGambling_Max();
        game.Run(seconds: 6);
        // The button already flashes because a charm is ready, but the balloon stays hidden until
        // the button is hovered or pointed at.
        Assert.Equal((true, false), (ButtonIsFlashing(), UiIsShowing()));
        var button = RedButtonScript.instance!;
        if (byGamepad)
        {
            // The stick is held only until the button is hovered and then centred, so that no
            // movement is left over when the button is pressed.
            game.Input.Move(Controls.JoystickElement.LeftStickX, -1);
            game.RunUntil(button.myMenuElement!.IsHovered, atMostSeconds: 2);
            game.Input.Move(Controls.JoystickElement.LeftStickX, 0);
        }
        else
        {
            // The view turns a little after the pointer.
            for (var i = 0; i < 3; i++)
            {
                // The button's place on the screen is worked out anew in each pass, since the view
                // has moved in the meantime and the last point no longer fits.
                game.PointAt(Sight.Of(button.Transform.Position));
                game.Run(seconds: 0.3);
            }
        }
        game.RunUntil(UiIsShowing, atMostSeconds: 2);
        Assert.Equal(Charm.RingBell, button.uiBaloonImage!.GameObject.GetInChildren<CharmUiRenderer>(includeInactive: false)!.GetIdentifier());

        if (byGamepad)
            game.Press(Controls.JoystickElement.ButtonDown);
        else
            game.Press(Controls.MouseElement.LeftButton);
        Assert.Equal((2, false, false), (GameplayData.AllSymbolsMultiplierGet(considerPowerups: true), ButtonIsFlashing(), UiIsShowing()));
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// A charm that lasts for the deadline survives the end of a round, and one without a timing is
    /// already gone at the end of a spin.
    /// </summary>
    [Theory]
    [InlineData(Timing.perDeadline, Timing.perRound,    false)]
    [InlineData(Timing.perDeadline, Timing.perDeadline, true)]
    [InlineData(Timing.noTiming,    Timing.perSpin,     true)]
    public void What_fired_stands_on_the_stack_until_its_time_is_over(Timing ofCharm, Timing over, bool isOver)
    {
        // Counts calls of the last argument, which has to run exactly once when the effect ends
        // and not at all before.
        var forgotten = 0;
        PowerupRegistration_Add(PowerupScript.GetPowerup_Quick(Charm.SymbolInstant_Lemon)!, _ => { }, ofCharm, _ => forgotten++);
        PowerupRegistration_Add(PowerupScript.GetPowerup_Quick(Charm.RingBell)!, _ => { }, Timing.noTiming, null);
        Press();
        // In the noTiming case the two registrations differ only in the charm and in the end
        // callback, and just the one with an end callback gets an icon.
        Assert.Equal([(Charm.SymbolInstant_Lemon, "1")], Stack());
        ResetTiming(over);
        Assert.Equal((isOver ? 0 : 1, isOver ? 1 : 0), (Stack().Count, forgotten));
    }

    [Fact]
    public void A_full_charm_shows_at_once_that_it_needs_less()
    {
        CharmTable.Take(Charm.RingBell);
        var charm = PowerupScript.GetPowerup_Quick(Charm.RingBell)!;
        var before = charm._redButton_TextString;
        // No frame is run after this call, so the text has to be rebuilt inside it for the checks
        // below to hold.
        GameplayData.Powerup_ButtonChargesMax_Set(Charm.RingBell, 2, triggerRechargeAnimation: true, refreshButtonVisuals: true);
        Assert.Equal(charm.GetBatteryString(), charm._redButton_TextString);
        Assert.NotEqual(before, charm._redButton_TextString);
    }

    [Fact]
    public void A_broken_registration_is_told_of_once_and_goes()
    {
        PowerupRegistration_Add(PowerupScript.GetPowerup_Quick(Charm.RingBell)!, null!, Timing.perRound, null);
        Register(Charm.WeirdClock);
        Press();
        // The second press shows that the broken registration is gone: it would otherwise log a
        // second error, and Assert.Single would fail.
        Press();
        Assert.Equal([Charm.WeirdClock], fired);
        Assert.Contains("Callback is null", Assert.Single(game.Errors));
    }

    /// <summary>What lies beside the button, with its numbers.</summary>
    private List<(Charm, string)> Stack()
    {
        // One frame has to pass before the icons are read, so that they reflect the latest press
        // or reset.
        game.Step();
        var stack = RedButtonScript.instance!.stackTransform!;
        return [.. Enumerable.Range(0, stack.ChildCount).Select(i => stack.Child(i).GameObject.Get<CharmUiRenderer>()!).Select(icon => (icon.GetIdentifier(), icon.textCounter!.Text))];
    }

    private static void Press() => RedButtonScript.instance!.Press();

    private PowerupScript Register(Charm identifier)
    {
        var charm = PowerupScript.GetPowerup_Quick(identifier)!;
        // The callback notes the charm it is handed, and the null at the end means that nothing is
        // called when the round's effect is over.
        PowerupRegistration_Add(charm, powerup => fired.Add(powerup.identifier), Timing.perRound, null);
        return charm;
    }
}
