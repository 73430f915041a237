namespace Quarnvale;

/// <summary>The key that the player carries, turning in a corner.</summary>
public sealed class RewardUIScript : Component
{
    public static RewardUIScript? instance;

    static RewardUIScript() => StaticState.OnReset(() => instance = null);

    public static bool IsEnabled() => false;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
