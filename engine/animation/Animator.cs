namespace Quarnvale.Engine;

/// <summary>Plays clips by name or by trigger.</summary>
public sealed class Animator : Component
{
    public float Speed { get; set; } = 1;

    /// <summary>Goes on where it was after its object was hidden, instead of from the default clip.</summary>
    public bool KeepStateWhileDisabled { get; set; }

    /// <summary>Empty before the first clip.</summary>
    public string CurrentClip { get; private set; } = "";

    /// <summary>0 at the clip's begin, 1 at its end; grows past 1 on clips that loop.</summary>
    public float NormalizedTime { get; private set; }

    /// <summary>Adds a clip; the first one added is the default, which plays from the start unless it has no length.</summary>
    public Animator Add(AnimationClip clip) => this;

    /// <summary>Plays a clip when the trigger is pulled.</summary>
    public Animator OnTrigger(string trigger, string clip) => this;

    /// <summary>Plays a clip when the number is set to that value.</summary>
    public Animator OnInteger(string name, int value, string clip) => this;

    public void Play(string clip, float normalizedTime = 0)
    {
    }

    public void SetTrigger(string trigger)
    {
    }

    public void SetInteger(string name, int value)
    {
    }

    /// <summary>Moves on at once; 0 puts the pose in place within this frame.</summary>
    public void Advance(float seconds)
    {
    }
}
