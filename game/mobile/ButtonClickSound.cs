namespace Quarnvale;

public sealed class ButtonClickSound : ButtonSoundBase;
