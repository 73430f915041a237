namespace Quarnvale;

/// <summary>Plays a sound when the player walks into its trigger box.</summary>
public sealed class SoundAreaPlayer : Component
{
    public SoundClip? clip;

    /// <summary>From the box to where the sound comes from.</summary>
    public Vector3 soundOffset;

    public float distance = 50;
    public float pitchVariance;
    public bool playOnce;
    public bool playedOnce;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.GameObject.Tag != PlayerScript.TAG || (playOnce && playedOnce) || Sound.IsPlaying(clip!.Name))
            return;
        playedOnce = true;
        Sound.Play3D(clip.Name, Transform.Position + soundOffset, distance, 1, 1 + Chance.Range(-pitchVariance, pitchVariance) / 2);
    }
}
