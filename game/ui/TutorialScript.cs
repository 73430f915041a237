/*
 * Keeps the current tutorial in a static field from Awake to OnDestroy or a state reset; a
 * tutorial already replaced leaves the field alone.
 */
namespace Quarnvale;

/// <summary>The guided tour of the room.</summary>
public sealed class TutorialScript : Component
{
    public static TutorialScript? instance;

    static TutorialScript() => StaticState.OnReset(() => instance = null);

    public static bool IsEnabled() => false;
    public static void StartTutorial() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
