using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

public sealed partial class PowerupScript
{
    /// <summary>
    /// One thing that a charm listens to while it is equipped. Handlers of one event run in the order in which they were added,
    /// so charms react in the order of equipping.
    /// </summary>
    private sealed record Hook(PowerupEvent Add, PowerupEvent Remove, int Charges = 0)
    {
        /// <summary>The machine is turned on for a round.</summary>
        public static Hook RoundBegins(SlotMachineScript.Event handler) =>
            new(_ => Machine.OnRoundBeing += handler, _ => Machine.OnRoundBeing -= handler);

        /// <summary>Before luck and symbols are worked out.</summary>
        public static Hook SpinBegins(SlotMachineScript.Event handler) =>
            new(_ => Machine.OnSpinPreLuckApplication += handler, _ => Machine.OnSpinPreLuckApplication -= handler);

        /// <summary>The grid is decided; the reels don't turn yet.</summary>
        public static Hook GridDecided(SlotMachineScript.Event handler) =>
            new(_ => Machine.OnSpinStart += handler, _ => Machine.OnSpinStart -= handler);

        /// <summary>Symbols may still be replaced. The machine waits for the animations of each charm.</summary>
        public static Hook ReelsStopped(SlotMachineScript.Event handler) =>
            new(_ => Machine.OnScoreEvaluationBegin += handler, _ => Machine.OnScoreEvaluationBegin -= handler);

        /// <summary>The last moment for <see cref="SlotMachineScript.SpinExtraCoinsAdd"/>.</summary>
        public static Hook PatternsScored(SlotMachineScript.Event handler) =>
            new(_ => Machine.OnScoreEvaluationEnd += handler, _ => Machine.OnScoreEvaluationEnd -= handler);

        /// <summary>The counters know of this spin. What it pays is settled, but not paid yet.</summary>
        public static Hook SpinCounted(SlotMachineScript.Event handler) =>
            new(_ => Machine.OnScoreEvaluationEnd_Late += handler, _ => Machine.OnScoreEvaluationEnd_Late -= handler);

        /// <summary>The coins are paid.</summary>
        public static Hook SpinEnds(SlotMachineScript.Event handler) =>
            new(_ => Machine.OnSpinEnd += handler, _ => Machine.OnSpinEnd -= handler);

        /// <summary>The spins have run out.</summary>
        public static Hook RoundEnds(SlotMachineScript.Event handler) =>
            new(_ => Machine.OnRoundEnd += handler, _ => Machine.OnRoundEnd -= handler);

        public static Hook BeforeInterest(SlotMachineScript.Event handler) =>
            new(_ => Machine.OnInterestEarn += handler, _ => Machine.OnInterestEarn -= handler);

        public static Hook AfterInterest(SlotMachineScript.Event handler) =>
            new(_ => Machine.OnInterestEarnPost += handler, _ => Machine.OnInterestEarnPost -= handler);

        /// <summary>The countdown ran out: the last moment to save the player.</summary>
        public static Hook DeathComes(GameplayMaster.Event handler) =>
            new(_ => Run.onDeathLastChance += handler, _ => Run.onDeathLastChance -= handler);

        /// <summary>Before the tickets of a paid deadline are added.</summary>
        public static Hook DeadlineBonus(GameplayMaster.Event handler) =>
            new(_ => Run.onDeadlineBonus += handler, _ => Run.onDeadlineBonus -= handler);

        /// <summary>The deadline's coins are added; the charms have yet to reset for the next one.</summary>
        public static Hook DeadlinePaid(GameplayMaster.Event handler) =>
            new(_ => Run.onDeadlineBonus_Late += handler, _ => Run.onDeadlineBonus_Late -= handler);

        /// <summary>The red button fires this charm, and no other in its name. Its charges are kept with the run.</summary>
        /// <param name="timing">When it forgets how often it fired.</param>
        public static Hook RedButton(RedButtonScript.ButtonCallback onPress, int charges, Timing timing) =>
            new(charm => RedButtonScript.PowerupRegistration_Add(charm, powerup =>
            {
                if (!RedButtonCallback_IdentityCheck(powerup, charm.identifier, log: true))
                    onPress(powerup);
            }, timing, null), RedButtonScript.PowerupRegistration_Remove, charges);

        /// <summary>A press fired at least one charm.</summary>
        public static Hook ButtonFired(RedButtonScript.RedButtonEvent handler) =>
            new(_ => Button.onButtonActivatedSomething += handler, _ => Button.onButtonActivatedSomething -= handler);

        /// <summary>The animation of any charm ends.</summary>
        public static Hook AnimationEnds(PowerupTriggerAnimController.PowerupEvent handler) =>
            new(_ => Animations.OnAnimationEnd_Unresettable += handler, _ => Animations.OnAnimationEnd_Unresettable -= handler);

        /// <summary>Any charm is thrown away, this one included.</summary>
        public static Hook CharmThrownAway(PowerupEvent handler) =>
            new(_ => onThrowAwayStatic += handler, _ => onThrowAwayStatic -= handler);

        private static SlotMachineScript Machine => SlotMachineScript.instance!;

        private static GameplayMaster Run => GameplayMaster.instance!;

        private static RedButtonScript Button => RedButtonScript.instance!;

        private static PowerupTriggerAnimController Animations => PowerupTriggerAnimController.instance!;
    }
}
