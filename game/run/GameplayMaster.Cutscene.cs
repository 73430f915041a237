/*
 * Takes the player from the title into the room and holds him there while something has to be
 * watched or read. IntroPhaseBehaviour waits for the fade and switches to the cutscene phase,
 * where CutscenePhaseBehaviour, called again and again, runs IntroStep and RoundEndStep whenever
 * nothing on screen holds it up. IntroStep goes through card choice, welcome, tutorial question
 * and finalization, one step a call. The intro and the interest and ticket phases must both be
 * done before the delay runs down and preparation begins.
 */
using static Quarnvale.PowerupScript.Identifier;
using CameraPose = Quarnvale.CameraController.PositionKind;
using RewardKind = Quarnvale.RewardBoxScript.RewardKind;

namespace Quarnvale;

/// <remarks>The title, the intro of a run, and every stretch in which the player doesn't walk.</remarks>
public sealed partial class GameplayMaster
{
    /// <summary>
    /// FinishIntro compares the deaths with these two for equality, so a count of 4 unlocks neither
    /// charm.
    /// </summary>
    private const int DeathsForAnkh = 3;
    private const int DeathsForOneTrickPony = 5;

    /// <summary>Charms for what the player has reached over all runs, given at the start of the next one.</summary>
    private static readonly (Func<Data.GameData, bool> IsReached, PowerupScript.Identifier[] Charms)[] UnlocksByProgress =
    [
        (_ => DrawersWon() >= 1, [Dice_4, GeneralModCharm_Clicker, GeneralModCharm_ThriskBellBattery, GeneralModCharm_CrystalSphere, DearDiary]),
        (_ => DrawersWon() >= 2, [Dice_6, DiscA, DiscB, DiscC, PlayingCard_HeartsAce, PlayingCard_ClubsAce, PlayingCard_DiamondsAce, PlayingCard_SpadesAce]),
        (_ => DrawersWon() >= 3, [VineSoupShroom, ShoppingCart, CrowBar, Cigarettes]),
        (_ => DrawersWon() >= 4, [Dice_20, GiantShroom, FideltyCard, BrokenCalculator, AbstractPainting, Jimbo]),
        (progress => progress.doorOpenedCounter > 0,
            [Nose, EyeJar, Pareidolia, Depression, LocomotiveDiesel, LocomotiveSteam, PotatoPower, MusicTape]),
        (progress => progress.doorOpenedCounter > 0 && Data.GameData.RunModifier_WonTimes_Get(RunModifierScript.Identifier.bigDebt) > 0,
            [ConsolationPrize]),
        (progress => progress.goodEndingCounter > 0, [WeirdClock]),
    ];

    /// <summary>
    /// Starts at the first step for a saved run too; IntroStep then passes over the card choice.
    /// </summary>
    public IntroCutscenePhase introCutscenePhase = IntroCutscenePhase.introDialogueOrDeckBox;

    /// <summary>Seconds before a cutscene gives the room back.</summary>
    public float delay = delayReset;

    /// <summary>Waits for the title to open into the room.</summary>
    public void IntroPhaseBehaviour()
    {
        // Without a GeneralUiScript there is no fade to wait for, and the room opens at once.
        if (GeneralUiScript.instance.Exists() && !GeneralUiScript.instance.HasFadedIn())
            return;
        SetGamePhase(GamePhase.cutscene);
        CameraController.SetPosition(CameraPose.Free, instant: true, 0);
        // Comes after the camera has been placed, because the free rotation is taken from where
        // the camera now looks.
        CameraController.SetFreeCameraRotation_ToCamera();
    }

    /// <summary>Gives the room back a moment after the last thing that the player had to watch or read.</summary>
    public void CutscenePhaseBehaviour()
    {
        if (ATMScript.DebtClearCutsceneIsPlaying() || ScreenMenuScript.IsEnabled())
            return;
        if (DialogueScript.IsEnabled())
        {
            // Each dialogue starts the wait afresh, so the full delay follows the last one.
            delay = delayReset;
            return;
        }
        if (PowerupTriggerAnimController.HasAnimations())
        {
            delay = delayReset;
            // Interest and tickets wait as well, so that they don't follow hard on a charm's
            // animation.
            interestsAndTicketsTimer = interestsAndTicketsTimerDelay;
            return;
        }
        // The tutorial holds the intro where it is, but unlike a dialogue it leaves the delay
        // untouched.
        if (TutorialScript.IsEnabled())
            return;
        if (DeckBoxUI.IsEnabled())
        {
            delay = delayReset;
            return;
        }

        IntroStep();
        RoundEndStep();
        // A few very long frames would be over before the intro is.
        if (interestsAndTicketsPhase != InterestsAndTicketsPhase.done || introCutscenePhase != IntroCutscenePhase.done)
            return;
        delay -= Tick.Time;
        if (delay > 0)
            return;
        // Made ready for the next cutscene before this one ends.
        delay = delayReset;
        SetGamePhase(GamePhase.preparation);
    }

