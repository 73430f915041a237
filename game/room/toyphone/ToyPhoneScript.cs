/*
 * Shows the toy phone once the run's ability history holds an entry, and keeps its menu and label
 * up to date. Update compares what should be with what is and acts only on a difference: it
 * switches meshHolder, then lets MenuConnectionUpdate move the menu element, and rewrites the
 * label when the phone's screen opens or closes. A change of language rewrites the label too.
 */
namespace Quarnvale;

/// <summary>The toy phone that remembers which abilities were taken. It comes to its stool with the first one.</summary>
public sealed partial class ToyPhoneScript : Singleton<ToyPhoneScript>
{
    public const int PLAYER_INDEX = 0;

    // Set by the scene.
    public DiegeticMenuElement? myDiegeticMenuElement;
    public GameObject? meshHolder;
    public Label? labelText;

    private bool labelTextShowsPages;

    /// <summary>Moves the phone into the menu that is in use.</summary>
    public void MenuConnectionUpdate(MenuConnectionKind kind)
    {
        // A hidden phone belongs to no menu, whatever the kind. Update passes undefined only for a
        // hidden phone, so it leaves here and does not reach the error below.
        if (!meshHolder!.ActiveSelf)
        {
            myDiegeticMenuElement!.MoveTo(null);
            return;
        }
        switch (kind)
        {
            case MenuConnectionKind.slotMenu: myDiegeticMenuElement!.MoveTo(DiegeticMenuController.SlotMenu); break;
            case MenuConnectionKind.freeRoamMenu: myDiegeticMenuElement!.MoveTo(DiegeticMenuController.MainMenu); break;
            default: Log.Error($"ToyPhoneScript: MenuConnectionUpdate: menu connection kind not handled: {kind}"); break;
        }
    }

    public void UpdateLabelText()
    {
        // Remembered so that Update can tell when the screen opens or closes; a page turn does not
        // alter it and needs its own call.
        labelTextShowsPages = ToyPhoneUIScript.IsEnabled();
        labelText!.Text = labelTextShowsPages
            ? $"{Translation.Get("TOY_PHONE_PAGE_LABEL")}\n{ToyPhoneUIScript.Pages_GetIndex() + 1}/{ToyPhoneUIScript.Pages_GetMax()}"
            : Translation.Get("TOY_PHONE_LABEL");
    }

    protected override void Start()
    {
        UpdateLabelText();
        Translation.OnLanguageChanged += UpdateLabelText;
    }

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized() || GameplayData.Instance is not { } run)
            return;
        var isThere = run.phoneAbilitiesPickHistory.Count > 0;
        if (isThere != meshHolder!.ActiveSelf)
        {
            // Must come first, since MenuConnectionUpdate reads ActiveSelf to choose between a
            // menu and none.
            meshHolder.SetActive(isThere);
            MenuConnectionUpdate(
                !isThere ? MenuConnectionKind.undefined
                : GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.gambling ? MenuConnectionKind.slotMenu
                : MenuConnectionKind.freeRoamMenu);
        }
        if (ToyPhoneUIScript.IsEnabled() != labelTextShowsPages)
            UpdateLabelText();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Translation.OnLanguageChanged -= UpdateLabelText;
    }
}
