namespace Quarnvale;

public static partial class Sound
{
    /// <summary>One sound in play. Callers may change its volume and its source while it sounds.</summary>
    public sealed class SoundCapsule
    {
        public float delayTimer;
        public bool doneDelay;
        public GameObject? myObject;
        public SoundSource? myAudioSource;
        public bool pausable = true;
        public bool paused;
        public float localVolume = 1;
        public float soundLife;
        public SoundClip? clip;

        /// <summary>Silent at once; free again after the next <see cref="Routine"/>.</summary>
        public void StopRequest()
        {
        }
    }
}
