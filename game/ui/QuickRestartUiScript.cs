/*
 * Keeps the current restart bar in a static field from Awake until OnDestroy or a state reset; the
 * instance test spares a newer bar that has replaced it.
 */
namespace Quarnvale;

/// <summary>Hold a key to die quickly and start anew.</summary>
public sealed class QuickRestartUiScript : Component
{
    public static QuickRestartUiScript? instance;

    static QuickRestartUiScript() => StaticState.OnReset(() => instance = null);

    public static bool IsEnabled() => false;
    public void TextUpdate() { }
    public void ResetImageBar() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
