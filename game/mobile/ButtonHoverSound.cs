namespace Quarnvale;

public sealed class ButtonHoverSound : ButtonSoundBase;
