namespace Quarnvale;

/// <summary>Shortcuts for developers; only in development builds.</summary>
public sealed class MobileDebugMenu : Component
{
    static MobileDebugMenu() => StaticState.OnReset(() => Instance = null);

    public static MobileDebugMenu? Instance { get; private set; }

    public static bool IsOpenInstance => Instance.Exists() && Instance.IsOpen;

    public bool IsOpen { get; private set; }

    public void Open() { }
    public void Close() { }
}
