namespace Quarnvale;

/// <summary>Says that the game was modified.</summary>
public sealed class IsModdedScreenScript : Component
{
    public static IsModdedScreenScript? instance;

    static IsModdedScreenScript() => StaticState.OnReset(() => instance = null);

    public static void UpdateState() { }
    public bool IsEnabled() => false;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
