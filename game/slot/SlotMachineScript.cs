namespace Quarnvale;

/// <summary>The slot machine: its states and what moves between them.</summary>
public sealed partial class SlotMachineScript : Component
{
    public const int MAX_LINES = 3;
    public const int MAX_COLUMNS = 5;

    /// <summary>The one machine of the room.</summary>
    public static SlotMachineScript? instance;

    /// <summary>The machine's own menu: lever, red button and what else stands on it.</summary>
    public DiegeticMenuController? myMenuController;
    public DiegeticMenuElement? leverMenuElement;
    public DiegeticMenuElement? redButtonElement;

    /// <summary>Spins by itself, every half second that it is idle.</summary>
    public bool autoSpin;

    static SlotMachineScript() => StaticState.OnReset(() => instance = null);

    public Vector3 Audio3dPosition => Vector3.Zero;

    public Vector3 Audio3dPositionLow => Vector3.Zero;

    public static State StateGet() => State.off;

    public static void StateSet(State newState) { }

    public static bool IsTurnedOn() => false;

    public static bool IsSpinning() => false;

    public static bool HasGoldenKnob() => false;

    public void TurnOn() { }

    public void TurnOff(bool forceTurnOff) { }

    public void Set_NoMoreSpins() { }

    public void Stop_NoMoreSpins() { }

    public void AutoSpinToggle() { }

    public bool IsAutoSpinning() => autoSpin;

    public void AutoSpinTopTextSet() { }
}
