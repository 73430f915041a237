/*
 * Answers the player's selection of things in the room: reward box, terminal, phones, magazine,
 * toilet, deck box, surgery machine, menu drawer and door. Most handlers check that the thing is
 * there or may be used, refuse if not, and otherwise hand over to its own script. Those that move
 * the view, show the pointer or change the phase have a closing counterpart that must undo it. A
 * door that opens is different: it ends the run.
 */
using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>What the things in the room do when the player selects them.</remarks>
public sealed partial class GameplayMaster
{
    /// <summary>
    /// The count must be greater than this, so the fourth drawer opens the machine.
    /// </summary>
    private const int DrawersThatKeepGraftingLocked = 3;
    private const float TerminalRumble = 0.5f;
    /// <summary>
    /// Names the toilet menu's hold on the camera; adding and removing must use the same text, or
    /// the hold would stay.
    /// </summary>
    private const string ToiletReason = "WC";
    private const string ExitName = "Porta";

    /// <summary>
    /// Looked up by name at the first try of the door, kept afterwards, and searched for again if
    /// it no longer exists.
    /// </summary>
    public GameObject? doorObject;

    public static void FCall_DrawerOpenTry(int id) => DrawersScript.OpenTry(id);

    public static void FCall_RewardBoxPickTry()
    {
        // A prize in an open box can be taken even during a death countdown; only the talk about
        // the box is refused then. The explanations go from the most specific state to the general
        // one, so a decided reward is mentioned before a completed skeleton.
        if (RewardBoxScript.IsOpened() && RewardBoxScript.HasPrize())
            RewardBoxScript.Pick();
        else if (DeathCountdownHasStarted())
            Refusal.Show();
        else
            DialogueScript.SetDialogue(false,
                RewardBoxScript.IsOpened() ? "DIALOGUE_REWARD_BOX_EMPTY"
                : !RewardBoxScript.instance.Exists() ? "DIALOGUE_REWARD_BOX_EXPLANATION"
                : GameplayData.RewardTimeToShowAmmount() ? "DIALOGUE_REWARD_BOX_EXPLANATION_REWARD_DECIDED"
                : GameplayData.CanGetSkeletonKey() ? "DIALOGUE_REWARD_BOX_EXPLANATION_SKELETON_COMPLETED"
                : "DIALOGUE_REWARD_BOX_EXPLANATION");
    }

    public static void FCall_Terminal_Login()
    {
        // Without a terminal nobody could log out again.
        if (DeathCountdownHasStarted() || !TerminalScript.instance.Exists())
        {
            Refusal.Show();
            return;
        }
        TerminalScript.SetState(TerminalScript.State.turnedOn_Request);
        PlayAtTerminal("SoundTerminalLogin");
        MemoScript.Close(false);
        // Entering this phase doesn't move the camera, so the view is set separately below.
        SetGamePhase(GamePhase.terminal);
        LookAt(CameraPose.terminal, 1);
        TerminalScript.instance.myMenuController!.OpenMe();
    }

    public static void FCall_Terminal_Logout()
    {
        TerminalScript.SetState(TerminalScript.State.turnedOff_Request);
        PlayAtTerminal("SoundTerminalTurnOff");
        // The player can walk again from here; coming from the terminal, entering preparation
        // already turns the view at the usual pace.
        SetGamePhase(GamePhase.preparation);
        LookAt(CameraPose.Free, 1);
        TerminalScript.instance!.myMenuController!.Back();
    }

    public static void FCall_Phone_Pickup()
    {
        if (!PhoneScript.instance.Exists())
        {
            Refusal.Show();
            return;
        }
        // The game phase isn't touched here: only the phone's state, the view and the prompt
        // change.
        PhoneScript.StateSet(PhoneScript.State.onIntro);
        LookAt(CameraPose.PhoneDoor, 2);
        PromptGuideScript.ForceClose(resetType: true);
    }

    public static void FCall_Phone_Hangup()
    {
        // The view goes back with a very gentle start, unlike the pickup, which turns at twice the
        // usual pace.
        PhoneScript.StateSet(PhoneScript.State.offNothing);
        LookRound();
    }

    public static void FCall_ToyPhone_Pickup()
    {
        if (ToyPhoneUIScript.instance.Exists())
            ToyPhoneUIScript.instance.PickUp();
        else
            Refusal.Show();
    }

    public static void FCAll_ToyPhone_Hangup()
    {
        if (ToyPhoneUIScript.instance.Exists())
            ToyPhoneUIScript.instance.HangUp();
    }

    public static void FCall_MagazineRead()
    {
        if (MagazineUiScript.instance.Exists())
            MagazineUiScript.Open();
        else
            Refusal.Show();
    }

    public static void FCall_MagazineClose() => MagazineUiScript.Close(initialSetup: false);

