/*
 * Listens to GotSelected while enabled; PlayWhenDue stays silent when CanSound is false or player
 * 0 last used the mouse.
 */
namespace Quarnvale;

/// <summary>For keys and gamepads: a mouse hovers.</summary>
public sealed class ButtonSelectSound : ButtonSoundBase
{
    protected override void OnEnable()
    {
        base.OnEnable();
        _button!.GotSelected += PlayWhenDue;
    }

    protected override void OnDisable() => _button!.GotSelected -= PlayWhenDue;

    private void PlayWhenDue()
    {
        if (CanSound && Controls.GetPlayerByIndex(0)!.lastInputKindUsed != Controls.InputKind.Mouse)
            PlaySound();
    }
}
