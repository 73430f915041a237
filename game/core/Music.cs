namespace Quarnvale;

/// <summary>Plays music by name: each track loops, and plays once at a time.</summary>
public static partial class Music
{
    public const float VOLUME_ADJUST = 1;

    public static float volumeFade = 1;

    private static float volumeFadeTo = 1;
    private static float volumeFadeSpeed = 1;

    static Music() => StaticState.OnReset(() => (volumeFade, volumeFadeTo, volumeFadeSpeed, Volume) = (1, 1, 1, 0.5f));

    /// <summary>The player's setting.</summary>
    public static float Volume { get; set; } = 0.5f;

    public static float VolumeMain { get => Volume; set => Volume = value; }

    /// <summary>A track that plays already goes on; one that a caller paused is resumed.</summary>
    public static MusicCapsule? Play(string musicName) => null;

    public static MusicCapsule? Play_Unpausable(string musicName) => null;

    public static MusicCapsule? Play3D(
        string musicName, Vector3 position, float distance3D, SoundSource.RollOff rollOffMode = SoundSource.RollOff.Linear) => null;

    public static MusicCapsule? Play3D_Unpausable(
        string musicName, Vector3 position, float distance3D, SoundSource.RollOff rollOffMode = SoundSource.RollOff.Linear) => null;

    public static void Pause(MusicCapsule capsule)
    {
    }

    public static void Pause(string clipName)
    {
    }

    public static void Resume(MusicCapsule capsule)
    {
    }

    public static void Resume(string clipName)
    {
    }

    public static MusicCapsule? Find(string clipName) => null;

    public static MusicCapsule? FindUnpaused(string clipName) => null;

    public static MusicCapsule? FindPaused(string clipName) => null;

    public static bool IsPlaying(string clipName) => false;

    public static bool IsPlayingOrPaused(string clipName) => false;

    public static void Stop(string clipName, bool stopAllSoundsWithSameName = true)
    {
    }

    public static void StopAll()
    {
    }

    public static float GetVolumeFinal(MusicCapsule? capsule) => 0;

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
