/*
 * Keeps the current seed menu in a static field from Awake to OnDestroy or a state reset, and
 * carries the buttons that other code reaches through it.
 */
namespace Quarnvale;

/// <summary>Wheels on which a player sets the seed of the next run.</summary>
public sealed class SeedMenuScript : Component
{
    /// <summary>
    /// Empty rather than null, so a loop over the buttons before they are filled in does nothing.
    /// </summary>
    public SeedMenuButton[] buttons = [];
    public SeedMenuButton[] cypherButtonsInDecimalOrder = [];
    public SeedMenuButton? initialButton, okButton, backButton;

    public static SeedMenuScript? instance;

    static SeedMenuScript() => StaticState.OnReset(() => instance = null);

    public static void Open() { }
    public static void Close() { }
    public static bool IsEnabled() => false;
    public bool Back() => false;
    public void ConfirmSeed() { }
    public void TextUpdate() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
