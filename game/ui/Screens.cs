/*
 * Answers what the open screens hold back, and closes them when the player dies. Each row of the
 * table joins a name, a question that is asked anew at every call, the flags that the screen holds
 * and, for some, an action for a death. HoldBack looks for an open row with a matching flag,
 * CloseForDeath runs the actions in row order, and NamesOfOpen lists what is open. Nothing about
 * openness is stored here, so the answers follow the screens at once. The place of a new row
 * decides when a death closes it.
 */
using static Quarnvale.Screens.What;

namespace Quarnvale;

/// <summary>All that can lie over the room or take the player's eyes: what is open, and what that holds back. A new screen is a row here.</summary>
public static class Screens
{
    /// <summary>What waits while a screen is open.</summary>
    [Flags]
    public enum What
    {
        /// <summary>
        /// A row with this value can't hold anything back, since its test in HoldBack gives 0; it
        /// still counts for the list of names and, if it has an action, for a death.
        /// </summary>
        Nothing = 0,

        /// <summary>Pointing at things in the room.</summary>
        RoomMenus = 1,

        /// <summary>The line that says what a thing does.</summary>
        PromptLine = 2,

        /// <summary>The steps of a death.</summary>
        Fall = 4,

        /// <summary>The bar that throws a run away.</summary>
        Restart = 8,
    }

    /// <summary>A death closes them from top to bottom.</summary>
    private static readonly Screen[] All =
    [
        new("pop-up menu",        ScreenMenuScript.IsEnabled,                             RoomMenus | PromptLine | Fall | Restart, ScreenMenuScript.ForceClose_Death),
        new("dialogue",           DialogueScript.IsEnabled,                               RoomMenus | PromptLine | Fall | Restart, DialogueScript.Close),
        new("inspected charm",    PowerupScript.CameraIsInspecting,                       Fall,                                    PowerupScript.ForceCloseInspection_Death),
        new("terminal",           TerminalScript.IsLoggedIn,                              Fall),
        new("telephone",          PhoneScript.IsOn,                                       RoomMenus | PromptLine),
        new("call",               PhoneUiScript.IsEnabled,                                Fall | Restart,                          PhoneUiScript.ForceClose_Death),
        new("toy phone",          ToyPhoneUIScript.IsEnabled,                             RoomMenus | PromptLine | Fall | Restart, ToyPhoneUIScript.ForceClose_Death),
        new("pause menu",         MainMenuScript.IsEnabled,                               Fall | Restart,                          MainMenuScript.ForceClose_Death),
        new("magazine",           MagazineUiScript.IsEnabled,                             RoomMenus | PromptLine | Fall | Restart, MagazineUiScript.ForceClose_Death),
        new("toilet",             WCScript.IsPerformingAction,                            RoomMenus | PromptLine | Fall | Restart, WCScript.ForceClose_Death),
        new("deck box",           DeckBoxUI.IsEnabled,                                    RoomMenus | PromptLine | Fall | Restart, DeckBoxUI.ForceClose_Death),
        new("grafting machine",   SurgeryMachine.IsEnabled,                               RoomMenus | PromptLine | Restart,        SurgeryMachine.ForceClose_Death),
        new("leaderboards",       LeaderboardsUIScript.IsEnabled,                         Nothing,                                 static () => LeaderboardsUIScript.instance!.ForceClose = true),
        new("memo",               MemoScript.IsEnabled,                                   Nothing,                                 static () => MemoScript.Close(forceClose: false)),
        new("pack deal",          MemoryPackDealUI.IsDealRunnning,                        RoomMenus | PromptLine | Restart),
        new("drawer's key",       DrawersScript.IsKeyAnimationPlaying,                    RoomMenus | PromptLine),
        new("debt being cleared", ATMScript.DebtClearCutsceneIsPlaying,                   PromptLine),
        new("charm animations",   PowerupTriggerAnimController.HasAnimations,             RoomMenus | Fall),
        new("unlocked charm",     PowerupTriggerAnimController.IsShowingUnlockAnimation,  PromptLine),
        new("charm being lost",   PowerupTriggerAnimController.IsShowingDiscardAnimation, PromptLine),
        new("carried key",        RewardUIScript.IsEnabled,                               Restart),
        new("poll",               TwitchUiScript.IsEnabled,                               Restart),
        new("seed menu",          SeedMenuScript.IsEnabled,                               Nothing),
        new("cards inspector",    CardsInspectorScript.IsEnabled,                         Nothing),
        new("statistics",         StatsScript.IsEnabled,                                  Nothing),
        new("tutorial",           TutorialScript.IsEnabled,                               Nothing),
        new("credits",            EndingCreditsScript.IsEnabled,                          Nothing),
        new("graft ending",       GraftEndingScript.IsEnabled,                            Nothing),
        new("console",            ConsolePrompt.ConsoleIsEnabled,                         RoomMenus),
        new("shortcuts",          static () => MobileDebugMenu.IsOpenInstance || DebugMenu.IsOpen(), RoomMenus),
        new("loading notice",     LoadingScreenNotifications.IsEnabled,                   Nothing),
    ];

    /// <summary>Some open screen makes it wait.</summary>
    public static bool HoldBack(What what)
    {
        // One shared flag is enough, and flags may be combined. With only the pause menu open,
        // which holds Fall and Restart (4 + 8 = 12), RoomMenus gives 12 & 1 = 0 and the search
        // goes on to false, while RoomMenus | Fall gives 12 & 5 = 4 and returns true. The flags
        // are tested first, so a row that can't matter isn't asked whether it is open.
        foreach (var screen in All)
            if ((screen.Holds & what) != 0 && screen.IsOpen())
                return true;
        return false;
    }

    /// <summary>Only what is open: the others would take it for the next time.</summary>
    public static void CloseForDeath()
    {
        // Each row is asked when its turn comes, so if one action also shuts a later screen, that
        // one's action doesn't run. The leaderboards' action relies on the question before it: it
        // uses the instance without a null check.
        foreach (var screen in All)
            if (screen.CloseForDeath is { } close && screen.IsOpen())
                close();
    }

    /// <summary>
    /// Names come in row order: an open pause menu and memo give "pause menu, memo". DefaultIfEmpty
    /// puts in "nothing" when no row is open.
    /// </summary>
    public static string NamesOfOpen() => string.Join(", ", All.Where(static screen => screen.IsOpen()).Select(static screen => screen.Name).DefaultIfEmpty("nothing"));

    /// <summary>
    /// Without a CloseForDeath, as for the terminal or the telephone, a death passes the screen
    /// over here even while it is open.
    /// </summary>
    private sealed record Screen(string Name, Func<bool> IsOpen, What Holds, Action? CloseForDeath = null);
}