    public void IntroFinalization() { }

    public void TutorialPhaseBehaviour() { }

    private void IntroStep()
    {
        // One step is taken per call. A dialogue opened by a step makes CutscenePhaseBehaviour
        // return early, so the next step waits until the player has closed it.
        switch (introCutscenePhase)
        {
            case IntroCutscenePhase.introDialogueOrDeckBox:
                // A saved run whose intro was finished skips ChooseCard through the short circuit,
                // and so equips no inheritance and picks no card. In a new run the step repeats
                // until ChooseCard returns true.
                if (!GameplayData.NewGameIntroFinished_Get() && !ChooseCard())
                    break;
                DeckBoxScript.SetSummonedCard();
                DeckBoxScript.CandlesStateUpdate(forceNormal: false);
                introCutscenePhase = IntroCutscenePhase.tutorial;
                Welcome(Data.GameData.inst!);
                break;
            case IntroCutscenePhase.tutorial:
                // Moved on before the question is put, so that the step isn't taken again once the
                // dialogue closes.
                introCutscenePhase = IntroCutscenePhase.finalization;
                AskForTutorial(Data.GameData.inst!);
                break;
            case IntroCutscenePhase.finalization:
                FinishIntro(Data.GameData.inst!);
                break;
            case IntroCutscenePhase.done:
                break;
            default:
                Log.Error($"IntroCutscenePhase not handled: {introCutscenePhase}");
                break;
        }
    }

    /// <returns>False while the player has yet to pick one.</returns>
    private static bool ChooseCard()
    {
        // May run several times for one run, since it is called again after the deck box closes.
        // What was inherited must therefore be used up on the first pass.
        var progress = Data.GameData.inst!;
        var hasInheritance = Data.GameData.GraftApocalypseHasStuff();
        var inheritedCard = progress.graftApoc_MemCard;
        if (hasInheritance)
            EquipInheritance(progress.graftApoc_Charms);
        // The two excluded values mean that no card was inherited. The charms are equipped all the
        // same, and the card is then chosen in the usual way below.
        if (hasInheritance && inheritedCard is not (RunModifierScript.Identifier.count or RunModifierScript.Identifier.undefined))
        {
            // Before the card is set, for that may save: whoever closed the window then would inherit it again.
            progress.graftApoc_MemCard = RunModifierScript.Identifier.undefined;
            GameplayData.RunModifier_SetCurrent(inheritedCard, setByPlayer: true);
        }
        else if (!DeckBoxScript.IsEnabled())
        {
            // With no deck box to choose from, the default card is set on the player's behalf.
            GameplayData.RunModifier_SetCurrent(RunModifierScript.Identifier.defaultModifier, setByPlayer: true);
        }
        else if (!GameplayData.RunModifier_AlreadyPicked())
        {
            // The open deck box holds up the cutscene. Once a card is picked, the next pass finds
            // it and returns true.
            FCall_DeckBoxOpen();
            return false;
        }
        return true;
    }

    /// <summary>What the last run's end of the world left over: all of it, however little room a new run has.</summary>
    private static void EquipInheritance(List<PowerupScript.Identifier> charms)
    {
        var isAnyEquipped = false;
        foreach (var charm in charms)
        {
            // These entries are not charms to hand on: two are markers of the enumeration, and the
            // third is the charm of the apocalypse itself.
            if (charm is _Graft_Apocalypse or undefined or count)
                continue;
            // Raised again before each Equip, so that no charm relies on the flag still standing
            // from the one before.
            PowerupScript.EquipFlag_IgnoreSpaceCondition();
            // The compound assignment calls Equip even when the flag is already true. A
            // short-circuiting || with the flag on its left would stop after the first success.
            isAnyEquipped |= PowerupScript.Equip(charm, isInitializationCall: false, putInNotBoughtListIfFull: false);
        }
        // Empties the list in the saved progress itself, so a second pass of ChooseCard equips
        // nothing twice.
        charms.Clear();
        // Placement is refreshed once after the loop, and not at all if nothing was equipped.
        if (isAnyEquipped)
            PowerupScript.RefreshPlacementAll();
    }

