/*
 * Turns the slot machine on by asking the player for a stake. FCall_SlotMachineTurnOnTry refuses
 * when no round is left, lets Remind put a hint in place of the menu, and otherwise calls
 * OpenBetMenu. The menu's options lead to the _GotoGambling_ methods, which place their bet first
 * and then go on to _GotoGambling, or to _CancelSlotMachine, which hands the camera back. All
 * three bets end in Bet, which sets the spins and takes the coins.
 */
using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>The slot machine is off: what the player stakes on the next round.</remarks>
public sealed partial class GameplayMaster
{
    /// <summary>Under which the camera lets the player look round while he chooses.</summary>
    private const string BetMenuReason = "slotPickSpins";

    /// <summary>Whoever has clicked through a dialogue or the end of a round may need so long to notice that it is over.</summary>
    private const double HastySeconds = 2.5;

    /// <summary>
    /// Static, so that a new GameplayMaster doesn't repeat a hint that was given under an earlier
    /// one.
    /// </summary>
    public static bool _failsafeTriggered_NeverDeposited;
    public static bool _failsafeTriggered_NeverEquippedACharm;
    /// <summary>
    /// Set by Remind when a hint takes the place of the menu. While it is set, the next try gets
    /// past Remind and reaches the menu.
    /// </summary>
    public bool dialogueJustInterruptedTurnOn;

    public static void FCall_SlotMachineTurnOnTry()
    {
        // The press that closed a dialogue must not count as a try at the machine too.
        if (DialogueScript.HasClosedJustNow())
            return;
        if (GameplayData.RoundsLeftToDeadline() <= 0)
        {
            Refusal.Show();
            return;
        }
        if (!instance!.Remind())
            instance.OpenBetMenu();
    }

    public void _GotoGambling_Max()
    {
        // The bet comes first, so that spins and coins are settled before gambling starts.
        _BetMax();
        _GotoGambling();
    }

    public void _GotoGambling_Mid()
    {
        _BetMid();
        _GotoGambling();
    }

    public void _GotoGambling_Free()
    {
        _BetFree();
        _GotoGambling();
    }

    public void _BetMax()
    {
        GameplayData.LastBet_IsBigSet();
        GameplayData.SmallAndBigBet_CountIncrease(0, 1);
        // Both arguments are worked out before Bet runs, and so before the coins are taken.
        Bet(GameplayData.GetHypotehticalMaxSpinsBuyable(), GameplayData.SpinCostMax_Get());
    }

    public void _BetMid()
    {
        GameplayData.LastBet_IsSmallSet();
        GameplayData.SmallAndBigBet_CountIncrease(1, 0);
        Data.GameData.inst!.UnlockSteps_Garbage++;
        Bet(GameplayData.GetHypotehticalMidSpinsBuyable(), GameplayData.SpinCostMid_Get());
    }

    /// <summary>For those who can't pay: one spin.</summary>
    public void _BetFree()
    {
        // The free spin is recorded as a big bet, in the last bet as well as in the count.
        GameplayData.LastBet_IsBigSet();
        GameplayData.SmallAndBigBet_CountIncrease(0, 1);
        // Extra spins still count: with 2 of them the player gets 1 + 2 = 3 spins for nothing.
        Bet(1, 0);
    }

    public void _CancelSlotMachine()
    {
        // Takes back what OpenBetMenu did: the cursor, the close-up and the camera's reason. The
        // reason must be the same string that was set, or it would stay behind.
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
        LookAt(CameraPose.Free, 1);
        CameraController.ScreenMenuIgnore_RemoveReason(BetMenuReason);
    }

    /// <remarks>Spins and cost come from the caller, for both depend on the coins that are taken here.</remarks>
    private static void Bet(int spins, BigInteger cost)
    {
        // At least one spin remains even if the extra spins are negative: 7 - 2 gives 5, but 1 - 3
        // is raised to 1.
        GameplayData.SpinsLeftSet(Math.Max(1, spins + GameplayData.ExtraSpinsGet(true)));
        GameplayData.CoinsAdd(-cost, addToStats: false);
        SlotAnimationCoinsSet(cost);
    }

