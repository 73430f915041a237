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
        public bool paused;
        public bool pausedLocally;
        public float localVolume = 1;
    }
}
