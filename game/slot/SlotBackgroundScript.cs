namespace Quarnvale;

/// <summary>The pictures that scroll behind the machine's screen.</summary>
public sealed class SlotBackgroundScript : Component
{
    public static SlotBackgroundScript? instance;

    static SlotBackgroundScript() => StaticState.OnReset(() => instance = null);
}
