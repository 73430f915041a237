namespace Quarnvale;

/// <summary>The capsules of sounds, or those of music: the ones in use and the free ones.</summary>
internal sealed class AudioCapsules<T> where T : AudioCapsule, new()
{
    /// <summary>The last one freed is the next one used.</summary>
    private readonly List<T> free = [];

    /// <summary>Oldest first.</summary>
    private readonly List<T> playing = [];

    public int Count => playing.Count;

    public T this[int index] => playing[index];

    /// <summary>Puts one into use: the one that was freed last, or a new one.</summary>
    public T Take(SoundClip clip)
    {
        var name = "SOUND: " + clip.Name;
        if (free.FindLast(static capsule => capsule.IsOk) is { } capsule)
        {
            free.Remove(capsule);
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

    /// <summary>The newest one of that name, paused or not or either, even if it has ended.</summary>
    public T? Find(string clipName, bool? paused = null)
    {
        for (var i = playing.Count - 1; i >= 0; i--)
            if (playing[i].Holds(clipName) && playing[i].IsPaused == (paused ?? playing[i].IsPaused))
                return playing[i];
        return null;
    }

    public bool IsPlaying(string clipName, bool orPaused)
    {
        for (var i = playing.Count - 1; i >= 0; i--)
            if (playing[i].Holds(clipName) && (playing[i].IsPaused ? orPaused : playing[i].myAudioSource!.IsPlaying))
                return true;
        return false;
    }

    /// <summary>Every one of that name, or only the newest.</summary>
    public void Stop(string clipName, bool all)
    {
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            if (!playing[i].Holds(clipName))
                continue;
            StopAt(i);
            if (!all)
                return;
        }
    }

    public void StopAll()
    {
        DropDestroyed();
        for (var i = playing.Count - 1; i >= 0; i--)
            StopAt(i);
    }

    /// <summary>Silent and free for the next one.</summary>
    public void StopAt(int index)
    {
        var capsule = playing[index];
        capsule.Silence();
        playing.RemoveAt(index);
        free.Add(capsule);
    }

    /// <summary>What somebody else destroyed is never touched again.</summary>
    public void DropDestroyed()
    {
        playing.RemoveAll(static capsule => !capsule.IsOk);
        free.RemoveAll(static capsule => !capsule.IsOk);
    }

    public void Clear()
    {
        free.Clear();
        playing.Clear();
    }
}
