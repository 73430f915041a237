namespace Quarnvale;

/// <remarks>What can't be taken back is asked about first.</remarks>
public sealed partial class MainMenuScript
{
    /// <summary>A press too many must not erase anything.</summary>
    private const float EraseAnswerDelay = 0.5f;

    /// <summary>Leads from the first question about erasing to the second.</summary>
    private Routine? eraseRoutine;

    private static void AskToRestart()
    {
        Sound.Play("SoundMenuSelect");
        DialogueScript.Close();
        Ask("DIALOGUE_MAIN_MENU_RESTART_ARE_YOU_SURE", Die);
    }

    private static void AskToQuit()
    {
        Sound.Play("SoundMenuSelect");
        var question = GameplayMaster.IsCustomSeed()
            ? "DIALOGUE_MAIN_MENU_CLOSE_GAME_ARE_YOU_SURE_SEEDED_RUN"
            : "DIALOGUE_MAIN_MENU_CLOSE_GAME_ARE_YOU_SURE";
        Ask(question, static () =>
        {
            Sound.Play("SoundMenuSelect");
            GameplayMaster.FCall_MenuDrawer_MainMenu_CloseTry();
            GameplayMaster.SetGamePhase(GameplayMaster.GamePhase.closingGame);
        });
    }

    private void AskToErase()
    {
        Sound.Play("SoundMenuSelect");
        Ask("DIALOGUE_MAIN_MENU_RESET_DATA_ARE_YOU_SURE", () =>
        {
            DialogueScript.Close();
            if (eraseRoutine is not { IsRunning: true })
                eraseRoutine = StartRoutine(AskAgainToErase());
        });
        DialogueScript.SetDialogueInputDelay(EraseAnswerDelay);
    }

    private static IEnumerator<Wait> AskAgainToErase()
    {
        yield return Wait.NextFrame;
        Ask("DIALOGUE_MAIN_MENU_RESET_DATA_ARE_YOU_SURE_2", static () =>
        {
            Sound.Play("SoundMenuFileDestroy");
            CameraGame.Shake(2);
            GameplayMaster.GameDataReset_FlagIt();
            Die();
        });
        DialogueScript.SetDialogueInputDelay(EraseAnswerDelay);
    }

    /// <summary>The next run begins as always: by the trapdoor.</summary>
    private static void Die()
    {
        GameplayMaster.FCall_MenuDrawer_MainMenu_CloseTry();
        GameplayMaster.DieTry(GameplayMaster.DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
    }

    private static void Ask(string question, DialogueScript.AnswerCallback onYes)
    {
        // Also when little time is left before a death.
        DialogueScript.NextIsLegalDuringDeathCooldown();
        DialogueScript.SetQuestionDialogue(false, onYes, static () => Sound.Play("SoundMenuBack"), question);
    }
}
