/*
 * Shows the abilities picked in this run as pages of cards, read from the pick history in
 * GameplayData. PickUp remembers the camera's pose, sends it to the toy phone, switches the holder
 * on and starts the History routine; HangUp switches the holder off and sends the camera back. The
 * paging buttons change pageIndex and redraw through PageApply, while the exit button and
 * ForceClose_Death only raise flags. IsEnabled goes by the holder alone, not by the routine.
 */
using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <summary>The pages of abilities that were taken in this run.</summary>
public sealed partial class ToyPhoneUIScript : Singleton<ToyPhoneUIScript>
{
    public const int PLAYER_INDEX = 0;

    // Set by the scene.
    public GameObject? holder;

    /// <summary>Cards and buttons.</summary>
    public GameObject? visualsAndButtonnsHolder;

    public RectTransform[] imagesToShake = [];
    public LetterPlayer? explanationText;

    /// <summary>From left to right; as many as a page has.</summary>
    public ToyPhoneUIAbilityDisplay[] abilityDisplays = [];

    public ToyPhoneUIButtonScript? backButton, nextButton, previousButton;

    private Controls.PlayerExt? player;
    private Vector2[] imagesToShake_StartingPositions = [];
    private CameraPose oldCameraPositionKind = CameraPose.Undefined;
    private Routine? historyRoutine;
    private int pageIndex;
    private int pagesNumberChached = -1;
    private bool requestedExit;
    private bool _forceClose_Death;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    public static void ForceClose_Death()
    {
        // The flag is raised only while the routine runs, so a death with the phone hung up leaves
        // no request for the next pick-up.
        if (instance.Exists() && instance.historyRoutine is { IsRunning: true })
            instance._forceClose_Death = true;
    }

    public static bool IsForceClosing() => instance.Exists() && instance._forceClose_Death;

    public static int Pages_GetIndex() => instance.Exists() ? instance.pageIndex : 0;

    /// <summary>
    /// Gives 0 without an instance, but -1 with one whose pages haven't been counted yet.
    /// </summary>
    public static int Pages_GetMax() => instance.Exists() ? instance.pagesNumberChached : 0;

    public void PickUp()
    {
        oldCameraPositionKind = CameraController.GetPositionKind();
        CameraController.SetPosition(CameraPose.ToyPhone, false, 2);
        holder!.SetActive(true);
        MemoScript.Close(false);
        // A routine left from an earlier pick-up is stopped first, or two of them would work on
        // the same page and flags.
        historyRoutine?.Stop();
        historyRoutine = StartRoutine(History());
    }

    public void HangUp()
    {
        holder!.SetActive(false);
        // Undefined means that PickUp never stored a pose; the camera then stays where it is.
        if (oldCameraPositionKind != CameraPose.Undefined)
            CameraController.SetPosition(oldCameraPositionKind, false, 0);
    }

    public void PageApply()
    {
        var history = GameplayData.Instance!.phoneAbilitiesPickHistory;
        for (var i = 0; i < abilityDisplays.Length; i++)
        {
            // With 4 cards to a page, card 1 on page 2 shows pick 1 + 4 * 2 = 9. Cards beyond the
            // end of the history are switched off.
            var pick = i + abilityDisplays.Length * pageIndex;
            abilityDisplays[i].GameObject.SetActive(pick < history.Count);
            if (pick < history.Count)
                abilityDisplays[i].AbilitySet(AbilityScript.AbilityGet(history[pick]), pick);
        }
        SetPaging(previousButton!, pageIndex > 0, nextButton!);
        SetPaging(nextButton!, pageIndex + 1 < pagesNumberChached, previousButton!);
        if (ToyPhoneScript.instance.Exists())
            ToyPhoneScript.instance.UpdateLabelText();
    }

    /// <summary>The buttons' actions.</summary>
    public void ButtonRequest_Exit() => requestedExit = true;

    /// <summary>
    /// On the last of 3 pages this is Min(3, 2), so the page stays at 2 and is merely redrawn.
    /// </summary>
    public void ButtonRequest_PageNext() => TurnTo(Math.Min(pageIndex + 1, pagesNumberChached - 1));

    public void ButtonRequest_PagePrevious() => TurnTo(Math.Max(pageIndex - 1, 0));

    protected override void Start()
    {
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        imagesToShake_StartingPositions = Array.ConvertAll(imagesToShake, static image => image.AnchoredPosition);
        holder!.SetActive(false);
    }

    protected override void Update()
    {
        if (!IsEnabled())
            return;
        // Jitter is added to the position kept by Start, not to the current one; otherwise the
        // offsets would add up and the images would drift away.
        for (var i = 0; i < imagesToShake.Length; i++)
            imagesToShake[i].AnchoredPosition = imagesToShake_StartingPositions[i] + Jitter.Next();
    }

    private void TurnTo(int page)
    {
        pageIndex = page;
        PageApply();
    }

    /// <summary>Who steps through the buttons isn't left on one that has just gone out.</summary>
    private static void SetPaging(ToyPhoneUIButtonScript button, bool isEnabled, ToyPhoneUIButtonScript other)
    {
        // Read before the button is switched, so that the answer can't depend on what switching
        // does to the highlight.
        var wasHighlighted = button.IsHighlighted();
        button.SetEnabled(isEnabled);
        if (!isEnabled && wasHighlighted && !VirtualCursors.IsCursorVisible(PLAYER_INDEX))
            other.Highlight(useSoundAndVibration: false);
    }
}
