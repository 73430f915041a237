/*
 * Goes through the flags that loading left in Data and shows a box for each thing the player
 * should know: unreadable, mended or earlier data, a corrupted file still present, reset settings
 * and changes between builds. Several can follow one another. Some ways through quit the game, so
 * Intro checks Application.IsQuitting once this is done.
 */
namespace Quarnvale;

/// <remarks>What happened to the player's data since he was last here.</remarks>
public sealed partial class IntroScript
{
    private const string BadNews = "SoundSlotSymbolShowUp_6";

    private IEnumerator<Wait> TellAboutSavedData()
    {
        if (Data.JsonErrorWhileLoadingGame_Get())
        {
            Sound.Play_Unpausable(BadNews);
            // Three cases: data out of reach gets a warning and the intro goes on; data set aside
            // gets a message and the game quits; if setting aside fails, the player is told and
            // the intro goes on.
            if (Data.IsGameOutOfReach)
            {
                yield return Tell("POP_UP_TITLE_WARNING", "UI_SAVE_OLD_WAITS");
            }
            else if (Data.SetUnreadableGameAside())
            {
                yield return Tell("INTRO_POPUP_GENERAL_DATA_CORRUPTION_TITLE", "INTRO_POPUP_GENERAL_DATA_CORRUPTION_DESCR");
                Application.Quit();
                // Without this the later boxes would still follow the call to quit.
                yield break;
            }
            else
            {
                yield return Tell("INTRO_POPUP_GENERAL_DATA_CORRUPTION_TITLE", "INTRO_POPUP_GENERAL_DATA_CORRUPTION_STUCK_DESCR");
            }
        }
        if (Data.IsGameMended || Data.IsGameEarlier)
        {
            Sound.Play_Unpausable(BadNews);
            yield return Tell("INTRO_POPUP_GENERAL_DATA_CORRUPTION_TITLE", Data.IsGameEarlier ? "UI_SAVE_EARLIER" : "UI_SAVE_MENDED");
        }
        // Goes by the file itself, so the question returns at each start that finds it. Yes goes
        // on, No quits.
        if (File.Exists(PlatformDataMaster.PathGet_GameDataFile(Data.GameDataIndex, PlatformDataMaster.CORRUPTED_APPENDIX)))
        {
            Sound.Play_Unpausable(BadNews);
            yield return AskAbout(
                "INTRO_POPUP_GENERAL_DATA_CORRUPTION_REMINDER_TITLE", "INTRO_POPUP_GENERAL_DATA_CORRUPTION_REMINDER_DESCR", onNo: Application.Quit);
            if (Application.IsQuitting)
                yield break;
        }
        if (Data.settingsResetFlag)
            yield return Tell("INTRO_POPUP_SETTINGS_CHANGED_TITLE", "INTRO_POPUP_SETTINGS_CHANGED_DESCR");
        if (Data.publisherBuildFlag_FromFirstToSecond)
            yield return Tell("INTRO_POPUP_PUBLISHER_BUILD_DATA_CHANGE_1_TO_2_TITLE", "INTRO_POPUP_PUBLISHER_BUILD_DATA_CHANGE_1_TO_2_DESCR");
        // Of a run that nobody could read nothing can be told yet.
        if (!Data.redButtonChange_ShowPopUps_ForV0_4 || Data.IsGameOutOfReach)
            yield break;
        // Marked, and the save begun, before the two messages, so the reset doesn't depend on the
        // player reading them to the end.
        Data.game!.enforceRunReset = true;
        Data.SaveGame(Data.GameSavingReason.setFlag_RunForceReset).Forget("IntroScript.TellAboutSavedData");
        yield return Tell("INTRO_POPUP_RED_BUTTON_CHARMS_CHANGE_TITLE", "INTRO_POPUP_RED_BUTTON_CHARMS_CHANGE_DESCR");
        yield return Tell("INTRO_POPUP_GAME_SOFT_RESET_TITLE", "INTRO_POPUP_GAME_SOFT_RESET_DESCR");
    }
}
