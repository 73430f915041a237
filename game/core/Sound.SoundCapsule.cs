namespace Quarnvale;

public static partial class Sound
{
    /// <summary>One sound in play. Callers may change its volume and its source while it sounds.</summary>
    public sealed class SoundCapsule
    {
        /// <summary>Seconds until it starts.</summary>
        public float delayTimer;

        public bool doneDelay;
        public GameObject? myObject;
        public SoundSource? myAudioSource;
        public bool pausable = true;

        /// <summary>Held by the game's pause.</summary>
        public bool paused;

        public float localVolume = 1;

        /// <summary>Seconds that it stays in use at least.</summary>
        public float soundLife;

        public SoundClip? clip;

        /// <summary>Silent at once; free again after the next <see cref="Routine"/>.</summary>
        public void StopRequest()
        {
            if (myAudioSource.Exists())
                myAudioSource.Stop();
            paused = false;
            (delayTimer, soundLife) = (0, 0);
        }
    }
}
