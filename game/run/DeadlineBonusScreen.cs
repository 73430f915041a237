/*
 * Keeps the bonus monitor and its labels reachable through a static instance from Awake until
 * destruction or reset. Initialize is just a first call of UpdateValues.
 */
namespace Quarnvale;

/// <summary>The monitor that shows what paying the debt would bring now.</summary>
public sealed class DeadlineBonusScreen : Component
{
    public static DeadlineBonusScreen? instance;

    public Label? titleText;
    public Label? bodyText_Coins;
    public Label? bodyText_Tickets;
    public float updateValuesTimer;

    static DeadlineBonusScreen() => StaticState.OnReset(() => instance = null);

    public static void Initialize() => UpdateValues();

    public static void UpdateValues() { }

    public void TitleTranslate() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        // Leaves the field alone when another monitor has taken it over.
        if (instance == this)
            instance = null;
    }
}
