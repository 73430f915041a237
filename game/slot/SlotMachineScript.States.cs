/*
 * Moves the machine through a round. TurnOn goes from off to bootingUp, and BootUpCoroutine makes
 * it idle once the coins are in and the charms are done. Set_NoMoreSpins shows the closing screen,
 * and its routine waits for the charms before it calls TurnOff. TurnOff stops the spin and the
 * closing screen and brings back the price of a bet. StateSet refuses off and bootingUp, because
 * those two need the work done in TurnOff and TurnOn.
 */
namespace Quarnvale;

/// <remarks>The machine's states, and what moves between them.</remarks>
public sealed partial class SlotMachineScript
{
    /// <summary>More coins than these don't go in one by one.</summary>
    private const int MostInsertedCoins = 10;

    private const int Flickers = 5;
    private const float FlickerOnSeconds = 0.35f;
    private const float FlickerOffSeconds = 0.1f;

    // Set by the scene.
    public GameObject noMoreSpinsScreenHolder = null!;
    public Label textNoMoreCoins = null!;

    public Routine? bootUpCoroutine;
    public Routine? noMoreSpinsCoroutine;

    /// <summary>
    /// Without a machine in the scene the answer is off, so callers need no check of their own.
    /// </summary>
    public static State StateGet() => instance.Exists() ? instance._state : State.off;

    /// <summary>For the states that need no more than that: not off, not booting up.</summary>
    public static void StateSet(State newState)
    {
        if (!instance.Exists())
            return;
        switch (newState)
        {
            case State.bootingUp:
                Log.Error("SlotMachineScript.StateSet() - Cannot set state to bootingUp. Use TurnOn() instead.");
                break;
            case State.off:
                Log.Error("SlotMachineScript.StateSet() - Cannot set state to off. Use TurnOff() instead.");
                break;
            default:
                instance._state = newState;
                break;
        }
    }

    public static bool IsTurnedOn() => StateGet() != State.off;

    public static bool IsSpinning() => StateGet() == State.spinning;

    public static bool HasGoldenKnob() => instance.Exists() && instance.hasGoldenKnob;

    /// <summary>Begins a round. The machine is ready when the coins are in.</summary>
    /// <param name="isRoundNew">False when the round had begun before the game was closed: the charms have had their turn.</param>
    public void TurnOn(bool isRoundNew = true)
    {
        if (_state != State.off)
            return;
        _state = State.bootingUp;
        autoSpin = false;
        if (isRoundNew)
            GameplayData.RoundEarnedCoinsReset();
        TopTextSay("SLOT_TOP_SCREEN_LETS_GO_GAMBLING");
        // Swaps the greeting for the chances once it has scrolled round. TopTextScroll empties
        // this list after raising it, so it happens once; a text that fits the screen doesn't
        // scroll and so doesn't raise it.
        onTopText_LoopsAround_Temp += TopTextSet_666Or999_ChancesShow;
        PlayHere("SoundSlotMachineStartupJingle");
        if (myMenuController.Exists())
            myMenuController.OpenMe();
        // Starts nothing while an earlier boot routine is still running. That routine clears the
        // field when it ends.
        bootUpCoroutine ??= StartRoutine(BootUpCoroutine());
        if (isRoundNew)
            Raise(OnRoundBeing, nameof(OnRoundBeing));
    }

    /// <param name="forceTurnOff">Puts everything back without a word, even if the machine is off.</param>
    public void TurnOff(bool forceTurnOff)
    {
        if (_state == State.off && !forceTurnOff)
            return;
        // Has to be read before the state is overwritten. Booting up doesn't count as playing, so
        // turning off at that point is silent.
        var wasPlaying = _state is State.noMoreCoins or State.idle or State.spinning;
        _state = State.off;
        autoSpin = false;
        StopSpin();
        Stop_NoMoreSpins();
        // Forced, so that the price replaces the round's last text even if it hasn't changed.
        TopTextSet_BetCost(forceUpdate: true);
        if (forceTurnOff || !wasPlaying)
            return;
        GameplayData.ExtraLuck_ResetAll();
        PlayHere("SoundSlotMachineTurnOff");
        MemoScript.SetMessage(MemoScript.Message.roundsLeft, MemoScript.TIME_SHORT);
        if (myMenuController.Exists())
            myMenuController.Back();
    }

