/*
 * Turns one frame of input into hanging up, another offer or a pick. NavigationUpdate finds the
 * button under the cursor through Hovered or follows the links through Stepped, has Select mark a
 * change, and on a press calls RerollTry or PickTry. Buttons are known by their place in
 * PhoneUiButton.allButtons, so InitializeAll must have sorted that list first. RerollTry and
 * PickTry check whether the wish can be granted before they change anything in the run.
 */
using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <remarks>Hang up, hear another offer, or take one.</remarks>
public sealed partial class PhoneUiScript
{
    private const int NothingSelected = -1;
    private const int BackButton = 0;
    private const int RerollButton = 1;

    /// <summary>Beyond it a stick points to one side.</summary>
    private const float AxisThreshold = 0.35f;

    private int selectionIndex = NothingSelected;
    /// <summary>
    /// The stick as Stepped last saw it. Without it a stick held to one side would step in every
    /// frame.
    /// </summary>
    private Vector2 inputAxisRawPrev;
    private AbilityScript? pickedAbility;
    private Haste? haste;

    /// <summary>One frame of an open call.</summary>
    private void NavigationUpdate(GameplayData gpDataInst, out bool goBack, out bool rerolled, out AbilityScript? abilityPicked)
    {
        (goBack, rerolled, abilityPicked) = (false, false, null);
        // Works without a selection and before haste is over, so the player can hang up in any
        // frame of the choice.
        if (Controls.ActionButton_PressedGet(player, Action.menuBack))
        {
            Sound.Play("SoundPhoneBack");
            goBack = true;
            return;
        }
        haste!.Watch();
        var isSelecting = Controls.IsChoosing(PLAYER_INDEX);
        var before = selectionIndex;
        // While the cursor is visible it alone decides, and moving it off the buttons gives -1,
        // which clears the selection.
        var now = VirtualCursors.IsCursorVisible(PLAYER_INDEX) ? Hovered() : Stepped(isSelecting);
        if (now != before)
            Select(now);
        // Who only finds the buttons with his first press hasn't chosen one yet.
        if (!isSelecting || before < 0 || now < 0 || !haste.IsOver)
            return;
        if (now == BackButton)
        {
            Sound.Play("SoundPhoneBack");
            goBack = true;
            return;
        }
        if (now == RerollButton)
            rerolled = RerollTry();
        else if (!PickTry(gpDataInst, now - ABILITIES_SELECTION_INDEX_OFFSET, out abilityPicked))
            return;
        if (TwitchUiScript.IsEnabled())
            TwitchUiScript.Close(abortVote: true);
    }

    /// <summary>
    /// The first hit in the order of the numbers wins.
    /// </summary>
    private static int Hovered()
    {
        var buttons = PhoneUiButton.allButtons;
        for (var i = 0; i < buttons.Count; i++)
            if (buttons[i].IsHovered())
                return i;
        return NothingSelected;
    }

    /// <summary>
    /// Takes one step for each push. With X going 0.2, 0.5, 0.6 only the second frame counts as
    /// right; the stick must fall back to 0.35 or less before it can step right again.
    /// </summary>
    private int Stepped(bool isSelecting)
    {
        var axis = new Vector2(
            Controls.ActionAxisPair_GetValue(player, Action.menuMoveRight, Action.menuMoveLeft),
            Controls.ActionAxisPair_GetValue(player, Action.menuMoveUp, Action.menuMoveDown));
        var (up, down) = (axis.Y > AxisThreshold && inputAxisRawPrev.Y <= AxisThreshold, axis.Y < -AxisThreshold && inputAxisRawPrev.Y >= -AxisThreshold);
        var (right, left) = (axis.X > AxisThreshold && inputAxisRawPrev.X <= AxisThreshold, axis.X < -AxisThreshold && inputAxisRawPrev.X >= -AxisThreshold);
        // Stored before the first return, so that the push that brings up the selection isn't
        // counted again in the next frame.
        inputAxisRawPrev = axis;
        // Nothing is marked yet, so any push or press starts at the first card.
        if (selectionIndex < 0)
            return up || down || left || right || isSelecting ? ABILITIES_SELECTION_INDEX_OFFSET : NothingSelected;

        var selected = PhoneUiButton.allButtons[selectionIndex];
        // Each link is taken from selected and not from next, so a diagonal push moves one step
        // only. Left and right come later and win over up and down where their link can be used.
        var next = selected;
        if (up)
            next = Linked(selected.upButton, next);
        if (down)
            next = Linked(selected.downButton, next);
        if (left)
            next = Linked(selected.leftButton, next);
        if (right)
            next = Linked(selected.rightButton, next);
        return next == selected ? selectionIndex : PhoneUiButton.allButtons.IndexOf(next);
    }

