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

    /// <summary>The one that was freed last, or a new one.</summary>
    internal static T Take<T>(List<T> pool, List<T> playing, SoundClip clip) where T : AudioCapsule, new()
    {
        var name = "SOUND: " + clip.Name;
        if (pool.FindLast(static free => free.IsOk) is { } capsule)
        {
            pool.Remove(capsule);
            capsule.myObject!.Name = name;
            capsule.myObject.SetActive(true);
        }
        else
        {
            capsule = new() { myObject = new(name), myAudioSource = new() };
            capsule.myObject.Add(capsule.myAudioSource);
            Master.instance!.audioHolderTr!.Hang(capsule.myObject);
        }
        capsule.myAudioSource!.Clip = clip;
        playing.Add(capsule);
        return capsule;
    }

    /// <summary>Silent and free for the next one.</summary>
    internal static void Free<T>(List<T> pool, List<T> playing, int index) where T : AudioCapsule
    {
        var capsule = playing[index];
        capsule.myAudioSource!.Stop();
        capsule.paused = false;
        capsule.myObject!.SetActive(false);
        pool.Add(capsule);
        playing.RemoveAt(index);
    }

    internal static void DropDestroyed<T>(List<T> capsules) where T : AudioCapsule => capsules.RemoveAll(static capsule => !capsule.IsOk);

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
