namespace Quarnvale;

/// <summary>Gives a button of the interface a sound.</summary>
public abstract class ButtonSoundBase : Component
{
    public PushButton? _button;

    private long _enabledFrame;

    public SoundConfig SoundConfig { get; set; } = SoundConfig.Default;

    /// <summary>Whatever happens to a button as it appears makes no sound.</summary>
    protected bool CanSound => _button!.IsInteractable && Clock.Frame > _enabledFrame;

    public void PlaySound()
    {
        if (SoundConfig.Clip is { } clip)
            Sound.Play(clip.Name, SoundConfig.Volume, 1);
    }

    protected override void Awake() => _button ??= GameObject.GetInParents<PushButton>();

    protected override void OnEnable() => _enabledFrame = Clock.Frame;
}
