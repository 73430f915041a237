namespace Quarnvale;

/// <summary>Gives the echo of its trigger box to the player's ears.</summary>
public sealed class SoundFilterInfluencer : Component
{
    public static float reverbDefault;

    public float reverbLevel;

    static SoundFilterInfluencer() => StaticState.OnReset(() => reverbDefault = 0);

    public static void ResetReverb() { }
}
