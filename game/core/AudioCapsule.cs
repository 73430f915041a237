namespace Quarnvale;

/// <summary>
/// What sounds and tracks have in common: an object with a source under the game's root. It lasts as long as the game, and is
/// taken into use again and again.
/// </summary>
public abstract class AudioCapsule
{
    public GameObject? myObject;
    public SoundSource? myAudioSource;

    /// <summary>Held by the game's pause.</summary>
    public bool paused;

    public float localVolume = 1;

    /// <summary>Nobody else destroyed its object or its source.</summary>
    internal bool IsOk => myObject.Exists() && myAudioSource.Exists();

    internal bool Holds(string clipName) => IsOk && myAudioSource!.Clip?.Name == clipName;

    /// <summary>By the game, or by whoever played it.</summary>
    internal virtual bool IsPaused => paused;

    internal virtual void Silence()
    {
        myAudioSource!.Stop();
        paused = false;
        myObject!.SetActive(false);
    }

    /// <summary>Only what sounds in the room has a place; the rest keeps the settings of its last one unused.</summary>
    internal void Place(bool is3D, Vector3 position, float distance3D, SoundSource.RollOff rollOffMode)
    {
        myAudioSource!.SpatialBlend = is3D ? 1 : 0;
        if (!is3D)
            return;
        myAudioSource.Rolloff = rollOffMode;
        (myAudioSource.MinDistance, myAudioSource.MaxDistance) = (0, distance3D);
        myObject!.Transform.Position = position;
    }
}
