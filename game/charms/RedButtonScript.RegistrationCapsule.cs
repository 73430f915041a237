namespace Quarnvale;

public sealed partial class RedButtonScript
{
    /// <summary>One charm's registration. Used again for others when its charm leaves.</summary>
    public sealed class RegistrationCapsule
    {
        public PowerupScript? powerup;
        public ButtonCallback? onPressed;
        public ButtonCallback? onReset;
        public Timing timing = Timing.undefined;

        /// <summary>Higher for whoever registered later.</summary>
        public int number;

        public bool IsDamaged => !powerup.Exists() || onPressed is null || timing is Timing.undefined or Timing.count;

        /// <summary>When a charm forgets how often it fired; without a timing after each spin, round and deadline.</summary>
        public enum Timing
        {
            undefined = -1,
            noTiming = 0,
            perSpin = 1,
            perRound = 2,
            perDeadline = 3,
            count = 4,
        }
    }
}
