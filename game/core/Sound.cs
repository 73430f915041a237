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

    /// <summary>Seconds in which a hum fades out while its next round fades in.</summary>
    public const float HUM_OVERLAP = 0.5f;

    public static float volumeFade = 1;

    private static float volumeFadeTo = 1;
    private static float volumeFadeSpeed = 1;

    private static readonly AudioCapsules<SoundCapsule> capsules = new();

    /// <summary>For the next capsule taken into use.</summary>
    private static float tempDelayVar;

    static Sound() => StaticState.OnReset(() =>
    {
        (volumeFade, volumeFadeTo, volumeFadeSpeed, tempDelayVar) = (1, 1, 1, 0);
        capsules.Clear();
    });

    /// <summary>The player's setting.</summary>
    public static float Volume
    {
        get => Data.SettingsData.inst.volumeSound;
        set => Data.SettingsData.inst.volumeSound = value;
    }

    public static float VolumeMain { get => Volume; set => Volume = value; }

    public static void SetVolumeMain(float val) => Volume = val;

    public static float GetVolumeMain() => Volume;

    public static SoundCapsule? Play(string soundName, float vol = 1, float pitch = 1) =>
        _Play(AssetMaster.GetSound(soundName), false, default, DIST_SMALL, SoundSource.RollOff.Linear, vol, pitch, pausable: true);

    /// <summary>Goes on while the game is paused.</summary>
    public static SoundCapsule? Play_Unpausable(string soundName, float vol = 1, float pitch = 1) =>
        _Play(AssetMaster.GetSound(soundName), false, default, DIST_SMALL, SoundSource.RollOff.Linear, vol, pitch, pausable: false);

    public static SoundCapsule? Play3D(
        string soundName,
        Vector3 position,
        float distance3D,
        float vol = 1,
        float pitch = 1,
        SoundSource.RollOff rollOffMode = SoundSource.RollOff.Linear) =>
        _Play(AssetMaster.GetSound(soundName), true, position, distance3D, rollOffMode, vol, pitch, pausable: true);

    public static SoundCapsule? Play3D_Unpausable(
        string soundName,
        Vector3 position,
        float distance3D,
        float vol = 1,
        float pitch = 1,
        SoundSource.RollOff rollOffMode = SoundSource.RollOff.Linear) =>
        _Play(AssetMaster.GetSound(soundName), true, position, distance3D, rollOffMode, vol, pitch, pausable: false);

    public static SoundCapsule? PlayDelayed(string soundName, float delay, float vol = 1, float pitch = 1)
    {
        tempDelayVar = delay;
        return Play(soundName, vol, pitch);
    }

    public static SoundCapsule? PlayDelayed_Unpausable(string soundName, float delay, float vol = 1, float pitch = 1)
    {
        tempDelayVar = delay;
        return Play_Unpausable(soundName, vol, pitch);
    }

    /// <summary>The newest one of that name that waits, plays or is paused.</summary>
    public static SoundCapsule? Find(string clipName) => capsules.Find(clipName);

    public static SoundCapsule? FindUnpaused(string clipName) => capsules.Find(clipName, paused: false);

    public static SoundCapsule? FindPaused(string clipName) => capsules.Find(clipName, paused: true);

    /// <summary>A sound that still waits for its start doesn't play.</summary>
    public static bool IsPlaying(string clipName) => capsules.IsPlaying(clipName, orPaused: false);

    public static bool IsPlayingOrPaused(string clipName) => capsules.IsPlaying(clipName, orPaused: true);

    /// <summary>False once the newest one begins to fade out: whoever wants an endless hum starts its next round now.</summary>
    public static bool IsHumming(string clipName) =>
        Find(clipName) is { } capsule
        && (capsule.paused || (capsule.myAudioSource!.IsPlaying && capsule.myAudioSource.Time < capsule.clip!.Length - HUM_OVERLAP));

    /// <summary>Every sound of that name, or only the newest.</summary>
    public static void Stop(string clipName, bool stopAllSoundsWithSameName = true) => capsules.Stop(clipName, stopAllSoundsWithSameName);

    public static void StopAll() => capsules.StopAll();

    /// <summary>What the player's settings and the fade leave of a sound.</summary>
    public static float GetVolumeFinal(SoundCapsule? capsule) =>
        (capsule?.localVolume ?? 1) * Volume * volumeFade * VOLUME_ADJUST * Data.SettingsData.inst.volumeMaster;

    /// <summary>Moves the fade of everything that plays towards a value, by so much a second.</summary>
    public static void SetVolumeFade(float val, float changeSpeed) => (volumeFadeTo, volumeFadeSpeed) = (val, changeSpeed);

    public static void SetVolumeFadeInstant(float val) => volumeFade = volumeFadeTo = val;

    public static float GetVolumeFade() => volumeFade;

    public static float GetVolumeFadeTarget() => volumeFadeTo;

    public static float GetVolumeFadeChangeSpeed() => volumeFadeSpeed;

    /// <summary>Once a frame, right after the clock.</summary>
    public static void Routine()
    {
        capsules.DropDestroyed();
        volumeFade = Util.MoveTowards(volumeFade, volumeFadeTo, Tick.TimeUnscaled * volumeFadeSpeed);
        for (var i = capsules.Count - 1; i >= 0; i--)
        {
            var capsule = capsules[i];
            capsule.myAudioSource!.Volume = GetVolumeFinal(capsule);
            Move(capsule);
            if (!capsule.myAudioSource.IsPlaying && !capsule.paused && capsule.soundLife <= 0)
                capsules.StopAt(i);
        }
    }

    /// <summary>Nothing counts down while the game's pause holds it, nor in the frame that lets it go.</summary>
    private static void Move(SoundCapsule capsule)
    {
        if (Tick.Paused && capsule.pausable)
        {
            if (!capsule.paused)
                capsule.myAudioSource!.Pause();
            capsule.paused = true;
        }
        else if (capsule.paused)
        {
            capsule.paused = false;
            capsule.myAudioSource!.UnPause();
        }
        else if (capsule.delayTimer > 0)
        {
            capsule.delayTimer -= Tick.Time;
            if (capsule.delayTimer > 0 || capsule.doneDelay)
                return;
            capsule.doneDelay = true;
            capsule.myAudioSource!.Play();
        }
        else
        {
            capsule.soundLife -= Tick.Time;
        }
    }

    private static SoundCapsule? _Play(
        SoundClip? clip,
        bool is3D,
        Vector3 position,
        float distance3D,
        SoundSource.RollOff rollOffMode,
        float vol,
        float pitch,
        bool pausable)
    {
        if (clip is null)
        {
            tempDelayVar = 0;
            return null;
        }
        var capsule = GetSoundCapsule(clip);
        var source = capsule.myAudioSource!;
        capsule.localVolume = vol;
        capsule.Place(is3D, position, distance3D, rollOffMode);
        source.Volume = GetVolumeFinal(capsule);
        source.Pitch = pitch;
        (capsule.paused, capsule.pausable) = (false, pausable);
        (capsule.clip, capsule.soundLife) = (clip, clip.Length + 1);
        if (capsule.delayTimer <= 0)
            source.Play();
        return capsule;
    }

    private static SoundCapsule GetSoundCapsule(SoundClip clip)
    {
        var capsule = capsules.Take(clip);
        (capsule.delayTimer, capsule.doneDelay, tempDelayVar) = (tempDelayVar, tempDelayVar <= 0, 0);
        return capsule;
    }
}
