using static Quarnvale.RedButtonScript;
using Charm = Quarnvale.PowerupScript.Identifier;
using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale.Tests;

public sealed class RedButtonTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Game });
    private readonly List<Charm> fired = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_charm_takes_the_place_that_became_free_last()
    {
        var bell = Register(Charm.RingBell);
        Register(Charm.SymbolInstant_Lemon);
        Register(Charm.SymbolInstant_Cherry);
        PowerupRegistration_Remove(bell);
        Register(Charm.SymbolInstant_Seven);
        Press();
        Assert.Equal([Charm.SymbolInstant_Seven, Charm.SymbolInstant_Lemon, Charm.SymbolInstant_Cherry], fired);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Each_ready_charm_fires_as_often_as_the_run_says_and_uses_its_charges_once()
    {
        Register(Charm.RingBell);
        GameplayData.RedButtonActivationsMultiplierSet(2);
        Press();
        Press();
        Assert.Equal([Charm.RingBell, Charm.RingBell], fired);
        Assert.Equal((2, 3, 2), (GameplayData.Powerup_ButtonBurnedOut_Get(Charm.RingBell),
            GameplayData.Powerup_ButtonChargesUsed_Get(Charm.RingBell), GameplayData.Stats_RedButtonEffectiveActivations_Get()));
        Assert.Equal((false, 0), (IsAnyTriggerAvailable(), TriggersAvailableGetCount()));

        RestoreCharges(1);
        RestoreCharges(1);
        Assert.False(IsCharmTriggerableNow(Charm.RingBell));
        RestoreCharges(1);
        Assert.True(IsAnyTriggerAvailable());
    }

    [Fact]
    public void Charms_that_come_go_or_fail_while_the_button_fires_leave_the_others_their_turn()
    {
        var late = CharmIconTests.AnyCharm(Charm.PissJar);
        var leaving = CharmIconTests.AnyCharm(Charm.PoopJar);
        PowerupRegistration_Add(CharmIconTests.AnyCharm(Charm.RingBell), _ =>
        {
            PowerupRegistration_Remove(leaving);
            Register(late.identifier);
            throw new InvalidOperationException("a charm fails");
        }, Timing.perRound, null);
        Register(leaving.identifier);
        Register(Charm.WeirdClock);
        Press();
        Assert.Equal([Charm.WeirdClock], fired);
        Assert.Single(game.Errors);
        Press();
        Assert.Equal([Charm.WeirdClock, Charm.PissJar], fired);
    }

    [Theory]
    [InlineData(Timing.perDeadline, Timing.perRound,    false)]
    [InlineData(Timing.perDeadline, Timing.perDeadline, true)]
    [InlineData(Timing.noTiming,    Timing.perSpin,     true)]
    public void What_fired_stands_on_the_stack_until_its_time_is_over(Timing ofCharm, Timing over, bool isOver)
    {
        var forgotten = 0;
        PowerupRegistration_Add(CharmIconTests.AnyCharm(Charm.SymbolInstant_Lemon), _ => { }, ofCharm, _ => forgotten++);
        PowerupRegistration_Add(CharmIconTests.AnyCharm(Charm.RingBell), _ => { }, Timing.noTiming, null);
        Press();
        game.Step();
        var stack = RedButtonScript.instance!.stackTransform!;
        Assert.Equal((1, "1"), (stack.ChildCount, stack.Child(0).GameObject.Get<CharmUiRenderer>()!.textCounter!.Text));
        ResetTiming(over);
        game.Step();
        Assert.Equal((isOver ? 0 : 1, isOver ? 1 : 0), (stack.ChildCount, forgotten));
    }

    [Fact]
    public void A_broken_registration_is_told_of_once_and_goes()
    {
        PowerupRegistration_Add(CharmIconTests.AnyCharm(Charm.RingBell), null!, Timing.perRound, null);
        Register(Charm.WeirdClock);
        Press();
        Press();
        Assert.Equal([Charm.WeirdClock], fired);
        Assert.Contains("Callback is null", Assert.Single(game.Errors));
    }

    private static void Press() => RedButtonScript.instance!.Press();

    private PowerupScript Register(Charm identifier)
    {
        var charm = CharmIconTests.AnyCharm(identifier);
        PowerupRegistration_Add(charm, powerup => fired.Add(powerup.identifier), Timing.perRound, null);
        return charm;
    }
}
