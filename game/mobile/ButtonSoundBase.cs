namespace Quarnvale;

/// <summary>Gives a button of the interface a sound.</summary>
public abstract class ButtonSoundBase : Component
{
    public SoundConfig SoundConfig { get; set; } = SoundConfig.Default;

    public void PlaySound() { }
}
