namespace Quarnvale;

/// <summary>The turning pack of memory cards that hangs in the room.</summary>
public sealed class CranePackScript : Component
{
    public static CranePackScript? instance;

    public GameObject? holder;

    static CranePackScript() => StaticState.OnReset(() => instance = null);

    public static bool IsEnabled() => instance.Exists() && instance.holder.Exists() && instance.holder.ActiveSelf;

    protected override void Awake() => instance = this;
}
