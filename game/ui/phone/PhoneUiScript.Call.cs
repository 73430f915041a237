/*
 * Runs one call as nested coroutines. Call slides the receiver in, hands over to HearNoLine or
 * Talk, saves, slides out, hangs up and may have a closing remark said. Talk sets up the offer,
 * asks NavigationUpdate once a frame until the player hangs up or picks, and passes a pick on to
 * HearReply. The steps share pickedAbility, selectionIndex and forceClose_Death; the last of these
 * ends the waiting loops early, and Call clears it only at the very end.
 */
using Action = Quarnvale.Controls.InputAction;
using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>The course of a call, from the lifted receiver to the room's remarks afterwards.</remarks>
public sealed partial class PhoneUiScript
{
    private const float NoLineSeconds = 3;

    /// <summary>Nobody hangs up before he has heard the dead tone.</summary>
    private const float ShortestNoLine = 1;

    /// <summary>
    /// Presses in this time choose nothing, since NavigationUpdate isn't asked yet.
    /// </summary>
    private const float GreetingSeconds = 0.5f;
    private const float ChoiceSeconds = 0.5f;

    /// <summary>Of the picture: covers no word, and whoever clicks on from the room without looking chooses nothing there.</summary>
    private static readonly Vector2 UnderCallersLine = new(0.5f, 0.64f);

    private static readonly string[] FirstTimeRemarks =
        ["DIALOGUE_PHONE_FIRST_TIME_ALT_0", "DIALOGUE_PHONE_FIRST_TIME_ALT_1", "DIALOGUE_PHONE_FIRST_TIME_ALT_2"];

    private static readonly string[] TransformationRemarks =
        ["DIALOGUE_PHONE_TRANSFORMATION_ALT_0", "DIALOGUE_PHONE_TRANSFORMATION_ALT_1", "DIALOGUE_PHONE_TRANSFORMATION_ALT_2"];

    /// <summary>Said once, however many runs follow.</summary>
    private static bool closeDialogueShown_FirstTime, closeDialogueShown_999Transformation;

    /// <summary>
    /// Set by TransformTo999 during the call and read when it has ended. It outlasts a call in
    /// which nothing was picked, for only a pick leads to ClosingDialogueEvaluate.
    /// </summary>
    private bool closeDialogueFlag_JustTransformedTo999;

    static PhoneUiScript() => StaticState.OnReset(() => closeDialogueShown_FirstTime = closeDialogueShown_999Transformation = false);

    private static bool GoesOn() => Controls.IsPressed(Action.menuBack) || Controls.IsSelecting(PLAYER_INDEX);

    private IEnumerator<Wait> Call()
    {
        var hasNoDialogue = PhoneScript.HasNoDialogue();
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, true);
        uiHolder!.SetActive(false);
        twitchLabelHolder!.SetActive(false);
        // A favour left from the last call would end the loop in Talk before it began.
        pickedAbility = null;
        yield return Wait.For(SlideIn());
        yield return Wait.For(hasNoDialogue ? HearNoLine() : Talk());

        Data.SaveGame(Data.GameSavingReason.phoneSaveTime);
        GameplayData.Instance?._phone_pickedUpOnceLastDeadline = true;
        uiHolder.SetActive(false);
        twitchLabelHolder.SetActive(false);
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
        yield return Wait.For(SlideOut());

