/*
 * Keeps three positions on the trail: the current round, the round where the deadline falls, and
 * the round where the deadline began. Rounds left, played and in total are not stored but are
 * differences between these, so moving one position changes the answers at once. With the trail at
 * 4, the beginning at 3 and the deadline at 6, 1 round is played, 2 are left and the total is 3.
 */
namespace Quarnvale;

/// <remarks>
/// Rounds stand on one trail through the whole run; a deadline is a place on it, and so is the round in which the deadline
/// began.
/// </remarks>
public sealed partial class GameplayData
{
    public static int RoundDeadlineTrail_Get() => Instance?.roundDeadlineTrail ?? 0;

    public static void RoundDeadlineTrail_Set(int value) => Instance?.roundDeadlineTrail = Math.Max(value, 0);

    public static void RoundDeadlineTrail_Increment() => RoundDeadlineTrail_Set(RoundDeadlineTrail_Get() + 1);

    public static int RoundsReallyPlayedGet() => Instance?.roundsReallyPlayed ?? 0;

    /// <summary>
    /// Counted apart from the trail, so setting the trail leaves this number alone.
    /// </summary>
    public static void RoundsReallyPlayedIncrement() => Instance?.roundsReallyPlayed += 1;

    public static int RoundDeadlineTrail_AtDeadlineBegin_Get() => Instance?.roundDeadlineTrail_AtDeadlineBegin ?? 0;

    public static void RoundDeadlineTrail_AtDeadlineBegin_Set(int value) =>
        Instance?.roundDeadlineTrail_AtDeadlineBegin = Math.Max(value, 0);

    /// <summary>
    /// Has to run when the trail stands where the new deadline begins, since the played count
    /// restarts at 0 from here.
    /// </summary>
    public static void RoundDeadlineTrail_AtDeadlineBegin_CheckpointSet() =>
        RoundDeadlineTrail_AtDeadlineBegin_Set(RoundDeadlineTrail_Get());

    public static int RoundOfDeadlineGet() => Instance?.roundOfDeadline ?? ROUNDS_PER_DEADLINE_DEFAULT;

    /// <summary>
    /// Not clamped: it turns negative once the trail has passed the deadline.
    /// </summary>
    public static int RoundsLeftToDeadline() => RoundOfDeadlineGet() - RoundDeadlineTrail_Get();

    public static int RoundsOfDeadline_TotalGet() => RoundOfDeadlineGet() - RoundDeadlineTrail_AtDeadlineBegin_Get();

    public static int RoundsOfDeadline_PlayedGet() => RoundDeadlineTrail_Get() - RoundDeadlineTrail_AtDeadlineBegin_Get();

    /// <summary>Rounds that the next deadline gives.</summary>
    public static int _GetDebtRoundDeadline_NextIncrement() => RunModifier_GetCurrent() switch
    {
        RunModifierScript.Identifier.smallRoundsMoreRounds => ROUNDS_PER_DEADLINE_RUN_MOD_MORE_ROUNDS_SMALL_ROUNDS,
        RunModifierScript.Identifier.oneRoundPerDeadline => ROUNDS_PER_DEADLINE_RUN_MOD_ONE_ROUND_PER_DEADLINE,
        _ => ROUNDS_PER_DEADLINE_DEFAULT,
    };

    /// <summary>
    /// Adds to the old deadline, not to the current round, so unplayed rounds carry over: at round
    /// 4 with deadline 6, an increment of 3 gives 9 and leaves 5.
    /// </summary>
    public static void DeadlineRoundsIncrement() => Instance?.roundOfDeadline += _GetDebtRoundDeadline_NextIncrement();

    /// <summary>
    /// Replaces the deadline's place on the trail; nothing is added.
    /// </summary>
    public static void DeadlineRoundsIncrement_Set(int ammount) => Instance?.roundOfDeadline = ammount;

    /// <summary>Moves the current deadline. More rounds stop a countdown to death.</summary>
    public static void DeadlineRoundsIncrement_Manual(int ammount)
    {
        if (Instance is not { } run)
            return;
        run.roundOfDeadline += ammount;
        // Zero or a negative amount leaves a running countdown alone.
        if (ammount > 0 && GameplayMaster.DeathCountdownHasStarted())
            GameplayMaster.DeathCountdownResetRequest(true);
    }
}
