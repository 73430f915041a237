namespace Quarnvale;

/// <summary>The guided tour of the room.</summary>
public sealed class TutorialScript : Component
{
    static TutorialScript() => StaticState.OnReset(() => instance = null);

    public static TutorialScript? instance;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }

    public static bool IsEnabled() => false;
    public static void StartTutorial() { }
}
