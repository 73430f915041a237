namespace Quarnvale;

/// <summary>Swallows charms that are thrown away.</summary>
public sealed class TrashBinScript : Component
{
    public static TrashBinScript? instance;

    public BounceScript? bounceScript;

    static TrashBinScript() => StaticState.OnReset(() => instance = null);

    public static void TrashAnimation(bool playSound) { }

    protected override void Awake() => instance = this;
}
