namespace Quarnvale;

public static partial class Music
{
    /// <summary>One track in play, until somebody stops it.</summary>
    public sealed class MusicCapsule
    {
        public GameObject? myObject;

        /// <summary>Callers turn its looping off for tracks that end.</summary>
        public SoundSource? myAudioSource;

        public bool pausableByMusicSystem = true;

        /// <summary>Held by the game's pause.</summary>
        public bool paused;

        /// <summary>Held by whoever called <see cref="Pause(MusicCapsule)"/>. It sounds only when neither holds it.</summary>
        public bool pausedLocally;

        public float localVolume = 1;
    }
}