    public static void FCall_WcMenuOpen()
    {
        (string Key, ScreenMenuScript.OptionEvent Event)[] options =
        [
            ("SCREEN_MENU_WC_PISS",    static () => LeaveToiletMenu(WCScript.ActionType.piss)),
            ("SCREEN_MENU_WC_POOP",    static () => LeaveToiletMenu(WCScript.ActionType.poop)),
            ("SCREEN_MENU_WC_NOT_NOW", static () => LeaveToiletMenu(WCScript.ActionType.undefined)),
        ];
        // OpenMenu takes the last option, here index 2, as the way back, so "not now" must stay at
        // the end.
        OpenMenu(ScreenMenuScript.Positioning.center, Translation.Get("SCREEN_MENU_WC_TITLE"), Array.ConvertAll(
            options, static option => (Strings.Translated(Strings.SantizationKind.menus, option.Key), option.Event)));
        // Only the options release the camera and hide the pointer. If the menu didn't open,
        // holding the camera would leave nothing to let it go.
        if (!ScreenMenuScript.IsEnabled())
            return;
        CameraController.DisableReason_Add(ToiletReason);
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, true);
    }

    public static void FCall_DeckBoxOpen()
    {
        // Once a card has been picked for the run, the box only shows the collection.
        if (DeckBoxUI.instance.Exists())
            DeckBoxUI.Open(GameplayData.RunModifier_AlreadyPicked() ? DeckBoxUI.UiKind.seeCollection : DeckBoxUI.UiKind.pickCardForTheRun);
        else
            Refusal.Show();
    }

    public static void FCall_DeckBoxClose() => DeckBoxUI.Close();

    public static void FCall_SurgeryMachine_Open()
    {
        if (SurgeryMachine.IsEnabled())
            return;
        // A drawer that was won just now counts, though no save knows of it yet.
        if (DrawersScript.GetDrawersUnlockedNum_Local() > DrawersThatKeepGraftingLocked)
            SurgeryMachine.Open();
        else
            DialogueScript.SetDialogue(false, "DIALOGUE_GRAFT_MACHINE_LOCKED");
    }

    public static void FCall_MenuDrawer_MainMenu_OpenTry()
    {
        MenuDrawerScript.Open(MenuDrawerScript.Kind.mainMenu);
        // Opening can fail, and outside preparation the view belongs to something else; in both
        // cases the camera and pointer are left alone.
        if (!MenuDrawerScript.IsOpened(MenuDrawerScript.Kind.mainMenu) || GetGamePhase() != GamePhase.preparation)
            return;
        LookAt(CameraPose.MenuDrawer_Menu, 1);
        // Whoever turns round finds the pointer in the middle.
        MainMenuScript.PlacePointer();
    }

    public static void FCall_MenuDrawer_MainMenu_CloseTry()
    {
        MainMenuScript.Close();
        MenuDrawerScript.CloseAll();
        // The view is given back under the same phase condition that let the opening turn it.
        if (GetGamePhase() == GamePhase.preparation)
            LookRound();
    }

    public static void FCall_DoorOpenTry()
    {
        var run = instance!;
        if (!run.doorObject.Exists())
            run.doorObject = GameObject.Find(ExitName);
        // On success the countdown is stopped before the ending begins, so it can't run on into
        // it. A failed try falls through to the locked-door line.
        if (DoorScript.OpenTry())
        {
            GameplayData.PrizeWasUsedSet();
            run._DeathCountdownReset(stopAmbience: true);
            SetGamePhase(GamePhase.endingWithoutDeath);
            StopDiscs();
            return;
        }
        // Either the key as the run's reward or a prize still in the box is enough for the
        // ordinary line; the wrong-key line needs both to be false.
        var isRightKey = RewardBoxScript.GetRewardKind() == RewardBoxScript.RewardKind.DoorKey || RewardBoxScript.HasPrize();
        DialogueScript.SetDialogue(true, isRightKey ? "DIALOGUE_DOOR_CLOSED_0" : "DIALOGUE_DOOR_CLOSED_WRONG_KEY_0");
        // The sound comes from 4 units above the door object's position. Without the object the
        // dialogue is still shown, only silently.
        if (run.doorObject.Exists())
            Sound.Play3D("SoundDoorLocked", run.doorObject.Transform.Position + new Vector3(0, 4, 0), Sound.DIST_SMALL);
    }

    private static void PlayAtTerminal(string sound)
    {
        Sound.Play3D(sound, TerminalScript.instance!.Transform.Position, Sound.DIST_MEDIUM);
        Controls.VibrationSet_PreferMax(instance!.player, TerminalRumble);
    }

    private static void LeaveToiletMenu(WCScript.ActionType action)
    {
        // Undoes what FCall_WcMenuOpen set up, for every option, before any action starts. The
        // undefined action means that the player only leaves.
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
        CameraController.DisableReason_Remove(ToiletReason);
        if (action != WCScript.ActionType.undefined)
            WCScript.StartAction(action);
    }

    /// <summary>A pop-up menu about a thing; its last option is the way back.</summary>
    private static void OpenMenu(ScreenMenuScript.Positioning place, string title, params (string Text, ScreenMenuScript.OptionEvent Event)[] options) =>
        ScreenMenuScript.Open(place, title, options.Length - 1, options);
}
