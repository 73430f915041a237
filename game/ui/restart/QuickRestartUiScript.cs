/*
 * Lets the player hold a key to end the run and start anew. Update checks whether the key is held
 * and a restart is allowed, shows the bar, and calls Fill each frame, which ends in Restart once
 * the bar has been full for a moment. The width of the bar is itself the progress; nothing else
 * stores it. Releasing the key only pauses, and Hide clears the progress after a delay. Filling
 * takes 112 / 168, about 0.67 seconds, and the wait at the end another 0.25.
 */
namespace Quarnvale;

/// <summary>Hold a key to die quickly and start anew.</summary>
public sealed class QuickRestartUiScript : Singleton<QuickRestartUiScript>
{
    private const int PLAYER_INDEX = 0;
    private const Controls.KeyboardElement RestartKey = Controls.KeyboardElement.R;
    private const float FullWidth = 112;
    private const float WidthPerSecond = FullWidth * 1.5f;

    /// <summary>How long the bar stays after the key is released.</summary>
    private const float DisableDelay = 0.5f;

    /// <summary>How long the key must be held on when the bar is full.</summary>
    private const float RestartDelay = 0.25f;

    private const string TickSound = "SoundQuickRestartTick";

    private static readonly Color C_ORANGE = Palette.Orange;

    // Set by the scene.
    public GameObject? holder;
    public Image? foregroundImageBar;
    public Label? restartText;

    /// <summary>
    /// Counts down after the key is released and is set back to DisableDelay while it is held.
    /// </summary>
    private float disableDelayTimer;
    /// <summary>
    /// Time spent with a full bar; only Hide sets it back.
    /// </summary>
    private float restartDelayTimer;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    private float Width
    {
        get => foregroundImageBar!.GameObject.Rect.SizeDelta.X;
        set => foregroundImageBar!.GameObject.Rect.SizeDelta = foregroundImageBar.GameObject.Rect.SizeDelta with { X = value };
    }

    public void TextUpdate() => restartText!.Text = Translation.Get("MENU_OPTION_RESTART");

    /// <summary>
    /// Resets the colour too, since Fill may have left the bar white in the middle of a flash.
    /// </summary>
    public void ResetImageBar()
    {
        Width = 0;
        foregroundImageBar!.Color = C_ORANGE;
    }

    protected override void Awake()
    {
        base.Awake();
        holder!.SetActive(false);
    }

    protected override void Start()
    {
        TextUpdate();
        ResetImageBar();
        // OnDestroy must take this off again, or the event would keep calling into a destroyed
        // object.
        Translation.OnLanguageChanged += TextUpdate;
    }

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized() || !GameplayMaster.instance.Exists())
            return;
        // What is typed into the console is meant for nobody else, and some layouts walk with this key.
        var isHeld = Controls.KeyboardButton_HoldGet(PLAYER_INDEX, RestartKey)
            && !ConsolePrompt.ConsoleIsEnabled() && !Controls.KeyboardElementIsBound(PLAYER_INDEX, RestartKey);
        // Depends on the key alone, so a visible bar doesn't vanish while the key is down, even if
        // a restart is no longer allowed.
        if (isHeld)
            disableDelayTimer = DisableDelay;
        var isWanted = isHeld && GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.preparation && !Screens.HoldBack(Screens.What.Restart);
        // True only when the bar has to appear or go. It appears at once but goes only when the
        // timer has run below zero, and pressing again before that continues from the width
        // reached.
        if (isWanted != holder!.ActiveSelf)
        {
            disableDelayTimer -= Tick.Time;
            if (isWanted)
                Show();
            else if (disableDelayTimer < 0)
                Hide();
        }
        if (isWanted)
            Fill();
    }

    protected override void OnDestroy()
    {
        Translation.OnLanguageChanged -= TextUpdate;
        base.OnDestroy();
    }

    private void Show()
    {
        holder!.SetActive(true);
        Sound.Play(TickSound);
    }

    private void Hide()
    {
        holder!.SetActive(false);
        (disableDelayTimer, restartDelayTimer) = (0, 0);
        ResetImageBar();
    }

    /// <summary>
    /// Adds this frame's share to the bar, ticks at each fifth and restarts when the bar has stayed
    /// full long enough.
    /// </summary>
    private void Fill()
    {
        var before = Width;
        Width = Math.Min(before + WidthPerSecond * Tick.Time, FullWidth);
        for (var fifth = 1; fifth < 5; fifth++)
        {
            // The marks lie at 22.4, 44.8, 67.2 and 89.6. One sounds in the frame in which the
            // width passes it, and the sound's last argument rises from 1.1 to 1.4.
            var threshold = FullWidth * fifth / 5;
            if (before >= threshold || Width < threshold)
                continue;
            Sound.Play(TickSound, 1, 1 + fifth * 0.1f);
            // At most one tick a frame, even if a long frame passes several marks.
            break;
        }
        // The small tolerance keeps rounding from holding back a full bar.
        if (Width < FullWidth - 0.1f)
            return;
        foregroundImageBar!.Color = Util.AngleSin(Tick.HZ_8 * Tick.PassedTime) > 0 ? Color.White : C_ORANGE;
        restartDelayTimer += Tick.Time;
        if (restartDelayTimer > RestartDelay)
            Restart();
    }

    /// <summary>
    /// The score is handed in before the death begins, while the data of this run is still current,
    /// and is uploaded only if it is a new best. A debt index of 0 counts as 1.
    /// </summary>
    private void Restart()
    {
        var card = GameplayData.RunModifier_GetCurrent();
        var isNewBest = PlatformAPI.Leaderboards_PlayerHighcoreSet_Try(
            Data.GameData.RunModifier_HardcoreMode_Get(card), dlc1: true, (GameplayData.DebtIndexGet() + 1).CastToInt(), card,
            GameplayData.SeedGet(), GameplayData.SeedIsVerifiable());
        if (isNewBest)
            PlatformAPI.LeaderboardsSync(uploadPlayerScore: true, downloadTopScores: false);
        // Must be set before DieTry, so that the death it starts can already see it.
        GameplayMaster.restartQuickDeath = true;
        GameplayMaster.DieTry(GameplayMaster.DeathStep.lookAtAtm, callLastChanceCallback: false);
        // Empties the bar and timer, so a key that is still down has to fill it again.
        Hide();
    }
}
