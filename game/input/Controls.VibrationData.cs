/*
 * Holds the two motor levels of one player and lowers them step by step through Fade, each with
 * its own speed but a common multiplier.
 */
namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>How strongly a player's gamepad shakes, and how fast that fades.</summary>
    public sealed class VibrationData(PlayerExt player)
    {
        public PlayerExt myPlayer = player;
        public float motorLevelLeft;
        public float motorLevelRight;
        public float decaySpeedLeft = VIBRATION_DECAY_SPEED_DEFAULT;
        public float decaySpeedRight = VIBRATION_DECAY_SPEED_DEFAULT;
        public float decaySpeedMult = 1;
        public bool pausable = true;

        internal void Fade(float seconds)
        {
            // At speed 4, multiplier 1 and 0.016 seconds the step is 0.064, so 0.25 becomes 0.186.
            motorLevelLeft = Util.MoveTowards(motorLevelLeft, 0, decaySpeedLeft * decaySpeedMult * seconds);
            motorLevelRight = Util.MoveTowards(motorLevelRight, 0, decaySpeedRight * decaySpeedMult * seconds);
        }
    }
}
