namespace Quarnvale;

/// <summary>A button for testers; never shown in the finished game.</summary>
public sealed class PlaytestSurveyScript : Component
{
    // Set by the scene.
    public GameObject? holder;
    public Label? buttonText;

    public void UpdateButtonText() => buttonText!.Text = Translation.Get("SURVEY_MEMO");

    protected override void Awake() => holder!.SetActive(false);

    protected override void Start()
    {
        UpdateButtonText();
        Translation.OnLanguageChanged += UpdateButtonText;
    }

    protected override void OnDestroy() => Translation.OnLanguageChanged -= UpdateButtonText;
}
