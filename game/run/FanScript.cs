namespace Quarnvale;

/// <summary>The fan is always heard; how loud, the player decides.</summary>
public sealed class FanScript : Component
{
    private const string SOUND = "SoundFan";

    protected override void Update()
    {
        if (!Tick.IsGameRunning || !PlatformMaster.IsInitialized() || Sound.IsPlaying(SOUND))
            return;
        var volume = Math.Min(Music.volumeFade * Data.SettingsData.inst.fanVolume, 1);
        Sound.Play3D(SOUND, Transform.Position, Sound.DIST_MEDIUM, volume);
    }
}
