/*
 * Runs all that comes before the game as a single routine. Start launches Intro, which prepares
 * the screen and then waits for one step after another: language, news about saved data, demo
 * offer, seizure warning, autosave warning and logos, before it loads the game scene. The language
 * comes first because the later texts are translated as they are shown. Prompts follow the input
 * device through an event that SetUp subscribes to and Intro gives up before leaving.
 */
namespace Quarnvale;

/// <summary>What a player sees before the game: language, news about his data, warnings, logos.</summary>
public sealed partial class IntroScript : Singleton<IntroScript>
{
    public const int PLAYER_INDEX = 0;
    public const string EPILEPSY_SHOWN_KEY = "EpilepsyWarningShown";

    // Set by the scene.
    public GameObject? autosaveWarningHolder;
    public Label? autosaveWarningTitle, autosaveWarningBody, autosaveWarningPrompt;

    private string selectPromptSpriteString = "";
    private Canvas? canvas;

    public void PromptsUpdate(Controls.InputActionMap? map)
    {
        // An empty string stands in when there is no sprite, so the prompt is then only the words.
        selectPromptSpriteString =
            Controls.MapGetLastPrompt_TextSprite(PLAYER_INDEX, Controls.InputAction.menuSelect, keyboardMouseFallback: true) ?? "";
        autosaveWarningPrompt!.Text = popupPrompt!.Text = $"{Translation.Get("UI_PROMPT_CONTINUE")} {selectPromptSpriteString}";
        popupAnswerPrompt_Yes!.Text = Translation.Get("MENU_OPTION_YES");
        popupAnswerPrompt_No!.Text = Translation.Get("MENU_OPTION_NO");
    }

    protected override void Awake()
    {
        base.Awake();
        // Cursor and touch positions are converted with this canvas's reference size, so the
        // object must hang below one.
        canvas = GameObject.GetInParents<Canvas>();
    }

    protected override void Start()
    {
        StartRoutine(Intro());
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
    }

    protected override void OnDestroy()
    {
        // Intro does this too at its end; here it covers an object destroyed midway. Removing a
        // handler twice does no harm.
        Controls.onPromptsUpdateRequest -= PromptsUpdate;
        base.OnDestroy();
    }

    private IEnumerator<Wait> Intro()
    {
        SetUp();
        yield return Wait.For(Blackness());
        yield return Wait.For(ChooseLanguage());
        yield return Wait.For(TellAboutSavedData());
        // Quitting doesn't stop this routine by itself, and the demo offer would come up.
        if (Application.IsQuitting)
            yield break;
        yield return Wait.For(OfferDemoData());
        if (StoredValues.Get(EPILEPSY_SHOWN_KEY) is null)
        {
            yield return Tell("INTRO_TEXT_SEIZURE_WARNING_TITLE", "INTRO_TEXT_SEIZURE_WARNING");
            // Stored only once the warning has been put away, so a player who leaves during it
            // sees it again. Only the presence of a value is tested.
            StoredValues.Set(EPILEPSY_SHOWN_KEY, "1");
        }
        yield return Wait.For(WarnOfAutosave());
        yield return Wait.For(PlayLogos());
        Controls.onPromptsUpdateRequest -= PromptsUpdate;
        Level.GoTo(Level.SceneIndex.Game, asyncLoad: true);
    }

    private void SetUp()
    {
        // The event tells only of later changes, so the first texts are written by hand.
        PromptsUpdate(null);
        Controls.onPromptsUpdateRequest += PromptsUpdate;
        // ShowLanguages fills only as many labels as there are languages; the rest stay empty.
        foreach (var button in languagesButtons)
            button.Text = "";
        foreach (var holder in (GameObject?[])[languageSelectionHolder!.GameObject, popUpHolder, autosaveWarningHolder, publisherIntroHolder, developerIntroHolder])
            holder!.SetActive(false);
        // Transparent, because PlayLogo fades a picture in from the alpha it finds.
        developerVideoRawImage!.Color = publisherVideoRawImage!.Color = Color.White.WithAlpha(0);
    }

    private IEnumerator<Wait> WarnOfAutosave()
    {
        if (Master.instance!.SHOW_AUTOSAVE_WARNING_STARTUP)
        {
            autosaveWarningTitle!.Text = Translation.Get("POP_UP_TITLE_WARNING");
            autosaveWarningBody!.Text = Translation.Get("INTRO_TEXT_SAVE_ICON_WARNING_EXPLANATION");
            autosaveWarningHolder!.SetActive(true);
            Sound.Play_Unpausable("SoundMenuPopUp");
            // A press made while the console is open doesn't put the warning away.
            while (!Controls.IsPressed(Controls.InputAction.menuSelect) || ConsolePrompt.ConsoleIsEnabled())
                yield return Wait.NextFrame;
            Sound.Play_Unpausable("SoundMenuSelect");
            yield return Wait.NextFrame;
            autosaveWarningHolder.SetActive(false);
        }
        // The black second comes even when the warning is switched off.
        yield return Wait.For(Blackness());
    }
}
