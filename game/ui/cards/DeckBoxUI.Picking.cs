/*
 * Turns a press of a button into a step along the row, a refusal or a picked card. Select takes
 * the press and answers whether the screen closes; a card that has been won before goes through a
 * menu first, whose callbacks store the hardcore setting and then run Pick. As that menu answers
 * only after Select has returned false, its outcome is left in two flags instead.
 */
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale;

/// <remarks>Which card may be picked, and how hard the run shall be.</remarks>
public sealed partial class DeckBoxUI
{
    private const float MenuShadow = 0.75f;
    private const float MenuTouchTimeout = 0.75f;

    /// <summary>A card was picked from the menu of difficulties.</summary>
    private bool menuSelection_ExitTime;

    /// <summary>That menu was put away: the press that did it isn't meant for the cards.</summary>
    private bool menuSelection_WaitFrame;

    /// <summary>
    /// Throws while the row is empty, so LayOut must have filled _cardsList first.
    /// </summary>
    private CardScript ChosenCard => _cardsList[cardNavigationIndex];

    public void SelectionMenu_PickNormal() => PickIn(hardcore: false);

    public void SelectionMenu_PickHardcore()
    {
        PickIn(hardcore: true);
        DeckBoxScript.CandlesStateUpdate(forceNormal: false);
    }

    public void SelectionMenu_Back()
    {
        Sound.Play_Unpausable("SoundCardChange");
        // While this timeout runs, Push lets the row glide instead of following the finger.
        if (PlatformMaster.PlatformIsMobile())
            MobileMaster.instance!.StartTouchTimeout(MenuTouchTimeout);
        menuSelection_WaitFrame = true;
    }

    /// <returns>Whether the screen closes.</returns>
    private bool Select(RectTransform button)
    {
        if (button != button_Action)
        {
            Leaf(button == button_Left ? -1 : 1);
            return false;
        }
        if (uiKindOpenedTo == UiKind.seeCollection)
            return true;
        // A card without a win skips the menu. Nothing has tested it on this path, so Pick makes
        // the check itself.
        if (Data.GameData.RunModifier_WonTimes_Get(ChosenCard.identifier) <= 0)
            return Pick();
        if (MayBePicked(ChosenCard))
            AskForDifficulty();
        else
            Refusal.Show();
        return false;
    }

    /// <summary>
    /// Face down overrules the rest. Otherwise one reason is enough: a holographic card can be
    /// picked even with an owned count of 0.
    /// </summary>
    private static bool MayBePicked(CardScript card) => !card.IsFaceDown()
        && (card.identifier == Card.defaultModifier
            || Data.GameData.RunModifier_OwnedCount_Get(card.identifier) > 0
            || card.IsHolographic);

    private bool Pick()
    {
        if (!MayBePicked(ChosenCard))
        {
            Refusal.Show();
            return false;
        }
        GameplayData.RunModifier_SetCurrent(ChosenCard.identifier, setByPlayer: true);
        Sound.Play("SoundCardSelectSummon");
        FlashScreen.SpawnCamera(Colors.GetColor("blood red"), 2, 2, CameraUiGlobal.instance!.myCamera!);
        return true;
    }

    private void PickIn(bool hardcore)
    {
        Data.GameData.RunModifier_HardcoreMode_Set(ChosenCard.identifier, hardcore);
        menuSelection_ExitTime = Pick();
    }

    private void AskForDifficulty()
    {
        // Options and callbacks belong together by position, and index 2, counted from zero, is
        // the cancel entry with SelectionMenu_Back. Reorder them together.
        ScreenMenuScript.Open(
            resetCursor: false, closeOnSelect: true, cancelOptionIndex: 2, ScreenMenuScript.Positioning.centerTopALittlle, extraOptionsSpacing: 0,
            Translation.Get("SCREEN_MENU_CARD_DIFFICULTY_TITLE"),
            [Option("SCREEN_MENU_CARD_OPTION_NORMAL"), Option("SCREEN_MENU_CARD_OPTION_HARDCORE"), Option("SCREEN_MENU_CARD_OPTION_CANCEL")],
            scaleFactor: 1, refresh: false, SelectionMenu_PickNormal, SelectionMenu_PickHardcore, SelectionMenu_Back);
        Sound.Play_Unpausable("SoundMenuPopUp");
        ScreenMenuScript.instance!.BackAlphaSet(MenuShadow);
    }

    private static string Option(string key) => Strings.Translated(Strings.SantizationKind.menus, key);
}