    /// <summary>Once each since the game was started, and never twice in a row.</summary>
    /// <returns>True when a reminder took the place of the bet menu.</returns>
    private bool Remind()
    {
        // Hints are for a run with two rounds or fewer to its deadline and no drawer unlocked yet.
        if (dialogueJustInterruptedTurnOn || GameplayData.RoundsLeftToDeadline() > 2 || DrawersScript.GetDrawersUnlockedNum() > 0
            || GameplayData.RunModifier_GetCurrent() == RunModifierScript.Identifier.oneRoundPerDeadline)
            return false;
        // What would remain after the biggest bet. With 100 coins and a cost of 30 it is 70, which
        // brings the hint if the next deposit is 30, because 70 > 60; at exactly 60 it doesn't.
        var coinsToSpare = GameplayData.CoinsGet() - GameplayData.SpinCostMax_Get();
        if (!_failsafeTriggered_NeverDeposited && coinsToSpare > 2 * GameplayData.NextDepositAmmountGet(forceDefault: true))
        {
            TalkAt(CameraPose.ATMStraight, 0, 0, "DIALOGUE_FAILSAFE_DEPOSIT_INTEREST_REMINDER");
            _failsafeTriggered_NeverDeposited = true;
        }
        else if (!_failsafeTriggered_NeverEquippedACharm && StoreCapsuleScript.CanBuyAnything())
        {
            TalkAt(CameraPose.Store, 0, 0, "DIALOGUE_FAILSAFE_CHARMS_REMINDER");
            _failsafeTriggered_NeverEquippedACharm = true;
        }
        else
        {
            return false;
        }
        dialogueJustInterruptedTurnOn = true;
        return true;
    }

    /// <summary>
    /// The number of spins the player can buy chooses the options. With none there is just the free
    /// bet, with one there is no half bet since it couldn't be smaller, and from two on both are
    /// offered. Cancel must stay last, because its index is taken from the length.
    /// </summary>
    private void OpenBetMenu()
    {
        (string Key, ScreenMenuScript.OptionEvent Event)[] options = GameplayData.GetHypotehticalMaxSpinsBuyable() switch
        {
            <= 0 => [("SCREEN_MENU_OPTION_BET_OFFERED", _GotoGambling_Free), ("SCREEN_MENU_OPTION_BET_CANCEL", _CancelSlotMachine)],
            1 => [("SCREEN_MENU_OPTION_BET_FULL", _GotoGambling_Max), ("SCREEN_MENU_OPTION_BET_CANCEL", _CancelSlotMachine)],
            _ =>
            [
                ("SCREEN_MENU_OPTION_BET_FULL", _GotoGambling_Max),
                ("SCREEN_MENU_OPTION_BET_HALF", _GotoGambling_Mid),
                ("SCREEN_MENU_OPTION_BET_CANCEL", _CancelSlotMachine),
            ],
        };
        var isPhone = PlatformMaster.PlatformIsMobile();
        ScreenMenuScript.Open(
            resetCursor: true,
            closeOnSelect: true,
            cancelOptionIndex: options.Length - 1,
            isPhone ? ScreenMenuScript.Positioning.slotMachineFixedMobile : ScreenMenuScript.Positioning.centerDownLittle,
            extraOptionsSpacing: 0,
            Translation.Get("SCREEN_MENU_TITLE_BET"),
            Array.ConvertAll(options, static option => Strings.Translated(Strings.SantizationKind.menus, option.Key)),
            scaleFactor: isPhone ? 2 : 1,
            refresh: false,
            Array.ConvertAll(options, static option => option.Event));
        ScreenMenuScript.HideShadow();
        ScreenMenuScript.HideWhenCameraIsMoving(instantHide: true);
        // A menu that opens within 2.5 seconds of the room's menus running again may catch a press
        // meant for what came before.
        if (DiegeticMenuController.MainMenu!.RunsFor() < HastySeconds)
            ScreenMenuScript.MindHaste();
        ScreenMenuScript.AudioClipsSet("SoundSlotMenuShowUp", "SoundSlotMenuHover", "SoundSlotMenuSelect", "SoundSlotMenuBack");
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, true);
        LookAt(CameraPose.SlotScreenCloseUp, 2);
        CameraController.ScreenMenuIgnore_SetReason(BetMenuReason);
        SlotMachineScript.instance!.TopTextSet_RoundsOverMaxRounds();
    }
}
