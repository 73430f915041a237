namespace Quarnvale;

/// <summary>Plays a sound when the player walks into its trigger box.</summary>
public sealed class SoundAreaPlayer : Component
{
    public SoundClip? clip;
    public Vector3 soundOffset;
    public float distance = 50;
    public float pitchVariance;
    public bool playOnce;
    public bool playedOnce;
}
