namespace Quarnvale.Engine;

/// <summary>Plays one clip at a time, by name, by trigger or by number.</summary>
public sealed class Animator : Component
{
    private readonly List<AnimationClip> clips = [];
    private readonly Dictionary<string, string> triggers = [];
    private readonly Dictionary<(string Name, int Value), string> choices = [];
    private readonly Dictionary<string, int> integers = [];
    private AnimationClip? current;
    private float time;
    private int rounds;
    private int nextEvent;
    private int plays;
    private bool isAtRest;
    private bool wasAskedWhileOff;

    /// <summary>0 holds the pose.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Goes on where it was after its object was hidden, instead of from the default clip.</summary>
    public bool KeepStateWhileDisabled { get; set; }

    /// <summary>Empty before the first clip.</summary>
    public string CurrentClip => current?.Name ?? "";

    /// <summary>0 at the clip's begin, 1 at its end; grows past 1 on clips that loop.</summary>
    public float NormalizedTime => current is null ? 0 : rounds + (current.Length > 0 ? time / current.Length : 1);

    /// <summary>Adds a clip. The first one added is the default: it plays from the start, and whenever the object is shown anew.</summary>
    public Animator Add(AnimationClip clip)
    {
        clips.Add(clip);
        if (clips.Count == 1 && IsActiveAndEnabled)
            Play(clip.Name);
        return this;
    }

    /// <summary>Plays a clip when the trigger is pulled.</summary>
    public Animator OnTrigger(string trigger, string clip)
    {
        triggers[trigger] = clip;
        return this;
    }

    /// <summary>Plays a clip when the number changes to that value.</summary>
    public Animator OnInteger(string name, int value, string clip)
    {
        choices[(name, value)] = clip;
        return this;
    }

    /// <summary>From the given time on, even if the clip plays already. The pose follows at the end of the frame.</summary>
    public void Play(string clip, float normalizedTime = 0)
    {
        if (Find(clip) is not { } found)
        {
            Log.Warning($"Animator of {GameObject.Path}: there is no clip {clip}.");
            return;
        }
        current = found;
        (rounds, isAtRest) = (0, false);
        time = Math.Clamp(normalizedTime, 0, 1) * found.Length;
        nextEvent = 0;
        while (nextEvent < found.Events.Length && found.Events[nextEvent].Time < time)
            nextEvent++;
        plays++;
        wasAskedWhileOff = !IsActiveAndEnabled;
    }

    public void SetTrigger(string trigger)
    {
        if (triggers.TryGetValue(trigger, out var clip))
            Play(clip);
        else
            Log.Warning($"Animator of {GameObject.Path}: there is no trigger {trigger}.");
    }

    public void SetInteger(string name, int value)
    {
        if (integers.TryGetValue(name, out var present) && present == value)
            return;
        integers[name] = value;
        if (choices.TryGetValue((name, value), out var clip))
            Play(clip);
    }

    /// <summary>Moves on at once; 0 puts the pose in place within this frame.</summary>
    public void Advance(float seconds)
    {
        if (current is not { } clip || isAtRest)
            return;
        time += Math.Max(0, seconds);
        try
        {
            var play = plays;
            while (clip.Loop && clip.Length > 0 && time >= clip.Length)
            {
                if (!CallEvents(clip, clip.Length, play))
                    return;
                time -= clip.Length;
                rounds++;
                nextEvent = 0;
            }
            if (time >= clip.Length)
                (time, isAtRest) = (clip.Length, true);
            clip.Pose(GameObject, time);
            CallEvents(clip, time, play);
        }
        catch (Exception exception)
        {
            Log.Exception($"Clip {clip.Name} of {GameObject.Path}", exception);
        }
    }

    /// <summary>The clips of another animator, and the place where it stands.</summary>
    internal void TakeOver(Animator other)
    {
        clips.AddRange(other.clips);
        foreach (var (trigger, clip) in other.triggers)
            triggers[trigger] = clip;
        foreach (var (choice, clip) in other.choices)
            choices[choice] = clip;
        foreach (var (name, value) in other.integers)
            integers[name] = value;
        (current, time, rounds, nextEvent, isAtRest) = (other.current, other.time, other.rounds, other.nextEvent, other.isAtRest);
        wasAskedWhileOff = current is not null;
    }

    protected override void OnEnable()
    {
        Motion.Animators.Add(this);
        if (clips.Count > 0 && !wasAskedWhileOff && (current is null || !KeepStateWhileDisabled))
            Play(clips[0].Name);
        wasAskedWhileOff = false;
    }

    protected override void OnDisable() => Motion.Animators.Remove(this);

    /// <summary>False when one of them started another clip or ended this animator.</summary>
    private bool CallEvents(AnimationClip clip, float upTo, int play)
    {
        while (nextEvent < clip.Events.Length && clip.Events[nextEvent].Time <= upTo)
        {
            var call = clip.Events[nextEvent++].Call;
            try
            {
                call(GameObject);
            }
            catch (Exception exception)
            {
                // Somebody may wait for those that come after it.
                Log.Exception($"Clip {clip.Name} of {GameObject.Path}", exception);
            }
            if (plays != play || !this.Exists())
                return false;
        }
        return true;
    }

    private AnimationClip? Find(string name)
    {
        for (var i = 0; i < clips.Count; i++)
            if (clips[i].Name == name)
                return clips[i];
        return null;
    }
}
