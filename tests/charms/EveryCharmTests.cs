/*
 * Runs each charm but one through spins, events and removal, and looks for errors and for handlers
 * left behind. The charms are dealt onto 40 tables; for each table the test equips them, plays a
 * round, invokes the interest, deadline and death events by hand, throws everything away and
 * compares Listeners with the count from the beginning. One game serves all tables, so what a
 * charm leaves behind can reach the next table.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.Tests.CharmTable;

namespace Quarnvale.Tests;

public sealed class EveryCharmTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345, FrameRate = 5 }).InRoom();

    public void Dispose() => game.Dispose();

    /// <summary>With a press of the button, a jackpot, a 666, and all that can happen between two deadlines.</summary>
    [Fact]
    public void Every_charm_does_its_work_and_stops_listening_when_it_leaves()
    {
        var (machine, run) = (Round.Machine, GameplayMaster.instance!);
        GameplayData.DebtIndexSet(2);
        Rig(static () => GameplayData.SpinsLeftGet() > 0 ? FifteenLemons : "LCTB7 T666B LCTB7");
        // Counted after Rig, because Rig adds a handler of its own to OnScoreEvaluationBegin that
        // stays to the end.
        var before = Listeners();
        // Nothing comes after the end of the world. All bones together would bring somebody to life.
        var mixed = all.Select(static charm => charm.identifier).Where(static charm => charm != Identifier._Graft_Apocalypse)
            .Select(static (charm, place) => (Charm: charm, Table: place % 40)).ToLookup(static charm => charm.Table, static charm => charm.Charm);
        // Places 0, 40, 80 and so on share a table, so neighbours in the list never meet.
        foreach (var charms in mixed.Select(static table => table.ToArray()))
        {
            Take(charms);
            game.BeginRound(spins: 2);
            RedButtonScript.instance!.Press();
            // The number is asked for again before each spin, as charms can add or take spins
            // during the round.
            while (GameplayData.SpinsLeftGet() > 0)
                game.Spin();
            game.RunUntilRead(static () => !SlotMachineScript.IsTurnedOn());
            machine.OnInterestEarn?.Invoke();
            machine.OnInterestEarnPost?.Invoke();
            run.onDeadlineBonus?.Invoke();
            run.onDeadlineBonus_Late?.Invoke();
            run.onDeathLastChance?.Invoke();
            AnimationsEnd();
            // Holes give back what they keep.
            while (list_EquippedNormal.Concat(list_EquippedSkeleton).FirstOrDefault() is { } charm)
                ThrowAway(charm.identifier, isInitializationCall: false);
            AnimationsEnd();
            // Both sides carry the names, which changes nothing in the comparison but tells which
            // table failed.
            Assert.Equal($"{before} after {string.Join(", ", charms)}", $"{Listeners()} after {string.Join(", ", charms)}");
            Assert.Empty(game.Errors);
        }
        Assert.Equal(0, horseShoesLuck);

        void AnimationsEnd()
        {
            game.RunUntilRead(static () => !PowerupTriggerAnimController.HasAnimations());
            // Whatever waits for an animation is forgotten in the next frame.
            game.Step();
        }
    }

    /// <summary>How many there are on every event that charms can hear.</summary>
    private static string Listeners()
    {
        var (machine, run, animations) = (Round.Machine, GameplayMaster.instance!, PowerupTriggerAnimController.instance!);
        // An event without handlers is null and counts as 0, so each event keeps its place in the
        // string and two results can be compared as text.
        Delegate?[] events =
        [
            machine.OnRoundBeing, machine.OnSpinPreLuckApplication, machine.OnSpinStart, machine.OnScoreEvaluationBegin,
            machine.OnScoreEvaluationEnd, machine.OnScoreEvaluationEnd_Late, machine.OnSpinEnd, machine.OnRoundEnd,
            machine.OnInterestEarn, machine.OnInterestEarnPost,
            run.onDeathLastChance, run.onDeadlineBonus, run.onDeadlineBonus_Late,
            RedButtonScript.instance?.onButtonActivatedSomething, onThrowAwayStatic,
            animations.OnAnimationStart, animations.OnAnimationEnd, animations.OnAnimationEnd_Unresettable,
        ];
        return string.Join(' ', events.Select(static listeners => listeners?.GetInvocationList().Length ?? 0))
            + $" and {RedButtonScript.RegisteredPowerupsGet()?.Count ?? 0} on the red button";
    }
}
