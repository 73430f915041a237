namespace Quarnvale.Engine;

/// <summary>The ear: the newest enabled one counts.</summary>
public sealed class SoundListener : Component
{
    protected override void OnEnable() => Audio.Add(this);

    protected override void OnDisable() => Audio.Remove(this);
}
