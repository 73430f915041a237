namespace Quarnvale;

public sealed class ButtonSelectSound : ButtonSoundBase;
