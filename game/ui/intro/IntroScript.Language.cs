/*
 * Finds out the language and stores the player's choice. ChooseLanguage first deals with the cases
 * that need no list, then shows it and reads cursor or menu keys once a frame until a press
 * confirms a row. TakeLanguage applies and saves the choice. An index is the place both in
 * Translation.LanguagesInOrder and in languagesButtons, and -1 means that no row is highlighted.
 */
using Action = Quarnvale.Controls.InputAction;
using KeyboardLayout = Quarnvale.Data.SettingsData.KeyboardLayout;

namespace Quarnvale;

/// <remarks>The first choice of all, asked once.</remarks>
public sealed partial class IntroScript
{
    private const float LanguageSpacing = 37;
    private const float LanguagesBelow = 333;

    // Set by the scene: at least one label a language, below each other.
    public RectTransform? languageSelectionHolder;
    public Label? languageTitle;
    public Label[] languagesButtons = [];

    /// <summary>Shines behind the chosen language.</summary>
    public Image? languageLight;

    /// <summary>For good, with the keyboard that belongs to it.</summary>
    public void TakeLanguage(Translation.Language language)
    {
        Translation.LanguageSet(language);
        Data.settings.initialLanguageSelectionPerfromed = true;
        // Steps on until the layout is AZERTY, so KeyboardLayoutNext has to come round to it.
        // Other languages leave the layout alone.
        while (language == Translation.Language.French && Data.settings.KeyboardLayoutGet() != KeyboardLayout.keyboard_AZERTY)
            Controls.KeyboardLayoutNext();
        Data.SaveSettings().Forget("IntroScript.TakeLanguage");
        // The prompts still hold words of the former language and are written anew.
        PromptsUpdate(null);
    }

    private IEnumerator<Wait> ChooseLanguage()
    {
        var isChosen = Data.settings.initialLanguageSelectionPerfromed;
        if (PlatformMaster.PlatformIsMobile())
        {
            if (!isChosen && MobileMaster.instance.Exists())
                MobileMaster.instance.SetAutoDetectedLanguage();
            yield break;
        }
        // Stands before the check for an earlier choice, so such a build turns to English even
        // over a stored language.
        if (Master.instance!.ENGLISH_ONLY_BUILD)
        {
            Translation.LanguageSet(Translation.Language.English);
            yield break;
        }
        if (isChosen)
            yield break;

        ShowLanguages();
        // The list is visible for a second before any press is read.
        yield return Wait.Seconds(1);
        for (var index = -1; ;)
        {
            var before = index;
            var isSelected = Controls.IsPressed(Controls.InputAction.menuSelect);
            var isPointing = VirtualCursors.IsCursorVisible(PLAYER_INDEX);
            // The cursor decides afresh in each frame, and beside the labels it gives -1. The keys
            // go on from the last index, also from a row that the cursor had found.
            index = isPointing ? LanguageAtCursor() : StepLanguage(index, isSelected);
            if (index >= 0 && index != before)
                Sound.Play("SoundMenuSelectionChange");
            if (index >= 0 && isSelected)
                Sound.Play("SoundMenuSelect");
            languageLight!.Enabled = index >= 0;
            if (index >= 0)
                languageLight.GameObject.Rect.AnchoredPosition = languagesButtons[index].GameObject.Rect.AnchoredPosition;
            // A click that only brings the cursor into view takes nothing.
            if (index >= 0 && isSelected && index == before)
            {
                TakeLanguage(Translation.LanguagesInOrder[index]);
                VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
                languageSelectionHolder!.GameObject.SetActive(false);
                yield break;
            }
            yield return Wait.NextFrame;
        }
    }

    private void ShowLanguages()
    {
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, true);
        var languages = Translation.LanguagesInOrder;
        languageSelectionHolder!.GameObject.SetActive(true);
        // Shifts the list so that its last row stands at the same height however many there are:
        // with 10 languages the holder is at 37 and row 9 at -223 + 37 = -186; with 9 it is at 0
        // and row 8 at -186.
        languageSelectionHolder.AnchoredPosition = new(0, languages.Count * LanguageSpacing - LanguagesBelow);
        languageTitle!.Text = Translation.Get("SCREEN_MENU_TITLE_PICK_A_LANGUAGE");
        for (var i = 0; i < languages.Count; i++)
            languagesButtons[i].Text = Translation.LanguageNameGetTranslated(languages[i]);

        // Whoever only clicks on gets the first language, not the one that happens to stand in the middle.
        var first = languageSelectionHolder.AnchoredPosition + languagesButtons[0].GameObject.Rect.AnchoredPosition;
        // From a distance to the middle into a share of the picture: the middle itself, 0, becomes
        // 0.5.
        VirtualCursors.CursorPositionPictureSet(PLAYER_INDEX, first / canvas!.ReferenceSize + new Vector2(0.5f), scaleZero: true);
        VirtualCursors.CursorOnOptionSet(PLAYER_INDEX);
    }

    private int LanguageAtCursor()
    {
        var cursor = CursorPosition();
        for (var i = 0; i < Translation.LanguagesInOrder.Count; i++)
        {
            var button = languagesButtons[i];
            // Relative to the holder. Only y needs the holder's own offset, as ShowLanguages
            // leaves its x at 0. Across, the text's width counts rather than the label's, so the
            // cursor must be on the words.
            var place = button.GameObject.Rect.AnchoredPosition;
            if (Math.Abs(cursor.X - place.X) < button.PreferredWidth / 2
                && Math.Abs(cursor.Y - place.Y - languageSelectionHolder!.AnchoredPosition.Y) < button.GameObject.Rect.Size.Y / 2)
                return i;
        }
        return -1;
    }

    /// <summary>The first press, of whatever kind, only finds the first language.</summary>
    private static int StepLanguage(int index, bool isSelected)
    {
        // Turned round because the index grows downwards.
        var step = -Controls.MenuStep(Action.menuMoveUp, Action.menuMoveDown);
        // A press at -1 gives 0 while the caller still remembers -1 as the index before, so it
        // takes a second press to choose.
        if (index < 0)
            return step != 0 || isSelected ? 0 : -1;
        // Stops at both ends and doesn't wrap round.
        return Math.Clamp(index + step, 0, Translation.LanguagesInOrder.Count - 1);
    }
}
