/*
 * Keeps a label's effects in line with the player's preference in two ways: the menu's callback
 * refreshes it at once, and LateUpdate catches what the callback misses, such as a menu that
 * didn't exist yet in Awake.
 */
namespace Quarnvale;

/// <summary>Stills the dancing letters of the text on the same object when the player prefers plain ones.</summary>
public sealed class TextAccessibilityController : Component
{
    private Label? label;
    private bool lastEffects;
    private bool _bookedRefresh;

    private static bool WantsEffects => !Data.SettingsData.inst.dyslexicFontEnabled;

    public void Refresh() => label!.UsesEffects = WantsEffects;

    protected override void Awake()
    {
        label = GameObject.Get<Label>();
        if (label is null)
        {
            Log.Error($"TextAccessibilityController: {GameObject.Name} has no text.");
            Enabled = false;
            // Leaves before subscribing, so the callback can't reach Refresh without a label.
            return;
        }
        if (MainMenuScript.instance.Exists())
            MainMenuScript.instance.onDyslexiaSettingChange += Refresh;
    }

    /// <summary>
    /// Forces the first LateUpdate to refresh, whatever lastEffects happens to hold.
    /// </summary>
    protected override void Start() => _bookedRefresh = true;

    protected override void LateUpdate()
    {
        // The last test also notices when other code has changed the label's own flag.
        if (!_bookedRefresh && WantsEffects == lastEffects && WantsEffects == label!.UsesEffects)
            return;
        (lastEffects, _bookedRefresh) = (WantsEffects, false);
        Refresh();
    }

    protected override void OnDestroy()
    {
        // Removing a handler that was never added does no harm.
        if (MainMenuScript.instance.Exists())
            MainMenuScript.instance.onDyslexiaSettingChange -= Refresh;
    }
}
