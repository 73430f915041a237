namespace Quarnvale;

/// <summary>The menu of pause and settings: a panel that slides into the view, with one line an option.</summary>
public sealed partial class MainMenuScript : Component
{
    public const int INDEX_RESUME = 0;

    /// <summary>The player has switched the dancing letters on or off.</summary>
    public Callback? onDyslexiaSettingChange;

    public static MainMenuScript? instance;

    static MainMenuScript() => StaticState.OnReset(() => instance = null);

    public static void Open() { }

    /// <summary>Saves the settings when one has changed.</summary>
    public static void Close() { }
    public static bool IsEnabled() => false;
    public static void BackInput() { }
    public static void ForceClose_Death() { }

    /// <summary>Called by the lines.</summary>
    public void Select(int selectionIndex) { }
    public void Select(MenuIndex menu, int selectionIndex) { }
    public void GoToMenu(MenuIndex menu, int desiredNavigationIndexInMenu) { }
    public void GoBack() { }
    public void OptionsUpdate() { }
    public bool CanMenuPerform(bool includeDelay) => false;
    public void LeftRightNavigationUpdate() { }
    public bool LeftRightNavigationHasBeenPressed() => false;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
