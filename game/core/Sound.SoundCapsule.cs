namespace Quarnvale;

public static partial class Sound
{
    /// <summary>One sound in play. Callers may change its volume and its source while it sounds.</summary>
    public sealed class SoundCapsule : AudioCapsule
    {
        /// <summary>Seconds until it starts.</summary>
        public float delayTimer;

        public bool doneDelay;
        public bool pausable = true;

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
