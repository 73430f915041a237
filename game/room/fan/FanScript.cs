namespace Quarnvale;

/// <summary>The fan is always heard; how loud, the player decides.</summary>
public sealed class FanScript : Component
{
    private const string SOUND = "SoundFan";

    protected override void Update()
    {
        if (!Tick.IsGameRunning || !PlatformMaster.IsInitialized())
            return;
        var volume = Math.Min(Music.volumeFade * Data.SettingsData.inst.fanVolume, 1);
        // One round lasts so long that whoever changes its volume would hear nothing of it.
        if (Sound.IsHumming(SOUND))
            Sound.Find(SOUND)!.localVolume = volume;
        else
            Sound.Play3D(SOUND, Transform.Position, Sound.DIST_MEDIUM, volume);
    }
}