    /// <summary>
    /// ShowOffer switches off the cards that aren't shown. A link to one of them, or a missing
    /// link, leaves the selection as it was.
    /// </summary>
    private static PhoneUiButton Linked(PhoneUiButton? link, PhoneUiButton otherwise) =>
        link.Exists() && link.GameObject.ActiveSelf ? link : otherwise;

    /// <summary>
    /// Clears all marks before it sets the new one, so that no two stay lit. NavigationUpdate calls
    /// it only on a change, which keeps the sound from repeating.
    /// </summary>
    private void Select(int button)
    {
        selectionIndex = button;
        foreach (var other in PhoneUiButton.allButtons)
            other.HighlightOff();
        if (button < 0)
            return;
        Sound.Play("SoundPhoneSelectionChange");
        PhoneUiButton.allButtons[button].Highlight(useSoundAndVibration: true);
    }

    private bool RerollTry()
    {
        Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_MENU_SELECT);
        var cost = GameplayData.PhoneRerollCostGet();
        // Exactly the cost is enough.
        if (GameplayData.ThriskTicketsGet() < cost)
        {
            Refusal.Show();
            return false;
        }
        // Held until the method returns, so that payment, new offer, raised price and counters
        // belong together.
        using var wholeDeal = Data.HoldSaves();
        GameplayData.ThriskTicketsAdd(-cost, true);
        // The same caller offers again: the call is no longer new, so the category stays and only
        // the line and the cards change.
        DefinePhoneStuff(refreshRequestedThis: true);
        GameplayData.PhoneRerollCostIncrease();
        GameplayData.PhoneRerollPerformed_Set(GameplayData.PhoneRerollPerformed_Get() + 1);
        GameplayData.PhoneRerollPerformed_PerDeadline++;
        // DefinePhoneStuff set these texts before the cost and the counters rose, so they are set
        // once more.
        SecondaryButtonsRefresh();
        FlashScreen.SpawnCamera(Colors.GetColor("olive"), 1, 2, CameraGame.firstInstance!.myCamera!);
        Sound.Play("SoundPhoneReroll");
        Data.GameData.inst!.UnlockSteps_VoiceMail++;
        Data.SaveGame(Data.GameSavingReason.phoneReroll);
        return true;
    }

    /// <summary>No save knows a favour that was taken but not marked as taken.</summary>
    private bool PickTry(GameplayData run, int card, out AbilityScript? picked)
    {
        picked = null;
        // Leaves picked null for a card past the end of the list and for the undefined entry that
        // DrawOffer adds when a category has nothing.
        if (card < run._phone_AbilitiesToPick.Count && run._phone_AbilitiesToPick[card] is var identifier and not AbilityScript.Identifier.undefined)
            picked = AbilityScript.AbilityGet(identifier);
        if (picked is null)
        {
            Refusal.Show();
            return false;
        }
        using var wholeDeal = Data.HoldSaves();
        AbilityPick(picked);
        run._phone_abilityAlreadyPickedUp = true;
        PowerupScript.HoleCross_RecordAbilityTry(picked.identifier);
        Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_MENU_SELECT_STRONG);
        if (picked.category == AbilityScript.Category.evil)
        {
            run._phone_EvilCallsPicked_Counter++;
            FloppySlotScript.SixSixSixTextureUpdateToIgnoredCallsLevel(true);
        }
        return true;
    }
}
