namespace Quarnvale;

/// <summary>The game clock. <see cref="Master"/> moves it at the begin of each frame's updates.</summary>
public static class Tick
{
    /// <summary>Degrees a second for one to eight turns a second.</summary>
    public const float HZ_1 = 360, HZ_2 = 720, HZ_3 = 1080, HZ_4 = 1440, HZ_5 = 1800, HZ_6 = 2160, HZ_7 = 2520, HZ_8 = 2880;

    // Summed in doubles: a float stands still after some hours at a high frame rate.
    private static double _timePassed;
    private static double _timePassedPausable;
    private static double _timePassedUnscaled;
    private static double _timePassedPausableUnscaled;
    private static double _freezeTime;

    static Tick() => StaticState.OnReset(() =>
    {
        (Time, TimeFixed, TimeUnscaled, TimeFixedUnscaled) = (0, 0, 0, 0);
        (_timePassed, _timePassedPausable, _timePassedUnscaled, _timePassedPausableUnscaled) = (0, 0, 0, 0);
        (PassedTime01, PassedTimePausable01, PassedTimeUnscaled01, PassedTimePausableUnscaled01) = (0, 0, 0, 0);
        (Paused, _freezeTime) = (false, 0);
    });

    /// <summary>Seconds of this frame: what animations, fades, timers and cameras use.</summary>
    public static float Time { get; private set; }

    public static float TimeFixed { get; private set; }

    public static float TimeUnscaled { get; private set; }

    public static float TimeFixedUnscaled { get; private set; }

    public static float PassedTime => (float)_timePassed;

    /// <summary>Counts only while the game runs.</summary>
    public static float PassedTimePausable => (float)_timePassedPausable;

    public static float PassedTimeUnscaled => (float)_timePassedUnscaled;

    public static float PassedTimePausableUnscaled => (float)_timePassedPausableUnscaled;

    /// <summary>Time in fixed steps, lowered by 1 once a frame while it is above 1.</summary>
    public static float PassedTime01 { get; private set; }

    public static float PassedTimePausable01 { get; private set; }

    public static float PassedTimeUnscaled01 { get; private set; }

    public static float PassedTimePausableUnscaled01 { get; private set; }

    public static bool Paused { get; set; }

    /// <summary>Freeze time left. Writing can lengthen a freeze, never shorten it.</summary>
    public static float FreezeTimer
    {
        get => (float)_freezeTime;
        set => _freezeTime = Math.Max(_freezeTime, value);
    }

    public static bool IsGameRunning => !Paused && _freezeTime <= 0;

    public static void Routine()
    {
        Time = (float)Clock.Delta;
        TimeFixed = TimeFixedUnscaled = (float)Clock.FixedStep;
        TimeUnscaled = (float)Clock.UnscaledDelta;

        _freezeTime -= Clock.Delta;
        _timePassed += Clock.Delta;
        _timePassedUnscaled += Clock.UnscaledDelta;
        var steps = Time / TimeFixed;
        var stepsUnscaled = TimeUnscaled / TimeFixedUnscaled;
        PassedTime01 = Lowered(PassedTime01 + steps);
        PassedTimeUnscaled01 = Lowered(PassedTimeUnscaled01 + stepsUnscaled);

        var running = IsGameRunning;
        if (running)
        {
            _timePassedPausable += Clock.Delta;
            _timePassedPausableUnscaled += Clock.UnscaledDelta;
        }
        PassedTimePausable01 = Lowered(PassedTimePausable01 + (running ? steps : 0));
        PassedTimePausableUnscaled01 = Lowered(PassedTimePausableUnscaled01 + (running ? stepsUnscaled : 0));
    }

    private static float Lowered(float counter) => counter > 1 ? counter - 1 : counter;
}
