namespace Quarnvale.Engine;

/// <summary>
/// Plays one clip at a time. Whether it still plays follows from the clip's length, its pitch and the game clock, never from
/// the device. Switching it or its object off stops it.
/// </summary>
public sealed class SoundSource : Component
{
    /// <summary>Within this distance a logarithmic sound has its full volume, even if <see cref="MinDistance"/> is less.</summary>
    private const float NearestDistance = 1;

    private SoundClip? clip;

    /// <summary>The take that sounds now; a pause doesn't change it.</summary>
    private SoundClip? take;

    private double time;
    private State state;
    private bool hasBegun;
    private Mixer? mixer;
    private int voice;

    public enum RollOff
    {
        Linear,
        Logarithmic,
    }

    private enum State
    {
        Stopped,
        Playing,
        Paused,
    }

    /// <summary>A new clip stops the old one.</summary>
    public SoundClip? Clip
    {
        get => clip;
        set
        {
            if (clip != value)
                Stop();
            clip = value;
        }
    }

    public float Volume { get; set; } = 1;

    /// <summary>Speed and height together; 2 is an octave up and lasts half as long.</summary>
    public float Pitch { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>0: the same everywhere; 1: fades with the distance from the listener. No panning.</summary>
    public float SpatialBlend { get; set; }

    public RollOff Rolloff { get; set; } = RollOff.Logarithmic;

    /// <summary>Full volume up to here.</summary>
    public float MinDistance { get; set; } = 1;

    /// <summary>Linear sounds are silent from here on; logarithmic ones don't fade further.</summary>
    public float MaxDistance { get; set; } = 500;

    /// <summary>False while paused.</summary>
    public bool IsPlaying => state == State.Playing;

    /// <summary>Seconds of the clip that have sounded. Setting it jumps there.</summary>
    public float Time
    {
        get => (float)time;
        set
        {
            time = Math.Clamp(value, 0, clip?.Length ?? 0);
            Silence();
        }
    }

    internal bool IsSounding => state != State.Stopped;

    /// <summary>From the beginning, whatever it did before. Heard from the end of this frame on.</summary>
    public void Play()
    {
        Stop();
        if (clip is not { Frames: > 0 } || !IsActiveAndEnabled)
            return;
        (state, hasBegun, take) = (State.Playing, false, clip.NextTake());
        Audio.Add(this);
    }

    public void Stop()
    {
        Silence();
        (state, time) = (State.Stopped, 0);
    }

    public void Pause()
    {
        if (state != State.Playing)
            return;
        state = State.Paused;
        Silence();
    }

    /// <summary>Does nothing on a source that isn't paused.</summary>
    public void UnPause()
    {
        if (state == State.Paused)
            state = State.Playing;
    }

    internal void Advance(double seconds)
    {
        if (state != State.Playing || !hasBegun)
            return;
        time += seconds * Math.Max(0, Pitch);
        if (time < clip!.Length)
            return;
        if (Loop)
        {
            time %= clip.Length;
            return;
        }
        // The device may be a little behind: what is left of the sound is still heard.
        mixer?.Release(voice);
        mixer = null;
        (state, time) = (State.Stopped, 0);
    }

    /// <summary>At the end of a frame; from here on time counts.</summary>
    internal void Present(Mixer? present)
    {
        if (state != State.Playing)
            return;
        hasBegun = true;
        if (present is null)
            return;
        if (mixer != present)
        {
            Silence();
            mixer = present;
            voice = present.Start(take!, time, HeardVolume(), Pitch, Loop);
            return;
        }
        present.Set(voice, HeardVolume(), Pitch, Loop);
    }

    protected override void OnDisable() => Stop();

    private void Silence()
    {
        mixer?.Stop(voice);
        mixer = null;
    }

    private float HeardVolume() => Volume * (1 - SpatialBlend * (1 - Nearness()));

    private float Nearness()
    {
        if (SpatialBlend <= 0 || Audio.Listener is not { } ear)
            return 1;
        var distance = Vector3.Distance(ear.Transform.Position, Transform.Position);
        if (Rolloff == RollOff.Linear)
            return distance <= MinDistance ? 1 : Math.Clamp((MaxDistance - distance) / (MaxDistance - MinDistance), 0, 1);
        var nearest = Math.Max(MinDistance, NearestDistance);
        return nearest / Math.Clamp(distance, nearest, Math.Max(nearest, MaxDistance));
    }
}
