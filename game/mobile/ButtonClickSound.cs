/*
 * Plays the sound on each click while enabled, without asking CanSound.
 */
namespace Quarnvale;

public sealed class ButtonClickSound : ButtonSoundBase
{
    protected override void OnEnable()
    {
        base.OnEnable();
        _button!.Clicked += PlaySound;
    }

    protected override void OnDisable() => _button!.Clicked -= PlaySound;
}
