/*
 * Checks how PowerupTriggerAnimController plays the animations of charms one after another. Start
 * loads the game scene and hooks the two Unresettable events, which write "start ..." and "end
 * ..." with the charm's identifier into events. The tests then ask for animations, wait until
 * HasAnimations is false or events has reached a certain length, and compare. Each test must call
 * Start before anything else, since game is null until then and Dispose needs it.
 */
using static Quarnvale.PowerupTriggerAnimController;
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class CharmAnimationTests : IDisposable
{
    private readonly List<string> events = [];
    private HeadlessGame game = null!;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(60)]
    [InlineData(2)]
    public void Each_animation_starts_and_ends_once_in_order_however_slow_the_machine(int frameRate)
    {
        Start(frameRate);
        // All ten are asked for within one frame, so they have to queue. The expected list has
        // each end before the next start, which rules out any overlap, also at 2 frames a second
        // where one frame lasts half a second.
        for (var i = 0; i < 10; i++)
            PowerupScript.PlayTriggeredAnimation((Charm)i);
        Assert.True(HasAnimations());
        game.RunUntil(() => !HasAnimations());
        Assert.Equal(Enumerable.Range(0, 10).SelectMany(i => new[] { $"start {(Charm)i}", $"end {(Charm)i}" }), events);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_game_goes_on_whatever_fails_in_an_animation()
    {
        Start();
        // These handlers throw, while those of Start hang on other events and still note what
        // happens. Each exception must turn up as one logged error, two in all, and the queue must
        // still empty itself.
        PowerupTriggerAnimController.instance!.OnAnimationStart += _ => throw new InvalidOperationException("start");
        PowerupTriggerAnimController.instance.OnAnimationEnd += _ => throw new InvalidOperationException("end");
        PowerupScript.PlayTriggeredAnimation(0);
        game.RunUntil(() => events.Count == 1);
        // Its clip never ends by itself now.
        PowerupTriggerAnimController.instance.GameObject.Get<Animator>()!.Enabled = false;
        game.RunUntil(() => !HasAnimations());
        Assert.Equal(["start " + (Charm)0, "end " + (Charm)0], events);
        Assert.Equal(2, game.Errors.Count);
    }

    [Fact]
    public void Pressing_select_hurries_one_animation_but_not_right_at_its_start()
    {
        Start();
        // The usual length is the measure for the rest. A press after 0.02 seconds changes
        // nothing; one after 0.4 saves at least 0.1, yet the whole still lasts 0.5 or more. The
        // last run, without a press, shows that the hurry doesn't pass to the next animation.
        var usual = Length(null);
        Assert.Equal(usual, Length(0.02), 0.1);
        Assert.InRange(Length(0.4), 0.5, usual - 0.1);
        Assert.Equal(usual, Length(null), 0.1);
    }

    [Fact]
    public void Who_fires_a_hundred_times_shows_it_a_few_times_and_tells_the_rest()
    {
        Start();
        var texts = new List<string>();
        // Assigned, not added, so this replaces the handlers of OnAnimationStart. The list in
        // events is unharmed, as Start uses the Unresettable event.
        PowerupTriggerAnimController.instance!.OnAnimationStart = _ => texts.Add(PowerupTriggerAnimController.instance.triggerText!.Text);
        for (var i = 0; i < 100; i++)
            PowerupScript.PlayTriggeredAnimation(0);
        game.RunUntil(() => !HasAnimations(), atMostSeconds: 12);
        // Nine showings for one firing each and a tenth that stands for 91 make 100. The other
        // event still reports each firing, with a start and an end: 200 entries.
        Assert.Equal([.. Enumerable.Repeat("It stirs.", 9), "It stirs. X91"], texts);
        Assert.Equal(200, events.Count);
    }

    [Fact]
    public void Charms_show_themselves_one_way_each_and_are_put_away()
    {
        Start();
        PowerupScript.PlayUnlockedAnimation(0);
        game.RunUntil(() => events.Count == 1);
        Assert.Equal((true, false, (Charm)0), (IsShowingUnlockAnimation(), IsShowingDiscardAnimation(), GetAnimatedPowerup()!.identifier));
        PowerupScript.PlayDiscardedAnimation(0);
        // Three entries are the start and end of the unlocking and the start of the discarding, so
        // the second animation is now running.
        game.RunUntil(() => events.Count == 3);
        Assert.True(IsShowingDiscardAnimation());
        // Taken while the animation runs, because the holder is empty afterwards and the copy
        // couldn't be found through it any more.
        var copy = PowerupTriggerAnimController.instance!.myPowerupMeshHolder!.Child(0).GameObject;
        game.Run(0.7);
        Assert.InRange(copy.Get<MeshRenderer>()!.Material!.GetFloat("_DistructionValue01"), 0.2f, 1);
        game.RunUntil(() => !HasAnimations());
        Assert.Equal((0, false), (PowerupTriggerAnimController.instance.myPowerupMeshHolder.ChildCount, copy.ActiveSelf));
        RunModifierScript.TriggerAnimation(RunModifierScript.Identifier.bigDebt);
        game.RunUntil(() => !HasAnimations());
        // Two entries each for unlocking and discarding; the animation of the run modifier adds
        // none.
        Assert.Equal(4, events.Count);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void While_the_first_charm_waits_for_somebody_who_speaks_nothing_shines()
    {
        Start();
        DialogueScript.SetDialogue(false, "DIALOGUE_JUST_THREE_DOTS");
        PowerupScript.PlayTriggeredAnimation(0);
        game.Run(seconds: 0.5);
        Assert.Empty(events);
        // Inactive images are included, so that one which is merely switched off can't keep its
        // colour unnoticed.
        Assert.All(PowerupTriggerAnimController.instance!.GameObject.GetAllInChildren<RawImage>(includeInactive: true),
            static image => Assert.Equal(0, image.Color.A));
    }

    /// <param name="press">Seconds after the start at which select is pressed.</param>
    private double Length(double? press)
    {
        events.Clear();
        PowerupScript.PlayTriggeredAnimation(0);
        // The pace of the first few animations still grows; this one is held.
        AnimationSetSpeed(1);
        game.RunUntil(() => events.Count == 1);
        var since = Clock.Time;
        if (press is { } after)
        {
            game.Run(after);
            game.Input.Press(Controls.KeyboardElement.Space);
            game.Step();
            // Released after one frame, so that the next measurement begins without a held key.
            game.Input.Release(Controls.KeyboardElement.Space);
        }
        game.RunUntil(() => events.Count == 2);
        return Clock.Time - since;
    }

    private void Start(int frameRate = 60)
    {
        game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Game, FrameRate = frameRate });
        GameplayMaster.instance!.gamePhase = GameplayMaster.GamePhase.preparation;
        PowerupTriggerAnimController.instance!.OnAnimationStart_Unresettable += capsule => events.Add($"start {capsule.powerup!.identifier}");
        PowerupTriggerAnimController.instance.OnAnimationEnd_Unresettable += capsule => events.Add($"end {capsule.powerup!.identifier}");
    }
}
