namespace Quarnvale.Engine;

/// <summary>The ear: the newest enabled one counts.</summary>
public sealed class SoundListener : Component;