    public void Set_NoMoreSpins()
    {
        _state = State.noMoreCoins;
        Sound.Play("SoundSlotNoMoreCoins");
        Controls.VibrationSet_PreferMax(player, Controls.VIBRATION_SLOT_FINALIZE);
        textNoMoreCoins.Text = Translation.Get("SLOT_MAIN_NO_MORE_SPINS");
        TopTextSay("SLOT_TOP_SCREEN_GAME_OVER");
        noMoreSpinsScreenHolder.SetActive(true);
        // Charm animations queued by these handlers are waited for in NoMoreSpinsCoroutine, before
        // the machine turns off.
        Raise(OnRoundEnd, nameof(OnRoundEnd));
        noMoreSpinsCoroutine = StartRoutine(NoMoreSpinsCoroutine());
    }

    public void Stop_NoMoreSpins()
    {
        noMoreSpinsCoroutine?.Stop();
        noMoreSpinsCoroutine = null;
        Sound.Stop("SoundSlotNoMoreCoins");
        noMoreSpinsScreenHolder.SetActive(false);
    }

    public void AutoSpinToggle()
    {
        if (!IsUsable)
            return;
        autoSpin = !autoSpin;
        Sound.Stop("SoundAutoToggleOn");
        Sound.Stop("SoundAutoToggleOff");
        Sound.Play(autoSpin ? "SoundAutoToggleOn" : "SoundAutoToggleOff");
        AutoSpinTopTextSet();
    }

    public bool IsAutoSpinning() => autoSpin;

    public void AutoSpinTopTextSet() => TopTextSay(autoSpin ? "SLOT_TOP_SCREEN_AUTO_MODE" : "SLOT_TOP_SCREEN_MANUAL_MODE");

    /// <summary>The paid coins go in, each clinking a little higher.</summary>
    private IEnumerator<Wait> BootUpCoroutine()
    {
        var coins = Math.Min(GameplayMaster.SlotAnimationCoinsGet().CastToInt(), MostInsertedCoins);
        // Up to 5 coins share 0.75 seconds; each further one adds 0.03, so 10 coins share 0.9.
        // With no coins the loop is skipped, and nothing is divided by zero.
        var seconds = Math.Max(coins - 5, 0) / 5f * 0.15f + 0.75f;
        for (var i = 0; i < coins; i++)
        {
            // The first coin goes in at once, so 5 coins take four waits of 0.15 seconds.
            if (i > 0)
                yield return Wait.For(GameSeconds(seconds / coins));
            PlayInsertCoinAnimation(i * 0.05f);
        }
        yield return Wait.For(WaitForTriggerAnimation());
        // Lets the next TurnOn start a new routine.
        bootUpCoroutine = null;
        // It may have been turned off meanwhile.
        if (_state == State.bootingUp)
            _state = State.idle;
    }

    private IEnumerator<Wait> NoMoreSpinsCoroutine()
    {
        // On, off, on, off, on: three times 0.35 and twice 0.1 seconds, 1.25 in all. The odd
        // number leaves the text visible at the end.
        for (var i = 0; i < Flickers; i++)
        {
            var isVisible = i % 2 == 0;
            textNoMoreCoins.Enabled = isVisible;
            if (isVisible)
                Sound.Play("SoundBeepFlicker");
            yield return Wait.For(GameSeconds(isVisible ? FlickerOnSeconds : FlickerOffSeconds));
        }
        yield return Wait.For(WaitForTriggerAnimation());
        TurnOff(forceTurnOff: false);
        // TurnOff returns early if the machine is already off, so the screen is hidden here as
        // well.
        Stop_NoMoreSpins();
    }

    /// <summary>Stands still while the game is paused.</summary>
    private static IEnumerator<Wait> GameSeconds(float seconds)
    {
        // Paused frames pass without being subtracted. Zero or less ends at once, without waiting
        // for a frame.
        while (seconds > 0)
        {
            yield return Wait.NextFrame;
            if (Tick.IsGameRunning)
                seconds -= Tick.Time;
        }
    }
}
