namespace Quarnvale;

/// <summary>The line at the bottom of the screen: what the thing under the pointer does, and how.</summary>
public sealed partial class PromptGuideScript : Component
{
    private GuideType currentType = GuideType.Undefined;

    public static PromptGuideScript? instance;

    static PromptGuideScript() => StaticState.OnReset(() => instance = null);

    public static bool IsEnabled() => false;
    public static void SetGuideType(GuideType type) { }
    public static GuideType GetGuideType() => instance.Exists() ? instance.currentType : 0;
    public static void ResetGuide() { }
    public static void ForceClose(bool resetType) { }
    public static void SetText(string textString, bool sanitizeString) { }

    /// <summary>The sum to deposit has just changed: the player must see it before he pays.</summary>
    public static bool PreventDepositDuringFlashing() => false;

    /// <summary>The phone's slow fade-in starts anew.</summary>
    public static void RefreshTimer() { }
    public void OnInputChange_ForceUpdate(Controls.InputActionMap? map) { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