        holder!.SetActive(false);
        // HearNoLine and HearReply switch buttons off. They are restored here, so that the next
        // call finds back and reroll again; ShowOffer decides about the cards anew.
        foreach (var button in PhoneUiButton.allButtons)
        {
            button.GameObject.SetActive(true);
            button.HighlightOff();
        }
        GameplayMaster.FCall_Phone_Hangup();
        selectionIndex = NothingSelected;
        if (pickedAbility is not null && !forceClose_Death)
            ClosingDialogueEvaluate();
        // Cleared only after the check above, which would otherwise take a death for an ordinary
        // end and have a remark said.
        forceClose_Death = false;
    }

    private IEnumerator<Wait> HearNoLine()
    {
        foreach (var button in PhoneUiButton.allButtons)
            button.GameObject.SetActive(false);
        uiHolder!.SetActive(true);
        // ShowLine may have left the label in the colour of an earlier caller.
        dialogueText!.GameObject.Get<Label>()!.Color = Color.White;
        dialogueText.ShowText(Translation.Get("PHONE_NO_LINE"));
        Sound.Play3D("SoundPhoneNoLine", PhoneScript.instance!.Transform.Position, Sound.DIST_MEDIUM);
        // Ends after 3 seconds, at death, or at a press once the first second has passed: a press
        // at 0.5 isn't even asked for, one at 1.2 ends it.
        for (var passed = 0f; passed < NoLineSeconds && !forceClose_Death && !(passed > ShortestNoLine && GoesOn()); passed += Tick.Time)
            yield return Wait.NextFrame;
        Sound.Stop("SoundPhoneNoLine");
    }

    private IEnumerator<Wait> Talk()
    {
        var run = GameplayData.Instance!;
        selectionIndex = NothingSelected;
        run._phone_PickupWithAbilities_OverallCounter++;
        // Done while the interface is still hidden, so that no old line or card is seen.
        DefinePhoneStuff(refreshRequestedThis: false);
        uiHolder!.SetActive(true);
        if (TwitchMaster.IsLoggedInAndEnabled())
        {
            twitchLabelHolder!.SetActive(true);
            RefreshPollLabel();
        }
        VirtualCursors.CursorPositionPictureSet(PLAYER_INDEX, UnderCallersLine, scaleZero: true);
        // New for each call; NavigationUpdate accepts a chosen button only once it is over.
        haste = new();
        yield return Wait.Seconds(GreetingSeconds);

        while (pickedAbility is null && !forceClose_Death)
        {
            // Writes the field itself, which stays null and keeps the loop going until a pick
            // succeeds.
            NavigationUpdate(run, out var goBack, out var rerolled, out pickedAbility);
            if (goBack)
                yield break;
            if (rerolled)
            {
                // The new offer is already drawn when this runs; the interface only hides while
                // the receiver slides in once more.
                uiHolder.SetActive(false);
                yield return Wait.For(SlideIn());
                uiHolder.SetActive(true);
            }
            yield return Wait.NextFrame;
        }
        // A pick succeeds only after Select has set selectionIndex to the chosen card, so the
        // index is valid here.
        if (!forceClose_Death)
            yield return Wait.For(HearReply(run, PhoneUiButton.allButtons[selectionIndex], pickedAbility!));
    }

    /// <summary>
    /// The favour already took effect in PickTry, so a death can break this off at any point and
    /// only the reply and the animation are lost.
    /// </summary>
    private IEnumerator<Wait> HearReply(GameplayData run, PhoneUiButton chosen, AbilityScript ability)
    {
        foreach (var button in PhoneUiButton.allButtons)
            button.GameObject.SetActive(button == chosen);
        // GoesOn isn't asked during this half second, so the press that chose the card can't also
        // dismiss the reply.
        for (var passed = 0f; passed < ChoiceSeconds; passed += Tick.Time)
        {
            if (forceClose_Death)
                yield break;
            Blink(chosen);
            yield return Wait.NextFrame;
        }

        // Without a reply the text is empty, but the wait for a press remains.
        dialogueText!.ShowText(ability.ReplyGetRandom() ?? "");
        DialogueSound(run, useReplyVersion: true);
        while (!forceClose_Death && !GoesOn())
        {
            Blink(chosen);
            ShowGoOn(dialogueText.AllLettersShown && Util.AngleSin(Tick.HZ_1 * Tick.PassedTime) > 0);
            yield return Wait.NextFrame;
        }
        ShowGoOn(false);
        chosen.HighlightOff();
        if (!forceClose_Death)
            RunModifierScript.TriggerAnimation_IfEquipped(RunModifierScript.Identifier.phoneEnhancer);
    }

    private void ShowGoOn(bool isLit)
    {
        // Asked only on the change from dark to lit, so the prompt is renewed with each flash and
        // not with each frame.
        if (isLit && !goOnPrompt!.GameObject.ActiveSelf)
            goOnPrompt.Text = Controls.MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PLAYER_INDEX, Action.menuSelect) ?? "";
        goOnPrompt!.GameObject.SetActive(isLit);
    }

    /// <summary>
    /// Called every frame, hence without sound and vibration. The sign of a sine over the passed
    /// time decides between lit and dark.
    /// </summary>
    private static void Blink(PhoneUiButton button)
    {
        if (Util.AngleSin(Tick.HZ_4 * Tick.PassedTime) > 0)
            button.Highlight(useSoundAndVibration: false);
        else
            button.HighlightOff();
    }

    /// <summary>
    /// At most one remark comes of it: the first needs closeDialogueFlag_JustTransformedTo999
    /// unset, the second needs it set.
    /// </summary>
    private void ClosingDialogueEvaluate()
    {
        if (GameplayData.Instance is null)
            return;
        if (DrawersScript.GetDrawersUnlockedNum() == 0 && !closeDialogueShown_FirstTime && !closeDialogueFlag_JustTransformedTo999)
        {
            closeDialogueShown_FirstTime = true;
            Remark(FirstTimeRemarks);
        }
        if (!GameplayData.NineNineNine_IsTime() || !closeDialogueFlag_JustTransformedTo999 || closeDialogueShown_999Transformation)
            return;
        closeDialogueShown_999Transformation = true;
        closeDialogueFlag_JustTransformedTo999 = false;
        GameplayMaster.SetGamePhase(GameplayMaster.GamePhase.cutscene);
        CameraController.SetPosition(CameraPose.SlotFromTop, false, 2);
        Remark(TransformationRemarks);
    }

    private static void Remark(string[] remarks) => DialogueScript.SetDialogue(false, "DIALOGUE_JUST_THREE_DOTS", Util.Choose(remarks));
}
