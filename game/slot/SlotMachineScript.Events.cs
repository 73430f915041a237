namespace Quarnvale;

/// <remarks>
/// What the machine tells the charms. Handlers run in the order in which they were added; the machine and the run
/// controller raise these, so they are plain delegates. A handler that fails stops neither the others nor the spin.
/// </remarks>
public sealed partial class SlotMachineScript
{
    /// <summary>Last in <see cref="TurnOn"/>.</summary>
    public Event? OnRoundBeing;

    /// <summary>The round's spins have run out; the machine is still on.</summary>
    public Event? OnRoundEnd;

    /// <summary>The end of a round turns to the ATM, before interest is paid.</summary>
    public Event? OnInterestEarn;

    /// <summary>Right after interest was paid.</summary>
    public Event? OnInterestEarnPost;

    /// <summary>First in a spin, before its luck and symbols are worked out.</summary>
    public Event? OnSpinPreLuckApplication;

    /// <summary>The new grid is decided; the reels don't turn yet.</summary>
    public Event? OnSpinStart;

    /// <summary>The spin's coins are paid; the machine isn't idle yet.</summary>
    public Event? OnSpinEnd;

    /// <summary>The reels have stopped, and symbols may be replaced. The spin waits after each handler.</summary>
    public Event? OnScoreEvaluationBegin;

    /// <summary>All patterns are scored.</summary>
    public Event? OnScoreEvaluationEnd;

    /// <summary>After the counters of a finished evaluation, before the coins are paid.</summary>
    public Event? OnScoreEvaluationEnd_Late;

    public PatternEvent? OnPatternEvaluationStart;
    public PatternEvent? OnPatternEvaluationEnd;
    public PatternEvent? On666;
    public PatternEvent? On999;

    /// <summary>The symbol modifiers of a scored pattern were applied.</summary>
    public PatternEvent? OnModifierScored;

    /// <summary>A scrolling top text came round. Emptied after each raise.</summary>
    public Event? onTopText_LoopsAround_Temp;

    public Event? onTopText_LoopsAround_Permanent;

    public delegate void Event();

    public delegate void PatternEvent(PatternInfos patternInfo);

    public static void Raise(Event? handlers, string name) =>
        Listeners.Call(handlers, name, argument: 0, static (handler, _) => handler());

    private static void Raise(PatternEvent? handlers, string name, PatternInfos pattern) =>
        Listeners.Call(handlers, name, pattern, static (handler, pattern) => handler(pattern));
}
