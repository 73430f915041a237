namespace Quarnvale;

/// <summary>The cross in the middle of the screen: the pointer of a player who looks around.</summary>
public sealed class AimCrossScript : Component
{
    public const bool USE_AS_CURSOR = true;

    public static AimCrossScript? instance;

    static AimCrossScript() => StaticState.OnReset(() => instance = null);

    public static bool IsEnabled() => false;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
