namespace Quarnvale;

/// <summary>Plays sounds by name, everywhere alike or at a place in the room.</summary>
public static partial class Sound
{
    // How far a sound at a place is heard.
    public const float DIST_SMALLEST_FOR_REAL = 3;
    public const float DIST_SMALLEST = 5;
    public const float DIST_SMALL = 10;
    public const float DIST_MEDIUM = 20;
    public const float DIST_HIGH = 30;

    public const float VOLUME_ADJUST = 0.75f;

    public static float volumeFade = 1;

    private static float volumeFadeTo = 1;
    private static float volumeFadeSpeed = 1;

    static Sound() => StaticState.OnReset(() => (volumeFade, volumeFadeTo, volumeFadeSpeed, Volume) = (1, 1, 1, 0.5f));

    /// <summary>The player's setting.</summary>
    public static float Volume { get; set; } = 0.5f;

    public static float VolumeMain { get => Volume; set => Volume = value; }

    public static SoundCapsule? Play(string soundName, float vol = 1, float pitch = 1) => null;

    /// <summary>Goes on while the game is paused.</summary>
    public static SoundCapsule? Play_Unpausable(string soundName, float vol = 1, float pitch = 1) => null;

    public static SoundCapsule? Play3D(
        string soundName,
        Vector3 position,
        float distance3D,
        float vol = 1,
        float pitch = 1,
        SoundSource.RollOff rollOffMode = SoundSource.RollOff.Linear) => null;

    public static SoundCapsule? Play3D_Unpausable(
        string soundName,
        Vector3 position,
        float distance3D,
        float vol = 1,
        float pitch = 1,
        SoundSource.RollOff rollOffMode = SoundSource.RollOff.Linear) => null;

    public static SoundCapsule? PlayDelayed(string soundName, float delay, float vol = 1, float pitch = 1) => null;

    public static SoundCapsule? PlayDelayed_Unpausable(string soundName, float delay, float vol = 1, float pitch = 1) => null;

    public static SoundCapsule? Find(string clipName) => null;

    public static SoundCapsule? FindUnpaused(string clipName) => null;

    public static SoundCapsule? FindPaused(string clipName) => null;

    public static bool IsPlaying(string clipName) => false;

    public static bool IsPlayingOrPaused(string clipName) => false;

    public static void Stop(string clipName, bool stopAllSoundsWithSameName = true)
    {
    }

    public static void StopAll()
    {
    }

    public static float GetVolumeFinal(SoundCapsule? capsule) => 0;

    public static void SetVolumeMain(float val) => Volume = val;

    public static float GetVolumeMain() => Volume;

    /// <summary>Moves the fade of everything that plays towards a value, by so much a second.</summary>
    public static void SetVolumeFade(float val, float changeSpeed) => (volumeFadeTo, volumeFadeSpeed) = (val, changeSpeed);

    public static void SetVolumeFadeInstant(float val) => volumeFade = volumeFadeTo = val;

    public static float GetVolumeFade() => volumeFade;

    public static float GetVolumeFadeTarget() => volumeFadeTo;

    public static float GetVolumeFadeChangeSpeed() => volumeFadeSpeed;

    /// <summary>Once a frame, right after the clock.</summary>
    public static void Routine()
    {
    }
}
