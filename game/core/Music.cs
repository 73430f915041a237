namespace Quarnvale;

/// <summary>Plays music by name: each track loops, and plays once at a time.</summary>
public static partial class Music
{
    public const float VOLUME_ADJUST = 1;

    public static float volumeFade = 1;

    private const float pitch = 1;

    private static float volumeFadeTo = 1;
    private static float volumeFadeSpeed = 1;

    private static readonly AudioCapsules<MusicCapsule> capsules = new();

    static Music() => StaticState.OnReset(() =>
    {
        (volumeFade, volumeFadeTo, volumeFadeSpeed) = (1, 1, 1);
        capsules.Clear();
    });

    /// <summary>The player's setting.</summary>
    public static float Volume
    {
        get => Data.SettingsData.inst.volumeMusic;
        set => Data.SettingsData.inst.volumeMusic = value;
    }

    public static float VolumeMain { get => Volume; set => Volume = value; }

    public static void SetVolumeMain(float val) => Volume = val;

    public static float GetVolumeMain() => Volume;

    /// <summary>A track in use goes on as it is, and is not started again even if it has ended; one that a caller paused is resumed.</summary>
    public static MusicCapsule? Play(string musicName) =>
        _Play(AssetMaster.GetMusic(musicName), false, default, Sound.DIST_SMALL, SoundSource.RollOff.Linear, pausable: true);

    /// <summary>Goes on while the game is paused.</summary>
    public static MusicCapsule? Play_Unpausable(string musicName) =>
        _Play(AssetMaster.GetMusic(musicName), false, default, Sound.DIST_SMALL, SoundSource.RollOff.Linear, pausable: false);

    /// <summary>It ends with the track.</summary>
    public static void PlayOnce(string musicName)
    {
        if (Play(musicName) is { } music)
            music.myAudioSource!.Loop = false;
    }

    /// <summary>All music begins silent with it, and is as loud as ever after four seconds.</summary>
    public static void PlayOutOfSilence(string musicName)
    {
        // First the silence: a track's first frame is as loud as it was started.
        SetVolumeFadeInstant(0);
        SetVolumeFade(1, changeSpeed: 0.25f);
        Play(musicName);
    }

    public static MusicCapsule? Play3D(
        string musicName, Vector3 position, float distance3D, SoundSource.RollOff rollOffMode = SoundSource.RollOff.Linear) =>
        _Play(AssetMaster.GetMusic(musicName), true, position, distance3D, rollOffMode, pausable: true);

    public static MusicCapsule? Play3D_Unpausable(
        string musicName, Vector3 position, float distance3D, SoundSource.RollOff rollOffMode = SoundSource.RollOff.Linear) =>
        _Play(AssetMaster.GetMusic(musicName), true, position, distance3D, rollOffMode, pausable: false);

    public static void Pause(MusicCapsule capsule)
    {
        capsule.pausedLocally = true;
        capsule.myAudioSource!.Pause();
    }

    public static void Pause(string clipName)
    {
        if (Find(clipName) is { } capsule)
            Pause(capsule);
    }

    /// <summary>While the game's pause holds it, it sounds again when that ends.</summary>
    public static void Resume(MusicCapsule capsule)
    {
        capsule.pausedLocally = false;
        if (!capsule.paused)
            capsule.myAudioSource!.UnPause();
    }

    public static void Resume(string clipName)
    {
        if (Find(clipName) is { } capsule)
            Resume(capsule);
    }

    /// <summary>The newest one of that name, paused or not, even if it has ended.</summary>
    public static MusicCapsule? Find(string clipName) => capsules.Find(clipName);

    public static MusicCapsule? FindUnpaused(string clipName) => capsules.Find(clipName, paused: false);

    public static MusicCapsule? FindPaused(string clipName) => capsules.Find(clipName, paused: true);

    public static bool IsPlaying(string clipName) => capsules.IsPlaying(clipName, orPaused: false);

    public static bool IsPlayingOrPaused(string clipName) => capsules.IsPlaying(clipName, orPaused: true);

    public static void Stop(string clipName, bool stopAllSoundsWithSameName = true) => capsules.Stop(clipName, stopAllSoundsWithSameName);

    public static void StopAll() => capsules.StopAll();

    /// <summary>What the player's settings and the fade leave of a track.</summary>
    public static float GetVolumeFinal(MusicCapsule? capsule) =>
        (capsule?.localVolume ?? 1) * Volume * volumeFade * VOLUME_ADJUST * Data.SettingsData.inst.volumeMaster;

    /// <summary>Moves the fade of everything that plays towards a value, by so much a second.</summary>
    public static void SetVolumeFade(float val, float changeSpeed) => (volumeFadeTo, volumeFadeSpeed) = (val, changeSpeed);

    public static void SetVolumeFadeInstant(float val) => volumeFade = volumeFadeTo = val;

    public static float GetVolumeFade() => volumeFade;

    public static float GetVolumeFadeTarget() => volumeFadeTo;

    public static float GetVolumeFadeChangeSpeed() => volumeFadeSpeed;

    /// <summary>Once a frame, right after <see cref="Sound.Routine"/>.</summary>
    public static void Routine()
    {
        capsules.DropDestroyed();
        volumeFade = Util.MoveTowards(volumeFade, volumeFadeTo, Tick.TimeUnscaled * volumeFadeSpeed);
        for (var i = capsules.Count - 1; i >= 0; i--)
        {
            var capsule = capsules[i];
            (capsule.myAudioSource!.Volume, capsule.myAudioSource.Pitch) = (GetVolumeFinal(capsule), pitch);
            if (!Tick.Paused)
                _ResumeMusic_BySystem(capsule);
            else if (capsule is { pausableByMusicSystem: true, paused: false })
            {
                capsule.paused = true;
                capsule.myAudioSource.Pause();
            }
        }
    }

    private static void _ResumeMusic_BySystem(MusicCapsule capsule)
    {
        if (!capsule.paused || capsule.pausedLocally)
            return;
        capsule.paused = false;
        capsule.myAudioSource!.UnPause();
    }

    private static MusicCapsule? _Play(
        SoundClip? clip, bool is3D, Vector3 position, float distance3D, SoundSource.RollOff rollOffMode, bool pausable)
    {
        if (clip is null)
            return null;
        if (Find(clip.Name) is { } present)
        {
            if (present.pausedLocally)
                Resume(present);
            return present;
        }
        var capsule = capsules.Take(clip);
        var source = capsule.myAudioSource!;
        capsule.localVolume = 1;
        capsule.Place(is3D, position, distance3D, rollOffMode);
        source.Volume = GetVolumeFinal(capsule);
        source.Pitch = pitch;
        source.Loop = true;
        capsule.pausableByMusicSystem = pausable;
        source.Play();
        return capsule;
    }
}
