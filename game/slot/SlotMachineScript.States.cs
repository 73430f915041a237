namespace Quarnvale;

/// <summary>The machine's states, and what moves between them.</summary>
public sealed partial class SlotMachineScript
{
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

    public void TurnOn()
    {
        if (IsTurnedOn())
            return;
        _state = State.bootingUp;
        autoSpin = false;
        GameplayData.RoundEarnedCoinsReset();
        bootUpCoroutine ??= StartRoutine(BootUpCoroutine());
        OnRoundBeing?.Invoke();
    }

    public void TurnOff(bool forceTurnOff)
    {
        if (!IsTurnedOn() && !forceTurnOff)
            return;
        _state = State.off;
        autoSpin = false;
        StopSpin();
    }

    public void Set_NoMoreSpins() { }

    public void Stop_NoMoreSpins() { }

    public void AutoSpinToggle() { }

    public bool IsAutoSpinning() => autoSpin;

    public void AutoSpinTopTextSet() { }

    protected override void Awake()
    {
        instance = this;
        coinsVisualizers = [.. GameObject.GetAllInChildren<CoinVisualizerScript>()];
        slotCamera = GameObject.GetInChildren<Camera>();
        replacementSquaresStartingAnchoredPosition = Array.ConvertAll(replacementSquaresRectTr, square => square.AnchoredPosition);
    }

    protected override void Start()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        TurnOff(forceTurnOff: true);
        GridInit();
    }

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }

    private IEnumerator<Wait> BootUpCoroutine()
    {
        yield return Wait.For(WaitForTriggerAnimation());
        bootUpCoroutine = null;
        _state = State.idle;
    }
}
