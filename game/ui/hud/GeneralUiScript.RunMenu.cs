/*
 * Lets the player go on with the last run, start a new one or type a seed, and leaves the answer
 * in requestedNewSessionReset. RunMenu, which TitleFlow waits for, fades the backdrop in while
 * ChooseRun opens the menu and polls it each frame. The option handlers record the choice and
 * close the menu, which ends the polling; ChooseRun then finishes or goes on to the seed menu.
 * When RunMenu is over, TitleFlow reads the flag and resets the session if it is set.
 */
namespace Quarnvale;

/// <remarks>Go on with the last run, or begin another one.</remarks>
public sealed partial class GeneralUiScript
{
    private const float BackdropFadePerSecond = 4;
    private const string LineGap = "<size=20%>\n</size>";

    /// <summary>The menu was left to type a seed.</summary>
    private bool gotoSeedInputMenu;

    /// <summary>
    /// Leaves requestedNewSessionReset alone: TitleFlow opens this menu only while it is false, so
    /// the flow goes on into the room.
    /// </summary>
    public void _IntroMenuContinue()
    {
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
        // Whoever has done these things needn't be reminded of them.
        if (GameplayData.HasDepositedSomething())
            GameplayMaster.FailsafeOverDeposit_SetTriggered();
        if (PowerupScript.list_EquippedNormal.Count > 0)
            GameplayMaster.FailsafeCharms_SetTriggered();
        ScreenMenuScript.Close(false);
    }

    public void _IntroMenuNewGame()
    {
        requestedNewSessionReset = true;
        ScreenMenuScript.Close(false);
    }

    public void _IntroMenuNewSeededGame()
    {
        // Asked again here because the locked option is still in the list. On refusal the menu
        // stays open, since it was opened with closeOnSelect false.
        if (!GameplayMaster.CanInputSeed())
        {
            Sound.Play_Unpausable("SoundMenuError");
            return;
        }
        // Must be set before the menu closes, as ChooseRun reads it as soon as the menu is gone.
        gotoSeedInputMenu = true;
        ScreenMenuScript.Close(false);
    }

    private IEnumerator<Wait> RunMenu(bool hasOldSession, bool canInputSeed)
    {
        // Not waited for yet, so the menu can be used during the fade.
        var appearing = StartRoutine(FadeBackdrop(0, 1));
        yield return Wait.For(ChooseRun(hasOldSession, canInputSeed));
        // A quick choice can come before the fade-in ends; without this wait two fades would write
        // the same opacity.
        yield return Wait.For(appearing);
        yield return Wait.For(FadeBackdrop(1, 0));
    }

    private IEnumerator<Wait> FadeBackdrop(float from, float to)
    {
        runMenuBackdrop!.GameObject.SetActive(true);
        // Ends only on exact equality, so MoveTowards has to land on the target. At 4 per second,
        // the way from 0 to 1 takes a quarter of a second.
        for (runMenuBackdrop.Opacity = from; runMenuBackdrop.Opacity != to;)
        {
            runMenuBackdrop.Opacity = Util.MoveTowards(runMenuBackdrop.Opacity, to, BackdropFadePerSecond * Tick.Time);
            yield return Wait.NextFrame;
        }
        runMenuBackdrop.GameObject.SetActive(to > 0);
    }

    private IEnumerator<Wait> ChooseRun(bool hasOldSession, bool canInputSeed)
    {
        titleScreenHolder!.SetActive(false);
        yield return Wait.NextFrame;
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, true);
        do
        {
            // Cleared for each round, or a seeded choice from the round before would lead back to
            // the seed menu whatever was chosen now.
            gotoSeedInputMenu = false;
            OpenRunMenu(hasOldSession, canInputSeed);
            // A press remembered from earlier would make the next release of the back key quit the
            // game.
            backKeyIsDown = false;
            // The press that led back from the seed isn't meant for this menu.
            yield return Wait.NextFrame;
            while (ScreenMenuScript.IsEnabled())
            {
                AndroidBackButtonPressedCheck();
                yield return Wait.NextFrame;
            }
            if (!gotoSeedInputMenu)
                yield break;
            SeedMenuScript.Open();
            while (SeedMenuScript.IsEnabled())
                yield return Wait.NextFrame;
        }
        while (GameplayMaster.specificSeedRequest_ForNewGame is null);
        // Reached only with a seed requested; leaving the seed menu without one opens the run menu
        // again.
        requestedNewSessionReset = true;
    }

    /// <summary>As large as any text here: on phones this menu is twice as large.</summary>
    private static string WhySeedsAreLocked() =>
        $"<size={(PlatformMaster.PlatformIsMobile() ? 50 : 100)}%><color=grey>{Translation.Get("SCREEN_MENU_OPTION_NEW_RUN_SEEDED_LOCKED")}</color></size>";

    private void OpenRunMenu(bool hasOldSession, bool canInputSeed)
    {
        var (newRun, seeded) = (Option("SCREEN_MENU_OPTION_NEW_RUN"), Option("SCREEN_MENU_OPTION_NEW_RUN_SEEDED"));
        if (!canInputSeed)
            seeded += $" {Strings.TEXT_SYMBOL_RED_LOCK}\n{LineGap}{WhySeedsAreLocked()}";
        var title = Translation.Get("SCREEN_MENU_TITLE_RUN");
        // Handlers stand in the same order as their options, so a change to one list needs the
        // same change in the other.
        if (hasOldSession)
            Open(title, [Option("SCREEN_MENU_OPTION_CONTINUE"), newRun, seeded], _IntroMenuContinue, _IntroMenuNewGame, _IntroMenuNewSeededGame);
        else
            Open(title, [newRun, seeded], _IntroMenuNewGame, _IntroMenuNewSeededGame);
        VirtualCursors.CursorOnOptionSet(PLAYER_INDEX);
        Sound.Play("SoundMenuPopUp");

        static string Option(string key) => Strings.Translated(Strings.SantizationKind.menus, key);

        static void Open(string title, string[] options, params ScreenMenuScript.OptionEvent?[] events) => ScreenMenuScript.Open(
            resetCursor: true, closeOnSelect: false, cancelOptionIndex: -1, ScreenMenuScript.Positioning.center, extraOptionsSpacing: 5,
            title, options, scaleFactor: 2, refresh: true, events);
    }
}
