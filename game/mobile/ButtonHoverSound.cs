/*
 * Plays the sound as the pointer enters, unless CanSound refuses: a button not interactable, or
 * just enabled in this frame.
 */
namespace Quarnvale;

public sealed class ButtonHoverSound : ButtonSoundBase
{
    protected override void OnEnable()
    {
        base.OnEnable();
        _button!.PointerEntered += PlayWhenDue;
    }

    protected override void OnDisable() => _button!.PointerEntered -= PlayWhenDue;

    private void PlayWhenDue()
    {
        if (CanSound)
            PlaySound();
    }
}
