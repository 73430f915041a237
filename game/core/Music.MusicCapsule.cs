namespace Quarnvale;

public static partial class Music
{
    /// <summary>One track in play, until somebody stops it.</summary>
    public sealed class MusicCapsule : AudioCapsule
    {
        public bool pausableByMusicSystem = true;

        /// <summary>Held by whoever called <see cref="Pause(MusicCapsule)"/>. It sounds only when neither holds it.</summary>
        public bool pausedLocally;

        internal override bool IsPaused => paused || pausedLocally;

        internal override void Silence()
        {
            pausedLocally = false;
            base.Silence();
        }
    }
}
