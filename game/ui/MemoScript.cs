/*
 * Keeps the current memo in a static field, filled by Awake and emptied by OnDestroy or a state
 * reset; Screens lists it as a screen that holds nothing back and that a death closes unforced.
 */
namespace Quarnvale;

/// <summary>A note in the corner that goes by itself.</summary>
public sealed partial class MemoScript : Component
{
    public const float TIME_SHORT = 1.5f;
    public const float TIME_LONG = 3;
    public const float TIME_LONG_LONG = 5;

    public static MemoScript? instance;

    static MemoScript() => StaticState.OnReset(() => instance = null);

    public static bool IsEnabled() => false;
    public static void SetMessage(Message message, float time) { }
    public static void Close(bool forceClose) { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
