namespace Quarnvale;

/// <summary>Gives the echo of its trigger box to the player's ears. They keep it until they enter another one.</summary>
public sealed class SoundFilterInfluencer : Component
{
    /// <summary>What the room camera began with; the first box to start takes it.</summary>
    public static float reverbDefault;

    public float reverbLevel;

    static SoundFilterInfluencer() => StaticState.OnReset(() => reverbDefault = 0);

    public static void ResetReverb() => CameraGame.firstInstance!.audioReverbFilter!.Level = reverbDefault;

    protected override void Start() => NoteDefault();

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.GameObject.Tag != PlayerScript.TAG)
            return;
        // Whoever begins inside the box enters it before anything starts.
        NoteDefault();
        CameraGame.firstInstance!.audioReverbFilter!.Level = reverbLevel;
    }

    private static void NoteDefault()
    {
        if (reverbDefault == 0)
            reverbDefault = CameraGame.firstInstance!.audioReverbFilter!.Level;
    }
}
