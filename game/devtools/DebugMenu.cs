/*
 * Runs a touch panel of shortcuts that change timings, grant game resources and start events.
 * Update looks at the touches each frame and flips the panel once per four-finger touch. The
 * buttons call the shortcuts, many of which act and then close the panel through the same toggle.
 * Only the holder is hidden, so Update keeps running while the panel is closed.
 */
using System.Globalization;

namespace Quarnvale;

/// <summary>Times of touch play and events at a touch: the panel that four fingers open on a phone, in development builds.</summary>
public sealed class DebugMenu : Singleton<DebugMenu>, IDeveloperPanel
{
    private const int PLAYER_INDEX = 0;
    private const float TimeStep = 0.05f;

    public required GameObject holder;
    public required Label _inspectTimeDisplay, _tooltipDelayTimeDisplay;

    /// <summary>The present touch has done its work, however long it rests.</summary>
    private bool debugFourFingersTriggered;

    private bool wasCursorWanted;

    /// <summary>
    /// Builds a new array at each read; the order decides the place of the buttons. The last four
    /// keep the inspect time at least one step above the tooltip delay, and the delay at 0 or more:
    /// with a delay of 0.30 and an inspect time of 0.35, "Inspect -" takes the larger of 0.30 and
    /// 0.35, and "Tooltip +" the smaller of 0.35 and 0.30, so neither moves.
    /// </summary>
    public (string Word, Action Action)[] Shortcuts =>
    [
        ("Frame rate",     () => ToggleFPSCounter(!ConsolePrompt.instance!.fpsText.Enabled)),
        ("Console",        () => ToggleConsole(!ConsolePrompt.ConsoleIsEnabled())),
        ("Smooth turns",   () => SetSmoothSlotSideTransition(!Layer.smoothSlotSideTransition)),
        ("Ring",           ActivatePhone),
        ("Unlocked charm", TestPowerups),
        ("Cards",          ShowCards),
        ("Tickets",        MaxTickets),
        ("Deposit",        AddDeposit),
        ("Cash",           GiveCash),
        ("Pay deadline",   PayDeadline),
        ("Deal",           ProposeDeal),
        ("Crane pack",     ShowCrane),
        ("Bad ending",     () => ShowEnding(0)),
        ("Good ending",    () => ShowEnding(1)),
        ("Close",          CloseMenu),
        ("Inspect -",      () => SetInspectTime(Math.Max(Layer.inspectTime - TimeStep, Layer.promptDelay + TimeStep))),
        ("Inspect +",      () => SetInspectTime(Layer.inspectTime + TimeStep)),
        ("Tooltip -",      () => SetTooltipDelay(Math.Max(Layer.promptDelay - TimeStep, 0))),
        ("Tooltip +",      () => SetTooltipDelay(Math.Min(Layer.promptDelay + TimeStep, Layer.inspectTime - TimeStep))),
    ];

    private static MobileMaster Layer => MobileMaster.instance!;

    public static bool IsOpen() => instance.Exists() && instance.holder.ActiveSelf;

    /// <summary>Once a frame without force: that also notes when the fingers are gone.</summary>
    public void DetectDebugMenuRequest(bool forceToggle)
    {
        // A count other than four re-arms the gesture, so four resting fingers flip the panel
        // once; lifting one and putting it back flips it again.
        if (!forceToggle && Input.Devices.Touches.Count != 4)
        {
            debugFourFingersTriggered = false;
            return;
        }
        if (debugFourFingersTriggered)
            return;
        // Forced calls set it too, and the next Update clears it unless four fingers are down. A
        // second forced call before that does nothing.
        debugFourFingersTriggered = true;
        var opens = !holder.ActiveSelf;
        // Noted on opening only: the panel needs the cursor shown, and closing must give back the
        // wish from before.
        if (opens)
            wasCursorWanted = VirtualCursors.CursorDesiredVisibilityGet(PLAYER_INDEX);
        holder.SetActive(opens);
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, opens || wasCursorWanted);
    }

    public void ToggleFPSCounter(bool on)
    {
        var text = ConsolePrompt.instance!.fpsText;
        text.GameObject.Rect.AnchoredPosition = new(100, -100);
        text.Transform.LocalScale = new(3);
        text.Enabled = on;
        CloseMenu();
    }

    /// <summary>
    /// Toggles, so it belongs in actions that run while the panel is open; called while the panel
    /// is hidden, it would open it.
    /// </summary>
    public void CloseMenu() => DetectDebugMenuRequest(forceToggle: true);

    public void SetSmoothSlotSideTransition(bool on)
    {
        Layer.smoothSlotSideTransition = on;
        CloseMenu();
    }

    public void ToggleConsole(bool on)
    {
        // Does not close the panel, so the same button can switch the console back.
        if (on)
            ConsolePrompt.ConsoleEnable();
        else
            ConsolePrompt.ConsoleDisable();
    }

    public void ActivatePhone()
    {
        PhoneScript.ResetForDeadline();
        PhoneScript.PhoneRing();
        CloseMenu();
    }

    public void TestPowerups()
    {
        PowerupScript.PlayUnlockedAnimation(Util.Choose(PowerupScript.all).identifier);
        CloseMenu();
    }

    public void ShowCards()
    {
        DeckBoxUI.Open(DeckBoxUI.UiKind.pickCardForTheRun);
        CloseMenu();
    }

    public void MaxTickets()
    {
        GameplayData.ThriskTicketsSet(1_000_000_000);
        CloseMenu();
    }

    public void AddDeposit()
    {
        GameplayData.DepositAdd(1_000_000_000);
        CloseMenu();
    }

    public void GiveCash()
    {
        GameplayData.CoinsAdd(1_000_000_000, true);
        CloseMenu();
    }

    public void PayDeadline()
    {
        // Replaces the deposit with the whole debt instead of adding to it.
        GameplayData.DepositSet(GameplayData.DebtGet());
        CloseMenu();
    }

    public void ProposeDeal()
    {
        MemoryPackDealUI.DealPropose();
        CloseMenu();
    }

    public void ShowCrane()
    {
        CranePackScript.instance!.holder!.SetActive(true);
        CloseMenu();
    }

    /// <param name="endingIndex">-1: the one that the run has earned.</param>
    public void ShowEnding(int endingIndex)
    {
        if (endingIndex >= 0)
            Layer.forceEnding = endingIndex;
        GameplayMaster.SetGamePhase(GameplayMaster.GamePhase.endingWithoutDeath, forceSame: true);
        CloseMenu();
    }

    public void SetInspectTime(float duration)
    {
        // Takes the value as it comes; the limits lie in Shortcuts, so other callers must keep the
        // inspect time above the delay themselves.
        Layer.inspectTime = duration;
        UpdateInspectTime();
    }

    public void SetTooltipDelay(float delay)
    {
        Layer.promptDelay = delay;
        UpdateInspectTime();
    }

    /// <summary>
    /// Runs on enabling and after both setters; code that changes the times directly must call it
    /// too, or the labels keep the old numbers.
    /// </summary>
    public void UpdateInspectTime()
    {
        _inspectTimeDisplay.Text = string.Create(CultureInfo.InvariantCulture, $"InspectTime: {Layer.inspectTime:0.000}");
        _tooltipDelayTimeDisplay.Text = string.Create(CultureInfo.InvariantCulture, $"TooltipDelay: {Layer.promptDelay:0.000}");
    }

    protected override void OnEnable() => UpdateInspectTime();

    protected override void Start() => holder.SetActive(false);

    protected override void Update() => DetectDebugMenuRequest(forceToggle: false);
}
