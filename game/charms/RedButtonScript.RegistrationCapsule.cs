namespace Quarnvale;

public sealed partial class RedButtonScript
{
    public sealed class RegistrationCapsule
    {
        public PowerupScript? powerup;
        public ButtonCallback? onPressed;
        public ButtonCallback? onReset;
        public Timing timing = Timing.undefined;

        /// <summary>After what a charm forgets how often it fired.</summary>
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