    private static void Welcome(Data.GameData progress)
    {
        // The first condition that fits decides: a resumed run, then a booked bad ending, then the
        // card's own words, then the first meeting, then the second or third death since startup.
        // If none fits, nothing is said and the intro moves on.
        var ofTheCard = RunModifierScript.AlternativeIntroDialogueGetKey(GameplayData.RunModifier_GetCurrent());
        if (GameplayData.NewGameIntroFinished_Get())
        {
            DialogueScript.SetDialogue(false, Variant("DIALOGUE_WELCOME_BACK_ALT_", 3));
        }
        else if (progress.bookedBadEndingDialogue)
        {
            DialogueScript.SetDialogue(false, "DIALOGUE_WELCOME_BACK_AFTER_BAD_ENDING");
            DialogueScript.SetDialogueInputDelay(1);
        }
        else if (!string.IsNullOrEmpty(ofTheCard))
        {
            DialogueScript.SetDialogue(false, ofTheCard);
        }
        else if (progress.tutorialQuestionEnabled)
        {
            DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_0", "DIALOGUE_INTRO_1");
        }
        else if (deathsNumSinceStartup == 2)
        {
            DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_ALT_0", "DIALOGUE_INTRO_ALT_1");
        }
        else if (deathsNumSinceStartup == 3)
        {
            DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_ALT_ALT_0");
        }
    }

    /// <summary>Once in the life of the saved data.</summary>
    private static void AskForTutorial(Data.GameData progress)
    {
        if (!progress.tutorialQuestionEnabled)
            return;
        // Cleared before the player answers, so either answer settles the matter.
        progress.tutorialQuestionEnabled = false;
        DialogueScript.SetQuestionDialogue(false, TutorialScript.StartTutorial, static () => { }, "DIALOGUE_TUTORIAL_QUESTION_0");
    }

    private void FinishIntro(Data.GameData progress)
    {
        // Set first, so that a later call of IntroStep does nothing.
        introCutscenePhase = IntroCutscenePhase.done;
        SetGamePhase(GamePhase.preparation, extraInfos: EXTRA_INFOS_FROM_INTRO_DIALOGUE);
        MemoScript.SetMessage(MemoScript.Message.inputsMove, DrawersScript.GetDrawersUnlockedNum() > 0 ? MemoScript.TIME_SHORT : MemoScript.TIME_LONG);
        if (progress.deathsDone == DeathsForOneTrickPony)
            PowerupScript.Unlock(OneTrickPony);
        if (progress.deathsDone == DeathsForAnkh)
            PowerupScript.Unlock(Ankh);
        // Must be read before the flag is set below, or progress would unlock nothing. The save
        // comes after both, so it holds the unlocks and the finished intro together.
        if (!GameplayData.NewGameIntroFinished_Get())
            UnlockByProgress(progress);
        GameplayData.NewGameIntroFinished_Set(true);
        Data.SaveGame(Data.GameSavingReason.introFinished);
        // Spins left over mean that the run was saved in the middle of a round. The player is put
        // back at the machine without a new round being started.
        if (GameplayData.SpinsLeftGet() <= 0)
            return;
        SitDown(isRoundNew: false);
        PowerupScript.ShowRoundBeginning();
    }

    private static void UnlockByProgress(Data.GameData progress)
    {
        // Rows are tested independently, so rewards add up. If the reward box holds DrawerKey3,
        // DrawersWon gives 3 and the first three rows apply; DoorKey gives 4 and adds the fourth.
        foreach (var (isReached, charms) in UnlocksByProgress)
            if (isReached(progress))
                foreach (var charm in charms)
                    PowerupScript.Unlock(charm);
    }

    /// <summary>The key that the reward box holds next tells which drawers were won before.</summary>
    private static int DrawersWon() => RewardBoxScript.GetRewardKind() switch
    {
        RewardKind.DrawerKey1 => 1,
        RewardKind.DrawerKey2 => 2,
        RewardKind.DrawerKey3 => 3,
        RewardKind.DoorKey => 4,
        _ => 0,
    };

    /// <summary>One of several wordings; the choice never touches the run's own draws.</summary>
    private static string Variant(string key, int variants) => key + Chance.Range(0, variants);
}
