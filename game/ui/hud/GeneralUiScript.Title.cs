using Pose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>From black to the room: by the title and the run menu, or straight on where the player just came from there.</remarks>
public sealed partial class GeneralUiScript
{
    public const float TITLE_SCREEN_FADE_IN_SPEED = 1;
    public const float TITLE_SCREEN_FADE_OUT_SPEED = 1;
    public const float FADE_IN_SPEED = 0.5f;

    /// <summary>How long the prompt blinks when it was followed.</summary>
    private const float StartBlinkTime = 0.5f;

    private Color fadeImageColor = Color.Black;

    /// <summary>The phone's back key went down while this screen showed.</summary>
    private bool backKeyIsDown;

    /// <summary>Starts the title flow.</summary>
    public void FadeIntro()
    {
        titleScreenHolder!.SetActive(false);
        TranslateText(null);
        StartRoutine(TitleFlow());
    }

    public void TranslateText(Controls.InputActionMap? map) =>
        textTitleStart!.Text = Strings.Translated(Strings.SantizationKind.ui, "MENU_OPTION_START_PROMPT");

    /// <summary>On a phone the back key leaves the game from here.</summary>
    public void AndroidBackButtonPressedCheck()
    {
        if (!PlatformMaster.PlatformIsMobile())
            return;
        backKeyIsDown |= Controls.KeyboardButton_PressedGet(player, Controls.KeyboardElement.Esc);
        if (!backKeyIsDown || !Controls.KeyboardButton_ReleasedGet(player, Controls.KeyboardElement.Esc))
            return;
        Log.Message("Android: back button pressed -> Quit application");
        Application.Quit();
    }

    private IEnumerator<Wait> TitleFlow()
    {
        var progress = Data.GameData.inst!;
        // Some saves come in the middle of the intro: the card that was picked by then is used up, and a new run wouldn't have it.
        var hasOldSession = GameplayData.NewGameIntroFinished_Get() || GameplayData.RunModifier_AlreadyPicked();
        var canInputSeed = GameplayMaster.CanInputSeed();
        var comesFromVictory = comingFromVictory;
        comingFromVictory = false;
        SetFade(1);
        CameraController.SetPosition(Pose.RoomTopView, instant: true, 1);

        if (!requestedNewSessionReset)
        {
            var comesFromDeath = GameplayMaster.HasDiedOnce() && !comesFromVictory;
            if (!comesFromDeath)
                yield return Wait.For(TitleScreen());
            if (!comesFromDeath && progress.enforceRunReset)
                (progress.enforceRunReset, requestedNewSessionReset) = (false, true);
            else if (canInputSeed || (hasOldSession && !comesFromDeath))
                yield return Wait.For(RunMenu(hasOldSession, canInputSeed));
            if (requestedNewSessionReset)
            {
                progress.GameplayDataReset(transformSkeletonPieces: true);
                Level.Restart(asyncLoad: false);
                yield break;
            }
        }

        titleScreenHolder!.SetActive(false);
        requestedNewSessionReset = false;
        CameraController.SetPosition(Pose.Free, instant: true, 1);
        yield return Wait.For(Fade(0, FADE_IN_SPEED * (GameplayMaster.HasDiedOnce() || comesFromVictory ? 2 : 1)));
        fadedIn = true;
    }

    private IEnumerator<Wait> TitleScreen()
    {
        titleScreenShowing = true;
        yield return Wait.NextFrame;
        titleScreenHolder!.SetActive(true);
        Sound.Play("SoundTitleImpact");
        yield return Wait.For(Fade(0, TITLE_SCREEN_FADE_IN_SPEED));

        backKeyIsDown = false;
        while (!Controls.IsPressed(Controls.InputAction.menuSelect))
        {
            AndroidBackButtonPressedCheck();
            yield return Wait.NextFrame;
        }
        Sound.Play_Unpausable("SoundMenuStart");
        Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_MENU_SELECT);
        for (var blinked = 0f; blinked < StartBlinkTime; blinked += Tick.Time)
        {
            textTitleStart!.Enabled = Util.AngleSin(Tick.HZ_4 * Tick.PassedTime) > -0.5f;
            yield return Wait.NextFrame;
        }
        textTitleStart!.Enabled = false;
        yield return Wait.For(Fade(1, TITLE_SCREEN_FADE_OUT_SPEED));
        titleScreenShowing = false;
    }

    /// <param name="speed">A second, times the player's own speed of transitions.</param>
    private IEnumerator<Wait> Fade(float target, float speed)
    {
        // A damaged setting must not leave the player in the dark.
        speed *= Math.Max(1, Data.SettingsData.inst.transitionSpeed);
        for (var alpha = fadeImageColor.A; alpha != target && !Master.instance!.EDITOR_QUICK_START;)
        {
            alpha = Util.MoveTowards(alpha, target, speed * Tick.Time);
            SetFade(alpha);
            yield return Wait.NextFrame;
        }
        SetFade(target);
    }

    private void SetFade(float alpha)
    {
        fadeImageColor = fadeImageColor.WithAlpha(alpha);
        fadeImage!.Color = fadeImageColor;
    }
}
